/*
 * Paints the arena's four houses, one method each, and registers their ruins with a gallery. A
 * house takes its middle line x from the canvas width and its ground line from the height, then
 * builds from back to front: shadow, walls, door, roof. Later strokes cover earlier ones, so the
 * order of calls is part of the picture. Roofs sit at fixed heights from the top while doors and
 * steps count from the ground, so a taller canvas lengthens the walls between them.
 */
using Vardeen.Art.Core;
using Vardeen.Art.World;

namespace Vardeen.Art.Creatures;

/// <summary>
/// The four houses that the arena's sides defend, with roofs in the colours of their flags: red, yellow, green and violet.
/// Each is as wide as the ruin that takes its place, and has a thing of power where the game lays its glow: in the tower, over the ridge, on the platform, in the chimney.
/// </summary>
public static class ArenaHouses
{
    /// <summary>
    /// This ramp and the two below each colour a standing house and its ruin alike, so a change
    /// shows in both.
    /// </summary>
    private static readonly Ramp saffron = new(0x8E4F22, 0xCB8A31, Palette.RIM_GOLD, 0xFFE36B, Palette.RIM_PALE);
    private static readonly Ramp moss = new(0x1C3835, 0x2A5A3C, 0x38703E, 0x50903F, 0x7BB54A);
    private static readonly Ramp plum = new(Palette.PLUM, 0x5A3488, 0x965CC4, 0xA892B4, 0xD79FEC);

    /// <summary>What the game puts in the place of a house that has fallen.</summary>
    public static void addRuins(Gallery gallery)
    {
        // The ruins follow the order of the house methods below and take the same roof ramps, so
        // nhabe2 belongs to iceHall. The gallery gets only an action, and nothing is painted until
        // it runs that.
        gallery.add("/bg/nhabe1", 72, 74, canvas => Ruins.draw(canvas, Palette.roof, Palette.red, 0.52, 710));
        gallery.add("/bg/nhabe2", 112, 57, canvas => Ruins.draw(canvas, saffron, saffron, 0.62, 720));
        gallery.add("/bg/nhabe3", 94, 54, canvas => Ruins.draw(canvas, moss, Palette.limestone, 0.62, 730));
        gallery.add("/bg/nhabe4", 105, 63, canvas => Ruins.draw(canvas, plum, plum, 0.6, 740));
    }

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>
    /// Lays discs that shrink as they go: for radius 12 the gold reaches 16 from the middle, the
    /// dark 13 and the light 12, which leaves a gold ring of 3 and a dark line of 1. The white
    /// glint lies up and to the left.
    /// </summary>
    private static void orb(Canvas canvas, double x, double y, double radius, Ramp light)
    {
        layer(canvas, frame => frame.body(Shape.circle(x, y, radius + 4), Coats.gold, 4, 0));
        canvas.fill(Shape.circle(x, y, radius + 1), Palette.PLUM);
        canvas.body(Shape.circle(x, y, radius), light, radius, 0.4);
        canvas.fill(Shape.circle(x - radius * 0.35, y - radius * 0.4, radius * 0.24), Palette.WHITE);
    }

    private static void steps(Canvas canvas, int x, int ground, int half)
    {
        for (var i = 0; i < 2; i++)
        {
            // The second step is 4 wider on either side and starts 5 lower, where the first one
            // ends: with half 20 they are 40 and 48 wide.
            canvas.rect(x - half - i * 4, ground - 3 + i * 5, (half + i * 4) * 2, 5, Palette.limestone[0]);
            // One pixel in from both sides and one less in height, so the dark rectangle stays
            // visible as an edge at the sides and foot.
            canvas.rect(x - half - i * 4 + 1, ground - 3 + i * 5, (half + i * 4) * 2 - 2, 4, Palette.limestone[5 - i]);
        }
    }

