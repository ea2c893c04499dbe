namespace Vardeen.Hud.Chat;

/// <summary>What a player can do in a tab of the chat window.</summary>
internal class ChatTabKind
{
    private static readonly ChatTabKind[] all = [new Conversation(), new(), new FriendRequest()];

    public static ChatTabKind of(sbyte type) => all[(uint)type < (uint)all.Length ? type : ChatDetail.TYPE_SERVER];

    /// <summary>Fits out a new tab.</summary>
    public virtual void begin(ChatDetail tab)
    {
    }

    /// <summary>The tab comes to the front, and gives the window its commands.</summary>
    public virtual void focus(ChatDetail tab, MsgChat window) => window.center = window.right = null;

    private sealed class Conversation : ChatTabKind
    {
        public override void begin(ChatDetail tab)
        {
            tab.tfchat = GameCanvas.msgchat.newField();
            tab.addString(T.beginChat + tab.name, tab.name);
        }

        public override void focus(ChatDetail tab, MsgChat window)
        {
            var field = tab.tfchat!;
            field.setText("");
            field.setFocus(true);
            window.center = window.cmdChat;
            window.right = field.setCmdClear();
        }
    }

    private sealed class FriendRequest : ChatTabKind
    {
        public override void begin(ChatDetail tab) => (tab.friend, tab.name) = (tab.name, T.addFriend);

        public override void focus(ChatDetail tab, MsgChat window)
        {
            window.center = window.cmdOkAdd;
            window.right = window.cmdCancelAdd;
        }
    }
}
