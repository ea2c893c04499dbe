/*
 * Drops one block for each record in effect.vecObjBeKill that has an actor. letFall() fixes the
 * column, start height, fall time and shards of each block once; step() and paint() then work out
 * its height from f alone, through fallen(). A block lands when f equals its steps, and the skill
 * ends when all have landed. Subclasses can pass other images and override land().
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>A block of ice, with shards around it, that drops straight from the sky onto every target.</summary>
public class IceRain(EffectSkill effect, int image = 71, int shardImage = 5, int largeShardImage = 92) : SkillKind(effect)
{
    private const int Speed = 22, Scale = 1000, LandingShake = 105, ShardFrames = 4;

    private readonly List<Drop> drops = [];
    private FrameImage? sheet, shard, largeShard;

    public override void cast()
    {
        effect.indexSound = effect.vecObjBeKill.size() < 2 ? mSound.SOUND_PS_LV4 : mSound.SOUND_PS_LV5;
        letFall();
    }

    public override void step()
    {
        // Stays true for an empty list, so a cast without any actor ends at once.
        var isOver = true;
        foreach (var drop in drops)
        {
            // Equality, not >=, makes each block land a single time while others are still
            // falling.
            if (f == drop.steps)
            {
                shakeScreen(LandingShake);
                effect.play(mSound.SOUND_EFF_THIENTHACHROI);
                var ground = drop.y + fallen(drop);
                burst(EffectEnd.END_EFF_NAM_DAT, drop.x, ground + 6);
                land(drop.x, ground);
            }

            isOver &= f >= drop.steps;
        }

        if (isOver)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var drop in drops)
        {
            if (f >= drop.steps)
            {
                continue;
            }

            var dy = fallen(drop);
            foreach (var piece in drop.shards)
            {
                draw(g, piece.isLarge ? largeShard : shard, piece.frame, piece.x, piece.y + dy);
            }

            draw(g, sheet, drop.frame, drop.x, drop.y + dy);
        }
    }

    /// <summary>
    /// Adds to drops without clearing them, so it should run once for each skill.
    /// </summary>
    protected void letFall()
    {
        sheet = new FrameImage(image);
        shard = new FrameImage(shardImage);
        largeShard = new FrameImage(largeShardImage);
        var top = MainScreen.cameraMain.yCam;
        foreach (var record in effect.vecObjBeKill)
        {
            if (record.actor is not { } actor)
            {
                continue;
            }

            var height = Math.Abs(top - actor.y);
            // A height of 100 gives 100 / 22 = 4 steps. The minimum of 1 keeps the division for
            // the speed below from dividing by zero when the actor is near the top edge.
            var steps = Math.Max(height / Speed, 1);
            var shards = new (int, int, int, bool)[CRes.random(3, 7)];
            for (var i = 0; i < shards.Length; i++)
            {
                // Large shards have a picture of their own and use only its frame 0.
                var isLarge = CRes.random(6) == 0;
                shards[i] = (actor.x + CRes.random_Am_0(20), top - CRes.random(35) - 10, isLarge ? 0 : CRes.random(ShardFrames), isLarge);
            }

            drops.Add(new Drop(actor.x, top, steps, height * Scale / steps, CRes.random(2), shards));
        }
    }

    /// <summary>What is seen where a block breaks.</summary>
    protected virtual void land(int x, int y)
    {
        burst(EffectEnd.END_ICE_BIG, x + 3, y + 10);
        burst(EffectEnd.END_PHAO_BANG, x, y);
        burst(EffectEnd.END_NUC_DAT, x, y);
    }

    /// <summary>
    /// Speed is kept times 1000 so that integers hold its fraction. A height of 100 in 4 steps
    /// gives 25000, so at f = 2 the block has fallen 50.
    /// </summary>
    private int fallen(Drop drop) => f * drop.speed / Scale;

    private sealed record Drop(int x, int y, int steps, int speed, int frame, (int x, int y, int frame, bool isLarge)[] shards);
}
