using System.Buffers.Binary;
using Vardeen.Art.Core;
using Vardeen.Art.Entry;
using static Vardeen.Art.Effects.Bursts;

namespace Vardeen.Art.Effects;

/// <summary>
/// Fires, waters, animals and auras that maps and actors carry: a sheet of pictures, and a data file that says
/// where each is put, around the foot of the thing, and for how many steps it is shown.
/// </summary>
public static class Scenery
{
    /// <summary>One of the pictures, shown for some steps, moved from its usual place.</summary>
    private readonly record struct Shot(int picture, int steps, int dx = 0, int dy = 0);

    private static readonly Shot[] flicker = [new(0, 2), new(1, 2), new(2, 2), new(3, 2)];

    public static void add(Gallery gallery)
    {
        fires(gallery);
        waters(gallery);
        animals(gallery);
        auras(gallery);
    }

    /// <summary>Pictures are stacked in their sheet; the foot is the middle of the lower edge unless moved.</summary>
    private static void add(Gallery gallery, int id, int width, int height, int pictures, Action<Canvas, int> draw, Shot[] run, int footX = 0, int footY = 0)
    {
        gallery.add($"/effauto/eff_{id}", width, height, pictures, draw);

        using var file = new MemoryStream();
        void small(int value) => file.WriteByte((byte)value);
        void number(int value)
        {
            Span<byte> bytes = stackalloc byte[2];
            BinaryPrimitives.WriteInt16BigEndian(bytes, (short)value);
            file.Write(bytes);
        }

        small(pictures);
        for (int i = 0; i < pictures; i++)
        {
            small(i);
            small(0);
            small(i * height);
            small(width);
            small(height);
        }
        number(run.Length);
        foreach (Shot shot in run)
        {
            small(1);
            number(shot.dx - width / 2 + footX);
            number(shot.dy - height + footY);
            small(shot.picture);
        }
        number(run.Sum(shot => shot.steps));
        for (int i = 0; i < run.Length; i++)
        {
            for (int step = 0; step < run[i].steps; step++)
            {
                number(i);
            }
        }
        number(0);
        gallery.add($"/eff_{id}", file.ToArray());
    }

    private static void fires(Gallery gallery)
    {
        add(gallery, 0, 32, 32, 4, (canvas, frame) =>
        {
            blaze(canvas, frame, 15, 2, 34, 48);
            foreach ((double from, double to) in new[] { (10.0, 52.0), (52.0, 12.0) })
            {
                canvas.layer(log => log.body(Shape.stroke(8, 7, from, 59, to, 50), Palette.earth, 4, -0.4), Palette.PLUM);
            }
        }, flicker);
        add(gallery, 15, 16, 24, 4, (canvas, frame) => blaze(canvas, frame, 3, 4, 26, 44), flicker);
        add(gallery, 17, 16, 32, 4, (canvas, frame) =>
        {
            blaze(canvas, frame, 5, 2, 22, 32);
            canvas.layer(torch =>
            {
                torch.body(Shape.stroke(8, 5, 16, 34, 16, 60), Palette.earth, 3);
                torch.body(Shape.box(9, 31, 14, 6, 2), Palette.brass, 2);
            }, Palette.PLUM);
        }, flicker);
        add(gallery, 18, 32, 40, 4, (canvas, frame) =>
        {
            blaze(canvas, frame, 14, 2, 36, 44);
            canvas.layer(brazier =>
            {
                brazier.body(Shape.stroke(4, 4, 20, 52, 14, 78).and(Shape.stroke(4, 4, 44, 52, 50, 78)), Palette.stone, 2, -0.6);
                brazier.body(Shape.polygon(8, 40, 56, 40, 46, 57, 18, 57), Palette.brass, 6, -0.2);
                brazier.body(Shape.box(6, 37, 52, 5, 2), Palette.brass, 2, 0.4);
            }, Palette.PLUM);
        }, flicker);
        add(gallery, 30, 16, 24, 4, (canvas, frame) =>
        {
            canvas.glow(16, 24, 16, 22, Palette.fire[3], 0.35, 3);
            blaze(canvas, frame, 7, 8, 18, 32);
        }, flicker);
        add(gallery, 32, 40, 24, 4, (canvas, frame) =>
        {
            for (int i = 0; i < 3; i++)
            {
                blaze(canvas, frame + i, 4 + i * 24, 6 + i % 2 * 5, 26, 36 - i % 2 * 5);
            }
            for (int i = 0; i < 9; i++)
            {
                canvas.fill(Shape.circle(7 + i * 8.4, 43, 5), (i + frame) % 3 == 0 ? Palette.fire[2] : Palette.wood[1]);
            }
        }, flicker);
    }

    private static void blaze(Canvas canvas, int frame, int x, int y, int width, int height)
    {
        var fire = new Canvas(width, height);
        flame(fire, frame % 4 / 4.0, Palette.fire);
        canvas.draw(fire, x, y);
        for (int i = 0; i < 3; i++)
        {
            double rise = (frame % 4 / 4.0 + i * 0.37) % 1;
            canvas.fill(Shape.circle(x + width * (0.3 + 0.2 * i), y + height * (0.55 - 0.55 * rise), 1.6), Palette.fire[4], 1 - rise * 0.6);
        }
    }

