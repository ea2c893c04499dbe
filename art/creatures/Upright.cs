using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>
/// A body on two legs: how high its hips stand, how long the trunk is up to the shoulders, half widths of shoulders and
/// hips, thickness and length of the arms, and what covers skin, legs and feet.
/// </summary>
public sealed record Physique(double hip, double trunk, double shoulders, double hips, double limb, double arm, Ramp skin, Ramp legs, Ramp feet)
{
    /// <summary>Where the weapon's hand ends a blow, in lengths of an arm from its shoulder.</summary>
    public (double x, double y) blow { get; init; } = (-0.98, 0.25);

    /// <summary>Where the weapon's hand draws back to, and how far the weapon is turned there.</summary>
    public (double x, double y, double turn) drawn { get; init; } = (0.35, -0.75, 28);

    /// <summary>Where the other hand is by then.</summary>
    public (double x, double y) balance { get; init; } = (0.5, 0.5);
}

/// <summary>Draws a creature that walks upright, turned half to the left, with the pose of each cell.</summary>
public sealed class Upright
{
    /// <summary>Feet as reach and lift; hands from their shoulder in lengths of an arm; then how the body moves and leans.</summary>
    private readonly record struct Pose((double x, double up) near, (double x, double up) far, (double x, double y) weapon, (double x, double y) free,
        double x, double rise, double lean, double turn);

    private static readonly Pose[] poses =
    [
        new((5, 0), (-5, 0), (0.3, 0.72), (-0.3, 0.75), 0, 0, 0, 52),
        new((-7, 0), (9, 4), (0.42, 0.66), (-0.65, 0.6), 0, 1.5, -2, 60),
        new((10, 0), (-8, 4), default, (-0.75, 0.4), 0, 1, 4, 0),
        new((12, 0), (-14, 0), default, default, -7, -2, -12, -105),
        new((8, 0), (-3, 3), (0.75, 0.1), (-0.6, -0.55), 6, -1, 14, 60),
    ];

    private readonly Canvas canvas;
    private readonly Physique build;
    private readonly Pose pose;
    private readonly double size;

    public Upright(Canvas canvas, int cell, Physique build)
    {
        (this.canvas, this.build, pose, mood) = (canvas, build, poses[cell], (Mood)cell);
        size = build.hip / 16;
        pose = mood switch
        {
            Mood.Ready => pose with { weapon = (build.drawn.x, build.drawn.y), turn = build.drawn.turn },
            Mood.Strike => pose with { weapon = build.blow, free = build.balance },
            _ => pose,
        };
    }

    public Mood mood { get; }

    /// <summary>How a weapon is held: clockwise from upright.</summary>
    public double weaponTurn => pose.turn;

    public void layer(Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    public void shadow() => canvas.fill(Shape.ellipse(pose.x * 0.5 * size, -1, build.hips + 11 * size, 5 * Math.Sqrt(size)), Palette.PLUM, 0.3);

    public void legs()
    {
        leg(-build.hips * 0.45, pose.far, -0.8);
        leg(build.hips * 0.45, pose.near, 0);
    }

    /// <summary>Whatever sits on the hips, with its origin at their middle, leaning as the body does.</summary>
    public void trunk(Action draw) => canvas.part(pose.x * size, -build.hip - pose.rise * size, pose.lean, 1, draw);

    public void farArm(Ramp sleeve, Ramp hand, Action? held = null) => arm(-build.shoulders * 0.75, pose.free, 0, sleeve, hand, -0.6, held);

    public void nearArm(Ramp sleeve, Ramp hand, Action? held = null) => arm(build.shoulders * 0.8, pose.weapon, pose.turn, sleeve, hand, 0.2, held);

    /// <summary>The head's origin is the middle of the skull, at some height above the shoulders.</summary>
    public void head(double x, double above, double scale, Action draw) =>
        trunk(() => canvas.part(x, -build.trunk - above, pose.lean * 0.4, scale, draw));

    private void leg(double root, (double x, double up) step, double tone) => layer(front =>
    {
        double hipX = root + pose.x * size, hipY = -build.hip - pose.rise * size, footX = root * 1.3 + step.x * size, footY = -3.5 * size - step.up * size;
        front.body(Shape.curve(build.limb * 1.35, build.limb, hipX, hipY, (hipX + footX) / 2 - 2 * size, (hipY + footY) / 2, footX, footY), build.legs, build.limb * 0.6, tone);
        front.body(Shape.blob(footX - build.limb * 1.15, footY + 2.8 * size, footX - build.limb * 0.7, footY - build.limb * 0.3, footX + build.limb * 0.4, footY - build.limb * 0.35,
            footX + build.limb * 0.65, footY + 2.8 * size), build.feet, build.limb * 0.5, tone + 0.2);
    });

    private void arm(double root, (double x, double y) reach, double turn, Ramp sleeve, Ramp hand, double tone, Action? held) => trunk(() =>
    {
        double y = -build.trunk + build.limb * 0.5, handX = root + reach.x * build.arm, handY = y + reach.y * build.arm;
        double elbowX = (root + handX) / 2 + Math.Sign(root) * build.arm * 0.16, elbowY = (y + handY) / 2 + build.arm * 0.1;
        if (held != null)
        {
            canvas.part(handX, handY, turn - pose.lean, 1, held);
        }

        layer(front =>
        {
            front.body(Shape.curve(build.limb * 1.25, build.limb * 0.95, root, y, elbowX, elbowY, handX, handY), sleeve, build.limb * 0.6, tone);
            front.body(Shape.circle(handX, handY, build.limb * 0.68), hand, build.limb * 0.5, tone + 0.3);
        });
    });
}