    public static void fireTower(Canvas canvas)
    {
        int x = canvas.width / 2, ground = canvas.height - 12;
        Foliage.shadow(canvas, x, canvas.height - 1, x - 6);
        Joinery.plinth(canvas, 12, ground - 10, x * 2 - 24, 11);
        // Starting at 140 with a height of ground - 150, the wall ends at ground - 10, where the
        // plinth begins. Move one and the other must follow.
        Joinery.wall(canvas, 22, 140, x * 2 - 44, ground - 150, Palette.sand);
        Joinery.door(canvas, x - 17, ground - 54, 34, 44, Palette.red);
        foreach (var side in new[] { -1, 1 })
        {
            Joinery.post(canvas, x + side * 44 - 4, 136, ground - 145, Palette.red, 8);
            Joinery.lantern(canvas, x + side * 31, 160, 7, Palette.red);
        }

        steps(canvas, x, ground, 20);
        // The lower roof comes before the upper storey, whose wall reaches down to 114 and must
        // stand in front of it.
        Roofs.hip(canvas, x, 112, 40, 142, x - 7, Palette.roof, 10);
        Joinery.wall(canvas, x - 36, 68, 72, 46, Palette.sand);
        Joinery.post(canvas, x - 38, 66, 48, Palette.red, 7);
        Joinery.post(canvas, x + 31, 66, 48, Palette.red, 7);
        orb(canvas, x - 5, 92, 12, Palette.fire);
        Roofs.hip(canvas, x, 28, 18, 68, 56, Palette.roof, 12);
        layer(canvas, spire => spire.body(Shape.polygon(x, 3, x + 5, 16, x + 3, 24, x - 3, 24, x - 5, 16), Coats.gold, 3, 0.3));
    }

    public static void iceHall(Canvas canvas)
    {
        int x = canvas.width / 2, ground = canvas.height - 12;
        Foliage.shadow(canvas, x, canvas.height - 1, x - 6);
        Joinery.plinth(canvas, 16, ground - 10, x * 2 - 32, 11);
        Joinery.wall(canvas, 28, 96, x * 2 - 56, ground - 106, Palette.sand);
        Joinery.door(canvas, x - 20, ground - 60, 40, 50, Palette.water);
        foreach (var side in new[] { -1, 1 })
        {
            Joinery.window(canvas, x + side * 54 - 12, ground - 50, 24, 22);
            Joinery.post(canvas, x + side * 30 - 4, 92, ground - 101, saffron, 8);
            Joinery.post(canvas, x + side * 80 - 4, 92, ground - 101, saffron, 8);
        }

        steps(canvas, x, ground, 24);
        Roofs.hip(canvas, x, 40, 50, 100, x - 8, saffron, 16);
        foreach (var side in new[] { -1, 1 })
        {
            layer(canvas, horn => horn.body(Shape.curve(7, 2.5, x + side * 14, 33, x + side * 26, 26, x + side * 24, 10), Coats.gold, 3, 0.1));
        }

        // Laid last, so that the orb stands before the roof and the horns.
        orb(canvas, x, 19, 12, Palette.water);
    }

    public static void poisonKeep(Canvas canvas)
    {
        int x = canvas.width / 2, ground = canvas.height - 10;
        Foliage.shadow(canvas, x, canvas.height - 1, x - 6);
        var keep = Shape.polygon(26, 74, x * 2 - 26, 74, x * 2 - 14, ground, 14, ground);
        canvas.fill(keep.grow(1), Palette.limestone[0]);
        canvas.paint(keep, (px, py) =>
        {
            // Stones are 22 wide and 11 high, and odd rows shift by half a stone. Pixel (21, 75)
            // is in row 6 at place 21, a joint; (21, 80) is in row 7, shifts to 32 and lands at
            // place 10, on a stone's face. The tone drops from left to right.
            int row = py / 11, shift = px + row % 2 * 11, inX = shift % 22, inY = py % 11, tone = px < x * 0.7 ? 4 : px < x * 1.45 ? 3 : 2;
            var isMossy = Noise.soft(437, px / 13.0, py / 9.0, 99, 99) > 0.72;
            // Moss hides the upright joints but keeps the flat ones dark. A stone's top row is one
            // shade lighter, up to index 5.
            return isMossy ? moss[inY == 10 ? 1 : 3] : Palette.limestone[inY == 10 || inX == 21 ? 1 : inY == 0 ? tone + 1 : tone];
        });
        Joinery.door(canvas, x - 19, ground - 50, 38, 50, moss);
        foreach (var side in new[] { -1, 1 })
        {
            Joinery.window(canvas, x + side * 47 - 9, ground - 44, 18, 18);
            Joinery.lantern(canvas, x + side * 28, ground - 50, 7, Palette.leaf);
        }

        Roofs.hip(canvas, x, 46, 48, 80, x - 8, moss, 13);
        layer(canvas, stand => stand.body(Shape.polygon(x - 16, 30, x + 16, 30, x + 11, 45, x - 11, 45), Palette.limestone, 5, 0.2));
        layer(canvas, cauldron =>
        {
            cauldron.body(Shape.blob(x - 24, 12, x + 24, 12, x + 20, 27, x + 9, 34, x - 9, 34, x - 20, 27), Coats.black, 9, 0.2);
            cauldron.body(Shape.ellipse(x, 12, 25, 6), Coats.black, 3, 0.8);
        });
        // Smaller than the black rim of 25 by 6, so that a band of the rim stays around it.
        canvas.fill(Shape.ellipse(x, 11.5, 20, 4), Palette.leaf[3]);
        canvas.fill(Shape.ellipse(x - 5, 10.5, 10, 1.6), Palette.leaf[4]);
        foreach ((var bx, var by, var size) in new[] { (8.0, 9.0, 4.0), (-11, 10, 3) })
        {
            layer(canvas, bubble => bubble.body(Shape.circle(x + bx, by, size), Palette.leaf, 3, 0.8));
        }
    }

