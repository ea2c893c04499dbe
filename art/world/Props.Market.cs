/*
 * Paints a market stall, the wares for its counter, and loose jars, baskets and a cart. The stall
 * painter takes a second painter for its goods and calls it midway; fruit, pottery and silk have
 * the matching signature and use the stall's own coordinates, with the counter top at about row
 * 94. The jar painter is the common piece, used by pottery and the water jars and by garden and
 * stone decorations too.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

// Stalls, and what is brought to them.
public static partial class Props
{
    /// <summary>A stall with a striped awning; `goods` says what lies on the counter.</summary>
    public static Decoration stall(string name, Ramp cloth, Action<Canvas> goods) => new(name, 80, 72, 3, 1, canvas =>
    {
        Foliage.shadow(canvas, 84, 140, 68);
        foreach (var x in new[] { 14, 140 })
        {
            Joinery.post(canvas, x, 24, 114, Palette.bamboo, 5);
        }

        canvas.rect(19, 50, 121, 50, Palette.timber[0], 0.5);
        Joinery.boards(canvas, 12, 100, 136, 36);
        canvas.rect(8, 94, 144, 9, Palette.deck[0]);
        canvas.rect(9, 95, 142, 7, Palette.deck[3]);
        canvas.rect(9, 95, 142, 2, Palette.deck[4]);
        // Goods come after the counter, so they stand on it, and before the awning, which covers
        // whatever reaches up to it. The delegate is called without a null test, so one must be
        // given.
        goods(canvas);
        var awning = Shape.polygon(22, 8, 138, 8, 156, 42, 156, 48, 4, 48, 4, 42);
        canvas.fill(awning.grow(1), cloth[0]);
        canvas.paint(awning, (x, y) =>
        {
            // Undoes the awning's taper so that stripes fan out with its sides: the divisor grows
            // from 0.78 at row 8 to 1 at row 48. The top corner x = 22 becomes 80 - 58 / 0.78 =
            // 5.6, close to the bottom corner's 4.
            var spread = 80 + (x - 80) / (0.78 + 0.22 * (y - 8) / 40.0);
            // Stripes are 13 wide; 100 is even, so adding it swaps none of them.
            var plain = (int)Math.Floor(spread / 13 + 100) % 2 == 0;
            var shade = y < 13 ? 3 : y > 42 ? 1 : 2;
            return plain ? y > 42 ? Palette.sand[2] : Palette.CREAM : cloth[shade];
        });
        for (var i = 0; i < 12; i++)
        {
            var lobe = Shape.ellipse(10.3 + i * 12.7, 48, 6.4, 6);
            // The box cuts the rim away above row 48, so no dark line crosses the hem where the
            // lobes join it.
            canvas.fill(lobe.grow(1).minus(Shape.box(0, 30, 160, 18)), cloth[0]);
            canvas.fill(lobe, i % 2 == 0 ? cloth[1] : Palette.sand[2]);
        }
    });

    public static void fruit(Canvas canvas)
    {
        Ramp[] kinds = [Palette.red, Palette.fire, Palette.bamboo, Trees.fresh];
        for (var heap = 0; heap < 4; heap++)
        {
            var x = 30 + heap * 33;
            for (var i = 0; i < 6; i++)
            {
                // Stacks three, two and one: i = 3 and 4 sit 4.5 to either side at row 79, over
                // the gaps of the row at 86.
                double px = x + (i < 3 ? (i - 1) * 9 : i < 5 ? (i - 3.5) * 9 : 0), py = i < 3 ? 86 : i < 5 ? 79 : 72;
                canvas.fill(Shape.circle(px, py, 6), kinds[heap][0]);
                canvas.body(Shape.circle(px, py, 5), kinds[heap], 4, 0.2);
            }

            // The tray follows the fruit to cover the bottom row's lower edge.
            canvas.fill(Shape.box(x - 15, 88, 30, 8, 2).grow(1), Palette.bamboo[0]);
            canvas.fill(Shape.box(x - 15, 88, 30, 8, 2), Palette.straw[2]);
            canvas.rect(x - 14, 89, 28, 2, Palette.straw[4]);
        }
    }

    public static void pottery(Canvas canvas)
    {
        Ramp[] glazes = [Palette.jade, Palette.pond, Palette.roof, Palette.jade, Palette.pond];
        for (var i = 0; i < 5; i++)
        {
            jar(canvas, 26 + i * 27, 95, i % 2 == 0 ? 10 : 8, i % 2 == 0 ? 24 : 16, glazes[i]);
        }
    }

    public static void silk(Canvas canvas)
    {
        Ramp[] dyes = [Palette.purple, Palette.lotus, Palette.bamboo, Palette.jade, Palette.red, Palette.pond];
        for (var i = 0; i < 6; i++)
        {
            // Three columns in two rows: i = 4 runs from 66 to 88 at row 78. Rows are 11 apart,
            // the roll's thickness, so they just touch.
            var roll = Shape.stroke(11, 11, 24 + i % 3 * 42, i < 3 ? 89 : 78, 46 + i % 3 * 42, i < 3 ? 89 : 78);
            canvas.fill(roll.grow(1), dyes[i][0]);
            canvas.body(roll, dyes[i], 5, 0.3);
            canvas.fill(Shape.circle(47 + i % 3 * 42, i < 3 ? 89 : 78, 3), Palette.CREAM);
        }
    }

    /// <summary>
    /// Paints a jar standing on foot, widest (half) at 55 percent of tall and with its mouth at
    /// about 90 percent. For foot 64, half 20 and tall 46 the belly is at 38.7 and the mouth at
    /// 22.6.
    /// </summary>
    private static void jar(Canvas canvas, double x, double foot, double half, double tall, Ramp ramp)
    {
        var body = Shape.blob(x - half * 0.6, foot, x - half, foot - tall * 0.55, x - half * 0.55, foot - tall * 0.9, x + half * 0.55, foot - tall * 0.9,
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

    public static Decoration crates() => new("baskets", 48, 40, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 50, 77, 42);
        foreach ((var x, var foot, var half, var tall) in new[] { (66, 62, 19, 26), (28, 70, 22, 30), (66, 76, 15, 18) })
        {
            var basket = Shape.polygon(x - half, foot - tall, x + half, foot - tall, x + half - 5, foot, x - half + 5, foot);
            canvas.fill(basket.grow(1), Palette.bamboo[0]);
            // Whole-number division makes a check of 4 by 3 cells; in both kinds of cell the tone
            // drops towards the right.
            canvas.paint(basket, (px, py) => Palette.straw[px / 4 % 2 == py / 3 % 2 ? px < x ? 3 : 2 : px < x + half / 2 ? 2 : 1]);
            canvas.fill(Shape.ellipse(x, foot - tall, half + 1, 6), Palette.bamboo[0]);
            canvas.fill(Shape.ellipse(x, foot - tall, half, 5), Palette.straw[4]);
            // The x of 28 picks out the left basket, so moving that basket means changing this
            // test too.
            canvas.fill(Shape.ellipse(x, foot - tall + 1, half - 4, 4), x == 28 ? Palette.CREAM : Palette.red[2]);
        }

        for (var i = 0; i < 5; i++)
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
        var hay = Shape.blob(16, 48, 26, 22, 58, 10, 94, 20, 104, 48);
        canvas.fill(hay.grow(1), Palette.bamboo[0]);
        canvas.paint(hay, (x, y) => Palette.straw[Math.Clamp((int)(2.6 + (30 - y) / 26.0 + (Noise.soft(421, x / 5.0, y / 2.5, 99, 99) - 0.5) * 3), 1, 4)]);
        Joinery.boards(canvas, 12, 46, 96, 24);
        canvas.rect(10, 44, 100, 4, Palette.deck[0]);
        canvas.rect(10, 45, 100, 2, Palette.deck[4]);
        canvas.fill(Shape.ring(60, 76, 18, 7), Palette.timber[0]);
        canvas.fill(Shape.ring(60, 76, 18, 4.5), Palette.timber[3]);
        // Each stroke crosses the hub, so four of them at 45 degrees make eight spokes.
        for (var i = 0; i < 4; i++)
        {
            double dx = Math.Cos(i * Math.PI / 4) * 16, dy = Math.Sin(i * Math.PI / 4) * 16;
            canvas.fill(Shape.stroke(3, 3, 60 - dx, 76 - dy, 60 + dx, 76 + dy), Palette.timber[2]);
        }

        canvas.fill(Shape.circle(60, 76, 5), Palette.timber[0]);
        canvas.body(Shape.circle(60, 76, 4), Palette.bamboo, 3);
    });
}
