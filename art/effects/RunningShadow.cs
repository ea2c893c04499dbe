/*
 * Paints one step of a runner who faces right, with the whole pose taken from a single angle. draw
 * turns the step into that angle, derives hip, chest, head, hands and feet from it, and lays the
 * parts down from the far side to the near one, so the order of the calls is the depth of the
 * picture. limb builds arms and legs as shapes, and part puts a shape on a layer with its own edge
 * colour.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>A runner of smoke and violet light on a square of 192; eight steps make one round.</summary>
public static class RunningShadow
{
    public static void draw(Canvas canvas, int step)
    {
        // The body bobs twice a round, once for each foot. In foot, the height stays at 159.9
        // while the sine is above 0.55, which flattens the path as on ground; below zero the extra
        // 16 lifts it, up to 116, while the foot swings forward.
        double turn = step * Math.PI / 4, bob = 3 * Math.Cos(turn * 2);
        (double x, double y) foot(double lag) => (84 + 46 * Math.Cos(turn + lag), 150 + 18 * Math.Min(0.55, Math.Sin(turn + lag)) + (Math.Sin(turn + lag) < 0 ? 16 * Math.Sin(turn + lag) : 0));
        (double x, double y) hip = (84, 112 + bob), chest = (104, 86 + bob), head = (122, 64 + bob), nearHand = (112 - 36 * Math.Cos(turn), 108 + bob), farHand = (112 + 36 * Math.Cos(turn), 104 + bob);
        for (var i = 0; i < 9; i++)
        {
            double y = 50 + i * 12, start = 4 + 30 * Noise.at(261, i, step), length = 44 + 36 * Noise.at(262, i);
            canvas.fill(Strokes.band(at => (start + length * at, y + 3 * Math.Sin(at * 5 + step)), at => 9 * Math.Sin(Math.PI * at)), Palette.purple[i % 2 + 1], 0.55);
        }

        void smoke(Shape shape, double tone) => part(canvas, shape, InkBeasts.ink, 7, tone, Palette.purple[3]);
        smoke(limb((chest.x + 6, chest.y - 7), farHand, 8, 12, 7), -0.6);
        smoke(limb(hip, foot(Math.PI), -12, 17, 8), -0.6);
        smoke(limb(hip, foot(0), -12, 18, 8), 0.2);
        smoke(Shape.stroke(28, 20, chest.x, chest.y, hip.x, hip.y), 0);
        for (var i = 0; i < 3; i++)
        {
            var wave = 7 * Math.Sin(turn + i * 1.3);
            smoke(Shape.curve(14, 2, chest.x - 2, chest.y - 12 + i * 7, 74, 74 + i * 9 + wave, 46, 66 + i * 13 - wave, 20, 72 + i * 15 + wave), 0.2);
        }

        smoke(Shape.blob(head.x - 15, head.y + 14, head.x - 17, head.y - 8, head.x - 4, head.y - 19, head.x + 12, head.y - 12, head.x + 19, head.y + 4, head.x + 8, head.y + 15), 0.3);
        canvas.fill(Shape.polygon(head.x + 1, head.y - 1, head.x + 15, head.y + 2, head.x + 6, head.y + 6), Palette.lotus[2]);
        canvas.fill(Shape.polygon(head.x + 5, head.y + 1, head.x + 14, head.y + 2.4, head.x + 8, head.y + 5), Palette.WHITE);
        smoke(limb((chest.x - 5, chest.y - 7), nearHand, 8, 12, 7), 0.4);
        (var bx, var by) = nearHand;
        part(canvas, Shape.polygon(bx - 2, by - 4, bx + 30, by - 2, bx + 38, by + 4, bx - 2, by + 4), Palette.purple, 4, 1, Palette.PLUM);
    }

    private static void part(Canvas canvas, Shape shape, Ramp ramp, double depth, double tone, uint edge) =>
        canvas.layer(front => front.body(shape, ramp, depth, tone), edge);

    /// <summary>A limb of two bones, that bends to one side.</summary>
    private static Shape limb((double x, double y) root, (double x, double y) end, double bend, double thick, double thin)
    {
        // The tiny addend keeps the divisions below finite when root and end coincide.
        double dx = end.x - root.x, dy = end.y - root.y, length = Math.Sqrt(dx * dx + dy * dy) + 1e-9;
        // The joint is the midpoint pushed sideways by bend: from (0, 0) to (0, 40) with -12 it
        // lies at (12, 20), a knee that points forward, while the 8 of the arms puts the elbow
        // behind.
        double x = (root.x + end.x) / 2 - dy / length * bend, y = (root.y + end.y) / 2 + dx / length * bend;
        return Shape.stroke(thick, (thick + thin) / 2, root.x, root.y, x, y).melt(Shape.stroke((thick + thin) / 2, thin, x, y, end.x, end.y), 2);
    }
}
