namespace Vardeen.Hud;

/// <summary>The chat window. Not drawn yet: it closes with its first step.</summary>
public class MsgChat : MainDialog
{
    public static readonly mVector<ChatDetail> vecChatTab = new("MsgChat vecChatTab");

    public static void initStatics() => vecChatTab.removeAllElements();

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
