/*
 * Makes the plant decorations, each a Decoration with a name, its measures and a drawing action.
 * The drawings treat the canvas as twice the given width and height, so x = width is the middle
 * and the foot lies a few pixels above height * 2. They paint from back to front, the shadow
 * first, and later shapes cover earlier ones, so the order of calls shapes the picture. Variation
 * comes from Noise with fixed or given seeds and from multiples of 0.618, whose fractions spread
 * evenly without repeating.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Trees, bamboo, shrubs and water plants.</summary>
public static class Trees
{
    /// <summary>
    /// Colours run from dark to light. Index 0 serves as the edge in outlines and grown shapes, and
    /// the drawings index up to 4, so a ramp needs all five.
    /// </summary>
    public static readonly Ramp fresh = new(Palette.leaf[0], 0x468741, Palette.meadow[2], 0x94C95A, Palette.leaf[4]);
    public static readonly Ramp needle = new(Palette.leaf[0], 0x1E6266, 0x2A7D7A, 0x34998A, 0x79D4AC);
    public static readonly Ramp autumn = new(Palette.red[0], 0xA84C38, 0xF2724A, 0xFFA63D, 0xFFE36B);
    public static readonly Ramp gold = new(0x47282A, 0x8A5427, 0xC48A34, 0xF0C24F, 0xFFE36B);
    public static readonly Ramp frost = new(Palette.leaf[0], 0x2A7D7A, 0xB9DCE6, 0xE6F3F4, Palette.WHITE);

    /// <summary>
    /// Only the trunk's thickness is in pixels; the rest scales. With a height of 70 the foot is at
    /// 136, the trunk rises 63 to 73, and the crown, centred at 57 with a half height of 48, hides
    /// its top.
    /// </summary>
    public static Decoration leafy(string name, int width, int height, Ramp ramp, int seed, double trunk = 12) =>
        new(name, width, height, 1, 1, canvas =>
        {
            double x = width, foot = height * 2 - 4, high = height * 2;
            Foliage.shadow(canvas, x, foot + 1, width * 0.72);
            Foliage.trunk(canvas, x, foot, high * 0.45, trunk);
            Foliage.crown(canvas, x, high * 0.41, width * 0.79, high * 0.345, ramp, seed);
            canvas.outline(ramp[0]);
        });

    /// <summary>A leafy tree strewn with blossoms.</summary>
    public static Decoration blossom(string name, int width, int height, Ramp ramp, int seed, uint petal, uint shade) =>
        leafy(name, width, height, ramp, seed) with
        {
            draw = canvas =>
            {
                // The plain tree is drawn first, outline included, so the petals lie on top and
                // get no outline.
                leafy(name, width, height, ramp, seed).draw(canvas);
                for (var i = 0; i < width * 1.8; i++)
                {
                    // A turn of 2.4 radians is close to the golden angle, so petals don't line up
                    // in spokes, and the square root keeps their density even: with width 60 there
                    // are 108 steps, and step 27, a quarter of the way, lies at half the full
                    // reach.
                    double turn = i * 2.4, reach = Math.Sqrt(i / (width * 1.8)) * 0.95;
                    int x = (int)(width + Math.Cos(turn) * reach * width * 0.82), y = (int)(height * 0.72 + Math.Sin(turn) * reach * height * 0.6);
                    // Skips petals whose middle would fall on bare canvas, so none floats beside
                    // the tree. Only that one point is tested, not the whole pattern.
                    if (!canvas.isEmpty(x, y))
                    {
                        canvas.pattern(x - 2, y - 2, [".aa.", "aaab", "aabb", ".bb."], ('a', petal), ('b', shade));
                    }
                }
            },
        };

    /// <summary>An old fig with many stems and hanging roots, a red cloth tied round it.</summary>
    public static Decoration banyan() => new("banyan", 152, 152, 3, 1, canvas =>
    {
        const double foot = 297;
        Foliage.shadow(canvas, 152, foot + 2, 118);
        // The outer pair comes before the thicker inner pair and the main trunk after both, so
        // thick wood covers thin.
        foreach ((var x, var lean, var width) in new[] { (112.0, -30.0, 12.0), (193.0, 32.0, 12.0), (132.0, -16.0, 17.0), (173.0, 16.0, 17.0) })
        {
            Foliage.trunk(canvas, x, foot - 5, 148, width, lean);
        }

        Foliage.trunk(canvas, 152, foot, 152, 40);
        canvas.rect(132, 240, 41, 9, Palette.red[1]);
        canvas.rect(132, 240, 41, 5, Palette.red[2]);
        canvas.rect(132, 240, 18, 1, Palette.red[3]);
        canvas.fill(Shape.polygon(144, 248, 152, 248, 149, 268, 142, 270), Palette.red[2]);
        for (var i = 0; i < 11; i++)
        {
            // The roots start at 160, and the crowns painted afterwards reach down to about 174 to
            // 180, which hides the upper ends.
            double x = 44 + i * 21.5, length = 30 + 36 * Noise.at(141, i);
            canvas.fill(Shape.stroke(4, 2, x, 160, x + 2, 160 + length), Palette.timber[1]);
            canvas.fill(Shape.stroke(1.5, 1, x - 1, 160, x + 1, 158 + length), Palette.timber[3]);
        }

        Foliage.crown(canvas, 77, 118, 72, 62, Palette.leaf, 151);
        Foliage.crown(canvas, 227, 118, 72, 62, Palette.leaf, 161);
        Foliage.crown(canvas, 152, 90, 102, 84, Palette.leaf, 171);
        canvas.outline(Palette.leaf[0]);
    });

    public static Decoration pine(string name, int width, int height, Ramp ramp, int seed) => new(name, width, height, 1, 1, canvas =>
    {
        double x = width, foot = height * 2 - 4, high = height * 2;
        Foliage.shadow(canvas, x, foot + 1, width * 0.7);
        Foliage.trunk(canvas, x, foot, high * 0.3, 8);
        const int tiers = 5;
        for (var tier = 0; tier < tiers; tier++)
        {
            // t falls from 1 at the lowest tier to 0 at the top one. With a height of 70 the
            // lowest tier spans about 83 to 115 and the next 65 to 98, so each tier hides the
            // upper part of the one before.
            double t = (tiers - 1 - tier) / (tiers - 1.0), half = width * (0.3 + 0.5 * t), bottom = high * (0.33 + 0.49 * t), top = bottom - high * 0.23;
            // The top tier has a fixed half width and 10 pixels more height, so it ends in a slim
            // point whatever the tree's width.
            half = tier == tiers - 1 ? 11 : half;
            top -= tier == tiers - 1 ? 10 : 0;
            var boughs = 5 + (int)(t * 3);
            for (var i = 0; i < boughs; i++)
            {
                // Goes from both ends inward, so the middle boughs overlap the outer ones: 8
                // boughs take the places 0, 7, 1, 6, 2, 5, 3, 4.
                var place = i % 2 == 0 ? i / 2 : boughs - 1 - i / 2;
                // across runs from -1 at the left to 1 at the right, and its square lifts the
                // outer tips by up to 9 pixels. There are at least 5 boughs, so the divisor can't
                // be zero.
                double across = place / (boughs - 1.0) * 2 - 1, drop = bottom - across * across * 9 + 3 * Noise.at(seed, tier, place);
                double neck = tier == tiers - 1 ? 0.8 : 5, middle = x + (tier == tiers - 1 ? 0 : across * half * 0.2);
                var bough = Shape.polygon(middle - neck, top, middle + neck, top, x + across * half + 8, drop - 5, x + across * half, drop + 3, x + across * half - 8, drop - 5);
                canvas.fill(bough.grow(1), ramp[0]);
                // place stays below 9, so each bough of a tree gets a seed of its own.
                var seedOf = seed + tier * 9 + place;
                canvas.paint(bough, (px, py) =>
                {
                    // Light falls off to the right and toward the tip. Leaving the noise aside,
                    // the leftmost bough starts at 3.3 and takes colour 3, while the rightmost
                    // ends at 0.4 and would take 0; the clamp lifts it to 1, because 0 is kept for
                    // the dark edge.
                    var lit = 2.4 - across * 0.9 - (py - top) / (drop - top) * 1.1 + (Noise.soft(seedOf, px / 2.5, py / 5.0, 99, 99) - 0.5) * 2.2;
                    return ramp[Math.Clamp((int)Math.Floor(lit + 0.4), 1, 4)];
                });
            }
        }

        canvas.outline(ramp[0]);
    });

    public static Decoration bamboo(string name, int width, int height, int stems, int seed) => new(name, width, height, 1, 1, canvas =>
    {
        double foot = height * 2 - 6, high = height * 2;
        Foliage.shadow(canvas, width, foot + 3, width * 0.7);
        for (var i = 0; i < stems; i++)
        {
            // The 0.618 steps scatter the stems: the first three get the places -0.6, 0.64 and
            // -0.13.
            double place = (i * 0.618 + 0.2) % 1 * 2 - 1, x = width + place * width * 0.5, tall = high * (0.66 + 0.25 * Noise.at(seed, i));
            // Stems bend outward, more so the farther they stand from the middle. Each later stem
            // has a slightly lower base, so it stands in front of those painted before it.
            double bend = place * width * 0.42 + (Noise.at(seed + 1, i) - 0.5) * 10, base_ = foot - 6 + i * 7.0 / stems;
            // The square keeps the stem upright at its root: halfway up it has moved by a quarter
            // of bend. Joints and leaves use the same function, so they stay on the stem.
            double at(double t) => x + bend * t * t;
            var ramp = i % 3 == 0 ? gold : fresh;
            var stem = Shape.curve(7, 3, x, base_, at(0.5), base_ - tall * 0.5, at(1), base_ - tall);
            canvas.fill(stem.grow(1), Palette.leaf[0]);
            canvas.fill(stem, ramp[2]);
            // A copy moved left and clipped to the stem lights that side, and the next one, moved
            // right, darkens the other; neither can spill over the edge.
            canvas.fill(stem.move(-1.6, 0).within(stem), ramp[3]);
            canvas.fill(stem.move(2.2, 0).within(stem), ramp[1]);
            for (var t = 0.08; t < 0.9; t += 0.12)
            {
                canvas.rect((int)(at(t) - 4), (int)(base_ - tall * t), 8, 1, ramp[1]);
                canvas.rect((int)(at(t) - 3), (int)(base_ - tall * t) + 1, 4, 1, ramp[4]);
            }

            for (var k = 0; k < 7; k++)
            {
                double t = 0.5 + k * 0.08, px = at(t), py = base_ - tall * t;
                for (var side = -1; side <= 1; side += 2)
                {
                    // side + 2 turns -1 and 1 into 1 and 3, which gives the left and right leaf
                    // different noise.
                    double length = 13 + 9 * Noise.at(seed + 2 + i, k, side + 2), droop = 4 + 9 * Noise.at(seed + 3 + i, k, side + 2);
                    Foliage.blade(canvas, Palette.leaf, Noise.at(seed + 4, i, k) < 0.4 ? 2 : 3, 5,
                        px, py, px + side * length * 0.55, py - 2, px + side * length, py + droop);
                }
            }
        }
    });

    public static Decoration palm(string name, int width, int height, double lean, bool nuts) => new(name, width, height, 1, 1, canvas =>
    {
        // lean is split evenly about the middle: with width 60 and lean 30 the foot is at 45 and
        // the top at 75. topY is fixed, so a greater height lengthens only the trunk.
        double foot = height * 2 - 4, x = width - lean * 0.5, topX = width + lean * 0.5, topY = 44;
        Foliage.shadow(canvas, x, foot + 1, width * 0.5);
        var stem = Shape.curve(9, 5, x, foot, x + lean * 0.25, foot - (foot - topY) * 0.5, topX, topY);
        canvas.fill(stem.grow(1), Palette.loam[0]);
        canvas.body(stem, Palette.loam, 4, 0.2);
        for (var y = topY + 8; y < foot - 3; y += 7)
        {
            canvas.glaze(Shape.box(0, y, width * 2, 1.5).within(stem), Palette.loam[1]);
        }

        (double turn, int shade)[] fronds = [(-160, 1), (-20, 1), (-125, 2), (-55, 2), (170, 2), (10, 1), (-145, 3), (-35, 2), (150, 3), (30, 2)];
        foreach ((var turn, var shade) in fronds)
        {
            // The top sits off the middle by half the lean, so the reach is cut to leave 7 pixels
            // to the canvas edge. With width 60 and lean 30 it is the smaller of 51.6 and 38, and
            // 75 + 38 gives 113 of 120.
            double angle = turn * Math.PI / 180, reach = Math.Min(width * 0.86, width - Math.Abs(lean) * 0.5 - 7);
            double dx = Math.Cos(angle) * reach, dy = Math.Sin(angle) * reach * 0.55;
            double tipX = topX + dx, tipY = topY + dy + 17;
            var spine = Shape.curve(7, 2, topX, topY, topX + dx * 0.55, topY + dy * 0.9 - 5, tipX, tipY);
            canvas.fill(spine.grow(1.2), Palette.leaf[0]);
            canvas.fill(spine, Palette.leaf[shade]);
            for (var t = 0.2; t < 1; t += 0.1)
            {
                // Follows the frond by formula: the sine lifts its middle and the squared term
                // brings in the 17 pixels of sag that the tip has.
                double px = topX + dx * t, py = topY + dy * t * 1.1 - 9 * Math.Sin(t * Math.PI) * (1 - t * 0.5) + 17 * t * t;
                canvas.fill(Shape.stroke(3, 1, px, py, px + dx * 0.05, py + 10 * (1.2 - t * 0.6)), Palette.leaf[shade]);
            }

            canvas.fill(spine.move(-0.5, -2).within(spine), Palette.leaf[Math.Min(4, shade + 1)]);
        }

        foreach ((var side, var shade) in new[] { (-1, 4), (1, 3) })
        {
            Foliage.blade(canvas, Palette.leaf, shade, 5, topX, topY, topX + side * 3, topY - 12, topX + side * 9, topY - 19 + side * 2);
        }

        if (nuts)
        {
            foreach ((var nx, var ny) in new[] { (-6, 5), (5, 6), (0, 9) })
            {
                canvas.fill(Shape.circle(topX + nx, topY + ny, 6), Palette.timber[0]);
                canvas.body(Shape.circle(topX + nx, topY + ny, 5), Palette.bamboo, 3, -0.5);
            }
        }
    });

    public static Decoration banana() => new("banana", 52, 56, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 52, 108, 30);
        var stem = Shape.curve(11, 7, 52, 106, 51, 82, 52, 54);
        canvas.fill(stem.grow(1), Palette.leaf[0]);
        canvas.body(stem, fresh, 4);
        (double x, double y, int shade)[] tips = [(12, 40, 1), (92, 42, 1), (26, 14, 2), (78, 12, 2), (52, 8, 3), (6, 66, 3), (98, 68, 2)];
        foreach ((var x, var y, var shade) in tips)
        {
            // The middle point is lifted by a quarter of the sideways reach, so flat leaves arch
            // more than upright ones. For the tip (12, 40) it is (32, 36).
            double dx = x - 52, dy = y - 52, length = Math.Sqrt(dx * dx + dy * dy), midX = 52 + dx * 0.5, midY = 52 + dy * 0.5 - Math.Abs(dx) * 0.25;
            // A vector 8 long at right angles to the leaf; added and subtracted at the middle, it
            // makes the blade 16 wide there. No tip lies at (52, 52), so length is never zero.
            double nx = -dy / length * 8, ny = dx / length * 8;
            var leaf = Shape.blob(52, 54, midX + nx, midY + ny, x, y, midX - nx, midY - ny);
            canvas.fill(leaf.grow(1), Palette.leaf[0]);
            canvas.body(leaf, fresh, 4, shade - 2);
            canvas.fill(Shape.curve(1.6, 1, 52, 54, midX, midY, x, y), Palette.leaf[4]);
        }

        canvas.outline(Palette.leaf[0]);
    });

    public static Decoration willow() => new("willow", 80, 84, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 80, 164, 56);
        Foliage.trunk(canvas, 80, 163, 90, 12, 6);
        Foliage.crown(canvas, 82, 52, 60, 42, fresh, 181);
        for (var i = 0; i < 34; i++)
        {
            // The squared term starts the outer strands up to 34 pixels lower than the middle
            // ones, which follows the round of the crown.
            double across = (i * 0.618 + 0.1) % 1 * 2 - 1, x = 82 + across * 68, top = 34 + across * across * 34 + 14 * Noise.at(182, i);
            var length = 44 + 34 * Noise.at(183, i) - Math.Abs(across) * 8;
            var shade = across < -0.2 ? 3 : across < 0.4 ? 2 : 1;
            canvas.fill(Shape.curve(4, 1.5, x, top, x + across * 5, top + length * 0.5, x + across * 4, top + length), fresh[shade]);
            for (var y = top; y < top + length; y += 6)
            {
                canvas.dot((int)(x + across * 4) - 1, (int)y, fresh[Math.Min(4, shade + 1)]);
                canvas.dot((int)(x + across * 4) - 1, (int)y + 1, fresh[Math.Min(4, shade + 1)]);
            }
        }

        canvas.outline(fresh[0]);
    });

    public static Decoration bare() => new("bare tree", 64, 72, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 64, 140, 34);
        // Recurses before it paints, so each limb covers the starts of its two children. Width
        // shrinks to 0.68 or 0.66 at each fork until it is 1.6 or less, which from 12 takes five
        // or six levels. Seeds are numbered as in a binary tree, 3 giving 6 and 7, so no two limbs
        // share one.
        void branch(double x, double y, double angle, double length, double width, int seed)
        {
            double endX = x + Math.Cos(angle) * length, endY = y + Math.Sin(angle) * length;
            if (width > 1.6)
            {
                branch(endX, endY, angle - 0.35 - 0.3 * Noise.at(seed, 0), length * 0.74, width * 0.68, seed * 2);
                branch(endX, endY, angle + 0.3 + 0.35 * Noise.at(seed, 1), length * 0.7, width * 0.66, seed * 2 + 1);
            }

            var limb = Shape.stroke(width, width * 0.75, x, y, endX, endY);
            canvas.fill(limb.grow(1), Palette.timber[0]);
            canvas.fill(limb, Palette.timber[2]);
            canvas.fill(limb.move(-width * 0.25, -0.5).within(limb), Palette.timber[3]);
        }

        // y grows downward, so -PI / 2 points straight up, and the added 0.1 tips the trunk
        // slightly to the right.
        branch(66, 140, -Math.PI / 2 + 0.1, 36, 12, 3);
    });

    public static Decoration bush(string name, int width, int height, Ramp ramp, int seed, uint berry = 0) => new(name, width, height, 0, 0, canvas =>
    {
        double foot = height * 2 - 3;
        Foliage.shadow(canvas, width, foot + 2, width * 0.85);
        for (var i = 0; i < 5; i++)
        {
            // Two high clumps come first, then two low ones at the sides, and the last in the
            // middle, in front of the others.
            var x = width + (i switch { 0 => -0.3, 1 => 0.32, 2 => -0.55, 3 => 0.55, _ => 0 }) * width;
            var y = foot - height * (i < 2 ? 1.15 : i < 4 ? 0.65 : 0.72);
            (x, y) = Foliage.inside(canvas, x, y, width * 0.42, height * 0.62);
            Foliage.clump(canvas, x, y, width * 0.42, height * 0.62, ramp, seed + i, i < 2 ? 0.3 : 0);
        }

        canvas.outline(ramp[0]);
        // A berry of 0 means none, and the loop ends before its first step. Berries come after the
        // outline and so get none. Width 30 gives 10 tries, and those on bare canvas are dropped.
        for (var i = 0; berry != 0 && i < width / 3; i++)
        {
            int x = (int)(width * (0.35 + 1.3 * (i * 0.618 % 1))), y = (int)(foot - height * (0.25 + 1.2 * Noise.at(seed + 9, i)));
            if (!canvas.isEmpty(x, y))
            {
                canvas.pattern(x - 2, y - 2, [".aa.", "aaaa", "aaba", ".bb."], ('a', berry), ('b', Palette.lotus[1]));
            }
        }
    });

    /// <summary>A tuft of long blades, with heads when they are reeds.</summary>
    public static Decoration tuft(string name, int width, int height, Ramp ramp, int blades, uint head) => new(name, width, height, 0, 0, canvas =>
    {
        double foot = height * 2 - 3;
        Foliage.shadow(canvas, width, foot + 2, width * 0.6);
        for (var i = 0; i < blades; i++)
        {
            // Roots spread over 0.35 of the width to each side and tips 0.5 further, so the tuft
            // fans out while its tips stay between 0.15 and 1.85 of the width.
            double place = (i * 0.618 + 0.3) % 1 * 2 - 1, tall = height * (1.15 + 0.75 * Noise.at(191, i)), x = width + place * width * 0.35;
            var tip = x + place * width * 0.5;
            Foliage.blade(canvas, ramp, 2 + i % 2, 4, x, foot, x + place * 3, foot - tall * 0.6, tip, foot - tall);
            // A head of 0 means a plain tuft. Otherwise every second blade bears one, painted
            // within the loop, so later blades may cross in front of it.
            if (head != 0 && i % 2 == 0)
            {
                canvas.fill(Shape.stroke(6, 5, tip, foot - tall - 1, tip, foot - tall + 9).grow(1), Palette.timber[0]);
                canvas.fill(Shape.stroke(5, 4, tip, foot - tall, tip, foot - tall + 8), head);
            }
        }
    });

    public static Decoration stump() => new("stump", 32, 24, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 32, 46, 26);
        var body = Shape.polygon(14, 18, 50, 18, 52, 36, 58, 44, 44, 41, 32, 45, 20, 41, 7, 44, 12, 36);
        canvas.fill(body.grow(1), Palette.timber[0]);
        canvas.body(body, Palette.timber, 8, 0.4);
        // The rings are full ellipses from large to small, each laid over the last so that a rim
        // of it stays visible; another order would hide the smaller ones.
        canvas.fill(Shape.ellipse(32, 16, 19, 8.5), Palette.timber[0]);
        canvas.fill(Shape.ellipse(32, 16, 17.5, 7.5), Palette.sand[2]);
        canvas.fill(Shape.ellipse(32, 16, 12, 5), Palette.loam[2]);
        canvas.fill(Shape.ellipse(32, 16, 10.5, 4), Palette.sand[3]);
        canvas.fill(Shape.ellipse(31, 16, 4, 1.6), Palette.loam[2]);
    });

    public static Decoration log() => new("log", 56, 26, 2, 1, canvas =>
    {
        Foliage.shadow(canvas, 56, 50, 50);
        var body = Shape.stroke(22, 22, 16, 32, 92, 32);
        canvas.fill(body.grow(1), Palette.timber[0]);
        canvas.body(body, Palette.timber, 9, 0.2);
        foreach (var x in new[] { 34, 52, 74 })
        {
            // x % 9 varies the height of the bark lines without noise: 34 and 52 both leave 7 and
            // 74 leaves 2, so the lines lie at 34, 34 and 29.
            canvas.rect(x, 27 + x % 9, 14, 1, Palette.timber[1]);
        }

        canvas.fill(Shape.ellipse(94, 32, 8, 11), Palette.timber[0]);
        canvas.fill(Shape.ellipse(94, 32, 7, 10), Palette.sand[2]);
        canvas.fill(Shape.ellipse(94, 32, 4, 6), Palette.loam[2]);
        canvas.fill(Shape.ellipse(94, 32, 3, 5), Palette.sand[3]);
        Rocks.cap(canvas, 44, 22, 40, Palette.leaf, 195);
    });
}
