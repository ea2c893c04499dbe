/*
 * Repeats a ring of closing lines around `x`, `y` until the effect's time is up. `cast` picks the
 * sound and adds the first ring; `step` moves the shared swarm and, once it is older than
 * `LineLife`, clears it and either ends the effect or adds the next ring. The time is tested just
 * between two rings, so the last one runs its course. Subclasses can change the colours through
 * `element` and the sizes through `near` and `far`.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>Rings of lines that close in on the caster, who stands still while they do.</summary>
public class BuffLines(EffectSkill effect) : SkillKind(effect)
{
    private const int Others = 4, LineLife = 5;

    private readonly LineSwarm lines = new();

    public override bool? showsDamage => false;

    /// <summary>
    /// Folds the variant into a row of `colorBuffMain`: 0 to 4 stay, 5 to 8 become 0 to 3 (7 gives
    /// 2), and the rest take row 4.
    /// </summary>
    protected virtual int element => effect.subType switch
    {
        < 0 or >= 9 => Others,
        < 5 => effect.subType,
        _ => effect.subType - 5,
    };

    protected virtual (int least, int most, int speed) near => (20, 40, 5);

    protected virtual (int least, int most, int speed) far => (40, 55, 8);

    public override void cast()
    {
        effect.indexSound = caster!.clazz is MainObject.PHAPSU or MainObject.XATHU ? mSound.SOUND_EFF_GONG_BUFF_NU : mSound.SOUND_EFF_GONG_BUFF_NAM;
        add();
    }

    public override void step()
    {
        // A dead caster is left alone, as the next lines would overwrite its `AC_DIE`.
        if (caster is { } actor && actor.Action != MainObject.AC_DIE)
        {
            actor.Action = MainObject.AC_FIRE;
            actor.vx = actor.vy = 0;
        }

        lines.step();
        lines.step();
        lines.speedUp();
        if (!lines.isOlderThan(LineLife))
        {
            return;
        }

        lines.clear();
        if (GameCanvas.timeNow - effect.time > effect.timeRemove)
        {
            end();
        }
        else
        {
            add();
        }
    }

    public override void paint(mGraphics g) => lines.paint(g, slant: 1);

    protected void add() => lines.addRing(x, y, near, far, EffectSkill.colorBuffMain[element]);
}
