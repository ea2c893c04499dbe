/*
 * Draws flames on a ring around an actor while statuses.isnoBoss84 is set and hp is above 0.
 * step() follows the actor and, from step 20 on, widens and turns the ring; paint() spaces the
 * flames 30 degrees apart.
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Twelve flames around a boss's victim. After a moment they sink to the ground and the ring opens wide.</summary>
public sealed class CirclingFlames(EffectSkill effect) : StatusMark(effect)
{
    private const int Flames = 12, Delay = 20, Turn = 5;

    private readonly FrameImage flame = new(27);
    private int radius = 40, growth = 72, heading;

    private bool isOpen => f >= Delay;

    protected override bool isOn(MainObject actor) => actor is { statuses.isnoBoss84: true, hp: > 0 };

    protected override void set(MainObject actor, long until) => (actor.statuses.isnoBoss84, actor.statuses.timenoBoss84) = (true, until);

    public override void step()
    {
        if (target is { } actor)
        {
            (x, y) = (actor.x, actor.y);
        }

        if (isOpen)
        {
            // Growth runs 36, 18, 9, 4, 2, 1, 0, so the radius goes 76, 94, 103, 107, 109, 110 and
            // stays there.
            growth /= 2;
            radius += growth;
            heading += Turn;
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        for (var i = 0; i < Flames; i++)
        {
            var angle = CRes.fixangle(heading + i * 360 / Flames);
            int xFlame = x + CRes.cos(angle) * radius / 1024 + 2, yGround = y + CRes.sin(angle) * radius / 1024 - 10;
            if (isOpen)
            {
                g.drawImage(MainObject.shadow, xFlame, yGround, Centred, mGraphics.isFalse);
            }

            // The flames hang 50 above the ring until it opens, then 20, over their shadows.
            drawLoop(g, flame, f / 2, xFlame, yGround - (isOpen ? 20 : 50));
        }
    }
}
