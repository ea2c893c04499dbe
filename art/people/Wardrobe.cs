/*
 * Lists the outfits as data and holds the drawing methods for the details of the first two sets;
 * the last two sets take theirs from Regalia. An outfit names a grip, a coat, its dyes and up to
 * three methods, which Tailor calls while it paints a body. The behind slot runs before the torso,
 * sewn runs inside the torso's layer right after the cloth, and shoulders runs last, over the
 * arms. The methods share no state: they work from the facing and the outfit they are given, in
 * Tailor's coordinates, where the neck is at -40 and the waist at -23. Facing up means that the
 * figure is seen from behind.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>The clothes of the six classes, in four sets, each finer than the one before.</summary>
public static class Wardrobe
{
    /// <summary>
    /// Static fields are set in the order they are written, so these coats must stand above the
    /// outfits that use them. Gunners bring their own measures instead.
    /// </summary>
    private static readonly Coat tunic = new(12, 8.5, 11.5, 11), robe = new(11, 8, 14, 3), jacket = new(11.5, 8, 10, 13), gown = new(11, 7.5, 11.5, 5);

    /// <summary>
    /// Six entries make a set, and the classes keep their order and grip from set to set, the same
    /// order as the holds in Weapons. Entry 14, the sage, is therefore class 2 of set 2, counting
    /// from 0. Moving or inserting an entry shifts those after it. The isFine flag is set
    /// throughout the second set and nowhere else; the methods below read it to vary what the two
    /// sets share.
    /// </summary>
    public static readonly Outfit[] outfits =
    [
        new("warrior", Grip.Blade, tunic, Dyes.scarlet, Dyes.gold, Dyes.scarlet, Dyes.night, Dyes.leather)
        { sewn = breastplate, shoulders = pauldrons },
        new("assassin", Grip.Twin, jacket, Dyes.violet, Dyes.cream, Dyes.night, Dyes.night, Dyes.night)
        { behind = scarfTail, sewn = wraps, shoulders = scarf },
        new("mage", Grip.Staff, robe, Dyes.azure, Dyes.gold, Dyes.azure, Dyes.cream, Dyes.azure)
        { isWide = true, sewn = robeFront, shoulders = cape },
        new("gunner", Grip.Gun, new(12, 8.5, 13, 8), Dyes.leather, Dyes.gold, Dyes.leather, Dyes.cream, Dyes.night)
        { glove = Dyes.night, sewn = coatFront, shoulders = collar },
        new("painter", Grip.Staff, gown, Dyes.cream, Dyes.pink, Dyes.cream, Dyes.pink, Dyes.jade)
        { isWide = true, sewn = panels, shoulders = sash },
        new("spearman", Grip.Blade, tunic, Dyes.jade, Dyes.amber, Dyes.skin, Dyes.leather, Dyes.leather)
        { behind = bowTails, sewn = scales, shoulders = pauldron },

        new("champion", Grip.Blade, tunic, Dyes.azure, Dyes.gold, Dyes.steel, Dyes.night, Dyes.steel)
        { isFine = true, glove = Dyes.steel, behind = cloak, sewn = breastplate, shoulders = pauldrons },
        new("shadow", Grip.Twin, jacket, Dyes.night, Dyes.scarlet, Dyes.scarlet, Dyes.night, Dyes.scarlet)
        { isFine = true, glove = Dyes.night, behind = scarfTail, sewn = wraps, shoulders = scarf },
        new("archmage", Grip.Staff, robe, Dyes.violet, Dyes.gold, Dyes.violet, Dyes.cream, Dyes.violet)
        { isFine = true, isWide = true, sewn = robeFront, shoulders = cape },
        new("captain", Grip.Gun, new(12, 8.5, 13, 8), Dyes.scarlet, Dyes.gold, Dyes.scarlet, Dyes.snow, Dyes.leather)
        { isFine = true, glove = Dyes.cream, sewn = coatFront, shoulders = collar },
        new("master", Grip.Staff, gown, Dyes.jade, Dyes.gold, Dyes.cream, Dyes.cream, Dyes.scarlet)
        { isFine = true, isWide = true, sewn = panels, shoulders = sash },
        new("dragoon", Grip.Blade, tunic, Dyes.night, Dyes.amber, Dyes.night, Dyes.scarlet, Dyes.steel)
        { isFine = true, behind = bowTails, sewn = scales, shoulders = pauldrons },

        new("general", Grip.Blade, tunic, Dyes.scarlet, Dyes.gold, Dyes.scarlet, Dyes.cream, Dyes.gold)
        { glove = Dyes.gold, behind = Regalia.cape(Dyes.snow), sewn = Regalia.lamellar(Dyes.gold, Dyes.azure), shoulders = Regalia.all(Regalia.back(Dyes.snow, Regalia.sun), Regalia.horns(Dyes.gold, Dyes.scarlet)) },
        new("wraith", Grip.Twin, jacket, Dyes.jade, Dyes.cream, Dyes.night, Dyes.night, Dyes.jade)
        { glove = Dyes.night, behind = Regalia.streamers(Dyes.jade), sewn = Regalia.straps(Dyes.night, Dyes.gold), shoulders = Regalia.muffler(Dyes.jade) },
        new("sage", Grip.Staff, robe, Dyes.cream, Dyes.gold, Dyes.cream, Dyes.pink, Dyes.pink)
        { isWide = true, sewn = Regalia.strewn(Dyes.pink, Dyes.gold, 5), shoulders = Regalia.all(Regalia.back(Dyes.pink, Regalia.sun), Regalia.ruff(Dyes.pink)) },
        new("corsair", Grip.Gun, new(12.5, 8.5, 13.5, 7), Dyes.azure, Dyes.gold, Dyes.azure, Dyes.cream, Dyes.leather)
        { glove = Dyes.leather, sewn = Regalia.frock(Dyes.snow, Dyes.gold), shoulders = Regalia.all(Regalia.muffler(Dyes.scarlet), Regalia.epaulettes(Dyes.gold)) },
        new("peony", Grip.Staff, gown, Dyes.pink, Dyes.violet, Dyes.snow, Dyes.violet, Dyes.violet)
        { isWide = true, behind = Regalia.streamers(Dyes.violet), sewn = Regalia.strewn(Dyes.violet, Dyes.snow, 5), shoulders = Regalia.muffler(Dyes.violet) },
        new("lancer", Grip.Blade, tunic, Dyes.azure, Dyes.cream, Dyes.steel, Dyes.azure, Dyes.steel)
        { glove = Dyes.steel, behind = Regalia.cape(Dyes.azure), sewn = Regalia.lamellar(Dyes.steel, Dyes.jade), shoulders = Regalia.all(Regalia.back(Dyes.azure, Regalia.moon), Regalia.horns(Dyes.steel, Dyes.azure)) },

        new("dragon", Grip.Blade, tunic, Dyes.night, Dyes.amber, Dyes.night, Dyes.night, Dyes.scarlet)
        { glove = Dyes.scarlet, behind = Regalia.cape(Dyes.scarlet), sewn = Regalia.lamellar(Dyes.scarlet, Dyes.amber), shoulders = Regalia.all(Regalia.back(Dyes.scarlet, Regalia.sun), Regalia.horns(Dyes.night, Dyes.amber)) },
        new("moon", Grip.Twin, jacket, Dyes.snow, Dyes.azure, Dyes.snow, Dyes.azure, Dyes.snow)
        { glove = Dyes.azure, behind = Regalia.streamers(Dyes.azure), sewn = Regalia.straps(Dyes.azure, Dyes.gold), shoulders = Regalia.all(Regalia.muffler(Dyes.azure), Regalia.epaulettes(Dyes.snow)) },
        new("starseer", Grip.Staff, robe, Dyes.night, Dyes.gold, Dyes.night, Dyes.azure, Dyes.azure)
        { isWide = true, behind = Regalia.cape(Dyes.violet), sewn = Regalia.strewn(Dyes.azure, Dyes.gold, 4), shoulders = Regalia.all(Regalia.back(Dyes.violet, Regalia.moon), Regalia.ruff(Dyes.gold)) },
        new("admiral", Grip.Gun, new(12.5, 8.5, 13.5, 7), Dyes.snow, Dyes.gold, Dyes.snow, Dyes.scarlet, Dyes.gold)
        { glove = Dyes.scarlet, behind = Regalia.cape(Dyes.scarlet), sewn = Regalia.frock(Dyes.scarlet, Dyes.gold), shoulders = Regalia.all(Regalia.back(Dyes.scarlet, Regalia.sun), Regalia.epaulettes(Dyes.gold)) },
        new("phoenix", Grip.Staff, gown, Dyes.scarlet, Dyes.gold, Dyes.amber, Dyes.scarlet, Dyes.gold)
        { isWide = true, behind = Regalia.streamers(Dyes.amber), sewn = Regalia.flames(Dyes.amber, Dyes.night), shoulders = Regalia.all(Regalia.back(Dyes.amber, Regalia.sun), Regalia.ruff(Dyes.amber)) },
        new("storm", Grip.Blade, tunic, Dyes.violet, Dyes.gold, Dyes.violet, Dyes.night, Dyes.gold)
        { glove = Dyes.gold, behind = Regalia.cape(Dyes.jade), sewn = Regalia.lamellar(Dyes.violet, Dyes.gold), shoulders = Regalia.all(Regalia.back(Dyes.jade, Regalia.lotus), Regalia.horns(Dyes.violet, Dyes.jade)) },
    ];

    /// <summary>
    /// Shared by the sewn methods, which call it after their front pieces so that it covers the
    /// seam at the waist. It fills -25 to -20, and pieces that hang from it start at about that
    /// height.
    /// </summary>
    private static void belt(Canvas canvas, Facing facing, Ramp ramp, Ramp buckle)
    {
        canvas.glaze(Shape.box(-14, -25, 28, 5), ramp[1]);
        // Smaller than the band beneath, so ramp[1] stays visible as an edge, 0.5 above and 1.5
        // below.
        canvas.glaze(Shape.box(-14, -24.5, 28, 3), ramp[3]);
        if (facing != Facing.Up)
        {
            // The buckle is centred at 0 from the front and at -5.5 from the side, towards the
            // belly. From behind there is none.
            canvas.body(Shape.box(facing == Facing.Left ? -9 : -3.5, -26, 7, 6, 1.5), buckle, 2.5, 0.4);
        }
    }

    private static void breastplate(Canvas canvas, Facing facing, Outfit outfit)
    {
        // The figure looks towards negative x from the side, so chest pieces move that way.
        double x = facing == Facing.Left ? -2 : 0;
        canvas.body(Shape.blob(x - 8, -39, x + 8, -39, x + 9, -32, x + 7, -25, x - 7, -25, x - 9, -32), Dyes.steel, 5, 0.5);
        if (facing == Facing.Up)
        {
            // From behind a plain seam takes the place of the emblem.
            canvas.fill(Shape.box(-0.5, -38, 1.5, 13), Dyes.steel[2]);
        }
        else
        {
            // This is one of the marks that set the finer set apart: a star for it, a triangle
            // pointing down for the first set.
            canvas.body(outfit.isFine ? Shape.star(x, -31, 5, 2, 4) : Shape.polygon(x - 4, -34, x + 4, -34, x, -28), outfit.trim, 2, 0.6);
        }

        belt(canvas, facing, Dyes.leather, Dyes.gold);
        canvas.glaze(Shape.box(-16, -14, 32, 1.6), outfit.trim[3]);
    }

    private static void pauldrons(Canvas canvas, Facing facing, Outfit outfit)
    {
        // From the side one plate is enough, at 3, where Tailor starts the near arm. Otherwise
        // there is one for each shoulder.
        double[] places = facing == Facing.Left ? [3] : [-11.5, 11.5];
        foreach (var x in places)
        {
            // A layer for each plate gives each its own outline. As the slot runs after the arms,
            // the plates cover the tops of the sleeves.
            canvas.layer(front =>
            {
                front.body(Shape.ellipse(x, -33, outfit.isFine ? 7 : 6.5, 5.5), Dyes.steel, 4.5, 0.5);
                front.glaze(Shape.box(x - 8, -30.5, 16, 1.7), outfit.trim[3]);
                if (outfit.isFine)
                {
                    front.body(Shape.circle(x, -34, 2.3), outfit.trim, 2, 0.5);
                }
            }, Dyes.OUTLINE);
        }
    }

    private static void pauldron(Canvas canvas, Facing facing, Outfit outfit) => canvas.layer(front =>
    {
        // Keeps the plate on the arm without the weapon: Tailor starts that arm at 10 facing down,
        // at -10 facing up and at 3 from the side. Changing a sign here would move the plate to
        // the other arm when the figure turns.
        double x = facing switch { Facing.Down => 11, Facing.Up => -11, _ => 3 };
        front.body(Shape.ellipse(x, -33, 7, 5.5), outfit.cloth, 4, 0.8);
        front.glaze(Shape.box(x - 8, -30.5, 16, 1.8), outfit.trim[3]);
    }, Dyes.OUTLINE);

    private static void cloak(Canvas canvas, Facing facing, Outfit outfit)
    {
        if (facing == Facing.Up)
        {
            return;
        }

        // Painted before the torso, the cloak shows where it sticks out. From the side it is
        // centred at 8, behind the back, and spans 1 to 15 at the hem; from the front it spans -15
        // to 15, wider than the body.
        double x = facing == Facing.Left ? 8 : 0, half = facing == Facing.Left ? 6 : 14;
        canvas.layer(front => front.body(Shape.blob(x - half * 0.6, -38, x + half * 0.6, -38, x + half, -18, x + half + 1, -5, x, -3, x - half - 1, -5, x - half, -18), Dyes.scarlet, 5, -0.3), Dyes.OUTLINE);
    }

    private static void wraps(Canvas canvas, Facing facing, Outfit outfit)
    {
        // The turn mirrors the strap from behind, so it runs over the same shoulder: from -10 to 9
        // in front, from 10 to -9 at the back.
        double turn = facing == Facing.Up ? -1 : 1, x = facing == Facing.Left ? -3 : 0;
        canvas.glaze(Shape.stroke(4, 4, x - 10 * turn, -37, x + 9 * turn, -24), Dyes.leather[1]);
        // The same line, but 2.2 wide on 4, leaves 0.9 of the darker leather on either side.
        canvas.glaze(Shape.stroke(2.2, 2.2, x - 10 * turn, -37, x + 9 * turn, -24), Dyes.leather[4]);
        belt(canvas, facing, Dyes.leather, Dyes.steel);
        if (facing != Facing.Up)
        {
            // The cloth hangs from the lower edge of the belt at -20 and takes the scarf's dye, so
            // the two match.
            canvas.body(Shape.polygon(x - 4, -20, x + 4, -20, x + 3, -12, x, -8, x - 3, -12), scarfOf(outfit), 2, 0);
        }
    }

    /// <summary>
    /// The one place that picks the scarf's dye, used by the tail, the wraps and the scarf, so that
    /// they agree. It doesn't look at the outfit's own dyes.
    /// </summary>
    private static Ramp scarfOf(Outfit outfit) => outfit.isFine ? Dyes.violet : Dyes.scarlet;

    private static void scarfTail(Canvas canvas, Facing facing, Outfit outfit)
    {
        // What is painted before the torso would be hidden by it from behind, so in that view
        // scarf draws the loose ends instead.
        if (facing != Facing.Up)
        {
            canvas.layer(front => tail(front, facing), Dyes.OUTLINE);
        }

        // Both curves start under the scarf at -36 and blow out past the back or the side, to an x
        // of 27 or 26.
        void tail(Canvas front, Facing to) => front.body(to == Facing.Left
            ? Shape.curve(6, 9, 4, -36, 14, -33, 20, -27, 27, -25)
            : Shape.curve(6, 8, 8, -36, 18, -32, 21, -23, 26, -18), scarfOf(outfit), 3.5, 0);
    }

    private static void scarf(Canvas canvas, Facing facing, Outfit outfit) => canvas.layer(front =>
    {
        front.body(Shape.ellipse(0, -37, facing == Facing.Left ? 10 : 12, 5.5), scarfOf(outfit), 4, 0.2);
        if (facing == Facing.Up)
        {
            // The shoulders slot runs after the torso, so these two ends lie on top of the back.
            // Their different lengths and tones keep them apart.
            front.body(Shape.curve(5, 9, -1, -36, -4, -28, -3, -20, -7, -12), scarfOf(outfit), 3.5, 0);
            front.body(Shape.curve(5, 8, 1, -36, 5, -29, 5, -23, 9, -17), scarfOf(outfit), 3.5, 0.2);
        }
    }, Dyes.OUTLINE);

    private static void robeFront(Canvas canvas, Facing facing, Outfit outfit)
    {
        double x = facing == Facing.Left ? -5 : 0;
        if (facing != Facing.Up)
        {
            // The inset widens from 5 at the belt to 10 at the ground. The two strokes below use
            // its corner points, so a change to its shape has to be made in them too.
            canvas.glaze(Shape.polygon(x - 2.5, -22, x + 2.5, -22, x + 5, 0, x - 5, 0), outfit.isFine ? Dyes.snow[2] : Dyes.cream[2]);
            canvas.glaze(Shape.stroke(1.4, 1.4, x - 2.5, -22, x - 5, 0), outfit.trim[3]);
            canvas.glaze(Shape.stroke(1.4, 1.4, x + 2.5, -22, x + 5, 0), outfit.trim[3]);
        }

        canvas.glaze(Shape.box(-20, -7, 40, 2.2), outfit.trim[2]);
        // Covers the upper 1.2 of a band 2.2 high and leaves the rest as a darker lower edge.
        canvas.glaze(Shape.box(-20, -7, 40, 1.2), outfit.trim[4]);
        // The belt comes last because the inset starts at -22, inside the belt's height, and its
        // upper edge must not show.
        belt(canvas, facing, outfit.trim, outfit.isFine ? Dyes.jade : Dyes.scarlet);
    }

    private static void cape(Canvas canvas, Facing facing, Outfit outfit) => canvas.layer(front =>
    {
        var half = facing == Facing.Left ? 10.5 : 13.5;
        // The plain set cuts the cape from the robe's own cloth, so a tone of 0.7 sets it off. The
        // finer one uses snow, which needs no such help.
        front.body(Shape.blob(-half * 0.6, -39, half * 0.6, -39, half, -31, half * 0.5, -28, 0, -27, -half * 0.5, -28, -half, -31), outfit.isFine ? Dyes.snow : outfit.cloth, 4, outfit.isFine ? 0 : 0.7);
        // Follows the lower edge of the cape, half a unit higher at the three middle points. Both
        // are built from the same half width, so they narrow together from the side.
        front.glaze(Shape.stroke(1.8, 1.8, -half, -31, -half * 0.5, -28.5, 0, -27.5, half * 0.5, -28.5, half, -31), outfit.trim[3]);
        if (facing != Facing.Up)
        {
            front.body(Shape.circle(facing == Facing.Left ? -5 : 0, -32, 3), Dyes.gold, 2.5, 0.6);
        }
    }, Dyes.OUTLINE);

    private static void coatFront(Canvas canvas, Facing facing, Outfit outfit)
    {
        double x = facing == Facing.Left ? -5 : 0;
        if (facing == Facing.Up)
        {
            // A slit down the back, in a dark step of the coat's own cloth.
            canvas.glaze(Shape.box(-0.7, -20, 1.4, 12), outfit.cloth[1]);
        }
        else
        {
            // The shirt is narrowest at -22, where the belt will cross it, and opens to both sides
            // below like a parted coat. The waistcoat goes on top of it and stops at -24, under
            // the belt.
            canvas.glaze(Shape.polygon(x - 4.5, -40, x + 4.5, -40, x + 2.5, -22, x + 5, 0, x - 5, 0, x - 2.5, -22), Dyes.cream[2]);
            canvas.glaze(Shape.polygon(x - 3, -40, x + 3, -40, x + 2, -24, x - 2, -24), outfit.isFine ? Dyes.azure[2] : Dyes.jade[2]);
            canvas.fill(Shape.circle(x - 6, -31, 1.2), outfit.trim[4]);
            canvas.fill(Shape.circle(x - 6, -27, 1.2), outfit.trim[4]);
        }

        belt(canvas, facing, Dyes.night, outfit.trim);
        // Mirrors the strap from behind, as in wraps, but over the other shoulder: it starts at 10
        // in front and at -10 at the back. It is painted after the belt and overlaps its top edge.
        double turn = facing == Facing.Up ? -1 : 1;
        canvas.glaze(Shape.stroke(3, 3, 10 * turn, -38, -9 * turn, -24), Dyes.leather[1]);
        canvas.glaze(Shape.stroke(1.4, 1.4, 10 * turn, -38, -9 * turn, -24), outfit.trim[3]);
    }

    private static void collar(Canvas canvas, Facing facing, Outfit outfit) => canvas.layer(front =>
    {
        front.body(Shape.ellipse(0, -37.5, facing == Facing.Left ? 9.5 : 11.5, 4.5), outfit.isFine ? Dyes.gold : Dyes.jade, 3.5, 0.2);
        // The collar goes round the neck and shows in every view; the pointed ends in front would
        // be out of sight from behind.
        if (facing != Facing.Up)
        {
            front.body(Shape.polygon(-6, -36, 0, -34, 6, -36, 4, -29, 0, -32, -4, -29), outfit.isFine ? Dyes.snow : Dyes.jade, 2, 0.5);
        }
    }, Dyes.OUTLINE);

    private static void panels(Canvas canvas, Facing facing, Outfit outfit)
    {
        // The band and its highlight run right round the skirt, so they are painted for every
        // facing. The flower and the crossing edge belong to the front.
        canvas.glaze(Shape.box(-20, -9, 40, 6), outfit.trim[2]);
        canvas.glaze(Shape.box(-20, -9.5, 40, 1.3), outfit.trim[4]);
        if (facing != Facing.Up)
        {
            // The flower sits 4 to the side of this middle line, and its stalk and the folded edge
            // are placed from it too, so they move together from the side.
            double x = facing == Facing.Left ? -4 : 0;
            canvas.fill(Shape.circle(x + 4, -14, 2.4), outfit.trim[2]);
            canvas.fill(Shape.circle(x + 4, -14.5, 1.2), Dyes.gold[4]);
            canvas.fill(Shape.curve(1.3, 1.3, x + 3, -12, x, -9, x - 3, -8), Dyes.moss[2]);
            canvas.glaze(Shape.stroke(1.5, 1.5, x, -38, x + 6, -33, x + 7, -25), outfit.trim[2]);
        }

        // Jade or scarlet by the same test as the bow in sash, which is the knot of this belt;
        // change both together.
        belt(canvas, facing, outfit.isFine ? Dyes.scarlet : Dyes.jade, Dyes.gold);
    }

    private static void sash(Canvas canvas, Facing facing, Outfit outfit) => canvas.layer(front =>
    {
        front.body(Shape.ellipse(0, -37.5, facing == Facing.Left ? 8 : 9.5, 3.8), outfit.trim, 3, 0.3);
        if (facing == Facing.Up)
        {
            // The bow sits at belt height, from -28 to -19, and lies over the belt because the
            // shoulders slot runs after sewn.
            front.body(Shape.blob(-1, -24, -9, -28, -9, -19, -1, -21, 1, -21, 9, -19, 9, -28, 1, -24), outfit.isFine ? Dyes.scarlet : Dyes.jade, 3, 0.4);
        }
    }, Dyes.OUTLINE);

    private static void bowTails(Canvas canvas, Facing facing, Outfit outfit)
    {
        // The side view alone needs this: the tail starts at the back of the waist and swings out
        // behind. From behind, scales paints both tails on top of the body, and from the front
        // none are seen.
        if (facing == Facing.Left)
        {
            canvas.layer(front => front.body(Shape.curve(5, 8, 5, -23, 13, -19, 16, -10), outfit.trim, 3, 0), Dyes.OUTLINE);
        }
    }

    private static void scales(Canvas canvas, Facing facing, Outfit outfit)
    {
        for (var row = 0; row < 4; row++)
        {
            for (var column = -3; column <= 3; column++)
            {
                // Odd rows move by half the spacing of 5, so scales sit between those above. Row
                // 1, column -3 gives x = -12.5 and y = -33.3. Rows are 3.7 apart with a radius of
                // 2.9, so each overlaps the one before, and going from top to bottom matters.
                double x = column * 5 + row % 2 * 2.5, y = -37 + row * 3.7;
                canvas.glaze(Shape.circle(x, y, 2.9), outfit.cloth[1]);
                // Three circles make a scale: a dark one, a lighter one moved up so that a dark
                // rim stays below, and a small glint.
                canvas.glaze(Shape.circle(x, y - 0.8, 2.5), outfit.cloth[3]);
                canvas.glaze(Shape.circle(x - 0.6, y - 1.3, 1.1), outfit.cloth[4]);
            }
        }

        canvas.glaze(Shape.box(-16, -14, 32, 2), outfit.trim[3]);
        // The last row reaches down to -23, so the belt must follow to cover its lower edge.
        belt(canvas, facing, outfit.trim, Dyes.gold);
        if (facing == Facing.Up)
        {
            // Both tails start at the belt and share its dye. The second ends 1 higher and has a
            // lower tone, which tells them apart.
            canvas.body(Shape.stroke(4, 6, 1, -21, 4, -10), outfit.trim, 2.5, 0.4);
            canvas.body(Shape.stroke(4, 6, -1, -21, -4, -11), outfit.trim, 2.5, 0);
        }
    }
}
