namespace Vardeen.Hud;

public partial class PopupChat : AvMain
{
    public string name = "";
    public bool isStop;

    public void setChat(string strContent, bool isStop)
    {
    }

    public void updatePos(int x, int y)
    {
    }

    /// <summary>Ages the bubble; true once its time is over.</summary>
    public bool setOff() => false;

    public override void paint(mGraphics g)
    {
    }
}
