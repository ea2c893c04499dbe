/*
 * Draws the login screen, places its controls and routes pointer and keys by section: large
 * buttons for LOGIN, the account form for USER_INFO. Keys go to chooseButton or fillInForm first,
 * and what these leave goes on to the base class. Two fields hold the keys' position, byKeys among
 * the large buttons and place in the form. The constructor runs layOut, which gives the controls
 * the positions that paint and the pointer rely on.
 */
namespace Vardeen.Entry;

// What the login screen shows, and where the pointer and keys go.
public partial class LoginScreen
{
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;
    private const int ChatY = 5, ChatWidth = 50, ChatHeight = 16, ChatColor = 0x0084FF;
    private const int HotLineColor = 0xFBFD3A;

    private static int chatX => GameCanvas.hw + 50;

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        BackGround.paint(g);
        BackGround.paint_StaticCloud(g);
        if (section == LOGIN)
        {
            g.drawImage(logo, GameCanvas.hw, GameCanvas.hh / 2, Centred, mGraphics.isFalse);
        }

        BackGround.paint_CloudOnLogo(g);
        if (section == LOGIN)
        {
            cmdUserAccount.paint(g, 0, 0);
            cmdChooseServer.paint(g, 0, 0);
        }
        else
        {
            paintTabNew(g, GameCanvas.hw - wBorder / 2, yLoginBox - 5, wBorder, hBorder + 5, false, 14);
            tfusername.paint(g);
            tfpassword.paint(g);
            cmdChangePassword.paint(g, 0, 0);
        }

