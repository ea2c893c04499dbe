namespace Vardeen.Hud;

public partial class MsgChat : MainDialog
{
    public void init()
    {
    }

    public void checkRemoveText()
    {
    }

    public void setCaptionCmd()
    {
    }
}
