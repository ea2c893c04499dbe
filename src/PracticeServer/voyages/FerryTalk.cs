/*
 * Marks the visitor as sailing and sends USE_SHIP with the wait in seconds; when
 * TravelFeature.canLeave says no, neither happens here.
 */
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Voyages;

/// <summary>The ferry leaves for the other harbour.</summary>
public sealed record FerryTalk(short seconds) : Talk
{
    protected override void send(Visitor visitor, int villager)
    {
        if (!TravelFeature.canLeave(visitor))
        {
            return;
        }

        (visitor.isSailing, visitor.isHurried) = (true, false);
        visitor.send(USE_SHIP, w =>
        {
            w.writeByte(0);
            w.writeShort(seconds);
        });
    }
}
