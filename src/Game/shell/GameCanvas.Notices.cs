namespace Vardeen.Shell;

// One-line notices that the heads-up display shows.
public partial class GameCanvas
{
    private const int ShortNotice = 140;

    /// <summary>Shows a short text at once, in place of the one there; a long one waits its turn to scroll by.</summary>
    public static void addInfoChar(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            return;
        }

        if (mFont.tahoma_7_black.getWidth(text) > ShortNotice)
        {
            addInfoCharCline(text);
            return;
        }

        GameScreen.infoGame.showNotice(text);
    }

    /// <summary>Who asks for the same again and again is told once, and doesn't hold up what comes after.</summary>
    public static void addInfoCharCline(string? text)
    {
        var waiting = GameScreen.VecInfoChar;
        if (!string.IsNullOrEmpty(text) && waiting.elementAt(waiting.size() - 1) != text)
        {
            waiting.addElement(text);
        }
    }

    public static void addInfoCharServer(string? text)
    {
        resetTip();
        if (!string.IsNullOrEmpty(text))
        {
            GameScreen.VecInfoServer.addElement(text);
        }
    }

    /// <summary>Tips follow ten minutes without a server notice.</summary>
    private static void resetTip() => countTips = mSystem.currentTimeMillis();
}
