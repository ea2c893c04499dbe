using Vardeen.Art.Core;
using Vardeen.Art.World;

namespace Vardeen.Art.Creatures;

/// <summary>Things that stand still and are fought over. They are drawn from the upper left corner of their cell.</summary>
public static class Strongholds
{
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    private static void stones(Canvas canvas, Shape shape, double light, double dark)
    {
        canvas.fill(shape.grow(1), Palette.limestone[0]);
        canvas.paint(shape, (x, y) =>
        {
            int row = y / 10, column = (x + row % 2 * 10) / 20, inX = (x + row % 2 * 10) % 20, inY = y % 10;
            var tone = x < light ? 4 : x < dark ? 3 : 2;
            return Palette.limestone[inY == 9 || inX == 19 ? 1 : inY == 0 || inX == 0 ? tone + 1 : Noise.at(431, column, row) < 0.3 ? tone - 1 : tone];
        });
    }

    private static void battlements(Canvas canvas, int left, int top, int width, int count)
    {
        var pitch = width / count;
        for (var i = 0; i < count; i++)
        {
            canvas.rect(left + i * pitch, top, pitch - 4, 14, Palette.limestone[0]);
            canvas.rect(left + i * pitch + 1, top + 1, pitch - 6, 13, Palette.limestone[i < count / 2 ? 4 : 3]);
            canvas.rect(left + i * pitch + 1, top + 1, pitch - 6, 2, Palette.limestone[5]);
        }
    }

    private static void pennant(Canvas canvas, int x, int y, int high, Ramp cloth, double wave = 1)
    {
        Joinery.post(canvas, x - 1, y, high, Palette.bamboo, 3);
        layer(canvas, flag =>
        {
            flag.body(Shape.blob(x + 3, y + 1, x + 12, y + 1 + wave, x + 22, y + 3 - wave, x + 17, y + 8, x + 23, y + 14 - wave, x + 12, y + 14 + wave, x + 3, y + 14), cloth, 5, 0.2);
            flag.fill(Shape.circle(x + 11, y + 7.5, 3), Palette.fire[4]);
        });
    }

    /// <summary>A dragon gate in a wall, shut with iron-bound doors.</summary>
    public static void gate(Canvas canvas)
    {
        int x = canvas.width / 2, ground = canvas.height - 9;
        canvas.fill(Shape.ellipse(x, ground + 2, x - 4, 6), Palette.PLUM, 0.3);
        stones(canvas, Shape.polygon(16, 84, x * 2 - 16, 84, x * 2 - 10, ground, 10, ground), x * 0.7, x * 1.5);
        battlements(canvas, 12, 72, x * 2 - 24, 10);
        foreach (var side in new[] { -1, 1 })
        {
            var tower = x + side * (x - 28);
            stones(canvas, Shape.polygon(tower - 18, 62, tower + 18, 62, tower + 21, ground, tower - 21, ground), tower - 6, tower + 8);
            battlements(canvas, tower - 21, 52, 42, 3);
            Joinery.window(canvas, tower - 6, 84, 12, 14);
            pennant(canvas, tower, 14, 38, Palette.red, side);
        }

        var arch = Shape.circle(x, 122, 34).and(Shape.box(x - 34, 122, 68, ground - 122));
        canvas.fill(arch.grow(7), Palette.limestone[0]);
        canvas.fill(arch.grow(6), Palette.limestone[4]);
        canvas.fill(arch.grow(6).minus(arch.grow(4).move(1, 1)), Palette.limestone[5]);
        canvas.fill(arch.grow(1), Palette.timber[0]);
        canvas.paint(arch, (px, py) =>
        {
            var at = Math.Abs(px - x) % 11;
            return px == x || px == x - 1 ? Palette.timber[0] : Palette.deck[at == 0 ? 1 : at == 1 ? 4 : px < x ? 3 : 2];
        });
        foreach (var y in new[] { 120, 152 })
        {
            var band = Shape.box(x - 34, y, 68, 7).within(arch);
            canvas.fill(band.grow(1).within(arch), Palette.stone[0]);
            canvas.fill(band, Palette.stone[2]);
            for (var i = 0; i < 7; i++)
            {
                canvas.fill(Shape.circle(x - 29 + i * 9.6, y + 3.5, 2), Palette.stone[4]);
            }
        }

        foreach (var side in new[] { -1, 1 })
        {
            layer(canvas, knob => knob.body(Shape.circle(x + side * 10, 141, 5).and(Shape.ring(x + side * 10, 148, 4.5, 2)), Coats.gold, 3, 0.3));
        }

        Joinery.post(canvas, x - 44, 50, 26, Palette.red, 7);
        Joinery.post(canvas, x + 37, 50, 26, Palette.red, 7);
        canvas.rect(x - 36, 52, 72, 22, Palette.timber[0]);
        canvas.rect(x - 35, 53, 70, 20, Palette.red[1]);
        canvas.fill(Shape.star(x, 64, 9, 5, 8), Palette.bamboo[3]);
        Roofs.hip(canvas, x, 20, 38, 54, 62, Palette.roof, 13);
        layer(canvas, pearl => pearl.body(Shape.star(x, 14, 13, 8, 10), Coats.gold, 5, 0));
        layer(canvas, pearl => pearl.body(Shape.circle(x, 14, 6.5), Palette.red, 6, 0.5));
    }

