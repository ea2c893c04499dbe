/*
 * Hangs 70 above a monster for ten steps, then comes down on it and kills it at step 16. If the
 * target is gone before that, the skill ends without the kill.
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>A ghost waits over a defeated boss, drops on it and takes it along.</summary>
public sealed class FallingGhost(EffectSkill effect) : SkillKind(effect)
{
    private const int Height = 70, Falls = 10, Touches = 13;

    private readonly FrameImage ghost = new(16);

    public override void place(int id, sbyte category)
    {
        life = 16;
        // Looks among monsters whatever category is passed in.
        effect.objBeKillMain = MainObject.get_Object(id, MainObject.CAT_MONSTER);
    }

    public override void step()
    {
        if (!hasTarget || target is not { } monster)
        {
            end();
            return;
        }

        if (f < Falls)
        {
            (x, y) = (monster.x, monster.y - Height);
            return;
        }

        effect.vy += 2;
        // Holds the monster still, as the ghost no longer follows it once it falls.
        monster.vx = monster.vy = 0;
        if (f >= life)
        {
            SkillHits.kill(monster);
            monster.isStop = true;
            end();
        }
        else if (f >= Touches && monster.Action != MainObject.AC_DIE)
        {
            monster.Action = MainObject.AC_HIT;
        }
    }

    public override void paint(mGraphics g) => drawLoop(g, ghost, f / 2, x, y);
}