    private static void waters(Gallery gallery)
    {
        foreach ((int id, int width, int height) in new[] { (19, 32, 16), (20, 48, 20), (31, 20, 28) })
        {
            add(gallery, id, width, height, 4, (canvas, frame) =>
            {
                for (int i = 0; i < 7; i++)
                {
                    double x = (i * 29 + frame * canvas.width / 4.0) % canvas.width, y = 5 + i * (canvas.height - 10) / 6.0, length = canvas.width * 0.3;
                    if (id == 31)
                    {
                        double drop = (i * 23 + frame * canvas.height / 4.0) % canvas.height, column = 6 + i * 4.6;
                        canvas.fill(Shape.stroke(2.4, 2.4, column, drop - 9, column, drop + 9), Palette.water[i % 2 == 0 ? 4 : 5]);
                        continue;
                    }
                    canvas.fill(Shape.curve(1, 2.6, x - length / 2, y, x, y - 1.5, x + length / 2, y), Palette.water[i % 3 == 0 ? 5 : 4], 0.9);
                }
            }, flicker);
        }
        add(gallery, 22, 20, 32, 6, (canvas, frame) =>
        {
            if (frame < 3)
            {
                double y = 8 + frame * 20;
                canvas.fill(Shape.blob(20, y - 6, 23, y + 2, 20, y + 5, 17, y + 2), Palette.water[4]);
                canvas.fill(Shape.circle(19, y + 1, 1), Palette.WHITE);
                return;
            }
            double size = (frame - 2) / 3.0;
            canvas.fill(Shape.ellipse(20, 57, 17 * size, 6 * size).minus(Shape.ellipse(20, 57, 17 * size - 2.4, 6 * size - 1.5)), Palette.water[5], 1.2 - 0.3 * (frame - 2));
        }, [new(0, 3), new(1, 2), new(2, 2), new(3, 4), new(4, 4), new(5, 5)]);
        add(gallery, 28, 48, 56, 4, fountain, flicker);
    }

    private static void fountain(Canvas canvas, int frame)
    {
        canvas.layer(basin =>
        {
            basin.body(Shape.ellipse(48, 94, 45, 15), Palette.stone, 6);
            basin.fill(Shape.ellipse(48, 91, 38, 10), Palette.water[2]);
            basin.body(Shape.stroke(11, 15, 48, 52, 48, 92), Palette.stone, 4, 0.3);
            basin.body(Shape.ellipse(48, 52, 19, 6), Palette.stone, 4, 0.3);
            basin.fill(Shape.ellipse(48, 50, 15, 3.4), Palette.water[3]);
        }, Palette.PLUM);
        for (int i = 0; i < 6; i++)
        {
            double side = (i - 2.5) / 2.5, reach = side * 30;
            Shape jet = Shape.curve(3, 2, 48, 46, 48 + reach * 0.4, 16 + Math.Abs(side) * 8, 48 + reach * 0.85, 42, 48 + reach, 88);
            canvas.fill(jet, Palette.water[4], 0.85);
            for (int drop = 0; drop < 3; drop++)
            {
                double along = (frame / 4.0 + drop / 3.0 + i * 0.13) % 1;
                canvas.fill(Shape.circle(48 + reach * Math.Sqrt(along), 46 - 62 * along + 104 * along * along, 2), Palette.WHITE);
            }
        }
        canvas.fill(Shape.ellipse(48, 91, 20 + frame * 4, 5 + frame).minus(Shape.ellipse(48, 91, 18 + frame * 4, 4 + frame)), Palette.water[5], 0.8);
    }

    private static void animals(Gallery gallery)
    {
        Shot[] leap = [new(2, 3, 4, -8), new(2, 3, 10, -13), new(2, 3, 16, -10), new(2, 2, 20, -3), new(3, 4, 22), new(4, 5, 22), new(5, 20, 22)];
        add(gallery, 6, 24, 20, 6, Animals.frog, [new(0, 14), new(1, 5), .. leap]);
        add(gallery, 11, 24, 20, 6, Animals.frog, [new(0, 35), new(1, 5), new(0, 3), new(1, 5), new(0, 66), .. leap]);
        add(gallery, 7, 24, 24, 3, Animals.hen, [new(0, 14), new(1, 3), new(2, 3), new(1, 2), new(2, 3), new(1, 3), new(0, 12)]);
        add(gallery, 29, 24, 28, 3, Animals.cat, [new(0, 16), new(1, 5), new(2, 5), new(1, 5), new(2, 5), new(0, 4)]);

        var dash = new List<Shot> { new(2, 8) };
        for (int i = 0; i < 12; i++)
        {
            dash.Add(new Shot(i % 2, 2, i * 4));
        }
        dash.Add(new Shot(0, 6, 46));
        dash.Add(new Shot(2, 22, 46));
        add(gallery, 9, 16, 12, 3, Animals.mouse, [.. dash]);
        add(gallery, 12, 16, 12, 3, (canvas, pose) =>
        {
            var right = new Canvas(canvas.width, canvas.height);
            Animals.mouse(right, pose);
            canvas.draw(right.mirrored(), 0, 0);
        }, [.. dash.Select(shot => shot with { dx = -shot.dx })]);
    }

