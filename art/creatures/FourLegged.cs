using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>
/// A four-legged body seen from the side: how long it is from shoulder to hip, how high these stand, how thick chest,
/// hips and legs are, and what it ends in.
/// </summary>
public sealed record Build(double length, double height, double chest, double hips, double leg, Ramp coat, Ramp feet)
{
    public bool hasHooves { get; init; }
    public double foot { get; init; } = 1;

    /// <summary>How thick the middle is beside the thinner end, and how far it rises above the line between them.</summary>
    public double waist { get; init; } = 0.95;
    public double arch { get; init; } = 2;
}

/// <summary>Draws a four-legged animal from its tail to its head, with the pose of each cell.</summary>
public sealed class FourLegged
{
    /// <summary>Reach of the feet forward (negative) and their lift, then what the trunk and the head do.</summary>
    private readonly record struct Pose((double x, double up) nearFore, (double x, double up) farFore, (double x, double up) nearHind, (double x, double up) farHind,
        double x, double rise, double rear, double headX, double headY, double nod);

    private static readonly Pose[] poses =
    [
        new((1, 0), (-5, 0), (2, 0), (-4, 0), 0, 0, 0, 0, 0, 0),
        new((-7, 3), (5, 0), (6, 0), (-7, 3), 0, 1.5, 0, -0.5, 1, 0),
        new((6, 0), (-8, 3), (-5, 3), (7, 0), 0, 1.5, -1, 0, 0.5, 0),
        new((-13, 9), (-17, 14), (6, 0), (1, 0), -5, 1, 7, -5, 1, -4),
        new((-6, 0), (-10, 0), (-3, 0), (-8, 0), 6, -2, 2, 4, -1, 14),
    ];

    private readonly Canvas canvas;
    private readonly Build build;
    private readonly Pose pose;
    private readonly double size;

    public FourLegged(Canvas canvas, int cell, Build build)
    {
        (this.canvas, this.build, pose, mood) = (canvas, build, poses[cell], (Mood)cell);
        size = build.height / 22;
        shoulder = (-build.length / 2 + pose.x, -build.height - (pose.rise + pose.rear) * size);
        hip = (build.length / 2 + pose.x * 0.6, -build.height - pose.rise * size);
    }

    public Mood mood { get; }
    public (double x, double y) shoulder { get; }
    public (double x, double y) hip { get; }

    public void layer(Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    public void shadow() => canvas.fill(Shape.ellipse(pose.x * 0.5, -1, build.length / 2 + build.chest + 4, 5), Palette.PLUM, 0.3);

    public void farLegs()
    {
        layer(back => leg(back, shoulder.x + 3, shoulder.y, pose.farFore, isHind: false, -0.9));
        layer(back => leg(back, hip.x - 3, hip.y, pose.farHind, isHind: true, -0.9));
    }

    /// <summary>Trunk and near legs in one skin; `mark` adds patterns, which the shape keeps inside.</summary>
    public void trunk(Action<Canvas, Shape>? mark = null) => layer(front =>
    {
        leg(front, shoulder.x, shoulder.y, pose.nearFore, isHind: false, 0);
        leg(front, hip.x, hip.y, pose.nearHind, isHind: true, 0);
        double waist = Math.Min(build.chest, build.hips) * build.waist, middleX = (shoulder.x + hip.x) / 2, middleY = (shoulder.y + hip.y) / 2 - build.arch;
        var skin = Shape.ellipse(shoulder.x, shoulder.y, build.chest * 1.05, build.chest)
            .melt(Shape.ellipse(middleX, middleY, build.length * 0.45, waist), 12)
            .melt(Shape.ellipse(hip.x, hip.y, build.hips * 1.1, build.hips), 12);
        front.body(skin, build.coat, Math.Max(build.chest, build.hips) * 0.95, 0);
        mark?.Invoke(front, skin);
    });

    /// <summary>A head with its own origin at the middle of the skull.</summary>
    public void head(double x, double y, double scale, Action draw) =>
        canvas.part(shoulder.x + x + pose.headX * size, shoulder.y + y + pose.headY * size, pose.nod, scale, draw);

    private void leg(Canvas front, double x, double top, (double x, double up) step, bool isHind, double tone)
    {
        double footX = x + step.x * size, footY = -build.leg * 0.42 - step.up * size, bend = isHind ? 4 * size : -1.5 * size;
        double kneeX = (x + footX) / 2 + bend, kneeY = (top + footY) / 2 + (isHind ? 1 : 0);
        front.body(Shape.curve(build.leg * 1.6, build.leg, x, top + 2, kneeX, kneeY, footX, footY), build.coat, build.leg * 0.6, tone);
        var wide = build.leg * 0.62 * build.foot;
        front.body(build.hasHooves
            ? Shape.polygon(footX - wide, footY - build.leg * 0.2, footX + wide * 0.9, footY - build.leg * 0.2, footX + wide * 1.1, footY + build.leg * 0.42, footX - wide * 1.3, footY + build.leg * 0.42)
            : Shape.ellipse(footX - build.leg * 0.22, footY, wide * 1.25, build.leg * 0.45), build.feet, build.leg * 0.5, tone + 0.3);
    }
}
