using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Effects;

/// <summary>Buffs that characters cast on themselves and on others.</summary>
internal static class BuffFeature
{
    private const int MostTargets = 12, ShownToOthers = 0;
    private const sbyte Painter = 4, PaintersKin = 2;

    /// <summary>The first two buffs of a class are asked for by the same number, the third by another.</summary>
    private const sbyte Shared = 45, FirstShared = 13, LastShared = 14;

    public static void register(GameServer server)
    {
        server.onMap(BUFF, cast);
        server.onWord("bua", (visitor, numbers) =>
        {
            if (buffsOf(visitor).ElementAtOrDefault(numbers.FirstOrDefault()) is { } buff)
            {
                give(visitor, visitor.character, buff);
            }
        });
    }

    private static IEnumerable<SkillEntry> buffsOf(Visitor visitor) =>
        visitor.player.server.world.skills.Where(skill => skill.clazz == visitor.character.clazz && skill.buff > 0);

    private static void cast(Visitor visitor, myReader r)
    {
        var (kind, targetKind) = (r.readByte(), r.readByte());
        var targets = r.readAll(Math.Min(r.readByte(), (sbyte)MostTargets), static r => r.readShort());
        var now = Environment.TickCount64;
        var known = buffsOf(visitor).Where(buff => buff.id is FirstShared or LastShared == (kind == Shared)).ToArray();
        if (targetKind != ActorKind.Person || known.Length == 0)
        {
            return;
        }

        // Nothing tells which of the two is meant: the one that isn't running, or will end first.
        var buff = known.MinBy(buff => Math.Max(now, visitor.character.buffs.GetValueOrDefault(buff.id)))!;
        visitor.character.buffs[buff.id] = now + buff.buff;
        visitor.character.spent = Math.Min(visitor.character.mana, visitor.character.spent + buff.mana);
        foreach (var target in visitor.zone.people.Where(person => targets.Contains((short)person.id)))
        {
            give(visitor, target, buff);
        }
    }

    private static void give(Visitor caster, Character target, SkillEntry buff) => caster.zone.tell(BUFF, w =>
    {
        var clazz = caster.character.clazz;
        w.writeByte(ShownToOthers);
        w.writeByte(clazz == Painter ? PaintersKin : clazz);
        w.writeShort(caster.character.id);
        w.writeByte(buff.id);
        w.writeInt(buff.buff);
        w.writeShort(target.id);
        w.writeByte(ActorKind.Person);
        // What follows is for the target's own eyes.
        w.writeByte(buff.id);
        w.writeByte(1);
        w.writeByte(buff.attribute);
        w.writeLong(buff.value);
    });
}