    /// <summary>A wheeled tower with a ram: four cells of rolling, and two in which it stands.</summary>
    public static void siegeTower(Canvas canvas, int cell)
    {
        var rolls = cell < 4;
        double wave = cell is 1 or 3 or 5 ? 2 : -2, jolt = cell is 1 or 3 ? -1 : 0;
        canvas.fill(Shape.ellipse(0, -2, 42, 6), Palette.PLUM, 0.3);
        canvas.part(0, jolt, 0, 1, () =>
        {
            layer(canvas, pole => pole.fill(Shape.stroke(3, 2.4, 8, -112, 8, -140), Palette.bamboo[2]));
            layer(canvas, flag =>
            {
                flag.body(Shape.blob(9, -140, 18, -139 + wave, 29, -138 - wave, 24, -131, 30, -124 - wave, 18, -125 + wave, 9, -124), Palette.red, 5, 0.2);
                flag.fill(Shape.star(17, -132, 5, 2.2, 5), Palette.fire[4]);
            });
            layer(canvas, tower =>
            {
                Shape frame = Shape.polygon(-26, -100, 28, -100, 35, -14, -35, -14);
                tower.paint(frame, (px, py) =>
                {
                    int at = py % 9, knot = (int)(Noise.at(433, px / 23, py / 9) * 8);
                    return Palette.deck[at == 8 ? 0 : at == 0 ? 4 : knot == 0 ? 1 : px < canvas.width * 0.55 ? 3 : 2];
                });
                foreach (var y in new[] { -98.0, -72, -44, -17 })
                {
                    var half = 28 + (y + 100) * 0.09;
                    tower.body(Shape.box(-half - 1, y - 3, half * 2 + 2, 7, 1), Palette.timber, 3, 0.6);
                }

                foreach (var side in new[] { -1, 1 })
                {
                    tower.body(Shape.stroke(7, 7, side * 25 + 1, -98, side * 32, -15), Palette.timber, 3, side < 0 ? 0.8 : 0.2);
                }

                foreach ((var x, var y) in new[] { (-11.0, -58.0), (11, -58), (-11, -86), (11, -86) })
                {
                    tower.fill(Shape.box(x - 5, y - 6, 10, 11, 3), Palette.timber[0]);
                    tower.fill(Shape.box(x - 3, y - 2, 6, 6, 2), Palette.fire[3]);
                }
            });
            foreach ((var x, var hide) in new[] { (-17.0, Coats.red), (1, Coats.gold), (18, Coats.red) })
            {
                layer(canvas, shield =>
                {
                    shield.body(Shape.circle(x, -30, 8.6), hide, 6, 0.1);
                    shield.body(Shape.circle(x, -30, 3), Coats.grey, 2, 0.6);
                });
            }

            layer(canvas, crown =>
            {
                for (var i = 0; i < 4; i++)
                {
                    crown.body(Shape.polygon(-31 + i * 16.5, -99, -31 + i * 16.5, -112, -25 + i * 16.5, -118, -19 + i * 16.5, -112, -19 + i * 16.5, -99), Palette.deck, 4, 0.4);
                }

                crown.body(Shape.box(-33, -106, 67, 5, 1), Palette.timber, 3, 0.8);
            });
            double thrust = cell == 4 ? -8 : cell == 5 ? -4 : 0;
            layer(canvas, ram =>
            {
                ram.body(Shape.stroke(11, 11, -20, -20, -40 + thrust, -20), Palette.deck, 5, 0.4);
                ram.body(Shape.polygon(-38 + thrust, -28, -46 + thrust, -27, -54 + thrust, -20, -46 + thrust, -13, -38 + thrust, -12), Coats.grey, 5, 0.4);
            });
        });
        foreach (var x in new[] { -24.0, 0, 24 })
        {
            canvas.part(x, -11, rolls ? cell * 15 : 0, 1, () => layer(canvas, wheel =>
            {
                wheel.body(Shape.circle(0, 0, 10.5), Palette.deck, 4, 0.2);
                for (var i = 0; i < 3; i++)
                {
                    double angle = i * Math.PI / 3, dx = Math.Cos(angle) * 8, dy = Math.Sin(angle) * 8;
                    wheel.fill(Shape.stroke(1.8, 1.8, -dx, -dy, dx, dy), Palette.deck[1]);
                }

                wheel.body(Shape.circle(0, 0, 3.4), Coats.grey, 2, 0.5);
            }));
        }
    }

