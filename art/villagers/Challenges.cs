/*
 * Draws a code as a row of tilted paper cards, one for each character, with a brushed figure on
 * each. Place and tilt come from noise seeded only with the code's characters and their index, not
 * from a running random state. Within a card the order is paper, border, shade of the ink, ink,
 * and all of them turn about the card's centre by the same angle.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>Paper charms over a spellbound monster. Whoever types their figures, which are also the picture's name, breaks the spell.</summary>
public static class Challenges
{
    public const int WIDTH = 70, HEIGHT = 28;

    /// <summary>Figures that every layout of the keys has.</summary>
    public static readonly string[] codes = ["2413", "5132", "3524", "1452", "4215", "3141", "2553", "5324", "1235", "4351", "2145", "5413"];

    public static void draw(Canvas canvas, string code)
    {
        for (var i = 0; i < code.Length; i++)
        {
            // For "2413" the second card gets 52 * 7 + 3 + 50 = 417. Place and first figure take
            // part, so a repeated figure doesn't have to tilt the same way.
            var seed = code[i] * 7 + i * 3 + code[0];
            double x = 19 + i * 34, y = 28 + Noise.at(seed, i) * 4 - 2, turn = Noise.at(seed, i, 1) * 20 - 10;
            var figure = code[i];
            canvas.layer(front =>
            {
                front.body(Shape.box(x - 13, y - 23, 26, 46, 1.5).turn(turn, x, y), Dyes.gold, 3, 0.5);
                // The smaller box cut from the larger leaves a frame 1.2 thick.
                front.glaze(Shape.box(x - 10.5, y - 20.5, 21, 41).minus(Shape.box(x - 9.3, y - 19.3, 18.6, 38.6)).turn(turn, x, y), Dyes.scarlet[3]);
            }, Dyes.OUTLINE);
            // Scaled before it is moved, so that scaling doesn't shift its place. Any character
            // but 1 to 4 is drawn as a 5, so codes must keep to 1 to 5.
            var ink = digit(figure).scale(1.02).move(x - 10.2, y - 15.5).turn(turn, x, y);
            canvas.fill(ink.move(1, 1), Dyes.gold[2]);
            canvas.fill(ink, Dyes.scarlet[1]);
        }
    }

    // Brushed in a box of 20 by 30.
    private static Shape digit(char figure) => figure switch
    {
        '1' => Shape.stroke(3, 4.5, 5, 8, 11, 2.5).and(Shape.stroke(4.5, 5, 11, 2.5, 11, 28)),
        '2' => Shape.curve(3.6, 4.6, 3, 9, 5, 3.5, 11, 2, 16, 6, 14, 14, 4, 27).and(Shape.stroke(4.6, 3.4, 4, 27, 17, 27)),
        '3' => Shape.curve(3.6, 4.4, 3, 5, 9, 2, 15, 5, 14, 11, 8, 13.5).and(Shape.curve(4.4, 3.6, 8, 13.5, 15.5, 16, 16, 23, 10, 28, 3, 25.5)),
        '4' => Shape.stroke(3.8, 4.2, 12, 2, 3, 19).and(Shape.stroke(4.2, 3.6, 3, 19, 18, 19)).and(Shape.stroke(4.4, 4.8, 13, 10, 13, 28)),
        _ => Shape.stroke(3.6, 4.2, 16, 3, 5, 3).and(Shape.stroke(4, 4, 5, 3, 4.4, 13)).and(Shape.curve(4, 3.6, 4.4, 13, 11, 11, 16.5, 15.5, 16, 23, 10, 28, 3, 25.5)),
    };
}
