/*
 * Paints four small animals, one picture per call, where pose picks the step of a movement. The
 * frog hands its poses on to helpers for sitting, leaping and the splash, and the first two share
 * one drawing of the eye. Hen, cat and mouse draw themselves in a single method and shift some
 * coordinates by pose. Parts are painted from back to front, so the order of the calls decides
 * what covers what. Coordinates are fixed canvas units with y growing downwards, and nothing but
 * the colour ramps is shared between calls.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>Small animals of villages and ponds, seen from the side, looking right.</summary>
public static class Animals
{
    private static readonly Ramp fur = new(Palette.PLUM, Palette.red[3], Palette.fire[3], Palette.BUBBLE, Palette.CREAM);
    private static readonly Ramp plumage = new(Palette.PLUM, Palette.skin[1], Palette.skin[2], Palette.skin[3], Palette.CREAM);

    private static readonly Ramp coat = new(Palette.PLUM, Palette.timber[2], Palette.timber[3], Palette.timber[4], Palette.earth[4]);

    /// <summary>Sitting, croaking, leaping, then three steps of splash and ring.</summary>
    public static void frog(Canvas canvas, int pose)
    {
        switch (pose)
        {
            case < 2:
                frogSitting(canvas, isCroaking: pose == 1);
                break;
            case 2:
                frogLeaping(canvas);
                break;
            default:
                // Dividing by 3.0 keeps the fraction: poses 3, 4 and 5 become the times 0.33, 0.67
                // and 1, where a whole 3 would give 0, 0 and 1.
                plunge(canvas, (pose - 2) / 3.0);
                break;
        }
    }

    private static void frogSitting(Canvas canvas, bool isCroaking)
    {
        // The bulge on the far side comes before the back, which hides its lower part; the near
        // eye is drawn last, over the head.
        canvas.layer(far => far.body(Shape.circle(28, 14, 4.4), Palette.leaf, 3, -0.4), Palette.leaf[0]);
        canvas.layer(body =>
        {
            var back = Shape.blob(6, 33, 10, 25, 20, 18, 32, 14.5, 41, 19, 43, 25, 36, 33, 22, 37);
            body.body(back, Palette.leaf, 7, 0.4);
            body.glaze(Shape.blob(24, 38, 27, 29, 36, 27.5, 46, 24, 42, 32, 34, 38).within(back), Palette.earth[4]);
            body.glaze(Shape.ellipse(16, 24, 2.6, 1.8).and(Shape.ellipse(23, 20, 2.2, 1.5)), Palette.leaf[1]);
            if (isCroaking)
            {
                // The swollen throat reaches x 45.5, past the front of the body at about 43, so it
                // changes the outline too. Mouth, arm and thigh come later and lie over it.
                body.body(Shape.ellipse(38, 30, 7.5, 6.5), Palette.earth, 4, 1);
                body.fill(Shape.ellipse(35.5, 27.5, 1.8, 1.3), Palette.CREAM);
            }
        }, Palette.leaf[0]);
        canvas.fill(Shape.curve(1.4, 1.2, 27, 23.5, 35, 25.5, 42.5, 22.5), Palette.leaf[0]);
        canvas.layer(arm => arm.body(Shape.stroke(4.4, 3.4, 28, 29, 30, 36.6, 34.5, 37), Palette.leaf, 2, 0.5), Palette.leaf[0]);
        canvas.layer(thigh =>
        {
            thigh.body(Shape.stroke(3.6, 3, 8, 37, 21, 37), Palette.leaf, 2, 0.6);
            thigh.body(Shape.ellipse(13, 30.5, 9, 6).turn(-28, 13, 30.5), Palette.leaf, 5, 0.3);
        }, Palette.leaf[0]);
        frogEye(canvas, 35, 14.5);
    }

    /// <summary>
    /// Takes the centre of the eye, so that each pose can set it on a head at its own height. The
    /// pupil sits 0.6 further right than the iris, which turns the gaze forwards, and still fits
    /// inside: it ends at x + 2.7, the iris at x + 3.7.
    /// </summary>
    private static void frogEye(Canvas canvas, double x, double y)
    {
        canvas.layer(lid => lid.body(Shape.circle(x, y, 5), Palette.leaf, 3, 0.6), Palette.leaf[0]);
        canvas.fill(Shape.circle(x + 0.6, y + 0.3, 3.1), Palette.fire[4]);
        canvas.fill(Shape.ellipse(x + 1.2, y + 0.3, 1.5, 2.3), Palette.PLUM);
        canvas.fill(Shape.circle(x + 0.3, y - 0.9, 0.8), Palette.WHITE);
    }

    private static void frogLeaping(Canvas canvas)
    {
        // The trailing leg goes in before the body, which hides its upper end at (15, 25).
        canvas.layer(leg => leg.body(Shape.stroke(5.5, 3, 15, 25, 7, 25, 9, 33, 2, 37), Palette.leaf, 2, 0.2), Palette.leaf[0]);
        canvas.layer(body =>
        {
            var back = Shape.blob(9, 27, 17, 16, 30, 9, 42, 10, 44, 16, 35, 23, 22, 30, 13, 31);
            body.body(back, Palette.leaf, 6, 0.4);
            body.glaze(Shape.blob(14, 33, 24, 25, 36, 18, 46, 15, 40, 22, 26, 31).within(back), Palette.earth[4]);
            body.glaze(Shape.ellipse(20, 18, 2.6, 1.7).turn(-30, 20, 18), Palette.leaf[1]);
        }, Palette.leaf[0]);
        canvas.layer(arm => arm.body(Shape.stroke(4.4, 3, 31, 22, 37, 27, 43, 25), Palette.leaf, 2, 0.5), Palette.leaf[0]);
        canvas.fill(Shape.curve(1.4, 1.2, 31, 16.5, 38, 17, 43.5, 13.5), Palette.leaf[0]);
        frogEye(canvas, 35, 8);
    }

    /// <summary>Water leaps up where something fell in, then rings run off.</summary>
    private static void plunge(Canvas canvas, double time)
    {
        // Both rings follow one clock, the second 0.36 later and a little thinner. At time 0.33
        // its size is below zero and the test drops it; at 0.67 it is 0.31, and at 1 it is 0.64.
        foreach ((var size, var thick) in new[] { (time, 1.0), (time - 0.36, 0.8) })
        {
            if (size > 0.1)
            {
                var ring = Shape.ellipse(24, 34, 22 * size, 5.4 * size);
                // The hole lies 0.6 higher than the ring, so the near side looks thicker than the
                // far one: at size 1 about 2.1 against 0.9. The strength falls as the ring widens,
                // from 0.97 at size 0.33 to 0.6 at size 1.
                canvas.fill(ring.minus(Shape.ellipse(24, 33.4, 22 * size - 2.6 * thick, 5.4 * size - 1.5 * thick)), Palette.water[size > 0.7 ? 4 : 5], 1.15 - 0.55 * size);
            }
        }

        if (time < 0.9)
        {
            // The splash is given no position, so it gets a canvas of its own, set down at (6, 7).
            // That puts its middle at x 24, the centre of the rings. At pose 5 the time is 1 and
            // only the rings remain.
            var crown = new Canvas(36, 30);
            Bursts.splash(crown, time < 0.5 ? 0.1 : 0.85, Palette.water, 5);
            canvas.draw(crown, 6, 7);
        }
    }

    /// <summary>Looking up, bending, pecking.</summary>
    public static void hen(Canvas canvas, int pose)
    {
        (double x, double y) head = pose switch { 0 => (35.0, 13.0), 1 => (38, 24), _ => (38, 36) };
        // Legs, tail, trunk and wing have fixed coordinates; the pose moves only the head and what
        // is measured from it.
        canvas.layer(legs => legs.fill(Shape.stroke(2, 2, 20, 36, 19, 46, 23, 46).and(Shape.stroke(2, 2, 27, 36, 27, 46, 31, 46)), Palette.fire[3]), Palette.PLUM);
        canvas.layer(tail => tail.body(Shape.polygon(15, 34, 5, 27, 1.5, 20, 5, 19.5, 4, 13, 8, 14, 9.5, 8.5, 14, 14, 18, 26), plumage, 5, -0.9), Palette.PLUM);
        canvas.fill(Shape.stroke(1.2, 1, 6, 20, 13, 28).and(Shape.stroke(1.2, 1, 9, 15, 15, 26)), Palette.skin[0]);
        canvas.layer(bird =>
        {
            Shape neck = Shape.stroke(15, 9, 29, 28, head.x, head.y), trunk = Shape.blob(7, 26, 16, 22, 28, 20, 36, 27, 33, 37, 21, 41, 10, 36);
            // The neck runs from a fixed foot at (29, 28) to wherever the head is, narrowing from
            // 15 to 9. It is melted into the trunk before shading, so that both are shaded as one
            // shape.
            bird.body(trunk.melt(neck, 8), plumage, 7, 0.2);
            bird.body(Shape.circle(head.x, head.y, 5.4), plumage, 4, 0.5);
        }, Palette.PLUM);
        canvas.layer(wing => wing.body(Shape.blob(9, 29, 17, 25.5, 26, 27, 28, 32, 20, 36, 12, 34), plumage, 4, -0.7), Palette.skin[0]);
        canvas.fill(Shape.curve(1.2, 1, 13, 32.5, 18, 33.5, 23, 32).and(Shape.curve(1.2, 1, 12, 29.5, 17, 30.5, 22, 29)), Palette.skin[0]);
        canvas.layer(comb => comb.fill(Shape.circle(head.x - 3, head.y - 5.6, 2.2).and(Shape.circle(head.x + 0.4, head.y - 7, 2.6)).and(Shape.circle(head.x + 3.4, head.y - 5.2, 1.9)), Palette.red[2]), Palette.PLUM);
        canvas.layer(beak => beak.fill(Shape.polygon(head.x + 4, head.y - 2.4, head.x + 9.5, head.y + 1, head.x + 4, head.y + 2.6), Palette.fire[3]), Palette.PLUM);
        canvas.fill(Shape.ellipse(head.x + 3.4, head.y + 5, 1.8, 2.6), Palette.red[2]);
        canvas.fill(Shape.circle(head.x + 1.2, head.y - 0.8, 1.5), Palette.PLUM);
        canvas.put((int)head.x + 1, (int)head.y - 2, 0xFFFFFFFF);
    }

    /// <summary>Sitting, then licking a raised paw in two steps.</summary>
    public static void cat(Canvas canvas, int pose)
    {
        // The head sinks by 1.5 per pose, 3 in all at pose 2. Whatever sits on it must add nod to
        // its y, or it stays behind when the cat bends; the open eyes can do without, as nod is 0
        // there.
        var nod = pose * 1.5;
        canvas.layer(tail =>
        {
            var curl = Shape.curve(6, 5, 14, 49, 5, 50, 3.5, 41 - pose, 9, 35 - pose);
            tail.body(curl, fur, 3);
            tail.glaze(Shape.circle(9, 34 - pose, 4.5).within(curl), Palette.CREAM);
        }, Palette.PLUM);
        canvas.layer(animal =>
        {
            var trunk = Shape.blob(9, 53, 9, 43, 14, 32, 25, 26, 35, 31, 37, 43, 35, 53);
            animal.body(trunk, fur, 7, 0.1);
            animal.glaze(Shape.blob(27, 28, 38, 30, 39, 42, 31, 44, 27, 37).within(trunk), Palette.CREAM);
            foreach (var y in new[] { 33.0, 38, 43 })
            {
                // The stripes start at x 7, outside the trunk, so that the clipping ends them
                // right at its edge.
                animal.glaze(Shape.curve(2.4, 0.8, 7, y, 14, y + 0.5, 19, y + 2.5).within(trunk), Palette.red[3]);
            }
        }, Palette.PLUM);
        canvas.layer(leg =>
        {
            leg.body(Shape.ellipse(17, 47.5, 7.5, 6), fur, 4, 0.3);
            leg.body(Shape.ellipse(22, 52, 5, 2.4), fur, 2, 2);
        }, Palette.PLUM);
        canvas.layer(leg =>
        {
            leg.body(Shape.stroke(5, 5, 31, 42, 31, 50), fur, 3, 0.4);
            leg.body(Shape.ellipse(32, 51.8, 4, 2.6), fur, 2, 2);
        }, Palette.PLUM);
        canvas.layer(ears =>
        {
            ears.body(Shape.polygon(17, 15 + nod, 16.5, 2 + nod, 27, 8 + nod).and(Shape.polygon(31, 8 + nod, 41, 2 + nod, 41, 15 + nod)), fur, 3, -0.2);
            ears.fill(Shape.polygon(19.5, 12 + nod, 19, 6.5 + nod, 24, 9 + nod).and(Shape.polygon(34, 9 + nod, 39, 6.5 + nod, 38.6, 12 + nod)), Palette.lotus[2]);
        }, Palette.PLUM);
        canvas.layer(head =>
        {
            var skull = Shape.ellipse(29, 18.5 + nod, 13, 10.5);
            head.body(skull, fur, 6, 0.2);
            head.glaze(Shape.ellipse(30.5, 24 + nod, 7.5, 5).within(skull), Palette.CREAM);
            head.glaze(Shape.stroke(2, 1.2, 29.5, 8 + nod, 29.5, 13 + nod).and(Shape.stroke(1.8, 1, 25.5, 9 + nod, 26, 12.5 + nod)).and(Shape.stroke(1.8, 1, 33.5, 9 + nod, 33, 12.5 + nod)), Palette.red[3]);
        }, Palette.PLUM);
        foreach (var x in new[] { 24.0, 35 })
        {
            if (pose == 0)
            {
                canvas.fill(Shape.ellipse(x, 18, 2.3, 3), Palette.PLUM);
                canvas.fill(Shape.circle(x - 0.5, 16.8, 1), Palette.WHITE);
            }
            else
            {
                canvas.fill(Shape.curve(1.5, 1.5, x - 2.6, 18 + nod, x, 19.8 + nod, x + 2.6, 18 + nod), Palette.PLUM);
            }
        }

        canvas.fill(Shape.ellipse(30, 21.6 + nod, 1.5, 1.1), Palette.lotus[1]);
        canvas.fill(Shape.curve(1.1, 1.1, 27.4, 24.4 + nod, 28.8, 25 + nod, 30, 23.6 + nod, 31.2, 25 + nod, 32.6, 24.4 + nod), Palette.PLUM);
        if (pose > 0)
        {
            canvas.fill(Shape.ellipse(32, 26.4 + nod, 1.7, 2), Palette.lotus[1]);
            canvas.layer(paw =>
            {
                // The raised leg starts at a fixed shoulder but ends at 31 + nod, so the paw stays
                // by the tongue as the head sinks. The other foreleg stands in each pose.
                paw.body(Shape.stroke(5.4, 5.4, 33, 42, 39, 37, 37, 31 + nod), fur, 3, 0.5);
                paw.body(Shape.ellipse(36.6, 30 + nod, 3.4, 3), fur, 2, 2);
            }, Palette.PLUM);
        }
    }

    /// <summary>Two steps of running, stretched and gathered, and no mouse at all.</summary>
    public static void mouse(Canvas canvas, int pose)
    {
        // Pose 2 leaves the canvas as it was. Of the other poses, 0 is stretched and the rest are
        // gathered.
        if (pose == 2)
        {
            return;
        }

        // Gathering arches the back: its point at (13, 8) rises to y 6.6, while the tail flattens
        // between two fixed ends.
        var gather = pose == 0 ? 0 : 1.4;
        canvas.layer(tail => tail.fill(Shape.curve(2.2, 1.4, 9, 15, 5, 16 - gather, 2.5, 12 + gather, 1.5, 9), Palette.lotus[2]), Palette.PLUM);
        canvas.layer(animal =>
        {
            // Stretched, the feet are far apart at x 7 and 26; gathered, they draw in to 15 and
            // 18. The body comes after the legs and hides their upper ends.
            animal.fill(pose == 0
                ? Shape.stroke(2.2, 2, 11, 18, 7, 21).and(Shape.stroke(2.2, 2, 22, 18, 26, 21))
                : Shape.stroke(2.2, 2, 12, 18, 15, 22).and(Shape.stroke(2.2, 2, 21, 18, 18, 22)), Palette.lotus[2]);
            animal.body(Shape.blob(7, 17, 8, 11 - gather, 13, 8 - gather, 20, 9.5, 26, 13, 30, 17, 27, 19, 18, 20, 10, 20), coat, 5, 0.2);
            animal.glaze(Shape.blob(12, 20, 20, 17.5, 29, 18, 24, 22), Palette.earth[4]);
            animal.fill(Shape.circle(30, 16.6, 1.2), Palette.lotus[1]);
        }, Palette.PLUM);
        canvas.layer(ear =>
        {
            ear.body(Shape.circle(20.5, 8.5, 3.6), coat, 3, 0.4);
            ear.fill(Shape.circle(20.8, 9, 1.7), Palette.lotus[2]);
        }, Palette.PLUM);
        canvas.fill(Shape.circle(25, 13.4, 1.3), Palette.PLUM);
        canvas.put(24, 12, 0xFFFFFFFF);
    }
}