    /// <summary>A chest of spoils.</summary>
    public static void box(Canvas canvas)
    {
        double x = canvas.width / 2.0, y = canvas.height - 5;
        canvas.fill(Shape.ellipse(x, y - 1, 27, 5), Palette.PLUM, 0.3);
        canvas.part(x, y, 0, 1, () =>
        {
            layer(canvas, chest =>
            {
                chest.body(Shape.box(-24, -25, 48, 24, 2.5), Palette.red, 8, -0.1);
                foreach (var i in new[] { -20, 12 })
                {
                    chest.body(Shape.box(i, -25, 8, 24, 1), Coats.gold, 3, 0.1);
                }

                chest.body(Shape.box(-24, -5, 48, 4, 1), Coats.gold, 2, 0);
            });
            layer(canvas, lid =>
            {
                Shape dome = Shape.blob(-25, -24, -25, -34, -19, -42, 0, -45, 19, -42, 25, -34, 25, -24);
                lid.body(dome, Palette.red, 11, 0.2);
                foreach (var i in new[] { -20, 12 })
                {
                    lid.body(Shape.box(i, -46, 8, 23).within(dome), Coats.gold, 4, 0.3);
                }

                lid.body(Shape.box(-25, -28, 50, 5, 1), Coats.gold, 2, 0.3);
            });
            layer(canvas, catchPlate =>
            {
                catchPlate.body(Shape.blob(-7, -33, 7, -33, 7, -20, 0, -15, -7, -20), Coats.gold, 5, 0.5);
                catchPlate.fill(Shape.circle(0, -26, 2.4).and(Shape.polygon(-1.2, -26, 1.2, -26, 2, -19.5, -2, -19.5)), Palette.PLUM);
            });
            canvas.fill(Shape.star(-14, -39, 5, 1.2, 4).and(Shape.star(17, -12, 3.6, 1, 4)), Palette.WHITE);
        });
    }

    /// <summary>A bronze burner, whose smoke and fire are effects.</summary>
    public static void censer(Canvas canvas)
    {
        double x = canvas.width / 2.0, y = canvas.height - 5;
        canvas.fill(Shape.ellipse(x, y - 1, 23, 5), Palette.PLUM, 0.3);
        canvas.part(x, y, 0, 1, () =>
        {
            foreach (var i in new[] { -4, 0, 4 })
            {
                canvas.fill(Shape.stroke(1.8, 1.8, i, -30, i * 1.4, -43), Palette.red[2]);
                canvas.fill(Shape.circle(i * 1.4, -44, 1.6), Palette.fire[4]);
            }

            foreach (var i in new[] { 0, -13, 13 })
            {
                layer(canvas, leg => leg.body(Shape.curve(7, 4.5, i * 0.9, -12, i * 1.2, -6, i * 1.1, -2), Coats.gold, 3, i == 0 ? -0.8 : -0.2));
            }

            foreach (var side in new[] { -1, 1 })
            {
                layer(canvas, handle => handle.body(Shape.ring(side * 19, -26, 5, 3), Coats.gold, 2, -0.1));
            }

            layer(canvas, bowl =>
            {
                Shape belly = Shape.blob(-18, -30, 18, -30, 21, -20, 13, -9, -13, -9, -21, -20);
                bowl.body(belly, Coats.gold, 12, -0.5);
                bowl.body(Shape.ring(0, -20, 5.5, 2.4), Coats.gold, 2, 0.8);
            });
            layer(canvas, rim => rim.body(Shape.box(-20, -33, 40, 5, 2), Coats.gold, 3, 0.3));
        });
    }
}
