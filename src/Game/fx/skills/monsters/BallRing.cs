/*
 * Sends out a ring of balls and shows a blaze where one hits. `cast` and `place` share `begin`,
 * which sets the life, loads the blaze and spreads the ring; only `cast` adds the sound and the
 * delay of the number. `hit` collects the blazes in `bursts`, which `step` ages and `isBursting`
 * reports to the base class.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A ring of burning or frozen balls. One that appears by itself first leaves its place before it minds walls.</summary>
public sealed class BallRing(EffectSkill effect, int image) : MissileRing(effect)
{
    private const int FirstHit = 7, Speed = 5;

    private readonly List<Point> bursts = [];
    private FrameImage? blaze;

    /// <summary>
    /// With a caster it holds from the start, without one from step 7 on.
    /// </summary>
    protected override bool canHit => caster != null || f >= FirstHit;

    protected override bool isBursting => bursts.Count > 0;

    public override void cast()
    {
        playAtOnce(mSound.SOUND_EFF_BOSS_S_LUA);
        effect.timeAddNum = 18;
        begin();
    }

    public override void place(int id, sbyte category) => begin();

    public override void step()
    {
        // Two steps for each frame of the blaze, in line with the halving in `paint`: 4 frames
        // give 8 steps. Without a sheet the limit is 0.
        age(bursts, 2 * (blaze?.nFrame ?? 0));
        base.step();
    }

    protected override void hit(int x, int y) => bursts.Add(new Point(x, y));

    protected override void paint(mGraphics g, Point missile, int x, int y) => drawLoop(g, sheet, f, x, y);

    public override void paint(mGraphics g)
    {
        base.paint(g);
        foreach (var burst in bursts)
        {
            draw(g, blaze, Math.Max(burst.f - 1, 0) / 2, burst.x, burst.y - burst.f - 4);
        }
    }

    private void begin()
    {
        life = 25;
        blaze = new FrameImage(42);
        spread(image, 2 * Speed, Speed);
    }
}
