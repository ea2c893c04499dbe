using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Houses, halls, gates and towers.</summary>
public static class Buildings
{
    public static Decoration house(string name, int width, int height, Ramp roof, bool shop) => new(name, width, height, width / 24 - 1, 2, canvas =>
    {
        int x = width, high = height * 2, ground = high - 8, left = 24, wide = width * 2 - 48, eave = (int)(high * 0.56);
        Foliage.shadow(canvas, x + 4, high - 2, width - 12);
        Joinery.plinth(canvas, left - 6, ground - 8, wide + 12, 9);
        Joinery.wall(canvas, left, eave - 8, wide, ground - eave, Palette.sand);
        int door = ground - 50;
        Joinery.door(canvas, x - 15, door, 30, 42, shop ? Palette.red : Palette.timber);
        foreach (int side in new[] { -1, 1 })
        {
            int middle = x + side * (wide / 4 + 8);
            Joinery.window(canvas, middle - 10, door + 8, 20, 18);
            Joinery.post(canvas, x + side * (wide / 2 - 3) - 3, eave - 8, ground - eave, Palette.timber);
            Joinery.post(canvas, x + side * 26 - 3, eave - 8, ground - eave, Palette.timber);
        }
        canvas.rect(x - 18, ground + 1, 36, 4, Palette.limestone[0]);
        canvas.rect(x - 17, ground + 1, 34, 3, Palette.limestone[4]);
        Roofs.hip(canvas, x, high * 0.12, width * 0.58, eave, width - 6, roof, 11);
        if (shop)
        {
            canvas.rect(x - 20, eave - 4, 40, 13, Palette.timber[0]);
            canvas.rect(x - 19, eave - 3, 38, 11, Palette.bamboo[2]);
            canvas.rect(x - 17, eave - 1, 34, 7, Palette.red[1]);
            canvas.pattern(x - 12, eave, ["a.aa.a..a.a.aa.aa.a.a..", ".aa.aa.aaa.a.aa.a.aa.aa", "a.a.a..a.a.aa.a.a.a..a.", "a..a.a.a.a.a..a.a.aa.a."], ('a', Palette.fire[4]));
            Joinery.lantern(canvas, x - 34, eave + 11, 8, Palette.red);
            Joinery.lantern(canvas, x + 34, eave + 11, 8, Palette.red);
        }
    });

    public static Decoration hut(string name, int width, int height, bool stilts) => new(name, width, height, width / 24 - 1, 2, canvas =>
    {
        int x = width, high = height * 2, ground = high - 7, floor = stilts ? ground - 24 : ground, left = 26, wide = width * 2 - 52, eave = (int)(high * (stilts ? 0.5 : 0.56));
        Foliage.shadow(canvas, x + 4, high - 2, width - 14);
        if (stilts)
        {
            canvas.rect(left + 4, floor, wide - 8, 16, Palette.timber[0]);
            for (int i = 0; i < 5; i++)
            {
                Joinery.post(canvas, left + 2 + i * (wide - 10) / 4, floor, ground - floor, Palette.timber);
            }
        }
        Joinery.boards(canvas, left, eave - 8, wide, floor - eave + 8);
        Joinery.door(canvas, x - 13, floor - 38, 26, 38, Palette.deck);
        Joinery.window(canvas, left + 10, floor - 32, 16, 14);
        Joinery.window(canvas, left + wide - 26, floor - 32, 16, 14);
        if (stilts)
        {
            canvas.rect(left - 8, floor, wide + 16, 5, Palette.deck[0]);
            canvas.rect(left - 7, floor, wide + 14, 4, Palette.deck[3]);
            canvas.rect(left - 7, floor, wide + 14, 1, Palette.deck[4]);
            for (int i = 0; i < 4; i++)
            {
                canvas.rect(x - 14, floor + 5 + i * 5, 28, 5, Palette.deck[0]);
                canvas.rect(x - 13, floor + 5 + i * 5, 26, 3, Palette.deck[4]);
            }
        }
        Roofs.thatch(canvas, x, high * 0.1, width * 0.5, eave, width - 8);
    });

