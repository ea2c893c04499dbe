namespace Vardeen.Hud;

/// <summary>A speech bubble. Not drawn yet: it is over as soon as it is shown.</summary>
public class PopupChat : AvMain
{
    public static readonly mImage?[] mPopup = new mImage?[2];

    public string name = "";

    /// <summary>What it says; null while there is nothing to show.</summary>
    public string? strChat;

    public void setChat(string strContent, bool isStop)
    {
    }

    public void updatePos(int x, int y)
    {
    }

    /// <summary>Ages the bubble; true once its time is over.</summary>
    public bool setOff() => true;

    public override void paint(mGraphics g)
    {
    }
}
