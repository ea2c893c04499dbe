/*
 * Paints two framed boards and a button. A board is built from the rim inwards by laying shrunken
 * copies of one outline over each other, with polish filling its two surfaces and title adding the
 * words where there are any. The board's measures are fixed, so its canvas must be 860 by 600,
 * twice the registered size.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Whole dialog boards that carry their own frame, and the golden button that opens them.</summary>
public static class Boards
{
    private const int WIDTH = 860;
    private const int HEIGHT = 600;

    public static void add(Gallery gallery)
    {
        gallery.add("/interface/topup_panel", 430, 300, canvas => board(canvas, 160, Palette.wood[2], Palette.wood[4]));
        gallery.add("/interface/giftcode_panel", 430, 300, canvas =>
        {
            board(canvas, 140, Palette.RIM_DARK, Palette.RIM_COPPER);
            title(canvas, "GIFTCODE", WIDTH / 2.0, 48, 50);
        });
        gallery.add("/interface/topup_menu_button", 86, 30, canvas =>
        {
            Trim.plate(canvas, Shape.box(0, 0, 172, 60, 10), Palette.brass[1], Palette.brass[2], Palette.brass[4]);
            title(canvas, "VIP", 86, 14, 32);
        });
    }

    private static void board(Canvas canvas, int header, uint bodyColour, uint headerColour)
    {
        var edge = Shape.box(0, 0, WIDTH, HEIGHT, 14);
        canvas.fill(edge, Palette.wood[0]);
        canvas.body(edge.grow(-2), Palette.brass, 5);
        canvas.fill(edge.grow(-9), Palette.RIM_DARK);
        polish(canvas, edge.grow(-11), bodyColour, Palette.wood[1]);
        // The header goes over the finished body, cut off at its height; the two strips that
        // follow mark the border.
        polish(canvas, edge.grow(-11).within(Shape.box(0, 0, WIDTH, header)), headerColour, Palette.wood[3]);
        canvas.rect(12, header, WIDTH - 24, 3, Palette.brass[2]);
        canvas.rect(12, header + 3, WIDTH - 24, 3, Palette.wood[0]);
        canvas.fill(edge.grow(-19).minus(edge.grow(-21)), Palette.brass[1]);

        var corner = new Canvas(60, 60);
        // Only the upper left corner is drawn; the other three are flipped copies.
        corner.layer(layer => Trim.fitting(layer, 5, 5), Palette.wood[0]);
        canvas.draw(corner, 0, 0);
        canvas.draw(corner.mirrored(), WIDTH - 60, 0);
        canvas.draw(corner.upsideDown(), 0, HEIGHT - 60);
        canvas.draw(corner.mirrored().upsideDown(), WIDTH - 60, HEIGHT - 60);
    }

    private static void polish(Canvas canvas, Shape shape, uint colour, uint line)
    {
        var tile = new Canvas(128, 64).tiling();
        tile.grain(colour, line, 67, 9);
        // Board coordinates run far past the tile of 128 by 64, so it has to repeat. The mask
        // drops the top eight bits of the colour.
        canvas.paint(shape, (x, y) => tile.get(x, y) & 0xFFFFFF);
    }

    private static void title(Canvas canvas, string words, double middle, double y, double height)
    {
        // Letter widths count for a height of 100, so this steps back by half the real width: 400
        // at height 50 gives 100.
        var text = Lettering.line(words, middle - Lettering.width(words) * height / 200, y, height);
        canvas.fill(text.grow(3).move(0, 2), Palette.wood[0]);
        canvas.fill(text.grow(2.4), Palette.RIM_DEEP);
        canvas.body(text, Palette.fire, 3, 0.6);
    }
}
