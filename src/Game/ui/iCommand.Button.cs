/*
 * Gives a command its place, face, caption and icon on the screen, and turns pointer input into a
 * pressed look and a call to perform. A setPos method comes first and stores position and size,
 * after which setFraCaption may add an icon. From then on updatePointer sets frameCmd from the
 * pointer, and paint reads it to pick the frame of the face. Painting and hit testing share xCmd,
 * yCmd, wimgCmd and himgCmd, and isButtonDai tells both whether that position is a corner or a
 * centre.
 */
namespace Vardeen.Ui;

// What a command needs to stand on the screen as a button.
public partial class iCommand
{
    private const int SmallestTouch = 28;
    private const int TextButtonWidth = 70;
    private const string Joint = " - ";
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    public bool isSelect, isNotShowTab;
    /// <summary>Placed by its top left corner, not by its centre.</summary>
    private bool isButtonDai;
    /// <summary>The face: frame 0, and frame 1 while pressed.</summary>
    private FrameImage? fraImageCmd;
    public int frameCmd;
    /// <summary>
    /// At -1 the command is unplaced: paint then uses the coordinates it is handed, and
    /// updatePointer does nothing.
    /// </summary>
    public int xCmd = -1, yCmd = -1;
    public int wimgCmd, himgCmd;
    public int xdich, ydich;

    /// <summary>The icon beside the caption, or one sheet for each step of its animation.</summary>
    private FrameImage? fraImgCaption;
    private FrameImage[]? fraImgCaptionArr;
    private int nframe, beginframe;
    private int wimgCaption, himgCaption;
    /// <summary>
    /// Width of the caption in pixels, measured when the icon is set; it places the icon of a
    /// centred caption.
    /// </summary>
    private int wstr;

    public void setPos(int x, int y, FrameImage? fra, string? caption)
    {
        // Some texts also stand in front of a message.
        this.caption = caption != null && caption.EndsWith(Joint, StringComparison.Ordinal) ? caption[..^Joint.Length] : caption;
        setFace(x, y, fra, TextButtonWidth, hButtonCmd);
    }

    public void setPos_BoxText(int x, int y, FrameImage? fra, string? caption, int wBox, int hBox)
    {
        // Stays set through a later setPos, whose coordinates would then also be taken as the top
        // left corner.
        isButtonDai = true;
        this.caption = caption;
        setFace(x, y, fra, wBox, hBox);
    }

    public void setPos_ShowName(int x, int y, FrameImage? fra, string clickcaption, int xdich, int ydich)
    {
        // The empty caption keeps the face visible, since paint skips a command whose caption is
        // null.
        setPos(x, y, fra, "");
        clickCaption = clickcaption;
        this.xdich = xdich;
        this.ydich = ydich;
    }

    public void setPosXY(int x, int y)
    {
        xCmd = x;
        yCmd = y;
    }

    /// <summary>
    /// Both coordinates must be above 0, so a button placed at x = 0 or y = 0 counts as unplaced.
    /// </summary>
    public bool isPosCmd() => xCmd > 0 && yCmd > 0;

    public void setFraCaption(FrameImage fra) => setFraCaption(fra, fra.nFrame, 0);

    public void setFraCaption(FrameImage fra, int nframe, int beginframe)
    {
        fraImgCaption = fra;
        setCaptionIcon(fra, nframe, beginframe);
    }

    /// <summary>
    /// Needs at least one sheet, whose first gives the icon's size. The animation step is used as
    /// an index into the array, so nframe should be from 1 to its length.
    /// </summary>
    public void setFraCaption(FrameImage[] fra, int nframe, int beginframe)
    {
        fraImgCaptionArr = fra;
        setCaptionIcon(fra[0], nframe, beginframe);
    }

    /// <summary>The middle of its left edge.</summary>
    public (int x, int y) side => isButtonDai ? (xCmd, yCmd + himgCmd / 2) : (xCmd - wimgCmd / 2, yCmd);

