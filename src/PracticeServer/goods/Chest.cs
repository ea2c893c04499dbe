using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Goods;

/// <summary>What a character has left with the keeper of chests.</summary>
public sealed class Chest : Store
{
    public override int places => 20;

    protected override void send(PlayerSession player, int action, int category, Action<myWriter> write) => player.send(UPDATE_CHAR_CHEST, w =>
    {
        w.writeByte(places);
        w.writeByte(action);
        w.writeByte(category);
        write(w);
    });
}
