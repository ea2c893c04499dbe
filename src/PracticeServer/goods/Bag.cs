/*
 * Holds a character's things with its gold and gems, and sends each message that Store builds as
 * CHAR_INVENTORY, headed by the present purse.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Goods;

/// <summary>What a character carries, and its purse.</summary>
public sealed class Bag : Store
{
    public const int Places = 42;

    public override int places => Places;

    public long gold { get; set; } = 25_000;
    public int gems { get; set; } = 80;

    /// <summary>
    /// The purse is read while the message is written, so money changed before a put goes out with
    /// it.
    /// </summary>
    protected override void send(PlayerSession player, int action, int category, Action<myWriter> write) => player.send(CHAR_INVENTORY, w =>
    {
        w.writeByte(action);
        w.writeByte(category);
        w.writeLong(gold);
        w.writeInt(gems);
        write(w);
    });
}