    public void paint(mGraphics g, int x, int y)
    {
        if (isNotShowTab || caption == null)
        {
            return;
        }

        if (isPosCmd())
        {
            x = xCmd;
            y = yCmd;
        }

        if (fraImageCmd != null)
        {
            fraImageCmd.drawFrame(frameCmd, x, y, 0, Centred, g);
        }
        else
        {
            paintbutton(g, x, y);
        }

        paintCaptionImage(g, x, y - 6, mFont.CENTER);
    }

    public void paintbutton(mGraphics g, int x, int y)
    {
        if (isButtonDai)
        {
            AvMain.paintDialog(g, x, y, wimgCmd, himgCmd, isSelect ? 1 : 2);
        }
        else
        {
            PaintInfoGameScreen.fraButton?.drawFrame(frameCmd, x, y, 0, Centred, g);
        }
    }

    public void paintCaptionImage(mGraphics g, int x, int y, int pos)
    {
        if (caption == null)
        {
            return;
        }

        // The icon goes first, because it returns how far the text must move right to leave room
        // for it.
        x += paintIcon(g, x, y, pos, isMenuRow: false);
        if (isButtonDai)
        {
            x += wimgCmd / 2;
            y += himgCmd / 2 + 1;
        }

        if (GameCanvas.isSmallScreen)
        {
            mFont.tahoma_7_white.drawString(g, caption, x, y, pos, mGraphics.isTrue);
        }
        else
        {
            AvMain.Font3dColor(g, caption, x, y, pos, MainTabNew.COLOR_WHITE);
        }
    }

    /// <summary>The caption as a row of the popup menu.</summary>
    public void paintCaptionImageMenu(mGraphics g, int x, int y, int pos)
    {
        x += paintIcon(g, x, y, pos, isMenuRow: true);
        if (GameCanvas.isSmallScreen)
        {
            mFont.tahoma_7_white.drawString(g, caption, x, y, pos, mGraphics.isFalse);
        }
        else
        {
            AvMain.Font3dColorAndColor(g, caption, x, y, pos, MainTabNew.COLOR_BLACK, MainTabNew.COLOR_WHITE);
        }
    }

    public void paintClickCaption(mGraphics g, int x, int y, int pos)
    {
        if (frameCmd == 1 && clickCaption.Length > 0)
        {
            AvMain.Font3dColor(g, clickCaption, x + xdich, y + ydich, pos, MainTabNew.COLOR_WHITE);
        }
    }

    /// <summary>The caption icon alone: animated (0), by the pressed state (1) or still.</summary>
    public void paintImage(mGraphics g, int x, int y, int pos, int typePaint)
    {
        var frame = beginframe;
        if (typePaint == 0)
        {
            frame += animationStep();
        }
        else if (typePaint == 1)
        {
            // With beginframe 0 the icon shows frame 1 while pressed and frame 0 otherwise. With
            // beginframe 1 this is reversed: released gives 0 + 1 = 1, pressed gives 2 and so
            // frame 0.
            var pressed = frameCmd + beginframe == 1 ? 1 : 0;
            frame = nframe < pressed ? beginframe - 1 : pressed;
        }

        fraImgCaption?.drawFrame(frame, x, y + himgCaption / 2, 0, pos, g);
    }

    public void updatePointer()
    {
        if (!isPosCmd())
        {
            return;
        }

        // Hit testing works from the top left corner, so a centred button is moved back by half
        // its size. One that is 70 wide at xCmd 100 begins at 65, and with the margin of 5 it
        // reacts over 80 pixels from 60.
        var x = isButtonDai ? xCmd : xCmd - wimgCmd / 2;
        var y = isButtonDai ? yCmd : yCmd - himgCmd / 2;
        touch(x, y, 5);
        if (isButtonDai)
        {
            // paintbutton picks the look of a box by isSelect instead of frameCmd, so the pressed
            // state is copied here at each update and replaces any value set elsewhere.
            isSelect = frameCmd == 1;
        }
    }

