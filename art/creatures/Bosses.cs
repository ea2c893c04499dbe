/*
 * Paints five large monsters on a Canvas, one pose per cell number. The goat comes as a delegate
 * closed over its two ramps, while the others take the canvas and cell directly. Each painter
 * first fixes its pose figures from the cell, then paints from the back to the front, so the order
 * of the statements decides what covers what. The goat, ogre and fire beast hang their parts on a
 * FourLegged or Upright rig built anew in the call; the scorpion and eagle work out their own
 * joints. Nothing is kept between calls. Up is negative y, and the monsters face left.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Monsters that take a whole party, twice as tall as the others.</summary>
public static class Bosses
{
    /// <summary>
    /// Fixes the second argument of canvas.layer to one colour for the plain layers here. The
    /// flames of the fire beast go round this helper, because they pass Palette.fire[0] instead.
    /// </summary>
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>Locks of wool or hair inside a shape, lit one by one.</summary>
    private static void curls(Canvas canvas, Shape skin, Ramp ramp, double left, double top, double right, double bottom, double size)
    {
        // Rows lie 1.25 sizes apart, so size must be above zero: with zero, y would stay at top
        // and the loop would not end.
        for (var y = top; y < bottom; y += size * 1.25)
        {
            // The cast cuts the depth to whole sizes and its parity picks the offset. The first
            // rows lie 0, 1.25, 2.5 and 3.75 sizes down, which gives 0, 1, 2, 3, so they start at
            // left, left + size, left, left + size. Locks in a row are two sizes apart, and the
            // shift puts them over the gaps of the row above.
            for (var x = left + (int)((y - top) / size) % 2 * size; x < right; x += size * 2)
            {
                // The lock and its glint are both cut to the skin, so a caller may hand over a box
                // larger than the body. The shades are the second from each end of the ramp.
                canvas.fill(Shape.curve(1.8, 1.2, x - size * 0.7, y - size * 0.1, x - size * 0.2, y + size * 0.6, x + size * 0.6, y + size * 0.3, x + size * 0.4, y - size * 0.3).within(skin), ramp[1]);
                canvas.fill(Shape.ellipse(x - size * 0.3, y - size * 0.4, size * 0.4, size * 0.22).within(skin), ramp[ramp.count - 2]);
            }
        }
    }

    /// <summary>
    /// Returns a painter that keeps the two ramps, so one goat can be had in several colours. The
    /// rig is built inside the lambda, since it depends on the cell being painted.
    /// </summary>
    public static Action<Canvas, int> goat(Ramp fleece, Ramp cloth) => (canvas, cell) =>
    {
        var body = new FourLegged(canvas, cell, new Build(48, 44, 26, 21, 12, fleece, Coats.black) { hasHooves = true, arch = 4 });
        body.shadow();
        // Added to the two upper points of the tail only, so its root stays on the hip. As y grows
        // downwards, -6 in cell 3 lifts the tail and 3 in cell 1 lets it sink.
        double wag = cell switch { 1 => 3, 2 => -3, 3 => -6, _ => 0 };
        body.layer(tail => tail.body(Shape.blob(body.hip.x + 14, body.hip.y - 6, body.hip.x + 26, body.hip.y - 17 + wag, body.hip.x + 33, body.hip.y - 9 + wag, body.hip.x + 28, body.hip.y + 3, body.hip.x + 17, body.hip.y + 5), fleece, 7, 0));
        body.farLegs();
        // The box takes the higher of shoulder and hip for its top and the lower for its bottom,
        // so the wool still reaches both ends when a pose tilts the body. What spills over is cut
        // off by the skin in curls.
        body.trunk((front, skin) => curls(front, skin, fleece, body.shoulder.x - 24, Math.Min(body.shoulder.y, body.hip.y) - 22, body.hip.x + 26, Math.Max(body.shoulder.y, body.hip.y) + 24, 6.5));
        body.layer(saddle =>
        {
            // Halfway between shoulder and hip, then 5 towards the hip. Both joints come from the
            // rig, so the saddle follows the pose without figures of its own.
            double x = (body.shoulder.x + body.hip.x) / 2 + 5, y = (body.shoulder.y + body.hip.y) / 2;
            var blanket = Shape.blob(x - 15, y - 28, x + 13, y - 27, x + 17, y - 8, x + 15, y + 8, x, y + 13, x - 16, y + 8, x - 18, y - 8);
            saddle.body(blanket, cloth, 9, 0.1);
            // Taking the blanket shrunk by 3 away from itself leaves a border 3 wide. Growing by a
            // positive number here would leave nothing to fill.
            saddle.fill(blanket.minus(blanket.grow(-3)), Coats.gold[3]);
            saddle.body(Shape.star(x - 1, y - 7, 9, 4.5, 8), Coats.gold, 4, 0.4);
        });
        body.head(-20, -22, 1.75, () =>
        {
            var mood = body.mood;
            body.layer(ruff => ruff.body(Shape.polygon(-12, 2, -15, 15, -8, 14, -8, 24, -1, 19, 4, 27, 8, 18, 15, 20, 14, 10, 20, 4, 12, -6), fleece, 8, 0.2));
            // This horn comes before the ear and face, so they cover part of it. Its twin is drawn
            // after the tuft and lies over both, which sets one horn behind the head and the other
            // in front.
            horn(canvas, 9, -6, 1, -0.5);
            body.layer(ear => ear.body(Shape.blob(8, -5, 17, -2, 20, 3, 12, 3), fleece, 3, -0.2));
            body.layer(head =>
            {
                var face = Shape.blob(-13, -8, -4, -14, 7, -10, 8, 0, 3, 9, 0, 16, -6, 18, -12, 15, -13, 6, -15, 0);
                head.body(face, Coats.cream, 10, 0.1);
                head.fill(Shape.ellipse(-7, 16, 8, 5).within(face), Coats.cream[1]);
            });
            body.layer(beard => beard.body(Shape.polygon(-11, 15, -1, 16, -2, 23, -6, 32, -8, 24, -11, 22), fleece, 4, 0.2));
            body.layer(tuft => tuft.body(Shape.polygon(-12, -9, -11, -2, -7, -5, -5, 2, -2, -5, 3, -2, 6, -11, -3, -17), fleece, 5, 0.4));
            horn(canvas, -8, -7, -1, 0.1);
            Face.eye(canvas, -10.5, 1, 6.4, 6.6, mood, Palette.red[2], 1, white: Palette.fire[4]);
            Face.eye(canvas, 1.5, 1, 7, 6.6, mood, Palette.red[2], -1, white: Palette.fire[4]);
            canvas.fill(Shape.ellipse(-9, 12.6, 1.2, 1.5).and(Shape.ellipse(-4.4, 12.6, 1.2, 1.5)), Palette.PLUM);
            // The same test picks both shape and colour: an open red oval for Strike and Hurt, a
            // thin dark line otherwise. Change the two conditions together, or a closed mouth
            // could turn red.
            canvas.fill(mood is Mood.Strike or Mood.Hurt ? Shape.ellipse(-7, 17, 3.6, 2) : Shape.curve(1.2, 1.2, -10, 16, -7, 17, -3, 16), mood is Mood.Strike or Mood.Hurt ? Palette.red[1] : Palette.PLUM);
            body.layer(crown =>
            {
                crown.body(Shape.polygon(-10, -11, -11, -20, -6, -15, -3, -24, 0.5, -15, 6, -19, 4, -10), Coats.gold, 3, 0.4);
                crown.fill(Shape.circle(-3, -14, 1.8), cloth[2]);
            });
        });
    };

    /// <summary>A horn that winds once round the ear.</summary>
    private static void horn(Canvas canvas, double x, double y, int side, double tone) => layer(canvas, front =>
    {
        var points = new List<double>();
        // Fifteen points run from -100 to 264 degrees, a little over a full turn, while the reach
        // shrinks from 14 to 14 - 14 * 0.62 = 5.32. That shrinking makes a spiral rather than a
        // ring.
        for (var i = 0; i <= 14; i++)
        {
            double angle = (-100 + i * 26) * Math.PI / 180, reach = 14 - i * 0.62;
            // Coordinates are stored flat, x then y, so point i sits at 2 * i and 2 * i + 1, as
            // the ridges below read it. Side mirrors x only, round a centre 8 away from the given
            // spot.
            points.AddRange([x + side * (8 + Math.Cos(angle) * reach), y + 2 + Math.Sin(angle) * reach]);
        }

        var coil = Shape.stroke(10, 2.4, [.. points]);
        front.body(coil, Coats.bone, 5, tone);
        // Ridges skip the root and the last two points, where the horn is thinnest.
        for (var i = 1; i < 13; i++)
        {
            // Half the width of the horn at this point, thinned by 0.56 a step to follow the taper
            // of the coil from 10 towards 2.4. At i = 12 it is (10 - 6.72) / 2 = 1.64.
            double px = points[2 * i], py = points[2 * i + 1], half = (10 - i * 0.56) / 2;
            // The vector from the centre of the coil to the point, whose length is the reach used
            // above. It is at least 14 - 12 * 0.62 = 6.56 here, so the division by length below
            // can't meet zero. Stepping half a width both ways along it puts the ridge across the
            // horn.
            double dx = px - (x + side * 8), dy = py - (y + 2), length = Math.Sqrt(dx * dx + dy * dy);
            front.fill(Shape.stroke(1.1, 1.1, px - dx / length * half, py - dy / length * half, px + dx / length * half, py + dy / length * half).within(coil), Coats.bone[1]);
        }
    });

    /// <summary>The queen of scorpions, who strikes from under the sand.</summary>
    public static void scorpion(Canvas canvas, int cell)
    {
        // The number of the cell is read directly as a Mood for the eyes and the venom, while the
        // switches below test the bare number. The two must go on agreeing if poses are added or
        // moved.
        var mood = (Mood)cell;
        var shell = Coats.violet;
        // The origin for the trunk, head and claws and for the roots of legs and tail. Feet and
        // tail tip have fixed places instead, so a change here moves the body over planted feet.
        double x = cell switch { 3 => -8, 4 => 7, _ => 0 }, y = cell switch { 1 => -31, 2 => -33, 3 => -30, 4 => -23, _ => -30 };
        canvas.fill(Shape.ellipse(4, -2, 66, 10), Palette.PLUM, 0.3);
        // Called twice, before the trunk with the far legs and after it with the near ones. Far
        // legs stand 7 further left and end higher up, which sets them deeper in the picture.
        void legs(double tone, bool isFar)
        {
            for (var i = 0; i < 4; i++)
            {
                // In cells 1 and 2 alternate legs lift by 6 and reach 3 forward. In cell 1 the
                // near legs 1 and 3 rise, since 1 + 1 and 3 + 1 are even, and the far legs 0 and
                // 2; cell 2 swaps them. Near leg 1 then has its foot at -14 + 21 - 3 = 4.
                double step = cell is 1 or 2 && (i + cell + (isFar ? 1 : 0)) % 2 == 0 ? 6 : 0, root = x - 8 + i * 13, foot = -14 + i * 21 + (isFar ? -7 : 0) - (step > 0 ? 3 : 0);
                // The two front legs bend their knees forward and the two rear ones backward, so
                // the legs spread from the body.
                var knee = (root + foot) / 2 + (i < 2 ? -7 : 10);
                layer(canvas, leg =>
                {
                    leg.body(Shape.curve(12, 5, root, y + 8, knee, y + (isFar ? -2 : 4), foot, (isFar ? -8 : -3) - step), shell, 5, tone);
                    leg.body(Shape.polygon(foot - 3, (isFar ? -10 : -6) - step, foot + 3, (isFar ? -10 : -6) - step, foot - 2, (isFar ? -4 : 0) - step), Coats.orange, 2, tone + 0.3);
                });
            }
        }
        // The tail rises behind and hangs over the head, or comes down before it.
        (var tipX, var tipY) = cell switch { 1 => (-6.0, -112.0), 2 => (16, -122), 3 => (-60, -56), 4 => (40, -90), _ => (-2, -115) };
        void tail()
        {
            // Flat x, y pairs from the rump to just short of the sting. In the second path
            // Math.Min keeps the top of the arch above a low tip: in cell 4 the tip is at -90, so
            // the arch lies at -98 - 12 + 6 = -104 and the tail still hangs down to it.
            double[] bend = cell == 3
                ? [x + 44, y - 6, 62, -60, 40, -102, -6, -112, tipX + 14, tipY - 22]
                : [x + 44, y - 4, 68, -58, 62, -94, (tipX + 62) / 2 + 4, Math.Min(tipY, -98) - 12 + (cell == 4 ? 6 : 0), tipX + 8, tipY - 4];
            // A dark core below the joints, so that gaps between the round segments show tail and
            // not background.
            layer(canvas, core => core.body(Shape.curve(17, 11, bend), shell, 6, -0.9));
            // The path that comes down in front is longer, and needs more joints to stay closely
            // strung.
            var joints = cell == 3 ? 14 : 11;
            // Dividing by joints - 1.0 puts the first joint at 0 and the last at exactly 1 of the
            // path, and keeps the division from being a whole-number one. Sizes fall from 14 to
            // about 9.4 on the way.
            for (var i = 0; i < joints; i++)
            {
                (var px, var py) = Shape.along(bend, i / (joints - 1.0));
                var size = 14 - i * 5.0 / joints;
                layer(canvas, joint =>
                {
                    joint.body(Shape.circle(px, py, size), shell, size, 0.1);
                    joint.body(Shape.ellipse(px + size * 0.1, py - size * 0.2, size * 0.5, size * 0.34), Coats.orange, 3, 0.3);
                });
            }

            layer(canvas, sting =>
            {
                sting.body(Shape.circle(tipX, tipY, 12), Coats.orange, 10, 0);
                sting.body(Shape.curve(10, 1.6, tipX - 6, tipY + 4, tipX - 17, tipY + 9, tipX - 20, tipY + 23), Coats.orange, 4, 0.4);
            });
            // The drops hang below the point of the sting, which ends at tipX - 20, tipY + 23, so
            // they have to move with it.
            if (mood == Mood.Strike)
            {
                canvas.fill(Shape.circle(tipX - 20, tipY + 29, 3.4).and(Shape.circle(tipX - 27, tipY + 35, 2.4)), Palette.leaf[4]);
            }
        }

        legs(-0.9, isFar: true);
        // Apart from cell 3 the tail goes in before the trunk, which then covers its root. Cell 3
        // leaves it for the end of the method, where it paints over the head and claws.
        if (cell != 3)
        {
            tail();
        }

        layer(canvas, back =>
        {
            var trunk = Shape.blob(x - 26, y - 14, x - 8, y - 24, x + 16, y - 23, x + 38, y - 15, x + 54, y - 4, x + 46, y + 9, x + 20, y + 15, x - 14, y + 16, x - 28, y + 8);
            back.body(trunk, shell, 20, 0.1);
            back.fill(Shape.blob(x - 30, y + 7, x, y + 9, x + 30, y + 7, x + 52, y + 2, x + 44, y + 18, x - 20, y + 20).within(trunk), Coats.orange[1]);
            for (var i = 0; i < 5; i++)
            {
                var px = x - 2 + i * 11;
                var seam = Shape.curve(2.4, 2.4, px - 3, y - 28, px + 3, y - 8, px - 1, y + 9).within(trunk);
                back.fill(seam, shell[0]);
                // The lighter copy is moved by 2.4, the width of the seam, so it lies beside the
                // dark line and makes an edge. It is cut to the trunk again because the move can
                // carry it outside.
                back.fill(seam.move(2.4, 0).within(trunk), shell[3]);
                back.body(Shape.ellipse(px + 5, y - 13 + i * 1.4, 3.6, 2.8).within(trunk), Coats.orange, 2, 0.5);
            }
        });
        legs(0.2, isFar: false);
        // Drawn before the head, so this is the claw on the far side. Cell 2 lifts its end to y -
        // 31 and cell 4 drops it to y - 6.
        Shelled.claw(canvas, x - 18, y - 6, x - 40, y - 22 + (cell == 2 ? -9 : cell == 4 ? 16 : 0), 23, -38, cell == 2 ? 11 : 6, shell, 1.7, -0.5);
        layer(canvas, head =>
        {
            var skull = Shape.blob(x - 39, y + 2, x - 34, y - 15, x - 18, y - 20, x - 4, y - 12, x - 2, y + 7, x - 14, y + 16, x - 32, y + 13);
            head.body(skull, shell, 15, 0.2);
            head.fill(Shape.blob(x - 40, y + 7, x - 20, y + 8, x - 4, y + 8, x - 12, y + 18, x - 34, y + 16).within(skull), Coats.orange[2]);
        });
        // The face is drawn round its own origin at one and a half times the size, so the figures
        // inside are not in the units of the skull before it.
        canvas.part(x - 20, y - 3, 0, 1.5, () =>
        {
            Face.eye(canvas, -7.4, 0, 7.4, 7.4, mood, Palette.red[2], 1, white: Palette.fire[4]);
            Face.eye(canvas, 4.4, 0, 7.8, 7.4, mood, Palette.red[2], -1, white: Palette.fire[4]);
            foreach (var side in new[] { -1, 1 })
            {
                layer(canvas, fang => fang.body(Shape.curve(4.4, 1.6, side * 5 - 2, 7, side * 6 - 2, 12, side * 1.6 - 2, 15), Coats.bone, 2, 0.3));
            }

            layer(canvas, crown =>
            {
                crown.body(Shape.polygon(-8, -8, -11, -18, -5, -13, -1, -21, 3, -13, 9, -17, 6, -8), Coats.gold, 3, 0.4);
                crown.fill(Shape.circle(-1, -11.5, 1.8), Palette.red[2]);
            });
        });
        (var clawX, var clawY, var turn, var open) = cell switch { 1 => (x - 50, y + 4, -50.0, 6.0), 2 => (x - 52, y - 10, -30, 12), 3 => (x - 62, y + 2, -75, 13), 4 => (x - 46, y - 4, -85, 3), _ => (x - 52, y, -46, 7) };
        // Painted after the head, so this claw lies in front. The tuple above gives its end, turn
        // and opening together for each pose; cells without an arm get the resting claw.
        Shelled.claw(canvas, x - 14, y + 8, clawX, clawY, 28, turn, open, shell, 1.9, 0.3);
        if (cell == 3)
        {
            tail();
        }
    }

    /// <summary>The ogre of the old tale, with his stone axe.</summary>
    public static void ogre(Canvas canvas, int cell)
    {
        var skin = Coats.jade;
        var body = new Upright(canvas, cell, new Physique(30, 46, 32, 24, 18, 47, skin, skin, skin) { blow = (-0.95, 0.02), drawn = (0.62, -0.42, 62) });
        body.shadow();
        body.farArm(skin, skin);
        body.legs();
        // The callback paints in coordinates of the trunk, so the belly, skirt and skull belt move
        // with the rig and hold no pose figures.
        body.trunk(() =>
        {
            layer(canvas, belly =>
            {
                var trunk = Shape.blob(-30, -48, 0, -54, 30, -48, 36, -26, 31, 6, 10, 14, -12, 14, -32, 6, -36, -22);
                belly.body(trunk, skin, 25, 0);
                belly.fill(Shape.blob(-26, -16, -10, -22, 10, -16, 15, 0, 4, 12, -18, 12, -28, 0).within(trunk), skin[3]);
                belly.fill(Shape.curve(2.4, 2, -27, -30, -14, -25, -4, -29).and(Shape.curve(2.4, 2, -4, -29, 8, -25, 22, -31)).within(trunk), skin[1]);
                belly.fill(Shape.circle(-6, -2, 2), skin[1]);
                belly.fill(Shape.stroke(2.2, 2.2, 14, -22, 24, -10).and(Shape.stroke(1.8, 1.8, 15, -13, 21, -18)), skin[4]);
            });
            layer(canvas, skirt =>
            {
                var hide = Shape.polygon(-33, -1, 33, -1, 35, 17, 27, 13, 23, 25, 14, 16, 6, 28, -2, 17, -11, 27, -18, 15, -27, 22, -35, 11);
                skirt.body(hide, Coats.orange, 8, 0);
                // Stripes start 10 apart from -30. The last runs from 30 to 36, past the edge of
                // the hide, and relies on the cut.
                for (var i = 0; i < 7; i++)
                {
                    skirt.fill(Shape.polygon(-30 + i * 10, 4, -24 + i * 10, 4, -28 + i * 10, 16).within(hide), Coats.black[1]);
                }

                skirt.body(Shape.box(-34, -4, 68, 8, 2), Coats.brown, 4, 0.3);
            });
            layer(canvas, skull =>
            {
                skull.body(Shape.blob(-11, -3, -4, -9, 4, -3, 2, 4, -1, 8, -6, 8, -9, 4), Coats.bone, 5, 0.2);
                skull.fill(Shape.circle(-6.4, -1, 2).and(Shape.circle(-0.6, -1, 2)), Palette.PLUM);
            });
        });
        body.head(-6, 10, 1.9, () =>
        {
            var mood = body.mood;
            layer(canvas, hair => hair.body(Shape.polygon(-13, -4, -18, -14, -11, -13, -13, -23, -5, -17, -2, -27, 3, -18, 10, -25, 11, -15, 20, -17, 16, -7, 22, -1, 15, 2), Coats.red, 7, 0));
            foreach (var side in new[] { -1, 1 })
            {
                layer(canvas, ear => ear.body(Shape.polygon(side * 12, -4, side * 24, -9, side * 20, 1, side * 12, 4), skin, 3, 0));
            }

            layer(canvas, head =>
            {
                var face = Shape.blob(-15, -3, -12, -11, 0, -14, 12, -11, 15, -3, 14, 7, 8, 13, -8, 13, -15, 7);
                head.body(face, skin, 12, 0.2);
            });
            layer(canvas, fringe => fringe.body(Shape.polygon(-14, -6, -13, -14, 0, -18, 13, -14, 14, -5, 9, -9, 6, -5, 2, -10, -2, -5, -6, -10, -9, -5), Coats.red, 4, 0.3));
            foreach (var side in new[] { -1, 1 })
            {
                // Taking 1 off after mirroring centres the pair on -1 instead of 0, near the
                // middle of the eyes, which suits a face turned slightly left.
                layer(canvas, horn => horn.body(Shape.curve(5.6, 1.6, side * 9 - 1, -13, side * 15 - 1, -18, side * 14 - 1, -26), Coats.bone, 3, 0.2));
            }

            Face.eye(canvas, -7.4, -2, 7, 6.6, mood, Palette.red[2], 1, white: Palette.fire[4]);
            Face.eye(canvas, 4.4, -2, 7.4, 6.6, mood, Palette.red[2], -1, white: Palette.fire[4]);
            layer(canvas, nose =>
            {
                nose.body(Shape.blob(-6, 1, -1.5, -2, 3, 1, 2, 4.4, -5, 4.4), skin, 3, 0.6);
                nose.fill(Shape.circle(-3.6, 3, 0.8).and(Shape.circle(0.6, 3, 0.8)), Palette.PLUM);
            });
            // Lowers only the bottom edge of the mouth. Its middle lies at 9.4 + 4 = 13.4 in a
            // strike and at 10 when calm, while the upper lip stays put. The tusks follow by half
            // as much.
            var gape = mood switch { Mood.Strike => 4, Mood.Hurt => 2.5, _ => 0.6 };
            var mouth = Shape.blob(-9, 6.6, -1.5, 6, 6, 6.6, 4, 8.6 + gape, -1.5, 9.4 + gape, -7, 8.6 + gape);
            // The mouth grown by 0.7 goes first in the dark colour, and the red laid on it leaves
            // a thin rim.
            canvas.fill(mouth.grow(0.7), Palette.PLUM);
            canvas.fill(mouth, Palette.red[1]);
            foreach (var x in new[] { -8.0, 5 })
            {
                layer(canvas, tusk => tusk.body(Shape.curve(3.4, 1.2, x, 10.5 + gape * 0.5, x + (x < 0 ? -1 : 1), 6, x, 2.6), Coats.bone, 2, 0.4));
            }
        });
        // The trunk is entered a second time, after the head, so that the beads lie over the chin
        // and still move with the chest.
        body.trunk(() => layer(canvas, beads =>
        {
            for (var i = 0; i < 7; i++)
            {
                // Maps the seven beads to -1 through 1. The parabola in the next line then hangs
                // the string: the end beads are at y -37, and the middle one at -37 + 12 = -25.
                var at = i / 6.0 * 2 - 1;
                beads.body(Shape.circle(at * 22 - 2, -37 + (1 - at * at) * 12, i == 3 ? 6 : 4), i % 2 == 0 ? Coats.bone : Coats.red, 3, 0.3);
            }
        }));
        // Everything here is drawn in coordinates of the hand, so the axe swings with the arm. The
        // rope comes last to hide the place where the stone meets the shaft.
        body.nearArm(skin, skin, () =>
        {
            layer(canvas, shaft => shaft.body(Shape.stroke(7, 7, 0, 26, 0, -58), Palette.timber, 3, 1));
            layer(canvas, axe =>
            {
                var blade = Shape.blob(-2, -62, -20, -76, -38, -72, -47, -52, -40, -31, -22, -26, -2, -38);
                axe.body(blade, Coats.grey, 11, 0.2);
                // The blade minus a copy pushed 6 to the right leaves a strip along its left side,
                // the cutting edge.
                axe.fill(blade.minus(blade.move(6, 0.5)), Coats.grey[4]);
                axe.fill(Shape.stroke(1.8, 1.8, -30, -62, -22, -54, -27, -46, -20, -40).within(blade), Coats.grey[1]);
                axe.body(Shape.polygon(3, -61, 24, -50, 3, -40), Coats.grey, 6, 0);
            });
            layer(canvas, rope => rope.body(Shape.box(-7, -62, 14, 24, 2), Coats.brown, 4, 0.4));
        });
    }

    /// <summary>The eagle that carried off a princess, seen from the front.</summary>
    public static void eagle(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var plume = Coats.clay;
        (var x, var y, var lean) = cell switch { 1 => (0.0, -64.0, 0.0), 2 => (0, -80, 0), 3 => (-14, -66, -12), 4 => (8, -76, 10), _ => (0, -70, 0) };
        // Degrees of the wing bone from level. A negative value lifts the wing, since y grows
        // downwards: -34 is the upstroke of cell 1 and 42 the downstroke of cell 2.
        double raise = cell switch { 0 => 8, 1 => -34, 2 => 42, 3 => -26, _ => 24 };
        canvas.part(x, y, lean, 1, () =>
        {
            foreach (var side in new[] { 1, -1 })
            {
                layer(canvas, tail => tail.body(Shape.polygon(side * 2, 20, side * 20, 48, side * 12, 47, side * 9, 54, side * 4, 48, 0, 53, -side * 4, 20), plume, 6, side > 0 ? -0.6 : -0.2));
            }

            foreach (var side in new[] { 1, -1 })
            {
                // Draws one feather hanging down from its root and turns it into place. Angles
                // count from level like raise, and a hanging feather is already at 90, hence the
                // subtraction. Side mirrors both root and turn, so callers give figures for one
                // wing.
                void feather(double rootX, double rootY, double angle, double length, double width, Ramp ramp, double tone) =>
                    canvas.part(side * rootX, rootY, side * (angle + raise - 90), 1, () => layer(canvas, quill =>
                    {
                        var half = width / 2;
                        quill.body(Shape.blob(-half * 0.7, -2, half * 0.7, -2, half, length * 0.5, half * 0.7, length * 0.82, 0, length, -half * 0.7, length * 0.82, -half, length * 0.5), ramp, half * 0.8, tone);
                        quill.fill(Shape.stroke(1.3, 1, 0, length * 0.3, 0, length * 0.85), ramp[1]);
                    }));
                // The same angle in radians for Math.Cos and Math.Sin; canvas.part above gets
                // degrees.
                double bone = raise * Math.PI / 180, tone = side > 0 ? -0.5 : 0;
                // From the tip inwards, so each feather overlaps its outer neighbour. The long
                // ones grow from 27 to 48.6 and swing from 74 to 14 degrees, which spreads the
                // fan.
                for (var i = 6; i >= 0; i--)
                {
                    double out1 = 14 + i * 7.4, px = 12 + Math.Cos(bone) * out1, py = -8 + Math.Sin(bone) * out1;
                    feather(px, py, 74 - i * 10, 27 + i * 3.6, 17, i % 2 == 0 ? plume : Coats.brown, tone - 0.3);
                }

                for (var i = 5; i >= 0; i--)
                {
                    double out1 = 8 + i * 9, px = 12 + Math.Cos(bone) * out1, py = -10 + Math.Sin(bone) * out1;
                    feather(px, py, 68 - i * 8, 13 + i * 1.4, 15, Coats.orange, tone - 0.2);
                }

                // The arm follows the feathers to cover their roots. Its length of 58 nearly
                // matches the outermost root, 14 + 6 * 7.4 = 58.4.
                layer(canvas, arm => arm.body(Shape.stroke(19, 12, side * 12, -10, side * (12 + Math.Cos(bone) * 58), -10 + Math.Sin(bone) * 58), plume, 6, tone + 0.3));
            }

            foreach (var side in new[] { 1, -1 })
            {
                // Not multiplied by side, so in a strike both feet swing 10 to the left, towards
                // the prey. The ankle takes half of it, which bends the leg.
                double reach = mood == Mood.Strike ? -10 : 0;
                layer(canvas, leg =>
                {
                    leg.body(Shape.stroke(14, 9, side * 10, 16, side * 12 + reach * 0.5, 32), plume, 6, -0.2);
                    leg.body(Shape.stroke(6, 5, side * 12 + reach * 0.5, 31, side * 12 + reach, 41), Coats.gold, 3, 0);
                    foreach (var toe in new[] { -8.0, 0, 7 })
                    {
                        leg.body(Shape.stroke(5.4, 2, side * 12 + reach, 41, side * 12 + reach + toe, 49 - Math.Abs(toe) * 0.3), Coats.gold, 2.4, 0.2);
                    }
                });
            }

            layer(canvas, trunk =>
            {
                var breast = Shape.blob(-18, -16, 0, -22, 18, -16, 23, 4, 14, 22, 0, 28, -14, 22, -23, 4);
                trunk.body(breast, plume, 17, 0.1);
                var down = Shape.blob(-13, -14, 0, -17, 13, -14, 15, 4, 8, 18, 0, 22, -8, 18, -15, 4);
                trunk.body(down, Coats.cream, 10, -0.2);
                for (var row = 0; row < 4; row++)
                {
                    // Even rows run from -1 to 1 and give three marks, odd rows from -2 to 2 and
                    // give five. The outer ones are cut where the pale down ends.
                    for (var i = -1 - row % 2; i <= 1 + row % 2; i++)
                    {
                        double fx = i * 8;
                        trunk.fill(Shape.curve(1.8, 1.8, fx - 3, -6 + row * 7, fx, -3 + row * 7, fx + 3, -6 + row * 7).within(down), Coats.brown[3]);
                    }
                }
            });
            layer(canvas, collar =>
            {
                collar.body(Shape.curve(8, 8, -18, -15, -8, -8, 0, -6, 8, -8, 18, -15), Coats.gold, 4, 0.3);
                collar.body(Shape.ellipse(0, -3, 5.4, 6.4), Palette.red, 5, 0.5);
            });
            // Turns the head back by half the lean of the body. With a lean of -12 the head turns
            // 6 the other way and stays tilted by only 6.
            canvas.part(0, -27, -lean * 0.5, 1.55, () =>
            {
                layer(canvas, crest => crest.body(Shape.polygon(-10, -5, -17, -15, -9, -13, -11, -24, -3, -16, 0, -29, 3, -16, 11, -24, 9, -13, 17, -15, 10, -5), Coats.red, 6, 0.1));
                layer(canvas, head => head.body(Shape.polygon(-13, -3, -9, -10, 0, -13, 9, -10, 13, -3, 12, 4, 16, 9, 8, 9, 5, 14, 0, 11, -5, 14, -8, 9, -16, 9, -12, 4), Coats.white, 11, 0.1));
                Face.eye(canvas, -7, -1, 8, 7.4, mood, Palette.fire[2], 1, white: Palette.fire[4]);
                Face.eye(canvas, 5.6, -1, 8, 7.4, mood, Palette.fire[2], -1, white: Palette.fire[4]);
                // The open lower bill is drawn before the beak, which then covers its root.
                if (mood is Mood.Strike or Mood.Hurt)
                {
                    layer(canvas, bill =>
                    {
                        bill.body(Shape.polygon(-5, 4, 4, 4, -0.5, 14), Coats.gold, 3, -0.5);
                        bill.fill(Shape.polygon(-3, 4, 2, 4, -0.5, 10), Palette.red[1]);
                    });
                }

                layer(canvas, beak => beak.body(Shape.blob(-5, 0, -0.5, -3, 4, 0, 3.4, 5, -1, 10, -4, 5), Coats.gold, 4, 0.4));
            });
        });
    }

    /// <summary>A beast of good omen gone wild: dragon's head, scales, hooves and a mane of fire.</summary>
    public static void fireBeast(Canvas canvas, int cell)
    {
        var scales = Coats.red;
        var body = new FourLegged(canvas, cell, new Build(40, 52, 25, 19, 13, scales, Coats.gold) { hasHooves = true, arch = 2 });
        body.shadow();
        double flicker = cell switch { 1 => 5, 2 => -5, 3 => 9, 4 => -8, _ => 0 };
        // Draws a flame at a place, turn and size. Four flames lie inside each other, from the
        // darkest and largest to a small bright core. Flicker is not scaled by part, so all four
        // tips lean by the same amount, and the point at 0, 5 is shared, so they stand on one
        // base.
        void blaze(double x, double y, double turn, double size) => canvas.part(x, y, turn, size, () => canvas.layer(fire =>
        {
            foreach ((var part, var shade) in new[] { (1.0, 1), (0.8, 2), (0.58, 3), (0.34, 4) })
            {
                fire.fill(Shape.blob(-11 * part, 0, -12 * part, -12 * part, -5 * part, -20 * part, -6 * part + flicker * 0.5, -33 * part, 3 * part, -25 * part, 5 * part + flicker, -44 * part, 12 * part, -24 * part,
                    15 * part + flicker * 0.4, -28 * part, 12 * part, -10 * part, 9 * part, 2, 0, 5), Palette.fire[shade]);
            }
        }, Palette.fire[0]));
        // The tail and back flames are painted before the trunk, which hides where they start. The
        // mane further down comes after it and lies over the shoulder.
        blaze(body.hip.x + 17, body.hip.y - 4, 62, 1.15);
        blaze(body.hip.x + 16, body.hip.y - 12, 30, 0.95);
        body.farLegs();
        blaze(body.hip.x - 8, body.hip.y - 14, 22, 0.62);
        blaze((body.shoulder.x + body.hip.x) / 2, (body.shoulder.y + body.hip.y) / 2 - 17, 18, 0.7);
        body.trunk((front, skin) =>
        {
            var top = Math.Min(body.shoulder.y, body.hip.y) - 26;
            for (var row = 0; row < 8; row++)
            {
                // Scales are 8 apart in rows 6 high, with odd rows shifted by 4 so that they
                // interlock. The grid is laid out without regard to the pose, and the skin cuts
                // off the rest.
                for (var i = 0; i < 13; i++)
                {
                    double x = body.shoulder.x - 24 + i * 8 + row % 2 * 4, y = top + row * 6;
                    front.fill(Shape.curve(1.6, 1.6, x - 4, y, x, y + 4, x + 4, y).within(skin), scales[1]);
                }
            }

            // The belly plate is cut to the skin first, so its bars need only be cut to the plate.
            // It follows the scales because it has to cover them.
            var under = Shape.blob(body.shoulder.x - 26, body.shoulder.y + 10, body.shoulder.x, body.shoulder.y + 17, body.hip.x + 4, body.hip.y + 14, body.hip.x, body.hip.y + 30, body.shoulder.x - 10, body.shoulder.y + 34).within(skin);
            front.fill(under, Coats.gold[3]);
            for (var i = 0; i < 10; i++)
            {
                front.fill(Shape.box(body.shoulder.x - 24 + i * 8, body.shoulder.y + 4, 1.6, 30).within(under), Coats.gold[1]);
            }
        });
        foreach (var at in new[] { 0.0, 1 })
        {
            (var x, var y) = at == 0 ? body.shoulder : body.hip;
            body.layer(plate =>
            {
                plate.body(Shape.circle(x + 2, y + 2, 10), Coats.gold, 7, 0);
                plate.body(Shape.circle(x + 2, y + 2, 5), Palette.fire, 5, 0.5);
            });
        }

        blaze(body.shoulder.x + 4, body.shoulder.y - 18, 24, 1);
        blaze(body.shoulder.x - 6, body.shoulder.y - 34, 14, 1.05);
        body.head(-19, -31, 1.75, () => Serpents.dragonHead(canvas, body.mood, scales, Coats.orange));
        if (body.mood == Mood.Strike)
        {
            // Breath of fire. A flame points up, so a turn of -84 lays it to the left, in front of
            // the mouth. The zeros leave the placing to the surrounding part.
            canvas.part(body.shoulder.x - 70, body.shoulder.y - 12, -84, 0.9, () => blaze(0, 0, 0, 1));
        }
    }
}
