/*
 * Registers strips of animation frames with the gallery, each under a path and with a function
 * that draws one frame by its number. Most of the drawing is left to other classes; only the ink
 * beasts are composed here, by setting a finished beast over a fading brush stroke and letting
 * noise eat pixels from it.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>The great skills of the classes: strips of square frames that the game turns, enlarges and fades.</summary>
public static class JobSkills
{
    private const int SIDE = 96;

    public static void add(Gallery gallery)
    {
        foreach ((var name, var draw) in InkBeasts.all)
        {
            gallery.addGrid($"/jobskill/hoasu_{name}_anim", SIDE, SIDE, 4, 1, (canvas, frame) => painted(canvas, frame, draw));
        }

        for (var i = 0; i < GoldenSpear.KINDS; i++)
        {
            // A lambda would capture the loop's own variable, which has moved on if the drawing
            // happens later; the copy fixes the number for this strip.
            var kind = i;
            gallery.addGrid($"/jobskill/thuongsi_skill_{i:00}_anim", SIDE, SIDE, GoldenSpear.FRAMES, 1, (canvas, frame) => GoldenSpear.draw(canvas, kind, frame));
        }

        forms(gallery);
    }

    private static void forms(Gallery gallery)
    {
        foreach ((var name, var draw) in new (string, Action<Canvas, HeroSkills.Move, int>)[]
        {
            ("hoa_ky", HeroSkills.fire), ("selvane", HeroSkills.fairy), ("torvik", HeroSkills.warrior),
        })
        {
            foreach (var move in Enum.GetValues<HeroSkills.Move>())
            {
                // The path holds the lower-case name of the enum member, so renaming a move
                // renames its strip.
                gallery.addGrid($"/jobskill/{name}_{move.ToString().ToLowerInvariant()}_anim", SIDE, SIDE, HeroSkills.PHASES, 1, (canvas, phase) => draw(canvas, move, phase));
            }
        }

        foreach ((var name, var draw) in new (string, Action<Canvas, int>)[]
        {
            ("holy_shield", ClassSkills.holyShield), ("judgment_sword", ClassSkills.judgment),
            ("shadow_step", RunningShadow.draw), ("night_assassination", ClassSkills.assassination),
            ("astral_burst", ClassSkills.astralBurst), ("ice_meteor", ClassSkills.iceMeteor),
            ("moon_arrow", ClassSkills.moonArrow), ("arrow_rain", ClassSkills.arrowRain),
        })
        {
            gallery.addGrid($"/jobskill/{name}_sheet", SIDE, SIDE, ClassSkills.FRAMES, 1, draw);
        }
    }

    /// <summary>A painted beast gathers out of ink, leaps, strikes, and runs back into drops.</summary>
    private static void painted(Canvas canvas, int frame, Action<Canvas, bool> draw)
    {
        // The beast needs a canvas of its own, because its pixels are sifted and shifted one by
        // one before they reach the picture. Frames 0 and 1 show the leap, 2 and 3 the strike.
        var beast = new Canvas(canvas.width, canvas.height);
        draw(beast.view(8, 8, 0.92), frame > 1);
        brushStroke(canvas, frame);
        for (var x = 0; x < canvas.width; x++)
        {
            // Cubing lets few columns run far: noise of 0.5 gives about 4 pixels, 1 gives 34.
            var run = frame == 3 ? 34 * Math.Pow(Noise.soft(211, x / 5.0, 0.5, 64, 1), 3) : 0;
            for (var y = 0; y < canvas.height; y++)
            {
                var pixel = beast.get(x, y - (int)run);
                var grain = 0.6 * Noise.soft(213, x / 9.0, y / 6.0, 64, 64) + 0.4 * Noise.soft(214, x / 3.0, y / 2.5, 128, 128);
                // It grows from the tail forwards, and comes apart everywhere.
                var kept = frame switch { 0 => 0.95 - 0.55 * x / canvas.width, 3 => 0.52, _ => 1.1 };
                if (pixel >> 24 != 0 && grain < kept)
                {
                    canvas.put(x, y, pixel);
                }
            }
        }

        for (var i = 0; i < 14 && frame is 0 or 3; i++)
        {
            // Steps of 2.4 radians, close to the golden angle, scatter the drops without visible
            // spokes.
            double angle = i * 2.4, far = 46 + 40 * Noise.at(215, i), size = 1.4 + 3.6 * Noise.at(216, i);
            double x = 96 + Math.Cos(angle) * far, y = 100 + Math.Sin(angle) * far * 0.75;
            canvas.fill(frame == 3 ? Shape.blob(x, y - size * 2.2, x + size, y + size * 0.5, x, y + size * 1.4, x - size, y + size * 0.5) : Shape.circle(x, y, size), InkBeasts.ink[i % 3 + 2]);
        }
    }

    /// <summary>The turn of the brush from which a beast comes: whole at first, then ever drier.</summary>
    private static void brushStroke(Canvas canvas, int frame)
    {
        for (var y = 0; y < canvas.height; y++)
        {
            for (var x = 0; x < canvas.width; x++)
            {
                double dx = x - 96, dy = (y - 104) * 1.35, reach = Math.Sqrt(dx * dx + dy * dy), along = (Math.Atan2(dy, dx) / (2 * Math.PI) + 1.3) % 1;
                // The stroke is 4 wide to either side at its ends and 15 at its fullest, about a
                // third of the way along.
                var across = (reach - 78) / (4 + 11 * Math.Sin(Math.PI * Math.Pow(along, 0.6)));
                if (Math.Abs(across) >= 1)
                {
                    continue;
                }

                // Later frames and later parts of the turn hold less ink. In frame 3 the limit
                // falls below zero after two thirds, so the end of the stroke is gone.
                double dry = Noise.soft(217, reach / 1.7, along * 22, 128, 22), wet = frame switch { 0 => 0.86, 1 => 0.55, 2 => 0.34, _ => 0.2 } - along * 0.3;
                if (dry < wet)
                {
                    canvas.dot(x, y, InkBeasts.ink[dry < wet * 0.5 ? 3 : 4], frame == 0 ? 0.9 : 0.7);
                }
            }
        }
    }
}