    /// <summary>The village's communal hall: wide, low and with the longest eaves.</summary>
    public static Decoration hall() => new("communal hall", 168, 116, 6, 2, canvas =>
    {
        const int x = 168, ground = 222, eave = 138;
        Foliage.shadow(canvas, x + 4, 230, 150);
        Joinery.plinth(canvas, 26, ground - 14, 284, 15);
        Joinery.boards(canvas, 36, eave - 8, 264, ground - eave - 6);
        for (int i = 0; i < 5; i++)
        {
            Joinery.door(canvas, 52 + i * 49, ground - 58, 36, 44, Palette.red);
        }
        for (int i = 0; i < 6; i++)
        {
            Joinery.post(canvas, 40 + i * 49, eave - 8, ground - eave - 5, Palette.red, 7);
        }
        for (int i = 0; i < 3; i++)
        {
            canvas.rect(x - 30, ground - 12 + i * 5, 60, 5, Palette.limestone[0]);
            canvas.rect(x - 29, ground - 12 + i * 5, 58, 4, Palette.limestone[5 - i]);
        }
        Roofs.hip(canvas, x, 30, 92, eave, 158, Palette.roof, 22);
        foreach (int side in new[] { -1, 1 })
        {
            dragon(canvas, x + side * 58, 20, side);
            Joinery.lantern(canvas, x + side * 74, eave + 14, 9, Palette.red);
        }
        canvas.fill(Shape.circle(x, 15, 9), Palette.red[0]);
        canvas.body(Shape.circle(x, 15, 8), Palette.fire, 5, 0.5);
        canvas.fill(Shape.star(x, 15, 14, 8, 8).minus(Shape.circle(x, 15, 9)), Palette.bamboo[3]);
    });

    /// <summary>A ridge dragon that faces the middle.</summary>
    private static void dragon(Canvas canvas, double x, double y, int side)
    {
        Shape body = Shape.curve(7, 3, x - side * 20, y - 4, x - side * 10, y + 5, x, y - 3, x + side * 12, y + 5, x + side * 24, y - 6);
        canvas.fill(body.grow(1), Palette.leaf[0]);
        canvas.fill(body, Palette.jade[2]);
        canvas.fill(body.move(-0.5, -1.6).within(body), Palette.jade[3]);
        canvas.fill(Shape.circle(x - side * 21, y - 6, 5), Palette.leaf[0]);
        canvas.fill(Shape.circle(x - side * 21, y - 6, 4), Palette.jade[3]);
        canvas.fill(Shape.stroke(2, 1, x - side * 18, y - 9, x - side * 12, y - 14), Palette.bamboo[3]);
        canvas.rect((int)(x - side * 22), (int)y - 8, 2, 2, Palette.fire[4]);
    }

    public static Decoration pagoda(int tiers, int width, int height) => new("pagoda", width, height, 2, 1, canvas =>
    {
        int x = width, high = height * 2, ground = high - 8;
        Foliage.shadow(canvas, x + 4, high - 1, width - 12);
        Joinery.plinth(canvas, x - width + 18, ground - 9, width * 2 - 36, 10);
        int storey = (ground - 34) / tiers;
        for (int i = 0; i < tiers; i++)
        {
            int bottom = ground - 9 - i * storey, half = (int)((width - 26) * (1 - i * 0.17)), top = bottom - storey;
            Joinery.wall(canvas, x - half, top + 10, half * 2, storey - 10, Palette.sand);
            Joinery.post(canvas, x - half, top + 10, storey - 10, Palette.red, 5);
            Joinery.post(canvas, x + half - 5, top + 10, storey - 10, Palette.red, 5);
            if (i == 0)
            {
                Joinery.door(canvas, x - 11, bottom - 27, 22, 27, Palette.red);
            }
            else
            {
                Joinery.window(canvas, x - 7, bottom - 19, 14, 10);
            }
            Roofs.hip(canvas, x, top - 4, half * 0.62, top + 17, half + 17 - i, Palette.roof, 8);
        }
        double spire = ground - 9 - tiers * storey - 6;
        canvas.fill(Shape.stroke(8, 2, x, spire, x, spire - 20).grow(1), Palette.bamboo[0]);
        canvas.fill(Shape.stroke(8, 2, x, spire, x, spire - 20), Palette.bamboo[3]);
        canvas.fill(Shape.circle(x, spire - 7, 5), Palette.bamboo[2]);
        canvas.rect(x - 3, (int)spire - 10, 2, 3, Palette.WHITE);
    });

