using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>What miners leave underground, and the light that they work by.</summary>
public static class Mining
{
    /// <summary>Light on the ground around a fire. It lies a tile below its place, so that the fire stands in its middle.</summary>
    public static Decoration light(string name, uint colour) => new(name, 168, 112, 0, 0, canvas =>
        canvas.glow(168, 112, 166, 110, colour, 0.3, 6))
    {
        sunk = 68,
    };

    /// <summary>Rails that run left to right on the tile below their place, under everyone's feet.</summary>
    public static Decoration rails() => new("rails", 72, 24, 0, 0, canvas =>
    {
        for (var x = 4; x < 144; x += 16)
        {
            canvas.rect(x, 5, 9, 39, Palette.timber[0]);
            canvas.rect(x + 1, 6, 7, 36, Palette.timber[2]);
            canvas.rect(x + 1, 6, 2, 36, Palette.timber[3]);
        }

        foreach (var y in new[] { 11, 32 })
        {
            canvas.rect(0, y, 144, 6, Palette.stone[0]);
            canvas.rect(0, y + 1, 144, 3, Palette.stone[3]);
            canvas.rect(0, y + 3, 144, 2, Palette.stone[2]);
        }
    })
    {
        sunk = 24,
    };

    public static Decoration cart() => new("mine cart", 56, 48, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 58, 90, 46);
        for (var i = 0; i < 7; i++)
        {
            Rocks.boulder(canvas, 26 + i % 4 * 20, 26 - i / 4 * 10 + i % 2 * 3, 12, 11, i % 3 == 0 ? Palette.jade : Palette.limestone, 810 + i);
        }

        var body = Shape.polygon(8, 32, 104, 32, 94, 78, 18, 78);
        canvas.fill(body.grow(1), Palette.timber[0]);
        canvas.paint(body, (x, y) => Palette.deck[y % 12 == 0 ? 0 : y % 12 == 1 ? 4 : x < 36 ? 3 : 2]);
        canvas.rect(6, 30, 100, 6, Palette.stone[0]);
        canvas.rect(7, 31, 98, 3, Palette.stone[3]);
        foreach (var x in new[] { 32, 80 })
        {
            canvas.rect(x - 4, 35, 6, 43, Palette.stone[1]);
            canvas.rect(x - 3, 35, 2, 43, Palette.stone[3]);
            canvas.fill(Shape.circle(x, 81, 10), Palette.stone[0]);
            canvas.body(Shape.circle(x, 81, 9), Palette.stone, 4);
            canvas.fill(Shape.circle(x, 81, 3), Palette.stone[0]);
        }
    });

    public static Decoration ore() => new("heap of ore", 64, 44, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 66, 82, 56);
        (int x, int y)[] places = [(64, 24), (44, 40), (84, 42), (64, 46), (24, 62), (104, 64), (48, 66), (80, 68), (64, 74)];
        for (var i = 0; i < places.Length; i++)
        {
            Rocks.boulder(canvas, places[i].x, places[i].y, 17, 14, i % 4 == 1 ? Palette.bamboo : i % 4 == 2 ? Palette.jade : Palette.limestone, 830 + i);
        }
    });

    /// <summary>A timbered gallery into the rock, to stand before a cliff.</summary>
    public static Decoration gallery() => new("mine gallery", 104, 92, 4, 1, canvas =>
    {
        var mouth = Shape.blob(28, 180, 30, 60, 104, 36, 178, 60, 180, 180);
        Rocks.boulder(canvas, 104, 96, 102, 92, Palette.limestone, 850);
        canvas.fill(mouth, Palette.stone[0]);
        canvas.fill(mouth.scale(0.8, 104, 180), Palette.timber[0]);
        canvas.glow(104, 150, 50, 40, Palette.fire[2], 0.35, 4);
        foreach (var x in new[] { 26, 164 })
        {
            canvas.rect(x, 52, 18, 130, Palette.timber[0]);
            canvas.rect(x + 2, 53, 14, 128, Palette.deck[2]);
            canvas.rect(x + 3, 53, 4, 128, Palette.deck[4]);
        }

        canvas.rect(12, 40, 184, 20, Palette.timber[0]);
        canvas.rect(14, 42, 180, 16, Palette.deck[2]);
        canvas.rect(14, 42, 180, 5, Palette.deck[4]);
        canvas.rect(102, 58, 4, 14, Palette.timber[0]);
        canvas.glow(104, 82, 28, 26, Palette.fire[4], 0.5, 4);
        canvas.fill(Shape.circle(104, 80, 10), Palette.timber[0]);
        canvas.fill(Shape.circle(104, 80, 8), Palette.fire[3]);
        canvas.fill(Shape.circle(102, 78, 4), Palette.fire[4]);
    });
}
