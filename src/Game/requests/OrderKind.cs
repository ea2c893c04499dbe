using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>
/// A request that spends, gives away or switches something, and what shows that the server has dealt with it. Every such
/// request has its line in the table beside this; the buttons that send it need to know nothing of that.
/// </summary>
/// <param name="command">The request's id.</param>
/// <param name="step">The first byte of its payload, or <see cref="Any"/>.</param>
internal sealed partial class OrderKind(sbyte command, int step)
{
    public static readonly OrderKind none = new(0, Any);

    private const int Any = -1;

    private readonly sbyte command = command;
    private readonly int step = step;

    /// <summary>How many bytes of the payload tell what is ordered; the rest only says how.</summary>
    private int named { get; init; } = int.MaxValue;

    /// <summary>Which requests of that kind it is, where the first byte doesn't tell.</summary>
    private Func<sbyte[], bool>? isOrdered { get; init; }

    /// <summary>What the order changes, read for its payload. Whatever else the server tells meanwhile leaves it as it is.</summary>
    private Func<sbyte[], object?>? changes { get; init; }

    /// <summary>The messages that answer it, by id and first byte. Nothing else brings them.</summary>
    private (sbyte command, int step)[] answers { get; init; } = [];

    /// <summary>What has to be answered before, as a step of the same command: until then the player sees the price of something else.</summary>
    private int follows { get; init; } = Any;

    /// <summary>It spends nothing itself, and may be sent again at any time.</summary>
    public bool isFree { get; private init; }

    /// <summary>It may lead to another map, and that is its answer, too.</summary>
    public bool leadsAway { get; private init; }

    /// <summary>Null for a request that orders nothing.</summary>
    public static OrderKind? of(Message request)
    {
        foreach (var kind in byCommand[request.command])
        {
            var payload = request.getData() ?? [];
            if ((kind.step == Any || (payload is [var first, ..] && kind.step == first)) && kind.isOrdered?.Invoke(payload) != false)
            {
                return kind;
            }
        }

        return null;
    }

    public static bool isObjection(Message heard) => isOneOf(objections, heard);

    /// <summary>A short notice or what a villager says may be a refusal, though both come by themselves, too.</summary>
    public static bool isRemark(Message heard) => heard.command switch
    {
        INFO_EASY_SERVER => heard.lastByte == 0,
        CHAT_NPC or NPC_INFO => true,
        _ => false,
    };

    public bool isAnswer(Message heard) => isOneOf(answers, heard);

    public bool isBehind(OrderKind other) => follows != Any && other.command == command && other.step == follows;

    /// <summary>Two orders for the same thing.</summary>
    public bool isSame(sbyte[] order, OrderKind other, sbyte[] otherOrder) =>
        other == this && order.AsSpan(0, Math.Min(named, order.Length)).SequenceEqual(otherOrder.AsSpan(0, Math.Min(named, otherOrder.Length)));

    public object? stateFor(sbyte[] order) => changes?.Invoke(order);

    private static bool isOneOf((sbyte command, int step)[] messages, Message heard) =>
        Array.Exists(messages, message => message.command == heard.command && (message.step == Any || message.step == heard.firstByte));

    private static short shortAt(sbyte[] order, int place) => (short)((order[place] << 8) | (byte)order[place + 1]);

    /// <summary>Words that have the server sell or upgrade something at once. Whatever else is said may be said again.</summary>
    private static bool isServiceThatCosts(sbyte[] said) =>
        new myReader(said).readUTF() is "muavip" or "chuyensinh" or "thangcapnghe" or ['!', ..];

    private static int countPieces()
    {
        var count = 0;
        foreach (var item in Item.VecInvetoryPlayer)
        {
            count += item.ItemCatagory == MainObject.CAT_ITEM ? 1 : 0;
        }

        return count;
    }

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
