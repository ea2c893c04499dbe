/*
 * Paints two coiling bosses, one pose per call. Both public methods cast `cell` to `Mood` for the
 * face and use the same number in switches for offsets, so the order of `Mood` and the numbered
 * poses must stay in step. Drawing order stands for depth: shadow and tail come first, and later
 * shapes cover the ends of earlier ones. Nothing is kept between calls; the local functions read
 * the pose from captured variables. Up is negative y, with the ground near 0.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>The bosses that coil instead of walking.</summary>
public static class GreatSerpents
{
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>Half woman, half serpent, with snakes for hair.</summary>
    public static void snakeQueen(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        Ramp scales = Coats.green, skin = new(0x468741, 0x5B6E41, 0xA5AE66, 0xD3F7E6, Palette.CREAM);
        // The cast above is not checked, so a `cell` outside 0 to 4 takes the `_` values here
        // while `mood` holds a number without a name. The two steps slide the coils in opposite
        // directions; the strike leans by -13 and pain by 13.
        double slide = cell switch { 1 => 6, 2 => -6, _ => 0 }, lean = cell switch { 1 => -2, 2 => 5, 3 => -13, 4 => 13, _ => 0 }, x = cell switch { 3 => -10, 4 => 6, _ => 0 };
        canvas.fill(Shape.ellipse(6, -2, 62, 10), Palette.PLUM, 0.3);
        // Sets diamonds 11 apart from `left` and cuts them to `part`, so those at the rim may
        // overhang freely. Seven from -24 end at 42. `bend` only lowers the bottom point.
        void bands(Canvas front, Shape part, double left, double y, int count, double bend)
        {
            for (var i = 0; i < count; i++)
            {
                var at = left + i * 11;
                front.fill(Shape.polygon(at - 4, y, at, y - 6, at + 4, y, at, y + 5 + bend).within(part), Palette.fire[3]);
            }
        }

        layer(canvas, tail =>
        {
            // The root at (24, -13) has no `slide`, so it stays under the coils while the rest of
            // the tail swings.
            tail.body(Shape.curve(19, 3, 24, -13, 50 + slide, -9, 66 + slide, -18, 64 + slide, -36 - slide * 0.6, 56 + slide, -42), scales, 7, -0.2);
            tail.body(Shape.ellipse(55 + slide, -44, 4.4, 5.6), Coats.gold, 3, 0.3);
        });
        layer(canvas, coil =>
        {
            // The back ring moves with half of `slide` and the front ring against it: with 6,
            // their centres go from 7 to 10 and from 4 to 1, which reads as winding. The bands
            // need the same term as their ring, or they would drift across the skin.
            var ring = Shape.ellipse(7 + slide * 0.5, -27, 38, 15);
            coil.body(ring, scales, 13, -0.5);
            bands(coil, ring, -24 + slide * 0.5, -23, 7, 0);
        });
        layer(canvas, coil =>
        {
            var ring = Shape.ellipse(4 - slide * 0.5, -14, 48, 14);
            coil.body(ring, scales, 13, 0.2);
            bands(coil, ring, -36 - slide * 0.5, -14, 8, 1);
        });
        // Inside this part the origin is the waist, 36 above the ground, so arms, chest, head and
        // orb all follow `lean` without adding it themselves.
        canvas.part(x * 0.4, -36, lean, 1, () =>
        {
            // `side` is 1 or -1 and mirrors the shoulder, the elbow's outward push and the armlet;
            // the hand comes as a finished position and is not mirrored.
            void arm(int side, double handX, double handY, double tone)
            {
                layer(canvas, limb =>
                {
                    double shoulder = side * 15;
                    // The elbow is the midpoint of shoulder and hand, pushed 6 outwards and 4
                    // down. For side 1 and a hand at (27, -24) it lies at (27, -31.5).
                    limb.body(Shape.curve(11, 8, shoulder, -47, (shoulder + handX) / 2 + side * 6, (handY - 47) / 2 + 4, handX, handY), skin, 5, tone);
                    limb.body(Shape.circle(handX, handY, 5.6), skin, 4, tone + 0.3);
                    foreach (var finger in new[] { -4.0, 0, 4 })
                    {
                        limb.fill(Shape.polygon(handX + finger - 1.6, handY + 3, handX + finger + 1.6, handY + 3, handX + finger, handY + 10), Palette.red[2]);
                    }
                });
                // Two thirds of the way from shoulder to hand, shifted towards the bent elbow: the
                // same hand gives about (26, -30.7).
                double bandX = (side * 15 + handX * 2) / 3 + side * 3, bandY = (handY * 2 - 47) / 3 + 1;
                layer(canvas, ring => ring.body(Shape.ellipse(bandX, bandY, 6.4, 3.4), Coats.gold, 2, 0.4));
            }

            (var nearX, var nearY) = cell switch { 2 => (34.0, -70.0), 3 => (26, -22), 4 => (32, -62), 1 => (24, -20), _ => (27, -24) };
            (var farX, var farY) = cell switch { 1 => (-30.0, -30.0), 2 => (-31, -36), 3 => (-50, -44), 4 => (-28, -62), _ => (-27, -24) };
            layer(canvas, waist =>
            {
                var root = Shape.curve(34, 26, 4, 10, 1, -8, 0, -24);
                waist.body(root, scales, 12, 0);
                waist.fill(Shape.curve(15, 11, -3, 12, -4, -8, -3, -26).within(root), Coats.cream[2]);
                for (var i = 0; i < 6; i++)
                {
                    // The lines are cut to a second copy of the belly curve drawn just above;
                    // change both together, or the lines will leave the pale strip.
                    waist.fill(Shape.box(-14, -20 + i * 5, 20, 1.4).within(Shape.curve(15, 11, -3, 12, -4, -8, -3, -26)), Coats.cream[1]);
                }
            });
            // This arm goes before the chest, which then hides its shoulder; the other goes after
            // chest and head and so lies over them.
            arm(1, nearX, nearY, -0.5);
            layer(canvas, chest =>
            {
                var trunk = Shape.blob(-16, -53, 16, -53, 17, -42, 12, -27, 13, -18, -13, -18, -12, -27, -17, -42);
                chest.body(trunk, skin, 11, 0.1);
                var armour = Shape.blob(-15, -46, -7, -49, 0, -45, 7, -49, 15, -46, 14, -36, 6, -31, 0, -34, -6, -31, -14, -36);
                // Growing the trunk by 1 lets the gold overlap the edge of the skin slightly, yet
                // still stops it at the body's outline.
                chest.body(armour.within(trunk.grow(1)), Coats.gold, 6, 0.1);
                chest.body(Shape.circle(0, -42, 3.6), Palette.red, 3, 0.6);
                chest.body(Shape.box(-15, -22, 30, 6, 1), Coats.gold, 3, 0.2);
            });
            // The head turns back by half of the lean, so in the strike it ends at -6.5 while the
            // body is at -13.
            canvas.part(0, -66, -lean * 0.5, 1.5, () => gorgon(canvas, mood, cell, skin));
            arm(-1, farX, farY, 0.2);
            if (cell is 2 or 3)
            {
                // In the strike the orb has left the left hand at (-50, -44) and sits at (-57,
                // -48) with radius 13; in cell 2 it floats 12 above the raised right hand with
                // radius 8.
                double ballX = cell == 3 ? farX - 7 : nearX, ballY = cell == 3 ? farY - 4 : nearY - 12, size = cell == 3 ? 13 : 8;
                Face.halo(canvas, ballX, ballY, size * 1.8, size * 1.8, Palette.leaf[4], 0.6);
                // Calls the canvas directly because the `layer` helper fixes the colour to plum,
                // and the orb takes a green from its own ramp.
                canvas.layer(orb => orb.body(Shape.circle(ballX, ballY, size), Palette.leaf, size, 1), Palette.leaf[0]);
                canvas.fill(Shape.circle(ballX - size * 0.3, ballY - size * 0.3, size * 0.32), Palette.WHITE);
            }
        });
    }

    private static void gorgon(Canvas canvas, Mood mood, int cell, Ramp skin)
    {
        var sway = cell switch { 1 => 2.5, 2 => -2.5, 3 => 5, 4 => -4, _ => 0 };
        void snake(double rootX, double rootY, double headX, double headY, double tone)
        {
            // Taken before the sway is added, so a snake keeps its side. The one with `headX` 1
            // moves to -1.5 in cell 2 but still curves to the right.
            double side = Math.Sign(headX);
            // Snakes with a positive tone take the full sway, the rest 0.7 of it the other way, so
            // front and back hair part: in the strike, -25 becomes -20 and -12 becomes -15.5.
            headX += sway * (tone > 0 ? 1 : -0.7);
            layer(canvas, coil =>
            {
                coil.body(Shape.curve(5, 4, rootX, rootY, (rootX + headX) / 2 + side * 4, (rootY + headY) / 2 - 3, headX - side * 3, headY), Coats.jade, 2.4, tone);
                coil.body(Shape.ellipse(headX, headY, 4.2, 3.2), Coats.jade, 3, tone + 0.5);
            });
            canvas.fill(Shape.circle(headX + side * 1.2, headY - 0.6, 1), Palette.fire[4]);
        }

        snake(-4, -10, -12, -24, -0.4);
        snake(5, -10, 13, -25, -0.4);
        snake(9, -6, 24, -18, -0.3);
        snake(-9, -6, -23, -16, -0.3);
        snake(11, 0, 25, -3, -0.2);
        snake(10, 6, 22, 11, -0.2);
        snake(-10, 6, -22, 12, 0);
        // The face covers the roots of the seven snakes above. The two below lie over it, and the
        // gold band then hides where they start.
        layer(canvas, head => head.body(Shape.blob(-12, -5, -7, -12, 0, -14, 8, -12, 12, -4, 9, 7, 0, 13, -8, 8), skin, 10, 0.2));
        snake(-8, -10, -25, -4, 0.3);
        snake(0, -13, 1, -29, 0.3);
        layer(canvas, band =>
        {
            band.body(Shape.blob(-12, -6, -8, -13, 0, -15, 9, -13, 12, -5, 0, -9), Coats.gold, 4, 0.2);
            band.body(Shape.ellipse(-1, -11, 2.4, 3), Palette.red, 2, 0.6);
        });
        Face.eye(canvas, -6, -1, 6.6, 6.4, mood, Palette.purple[2], 1, white: Palette.fire[4]);
        Face.eye(canvas, 4.4, -1, 7, 6.4, mood, Palette.purple[2], -1, white: Palette.fire[4]);
        if (mood is Mood.Strike or Mood.Hurt)
        {
            canvas.fill(Shape.ellipse(-1, 7.4, 3.6, 3), Palette.red[0]);
            Face.fang(canvas, -3, 5.2, 2.6, 1.6);
            Face.fang(canvas, 1, 5.2, 2.6, 1.6);
        }
        else
        {
            canvas.fill(Shape.blob(-4.4, 6.6, -1, 6, 2.4, 6.6, -1, 8.8), Palette.red[2]);
            Face.fang(canvas, -2.6, 7.4, 2, 1.4);
        }
    }

    /// <summary>A water monster with three heads on one coil.</summary>
    public static void hydra(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var scales = Coats.jade;
        double slide = cell switch { 1 => 5, 2 => -5, _ => 0 };
        canvas.fill(Shape.ellipse(8, -2, 62, 10), Palette.PLUM, 0.3);
        // Draws fins, then the throat over their roots, then the head at the end. The fins follow
        // a path of their own, a little behind the throat's, with the same `bend`.
        void neck(double rootX, double headX, double headY, double bend, double tone, Mood face, double scale)
        {
            layer(canvas, fins =>
            {
                for (var i = 1; i < 6; i++)
                {
                    (var px, var py) = Shape.along([rootX, -26, rootX + bend, (headY - 26) * 0.55, headX + 12, headY + 8], i / 6.0);
                    fins.body(Shape.polygon(px + 4, py - 6, px + 17, py - 10, px + 6, py + 6), Coats.red, 3, tone);
                }
            });
            layer(canvas, throat =>
            {
                // The belly lines below walk along these same three points, so a change here must
                // be repeated there. The middle height is 0.55 of `headY - 26`: a head at -119
                // puts it at -79.75.
                var tube = Shape.curve(23, 16, rootX, -20, rootX + bend, (headY - 26) * 0.55, headX + 8, headY + 5);
                throat.body(tube, scales, 10, tone);
                // Taking away a copy moved 8 to the right leaves a strip along the left side, the
                // throat; shrinking it by 0.4 keeps it off the outline.
                var front = tube.minus(tube.move(8, 1)).grow(-0.4);
                throat.fill(front, Coats.cream[tone < 0 ? 1 : 2]);
                for (var i = 1; i < 12; i++)
                {
                    (var px, var py) = Shape.along([rootX, -20, rootX + bend, (headY - 26) * 0.55, headX + 8, headY + 5], i / 12.0);
                    throat.fill(Shape.box(px - 14, py, 12, 1.4).within(front), Coats.cream[1]);
                    throat.fill(Shape.curve(1.6, 1.6, px, py - 2, px + 4, py + 1, px + 8, py - 2).within(tube), scales[1]);
                }
            });
            canvas.part(headX, headY, face == Mood.Hurt ? 16 : 0, scale, () => Serpents.dragonHead(canvas, face, scales, Coats.red));
        }

        layer(canvas, tail =>
        {
            tail.body(Shape.blob(66 + slide, -44, 78 + slide, -58, 82 + slide, -46, 90 + slide, -43, 80 + slide, -36, 72 + slide, -33), Coats.red, 5, 0.2);
            tail.body(Shape.curve(20, 5, 28, -14, 56 + slide, -9, 73 + slide, -20, 72 + slide, -40), scales, 8, -0.2);
        });
        // The side heads stay calm through the walking cells and join the middle one only in the
        // blow and in pain.
        var other = mood is Mood.Strike or Mood.Hurt ? mood : Mood.Calm;
        (double x, double y) right = cell switch { 1 => (36.0, -88.0), 2 => (32, -96), 3 => (14, -84), 4 => (44, -82), _ => (34, -92) };
        (double x, double y) middle = cell switch { 1 => (-2.0, -116.0), 2 => (4, -122), 3 => (-20, -104), 4 => (10, -108), _ => (0, -119) };
        (double x, double y) left = cell switch { 1 => (-36.0, -72.0), 2 => (-28, -84), 3 => (-58, -54), 4 => (-22, -66), _ => (-33, -77) };
        // Each neck starts at y -20 and needs a coil painted after it to hide that end: the back
        // ring covers this one, the front ring the other two.
        neck(26, right.x, right.y, 14, -0.7, other, 1.2);
        layer(canvas, coil =>
        {
            var ring = Shape.ellipse(10 + slide * 0.4, -28, 40, 16);
            coil.body(ring, scales, 14, -0.4);
        });
        neck(10, middle.x, middle.y, 16, -0.1, mood, 1.5);
        neck(-10, left.x, left.y, 6, 0.2, other, 1.3);
        layer(canvas, coil =>
        {
            var ring = Shape.ellipse(6 - slide * 0.4, -14, 50, 14);
            coil.body(ring, scales, 13, 0.2);
            for (var i = 0; i < 15; i++)
            {
                // Fifteen marks from -38 to 51.6 span the ring and carry its slide. `i % 2 * 7`
                // drops every second one by 7, which makes two staggered rows.
                var at = -38 + i * 6.4 - slide * 0.4;
                coil.fill(Shape.curve(1.8, 1.8, at - 3, -17 + i % 2 * 7, at, -13 + i % 2 * 7, at + 3, -17 + i % 2 * 7).within(ring), scales[1]);
            }

            coil.fill(Shape.ellipse(6 - slide * 0.4, -1, 44, 4).within(ring), Coats.cream[1]);
        });
    }
}