    public static Decoration pavilion() => new("pavilion", 88, 84, 3, 1, canvas =>
    {
        const int x = 88, ground = 158, eave = 84;
        Foliage.shadow(canvas, x + 4, 166, 74);
        Joinery.plinth(canvas, 22, ground - 12, 132, 13);
        canvas.rect(32, eave, 112, ground - 12 - eave, Palette.timber[0], 0.45);
        canvas.fill(Shape.box(x - 20, ground - 34, 40, 6, 2).grow(1), Palette.timber[0]);
        canvas.fill(Shape.box(x - 20, ground - 34, 40, 6, 2), Palette.deck[4]);
        canvas.rect(x - 4, ground - 28, 8, 16, Palette.deck[2]);
        foreach (int left in new[] { 28, 62, 107, 141 })
        {
            Joinery.post(canvas, left, eave - 6, ground - eave - 5, Palette.red, 7);
        }
        foreach (int left in new[] { 36, 115 })
        {
            canvas.rect(left, ground - 30, 26, 4, Palette.red[1]);
            canvas.rect(left, ground - 30, 26, 1, Palette.red[3]);
            for (int i = 2; i < 26; i += 5)
            {
                canvas.rect(left + i, ground - 26, 2, 13, Palette.red[2]);
            }
        }
        Roofs.hip(canvas, x, 34, 26, eave, 82, Palette.roof, 17);
        canvas.fill(Shape.circle(x, 24, 8), Palette.bamboo[0]);
        canvas.body(Shape.circle(x, 24, 7), Palette.bamboo, 4, 0.3);
        Joinery.lantern(canvas, x, eave + 12, 8, Palette.red);
    });

    /// <summary>The village gate: a middle arch to walk through, and a low one to each side.</summary>
    public static Decoration gate() => new("village gate", 128, 108, 5, 1, canvas =>
    {
        const int x = 128, ground = 210;
        foreach (int side in new[] { -1, 1 })
        {
            int near = x + side * 66;
            Foliage.shadow(canvas, near, 216, 44);
            Shape wing = Shape.box(near - 38, 122, 76, ground - 122);
            canvas.fill(wing.grow(1), Palette.timber[0]);
            canvas.fill(wing, Palette.sand[2]);
            canvas.rect(near - 38, 122, 50, ground - 122, Palette.sand[3]);
            int inner = x + side * 36 - 7;
            Shape arch = Shape.circle(near + side * 6, 164, 13).and(Shape.box(near + side * 6 - 13, 164, 26, ground - 164));
            canvas.fill(arch.grow(3), Palette.limestone[2]);
            canvas.fill(arch, Palette.timber[1]);
            canvas.fill(arch.move(3, 3).within(arch), Palette.timber[0]);
            Joinery.plinth(canvas, near - 38, ground - 12, 76, 12);
            canvas.rect(inner - 2, 84, 18, ground - 84, Palette.timber[0]);
            canvas.rect(inner - 1, 84, 16, ground - 84, Palette.limestone[4]);
            canvas.rect(inner - 1, 84, 3, ground - 84, Palette.limestone[5]);
            canvas.rect(inner + 11, 84, 4, ground - 84, Palette.limestone[2]);
            canvas.rect(inner + 3, 108, 8, 70, Palette.red[1]);
            for (int i = 0; i < 5; i++)
            {
                canvas.pattern(inner + 4, 113 + i * 13, ["aaaaaa", "..aa..", "aaaaaa", ".a..a.", "a.aa.a", "..aa.."], ('a', Palette.fire[4]));
            }
            Roofs.hip(canvas, near, 100, 30, 126, 50, Palette.roof, 10);
        }
        canvas.rect(x - 46, 72, 92, 36, Palette.timber[0]);
        canvas.rect(x - 45, 72, 90, 35, Palette.sand[3]);
        canvas.rect(x - 45, 104, 90, 3, Palette.sand[1]);
        canvas.fill(Shape.box(x - 28, 80, 56, 20, 2).grow(1), Palette.bamboo[0]);
        canvas.fill(Shape.box(x - 28, 80, 56, 20, 2), Palette.bamboo[2]);
        canvas.rect(x - 25, 83, 50, 14, Palette.red[1]);
        for (int i = 0; i < 3; i++)
        {
            canvas.pattern(x - 21 + i * 16, 86, ["..aa..aa", "aaaaaaaa", "..aa.a.a", ".aaaaaa.", "a.aa..aa", ".aa.aaa.", "a..a...a"], ('a', Palette.fire[4]));
        }
        Roofs.hip(canvas, x, 32, 38, 74, 70, Palette.roof, 14);
        Joinery.lantern(canvas, x - 24, 122, 8, Palette.red);
        Joinery.lantern(canvas, x + 24, 122, 8, Palette.red);
    })
    { gap = 3 };