    private static void auras(Gallery gallery)
    {
        foreach ((int id, Ramp ramp) in new[] { (139, Palette.purple), (140, Palette.red) })
        {
            add(gallery, id, 72, 60, 4, (canvas, frame) => aura(canvas, frame, ramp), flicker, footY: 8);
        }
        gallery.add("/custom_eff/premium_aura_163_sheet", 112, 112, 8, (canvas, frame) => crown(canvas, frame, Palette.brass));
        gallery.add("/custom_eff/premium_aura_164_sheet", 104, 104, 8, (canvas, frame) => crown(canvas, frame, Palette.purple));
        add(gallery, 50, 128, 96, 1, (canvas, _) =>
        {
            canvas.view(0, 0, 2);
            Boat.draw(canvas);
        }, [new(0, 6), new(0, 5, 0, 1), new(0, 6, 0, 2), new(0, 5, 0, 1)], footX: 9, footY: -16);
        add(gallery, 51, 44, 54, 3, iceBlock, [new(0, 3), new(1, 3), new(2, 3)], footY: 5);
        add(gallery, 57, 24, 32, 4, (canvas, frame) =>
        {
            blaze(canvas, frame, 5, 2, 38, 58);
            Interface.Symbols.stamp(canvas, Interface.Symbols.skull, 10, 30, 28);
        }, flicker);
    }

    /// <summary>Light that turns round a standing person, the middle left clear.</summary>
    private static void crown(Canvas canvas, int frame, Ramp ramp)
    {
        double middle = canvas.width / 2.0;
        canvas.fill(Shape.ring(middle, middle, middle * 0.72, middle * 0.2), ramp[2], 0.3);
        canvas.fill(Shape.ring(middle, middle, middle * 0.72, 4), ramp[3], 0.8);
        for (int i = 0; i < 12; i++)
        {
            double degrees = i * 30 + frame * 3.75, tip = middle * (i % 2 == 0 ? 0.97 : 0.88);
            Shape ray = Shape.polygon(middle - 8, middle - middle * 0.74, middle, middle - tip, middle + 8, middle - middle * 0.74, middle, middle - middle * 0.66);
            canvas.fill(ray.turn(degrees, middle, middle), ramp[3], 0.85);
            canvas.fill(Shape.star(middle, middle - middle * 0.72, 8 - frame % 4, 2.4, 4).turn(-degrees * 2, middle, middle), Palette.WHITE);
        }
    }

    private static void aura(Canvas canvas, int frame, Ramp ramp)
    {
        canvas.fill(Shape.ellipse(72, 102, 60, 15), ramp[2], 0.3);
        canvas.fill(Shape.ellipse(72, 102, 60, 15).minus(Shape.ellipse(72, 101, 54, 11.5)), Palette.RIM_GOLD, 0.9);
        for (int i = 0; i < 14; i++)
        {
            double angle = (i * 360.0 / 14 + frame * 6.4) * Math.PI / 180, x = 72 + Math.Cos(angle) * 56, y = 102 + Math.Sin(angle) * 13;
            double tall = 22 + 26 * Noise.at(141 + frame, i);
            canvas.fill(Shape.blob(x - 4, y, x - 2, y - tall * 0.5, x + 1.5, y - tall, x + 4, y - tall * 0.4, x + 4, y), ramp[2], 0.6);
            canvas.fill(Shape.blob(x - 2, y, x, y - tall * 0.55, x + 2, y), ramp[3], 0.85);
        }
        for (int i = 0; i < 8; i++)
        {
            double rise = (frame / 4.0 + Noise.at(151, i)) % 1;
            canvas.fill(Shape.star(18 + i * 15, 94 - rise * 84, 4.5 * (1 - rise * 0.5), 1.4, 4), Palette.fire[4]);
        }
    }

    private static void iceBlock(Canvas canvas, int stage)
    {
        double top = new[] { 70.0, 36.0, 6.0 }[stage];
        Shape block = Shape.polygon(8, 98, 12, top + 22, 24, top + 6, 42, top, 62, top + 8, 76, top + 20, 82, 98, 62, 105, 26, 105);
        canvas.fill(block, Palette.water[3], 0.45);
        canvas.fill(Shape.polygon(12, top + 22, 24, top + 6, 42, top, 38, top + 20, 26, 104, 8, 98).within(block), Palette.water[5], 0.4);
        canvas.fill(Shape.stroke(2, 2, 42, top + 2, 38, top + 20, 27, 104).and(Shape.stroke(2, 2, 38, top + 20, 74, top + 22)).within(block), Palette.WHITE, 0.8);
        canvas.fill(block.minus(block.grow(-2)), Palette.water[1], 0.9);
        for (int i = 0; i < 4; i++)
        {
            canvas.fill(Shape.stroke(2.4, 1, 54 + i * 5, top + 34 + i * 7, 47 + i * 5, top + 46 + i * 7).within(block), Palette.WHITE, 0.75);
        }
    }
}
