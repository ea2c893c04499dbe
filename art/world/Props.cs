using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Things that people leave about: lanterns, wells, stalls, jars, boats.</summary>
public static class Props
{
    public static Decoration stoneLantern() => new("stone lantern", 28, 44, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 30, 85, 20);
        Joinery.plinth(canvas, 14, 76, 28, 8);
        canvas.rect(22, 48, 12, 28, Palette.limestone[0]);
        canvas.rect(23, 48, 10, 28, Palette.limestone[3]);
        canvas.rect(23, 48, 3, 28, Palette.limestone[5]);
        canvas.rect(13, 42, 30, 7, Palette.limestone[0]);
        canvas.rect(14, 43, 28, 5, Palette.limestone[4]);
        canvas.rect(17, 26, 22, 16, Palette.limestone[0]);
        canvas.rect(18, 26, 20, 16, Palette.limestone[3]);
        canvas.rect(22, 29, 12, 11, Palette.fire[3]);
        canvas.rect(24, 31, 8, 8, Palette.fire[4]);
        canvas.rect(27, 29, 1, 11, Palette.limestone[1]);
        Shape roof = Shape.polygon(4, 26, 10, 24, 22, 12, 34, 12, 46, 24, 52, 26, 50, 29, 6, 29);
        canvas.fill(roof.grow(1), Palette.limestone[0]);
        canvas.body(roof, Palette.limestone, 7, 0.4);
        canvas.fill(Shape.circle(28, 8, 5), Palette.limestone[0]);
        canvas.body(Shape.circle(28, 8, 4), Palette.limestone, 3, 0.5);
        canvas.glow(28, 35, 15, 13, Palette.fire[4], 0.3, 3);
    });

    public static Decoration lanternPost() => new("lantern post", 36, 64, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 26, 125, 14);
        Joinery.post(canvas, 21, 16, 108, Palette.red);
        canvas.fill(Shape.curve(5, 3, 24, 16, 38, 11, 54, 17).grow(1), Palette.red[0]);
        canvas.fill(Shape.curve(5, 3, 24, 16, 38, 11, 54, 17), Palette.red[2]);
        canvas.rect(52, 18, 1, 8, Palette.timber[0]);
        Joinery.lantern(canvas, 52, 36, 11, Palette.red);
        canvas.fill(Shape.circle(24, 12, 5), Palette.bamboo[0]);
        canvas.body(Shape.circle(24, 12, 4), Palette.bamboo, 3, 0.4);
    });

    /// <summary>Coloured lanterns on a line between two poles, high enough to walk under.</summary>
    public static Decoration lanternLine() => new("string of lanterns", 128, 72, 5, 1, canvas =>
    {
        foreach (int x in new[] { 12, 238 })
        {
            Foliage.shadow(canvas, x + 4, 141, 14);
            Joinery.post(canvas, x, 16, 124, Palette.bamboo);
        }
        double sag(double x) => 20 + 24 * (1 - (x - 128) * (x - 128) / (113.0 * 113));
        for (int x = 15; x < 241; x++)
        {
            canvas.rect(x, (int)sag(x), 1, 2, Palette.timber[1]);
        }
        Ramp[] colours = [Palette.red, Palette.bamboo, Palette.lotus, Palette.jade, Palette.purple, Palette.bamboo, Palette.red];
        for (int i = 0; i < 7; i++)
        {
            double x = 35 + i * 31;
            Joinery.lantern(canvas, x, sag(x) + 15, 9, colours[i]);
        }
    })
    { gap = 5 };

    public static Decoration well() => new("well", 52, 64, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 56, 122, 44);
        Joinery.post(canvas, 20, 40, 60, Palette.timber);
        Joinery.post(canvas, 78, 40, 60, Palette.timber);
        canvas.rect(20, 58, 64, 5, Palette.timber[0]);
        canvas.rect(20, 59, 64, 3, Palette.timber[3]);
        canvas.rect(51, 62, 2, 22, Palette.straw[2]);
        Shape drum = Shape.box(16, 92, 72, 26, 8);
        canvas.fill(drum.grow(1), Palette.limestone[0]);
        canvas.paint(drum, (x, y) =>
        {
            int row = (y - 92) / 9, inX = (x + row * 9) % 18, inY = (y - 92) % 9;
            return Palette.limestone[inX == 0 || inY == 8 ? 1 : x < 40 ? 4 : x < 68 ? 3 : 2];
        });
        canvas.fill(Shape.ellipse(52, 92, 37, 13), Palette.limestone[0]);
        canvas.fill(Shape.ellipse(52, 91, 36, 12), Palette.limestone[5]);
        canvas.fill(Shape.ellipse(52, 92, 27, 8), Palette.limestone[1]);
        canvas.fill(Shape.ellipse(52, 94, 24, 6), Palette.pond[0]);
        canvas.rect(40, 94, 12, 1, Palette.pond[3]);
        canvas.fill(Shape.polygon(45, 78, 59, 78, 57, 92, 47, 92).grow(1), Palette.timber[0]);
        canvas.body(Shape.polygon(45, 78, 59, 78, 57, 92, 47, 92), Palette.deck, 4, 0.4);
        Roofs.hip(canvas, 52, 16, 26, 44, 47, Palette.roof, 9);
    });

    public static Decoration signpost() => new("signpost", 36, 44, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 38, 85, 14);
        Joinery.post(canvas, 33, 8, 76, Palette.timber);
        plank(canvas, 8, 14, 54, 14, pointsLeft: false);
        plank(canvas, 14, 34, 48, 13, pointsLeft: true);
    });

    private static void plank(Canvas canvas, int x, int y, int width, int height, bool pointsLeft)
    {
        double left = pointsLeft ? x - 8 : x, right = pointsLeft ? x + width : x + width + 8, middle = y + height / 2.0;
        Shape board = pointsLeft
            ? Shape.polygon(left, middle, x, y, right, y, right, y + height, x, y + height)
            : Shape.polygon(left, y, x + width, y, right, middle, x + width, y + height, left, y + height);
        canvas.fill(board.grow(1), Palette.deck[0]);
        canvas.body(board, Palette.deck, 2.5, 0.7);
        canvas.rect(x + 6, y + 4, width - 14, 2, Palette.deck[1]);
        canvas.rect(x + 10, y + 8, width - 22, 2, Palette.deck[1]);
    }

    public static Decoration noticeBoard() => new("notice board", 56, 52, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 58, 100, 44);
        Joinery.post(canvas, 14, 28, 72, Palette.timber);
        Joinery.post(canvas, 92, 28, 72, Palette.timber);
        canvas.rect(10, 34, 92, 46, Palette.timber[0]);
        canvas.rect(12, 36, 88, 42, Palette.deck[3]);
        canvas.bevel(12, 36, 88, 42, Palette.deck[4], Palette.deck[1], 2);
        foreach ((int x, int y, int w, int h) in new[] { (19, 41, 24, 30), (48, 43, 20, 22), (73, 41, 21, 31) })
        {
            canvas.rect(x + 1, y + 2, w, h, Palette.deck[1]);
            canvas.rect(x, y, w, h, Palette.CREAM);
            for (int row = y + 6; row < y + h - 3; row += 4)
            {
                canvas.rect(x + 3, row, w - 6 - row % 5, 1, Palette.timber[3]);
            }
            canvas.rect(x + w / 2 - 1, y + 1, 3, 3, Palette.red[2]);
        }
        Roofs.hip(canvas, 56, 12, 36, 34, 53, Palette.roof, 7);
    });

    /// <summary>A stall with a striped awning; `goods` says what lies on the counter.</summary>
    public static Decoration stall(string name, Ramp cloth, Action<Canvas> goods) => new(name, 80, 72, 3, 1, canvas =>
    {
        Foliage.shadow(canvas, 84, 140, 68);
        foreach (int x in new[] { 14, 140 })
        {
            Joinery.post(canvas, x, 24, 114, Palette.bamboo, 5);
        }
        canvas.rect(19, 50, 121, 50, Palette.timber[0], 0.5);
        Joinery.boards(canvas, 12, 100, 136, 36);
        canvas.rect(8, 94, 144, 9, Palette.deck[0]);
        canvas.rect(9, 95, 142, 7, Palette.deck[3]);
        canvas.rect(9, 95, 142, 2, Palette.deck[4]);
        goods(canvas);
        Shape awning = Shape.polygon(22, 8, 138, 8, 156, 42, 156, 48, 4, 48, 4, 42);
        canvas.fill(awning.grow(1), cloth[0]);
        canvas.paint(awning, (x, y) =>
        {
            double spread = 80 + (x - 80) / (0.78 + 0.22 * (y - 8) / 40.0);
            bool plain = (int)Math.Floor(spread / 13 + 100) % 2 == 0;
            int shade = y < 13 ? 3 : y > 42 ? 1 : 2;
            return plain ? y > 42 ? Palette.sand[2] : Palette.CREAM : cloth[shade];
        });
        for (int i = 0; i < 12; i++)
        {
            Shape lobe = Shape.ellipse(10.3 + i * 12.7, 48, 6.4, 6);
            canvas.fill(lobe.grow(1).minus(Shape.box(0, 30, 160, 18)), cloth[0]);
            canvas.fill(lobe, i % 2 == 0 ? cloth[1] : Palette.sand[2]);
        }
    });

    public static void fruit(Canvas canvas)
    {
        Ramp[] kinds = [Palette.red, Palette.fire, Palette.bamboo, Trees.fresh];
        for (int heap = 0; heap < 4; heap++)
        {
            int x = 30 + heap * 33;
            for (int i = 0; i < 6; i++)
            {
                double px = x + (i < 3 ? (i - 1) * 9 : i < 5 ? (i - 3.5) * 9 : 0), py = i < 3 ? 86 : i < 5 ? 79 : 72;
                canvas.fill(Shape.circle(px, py, 6), kinds[heap][0]);
                canvas.body(Shape.circle(px, py, 5), kinds[heap], 4, 0.2);
            }
            canvas.fill(Shape.box(x - 15, 88, 30, 8, 2).grow(1), Palette.bamboo[0]);
            canvas.fill(Shape.box(x - 15, 88, 30, 8, 2), Palette.straw[2]);
            canvas.rect(x - 14, 89, 28, 2, Palette.straw[4]);
        }
    }

    public static void pottery(Canvas canvas)
    {
        Ramp[] glazes = [Palette.jade, Palette.pond, Palette.roof, Palette.jade, Palette.pond];
        for (int i = 0; i < 5; i++)
        {
            jar(canvas, 26 + i * 27, 95, i % 2 == 0 ? 10 : 8, i % 2 == 0 ? 24 : 16, glazes[i]);
        }
    }

    public static void silk(Canvas canvas)
    {
        Ramp[] dyes = [Palette.purple, Palette.lotus, Palette.bamboo, Palette.jade, Palette.red, Palette.pond];
        for (int i = 0; i < 6; i++)
        {
            Shape roll = Shape.stroke(11, 11, 24 + i % 3 * 42, i < 3 ? 89 : 78, 46 + i % 3 * 42, i < 3 ? 89 : 78);
            canvas.fill(roll.grow(1), dyes[i][0]);
            canvas.body(roll, dyes[i], 5, 0.3);
            canvas.fill(Shape.circle(47 + i % 3 * 42, i < 3 ? 89 : 78, 3), Palette.CREAM);
        }
    }

    private static void jar(Canvas canvas, double x, double foot, double half, double tall, Ramp ramp)
    {
        Shape body = Shape.blob(x - half * 0.6, foot, x - half, foot - tall * 0.55, x - half * 0.55, foot - tall * 0.9, x + half * 0.55, foot - tall * 0.9,
            x + half, foot - tall * 0.55, x + half * 0.6, foot);
        canvas.fill(body.grow(1), ramp[0]);
        canvas.body(body, ramp, half * 0.8, 0.2);
        canvas.fill(Shape.ellipse(x, foot - tall * 0.9, half * 0.72, 3.5), ramp[0]);
        canvas.fill(Shape.ellipse(x, foot - tall * 0.92, half * 0.6, 2.4), ramp[3]);
    }

    public static Decoration jars() => new("water jars", 48, 36, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 50, 68, 42);
        jar(canvas, 66, 58, 18, 42, Palette.roof);
        jar(canvas, 26, 64, 20, 46, Palette.loam);
        jar(canvas, 56, 68, 12, 24, Palette.jade);
    });

    public static Decoration lotusJar() => new("lotus in a jar", 40, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 42, 101, 28);
        foreach ((int x, int y, int size) in new[] { (22, 40, 13), (58, 44, 12), (42, 52, 14) })
        {
            canvas.fill(Shape.stroke(3, 3, 40, 72, x, y), Palette.leaf[1]);
            canvas.fill(Shape.ellipse(x, y, size + 1, size * 0.5 + 1), Palette.leaf[0]);
            canvas.body(Shape.ellipse(x, y, size, size * 0.5), Palette.leaf, 4, 0.3);
        }
        canvas.fill(Shape.stroke(3, 3, 42, 70, 40, 24), Palette.leaf[2]);
        Fixtures.lotus(canvas, 40, 22);
        jar(canvas, 40, 100, 22, 36, Palette.pond);
        canvas.pattern(26, 80, ["..aa....aa....aa..", "aa..aaaa..aaaa..aa"], ('a', Palette.pond[4]));
    });

    public static Decoration lotusPond() => new("lotus on water", 56, 40, 0, 0, canvas =>
    {
        foreach ((int x, int y, int size) in new[] { (26, 40, 18), (82, 44, 20), (54, 62, 20), (56, 30, 13) })
        {
            canvas.fill(Shape.ellipse(x + 1, y + 3, size + 1, size * 0.55 + 1), Palette.pond[0], 0.6);
            canvas.fill(Shape.ellipse(x, y, size + 1, size * 0.55 + 1), Palette.leaf[0]);
            canvas.body(Shape.ellipse(x, y, size, size * 0.55), Palette.leaf, 4, 0.1);
            canvas.line(x, y, x - size + 5, y - 3, Palette.leaf[2]);
            canvas.line(x, y, x + size - 5, y - 3, Palette.leaf[2]);
            canvas.line(x, y, x + 2, y + size / 2 - 2, Palette.leaf[2]);
        }
        Fixtures.lotus(canvas, 40, 30);
        Fixtures.lotus(canvas, 74, 34);
        Fixtures.lotus(canvas, 58, 56);
    });

    public static Decoration crates() => new("baskets", 48, 40, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 50, 77, 42);
        foreach ((int x, int foot, int half, int tall) in new[] { (66, 62, 19, 26), (28, 70, 22, 30), (66, 76, 15, 18) })
        {
            Shape basket = Shape.polygon(x - half, foot - tall, x + half, foot - tall, x + half - 5, foot, x - half + 5, foot);
            canvas.fill(basket.grow(1), Palette.bamboo[0]);
            canvas.paint(basket, (px, py) => Palette.straw[px / 4 % 2 == py / 3 % 2 ? px < x ? 3 : 2 : px < x + half / 2 ? 2 : 1]);
            canvas.fill(Shape.ellipse(x, foot - tall, half + 1, 6), Palette.bamboo[0]);
            canvas.fill(Shape.ellipse(x, foot - tall, half, 5), Palette.straw[4]);
            canvas.fill(Shape.ellipse(x, foot - tall + 1, half - 4, 4), x == 28 ? Palette.CREAM : Palette.red[2]);
        }
        for (int i = 0; i < 5; i++)
        {
            canvas.fill(Shape.circle(56 + i * 5, 36 - i % 2 * 3, 5), Palette.red[0]);
            canvas.body(Shape.circle(56 + i * 5, 36 - i % 2 * 3, 4), Palette.red, 3, 0.3);
        }
    });

    public static Decoration cart() => new("ox cart", 80, 52, 3, 1, canvas =>
    {
        Foliage.shadow(canvas, 82, 100, 66);
        canvas.fill(Shape.stroke(6, 5, 96, 66, 154, 84).grow(1), Palette.timber[0]);
        canvas.fill(Shape.stroke(6, 5, 96, 66, 154, 84), Palette.timber[4]);
        Shape hay = Shape.blob(16, 48, 26, 22, 58, 10, 94, 20, 104, 48);
        canvas.fill(hay.grow(1), Palette.bamboo[0]);
        canvas.paint(hay, (x, y) => Palette.straw[Math.Clamp((int)(2.6 + (30 - y) / 26.0 + (Noise.soft(421, x / 5.0, y / 2.5, 99, 99) - 0.5) * 3), 1, 4)]);
        Joinery.boards(canvas, 12, 46, 96, 24);
        canvas.rect(10, 44, 100, 4, Palette.deck[0]);
        canvas.rect(10, 45, 100, 2, Palette.deck[4]);
        canvas.fill(Shape.ring(60, 76, 18, 7), Palette.timber[0]);
        canvas.fill(Shape.ring(60, 76, 18, 4.5), Palette.timber[3]);
        for (int i = 0; i < 4; i++)
        {
            double dx = Math.Cos(i * Math.PI / 4) * 16, dy = Math.Sin(i * Math.PI / 4) * 16;
            canvas.fill(Shape.stroke(3, 3, 60 - dx, 76 - dy, 60 + dx, 76 + dy), Palette.timber[2]);
        }
        canvas.fill(Shape.circle(60, 76, 5), Palette.timber[0]);
        canvas.body(Shape.circle(60, 76, 4), Palette.bamboo, 3);
    });

    public static Decoration haystack() => new("haystack", 56, 60, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 58, 116, 48);
        canvas.rect(54, 2, 5, 20, Palette.timber[0]);
        canvas.rect(55, 3, 3, 18, Palette.timber[4]);
        Shape hay = Shape.blob(10, 112, 12, 74, 30, 34, 56, 14, 82, 34, 100, 74, 102, 112, 56, 116);
        canvas.fill(hay.grow(1), Palette.bamboo[0]);
        canvas.paint(hay, (x, y) =>
        {
            double straw = Noise.soft(422, x / 2.2, y / 13.0, 99, 99);
            return Palette.straw[Math.Clamp((int)(2.9 + (46 - x) / 44.0 - (y - 60) / 90.0 + (straw - 0.5) * 2.6), 1, 4)];
        });
    });

    public static Decoration boat() => new("sampan", 88, 48, 3, 1, canvas =>
    {
        canvas.fill(Shape.ellipse(88, 78, 82, 12), Palette.pond[0], 0.5);
        Shape hull = Shape.blob(6, 46, 40, 62, 88, 66, 136, 62, 170, 42, 150, 78, 88, 86, 26, 78);
        canvas.fill(hull.grow(1), Palette.timber[0]);
        canvas.body(hull, Palette.deck, 7, 0.2);
        canvas.fill(Shape.curve(4, 4, 8, 46, 40, 62, 88, 66, 136, 62, 168, 43).grow(1), Palette.timber[0]);
        canvas.fill(Shape.curve(4, 4, 8, 46, 40, 62, 88, 66, 136, 62, 168, 43), Palette.deck[4]);
        Shape cover = Shape.blob(48, 64, 52, 34, 88, 20, 124, 34, 128, 64, 88, 68);
        canvas.fill(cover.grow(1), Palette.bamboo[0]);
        canvas.paint(cover, (x, y) => Palette.straw[x / 5 % 2 == y / 4 % 2 ? x < 84 ? 4 : 3 : x < 100 ? 2 : 1]);
        foreach (int x in new[] { 52, 88, 122 })
        {
            canvas.fill(Shape.curve(3, 3, x, 62, x + (88 - x) / 12.0, 26 + Math.Abs(x - 88) * 0.3, x, 62).within(cover), Palette.bamboo[1]);
        }
        canvas.fill(Shape.stroke(4, 3, 140, 14, 158, 82).grow(1), Palette.timber[0]);
        canvas.fill(Shape.stroke(4, 3, 140, 14, 158, 82), Palette.deck[4]);
    });

    public static Decoration banner(string name, Ramp cloth) => new(name, 36, 72, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 18, 141, 14);
        Joinery.post(canvas, 13, 8, 132, Palette.bamboo, 4);
        Shape flag = Shape.polygon(18, 14, 62, 18, 56, 34, 62, 50, 56, 66, 62, 82, 18, 76);
        canvas.fill(flag.grow(1), cloth[0]);
        canvas.paint(flag, (x, y) =>
        {
            Shape inner = flag.grow(-7);
            bool trim = inner.at(x, y) > 0, fold = Math.Sin(x / 7.0 + y / 40.0) > 0.4;
            return trim ? Palette.bamboo[fold ? 2 : 3] : cloth[fold ? 1 : 2];
        });
        canvas.fill(Shape.circle(37, 46, 10), Palette.bamboo[3]);
        canvas.fill(Shape.star(37, 46, 9, 5, 8), cloth[1]);
        canvas.fill(Shape.circle(15, 7, 4), Palette.bamboo[3]);
    });

    public static Decoration drum() => new("festival drum", 44, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 46, 100, 32);
        foreach (int side in new[] { -1, 1 })
        {
            canvas.fill(Shape.stroke(6, 6, 44 + side * 18, 98, 44 - side * 12, 62).grow(1), Palette.timber[0]);
            canvas.fill(Shape.stroke(6, 6, 44 + side * 18, 98, 44 - side * 12, 62), Palette.timber[3]);
        }
        canvas.fill(Shape.circle(44, 40, 33), Palette.red[0]);
        canvas.body(Shape.circle(44, 40, 32), Palette.red, 8);
        for (int i = 0; i < 16; i++)
        {
            canvas.fill(Shape.circle(44 + Math.Cos(i * Math.PI / 8) * 28, 40 + Math.Sin(i * Math.PI / 8) * 28, 2), Palette.bamboo[3]);
        }
        canvas.fill(Shape.circle(44, 40, 24), Palette.red[0]);
        canvas.fill(Shape.circle(44, 40, 23), Palette.CREAM);
        canvas.fill(Shape.circle(47, 43, 20).within(Shape.circle(44, 40, 23)), Palette.sand[3]);
        canvas.fill(Shape.circle(44, 40, 17), Palette.CREAM);
        canvas.fill(Shape.star(44, 40, 10, 5, 8), Palette.red[2]);
    });

    public static Decoration incense() => new("incense urn", 40, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 42, 101, 30);
        for (int i = 0; i < 6; i++)
        {
            canvas.fill(Shape.circle(40 + 5 * Math.Sin(i * 1.3), 42 - i * 7, 3 + i * 0.8), Palette.stone[4], 0.45 - i * 0.05);
        }
        for (int i = 0; i < 5; i++)
        {
            canvas.rect(32 + i * 4, 44 + i % 2 * 3, 1, 22, Palette.red[2]);
            canvas.rect(32 + i * 4, 43 + i % 2 * 3, 1, 2, Palette.fire[4]);
        }
        foreach (int x in new[] { 22, 40, 58 })
        {
            canvas.fill(Shape.stroke(7, 5, x, 84, x + (x - 40) / 6.0, 99).grow(1), Palette.bamboo[0]);
            canvas.fill(Shape.stroke(7, 5, x, 84, x + (x - 40) / 6.0, 99), Palette.bamboo[x < 50 ? 2 : 1]);
        }
        Shape bowl = Shape.blob(14, 66, 14, 82, 28, 92, 52, 92, 66, 82, 66, 66);
        canvas.fill(bowl.grow(1), Palette.bamboo[0]);
        canvas.body(bowl, Palette.bamboo, 8, -0.2);
        canvas.fill(Shape.ellipse(40, 66, 28, 6), Palette.bamboo[0]);
        canvas.fill(Shape.ellipse(40, 65, 27, 5), Palette.bamboo[3]);
        canvas.fill(Shape.ellipse(40, 66, 22, 3.5), Palette.stone[2]);
    });

    /// <summary>An inscribed stone on a tortoise's back.</summary>
    public static Decoration stele() => new("tortoise stele", 52, 72, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 56, 140, 46);
        Shape stone = Shape.blob(26, 112, 26, 40, 32, 14, 52, 6, 72, 14, 78, 40, 78, 112);
        canvas.fill(stone.grow(1), Palette.limestone[0]);
        canvas.body(stone, Palette.limestone, 6, 0.3);
        canvas.fill(Shape.circle(52, 24, 9), Palette.limestone[1]);
        canvas.fill(Shape.circle(52, 24, 7), Palette.limestone[4]);
        for (int i = 0; i < 20; i++)
        {
            canvas.pattern(36 + i % 4 * 9, 42 + i / 4 * 11, i % 3 == 0 ? ["aaaa", ".aa.", "aaaa", ".a.a"] : ["a.aa", "aaa.", ".a.a", "aaaa"], ('a', Palette.limestone[1]));
        }
        canvas.fill(Shape.circle(92, 120, 10), Palette.limestone[0]);
        canvas.body(Shape.circle(92, 120, 9), Palette.limestone, 5, 0.2);
        canvas.rect(94, 117, 2, 2, Palette.limestone[0]);
        Shape shell = Shape.blob(8, 136, 14, 114, 52, 104, 88, 114, 92, 136);
        canvas.fill(shell.grow(1), Palette.limestone[0]);
        canvas.body(shell, Palette.limestone, 9);
        foreach (int x in new[] { 28, 48, 68 })
        {
            canvas.fill(Shape.ring(x, 123, 7, 1.6).within(shell), Palette.limestone[1]);
        }
    });

    public static Decoration lion() => new("stone lion", 40, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 42, 101, 32);
        Joinery.plinth(canvas, 10, 84, 60, 15);
        Ramp ramp = Palette.limestone;
        void part(Shape shape, double depth, double tone)
        {
            canvas.fill(shape.grow(1), ramp[0]);
            canvas.body(shape, ramp, depth, tone);
        }
        part(Shape.curve(8, 5, 60, 78, 70, 60, 62, 46), 3, 0);
        part(Shape.ellipse(44, 66, 20, 18), 8, 0);
        part(Shape.stroke(11, 10, 30, 60, 28, 82), 4, 0.4);
        part(Shape.stroke(11, 10, 46, 62, 47, 82), 4, 0.1);
        for (int i = 0; i < 9; i++)
        {
            part(Shape.circle(34 + Math.Cos(i * 0.7 + 0.3) * 17, 32 + Math.Sin(i * 0.7 + 0.3) * 15, 7), 4, 0);
        }
        part(Shape.ellipse(32, 33, 14, 13), 6, 0.4);
        part(Shape.ellipse(29, 40, 9, 6), 3, 0.5);
        canvas.rect(23, 29, 4, 3, ramp[0]);
        canvas.rect(34, 29, 4, 3, ramp[0]);
        canvas.rect(26, 36, 6, 3, ramp[0]);
        canvas.rect(23, 43, 13, 2, ramp[0]);
        canvas.fill(Shape.circle(22, 79, 7), Palette.bamboo[0]);
        canvas.body(Shape.circle(22, 79, 6), Palette.bamboo, 4);
    });

    public static Decoration scarecrow() => new("scarecrow", 44, 56, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 46, 109, 16);
        Joinery.post(canvas, 42, 40, 66, Palette.bamboo, 4);
        canvas.fill(Shape.stroke(5, 5, 6, 46, 82, 46).grow(1), Palette.bamboo[0]);
        canvas.fill(Shape.stroke(5, 5, 6, 46, 82, 46), Palette.bamboo[2]);
        Shape shirt = Shape.polygon(16, 40, 72, 40, 74, 54, 58, 54, 60, 84, 52, 80, 44, 86, 36, 80, 28, 84, 30, 54, 14, 54);
        canvas.fill(shirt.grow(1), Palette.pond[0]);
        canvas.body(shirt, Palette.pond, 6);
        canvas.rect(50, 62, 8, 8, Palette.red[2]);
        canvas.fill(Shape.circle(44, 30, 11), Palette.bamboo[0]);
        canvas.body(Shape.circle(44, 30, 10), Palette.straw, 6, 0.6);
        canvas.rect(39, 30, 3, 3, Palette.timber[0]);
        canvas.rect(46, 30, 3, 3, Palette.timber[0]);
        hat(canvas, 44, 24, 24);
    });

    private static void hat(Canvas canvas, double x, double y, double half)
    {
        Shape cone = Shape.polygon(x - half, y + 2, x, y - half * 0.85, x + half, y + 2, x, y + 6);
        canvas.fill(cone.grow(1), Palette.bamboo[0]);
        canvas.paint(cone, (px, py) => Palette.straw[(int)(Math.Abs(px - x) + (py - y) * 1.4 + 90) % 6 == 0 ? 2 : px < x ? 4 : 3]);
    }

    public static Decoration brazier() => new("brazier", 32, 56, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 34, 109, 22);
        foreach (int x in new[] { -12, 12, 0 })
        {
            canvas.fill(Shape.stroke(4, 4, 32, 62, 32 + x, 106).grow(1), Palette.stone[0]);
            canvas.fill(Shape.stroke(4, 4, 32, 62, 32 + x, 106), Palette.stone[x > 0 ? 1 : 2]);
        }
        canvas.glow(32, 34, 30, 32, Palette.fire[3], 0.4, 4);
        Shape flame = Shape.blob(16, 50, 18, 32, 25, 22, 28, 6, 38, 20, 42, 16, 48, 36, 47, 52, 32, 58);
        canvas.fill(flame, Palette.fire[2]);
        canvas.fill(flame.scale(0.72, 32, 54), Palette.fire[3]);
        canvas.fill(flame.scale(0.44, 32, 54), Palette.fire[4]);
        Shape bowl = Shape.polygon(10, 50, 54, 50, 46, 66, 18, 66);
        canvas.fill(bowl.grow(1), Palette.stone[0]);
        canvas.body(bowl, Palette.stone, 6, -0.6);
        canvas.rect(9, 49, 46, 3, Palette.stone[3]);
    });

    public static Decoration table() => new("stone table", 60, 36, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 62, 70, 54);
        foreach (int x in new[] { 16, 104 })
        {
            Joinery.plinth(canvas, x - 9, 48, 18, 18);
            canvas.fill(Shape.ellipse(x, 48, 11, 5), Palette.limestone[0]);
            canvas.fill(Shape.ellipse(x, 47, 10, 4), Palette.limestone[5]);
        }
        Joinery.plinth(canvas, 50, 36, 20, 30);
        canvas.fill(Shape.ellipse(60, 32, 32, 13), Palette.limestone[0]);
        canvas.fill(Shape.ellipse(60, 31, 31, 11), Palette.limestone[2]);
        canvas.fill(Shape.ellipse(60, 28, 31, 11), Palette.limestone[5]);
        canvas.fill(Shape.ellipse(60, 28, 28, 9), Palette.limestone[4]);
        jar(canvas, 54, 30, 7, 13, Palette.pond);
        foreach (int x in new[] { 70, 79 })
        {
            canvas.fill(Shape.ellipse(x, 27, 4, 3), Palette.pond[0]);
            canvas.fill(Shape.ellipse(x, 26, 3, 2), Palette.WHITE);
        }
    });

    public static Decoration flowerPots() => new("flower pots", 52, 36, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 54, 69, 46);
        Ramp[] blooms = [Palette.lotus, Palette.fire, Palette.purple];
        for (int i = 0; i < 3; i++)
        {
            int x = 18 + i * 34;
            Foliage.clump(canvas, x, 32, 14, 12, Palette.leaf, 431 + i);
            for (int k = 0; k < 7; k++)
            {
                int px = (int)(x + Math.Cos(k * 2.4) * 9), py = (int)(29 + Math.Sin(k * 2.4) * 8);
                canvas.pattern(px - 2, py - 2, [".aa.", "aaba", "abaa", ".aa."], ('a', blooms[i][3]), ('b', blooms[i][1]));
            }
            Shape pot = Shape.polygon(x - 12, 44, x + 12, 44, x + 8, 66, x - 8, 66);
            canvas.fill(pot.grow(1), Palette.roof[0]);
            canvas.body(pot, Palette.roof, 5, 0.3);
            canvas.rect(x - 14, 42, 28, 6, Palette.roof[0]);
            canvas.rect(x - 13, 43, 26, 4, Palette.roof[3]);
        }
    });

    public static Decoration bonsai() => new("bonsai", 44, 44, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 46, 85, 32);
        Shape stem = Shape.curve(10, 5, 42, 66, 52, 54, 36, 42, 46, 28);
        canvas.fill(stem.grow(1), Palette.timber[0]);
        canvas.body(stem, Palette.timber, 4, 0.4);
        foreach ((int x, int y, int size) in new[] { (22, 40, 14), (66, 36, 15), (44, 20, 17) })
        {
            canvas.fill(Shape.ellipse(x, y + 2, size + 1, size * 0.55), Palette.leaf[0]);
            Foliage.clump(canvas, x, y, size, size * 0.55, Palette.leaf, 441 + x, 0.3);
        }
        Shape pot = Shape.polygon(14, 66, 72, 66, 66, 82, 20, 82);
        canvas.fill(pot.grow(1), Palette.pond[0]);
        canvas.body(pot, Palette.pond, 5);
        canvas.rect(12, 64, 62, 5, Palette.pond[0]);
        canvas.rect(13, 65, 60, 3, Palette.pond[3]);
    });

    public static Decoration dock() => new("jetty", 52, 44, 0, 0, canvas =>
    {
        foreach (int x in new[] { 8, 88 })
        {
            canvas.rect(x - 3, 70, 14, 8, Palette.pond[4], 0.6);
            Joinery.post(canvas, x, 8, 66, Palette.deck, 7);
        }
        for (int i = 0; i < 9; i++)
        {
            canvas.rect(4, 16 + i * 6, 96, 6, Palette.deck[0]);
            canvas.rect(4, 16 + i * 6, 96, 5, Palette.deck[Noise.at(451, i) < 0.4 ? 2 : 3]);
            canvas.rect(4, 16 + i * 6, 96, 1, Palette.deck[4]);
        }
    });

    public static Decoration fence(string name, Ramp ramp, int posts) => new(name, posts * 16 + 8, 32, posts * 16 / 24, 1, canvas =>
    {
        int width = posts * 32 + 16;
        canvas.rect(6, 58, width - 10, 4, Palette.PLUM, 0.3);
        foreach (int y in new[] { 24, 42 })
        {
            canvas.rect(2, y - 1, width - 4, 6, ramp[0]);
            canvas.rect(3, y, width - 6, 4, ramp[2]);
            canvas.rect(3, y, width - 6, 1, ramp[4]);
        }
        for (int i = 0; i <= posts; i++)
        {
            canvas.rect(3 + i * 32, 10, 10, 50, ramp[0]);
            canvas.rect(4 + i * 32, 11, 8, 48, ramp[2]);
            canvas.rect(4 + i * 32, 11, 3, 48, ramp[3]);
            canvas.rect(3 + i * 32, 8, 10, 4, ramp[0]);
            canvas.rect(4 + i * 32, 9, 8, 2, ramp[4]);
        }
    });

    public static Decoration snowman() => new("snowman", 36, 48, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 38, 93, 28);
        foreach ((int y, int size) in new[] { (70, 22), (38, 16) })
        {
            canvas.fill(Shape.circle(36, y, size + 1), Palette.dusk[1]);
            canvas.body(Shape.circle(36, y, size), Palette.snow, 12, 0.6);
        }
        canvas.rect(29, 34, 4, 4, Palette.stone[0]);
        canvas.rect(40, 34, 4, 4, Palette.stone[0]);
        canvas.fill(Shape.stroke(5, 1, 36, 41, 24, 43), Palette.fire[3]);
        canvas.rect(22, 51, 29, 6, Palette.red[0]);
        canvas.rect(22, 51, 28, 4, Palette.red[2]);
        hat(canvas, 36, 24, 21);
    });

    public static Decoration bones() => new("old bones", 44, 28, 0, 0, canvas =>
    {
        Foliage.shadow(canvas, 46, 53, 38);
        for (int i = 0; i < 4; i++)
        {
            canvas.fill(Shape.curve(4, 2, 44 + i * 10, 44, 50 + i * 10, 22, 40 + i * 10, 16).grow(1), Palette.loam[0]);
            canvas.fill(Shape.curve(4, 2, 44 + i * 10, 44, 50 + i * 10, 22, 40 + i * 10, 16), Palette.sand[4]);
        }
        canvas.fill(Shape.stroke(5, 4, 34, 45, 82, 45).grow(1), Palette.loam[0]);
        canvas.fill(Shape.stroke(5, 4, 34, 45, 82, 45), Palette.sand[3]);
        Shape skull = Shape.circle(22, 30, 14).melt(Shape.box(13, 36, 18, 14, 3), 4);
        canvas.fill(skull.grow(1), Palette.loam[0]);
        canvas.body(skull, Palette.sand, 7, 0.8);
        canvas.fill(Shape.circle(16, 32, 4), Palette.loam[0]);
        canvas.fill(Shape.circle(28, 32, 4), Palette.loam[0]);
        canvas.rect(21, 38, 3, 4, Palette.loam[0]);
    });

    public static Decoration mushrooms() => new("giant mushrooms", 52, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 54, 101, 42);
        foreach ((int x, int foot, int tall, int half) in new[] { (78, 92, 34, 17), (24, 94, 40, 19), (52, 99, 70, 29) })
        {
            Shape stem = Shape.curve(half * 0.6, half * 0.45, x, foot - 3, x - 2, foot - tall * 0.5, x, foot - tall + 6);
            canvas.fill(stem.grow(1), Palette.loam[0]);
            canvas.body(stem, Palette.sand, 4, 0.5);
            Shape cap = Shape.blob(x - half, foot - tall + half * 0.4, x - half * 0.7, foot - tall - half * 0.35, x, foot - tall - half * 0.75,
                x + half * 0.7, foot - tall - half * 0.35, x + half, foot - tall + half * 0.4, x, foot - tall + half * 0.6);
            canvas.fill(cap.grow(1), Palette.purple[0]);
            canvas.body(cap, Palette.purple, half * 0.5, -0.2);
            foreach ((double px, double py, double size) in new[] { (-0.45, -0.1, 0.16), (0.05, -0.4, 0.2), (0.5, 0.0, 0.15), (0.0, 0.15, 0.12) })
            {
                canvas.fill(Shape.ellipse(x + px * half, foot - tall + py * half, size * half + 1, size * half), Palette.CREAM);
            }
        }
    });

    public static Decoration firewood() => new("firewood", 48, 32, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 50, 61, 42);
        for (int i = 0; i < 12; i++)
        {
            int row = i < 5 ? 0 : i < 9 ? 1 : 2, place = i - (row == 0 ? 0 : row == 1 ? 5 : 9);
            double x = 16 + row * 8 + place * 16, y = 50 - row * 14;
            canvas.fill(Shape.circle(x, y, 8.5), Palette.timber[0]);
            canvas.fill(Shape.circle(x, y, 7.5), Palette.deck[2]);
            canvas.fill(Shape.circle(x, y, 5.8), Palette.sand[2]);
            canvas.fill(Shape.ring(x, y, 3, 1.2), Palette.loam[2]);
        }
    });
}
