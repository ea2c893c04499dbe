using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>
/// A request that spends, gives away or switches something, and what shows that the server has dealt with it. Every such
/// request has its line in the table here; the buttons that send it need to know nothing of that.
/// </summary>
/// <param name="command">The request's id.</param>
/// <param name="step">The first byte of its payload, or <see cref="Any"/>.</param>
internal sealed record OrderKind(sbyte command, int step)
{
    public const sbyte RaiseSoulRing = 116, RaiseTitle = 117, RaiseTreasure = 119;

    private const int Any = -1;

    /// <summary>How many bytes of the payload tell what is ordered; the rest only says how.</summary>
    private int named { get; init; } = int.MaxValue;

    /// <summary>What the order changes, read for its payload. Whatever else the server tells meanwhile leaves it as it is.</summary>
    private Func<sbyte[], object?>? changes { get; init; }

    /// <summary>The messages that answer it, by id and first byte. Nothing else brings them.</summary>
    private (sbyte command, int step)[] answers { get; init; } = [];

    /// <summary>What has to be answered before, as a step of the same command: until then the player sees the price of something else.</summary>
    private int follows { get; init; } = Any;

    /// <summary>It spends nothing itself, and may be sent again at any time.</summary>
    public bool isFree { get; private init; }

    private static readonly OrderKind[] all =
    [
        new(RaiseSoulRing, Any) { changes = static _ => GameScreen.player?.honours.honHoan },
        new(RaiseTitle, Any) { changes = static _ => GameScreen.player?.honours.danhHieu },
        new(RaiseTreasure, Any) { changes = static _ => DragonFlagDialog.GetPhapBaoLevel() },

        // Points for an ability, then for a skill, as many as are typed or one.
        new(ADD_BASE_SKILL_POINT, 0) { changes = static order => Player.mTiemnang[0].ElementAtOrDefault(order[1]) },
        new(ADD_BASE_SKILL_POINT, 1) { changes = static order => Player.mCurentLvSkill.ElementAtOrDefault(order[1]) },
        new(ADD_BASE_SKILL_POINT, 2) { changes = static order => Player.mCurentLvSkill.ElementAtOrDefault(order[1]) },

        // A piece is put on, sold or thrown away. What lies in stacks is used and sold one by one.
        new(USE_ITEM, Any) { named = 1, changes = static order => pieceAt(order[0]) },
        new(DEL_ITEM, MainObject.CAT_ITEM) { named = 3, changes = static order => pieceAt((order[1] << 8) | (byte)order[2]) },

        // The ferry's speed, the work on the manor's plots, the bait and the line.
        new(USE_SHIP, 2) { answers = [(USE_SHIP, 2)] },
        new(ESTATE, 0) { answers = [(ESTATE, 4)] },
        new(ESTATE, 1) { answers = [(ESTATE, 3)] },
        new(ESTATE, 2) { answers = [(ESTATE, 3)] },

        // The open market asks for a price, or shows what is left of its offers; stalls likewise.
        new(BLACK_MARKET, 1) { answers = [(DIALOG_MORE_OPTION_SERVER, Any)] },
        new(BLACK_MARKET, 2) { answers = [(BLACK_MARKET, Any)] },
        new(MUA_BAN, 2) { answers = [(NPC_INFO, Any)] },
        new(MUA_BAN, 5) { answers = [(DIALOG_SERVER, Any)] },

        // What is laid before the smith, and the works on it.
        new(REBUILD_ITEM, 0) { isFree = true, answers = [(REBUILD_ITEM, 0)] },
        new(REBUILD_ITEM, 2) { follows = 0, answers = [(REBUILD_ITEM, 2)] },
        new(REBUILD_ITEM, 5) { answers = [(REBUILD_ITEM, 5)] },
        new(REPLACE_PLUS_ITEM, 0) { isFree = true, answers = [(REPLACE_PLUS_ITEM, 0)] },
        new(REPLACE_PLUS_ITEM, 1) { follows = 0, answers = [(REPLACE_PLUS_ITEM, 1)] },
        new(REPLACE_PLUS_ITEM, 2) { follows = 0, answers = [(REPLACE_PLUS_ITEM, 2)] },
        new(REBUILD_WING, 1) { answers = [(REBUILD_WING, 5)] },
        new(REBUILD_WING, 2) { isFree = true, answers = [(REBUILD_WING, 0)] },
        new(REBUILD_WING, 3) { follows = 2, answers = [(REBUILD_WING, 5)] },
        new(KHAM_NGOC, Any) { answers = [(KHAM_NGOC, Any)] },
        new(HOP_RAC, 0) { isFree = true, answers = [(HOP_RAC, 0), (HOP_RAC, 4)] },
        new(HOP_RAC, 2) { follows = 0, answers = [(HOP_RAC, 2)] },
        new(HOP_RAC, 3) { answers = [(HOP_RAC, 3)] },
        new(HOP_RAC, 4) { follows = 0, answers = [(HOP_RAC, 5)] },

        // The lucky draw: a reward goes under a glass, and a glass is lifted.
        new(MINI_GAME, 1) { answers = [(MINI_GAME, 1)] },
        new(MINI_GAME, 2) { named = 1, answers = [(MINI_GAME, 2)] },

        // Gifts to a clan, and gifts from the server.
        new(CLAN, MainClan.GOP_XU) { answers = [(CLAN, Any)] },
        new(CLAN, MainClan.GOP_NGOC) { answers = [(CLAN, Any)] },
        new(MAILBOX, 1) { answers = [(MAILBOX, Any)] },
        new(MAILBOX, 2) { answers = [(MAILBOX, Any)] },
        new(GIFTCODE_CATALOG, 1) { answers = [(GIFTCODE_CATALOG, Any)] },
        new(TOPUP_MILESTONE, 1) { answers = [(TOPUP_MILESTONE, 1)] },
    ];

