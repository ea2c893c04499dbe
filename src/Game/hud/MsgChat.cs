namespace Vardeen.Hud;

public partial class MsgChat : MainDialog
{
    public static readonly mVector<ChatDetail> vecChatTab = new("MsgChat vecChatTab");

    public void init()
    {
    }

    public void checkRemoveText()
    {
    }

    public void setCaptionCmd()
    {
    }

    public void addNewChat(string name, string FristContent, string content, sbyte type, bool isFocus)
    {
    }
}
