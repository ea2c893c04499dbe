/*
 * Scatters short-lived sparkles around a head, each painted from one row of a picture. The
 * constructor turns the kind into picture and row and adds the first sparkles; update adds more at
 * random and lets old ones go. Positions are offsets from the point given to paint, so sparkles
 * move along with the actor.
 */
namespace Vardeen.Actors.Buffs;

/// <summary>Sparkles around the head, in a row of frames for each kind. Those of one kind drift.</summary>
internal sealed class HeadSparkles : BuffLook
{
    private const int Drifting = 3, FirstSparkles = 3, LastStep = 2, FramesOfRow = 3;

    private readonly mVector<Point> sparkles = new("MainBuff VecEff");
    private readonly FrameImage frames;
    private readonly int row;
    private readonly bool isDrifting;

    public HeadSparkles(int kind)
    {
        isDrifting = kind == Drifting;
        frames = new FrameImage(isDrifting ? 81 : 80);
        // Kind 3 has a picture of its own, so later kinds move up a row in the other: 2 stays row
        // 2, 4 becomes row 3.
        row = isDrifting ? 0 : kind > Drifting ? kind - 1 : kind;
        for (var i = 0; i < FirstSparkles; i++)
        {
            add();
        }
    }

    public override bool isOverActor => true;

    public override void update()
    {
        if (CRes.random(2) == 0)
        {
            add();
        }

        Guard.stepAll(sparkles, static sparkle =>
        {
            sparkle.update();
            return sparkle.f > LastStep;
        });
    }

    public override void paint(mGraphics g, int x, int y)
    {
        foreach (var sparkle in sparkles)
        {
            // Kind 5 is row 4, which gives frames 12 to 14.
            var frame = row * FramesOfRow + sparkle.f % FramesOfRow;
            frames.drawFrameEffectSkill(frame, x + sparkle.x, y + sparkle.y, mGraphics.TRANS_NONE, MainObject.Middle, g);
        }
    }

    private void add()
    {
        var sparkle = new Point(CRes.random_Am_0(16), CRes.random_Am_0(10));
        if (isDrifting)
        {
            (sparkle.vx, sparkle.vy) = (CRes.random_Am_0(3), CRes.random_Am_0(2));
        }

        sparkles.addElement(sparkle);
    }
}