    public static void smithy(Canvas canvas)
    {
        int x = canvas.width / 2, ground = canvas.height - 10, chimney = x + 44;
        Foliage.shadow(canvas, x, canvas.height - 1, x - 6);
        Joinery.plinth(canvas, 16, ground - 8, x * 2 - 32, 9);
        Joinery.boards(canvas, 26, 94, x * 2 - 52, ground - 102);
        canvas.rect(x - 62, ground - 50, 62, 42, Palette.timber[0]);
        canvas.glow(x - 33, ground - 29, 27, 20, Palette.purple[2], 0.9, 4);
        layer(canvas, anvil => anvil.body(Shape.polygon(x - 54, ground - 25, x - 22, ground - 25, x - 26, ground - 19, x - 34, ground - 17, x - 30, ground - 8, x - 48, ground - 8, x - 44, ground - 17, x - 52, ground - 20), Coats.grey, 4, 0.3));
        canvas.fill(Shape.stroke(4, 4, x - 48, ground - 28, x - 28, ground - 28), Palette.purple[3]);
        Joinery.door(canvas, x + 22, ground - 52, 34, 44, plum);
        // The outer two posts end flush with the boards; the inner two overlap the edges of the
        // dark opening by 2.
        foreach (var post in new[] { 26, x - 68, x - 2, x * 2 - 34 })
        {
            Joinery.post(canvas, post, 92, ground - 100, plum, 8);
        }

        var stack = Shape.polygon(chimney - 13, 10, chimney + 13, 10, chimney + 16, 76, chimney - 16, 76);
        canvas.fill(stack.grow(1), Palette.timber[0]);
        canvas.paint(stack, (px, py) => Palette.roof[py % 6 == 5 || (px + py / 6 % 2 * 5) % 10 == 0 ? 1 : px < chimney - 4 ? 4 : px < chimney + 6 ? 3 : 2]);
        Roofs.hip(canvas, x, 42, 52, 98, x - 8, plum, 14);
        // Paints the upper chimney again, in front of the roof that has just covered it. The
        // slanted foot runs down to the right with the roof. The brick pattern counts in canvas
        // pixels, so it must stay the same as in the first painting for the courses to meet.
        var above = Shape.polygon(chimney - 13, 10, chimney + 13, 10, chimney + 15, 58, chimney - 15, 50);
        canvas.fill(above.grow(1), Palette.timber[0]);
        canvas.paint(above, (px, py) => Palette.roof[py % 6 == 5 || (px + py / 6 % 2 * 5) % 10 == 0 ? 1 : px < chimney - 4 ? 4 : px < chimney + 6 ? 3 : 2]);
        layer(canvas, rim => rim.body(Shape.box(chimney - 17, 5, 34, 8, 1), Palette.limestone, 3, 0.4));
        canvas.fill(Shape.ellipse(chimney, 6.5, 11, 2.2), Palette.purple[2]);
        layer(canvas, sign =>
        {
            sign.body(Shape.circle(x - 3, 38, 14), Coats.gold, 5, 0.1);
            sign.body(Shape.star(x - 3, 38, 10, 4.4, 4), Palette.purple, 3, 0.6);
        });
    }
}
