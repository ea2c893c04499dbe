/*
 * Holds the table of wares, each with a name, a kind and a painter, and the painters themselves.
 * Nothing here runs them; whoever reads the table calls a painter with a canvas. Each one lays its
 * shapes from back to front, so moving a call changes what covers what. Wares that differ only in
 * colour or sign share a painter, and the table's lambdas supply the difference. Bottles with a
 * visible level go through cork and then fill, and scrolls hand their sign to a second painter.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>Flasks, meals, scrolls, tickets and chests: what one uses up. Squares of 36 by 40 pixels.</summary>
public static class Potions
{
    /// <summary>
    /// Colours the wall of each bottle that fill paints, whatever the drink.
    /// </summary>
    private static readonly Ramp glass = new(Palette.PLUM, Palette.air[2], Palette.air[3], Palette.air[4], Palette.WHITE);
    /// <summary>
    /// Shared by the scrolls, the signs on them and the name tag, so a change here shows on all of
    /// those.
    /// </summary>
    private static readonly Ramp paper = new(0x987552, 0xD7B983, 0xF3E0B4, Palette.CREAM, Palette.WHITE);

    /// <summary>
    /// The two sets of bottles use the same three shapes in the same order and differ only in dye.
    /// Painters that need more than a canvas are wrapped in a lambda, the others stand by name. For
    /// horses the dyes are coat, mane and tack.
    /// </summary>
    public static readonly Ware[] all =
    [
        new("Bình máu nhỏ", "hp", c => vial(c, Dyes.scarlet)),
        new("Bình máu vừa", "hp", c => flask(c, Dyes.scarlet)),
        new("Bình máu lớn", "hp", c => gourd(c, Dyes.scarlet)),
        new("Bình năng lượng nhỏ", "mp", c => vial(c, Dyes.azure)),
        new("Bình năng lượng vừa", "mp", c => flask(c, Dyes.azure)),
        new("Bình năng lượng lớn", "mp", c => gourd(c, Dyes.azure)),
        new("Ngựa nâu", "mount", c => horse(c, Dyes.leather, Dyes.night, Dyes.scarlet, false)),
        new("Ngựa trắng", "mount", c => horse(c, Dyes.snow, Dyes.steel, Dyes.azure, false)),
        new("Ngựa chiến giáp", "mount", c => horse(c, Dyes.steel, Dyes.scarlet, Dyes.gold, true)),
        new("Ngựa đỏ", "mount", c => horse(c, Dyes.scarlet, Dyes.amber, Dyes.gold, false)),
        new("Ngựa đen", "mount", c => horse(c, Dyes.night, Dyes.violet, Dyes.violet, false)),
        new("Thuốc giải độc", "cure", antidote),
        new("Lông phượng hồi sinh", "revive", phoenixFeather),
        new("Rượu nếp", "food", wine),
        new("Trà sen", "food", tea),
        new("Bánh chưng", "food", riceCake),
        new("Phở bò", "food", noodles),
        new("Xôi gấc", "food", stickyRice),
        new("Thuốc cường lực", "buff", c => elixir(c, Dyes.amber, 0)),
        new("Thuốc nhanh nhẹn", "buff", c => elixir(c, Dyes.moss, 1)),
        new("Thuốc hộ giáp", "buff", c => elixir(c, Dyes.steel, 2)),
        new("Thuốc trí tuệ", "buff", c => elixir(c, Dyes.violet, 3)),
        new("Sách kinh nghiệm", "exp", book),
        new("Cuộn về làng", "scroll", c => scroll(c, Dyes.moss, house)),
        new("Cuộn dịch chuyển", "scroll", c => scroll(c, Dyes.azure, spiral)),
        new("Cuộn tẩy tiềm năng", "scroll", c => scroll(c, Dyes.scarlet, turnBack)),
        new("Cuộn tẩy kỹ năng", "scroll", c => scroll(c, Dyes.violet, star)),
        new("Vé mua bán", "ticket", ticket),
        new("Loa thế giới", "chat", horn),
        new("Túi vàng", "coins", purse),
        new("Rương gỗ", "chest", c => chest(c, Dyes.leather, Dyes.copper, false)),
        new("Rương bạc", "chest", c => chest(c, Dyes.steel, Dyes.azure, false)),
        new("Rương vàng", "chest", c => chest(c, Dyes.gold, Dyes.scarlet, true)),
        new("Chìa khoá đồng", "key", key),
        new("Trứng thú", "pet", egg),
        new("Thịt nướng cho thú", "pet", meat),
        new("Thẻ đổi tên", "ticket", nameTag),
        new("Pháo hoa", "festival", rocket),
        new("Đèn hoa đăng", "festival", lantern),
        new("Bùa may mắn", "charm", charm),
    ];

    /// <summary>
    /// Here x is the middle and y the top: 18 and a width of 9 give a cork from 13.5 to 22.5.
    /// Callers draw it before the bottle, so that the glass covers its lower end.
    /// </summary>
    private static void cork(Canvas canvas, double x, double y, double wide)
    {
        canvas.part(Shape.box(x - wide / 2, y, wide, 6, 1.5), Dyes.leather, 2, 0.8);
    }

    /// <summary>What is in a bottle: darker towards the bottom, with a bright skin and bubbles.</summary>
    private static void fill(Canvas canvas, Shape bottle, double level, Ramp ramp, int seed)
    {
        // Paints the empty bottle first; the drink lies on top and leaves a rim of glass showing.
        canvas.group(front => front.body(bottle, glass, 3, 0.4));
        // Shrinks the bottle by 2 for the thickness of the wall and keeps what lies below level.
        // For the vial, level 15 gives a drink from y 15 down to 36. A smaller level means a
        // fuller bottle.
        Shape inside = bottle.grow(-2), drink = inside.within(Shape.box(0, level, 40, 60));
        canvas.body(drink, ramp, 6, -0.1);
        // The bright skin is the top two pixels of the drink, cut from the same inner shape so
        // that it meets the walls at each width.
        canvas.fill(inside.within(Shape.box(0, level, 40, 2)), ramp[4]);
        for (var i = 0; i < 3; i++)
        {
            // The seed's row of noise gives x and the next row gives y. With noise between 0 and
            // 1, bubbles fall at x 13 to 23 and 5 to 13 below the level. They are not clipped to
            // the drink, so a new bottle must be at least that wide there.
            canvas.fill(Shape.circle(13 + 10 * Noise.at(seed, i), level + 5 + 8 * Noise.at(seed + 1, i), 1), ramp[4]);
        }
    }

    /// <summary>
    /// The smallest of the three sizes. The cream band at y 7 hides the joint of cork and glass,
    /// and the streak of light comes last, over glass and drink alike.
    /// </summary>
    private static void vial(Canvas canvas, Ramp ramp)
    {
        cork(canvas, 18, 2.5, 9);
        fill(canvas, Shape.box(9, 8, 18, 30, 7), 15, ramp, 1);
        canvas.part(Shape.box(12.5, 7, 11, 3.4, 1.5), Dyes.cream, 2, 0.2);
        canvas.fill(Shape.stroke(2.2, 2.2, 13.2, 17, 13.2, 29), Palette.WHITE, 0.85);
    }

    private static void flask(Canvas canvas, Ramp ramp)
    {
        cork(canvas, 18, 2, 9);
        // Ball and neck become one shape before filling, so wall and drink run through both
        // without a seam. The ball begins at y 12.8 and the neck reaches down to 19, which gives
        // the join its overlap.
        fill(canvas, Shape.circle(18, 25, 12.2).melt(Shape.box(14, 7, 8, 12), 4), 19, ramp, 2);
        canvas.part(Shape.box(12, 9, 12, 3.4, 1.5), Dyes.gold, 2, 0.4);
        canvas.fill(Shape.curve(2.4, 1.6, 10, 28, 9.5, 23, 12.5, 18.5), Palette.WHITE, 0.85);
    }

    private static void gourd(Canvas canvas, Ramp ramp)
    {
        cork(canvas, 18, 0, 7);
        // Two balls overlap between y 14.8 and 20 and melt into a waist. Level 10 lies in the
        // upper ball, so the lower one is full.
        fill(canvas, Shape.circle(18, 12, 8).melt(Shape.circle(18, 27, 12.2), 3), 10, ramp, 3);
        // The cord sits on the waist, at y 17.5 to 19.5, and must move with it if the balls
        // change.
        canvas.part(Shape.curve(4, 4, 10, 17.5, 18, 19.5, 26, 17.5), Dyes.gold, 2, 0.4);
        canvas.part(Shape.curve(3, 2, 25, 18, 29, 23, 28, 28).and(Shape.circle(28, 29, 2.2)), Dyes.gold, 2, 0.3);
        canvas.part(Shape.star(18, 28, 5.4, 2.4, 5), Dyes.gold, 2, 0.7);
        canvas.fill(Shape.curve(2.2, 1.4, 12.5, 12, 13.5, 8, 16, 6.4), Palette.WHITE, 0.85);
    }

    /// <summary>
    /// Draws a head and neck that look to the right. The mane goes behind the neck, and only the
    /// forelock, painted later, falls over the coat.
    /// </summary>
    private static void horse(Canvas canvas, Ramp coat, Ramp mane, Ramp tack, bool isArmoured)
    {
        canvas.part(Shape.curve(9, 5, 15, 6, 8, 12, 5, 22, 5, 35), mane, 3, 0);
        canvas.group(front =>
        {
            front.body(Shape.polygon(14, 9, 14.5, 0.5, 19.5, 7), coat, 2, 0.3);
            front.body(Shape.blob(14, 6, 20, 7, 27, 15, 32, 21, 31, 25.5, 26, 26, 19, 21, 20, 28, 24, 38, 7, 38, 7, 24, 10, 12), coat, 6, 0.2);
        });
        canvas.fill(Shape.curve(3, 1.4, 16, 5, 19, 9, 18, 13), mane[3]);
        // Armour adds plates and changes nothing else. They come before the bridle, so the straps
        // run over them.
        if (isArmoured)
        {
            canvas.part(Shape.blob(16, 7, 21, 7.5, 29, 17, 26, 19, 19, 15), tack, 3, 0.5);
            canvas.part(Shape.polygon(20, 8, 26, 2, 24, 11), tack, 2, 0.8);
        }

        canvas.part(Shape.stroke(2.2, 2.2, 13, 20, 22.5, 22, 28, 15), tack, 1.5, 0.4);
        canvas.part(Shape.stroke(2.4, 2.4, 8, 33, 21, 31), tack, 1.5, 0.4);
        // The eye lies within the area of the face plate, so it has to be painted after the armour
        // to be seen.
        canvas.fill(Shape.ellipse(20.4, 13.6, 1.5, 1.9), Palette.PLUM);
        canvas.gleam(20, 12.8, 0.7);
        canvas.fill(Shape.circle(29.6, 22, 0.9), Palette.PLUM);
    }

    private static void antidote(Canvas canvas)
    {
        cork(canvas, 18, 2, 10);
        // The walls of this flask widen downwards, and fill derives the drink from the same
        // outline, so the drink widens with them.
        fill(canvas, Shape.polygon(14, 7, 22, 7, 22, 14, 32, 34, 30, 38, 6, 38, 4, 34, 14, 14), 21, Dyes.moss, 4);
        // The snake climbs from (13, 35) to (21, 22), where the head in the next line covers its
        // end.
        canvas.part(Shape.curve(3.4, 2, 13, 35, 23, 33, 22, 28, 14, 28, 13, 23, 21, 22), Dyes.gold, 2, 0.6);
        canvas.part(Shape.ellipse(22, 21.5, 3, 2.2), Dyes.gold, 2, 0.7);
    }

    private static void phoenixFeather(Canvas canvas)
    {
        var vane = Shape.blob(27, 2, 33, 12, 28, 24, 17, 32, 10, 30, 9, 20, 16, 8);
        canvas.group(front =>
        {
            front.body(vane, Dyes.scarlet, 6, 0.4);
            front.glaze(Shape.blob(26, 5, 30, 13, 24, 23, 16, 28, 12, 26, 15, 14), Dyes.amber[3]);
            // The two ellipses share their middle and their turn, so the gold one stays centred in
            // the blue.
            front.glaze(Shape.ellipse(22.5, 13, 5, 6).turn(35, 22, 13), Dyes.azure[2]);
            front.glaze(Shape.ellipse(22.5, 13, 2.6, 3.4).turn(35, 22, 13), Dyes.gold[4]);
            // Notches both edges of the vane once the glazes are on, so the colours are cut along
            // with it. The quill is drawn after the group and stays whole.
            front.cut(Shape.polygon(33, 18, 26, 19, 31, 23).and(Shape.polygon(8, 16, 13, 20, 7, 21)));
        });
        canvas.part(Shape.curve(2.4, 2, 25, 6, 17, 21, 5, 38), Dyes.gold, 2, 0.5);
        canvas.glint(7, 8);
        canvas.glint(30, 32, 3);
    }

    private static void wine(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.blob(11, 13, 25, 13, 33, 21, 30, 35, 22, 38, 14, 38, 6, 35, 3, 21), Dyes.copper, 7, 0);
            front.body(Shape.box(10, 9, 16, 6, 2), Dyes.copper, 3, 0.3);
        });
        // The cloth overlaps the top of the neck, and the gold string after it marks where it is
        // tied.
        canvas.part(Shape.polygon(9, 9, 13, 3, 23, 3, 27, 9, 24, 12, 12, 12), Dyes.scarlet, 4, 0.2);
        canvas.part(Shape.stroke(2, 2, 10, 12, 26, 12), Dyes.gold, 2, 0.3);
        canvas.part(Shape.polygon(18, 17, 26, 25, 18, 33, 10, 25), Dyes.scarlet, 3, 0.4);
        // The strokes fit the diamond: at y 23 and 27 it runs from x 12 to 24, and they span 14.5
        // to 21.5.
        canvas.lines(Dyes.gold[4], 1.6, (18, 21, 18, 29.5), (14.5, 23, 21.5, 23), (14.5, 27, 21.5, 27));
    }

    private static void tea(Canvas canvas)
    {
        canvas.part(Shape.ellipse(17, 34, 15, 4), Dyes.jade, 2, 0.4);
        // The handle is centred on the right edge of the cup and drawn before it, so the cup hides
        // its inner half.
        canvas.part(Shape.ring(29, 23, 4.5, 3), Dyes.snow, 2, 0.2);
        canvas.group(front => front.body(Shape.blob(4, 17, 30, 17, 29, 27, 23, 34, 11, 34, 5, 27), Dyes.snow, 6, 0));
        canvas.fill(Shape.ellipse(17, 17.5, 12, 3.4), Dyes.straw[1]);
        canvas.fill(Shape.ellipse(16, 17, 9, 2), Dyes.straw[2]);
        canvas.part(Shape.blob(17, 21, 21, 27, 17, 30, 13, 27), Dyes.pink, 2, 0.5);
        canvas.fill(Shape.blob(10, 24, 14, 26, 16, 30, 11, 29).and(Shape.blob(24, 24, 20, 26, 18, 30, 23, 29)), Dyes.pink[2]);
        // Three wisps of steam, each 1 wide at the cup and 2.4 at the top, and partly transparent.
        foreach (var x in new[] { 11.0, 18, 25 })
        {
            canvas.fill(Shape.curve(1, 2.4, x, 13, x - 2.5, 9.5, x + 1.5, 6, x - 1, 1.5), Palette.WHITE, 0.7);
        }
    }

    private static void riceCake(Canvas canvas)
    {
        // The three faces meet at (18, 21), each in its own shade of green, which gives the block
        // its depth without any shading.
        canvas.group(front =>
        {
            front.fill(Shape.polygon(3, 14, 18, 21, 18, 38, 3, 30), Dyes.moss[2]);
            front.fill(Shape.polygon(18, 21, 33, 14, 33, 30, 18, 38), Dyes.moss[1]);
            front.fill(Shape.polygon(18, 6, 33, 14, 18, 21, 3, 14), Dyes.moss[3]);
            front.lines(Dyes.moss[4], 1, (6, 13.5, 18, 7.5), (11, 16, 23, 10));
        });
        // The strings turn at the middles of the edges: (10.5, 17.5) is halfway between (3, 14)
        // and (18, 21), and the string goes on from there down the side. Moving a corner of the
        // cake means moving these points too.
        canvas.lines(Dyes.cream[2], 2, (10.5, 10, 25.5, 17.5), (25.5, 10, 10.5, 17.5), (10.5, 17.5, 10.5, 34), (25.5, 17.5, 25.5, 34), (3.5, 22, 18, 29), (18, 29, 32.5, 22));
        // The loops of the bow mirror each other about x 18, with turns of 25 and -25, and the
        // knot covers the gap between them.
        canvas.part(Shape.ellipse(14, 8.5, 4, 2.4).turn(25, 14, 8.5).and(Shape.ellipse(22, 8.5, 4, 2.4).turn(-25, 22, 8.5)).and(Shape.circle(18, 10.5, 2)), Dyes.scarlet, 2, 0.5);
    }

    private static void noodles(Canvas canvas)
    {
        canvas.group(front =>
        {
            front.body(Shape.blob(2, 18, 34, 18, 31, 29, 25, 36, 11, 36, 5, 29), Dyes.snow, 6, -0.2);
            front.glaze(Shape.curve(2.4, 2.4, 4, 25, 18, 29, 32, 25), Dyes.azure[2]);
            front.body(Shape.box(11, 34, 14, 4, 1), Dyes.snow, 2, -0.4);
        });
        // The broth covers the rim of the bowl, and noodles, meat and herbs then lie on it in that
        // order.
        canvas.part(Shape.ellipse(18, 18, 16, 5), Dyes.gold, 3, 0.2);
        foreach (var x in new[] { 8.0, 13, 18 })
        {
            // The same curve three times, 5 apart, each running 10 to the right, so neighbours
            // overlap by half.
            canvas.fill(Shape.curve(1.8, 1.8, x, 19, x + 3, 16.5, x + 7, 18, x + 10, 20.5), Palette.CREAM);
        }

        canvas.part(Shape.ellipse(23, 16, 5.5, 2.8).turn(-12, 23, 16), Dyes.copper, 2, 0.2);
        canvas.part(Shape.ellipse(13, 15.5, 4.4, 2.4), Dyes.copper, 2, 0.4);
        canvas.fill(Shape.ellipse(18, 17.5, 3, 1.5).turn(20, 18, 17).and(Shape.ellipse(9, 18.5, 2.4, 1.2)), Dyes.moss[3]);
        canvas.part(Shape.stroke(2.2, 2, 20, 15, 34, 3).and(Shape.stroke(2.2, 2, 17, 14, 30, 1.5)), Dyes.leather, 2, 0.7);
        canvas.fill(Shape.curve(1, 2.2, 8, 11, 5.5, 8, 9, 4.5, 6.5, 1), Palette.WHITE, 0.7);
    }

    private static void stickyRice(Canvas canvas)
    {
        canvas.part(Shape.blob(1, 30, 10, 25, 26, 25, 35, 30, 27, 37, 9, 37), Dyes.moss, 4, 0.3);
        canvas.group(front =>
        {
            front.body(Shape.blob(5, 29, 8, 17, 14, 10, 18, 8, 22, 10, 28, 17, 31, 29, 18, 33), Dyes.scarlet, 8, 0.5);
            for (var i = 0; i < 26; i++)
            {
                // Rows 41 and 42 of the noise give x and y separately, so the grains do not line
                // up along a diagonal. With noise from 0 to 1 they fall between x 7 and 29 and y
                // 12 and 31.
                double x = 7 + 22 * Noise.at(41, i), y = 12 + 19 * Noise.at(42, i);
                // Steps of 50 degrees keep neighbours in the count from lying the same way, and
                // even and odd grains take the bright and the dark end of the ramp.
                front.glaze(Shape.ellipse(x, y, 1.9, 1.1).turn(i * 50, x, y), Dyes.scarlet[i % 2 == 0 ? 4 : 1]);
            }
        });
        canvas.part(Shape.ellipse(18, 9, 4.2, 2.6), Dyes.cream, 2, 0);
    }

    /// <summary>
    /// Does not go through fill: the body takes the colour of the drink directly, with no glass
    /// wall and no level. The handles come first so that the body covers their inner sides.
    /// </summary>
    private static void elixir(Canvas canvas, Ramp ramp, int sign)
    {
        cork(canvas, 18, 1, 8);
        canvas.part(Shape.ring(6, 17, 5, 3).and(Shape.ring(30, 17, 5, 3)), Dyes.gold, 2, 0.2);
        canvas.group(front =>
        {
            front.body(Shape.blob(13, 7, 23, 7, 22, 12, 30, 19, 27, 30, 22, 35, 14, 35, 9, 30, 6, 19, 14, 12), ramp, 7, 0);
            front.body(Shape.box(11, 34, 14, 4, 1), Dyes.gold, 2, 0.2);
        });
        canvas.part(Shape.stroke(3, 3, 13, 10, 23, 10), Dyes.gold, 2, 0.5);
        var mark = Dyes.cream;
        // 0 gives an arrow, 1 a bolt and 2 a shield; any other number gives the eye, so a fifth
        // sign needs a case of its own.
        switch (sign)
        {
            case 0:
                canvas.part(Shape.polygon(18, 14, 25, 22, 21, 22, 21, 31, 15, 31, 15, 22, 11, 22), mark, 2, 0.5);
                break;
            case 1:
                canvas.part(Shape.polygon(20, 13.5, 12, 24, 17, 24, 15, 32.5, 24.5, 21, 19, 21, 23, 13.5), mark, 2, 0.5);
                break;
            case 2:
                canvas.part(Shape.blob(18, 14, 25, 16, 24, 26, 18, 32, 12, 26, 11, 16), mark, 2, 0.5);
                break;
            default:
                canvas.part(Shape.blob(9.5, 23, 18, 17, 26.5, 23, 18, 29), mark, 2, 0.5);
                // The iris takes a shade of the drink, so it stands out against the cream mark and
                // matches the bottle.
                canvas.fill(Shape.circle(18, 23, 3.4), ramp[1]);
                canvas.gleam(17, 22, 1);
                break;
        }
    }

    private static void book(Canvas canvas)
    {
        canvas.group(front =>
        {
            // The pages are laid first and jut out below and to the right of the cover, which
            // hides the rest of them.
            front.fill(Shape.polygon(6, 8, 28, 4, 33, 32, 11, 37), Dyes.cream[2]);
            front.lines(Dyes.cream[0], 1, (12, 35, 32, 30.5), (12, 33, 32, 28.5));
            front.body(Shape.polygon(4, 6, 25, 2, 30, 28, 9, 33), Dyes.azure, 3, 0);
            // The spine shares the cover's left edge, and its other corners lie on the cover's
            // slanting top and bottom. If the cover moves, all four have to follow.
            front.body(Shape.polygon(4, 6, 8, 5.2, 13, 32, 9, 33), Dyes.gold, 2, 0.2);
        });
        canvas.part(Shape.polygon(18, 8, 25, 16.5, 21, 17, 22.5, 25, 17, 26, 15.5, 18, 11.5, 19), Dyes.gold, 2, 0.6);
    }

    /// <summary>
    /// Paints the same sheet and rollers for each scroll and leaves the middle to sign, which gets
    /// a dark shade of the scroll's dye as its ink.
    /// </summary>
    private static void scroll(Canvas canvas, Ramp ramp, Action<Canvas, uint> sign)
    {
        canvas.group(front =>
        {
            front.fill(Shape.box(7, 7, 22, 26), paper[2]);
            front.fill(Shape.box(7, 9, 22, 2.4), paper[1]);
            front.fill(Shape.box(7, 11, 2, 20), ramp[3]);
            front.fill(Shape.box(27, 11, 2, 20), ramp[3]);
        });
        // The rollers cover y 2 to 9 and 31 to 38, and so hide both ends of the sheet, which runs
        // from 7 to 33.
        foreach (var y in new[] { 2.0, 31 })
        {
            canvas.part(Shape.box(1, y + 1.4, 34, 4.4, 2), Dyes.leather, 2, 0.6);
            canvas.part(Shape.box(5, y, 26, 7, 3), ramp, 3, 0.2);
        }

        // Called last, so the sign lies on the finished paper. It has about x 9 to 27 and y 11.4
        // to 31 between the side strips and the rollers.
        sign(canvas, ramp[1]);
    }

    /// <summary>
    /// Takes the ink for the walls only; the roof stays scarlet on any scroll, and the door is a
    /// piece of paper colour.
    /// </summary>
    private static void house(Canvas canvas, uint ink)
    {
        canvas.fill(Shape.polygon(18, 12, 26, 20, 10, 20), Dyes.scarlet[2]);
        canvas.fill(Shape.box(12, 20, 12, 8), ink);
        canvas.fill(Shape.box(16.4, 22.4, 3.4, 6), paper[3]);
    }

    /// <summary>
    /// One curve from the middle outwards, growing from 1.6 to 3 wide, so the inner turn does not
    /// clog.
    /// </summary>
    private static void spiral(Canvas canvas, uint ink) =>
        canvas.fill(Shape.curve(1.6, 3, 18, 20.5, 20, 18, 22, 21, 18.5, 24.5, 13.5, 21, 16, 14.5, 23, 14, 26, 20, 24, 27), ink);

    private static void turnBack(Canvas canvas, uint ink)
    {
        // Taking away the box removes the upper right quarter of the ring, from x 18 and above y
        // 20. The arrowhead is set at that gap and points into it.
        canvas.fill(Shape.ring(18, 21, 5.6, 2.8).minus(Shape.box(18, 12, 12, 8)), ink);
        canvas.fill(Shape.polygon(17, 11, 17, 19.5, 24, 15.2), ink);
    }

    private static void star(Canvas canvas, uint ink)
    {
        canvas.fill(Shape.star(18, 20.5, 8.4, 3.6, 5), ink);
        // A star about half the size in paper colour leaves the first one as an outline.
        canvas.fill(Shape.star(18, 20.5, 4, 1.7, 5), paper[3]);
    }

    private static void ticket(Canvas canvas)
    {
        canvas.group(front =>
        {
            // The notches are cut before the turn, so they stay at the middle of the short sides
            // once the card is tilted.
            var card = Shape.box(2, 10, 32, 20, 2).minus(Shape.circle(2, 20, 3.4)).minus(Shape.circle(34, 20, 3.4)).turn(-18, 18, 20);
            front.body(card, Dyes.amber, 3, 0.4);
            // A box less a box 1.4 smaller on each side leaves a thin frame. It gets the same turn
            // about the same point as the card, or it would lie askew.
            front.glaze(Shape.box(6, 13, 24, 14).minus(Shape.box(7.4, 14.4, 21.2, 11.2)).turn(-18, 18, 20), Dyes.scarlet[1]);
        });
        // The coin sits on the point about which the card turns, so it needs no turn of its own.
        canvas.part(Shape.circle(18, 20, 5.6), Dyes.gold, 3, 0.3);
        canvas.fill(Shape.box(16, 18, 4, 4), Palette.RIM_DARK);
    }

    private static void horn(Canvas canvas)
    {
        canvas.part(Shape.curve(8, 4, 15, 24, 18, 31, 17, 37), Dyes.leather, 2, 0.5);
        canvas.group(front =>
        {
            front.body(Shape.polygon(5, 20, 8, 28, 14, 27, 11, 18), Dyes.scarlet, 3, 0.3);
            front.body(Shape.polygon(11, 18, 27, 4, 33, 27, 14, 27), Dyes.gold, 7, 0.3);
        });
        // The rim closes the wide end of the horn: its middle (30, 15.5) is halfway between the
        // corners (27, 4) and (33, 27), and the turn of 15 degrees follows the slant between them.
        canvas.part(Shape.ellipse(30, 15.5, 3.6, 12).turn(-15, 30, 15.5), Dyes.copper, 3, 0);
        canvas.lines(Palette.CREAM, 1.6, (2, 13, 6, 15), (7, 6, 10, 10.5), (14.5, 2, 15.5, 7));
    }

    private static void purse(Canvas canvas)
    {
        canvas.part(Shape.polygon(10, 3, 14, 6, 18, 2.5, 22, 6, 26, 3, 23, 14, 13, 14), Dyes.scarlet, 4, 0.3);
        canvas.part(Shape.blob(12, 13, 24, 13, 33, 24, 30, 36, 6, 36, 3, 24), Dyes.scarlet, 8, 0);
        // The string covers the seam where the frill, which ends at y 14, meets the bag, which
        // starts at 13.
        canvas.part(Shape.stroke(3, 3, 11, 13, 25, 13), Dyes.gold, 2, 0.4);
        canvas.part(Shape.circle(18, 25, 6.4), Dyes.gold, 3, 0.3);
        canvas.fill(Shape.box(16, 23, 4, 4), Palette.RIM_DARK);
        canvas.part(Shape.ellipse(29, 36, 5, 2.6).and(Shape.ellipse(5, 36.4, 4, 2.2)), Dyes.gold, 2, 0.6);
    }

    /// <summary>
    /// Both states share box, bands and lock; isOpen only chooses what stands above the box and how
    /// long the bands are.
    /// </summary>
    private static void chest(Canvas canvas, Ramp box, Ramp lining, bool isOpen)
    {
        if (isOpen)
        {
            // The light comes before lid and gold, so it shows around them and not over them.
            Shine.light(canvas, 18, 16, 18, 16, Palette.fire[4], 0.9);
            canvas.part(Shape.blob(3, 15, 5, 5, 18, 2, 31, 5, 33, 15), box, 4, -0.3);
            canvas.part(Shape.box(4, 14, 28, 6), lining, 2, -0.5);
            // The coins reach below y 19, the top of the box, which is painted afterwards and
            // makes them look as if they lie inside.
            foreach ((var x, var y) in new[] { (9.0, 17.0), (15, 15), (22, 15.5), (27, 17), (18, 18) })
            {
                canvas.part(Shape.ellipse(x, y, 3.6, 2.8), Dyes.gold, 2, 0.9);
            }
        }
        else
        {
            canvas.part(Shape.blob(3, 20, 4, 9, 10, 6, 26, 6, 32, 9, 33, 20), box, 5, 0.4);
        }

        canvas.part(Shape.box(3, 19, 30, 18, 2), box, 4, 0);
        canvas.lines(box[1], 1, (5, 25, 31, 25), (5, 31, 31, 31));
        foreach (var x in new[] { 4.5, 27 })
        {
            // The bands end at y 37 with the box in both states: 19 + 18 when open, 8 + 29 when
            // closed, where they also run over the lid. On a golden box they turn scarlet, since
            // gold on gold would not show.
            canvas.part(Shape.box(x, isOpen ? 19 : 8, 4.5, isOpen ? 18 : 29, 1), box == Dyes.gold ? Dyes.scarlet : Dyes.gold, 2, 0.3);
        }

        // The lock swaps its colour for the same reason, to azure, and so differs from the bands
        // as well on a golden chest.
        canvas.part(Shape.box(13.5, 17, 9, 9, 2), box == Dyes.gold ? Dyes.azure : Dyes.gold, 3, 0.5);
        canvas.fill(Shape.circle(18, 20.6, 1.5).and(Shape.box(17.3, 21, 1.6, 3.4)), Palette.PLUM);
    }

    private static void key(Canvas canvas)
    {
        canvas.group(front =>
        {
            // The hole is cut out of the shape itself, so whatever is behind shows through. The
            // shaft starts 8.5 from the middle, inside the outer radius of 8.6 and clear of the
            // hole.
            var bow = Shape.circle(25, 11, 8.6).minus(Shape.circle(25, 11, 3.6));
            front.body(Shape.stroke(4.6, 4.6, 19, 17, 5, 33), Dyes.gold, 2, 0.3);
            // The teeth start close to the line of the shaft: at x 13 that line is at y 23.9, and
            // the tooth begins at 24.5.
            front.body(Shape.stroke(4, 4, 9, 29, 14, 34).and(Shape.stroke(4, 4, 13, 24.5, 17, 28.5)), Dyes.gold, 2, 0);
            front.body(bow, Dyes.gold, 3, 0.4);
        });
        canvas.part(Shape.curve(2, 2, 28, 18, 31, 25, 27, 30).and(Shape.polygon(25, 29, 30, 29, 31, 37, 25, 37)), Dyes.scarlet, 2, 0.4);
    }

    private static void egg(Canvas canvas)
    {
        // The nest goes down first and the egg stands in it, its foot at y 34 against the nest's
        // upper edge at 26.
        canvas.part(Shape.blob(2, 30, 9, 26, 27, 26, 34, 30, 29, 37, 7, 37), Dyes.straw, 3, 0.2);
        canvas.group(front =>
        {
            front.body(Shape.blob(18, 2, 26, 9, 30, 21, 26, 31, 18, 34, 10, 31, 6, 21, 10, 9), Dyes.jade, 9, 0.4);
            front.glaze(Shape.ellipse(12.5, 15, 3, 4).and(Shape.ellipse(23, 10, 2.6, 3)).and(Shape.ellipse(22, 23, 4, 3.6)).and(Shape.ellipse(13.5, 26, 2.4, 2)), Dyes.jade[1]);
            front.glaze(Shape.curve(2, 1.4, 12, 8, 10, 12), Palette.WHITE);
        });
        // These straws cross the lower part of the egg, so it seems to sink into the nest; they
        // have to come after it.
        canvas.lines(Dyes.straw[1], 1.4, (4, 33, 14, 30), (12, 35, 25, 31), (22, 35, 32, 31));
        canvas.lines(Dyes.straw[4], 1.2, (7, 35, 17, 32), (18, 36, 29, 33));
    }

    private static void meat(Canvas canvas)
    {
        // The bone is laid first, and the meat covers the place where it goes in.
        canvas.part(Shape.stroke(5, 5, 9, 30, 4, 35).and(Shape.circle(3.6, 32, 3)).and(Shape.circle(7, 36, 3)), Dyes.cream, 2, 0.2);
        canvas.part(Shape.blob(10, 30, 9, 20, 15, 8, 27, 3, 34, 10, 32, 21, 22, 29), Dyes.copper, 8, 0);
        canvas.fill(Shape.curve(2.4, 1.4, 14, 17, 18, 10, 25, 7), Dyes.copper[4]);
        canvas.lines(Dyes.chestnut[1], 1.6, (17, 24, 22, 17), (22, 25, 28, 17), (27, 20, 31, 13));
        canvas.fill(Shape.curve(1, 2, 6, 14, 4, 10, 7, 7, 5, 2), Palette.WHITE, 0.7);
    }

    private static void nameTag(Canvas canvas)
    {
        // The cord begins and ends at (18, 9), just below the top of the plate, which is drawn
        // next and hides both ends.
        canvas.part(Shape.curve(2, 2, 18, 9, 12, 3, 18, 0.8, 24, 3, 18, 9), Dyes.scarlet, 1.6, 0.4);
        canvas.part(Shape.polygon(11, 8, 25, 8, 30, 13, 30, 37, 6, 37, 6, 13), Dyes.leather, 4, 0.8);
        canvas.fill(Shape.circle(18, 12, 1.8), Palette.PLUM);
        canvas.fill(Shape.box(9.5, 17, 17, 16.5), paper[3]);
        // The strokes stay within the paper, which spans x 9.5 to 26.5; the pen after them may
        // cross its edge.
        canvas.lines(Palette.RIM_DARK, 1.5, (12, 21, 19, 21), (12, 25, 24, 25), (12, 29, 21, 29));
        canvas.part(Shape.stroke(2.6, 1.6, 32, 16, 22, 31), Dyes.azure, 2, 0.4);
    }

    private static void rocket(Canvas canvas)
    {
        canvas.part(Shape.stroke(2, 2, 15, 24, 5, 38), Dyes.leather, 1.5, 0.9);
        canvas.group(front =>
        {
            var tube = Shape.stroke(10, 10, 14, 25, 24, 11);
            front.body(tube, Dyes.scarlet, 4, 0.2);
            // The gold bands run almost square to the tube and are drawn longer than it is wide;
            // clipping to the tube gives them clean ends. The second band works the same way.
            front.glaze(Shape.stroke(2.4, 2.4, 11, 18, 20.6, 24.6).within(tube), Dyes.gold[3]);
            front.glaze(Shape.stroke(2.4, 2.4, 15, 12, 25, 19).within(tube), Dyes.gold[3]);
        });
        canvas.part(Shape.polygon(17.5, 6.5, 31, 1.5, 29.6, 15), Dyes.gold, 3, 0.4);
        canvas.fill(Shape.star(6, 9, 5.4, 1.5, 4), Dyes.amber[4]);
        canvas.fill(Shape.star(30, 27, 6.4, 1.8, 4), Palette.water[4]);
        canvas.fill(Shape.star(23, 35, 4, 1.2, 4), Dyes.pink[3]);
    }

    private static void lantern(Canvas canvas)
    {
        Shine.light(canvas, 18, 17, 18, 17, Palette.fire[3], 0.8);
        // Painting each petal at 18 plus or minus an offset mirrors it about the middle: the outer
        // tips lie at x 1 and 35.
        foreach (var side in new[] { -1.0, 1 })
        {
            canvas.part(Shape.blob(18, 31, 18 + side * 17, 20, 18 + side * 15, 31), Dyes.pink, 3, -0.2);
            canvas.part(Shape.blob(18, 32, 18 + side * 7, 20, 18 + side * 13, 13.5, 18 + side * 12, 26), Dyes.pink, 3, 0.2);
        }

        canvas.part(Shape.box(13.5, 12, 9, 18, 2), Dyes.cream, 3, 0.2);
        canvas.fill(Shape.blob(18, 2, 21.5, 8, 18, 13, 14.5, 8), Palette.fire[3]);
        canvas.fill(Shape.blob(18, 6, 19.8, 9.4, 18, 12, 16.2, 9.4), Palette.CREAM);
        // The front petal covers the foot of the candle, which ends at y 30, and the leaf then
        // covers the foot of the flower.
        canvas.part(Shape.blob(18, 21, 23, 28, 18, 34, 13, 28), Dyes.pink, 4, 0.6);
        canvas.part(Shape.blob(2, 33, 18, 31, 34, 33, 18, 38.5), Dyes.moss, 3, 0.2);
    }

    private static void charm(Canvas canvas)
    {
        canvas.part(Shape.curve(2.2, 2.2, 18, 9, 13, 5, 18, 1.5, 23, 5, 18, 9), Dyes.gold, 2, 0.4);
        canvas.part(Shape.polygon(11, 8, 25, 8, 28, 12, 28, 30, 8, 30, 8, 12), Dyes.scarlet, 4, 0.2);
        // The same box less box as on the ticket, here leaving a frame 1.5 wide.
        canvas.fill(Shape.box(10.5, 12, 15, 15.5).minus(Shape.box(12, 13.5, 12, 12.5)), Dyes.gold[3]);
        for (var i = 0; i < 4; i++)
        {
            // Quarter turns about (18, 19.7) put the leaves at (18, 15.9), (21.8, 19.7), (18,
            // 23.5) and (14.2, 19.7). Their middles are 5.4 apart with a radius of 2.8, so
            // neighbours just overlap.
            canvas.fill(Shape.circle(18, 15.9, 2.8).turn(i * 90, 18, 19.7), Dyes.moss[3]);
        }

        canvas.fill(Shape.curve(1.4, 1.2, 18, 20, 19, 25, 21, 26), Dyes.moss[4]);
        // The tassels hang from the lower edge of the plate, at y 30, and widen from 2.6 to 3.2.
        foreach (var x in new[] { 12.0, 18, 24 })
        {
            canvas.part(Shape.stroke(2.6, 3.2, x, 30.5, x, 37), Dyes.gold, 1.6, 0.2);
        }
    }
}
