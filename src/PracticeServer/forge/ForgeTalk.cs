using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forge;

/// <summary>A smith opens one of his windows, which clients know by a number.</summary>
public sealed record ForgeTalk(string title, sbyte sort) : Talk
{
    private const sbyte Medals = 19;

    protected override void send(Visitor visitor, int villager)
    {
        visitor.anvil.empty();
        visitor.send(NPC_INFO, w =>
        {
            w.writeUTF(title);
            w.writeByte(sort);
            w.writeShort(0);
            if (sort == Medals)
            {
                Anvil.writeNeeds(w, CraftFeature.medalNeeds);
            }
        });
    }
}

/// <summary>Opens the window where wings are made better.</summary>
public sealed record WingTalk(string title) : Talk
{
    protected override void send(Visitor visitor, int villager)
    {
        WingFeature.reset(visitor);
        WingFeature.open(visitor, title);
    }
}
