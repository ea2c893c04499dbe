namespace Vardeen.Hud;

public partial class PaintInfoGameScreen
{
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
}