        // Two overlapping boxes, one less high and one less wide by two pixels, leave out the
        // corners, so the button looks rounded.
        fill(chatX, ChatY + 1, ChatWidth, ChatHeight - 2, ChatColor, g);
        fill(chatX + 1, ChatY, ChatWidth - 2, ChatHeight, ChatColor, g);
        mFont.tahoma_7b_white.drawString(g, EntrySettings.SupportChatName, chatX + ChatWidth / 2, ChatY + 2, mFont.CENTER, mGraphics.isFalse);
        Font3dColor(g, "version: " + GameMidlet.version, GameCanvas.w - 4, 2, mFont.RIGHT, MainTabNew.COLOR_YELLOW);
        paintAgeNotice(g);
        paintHotLine(g, 15);
        base.paint(g);
        // Only the two buttons need this pointer, as a field shows its place by the focus. It
        // comes after base.paint to lie on top, and is left out while a dialog is open.
        if (section == USER_INFO && place >= OkButton && GameCanvas.currentDialog == null)
        {
            var (x, y) = (place == OkButton ? cmdOK : cmdNewPlay).side;
            DialogPanel.paintPointer(g, x + 10, y);
        }
    }

    public override void update()
    {
        // Compares with the very reference that setCmdCap stored, not letter by letter. Another
        // string object in the field, even with equal text, runs setScreen again, which renews the
        // captions and the centre command.
        if (section == LOGIN && !ReferenceEquals(shownName, tfusername.text))
        {
            setScreen();
        }

        BackGround.updateSky();
    }

    public override void updatekey()
    {
        if (section == USER_INFO ? fillInForm() : chooseButton())
        {
            return;
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        if (GameCanvas.takeTap(chatX, ChatY, ChatWidth, ChatHeight))
        {
            AppMidlet.openUrl(EntrySettings.SupportChat);
        }

        if (section == LOGIN)
        {
            cmdUserAccount.updatePointer();
            cmdChooseServer.updatePointer();
        }
        else
        {
            cmdChangePassword.updatePointer();
            tfusername.update();
            tfpassword.update();
            // A tap elsewhere leaves the keys where they are.
            goTo(tfusername.isFocus ? NameField : tfpassword.isFocus ? PasswordField : place);
        }

        base.updatePointer();
        if (section == LOGIN)
        {
            markButton();
        }
    }

    public override bool hasText => section == USER_INFO;

    public override void keyPress(int keyCode)
    {
        if (section != USER_INFO)
        {
            return;
        }

        if (keyCode == MyKeyMap.Tab)
        {
            goTo((place + 1) % FormPlaces);
            return;
        }

        tfusername.keyPressed(keyCode);
        tfpassword.keyPressed(keyCode);
    }

    public override void keyBack()
    {
        if (section == USER_INFO)
        {
            // Back does the same as OK: commandTab returns to LOGIN, what is typed stays in the
            // fields, and no login is sent.
            cmdOK.perform();
        }
    }

    /// <summary>The notice about age or playing time that the server wants on every entry screen.</summary>
    internal static void paintAgeNotice(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        if (PaintInfoGameScreen.paint18plush == 0)
        {
            g.drawImage(img18Plus, 0, 0, 0, mGraphics.isFalse);
        }
        else if (PaintInfoGameScreen.paint18plush == 1)
        {
            PaintInfoGameScreen.paintinfo18plush(g);
        }
    }

    internal static void paintHotLine(mGraphics g, int y)
    {
        if (isPaintHotLine && T.HotLine != "")
        {
            var width = mFont.tahoma_7_yellow.getWidth(T.HotLine);
            mFont.tahoma_7_yellow.drawString(g, T.HotLine, GameCanvas.w, y, mFont.RIGHT, mGraphics.isFalse);
            fill(GameCanvas.w - width, y + 10, width, 1, HotLineColor, g);
        }
    }

    /// <summary>Up and down go through the large buttons, and the confirm key performs the marked one.</summary>
    private bool chooseButton()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        if (by != 0)
        {
            // Before the keys are used, -1 counts as 0, the centre command. A first press of down
            // so gives 0 + 1 = 1 and marks the account button.
            byKeys = resetSelect(Math.Max(byKeys, 0) + by, Buttons - 1, true);
        }

        // The first one is the screen's own command.
        if (byKeys <= 0 || !ListKeys.confirm())
        {
            return false;
        }

        (byKeys == 1 ? cmdUserAccount : cmdChooseServer).perform();
        return true;
    }

    /// <summary>Up and down go through the form, and the confirm key performs the marked button, or the one that the form is for.</summary>
    private bool fillInForm()
    {
        var by = GameCanvas.isKeyUp() ? -1 : GameCanvas.isKeyDown() ? 1 : 0;
        if (by != 0)
        {
            GameCanvas.releaseKeyUp();
            GameCanvas.releaseKeyDown();
            goTo(resetSelect(place + by, FormPlaces - 1, true));
        }

        // Goes on to register at the register button, or at a field if isForNewcomer is set. Else
        // the confirm key is left to base.updatekey: in the password field a newcomer registers,
        // while somebody who came through CmdAccount gets the screen's own command.
        if (place != RegisterButton && (place == OkButton || !isForNewcomer) || !GameCanvas.keyMyHold[GameCanvas.KEY_FIRE])
        {
            return false;
        }

        // Cleared before the command runs, else the same press could register again at the next
        // update.
        GameCanvas.clearKeyHold(GameCanvas.KEY_FIRE);
        cmdNewPlay.perform();
        return true;
    }

    /// <summary>
    /// Keeps place and focus in step: at most one field has the focus, and at places 2 and 3
    /// neither. updatePointer counts on this, as it reads the place back from the focus.
    /// </summary>
    private void goTo(int place)
    {
        this.place = place;
        tfusername.setFocus(place == NameField);
        tfpassword.setFocus(place == PasswordField);
    }

    /// <summary>
    /// Adds the keys' mark to what is selected already, hence |=; at -1 nothing is added. The
    /// centre command exists here, because setScreen gives LOGIN one in each case.
    /// </summary>
    private void markButton()
    {
        center!.isSelect |= byKeys == 0;
        cmdUserAccount.isSelect |= byKeys == 1;
        cmdChooseServer.isSelect |= byKeys == 2;
    }

    private void layOut()
    {
        int hw = GameCanvas.hw, hh = GameCanvas.hh, height = TField.getHeight(), button = iCommand.hButtonCmd;
        yLoginBox = hh - 50;
        // A narrow canvas gets a wider share: hw = 80 gives 40 + 130 = 170, while hw = 120 gives
        // 160.
        wBorder = hw + 40 < 130 ? hw / 2 + 130 : hw + 40;
        hBorder = 4 * hitem + 2 * height + button + 3;
        tfusername.x = tfpassword.x = hw - wBorder / 2 + 15;
        tfusername.width = tfpassword.width = wBorder - 30;
        tfusername.y = yLoginBox + hitem + hitem / 2;
        tfpassword.y = tfusername.y + hitem + height;

        var bottom = yLoginBox + hBorder - button / 2 - hitem;
        cmdOK.setPos(hw - iCommand.wButtonCmd / 2 - 5, bottom, null, cmdOK.caption);
        cmdNewPlay.setPos(hw + iCommand.wButtonCmd / 2 + 5, bottom, null, "");
        cmdChangePassword.setPos(tfpassword.x + tfpassword.width - (fraFogetPass?.frameWidth ?? 0) / 2 - 10, bottom - 37, fraFogetPass, "");

        var yBorder = GameCanvas.h < 240 ? hh - 20 : hh - 30;
        // The second bound keeps the stack from sinking below a low canvas. The rows at -80, -45
        // and -10 lie 35 apart, which leaves 10 between boxes that are 25 high.
        var boxes = Math.Min(yBorder + hBorder - button / 2 - hitem, GameCanvas.h - button / 2);
        // These share one position, because setScreen makes just one of them the centre command.
        foreach (var big in new[] { cmdPlay, cmdLogin, cmdQuickPlay })
        {
            box(big, boxes - 80);
        }

        box(cmdUserAccount, boxes - 45);
        box(cmdChooseServer, boxes - 10);
    }

    private static void box(iCommand command, int y) =>
        command.setPos_BoxText(GameCanvas.hw - wBoxText / 2, y, null, "", wBoxText, hBoxText);
}
