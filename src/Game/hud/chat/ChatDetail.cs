namespace Vardeen.Hud.Chat;

/// <summary>A tab of the chat window: a channel, or the talk with one player.</summary>
public sealed class ChatDetail
{
    public const sbyte TYPE_CHAT = 0, TYPE_SERVER = 1, TYPE_ADDFRIEND = 2;

    /// <summary>Lines that are kept of a tab that isn't on show.</summary>
    public const int LinesKept = 80;

    private const int ShortLabel = 4, BlinkPhases = 10;

    public readonly mVector<MainTextChat> vecDetail = new("ChatDetail vecDetail");

    public string name;

    /// <summary>Who asks for friendship.</summary>
    public string friend = "";

    /// <summary>Phase of the blinking that tells of new lines, -1 for none.</summary>
    public sbyte timeNew = -1;

    public TField? tfchat;

    /// <summary>How far the lines can be scrolled.</summary>
    public int limY;

    private readonly ChatChannel channel;

    /// <summary>Messages so far, for colours that alternate.</summary>
    private int indexColor;

    public ChatDetail(string name, sbyte type)
    {
        this.name = name;
        channel = ChatChannel.of(name);
        kind = ChatTabKind.of(type);
        kind.begin(this);
        shortName = this.name.Length <= ShortLabel ? this.name : this.name[..ShortLabel].TrimEnd();
    }

    internal ChatTabKind kind { get; }

    /// <summary>What fits on a tab that is not the focused one.</summary>
    public string shortName { get; }

    public bool isNew => timeNew > 0;

    /// <summary>The player reads it right now.</summary>
    public bool isOnShow => MsgChat.curentfocus == this && GameCanvas.subDialog == GameCanvas.msgchat;

    /// <summary>Adds a message in the colour of whoever it is from.</summary>
    public void addString(string str, string nametext)
    {
        if (str == "")
        {
            return;
        }

        var color = setColorText(nametext);
        foreach (var line in mFont.tahoma_7_white.splitFontArray(str, GameCanvas.msgchat.wLine))
        {
            vecDetail.addElement(new MainTextChat(line, color));
        }

        if (isOnShow)
        {
            var end = limY;
            setLim();
            GameCanvas.msgchat.updateCameraNew(end);
        }
        else
        {
            trim();
        }

        if (MsgChat.curentfocus != null && MsgChat.curentfocus != this && channel.isMarked)
        {
            timeNew = (sbyte)CRes.random(1, BlinkPhases + 1);
        }
    }

    /// <summary>Sends what stands in the field.</summary>
    public void addStartChat(string nametext)
    {
        if (tfchat is not { text: not "" } field)
        {
            return;
        }

        var typed = field.text;
        field.setText("");
        if (!string.IsNullOrWhiteSpace(typed))
        {
            addString($"{nametext}: {typed}", nametext);
            GlobalService.gI().chatTab(name, typed);
        }
    }

    public void setLim()
    {
        var field = tfchat == null ? 0 : TField.getHeight() + 2;
        limY = Math.Max(0, vecDetail.size() * GameCanvas.hText + MainTabNew.wOneItem + field - GameCanvas.msgchat.hDia + 10);
    }

    /// <summary>Drops the oldest lines above the number that is kept.</summary>
    public void trim()
    {
        while (vecDetail.size() > LinesKept)
        {
            vecDetail.removeElementAt(0);
        }

        setLim();
    }

    private sbyte setColorText(string name)
    {
        var isGreen = channel.isAlternating ? indexColor++ % 2 == 1 : name == GameScreen.player?.name;
        return (sbyte)(isGreen ? MainTabNew.COLOR_GREEN : MainTabNew.COLOR_WHITE);
    }
}
