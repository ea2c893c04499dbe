using Vardeen.PracticeServer.Characters;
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

    /// <summary>Clients show the third buff like a swordsman's first, unless it comes by this number.</summary>
    private const sbyte Third = 18, SignOfThird = 21;

    /// <summary>How much sooner than here a skill may have rested enough on the way to a client.</summary>
    private const int Lag = 1000;

    public static void register(GameServer server)
    {
        server.onMap(BUFF, cast);
        server.onWord("bua", (visitor, numbers) =>
        {
            if (buffsOf(visitor).ElementAtOrDefault(numbers.FirstOrDefault()) is { } buff)
            {
                give(visitor, visitor.character, buff);
            }
        }, (0, 2));
    }

    private static IEnumerable<SkillEntry> buffsOf(Visitor visitor) =>
        visitor.player.server.world.skills.Where(skill => skill.clazz == visitor.character.clazz && skill.buff > 0);

    private static void cast(Visitor visitor, myReader r)
    {
        var (kind, targetKind) = (r.readByte(), r.readByte());
        var targets = r.readAll(Math.Min(r.readByte(), (sbyte)MostTargets), static r => r.readShort());
        var character = visitor.character;
        if (targetKind != ActorKind.Person || character.isDead || find(visitor, kind == Shared) is not { } buff)
        {
            return;
        }

        character.casts[buff.id] = visitor.player.server.millis;
        character.life.spend(buff.manaAt(SheetFeature.levelOf(buff, character)));
        foreach (var target in visitor.zone.people.Where(person => !person.isDead && targets.Contains((short)person.id)))
        {
            give(visitor, target, buff);
        }
    }

    /// <summary>
    /// Nothing tells which of the first two is meant: one that has rested since its last cast, lies on a quick slot, and wasn't
    /// cast later than the other.
    /// </summary>
    private static SkillEntry? find(Visitor visitor, bool isShared)
    {
        var (character, now) = (visitor.character, visitor.player.server.millis);
        var slots = character.slotSkills;
        return buffsOf(visitor)
            .Where(buff => buff.id is FirstShared or LastShared == isShared && SheetFeature.levelOf(buff, character) > 0)
            .OrderByDescending(buff => now >= character.casts.GetValueOrDefault(buff.id, long.MinValue / 2) + buff.delay - Lag)
            .ThenByDescending(buff => slots.Contains(buff.id))
            .ThenBy(buff => character.casts.GetValueOrDefault(buff.id, long.MinValue))
            .FirstOrDefault();
    }

    private static void give(Visitor caster, Character target, SkillEntry buff)
    {
        var clazz = caster.character.clazz;
        var sign = buff.id == Third ? SignOfThird : buff.id;
        var running = target.buffs[sign] = new Buff(buff.attribute, buff.valueAt(Math.Max(1, SheetFeature.levelOf(buff, caster.character))));
        caster.zone.tell(BUFF, w =>
        {
            w.writeByte(ShownToOthers);
            w.writeByte(clazz == Painter ? PaintersKin : clazz);
            w.writeShort(caster.character.id);
            w.writeByte(sign);
            w.writeInt(buff.buff);
            w.writeShort(target.id);
            w.writeByte(ActorKind.Person);
            // What follows is for the target's own eyes.
            w.writeByte(buff.icon);
            w.writeByte(1);
            w.writeByte(running.attribute);
            w.writeLong(running.value);
        });
        caster.player.server.after(TimeSpan.FromMilliseconds(buff.buff), () =>
        {
            // It may have been cast anew.
            if (target.buffs.GetValueOrDefault(sign) == running)
            {
                target.buffs.Remove(sign);
            }
        });
    }
}
