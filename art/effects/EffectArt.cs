using Vardeen.Art.Core;
using Vardeen.Art.Interface;
using static Vardeen.Art.Effects.Bursts;
using static Vardeen.Art.Effects.Things;

namespace Vardeen.Art.Effects;

/// <summary>Every numbered effect sheet: which thing it shows, of what material.</summary>
public static partial class EffectArt
{
    private static readonly Ramp gold = new(Palette.RIM_DARK, Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM, Palette.WHITE);
    private static readonly Ramp poison = new(Palette.leaf[0], Palette.leaf[1], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4], Palette.CREAM);
    private static readonly Ramp violet = new(Palette.PLUM, Palette.purple[1], Palette.purple[2], Palette.purple[3], Palette.WHITE, Palette.WHITE);
    private static readonly Ramp light = new(Palette.air[1], Palette.air[2], Palette.air[3], Palette.air[4], Palette.air[5], Palette.WHITE);
    private static readonly Ramp blood = new(Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.red[3], Palette.lotus[3], Palette.WHITE);
    private static readonly Ramp dust = new(Palette.wood[3], Palette.wood[6], Palette.wood[8], Palette.PAPER, Palette.earth[4], Palette.CREAM);
    private static readonly Ramp ice = Palette.water;
    private static readonly Ramp fire = Palette.fire;
    private static readonly Ramp smoke = Palette.stone;

    public static void add(Gallery gallery)
    {
        sparks(gallery);
        bursts(gallery);
        shots(gallery);
        grounds(gallery);
        marks(gallery);
        weather(gallery);
    }

    /// <summary>Adds an effect sheet whose frames follow each other in time.</summary>
    private static void run(Gallery gallery, int id, Action<Canvas, double> draw)
    {
        int frames = gallery.framesOf($"/eff/g{id}");
        gallery.add($"/eff/g{id}", (canvas, frame) => draw(canvas, frames == 1 ? 0 : (double)frame / (frames - 1)));
    }

    /// <summary>Adds an effect sheet that is played round and round.</summary>
    private static void loop(Gallery gallery, int id, Action<Canvas, double> draw)
    {
        int frames = gallery.framesOf($"/eff/g{id}");
        gallery.add($"/eff/g{id}", (canvas, frame) => draw(canvas, (double)frame / frames));
    }

    private static void each(Gallery gallery, int id, Action<Canvas, int> draw) => gallery.add($"/eff/g{id}", draw);

    private static void shot(Gallery gallery, int id, Action<Canvas, double> draw) =>
        each(gallery, id, bullet(gallery.framesOf($"/eff/g{id}"), draw));

    private static void sparks(Gallery gallery)
    {
        foreach ((int id, Ramp ramp) in new[]
        {
            (1, fire), (2, gold), (6, ice), (10, violet), (66, violet), (123, gold), (126, ice), (153, gold), (154, gold),
            (156, ice), (157, ice), (159, blood), (160, blood),
        })
        {
            run(gallery, id, (canvas, time) => spark(canvas, time, ramp));
        }
        foreach ((int id, Ramp ramp) in new[] { (155, gold), (158, ice), (161, blood), (14, gold), (20, gold), (136, gold), (138, light) })
        {
            run(gallery, id, (canvas, time) => glint(canvas, time, ramp));
        }
        each(gallery, 80, (canvas, frame) => spark(canvas, frame % 3 / 3.0, new[] { gold, ice, poison, blood, violet, light }[frame / 3]));
        foreach ((int id, Ramp ramp) in new[]
        {
            (7, gold), (17, ice), (23, ice), (32, poison), (98, ice), (99, gold), (100, fire), (101, light), (102, violet),
            (103, blood), (104, ice),
        })
        {
            loop(gallery, id, (canvas, time) => orb(canvas, time, ramp));
        }
        foreach ((int id, Ramp ramp) in new[] { (3, light), (9, smoke), (31, fire), (42, light), (70, poison), (145, dust) })
        {
            run(gallery, id, (canvas, time) => puff(canvas, time, ramp));
        }
    }

    private static void bursts(Gallery gallery)
    {
        foreach ((int id, Ramp ramp, int rays) in new[]
        {
            (4, gold, 10), (18, light, 8), (24, ice, 11), (54, fire, 9), (58, ice, 7), (59, blood, 8), (60, poison, 8), (124, fire, 12), (134, smoke, 9),
        })
        {
            run(gallery, id, (canvas, time) => blast(canvas, time, ramp, rays));
        }
        foreach ((int id, Ramp ramp) in new[] { (22, gold), (50, light), (122, gold) })
        {
            run(gallery, id, (canvas, time) => pillar(canvas, time, ramp));
        }
        foreach ((int id, Ramp ramp, double degrees) in new[] { (118, light, 45.0), (119, light, 135), (120, light, 0), (121, light, 90) })
        {
            run(gallery, id, (canvas, time) => slash(canvas, time, degrees, ramp));
        }
        run(gallery, 51, (canvas, time) =>
        {
            slash(canvas, time, 45, light);
            slash(canvas, time, 135, light);
        });
        run(gallery, 8, (canvas, time) =>
        {
            Shape moon = Shape.ellipse(14, 30, 28 - 4 * time, 29).minus(Shape.ellipse(4, 30, 28, 31));
            canvas.fill(moon, light[3], 1 - 0.6 * time);
            canvas.fill(moon.grow(-1.6), light[5], 1 - 0.6 * time);
        });
        foreach ((int id, Ramp ramp) in new[] { (106, light), (107, ice), (108, fire), (109, gold), (110, poison) })
        {
            run(gallery, id, (canvas, time) => claws(canvas, time, ramp));
        }
        foreach ((int id, Ramp ramp, int drops) in new[] { (28, ice, 3), (29, ice, 7), (113, ice, 11) })
        {
            run(gallery, id, (canvas, time) => splash(canvas, time, ramp, drops));
        }
        foreach (int id in new[] { 53, 144 })
        {
            run(gallery, id, (canvas, time) => eruption(canvas, time, dust, Palette.earth));
        }
        run(gallery, 21, (canvas, time) =>
        {
            canvas.glow(48, 48, 47, 47, light[3], 0.55, 4);
            canvas.fill(Shape.star(48, 48, 40 - 8 * time, 17, 8, time * 22), light[4]);
            canvas.fill(Shape.circle(48, 48, 20 - 3 * time), light[5]);
        });
        loop(gallery, 52, (canvas, time) => whirl(canvas, time, light));
        loop(gallery, 63, (canvas, time) => whirl(canvas, time, dust));
        loop(gallery, 27, (canvas, time) => flame(canvas, time, fire));
        loop(gallery, 83, (canvas, time) => flame(canvas, time, fire));
        run(gallery, 68, (canvas, time) => flame(canvas, time, fire, time));
        loop(gallery, 40, (canvas, time) =>
        {
            canvas.view(5, 9, 0.82);
            canvas.aim(-24);
            flame(canvas, time, fire);
        });
        each(gallery, 81, (canvas, frame) => bubbles(canvas, frame + 1, ice));
        each(gallery, 72, (canvas, frame) => bubbles(canvas, frame + 4, poison));
        run(gallery, 37, leaves);
    }

    private static void shots(Gallery gallery)
    {
        foreach ((int id, Ramp ramp) in new[] { (47, gold), (57, ice), (74, gold), (125, poison), (133, fire), (135, violet) })
        {
            shot(gallery, id, (canvas, time) => bolt(canvas, time, ramp));
        }
        run(gallery, 141, (canvas, time) => orb(canvas, time, blood));
        shot(gallery, 15, (canvas, _) => sword(canvas, Palette.stone, 0.5));
        shot(gallery, 26, (canvas, _) => sword(canvas, ice, 1.4));
        shot(gallery, 45, (canvas, _) => dart(canvas, Palette.leaf));
        shot(gallery, 48, (canvas, _) => dart(canvas, Palette.brass));
        shot(gallery, 97, (canvas, _) => rocket(canvas));
        shot(gallery, 132, (canvas, _) => arrow(canvas));
        run(gallery, 163, (canvas, time) => bolt(canvas, time, ice));
        run(gallery, 33, (canvas, time) => sword(canvas, Palette.stone, 0.4 + time));
        loop(gallery, 41, (canvas, time) =>
        {
            orb(canvas, time, fire);
            scraps(canvas, time, fire[4], 7, 0.85);
        });
        foreach ((int id, Ramp ramp, double tone) in new[]
        {
            (5, ice, 0.8), (30, Palette.earth, 0.0), (56, Palette.earth, 0), (71, ice, 0.6), (92, ice, 0.8), (105, Palette.stone, 0.3),
            (114, Palette.red, 0), (115, Palette.red, 0.4), (116, fire, 0.6),
        })
        {
            each(gallery, id, (canvas, frame) => lump(canvas, id + frame * 7, ramp, tone));
        }
        each(gallery, 162, (canvas, frame) => canvas.layer(ball =>
        {
            ball.body(Shape.circle(16, 16, 12.5), Palette.stone, 11, -1);
            ball.fill(Shape.circle(11 + frame, 10 + frame % 2, 2.4), Palette.stone[4]);
        }, Palette.PLUM));
        each(gallery, 91, (canvas, frame) => canvas.fill(Shape.stroke(2.6, 2, 2, 2, 13, 8), Palette.wood[frame == 0 ? 4 : 7], frame == 0 ? 1 : 0.5));
    }

    private static void grounds(Gallery gallery)
    {
        foreach ((int id, uint dark, uint edge) in new[] { (13, Palette.wood[0], Palette.wood[8]), (86, Palette.wood[0], Palette.wood[8]), (90, Palette.wood[0], Palette.wood[8]) })
        {
            run(gallery, id, (canvas, time) => cracks(canvas, 0.5 + 0.5 * time, dark, edge));
        }
        run(gallery, 12, (canvas, time) => patch(canvas, 1 - 0.35 * time, poison, 1 - 0.5 * time));
        run(gallery, 19, (canvas, time) => patch(canvas, 0.7 + 0.3 * time, Palette.wood, 0.4 + 0.5 * time));
        run(gallery, 96, (canvas, time) => patch(canvas, 0.7 + 0.3 * time, new Ramp(ice[1], ice[3], ice[4], ice[5]), 0.4 + 0.5 * time));
        foreach ((int id, Ramp ramp) in new[] { (11, gold), (75, dust), (88, gold), (89, ice) })
        {
            run(gallery, id, (canvas, time) => halo(canvas, 0.7 + 0.3 * time, ramp, 1 - 0.4 * time));
        }
        each(gallery, 65, (canvas, frame) => magicCircle(canvas, frame * 10, frame < 3 ? 0.55 + 0.22 * frame : 1 - 0.2 * (frame - 3), gold));
        each(gallery, 137, (canvas, frame) =>
        {
            var flat = new Canvas(64, 40);
            magicCircle(flat, frame * 10, 1, smoke);
            canvas.draw(flat, 0, 12);
        });
        each(gallery, 36, (canvas, frame) => clump(canvas, Palette.earth, Math.Min(1, 0.4 + 0.3 * frame), 5));
        each(gallery, 61, (canvas, frame) => clump(canvas, ice, Math.Min(1, 0.4 + 0.3 * frame), 5, 0.6));
        each(gallery, 127, (canvas, frame) => clump(canvas, Palette.earth, 0.4 + 0.2 * frame, 7));
        each(gallery, 87, (canvas, frame) => spike(canvas, Palette.leaf, 0.2, 0.75 + 0.05 * frame, frame * 4 - 8));
        each(gallery, 95, (canvas, _) => spike(canvas, ice, 0.8));
        each(gallery, 117, (canvas, _) => spike(canvas, Palette.stone, 0));
        each(gallery, 85, (canvas, _) => standingSword(canvas));
        each(gallery, 152, (canvas, frame) => footprint(canvas, frame == 0 ? 0.3 : 0.6));
        each(gallery, 164, (canvas, _) => canvas.fill(Shape.ring(16, 16, 7, 4).minus(Shape.box(11, 18, 10, 10)), Palette.wood[1], 0.4));
    }

    private static void claws(Canvas canvas, double time, Ramp ramp)
    {
        double w = canvas.width, h = canvas.height, end = w * (0.45 + 0.5 * Math.Min(1, time * 1.5)), start = time > 0.7 ? w * 0.4 : 4;
        for (int i = 0; i < 3; i++)
        {
            double y = h * (0.22 + 0.26 * i), thick = time > 0.7 ? 2.5 : 5;
            canvas.fill(Shape.blob(start, y + 5, (start + end) / 2, y - 5 - thick / 2, end, y + 3, (start + end) / 2, y + thick / 2), ramp[2], 0.85);
            canvas.fill(Shape.blob(start + 5, y + 4, (start + end) / 2, y - 4, end - 2, y + 2.5, (start + end) / 2, y - 0.5), ramp[5]);
        }
    }

    private static void bubbles(Canvas canvas, int count, Ramp ramp)
    {
        for (int i = 0; i < count; i++)
        {
            double radius = 2 + 3.2 * Noise.at(count, i) + canvas.height * 0.03;
            double x = radius + 1 + Noise.at(count + 11, i) * (canvas.width - 2 * radius - 2), y = radius + 1 + Noise.at(count + 23, i) * (canvas.height - 2 * radius - 2);
            canvas.fill(Shape.circle(x, y, radius), ramp[2], 0.5);
            canvas.fill(Shape.ring(x, y, radius - 0.6, 1.3), ramp[4]);
            canvas.fill(Shape.circle(x - radius * 0.35, y - radius * 0.35, 1), Palette.WHITE);
        }
    }

    private static void leaves(Canvas canvas, double time)
    {
        for (int i = 0; i < 9; i++)
        {
            double angle = Math.PI * (i + 0.5) / 9, reach = (0.5 + 0.45 * time) * (0.6 + 0.4 * Noise.at(87, i));
            double x = canvas.width / 2.0 - Math.Cos(angle) * canvas.width * 0.46 * reach, y = canvas.height - 5 - Math.Sin(angle) * canvas.height * 0.75 * reach;
            canvas.fill(Shape.blob(x - 5, y, x, y - 3.2, x + 5, y, x, y + 3.2).turn(i * 47 + time * 90, x, y), Palette.leaf[i % 2 == 0 ? 3 : 2], 1 - 0.4 * time);
        }
    }

    private static void magicCircle(Canvas canvas, double turn, double size, Ramp ramp)
    {
        halo(canvas, size, ramp);
        double x = canvas.width / 2.0, y = canvas.height / 2.0, flat = y / x;
        for (int i = 0; i < 6; i++)
        {
            double from = (i * 60 + turn) * Math.PI / 180, to = (i * 60 + 120 + turn) * Math.PI / 180, reach = x * size * 0.72;
            canvas.fill(Shape.stroke(1.8, 1.8, x + Math.Cos(from) * reach, y + Math.Sin(from) * reach * flat, x + Math.Cos(to) * reach, y + Math.Sin(to) * reach * flat), ramp[4]);
        }
    }

    private static void standingSword(Canvas canvas) => canvas.layer(blade =>
    {
        blade.body(Shape.polygon(19, 2, 32, 18, 30, 92, 8, 92, 6, 18), Palette.stone, 9, 0.5);
        blade.fill(Shape.stroke(2.4, 2.4, 19, 14, 19, 90), Palette.stone[2]);
    }, Palette.PLUM);

    private static void marks(Gallery gallery)
    {
        each(gallery, 67, (canvas, _) =>
        {
            Shape text = banner("LEVEL UP", 59, 7, 19);
            canvas.fill(text.grow(2.5), Palette.PLUM);
            canvas.body(text, gold, 2, 0.5);
        });
        each(gallery, 142, (canvas, frame) =>
        {
            letterZ(canvas, 4, 12 - frame * 2, 12);
            letterZ(canvas, 20, 3 + frame * 2, 16);
        });
        each(gallery, 143, (canvas, frame) =>
        {
            canvas.fill(Shape.ellipse(30, 20, 26, 9).minus(Shape.ellipse(30, 20, 24, 7.5)), gold[2], 0.6);
            for (int i = 0; i < 3; i++)
            {
                double angle = (i * 120 + frame * 40) * Math.PI / 180, x = 30 + Math.Cos(angle) * 23, y = 20 + Math.Sin(angle) * 9;
                canvas.layer(star => star.body(Shape.star(x, y, 7, 3.2, 5), gold, 2, 0.6), Palette.PLUM);
            }
        });
        each(gallery, 139, (canvas, frame) =>
        {
            canvas.glow(23, 25, 22, 22, gold[2], 0.3 + 0.1 * frame);
            Symbols.stamp(canvas, Symbols.laurel, 7, 9 - frame, 32);
        });
        foreach ((int id, Ramp ramp) in new[] { (150, ice), (151, fire) })
        {
            each(gallery, id, (canvas, frame) => weaponGlow(canvas, frame, ramp));
        }
        each(gallery, 111, (canvas, frame) =>
        {
            double size = 1.45 - 0.1 * frame;
            Shape sight = Shape.ring(32, 30, 17 * size, 3);
            for (int i = 0; i < 4; i++)
            {
                sight = sight.and(Shape.stroke(3, 3, 32, 30 - 20 * size, 32, 30 - 12 * size).turn(i * 90 + frame * 8, 32, 30));
            }
            canvas.fill(sight, blood[2]);
            canvas.outline(Palette.PLUM);
        });
        each(gallery, 112, (canvas, frame) => canvas.layer(arrowHead =>
            arrowHead.body(Shape.polygon(12, 2 + frame, 44, 2 + frame, 28, 22 + frame), Palette.red, 5, 0.3), Palette.PLUM));
        each(gallery, 140, (canvas, frame) =>
        {
            foreach (double x in new[] { 9.0, 23.0 })
            {
                canvas.layer(tooth => tooth.body(Shape.polygon(x - 4, 8 + frame * 2, x + 4, 8 + frame * 2, x, 26 + frame * 3), smoke, 3, 1.4), blood[1]);
                canvas.fill(Shape.circle(x, 31 + frame * 3, 2.2), blood[2]);
            }
        });
        each(gallery, 16, ghost);
        foreach ((int id, Action<Canvas> symbol, Ramp ramp) in new (int, Action<Canvas>, Ramp)[]
        {
            (146, Symbols.swords, fire), (147, Symbols.shield, gold), (148, Symbols.heart, blood), (149, Symbols.coin, gold),
        })
        {
            each(gallery, id, (canvas, frame) =>
            {
                double side = Math.Min(canvas.width, canvas.height) - 6;
                canvas.glow(canvas.width / 2.0, canvas.height / 2.0, canvas.width / 2.0, canvas.height / 2.0, ramp[3], 0.3 + 0.2 * frame, 3);
                Symbols.stamp(canvas, symbol, (canvas.width - side) / 2, 3, side);
            });
        }
        each(gallery, 38, (canvas, frame) => canvas.fill(Shape.stroke(1, 6 - frame * 1.5, 9, 3 + frame * 2, 9, 19), gold[3], 1 - 0.3 * frame));
        each(gallery, 94, (canvas, frame) =>
        {
            if (frame == 0)
            {
                canvas.fill(Shape.stroke(1, 6, 30, 1, 30, 23), light[4]);
                canvas.fill(Shape.stroke(1, 3, 30, 4, 30, 23), light[5]);
            }
            else
            {
                halo(canvas, 0.9, light);
            }
        });
        foreach ((int id, Ramp ramp) in new[] { (128, fire), (129, ice), (130, poison), (131, violet) })
        {
            each(gallery, id, (canvas, frame) =>
            {
                for (int i = 0; i < 6; i++)
                {
                    double x = 10 + Noise.at(id, i) * (canvas.width - 20), y = canvas.height * (0.95 - (frame / 4.0 + Noise.at(id + 5, i)) % 1 * 0.85);
                    canvas.glow(x, y, 7, 7, ramp[2], 0.4, 2);
                    canvas.fill(Shape.star(x, y, 5, 1.8, 4), ramp[4]);
                }
            });
        }
    }

    private static Shape banner(string words, double middle, double y, double height) =>
        Lettering.line(words, middle - Lettering.width(words) * height / 200, y, height);

    private static void letterZ(Canvas canvas, double x, double y, double size) => canvas.layer(letter =>
        letter.fill(Shape.stroke(3, 3, x, y, x + size * 0.7, y, x, y + size * 0.8, x + size * 0.7, y + size * 0.8), light[5]), Palette.SKY_DUSK);

    private static void weaponGlow(Canvas canvas, int frame, Ramp ramp)
    {
        canvas.glow(30, 30, 20 + frame, 20 + frame, ramp[3], 0.3, 3);
        for (int i = 0; i < 5; i++)
        {
            double angle = (i * 72 + frame * 18) * Math.PI / 180, far = 11 + 8 * Noise.at(121, i);
            canvas.fill(Shape.star(30 + Math.Cos(angle) * far, 30 + Math.Sin(angle) * far, 5.5 - (i + frame) % 3, 1.6, 4), ramp[5]);
        }
    }

    private static void ghost(Canvas canvas, int frame)
    {
        double sway = Math.Sin(frame * Math.PI / 4) * 4;
        canvas.fill(Shape.blob(23, 3, 36, 9, 38, 26, 32 + sway, 46, 23 + sway * 1.6, 61, 16 + sway, 46, 8, 26, 10, 9), light[4], 0.8);
        canvas.fill(Shape.blob(21, 5, 30, 9, 31, 24, 22, 36, 12, 24, 13, 9), Palette.WHITE, 0.8);
        canvas.fill(Shape.ellipse(17, 17, 2.6, 3.6).and(Shape.ellipse(28, 17, 2.6, 3.6)).and(Shape.ellipse(22.5, 27, 3, 4.6)), Palette.SKY_DUSK);
    }

    private static void weather(Gallery gallery)
    {
        gallery.add("/efleaf", (canvas, turn) => canvas.layer(leaf =>
        {
            double tilt = new[] { 0.0, 35, 80, 140 }[turn];
            leaf.aim(tilt);
            leaf.body(Shape.blob(5, 10, 14, 5, 27, 9, 15, 15), turn % 2 == 0 ? Palette.leaf : Palette.brass, 4, 0.4);
            leaf.fill(Shape.stroke(1, 1, 3, 11, 24, 9.5), Palette.leaf[1]);
        }, Palette.leaf[0]));
        gallery.add("/efsnow", (canvas, size) =>
        {
            double reach = 1.5 + size * 0.95;
            canvas.glow(7, 7, reach + 1, reach + 1, Palette.WHITE, 0.4, 2);
            canvas.fill(Shape.circle(7, 7, reach * 0.7), Palette.WHITE);
        });
        gallery.add("/efhoa", (canvas, frame) =>
        {
            double size = frame < 2 ? 1 : 0.6;
            canvas.aim(frame % 2 * 70);
            canvas.fill(Shape.blob(10 - 8 * size, 10, 10, 10 - 6 * size, 10 + 8 * size, 8, 10 + 6 * size, 11, 10, 10 + 6 * size), Palette.lotus[2]);
            canvas.fill(Shape.blob(10 - 6 * size, 9, 10, 10 - 5 * size, 10 + 6 * size, 8, 10, 10 + 2 * size), Palette.lotus[3]);
        });
    }
}
