/*
 * Keeps one shared input line, which setChat opens and closes. Keys go to tfChat, while the send
 * commands arrive through commandTab or commandPointer and both end in sendChat. Sending, Back and
 * a second setChat each empty the field and clear isShow, so no draft survives closing.
 * initStatics drops the instance, and the next gI builds a new one from the current screen size.
 */
namespace Vardeen.Hud.Chat;

/// <summary>The line at the bottom of the world in which the player types what everyone near is to hear.</summary>
public sealed class ChatTextField : AvMain
{
    public const int LongestText = 70;

    private const int CmdClose = 0, CmdSend = 1;
    private const string AutoFightWord = "!olgwog";

    /// <summary>
    /// Input is dropped only on a real change, so setting the same value again leaves pending input
    /// alone.
    /// </summary>
    public static bool isShow
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                GameCanvas.dropInput();
            }
        }
    }

    private static ChatTextField? instance;

    private readonly TField tfChat;

    private ChatTextField()
    {
        // The field starts 3 pixels right of a button's width and ends 3 pixels past a button
        // centred on the screen: with hw 160 and buttons 60 wide it runs from 63 to 193.
        var x = iCommand.wButtonCmd + 3;
        tfChat = new TField(x, GameCanvas.h - TField.getHeight() - 4, GameCanvas.hw - iCommand.wButtonCmd / 2)
        {
            isChat = true,
            maxTextLenght = LongestText,
        };
        // Has no button of its own: Enter sends.
        center = new iCommand(null, CmdSend);
        left = new iCommand(T.chat, CmdSend, this);
    }

    public static void initStatics()
    {
        isShow = false;
        instance = null;
    }

    public static ChatTextField gI() => instance ??= new ChatTextField();

    /// <summary>Opens the line, or closes it.</summary>
    public void setChat()
    {
        isShow = !isShow;
        tfChat.setText("");
        tfChat.setFocus(isShow);
        tfChat.setPoiter();
        left!.caption = T.chat;
    }

    public void sendChat()
    {
        // Copied before the field is emptied. The line closes even when the text is blank and
        // nothing is sent.
        var text = tfChat.text;
        tfChat.setText("");
        isShow = false;
        if (string.IsNullOrWhiteSpace(text))
        {
            return;
        }

        GameScreen.player.strChatPopup = text;
        // For ac_admin of 1 or more the word, in upper or lower case, switches auto-fight and is
        // not sent. From anyone else it goes out as ordinary chat.
        if (GlobalLogicHandler.ac_admin >= 1 && text.Equals(AutoFightWord, StringComparison.OrdinalIgnoreCase))
        {
            switchAutoFight();
        }
        else
        {
            GlobalService.gI().chatPopup(text);
        }
    }

    internal override bool isIdle => true;

    public override bool hasText => true;

    public override void keypress(int keyCode)
    {
        if (keyCode == MyKeyMap.Back)
        {
            commandTab(CmdClose, -1);
        }
        else
        {
            tfChat.keyPressed(keyCode);
        }
    }

    public override void commandTab(int index, int subIndex)
    {
        if (index == CmdSend)
        {
            sendChat();
        }
        else if (index == CmdClose)
        {
            tfChat.setText("");
            isShow = false;
        }
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index == CmdSend)
        {
            sendChat();
        }
    }

    public override void updatePointer()
    {
        // The button needs the text, which a tap beside the field clears; and the place of Enter's lies on the field.
        if (!GameCanvas.isPoint(tfChat.x, tfChat.y, tfChat.width, tfChat.height))
        {
            base.updatePointer();
        }

        tfChat.update();
        // A tap that has just closed the line must not also act on the world behind it. Calling
        // this while the line is closed discards the tap as well.
        if (!isShow)
        {
            GameCanvas.isPointerSelect = false;
        }
    }

    public override void paint(mGraphics g)
    {
        base.paint(g);
        tfChat.paint(g);
    }

    private static void switchAutoFight()
    {
        Player.isAutoPK = !Player.isAutoPK;
        // Potions are turned on along with auto-fight, but switching it off does not touch them.
        if (Player.isAutoPK)
        {
            AutoPotions.turnOn();
        }

        GameCanvas.addInfoChar(Player.isAutoPK ? "Bật Auto PK & Tự bơm máu" : "Tắt Auto PK");
    }
}
