namespace Vardeen.Fx.Skills;

/// <summary>The sight of a skill. No kind is drawn yet: each ends with its first step.</summary>
public partial class EffectSkill : MainEffect
{
    public const int EFF_TELEPORT = 58;

    // Statuses that a monster or pet puts on an actor.
    public const int EFF_BOSS_Medusa2 = 100, EFF_PET_OWL = 101, EFF_PET_EAGLE = 102, EFF_BOSS_84_NO = 103, EFF_BOSS_NO = 107;

    public EffectSkill(int typeKill, Object_Effect_Skill objkill, mVector<Object_Effect_Skill> vec, int subtype) => typeEffect = typeKill;

    public EffectSkill(int type, int x, int y, int timeRe, short idGhost, sbyte tem)
    {
        typeEffect = type;
        this.x = x;
        this.y = y;
    }

    public EffectSkill(int x, int y, int xto, int yto, sbyte indexpos) => setPosition(x, y, xto, yto);

    public static bool isMultiTarget(int type) => false;

    public override void update() => isRemove = true;
}