    /// <summary>How the server says no: in a text to confirm, or through the smith.</summary>
    private static readonly (sbyte command, int step)[] refusals =
        [(INFO_FROM_SERVER, Any), (REBUILD_ITEM, 3), (REPLACE_PLUS_ITEM, 3), (REBUILD_WING, 4)];

    private static readonly ILookup<sbyte, OrderKind> byCommand = all.ToLookup(static kind => kind.command);

    /// <summary>Null for a request that orders nothing.</summary>
    public static OrderKind? of(Message request)
    {
        foreach (var kind in byCommand[request.command])
        {
            if (kind.step == Any || (request.getData() is [var first, ..] && kind.step == first))
            {
                return kind;
            }
        }

        return null;
    }

    public static bool isRefusal(Message heard) => isOneOf(refusals, heard);

    public bool isAnswer(Message heard) => isOneOf(answers, heard);

    public bool isBehind(OrderKind other) => follows != Any && other.command == command && other.step == follows;

    /// <summary>Two orders for the same thing.</summary>
    public bool isSame(sbyte[] order, OrderKind other, sbyte[] otherOrder) =>
        other == this && order.AsSpan(0, Math.Min(named, order.Length)).SequenceEqual(otherOrder.AsSpan(0, Math.Min(named, otherOrder.Length)));

    public object? stateFor(sbyte[] order) => changes?.Invoke(order);

    private static bool isOneOf((sbyte command, int step)[] messages, Message heard) =>
        Array.Exists(messages, message => message.command == heard.command && (message.step == Any || message.step == heard.firstByte));

    /// <summary>A piece of the bag, by what it is: lists that are sent anew describe it by new objects.</summary>
    private static object? pieceAt(int id)
    {
        foreach (var item in Item.VecInvetoryPlayer)
        {
            if (item.Id == id && item.ItemCatagory is MainObject.CAT_ITEM or MainObject.CAT_PET)
            {
                return (item.ItemCatagory, item.type_Only_Item, item.imageId, item.colorNameItem, item.tier);
            }
        }

        return null;
    }
}
