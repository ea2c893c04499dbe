namespace Vardeen.Hud;

public partial class PopupChat : AvMain
{
    public string name = "";

    /// <summary>What it says; null while there is nothing to show.</summary>
    public string? strChat;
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
