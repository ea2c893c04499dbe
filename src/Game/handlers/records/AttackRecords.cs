namespace Vardeen.Handlers.Records;

/// <summary>A player's attack as the server has decided it.</summary>
internal sealed record PlayerAttackRecord(
    short attacker, sbyte skill, Object_Effect_Skill[] targets, long hp = 0, long mp = 0, sbyte extraColour = 0, long extraDamage = 0)
{
    public static PlayerAttackRecord read(myReader r, sbyte targetKind)
    {
        var attacker = r.readShort();
        var skill = r.readByte();
        var count = r.readByte();

        // One that hits nobody ends here.
        return count <= 0 ? new(attacker, skill, []) : new(attacker, skill,
            r.readAll(count, r => HitRecord.read(r, targetKind, hasSkill: false)), r.readLong(), r.readLong(), r.readByte(), r.readLong());
    }
}

/// <summary>A monster's new attack.</summary>
internal sealed record MonsterAttackRecord(long hp, Object_Effect_Skill[] targets)
{
    public static MonsterAttackRecord read(myReader r)
    {
        var hp = r.readLong();
        var kind = r.readByte();
        return new(hp, r.readAll(r.readByte(), r => HitRecord.read(r, kind, hasSkill: true)));
    }
}

/// <summary>Whom an attack hits, how hard, and what else it does to them.</summary>
internal static class HitRecord
{
    public static Object_Effect_Skill read(myReader r, sbyte kind, bool hasSkill)
    {
        var hit = Object_Effect_Skill.hit(r.readShort(), kind, r.readLong(), r.readLong());
        hit.skillMonster = hasSkill ? new Monster_Skill(r.readByte()) : null;
        var extras = r.readAll(r.readByte(), static r => (kind: (int)r.readByte(), value: r.readLong()));
        hit.mEffTypePlus = Array.ConvertAll(extras, static extra => extra.kind);
        hit.mEff_HP_Plus = Array.ConvertAll(extras, static extra => extra.value);
        return hit;
    }
}