    public static Decoration shrine() => new("shrine", 52, 60, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 54, 116, 40);
        Joinery.plinth(canvas, 22, 92, 60, 20);
        Joinery.wall(canvas, 28, 46, 48, 45, new Ramp(Palette.red[0], Palette.red[1], Palette.red[1], Palette.red[2], Palette.red[3]));
        canvas.fill(Shape.box(38, 58, 28, 33, 3), Palette.timber[0]);
        canvas.glow(52, 78, 16, 14, Palette.fire[3], 0.7, 3);
        canvas.fill(Shape.ellipse(52, 84, 6, 7), Palette.bamboo[3]);
        canvas.fill(Shape.circle(52, 74, 4), Palette.CREAM);
        canvas.rect(44, 85, 2, 6, Palette.red[3]);
        canvas.rect(59, 85, 2, 6, Palette.red[3]);
        Roofs.hip(canvas, 52, 20, 22, 50, 46, Palette.roof, 12);
        canvas.fill(Shape.ellipse(52, 97, 9, 5), Palette.bamboo[0]);
        canvas.body(Shape.ellipse(52, 97, 8, 4), Palette.bamboo, 3);
        foreach (int x in new[] { 48, 52, 56 })
        {
            canvas.rect(x, 86, 1, 8, Palette.red[2]);
            canvas.rect(x, 85, 1, 1, Palette.fire[4]);
        }
    });

    public static Decoration tower() => new("citadel tower", 84, 116, 3, 1, canvas =>
    {
        Foliage.shadow(canvas, 88, 228, 72);
        Shape body = Shape.polygon(26, 100, 142, 100, 152, 224, 16, 224);
        canvas.fill(body.grow(1), Palette.limestone[0]);
        canvas.paint(body, (x, y) =>
        {
            int row = y / 11, column = (x + row % 2 * 11) / 22, inX = (x + row % 2 * 11) % 22, inY = y % 11;
            int tone = x < 60 ? 4 : x < 116 ? 3 : 2;
            return Palette.limestone[inY == 10 || inX == 21 ? 1 : inY == 0 || inX == 0 ? tone + 1 : Noise.at(411, column, row) < 0.3 ? tone - 1 : tone];
        });
        Joinery.door(canvas, 70, 184, 28, 40, Palette.deck);
        Joinery.window(canvas, 76, 136, 16, 14);
        for (int i = 0; i < 6; i++)
        {
            canvas.rect(20 + i * 22, 84, 17, 20, Palette.limestone[0]);
            canvas.rect(21 + i * 22, 85, 15, 18, Palette.limestone[4 - i / 3]);
            canvas.rect(21 + i * 22, 85, 15, 2, Palette.limestone[5]);
        }
        Joinery.post(canvas, 40, 62, 24, Palette.red);
        Joinery.post(canvas, 122, 62, 24, Palette.red);
        Roofs.hip(canvas, 84, 24, 28, 66, 66, Palette.roof, 14);
    });

    /// <summary>What is left of a house that was stormed: broken walls, beams and smoke.</summary>
    public static void ruin(Canvas canvas, int seed)
    {
        int width = canvas.width, high = canvas.height, ground = high - 6;
        Foliage.shadow(canvas, width / 2, high - 1, width * 0.47);
        int columns = width / 12;
        for (int i = 0; i < columns; i++)
        {
            double middle = Math.Abs(i + 0.5 - columns / 2.0) / columns * 2;
            int tall = (int)((0.16 + 0.34 * middle + 0.16 * Noise.at(seed, i)) * high), x = 6 + i * 12 * (width - 12) / (columns * 12);
            canvas.rect(x, ground - tall - 1, 13, tall + 1, Palette.timber[0]);
            canvas.rect(x + 1, ground - tall, 12, tall, Palette.sand[i * 3 / columns == 2 ? 0 : 1]);
            canvas.rect(x + 1, ground - tall, 12, 5, Palette.ash[2]);
            canvas.rect(x + 3, ground - tall / 2, 6, 1, Palette.ash[3]);
        }
        for (int i = 0; i < 5; i++)
        {
            double x = width * (0.22 + i * 0.14), lean = (Noise.at(seed + 1, i) - 0.5) * width * 0.4;
            Shape beam = Shape.stroke(7, 6, x, ground - 4, x + lean, ground - high * (0.3 + 0.25 * Noise.at(seed + 2, i)));
            canvas.fill(beam.grow(1), Palette.timber[0]);
            canvas.fill(beam, Palette.ash[i % 2 + 1]);
            canvas.fill(beam.move(-1.5, 0).within(beam), Palette.ash[4]);
        }
        for (int i = 0; i < width / 12; i++)
        {
            Rocks.boulder(canvas, 12 + i * 12, ground - 3 - 5 * Noise.at(seed + 3, i), 8, 6, i % 3 == 0 ? Palette.limestone : Palette.roof, seed + i);
        }
        for (int i = 0; i < 7; i++)
        {
            double t = i / 6.0;
            canvas.fill(Shape.circle(width * (0.5 + 0.12 * Math.Sin(i * 1.7)), high * (0.56 - 0.46 * t), high * (0.06 + 0.07 * t)), Palette.stone[2 + i / 3], 0.5 - 0.3 * t);
        }
        canvas.glow(width * 0.5, ground - 10, width * 0.14, 12, Palette.fire[3], 0.8, 3);
    }
}
