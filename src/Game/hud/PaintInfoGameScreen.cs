namespace Vardeen.Hud;

public partial class PaintInfoGameScreen
{
    /// <summary>Icon of the clan that holds the castle, -1 for none.</summary>
    public static int idicon = -1;

    public string? strInfoCharCline;
    public int ydInfoChar, timeInfoCharCline;

    public void updateEvent()
    {
    }

    public void updateInfoServer()
    {
    }

    public void updateInfoChar()
    {
    }

    public void updateInfoCharServer()
    {
    }

    public void paintShowEvent(mGraphics g)
    {
    }

    public void paintInfoChar(mGraphics g)
    {
    }

    public void paintInfoPlayer(mGraphics g, int x, int y, bool isborder, mFont fontLv)
    {
    }

    /// <summary>The digit of each quick slot, which is also what a challenge answer sends.</summary>
    public static readonly int[] mValueHotKey = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0];
    public static readonly string[] mValueChar = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "0"];

    /// <summary>Whether auto-play tells what it is set to.</summary>
    public static bool isShowInfoAuto = true;
}