    /// <summary>For a button on a panel that is scrolled by the given offsets.</summary>
    public void updatePointer(int cmx, int cmy) => touch(xCmd - cmx - wimgCmd / 2, yCmd - cmy - himgCmd / 2, 3);

    /// <summary>Shows the button pressed, without performing it.</summary>
    public void updatePointerShow(int cmx, int cmy) => press(xCmd - cmx - wimgCmd / 2, yCmd - cmy - himgCmd / 2, 3);

    private void touch(int x, int y, int margin)
    {
        press(x, y, margin);
        if (GameCanvas.takeTap(x - margin, y - margin, wimgCmd + 2 * margin, himgCmd + 2 * margin))
        {
            perform();
            // The tap is over, so the button is painted released even though press ran just
            // before.
            frameCmd = 0;
        }
    }

    private void press(int x, int y, int margin)
    {
        var isDown = GameCanvas.isPointerDown || GameCanvas.isPointerMove;
        // Worked out afresh at each call, so a pointer that slides off the button releases it
        // without performing it.
        frameCmd = isDown && GameCanvas.isPoint(x - margin, y - margin, wimgCmd + 2 * margin, himgCmd + 2 * margin) ? 1 : 0;
    }

    private void setFace(int x, int y, FrameImage? fra, int width, int height)
    {
        setPosXY(x, y);
        fraImageCmd = fra;
        // With a picture the given size is ignored. A face 12 pixels wide still counts as 28 for
        // touch, while its frame is drawn at its own size.
        wimgCmd = fra == null ? width : Math.Max(fra.frameWidth, SmallestTouch);
        himgCmd = fra == null ? height : Math.Max(fra.frameHeight, SmallestTouch);
    }

    private void setCaptionIcon(FrameImage first, int nframe, int beginframe)
    {
        wimgCaption = first.frameWidth;
        himgCaption = first.frameHeight;
        this.nframe = nframe;
        this.beginframe = beginframe;
        var font = GameCanvas.isSmallScreen ? mFont.tahoma_7_white : mFont.tahoma_7b_white;
        // The caption must be set before the icon, as a later change of text doesn't measure it
        // again.
        wstr = font.getWidth(caption);
    }

    /// <summary>
    /// Each step lasts two ticks: with nframe 4, tick 10 gives 5 % 4 = 1. An nframe of 0 skips the
    /// remainder, which would divide by zero, and the step then grows without wrapping.
    /// </summary>
    private int animationStep() => nframe == 0 ? GameCanvas.gameTick / 2 : GameCanvas.gameTick / 2 % nframe;

    /// <summary>Paints the icon and returns how far the text has to make room for it.</summary>
    private int paintIcon(mGraphics g, int x, int y, int pos, bool isMenuRow)
    {
        var isLeft = pos == mFont.LEFT;
        if ((fraImgCaption == null && fraImgCaptionArr == null) || (!isLeft && pos != mFont.CENTER))
        {
            return 0;
        }

        // For an icon 16 wide and a centred text 40 wide, the icon's middle is at x - 28 and the
        // text moves right by 8. Aligned left, the icon's middle is at x + 8 and the text begins
        // at x + 22.
        var xIcon = isLeft ? x + wimgCaption / 2 : x - wimgCaption / 2 - wstr / 2;
        var lift = isMenuRow && fraImgCaptionArr == null ? 0 : isLeft ? 4 : 3;
        var yIcon = y + himgCaption / 2 - lift;
        var step = animationStep();
        if (fraImgCaptionArr != null)
        {
            // Here each step is a sheet of its own, so its frame 0 is drawn and beginframe plays
            // no part. The array wins when both kinds of icon are set.
            fraImgCaptionArr[step].drawFrame(0, xIcon, yIcon, 0, Centred, g);
        }
        else
        {
            fraImgCaption!.drawFrame(beginframe + step, xIcon, yIcon, 0, Centred, g);
        }

        return isLeft ? wimgCaption + 6 : wimgCaption / 2;
    }
}
