/*
 * Hands the gallery a painter for each numbered effect sheet, and for three small weather sheets.
 * The entry method calls six groups, and these pair ids with ramps and painters, many of them
 * brought in from other classes by the static usings. Four small wrappers build the sheet's path
 * from its id and decide what the painter is told: a time from 0 to 1, a time that goes round, or
 * the bare frame number. Ids often double as the number that varies a painter's shapes, so
 * renumbering a sheet can change its look as well as its path.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Interface;
using static Vardeen.Art.Effects.Billows;
using static Vardeen.Art.Effects.Bursts;
using static Vardeen.Art.Effects.GroundMarks;
using static Vardeen.Art.Effects.Strokes;
using static Vardeen.Art.Effects.Things;

namespace Vardeen.Art.Effects;

/// <summary>Every numbered effect sheet: which thing it shows, of what material.</summary>
public static partial class EffectArt
{
    /// <summary>
    /// Ramps run from dark to light and are read by index up to 5. This gold is paler than a plain
    /// brass, as befits things that shine.
    /// </summary>
    private static readonly Ramp gold = new(Palette.RIM_DARK, Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM, Palette.WHITE);
    private static readonly Ramp poison = new(Palette.leaf[0], Palette.leaf[1], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4], Palette.CREAM);
    /// <summary>Poison that glows. In its darker shades a burst would look like a bush.</summary>
    private static readonly Ramp acid = new(Palette.leaf[2], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4], Palette.CREAM, Palette.WHITE);
    /// <summary>
    /// Indices 4 and 5 are both white, so details meant to differ in those two shades look the same
    /// in violet.
    /// </summary>
    private static readonly Ramp violet = new(Palette.PLUM, Palette.purple[1], Palette.purple[2], Palette.purple[3], Palette.WHITE, Palette.WHITE);
    private static readonly Ramp light = new(Palette.air[1], Palette.air[2], Palette.air[3], Palette.air[4], Palette.air[5], Palette.WHITE);
    private static readonly Ramp blood = new(Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.red[3], Palette.lotus[3], Palette.WHITE);
    private static readonly Ramp dust = new(Palette.wood[3], Palette.wood[6], Palette.wood[8], Palette.PAPER, Palette.earth[4], Palette.CREAM);
    /// <summary>
    /// This and the next two are further names for ramps of the palette, so a change to the palette
    /// shows here too.
    /// </summary>
    private static readonly Ramp ice = Palette.water;
    private static readonly Ramp fire = Palette.fire;
    private static readonly Ramp smoke = Palette.stone;

    /// <summary>
    /// Entry point. The groups sort the sheets by kind and do not depend on one another's results.
    /// </summary>
    public static void add(Gallery gallery)
    {
        sparks(gallery);
        bursts(gallery);
        shots(gallery);
        grounds(gallery);
        marks(gallery);
        weather(gallery);
    }

    /// <summary>Adds an effect sheet whose frames follow each other in time.</summary>
    private static void run(Gallery gallery, int id, Action<Canvas, double> draw)
    {
        // Asks for the frame count before the sheet is added, so the gallery has to know the path
        // already. The same goes for loop and shot.
        var frames = gallery.framesOf($"/eff/g{id}");
        // Dividing by one less than the count makes the last frame land on exactly 1: five frames
        // get 0, 0.25, 0.5, 0.75 and 1. A single frame gets 0, since 0 / 0 would give NaN.
        gallery.add($"/eff/g{id}", (canvas, frame) => draw(canvas, frames == 1 ? 0 : (double)frame / (frames - 1)));
    }

    /// <summary>Adds an effect sheet that is played round and round.</summary>
    private static void loop(Gallery gallery, int id, Action<Canvas, double> draw)
    {
        var frames = gallery.framesOf($"/eff/g{id}");
        // Dividing by the full count leaves 1 out: four frames get 0, 0.25, 0.5 and 0.75. In a
        // cycle, time 1 looks like time 0, and showing both would make the motion stutter.
        gallery.add($"/eff/g{id}", (canvas, frame) => draw(canvas, (double)frame / frames));
    }

    /// <summary>
    /// Passes the bare frame number on. Painters that look it up in a table need a sheet with no
    /// more frames than the table has entries.
    /// </summary>
    private static void each(Gallery gallery, int id, Action<Canvas, int> draw) => gallery.add($"/eff/g{id}", draw);

    /// <summary>
    /// Lets bullet turn a painter that takes a time into one that takes a frame, using the frame
    /// count of the sheet.
    /// </summary>
    private static void shot(Gallery gallery, int id, Action<Canvas, double> draw) =>
        each(gallery, id, bullet(gallery.framesOf($"/eff/g{id}"), draw));

    private static void sparks(Gallery gallery)
    {
        foreach ((var id, var ramp) in new[]
        {
            (1, fire), (2, gold), (6, ice), (10, violet), (66, violet), (123, gold), (126, ice), (153, gold), (154, gold),
            (156, ice), (157, ice), (159, blood), (160, blood),
        })
        {
            // A foreach loop gives each round its own id and ramp, so the stored painter keeps the
            // right pair. Variables of a plain for loop would be shared between the painters.
            run(gallery, id, (canvas, time) => spark(canvas, time, ramp));
        }

        foreach ((var id, var ramp) in new[] { (155, gold), (158, ice), (161, blood), (14, gold), (20, gold), (136, gold), (138, light) })
        {
            run(gallery, id, (canvas, time) => glint(canvas, time, ramp));
        }

        // Six colours of three frames each on one sheet. Frame 7 gives 7 / 3 = 2, which is poison,
        // at time 1 / 3. The table covers frames 0 to 17.
        each(gallery, 80, (canvas, frame) => spark(canvas, frame % 3 / 3.0, new[] { gold, ice, poison, blood, violet, light }[frame / 3]));
        foreach ((var id, var ramp) in new[]
        {
            (7, gold), (17, ice), (23, ice), (32, poison), (98, ice), (99, gold), (100, fire), (101, light), (102, violet),
            (103, blood), (104, ice),
        })
        {
            // The id goes in as the last number: sheets 17 and 23 share a ramp and differ here in
            // that number.
            loop(gallery, id, (canvas, time) => Shine.orb(canvas, time, ramp, id));
        }

        foreach ((var id, var ramp, var low) in new[] { (3, light, 2), (9, smoke, 1), (42, light, 2), (145, dust, 2) })
        {
            run(gallery, id, (canvas, time) => puff(canvas, time, ramp, id, low));
        }

        run(gallery, 70, poisonCloud);
        run(gallery, 31, (canvas, time) =>
        {
            puff(canvas, time, Palette.ash, 31, 1);
            // Fire is painted over the smoke and shrinks while it fades: at time 0.5 its lobes
            // have half their radius and a strength of 0.4. Towards the end the smoke is left
            // alone.
            Billows.fire(canvas, scattering(12, 13, 10, time, 33, 6).Select(lobe => lobe with { radius = lobe.radius * (1 - time) }), fire, 0.9 - time);
        });
    }

    /// <summary>Thin violet and green vapour, with bubbles that rise in it.</summary>
    private static void poisonCloud(Canvas canvas, double time)
    {
        double middle = canvas.width / 2.0, room = middle * 0.8;
        // The violet cloud lies lower and wider than the green one painted over it, so violet
        // shows round the edge. Both thin out by 0.3 over the run.
        Billows.cloud(canvas, Billows.scattering(middle, middle + 5, room, time, 171), violet, 0.62 - 0.3 * time, 1);
        Billows.cloud(canvas, Billows.scattering(middle, middle - 3, room * 0.8, time, 173), poison, 0.6 - 0.3 * time, 2);
        for (var i = 0; i < 9; i++)
        {
            // Size, place and speed of a bubble come from noise with a seed for each property.
            // None depends on time, so a bubble keeps its character from frame to frame.
            double size = 3 + 4.5 * Noise.at(175, i), x = middle + (Noise.at(176, i) - 0.5) * room * 1.6;
            // Bubbles start mostly below the middle and rise by up to 26 pixels, each at its own
            // speed.
            var y = middle + (Noise.at(177, i) - 0.3) * room - time * 26 * Noise.at(178, i);
            canvas.fill(Shape.circle(x, y, size), poison[4], 0.55);
            canvas.fill(Shape.ring(x, y, size, 1.2), violet[2], 0.7);
            // The highlight sits up and to the left in proportion to the bubble's size.
            canvas.fill(Shape.circle(x - size * 0.35, y - size * 0.35, size * 0.25), poison[5]);
        }
    }

    private static void bursts(Gallery gallery)
    {
        // The second ramp in each row colours what is left after the burst.
        foreach ((var id, var ramp, var after) in new[] { (4, gold, Palette.snow), (54, fire, Palette.ash), (59, blood, Palette.ash), (60, acid, Palette.stone), (124, fire, Palette.ash) })
        {
            run(gallery, id, (canvas, time) => blast(canvas, time, ramp, after, id));
        }

        foreach ((var id, var ramp) in new[] { (24, ice), (58, ice), (134, smoke) })
        {
            run(gallery, id, (canvas, time) => shatter(canvas, time, ramp, id));
        }

        run(gallery, 18, (canvas, time) =>
        {
            Shine.light(canvas, 32, 32, 31, 31, light[4], 0.6 - 0.3 * time);
            // The first frame has a fuller star with more points, later ones a thinner star.
            // Comparing with 0 is exact here, as run hands the first frame a time of exactly 0.
            var star = jagged(32, 32, 31, time == 0 ? 10 : 4, time == 0 ? 8 : 6, 18);
            canvas.fill(star, light[3]);
            canvas.fill(star.scale(0.82, 32, 32), light[5]);
            if (time > 0)
            {
                // The hole goes through what has been painted so far, so the scraps must come
                // after it or they would be cut as well.
                canvas.cut(Shape.circle(32, 32, 8));
                scraps(canvas, 0.8, light, 8, 18);
            }
        });
        foreach ((var id, var ramp) in new[] { (22, gold), (50, light), (122, gold) })
        {
            run(gallery, id, (canvas, time) => Shine.shafts(canvas, time, ramp, id));
        }

        foreach ((var id, var ramp, var degrees) in new[] { (118, light, 45.0), (119, light, 135), (120, light, 0), (121, light, 90) })
        {
            run(gallery, id, (canvas, time) => slash(canvas, time, degrees, ramp));
        }

        // The two slashes of sheets 118 and 119 laid across each other.
        run(gallery, 51, (canvas, time) =>
        {
            slash(canvas, time, 45, light);
            slash(canvas, time, 135, light);
        });
        run(gallery, 8, (canvas, time) =>
        {
            // A crescent left by taking an ellipse, set 10 pixels further left, out of another.
            // The right edge draws in from 42 to 38 while the inner edge stays at 32, so it thins
            // from 10 to 6 as it fades.
            var moon = Shape.ellipse(14, 30, 28 - 4 * time, 29).minus(Shape.ellipse(4, 30, 28, 31));
            canvas.fill(moon, light[3], 1 - 0.6 * time);
            canvas.fill(moon.grow(-1.6), light[5], 1 - 0.6 * time);
        });
        foreach ((var id, var ramp) in new[] { (106, light), (107, ice), (108, fire), (109, gold), (110, poison) })
        {
            run(gallery, id, (canvas, time) => claws(canvas, time, ramp));
        }

        // The last number is how many jets stand in each of the two rows of the splash. Jets get
        // thinner as their number grows, so the crown keeps about the same breadth.
        foreach ((var id, var ramp, var drops) in new[] { (28, ice, 3), (29, ice, 7), (113, ice, 11) })
        {
            run(gallery, id, (canvas, time) => splash(canvas, time, ramp, drops));
        }

        foreach (var id in new[] { 53, 144 })
        {
            run(gallery, id, (canvas, time) => eruption(canvas, time, dust, Palette.earth, id));
        }

        run(gallery, 21, (canvas, time) =>
        {
            Shine.light(canvas, 48, 48, 47, 47, light[3], 0.8);
            // The cast steps from 0 to 1 at half time and to 2 at the very end, so the jagged
            // outline changes shape in three stages while it shrinks.
            canvas.fill(jagged(48, 48, 44 - 6 * time, 18, 10, 21 + (int)(time * 2)), light[4]);
            Shine.light(canvas, 48, 48, 38, 38, light[5], 1);
            canvas.fill(Shape.circle(48, 48, 17 - 3 * time), light[5]);
        });
        loop(gallery, 52, (canvas, time) => whirl(canvas, time, light, light, 52));
        loop(gallery, 63, (canvas, time) => whirl(canvas, time, dust, dust, 63));
        loop(gallery, 27, (canvas, time) => flame(canvas, time, fire));
        loop(gallery, 83, (canvas, time) => flame(canvas, time, fire));
        // Time goes in twice, as the flicker and as the fade, so this flame dies down while the
        // looping ones above burn on.
        run(gallery, 68, (canvas, time) => flame(canvas, time, fire, time));
        loop(gallery, 40, (canvas, time) =>
        {
            // Scale and tilt have to be set before the flame is painted, as they act on what is
            // drawn afterwards.
            canvas.view(1, 6, 0.8);
            canvas.aim(-24);
            flame(canvas, time, fire);
        });
        // The frame number decides how many bubbles there are: this sheet starts with one, the
        // next with four.
        each(gallery, 81, (canvas, frame) => bubbles(canvas, frame + 1, ice));
        each(gallery, 72, (canvas, frame) => bubbles(canvas, frame + 4, poison));
        run(gallery, 37, leaves);
    }

    private static void shots(Gallery gallery)
    {
        foreach ((var id, var ramp) in new[] { (47, gold), (57, ice), (74, gold), (125, poison), (133, fire), (135, violet) })
        {
            shot(gallery, id, (canvas, time) => bolt(canvas, time, ramp));
        }

        // Goes through run instead of shot, so the orb is painted for each frame without passing
        // through bullet. Sheets 163 and 33 do the same.
        run(gallery, 141, (canvas, time) => Shine.orb(canvas, time, blood, 141));
        shot(gallery, 15, (canvas, _) => sword(canvas, Palette.stone, 0.5));
        shot(gallery, 26, (canvas, _) => sword(canvas, ice, 1.4));
        shot(gallery, 45, (canvas, _) => dart(canvas, Palette.leaf));
        shot(gallery, 48, (canvas, _) => dart(canvas, Palette.brass));
        shot(gallery, 97, (canvas, _) => rocket(canvas));
        shot(gallery, 132, (canvas, _) => arrow(canvas));
        run(gallery, 163, (canvas, time) => bolt(canvas, time, ice));
        run(gallery, 33, (canvas, time) => sword(canvas, Palette.stone, 0.4 + time));
        loop(gallery, 41, (canvas, time) =>
        {
            Shine.orb(canvas, time, fire, 41);
            // The cast gives 0, 1 or 2 in the course of a loop, so flames and scraps jump to a new
            // arrangement three times a round and change together.
            Billows.fire(canvas, scattering(32, 33, 23, 0.12 + 0.05 * time, 41 + (int)(time * 3)), fire, 0.75);
            scraps(canvas, 0.55 + 0.3 * time, fire, 7, 41 + (int)(time * 3));
        });
        foreach ((var id, var ramp) in new[] { (5, ice), (92, ice), (116, fire) })
        {
            // Steps of 7 give each frame new facets and keep the three sheets from using the same
            // number, as their ids do not differ by a multiple of 7.
            each(gallery, id, (canvas, frame) => facets(canvas, id + frame * 7, ramp));
        }

        each(gallery, 71, fallingIce);
        each(gallery, 56, (canvas, frame) => chip(canvas, 10, 10, 7.5, frame * 70, Palette.earth));
        foreach (var id in new[] { 30, 114, 115 })
        {
            each(gallery, id, (canvas, frame) => burningRock(canvas, id + frame * 7));
        }

        each(gallery, 105, shard);
        loop(gallery, 162, cannonBall);
        // A short slanting streak: solid in the first frame, then in another wood shade at half
        // strength.
        each(gallery, 91, (canvas, frame) => canvas.fill(Shape.stroke(2.6, 2, 2, 2, 13, 8), Palette.wood[frame == 0 ? 4 : 7], frame == 0 ? 1 : 0.5));
    }

    private static void grounds(Gallery gallery)
    {
        foreach ((var id, var dark, var edge) in new[] { (13, Palette.wood[0], Palette.wood[8]), (86, Palette.wood[0], Palette.wood[8]), (90, Palette.wood[0], Palette.wood[8]) })
        {
            // Starts at one half, so that the ground is already split in the first frame.
            run(gallery, id, (canvas, time) => cracks(canvas, 0.5 + 0.5 * time, dark, edge));
        }

        run(gallery, 12, (canvas, time) => puddle(canvas, time, poison));
        run(gallery, 19, (canvas, time) => scorch(canvas, time));
        run(gallery, 96, (canvas, time) => frost(canvas, time));
        foreach ((var id, var ramp) in new[] { (11, gold), (88, gold), (89, ice) })
        {
            // The ring spreads from 0.7 to full size while its strength sinks from 1 to 0.6.
            run(gallery, id, (canvas, time) => halo(canvas, 0.7 + 0.3 * time, ramp, 1 - 0.4 * time));
        }

        // Fourteen puffs on a flattened circle about (32, 24). The ring widens from 0.5 to 0.82 of
        // its full reach while the puffs shrink from about 7.5 to 3.1, so the dust thins as it
        // spreads.
        run(gallery, 75, (canvas, time) => cloud(canvas, Enumerable.Range(0, 14).Select(i =>
        {
            double angle = i * 2 * Math.PI / 14, far = 0.5 + 0.32 * time;
            return new Lobe(32 + Math.Cos(angle) * 32 * far, 24 + Math.Sin(angle) * 20 * far, (7.5 - 4.4 * time) * (0.8 + 0.4 * Noise.at(321, i)), Math.Sin(angle) * 4);
        }), dust, 1 - 0.4 * time));
        // Turns by 10 a frame while its strength climbs through 0.55, 0.77 and 0.99 to 1 in frame
        // 3, then drops by 0.2 a frame.
        each(gallery, 65, (canvas, frame) => lotusCircle(canvas, frame * 10, frame < 3 ? 0.55 + 0.22 * frame : 1 - 0.2 * (frame - 3), gold));
        each(gallery, 137, (canvas, frame) =>
        {
            // Painted on a low canvas first and set down 12 pixels lower, so that the circle lies
            // flat near the bottom of the sheet.
            var flat = new Canvas(64, 40);
            rayCircle(flat, frame * 10, smoke);
            canvas.draw(flat, 0, 12);
        });
        // Growth per frame: quick at first, full in the third frame, then settling back a little.
        // The table has four entries, so a fifth frame would fail, as with the next two sheets.
        each(gallery, 36, (canvas, frame) => roots(canvas, new[] { 0.4, 0.72, 1, 0.97 }[frame]));
        each(gallery, 61, (canvas, frame) => waterClaw(canvas, new[] { 0.4, 0.72, 0.94, 1 }[frame]));
        each(gallery, 127, (canvas, frame) => grip(canvas, new[] { 0.3, 0.62, 0.94, 1 }[frame]));
        each(gallery, 87, (canvas, frame) => thorn(canvas, frame));
        each(gallery, 95, (canvas, _) => icicles(canvas));
        each(gallery, 117, (canvas, _) => column(canvas));
        each(gallery, 85, (canvas, _) => greatBlade(canvas));
        each(gallery, 152, (canvas, frame) => footprint(canvas, frame == 0 ? 0.3 : 0.6));
        // The box takes the lower part out of the ring, which leaves an arch open at the bottom.
        each(gallery, 164, (canvas, _) => canvas.fill(Shape.ring(16, 16, 7, 4).minus(Shape.box(11, 18, 10, 10)), Palette.wood[1], 0.4));
    }

    /// <summary>
    /// The count also seeds the noise, so a frame with one more bubble has a wholly new
    /// arrangement, not the old one with a bubble added.
    /// </summary>
    private static void bubbles(Canvas canvas, int count, Ramp ramp)
    {
        for (var i = 0; i < count; i++)
        {
            var radius = 2 + 3.2 * Noise.at(count, i) + canvas.height * 0.03;
            // Keeps the whole bubble inside with a margin of one pixel: x runs from radius + 1 to
            // width - radius - 1. The canvas has to be larger than the bubble and its margins.
            double x = radius + 1 + Noise.at(count + 11, i) * (canvas.width - 2 * radius - 2), y = radius + 1 + Noise.at(count + 23, i) * (canvas.height - 2 * radius - 2);
            canvas.fill(Shape.circle(x, y, radius), ramp[2], 0.5);
            canvas.fill(Shape.ring(x, y, radius - 0.6, 1.3), ramp[4]);
            canvas.fill(Shape.circle(x - radius * 0.35, y - radius * 0.35, 1), Palette.WHITE);
        }
    }

    private static void leaves(Canvas canvas, double time)
    {
        double w = canvas.width, h = canvas.height;
        // Low dust along the ground, painted first so that the leaves fly in front of it. It
        // spreads sideways while its puffs shrink.
        cloud(canvas, Enumerable.Range(0, 9).Select(i => new Lobe(w / 2 + (i - 4) * w * 0.1 * (0.7 + 0.5 * time), h - 5, 6.5 * (1 - 0.7 * time) * (0.7 + 0.4 * Noise.at(88, i)), i % 3)), dust, 0.9 - 0.5 * time, low: 2);
        for (var i = 0; i < 11; i++)
        {
            // Adding a half spreads the eleven leaves over the half circle without laying one flat
            // on the ground: the first stands at about 8 degrees, the last at about 172. Odd
            // leaves fly less far, which fills the inside of the fan.
            double angle = Math.PI * (i + 0.5) / 11, reach = (0.42 + 0.54 * time) * (i % 2 == 0 ? 1 : 0.55 + 0.2 * Noise.at(87, i));
            double x = w / 2 - Math.Cos(angle) * w * 0.45 * reach, y = h - 7 - Math.Sin(angle) * h * 0.8 * reach;
            canvas.layer(leaf =>
            {
                // Blade and vein turn by the same angle about the same point, so they stay
                // together. The 47 per leaf sets them at different angles, and each spins by 150
                // degrees over the run.
                leaf.fill(Shape.blob(x - 5.5, y, x, y - 3, x + 5.5, y, x, y + 3).turn(i * 47 + time * 150, x, y), Palette.leaf[i % 3 == 0 ? 4 : 3]);
                leaf.fill(Shape.stroke(1, 1, x - 4, y, x + 4, y).turn(i * 47 + time * 150, x, y), Palette.leaf[2]);
            }, Palette.leaf[0]);
        }
    }

    private static void marks(Gallery gallery)
    {
        each(gallery, 67, (canvas, _) =>
        {
            var text = banner("LEVEL UP", 59, 7, 19);
            // The widened copy must be painted before the letters, so that it shows as a dark rim
            // round them.
            canvas.fill(text.grow(2.5), Palette.PLUM);
            canvas.body(text, gold, 2, 0.5);
        });
        each(gallery, 142, (canvas, frame) =>
        {
            // The two letters drift against each other by 2 pixels a frame: the small one rises
            // from 12, the large one sinks from 4.
            letterZ(canvas, 4, 12 - frame * 2, 12);
            letterZ(canvas, 20, 4 + frame * 2, 16);
        });
        each(gallery, 143, (canvas, frame) =>
        {
            canvas.fill(Shape.ellipse(30, 20, 26, 9).minus(Shape.ellipse(30, 20, 24, 7.5)), gold[2], 0.6);
            for (var i = 0; i < 3; i++)
            {
                // Stars stand 120 degrees apart and move 40 a frame, so after three frames each
                // has reached the next one's place and the cycle closes. The smaller reach in y
                // makes the orbit look tilted.
                double angle = (i * 120 + frame * 40) * Math.PI / 180, x = 30 + Math.Cos(angle) * 23, y = 20 + Math.Sin(angle) * 9;
                canvas.layer(star => star.body(Shape.star(x, y, 7, 3.2, 5), gold, 2, 0.6), Palette.PLUM);
            }
        });
        each(gallery, 139, (canvas, frame) =>
        {
            Shine.light(canvas, 23, 25, 23, 25, gold[3], 0.5 + 0.2 * frame);
            // The wreath rises by a pixel a frame while the light behind it brightens.
            Symbols.stamp(canvas, Symbols.laurel, 7, 9 - frame, 32);
        });
        foreach ((var id, var ramp) in new[] { (150, ice), (151, fire) })
        {
            each(gallery, id, (canvas, frame) => weaponGlow(canvas, frame, ramp));
        }

        each(gallery, 111, (canvas, frame) =>
        {
            // It closes in on whoever has been chosen.
            var size = 1.1 - 0.05 * frame;
            canvas.layer(ring => ring.body(Shape.ring(32, 30, 21 * size, 4.5), Palette.brass, 2.5, 0.4), Palette.PLUM);
            for (var i = 0; i < 4; i++)
            {
                // The head is drawn at the top, pointing down. It is moved first and turned
                // afterwards, so that the four heads close in along the diagonals towards (32,
                // 30).
                var head = Shape.polygon(24, 0, 32, 4, 40, 0, 32, 18).move(0, 1 + 1.4 * frame).turn(i * 90 + 45, 32, 30);
                canvas.layer(front => front.body(head, Palette.brass, 4, 0.6), Palette.PLUM);
            }
        });
        each(gallery, 112, (canvas, frame) =>
        {
            // Bobs down and up again. The fourth entry equals the second, so the step back to
            // frame 0 is as smooth as the rest.
            var y = new[] { 2.0, 3, 5, 3 }[frame];
            canvas.layer(rim => rim.body(Shape.polygon(6, y, 28, y + 5, 50, y, 28, y + 23), Palette.brass, 4, 0.4), Palette.PLUM);
            canvas.layer(arrowHead => arrowHead.body(Shape.polygon(15, y + 5, 28, y + 8, 41, y + 5, 28, y + 17), Palette.red, 4, 0.4), Palette.RIM_DEEP);
        });
        each(gallery, 140, bite);
        each(gallery, 16, ghost);
        foreach ((var id, var symbol, var ramp) in new (int, Action<Canvas>, Ramp)[]
        {
            (146, Symbols.swords, fire), (147, Symbols.shield, ice), (148, Symbols.heart, blood), (149, Symbols.coin, gold),
        })
        {
            each(gallery, id, (canvas, frame) =>
            {
                // It lies on the ground: whoever stands on it hides all but its rim and the symbol before the feet.
                const double side = 18;
                double x = canvas.width / 2.0, y = canvas.height / 2.0;
                Shine.light(canvas, x, y, x, y, ramp[3], 0.5 + 0.2 * frame);
                // An even rim 3 pixels wide, which swaps between two shades from frame to frame so
                // that it pulses.
                canvas.fill(Shape.ellipse(x, y, x - 1, y - 3).minus(Shape.ellipse(x, y, x - 4, y - 6)), ramp[3 + frame % 2]);
                // Centred across, but set one pixel above the lower edge, where the feet do not
                // hide it.
                Symbols.stamp(canvas, symbol, x - side / 2, canvas.height - side - 1, side);
            });
        }

        each(gallery, 38, (canvas, frame) =>
        {
            Shine.light(canvas, 9, 12, 9, 9, gold[3], 0.8 - 0.2 * frame);
            // The spark loses 1.3 of its radius a frame, going from 4.5 to 0.6 in frame 3, and its
            // light dims along with it.
            canvas.fill(Shape.circle(9, 12, 4.5 - 1.3 * frame), gold[4]);
        });
        each(gallery, 94, (canvas, frame) =>
        {
            // The first frame is a beam that widens on its way down to the ground, and later ones
            // show the ring it leaves there.
            if (frame == 0)
            {
                canvas.fill(Shape.stroke(1, 6, 30, 1, 30, 23), light[4]);
                canvas.fill(Shape.stroke(1, 3, 30, 4, 30, 23), light[5]);
            }
            else
            {
                halo(canvas, 0.9, light);
            }
        });
        loop(gallery, 128, HouseGlows.fire);
        loop(gallery, 129, HouseGlows.ice);
        loop(gallery, 130, HouseGlows.poison);
        loop(gallery, 131, HouseGlows.forge);
    }

    /// <summary>Fangs close from above and below, then leave two wounds.</summary>
    private static void bite(Canvas canvas, int frame)
    {
        // In spite of its name, the number grows as the jaws shut. At 0 the upper outer tips are
        // at y = 18 and the lower tips at 27, with a gap of 9. At 6 they reach 24 and 21 and so
        // pass each other.
        var open = new[] { 0.0, 6, 8 }[frame];
        if (frame == 2)
        {
            foreach (var x in new[] { 10.0, 22.0 })
            {
                canvas.fill(Shape.ellipse(x, 16, 3.2, 4.2), blood[1]);
                canvas.fill(Shape.ellipse(x, 17, 1.8, 2.6), blood[2]);
                canvas.fill(Shape.blob(x, 22, x + 2.4, 29, x, 32, x - 2.4, 29), blood[2]);
            }

            return;
        }

        foreach (var side in new[] { -1.0, 1.0 })
        {
            // The sign mirrors the teeth about x = 16. The upper pair stands further out than the
            // lower, so the fangs slide past one another when they meet.
            canvas.layer(tooth => tooth.body(Shape.curve(7.5, 1, 16 + side * 9, 6 + open, 16 + side * 8.5, 11 + open, 16 + side * 5, 18 + open), smoke, 3, 1.3), blood[1]);
            canvas.layer(tooth => tooth.body(Shape.curve(6, 1, 16 + side * 4, 36 - open, 16 + side * 4, 32 - open, 16 + side * 2.4, 27 - open), smoke, 3, 1), blood[1]);
        }
    }

    /// <summary>
    /// Centres the words on a given x. Dividing by 200 treats the width as measured for letters 100
    /// high and takes half of it: a width of 400 at height 19 starts 38 to the left of the middle.
    /// </summary>
    private static Shape banner(string words, double middle, double y, double height) =>
        Lettering.line(words, middle - Lettering.width(words) * height / 200, y, height);

    /// <summary>
    /// One unbroken stroke through four corners, 0.7 of the size wide and 0.8 high, so the letter
    /// keeps its proportions when scaled.
    /// </summary>
    private static void letterZ(Canvas canvas, double x, double y, double size) => canvas.layer(letter =>
        letter.fill(Shape.stroke(3, 3, x, y, x + size * 0.7, y, x, y + size * 0.8, x + size * 0.7, y + size * 0.8), light[5]), Palette.SKY_DUSK);

    /// <summary>The fire of a gem in a weapon: a star whose rays turn, with glints about it.</summary>
    private static void weaponGlow(Canvas canvas, int frame, Ramp ramp)
    {
        Shine.light(canvas, 30, 30, 29, 29, ramp[2], 0.5);
        Shine.light(canvas, 30, 30, 15, 15, ramp[4], 0.75);
        // The two larger stars stand 45 degrees apart and trade lengths: 25 and 17 in even frames,
        // 21 and 21 in odd ones. With four points and a turn of 22.5 a frame, a star looks the
        // same again after four frames.
        foreach ((var reach, var turn, var colour) in new[] { (25.0 - frame % 2 * 4, 22.5, ramp[3]), (17.0 + frame % 2 * 4, 67.5, ramp[3]), (13.0, 22.5, ramp[5]) })
        {
            canvas.fill(Shape.star(30, 30, reach, reach * 0.14, 4, turn + frame * 22.5), colour, 0.85);
        }

        for (var i = 0; i < 4; i++)
        {
            // Sizes run through 1.5, 2.7, 3.9 and 5.1, and each glint is one step ahead of the one
            // before, so the brightest spot wanders round.
            double angle = (i * 90 + 20 + frame * 22.5) * Math.PI / 180, far = 14 + 9 * Noise.at(121, i), size = 1.5 + (i + frame) % 4 * 1.2;
            canvas.fill(Shape.star(30 + Math.Cos(angle) * far, 30 + Math.Sin(angle) * far, size, size * 0.3, 4), ramp[5]);
        }
    }

    /// <summary>A drowned soul that comes for the dead: loose hair, hollow eyes, long hands, and a torn shroud that whips about.</summary>
    private static void ghost(Canvas canvas, int frame)
    {
        // One wave of eight frames, read at three moments: lag follows two frames behind sway and
        // late four, which makes late its exact opposite. Hems and hair ends use lag, so they
        // trail after the body.
        double sway = Math.Sin(frame * Math.PI / 4), lag = Math.Sin((frame - 2) * Math.PI / 4), late = Math.Sin((frame - 4) * Math.PI / 4);
        // These ramps are shorter than the others, with five shades and three, so plain indices
        // into hair must stay below 3.
        Ramp shroud = new(Palette.SKY_DUSK, Palette.air[1], Palette.air[3], Palette.air[5], Palette.WHITE), hair = new(Palette.stone[0], Palette.water[0], Palette.SKY_DUSK);
        Shine.light(canvas, 23, 26, 23, 30, Palette.SKY_MORNING, 0.55);
        void layer(Action<Canvas> draw) => canvas.layer(draw, Palette.water[0]);
        // The hair at the back comes first, so that gown, sleeves and face cover it. The layers
        // that follow are ordered from back to front in the same way.
        layer(back => back.body(Shape.blob(23, 2, 35, 8, 38, 22, 36 + sway * 2, 36, 39 + lag * 3, 46, 31, 40, 23, 43, 15, 40, 7 + lag * 3, 46, 10 + sway * 2, 36, 8, 22, 11, 8), hair, 4, 0));
        layer(cloth =>
        {
            // Three tatters of unequal length.
            var gown = Shape.blob(16, 26, 30, 26, 34, 36, 32 + sway * 2, 46, 16 + sway * 2, 46, 12, 36);
            var tatters = Shape.curve(12, 1, 23, 40, 23 + sway * 4, 50, 22 + lag * 7, 62)
                .and(Shape.curve(8, 1, 16, 40, 15 + sway * 4, 48, 13 + lag * 6, 55)).and(Shape.curve(8, 1, 30, 40, 31 + sway * 4, 47, 31 + lag * 6, 53));
            // Gown and tatters are joined before shading, so that one outline runs round them and
            // no line crosses the cloth.
            cloth.body(gown.and(tatters), shroud, 6, 0.3);
            cloth.glaze(Shape.curve(1.5, 1, 19, 31, 20 + sway * 2, 42, 19 + lag * 5, 52).and(Shape.curve(1.5, 1, 27, 31, 27 + sway * 2, 41, 28 + lag * 5, 49)), shroud[1]);
        });
        foreach (var side in new[] { -1, 1 })
        {
            // The left hand follows late and the right one lag, so the two do not rise together.
            double lift = 3 * (side < 0 ? late : lag), handX = 23 + side * 17, handY = 39 + lift;
            layer(hand => hand.fill(Shape.stroke(3, 1.6, handX, handY, handX + side * 2, handY + 9).and(Shape.stroke(3, 1.6, handX, handY, handX - side * 3, handY + 8)), Palette.WHITE));
            // Painted after the hand, so that the cuff covers the wrist. Its far end follows the
            // full lift but its elbow less than half, so the arm seems to bend.
            layer(sleeve => sleeve.body(Shape.curve(7, 9, 23 + side * 8, 28, 23 + side * 15, 31 + lift * 0.4, handX, handY - 1), shroud, 4, side < 0 ? 0.5 : 0));
        }

        layer(face => face.body(Shape.blob(23, 7, 32, 12, 32, 21, 27.5, 30, 18.5, 30, 14, 21, 14, 12), shroud, 4, 1.2));
        // A fringe parted over the brow, and a strand across the cheek.
        canvas.fill(Shape.blob(23, 4, 34, 9, 35, 24, 31.5, 16, 24, 9, 15, 16, 11.5, 24, 12, 9), hair[0]);
        canvas.fill(Shape.curve(1.6, 1.2, 26, 6, 31, 9, 33, 15).and(Shape.curve(1.6, 1.2, 19, 6, 14, 10, 13, 15)), hair[1]);
        // Eyes mirror each other about x = 23, the middle of the face, and slant in opposite
        // directions. Moving one means moving the other.
        canvas.fill(Shape.ellipse(18.4, 18, 2.9, 3.7).turn(14, 18.4, 18).and(Shape.ellipse(27.6, 18, 2.9, 3.7).turn(-14, 27.6, 18)), Palette.stone[0]);
        canvas.fill(Shape.circle(18.8, 18.6, 1.1).and(Shape.circle(27.2, 18.6, 1.1)), Palette.SKY_MORNING);
        // The mouth opens and closes with the sway, its half height going from 2.4 to 4.
        canvas.fill(Shape.ellipse(23, 25.6, 2.5, 3.2 + sway * 0.8), Palette.stone[0]);
    }

    private static void weather(Gallery gallery)
    {
        // The index picks one of four tilts, and odd ones are brass instead of green. The tilt is
        // set before blade and vein are drawn, so both turn together.
        gallery.add("/efleaf", (canvas, turn) => canvas.layer(leaf =>
        {
            var tilt = new[] { 0.0, 35, 80, 140 }[turn];
            leaf.aim(tilt);
            leaf.body(Shape.blob(5, 10, 14, 5, 27, 9, 15, 15), turn % 2 == 0 ? Palette.leaf : Palette.brass, 4, 0.4);
            leaf.fill(Shape.stroke(1, 1, 3, 11, 24, 9.5), Palette.leaf[1]);
        }, Palette.leaf[0]));
        // Here the index is a size and not a moment: the flake's reach starts at 1.5 and grows by
        // 0.95 a step.
        gallery.add("/efsnow", (canvas, size) =>
        {
            var reach = 1.5 + size * 0.95;
            Shine.light(canvas, 7, 7, reach + 1, reach + 1, Palette.WHITE, 0.7);
            canvas.fill(Shape.circle(7, 7, reach * 0.7), Palette.WHITE);
        });
        gallery.add("/efhoa", (canvas, frame) =>
        {
            // Four petals from two choices: the first two frames are large and the next two 0.6 of
            // that, and odd frames are turned by 70. Frame 3 is thus small and turned.
            var size = frame < 2 ? 1 : 0.6;
            canvas.aim(frame % 2 * 70);
            canvas.fill(Shape.blob(10 - 8 * size, 10, 10, 10 - 6 * size, 10 + 8 * size, 8, 10 + 6 * size, 11, 10, 10 + 6 * size), Palette.lotus[2]);
            canvas.fill(Shape.blob(10 - 6 * size, 9, 10, 10 - 5 * size, 10 + 6 * size, 8, 10, 10 + 2 * size), Palette.lotus[3]);
        });
    }
}
