namespace Vardeen.Hud.Chat;

/// <summary>What is special about the tabs that aren't talks with one player. The server knows each by its name in the player's language.</summary>
internal sealed class ChatChannel(Func<string> name, sbyte type)
{
    public static readonly ChatChannel world = new(() => T.tinden, ChatDetail.TYPE_SERVER)
    {
        prefix = () => T.thongbao + ": ",
        isAlternating = true,
        isMarked = false,
        isCounted = false,
        isAnnounced = false,
    };

    private static readonly ChatChannel[] all =
    [
        world,
        new(() => T.tabThuLinh, ChatDetail.TYPE_SERVER) { isAlternating = true, isAnnounced = false },
        new(() => T.tabBangHoi, ChatDetail.TYPE_CHAT) { isAlternating = true, isAnnounced = false },
        new(() => T.party, ChatDetail.TYPE_CHAT),
    ];

    private static readonly ChatChannel oneToOne = new(() => "", ChatDetail.TYPE_CHAT);

    /// <summary>Kind of its tab.</summary>
    public sbyte tabType => type;

    /// <summary>Stands before each line that the server passes on.</summary>
    public Func<string> prefix { get; private init; } = () => "";

    /// <summary>Colours tell the messages apart, not who wrote them.</summary>
    public bool isAlternating { get; private init; }

    /// <summary>Its tab blinks when something new stands there.</summary>
    public bool isMarked { get; private init; } = true;

    /// <summary>New messages count as unread, and are announced by the banner.</summary>
    public bool isCounted { get; private init; } = true;
    public bool isAnnounced { get; private init; } = true;

    /// <summary>The channel of a name; any other name is a player's.</summary>
    public static ChatChannel of(string tab) => Array.Find(all, channel => channel.isNamed(tab)) ?? oneToOne;

    /// <summary>What stands before a line that the server passes on under this name.</summary>
    public string prefixFor(string tab) => this == oneToOne ? tab + ": " : prefix();

    private bool isNamed(string tab) => name() == tab;
}
