/*
 * Draws six farm animals in three poses, two steps of a walk and one with their product, and
 * either registers them with a Gallery or returns a single picture. Both ways end in the private
 * paint, which lays a shadow, has the animal drawn on a canvas of its own and puts that on top.
 * The four-legged drawers build a FourLegged and place tail, patches and head by its hip and
 * shoulder, so that these follow the step; hen and duck share one drawer without it. Poses travel
 * as plain numbers, and parts are painted from back to front.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Creatures;

namespace Vardeen.Art.Estate;

/// <summary>The animals of the pasture: two steps of ambling, and one with what they have to give.</summary>
public static class Livestock
{
    /// <summary>
    /// Multiplied by Gallery.SCALE to get the canvas. The origin 44, 75 in the private paint is
    /// written out separately, so a change of size must move it too.
    /// </summary>
    public const int WIDTH = 44, HEIGHT = 40;

    /// <summary>
    /// Must stay the index of the product pose in poses, because the drawers compare their pose
    /// number with it.
    /// </summary>
    private const int READY = 2;

    /// <summary>
    /// Here size is the scale of the animal's view and half is the half width of its shadow before
    /// scaling: the cow's 28 becomes about 32 at 1.14. The public paint takes a position in this
    /// table as its kind, so moving an entry changes what its callers get.
    /// </summary>
    private static readonly (string name, double size, double half, Action<Canvas, int> draw)[] all =
        [("00_cow", 1.14, 28, cow), ("01_sheep", 1.1, 24, sheep), ("02_pig", 1.08, 27, pig), ("03_chicken", 0.82, 18, chicken), ("04_goat", 1.1, 23, goat), ("05_duck", 0.8, 18, duck)];

    /// <summary>
    /// The index is the pose number given to the drawers; the digits in the text play no part in
    /// it.
    /// </summary>
    private static readonly string[] poses = ["01_idle_a", "02_idle_b", "04_product_ready"];

    private static readonly Ramp hide = new(0x777D92, 0xA8AFBA, 0xDCE1E0, Palette.WHITE, Palette.WHITE);
    private static readonly Ramp rose = new(0xAE4274, 0xEA809F, 0xFFC6CF, 0xFFC6CF, Palette.WHITE);
    /// <summary>
    /// Differs from rose in the middle step alone, which is darker here. That is what sets the rose
    /// snout off from the head.
    /// </summary>
    private static readonly Ramp piglet = new(0xAE4274, 0xEA809F, 0xEA809F, 0xFFC6CF, Palette.WHITE);
    private static readonly Ramp hoof = new(0x2E2C44, 0x47282A, 0x683C30, 0x8F5A3A, 0xBA8350);

    public static void add(Gallery gallery)
    {
        foreach ((var name, var size, var half, var draw) in all)
        {
            for (var i = 0; i < poses.Length; i++)
            {
                // A for loop has one i for all its passes. Without this copy, a callback run after
                // the loop would find i at 3 and draw no product.
                var pose = i;
                gallery.add($"estate/x2/livestock/{name}__{poses[pose]}", WIDTH, HEIGHT, canvas => paint(canvas, size, half, draw, pose));
            }
        }
    }

    /// <summary>
    /// Returns a new canvas for one animal. A kind outside the table throws, but pose isn't
    /// checked: any number other than 1 and READY is drawn like pose 0.
    /// </summary>
    public static Canvas paint(int kind, int pose)
    {
        var canvas = new Canvas(WIDTH * Gallery.SCALE, HEIGHT * Gallery.SCALE);
        paint(canvas, all[kind].size, all[kind].half, all[kind].draw, pose);
        return canvas;
    }

    private static void paint(Canvas canvas, double size, double half, Action<Canvas, int> draw, int pose)
    {
        // The shadow goes first and straight onto the target, with the same view as the animal, so
        // that it stays under the feet at any size.
        canvas.view(44, 75, size).fill(Shape.ellipse(1, -1, half, 5), Palette.PLUM, 0.3);
        // A canvas of its own keeps the animal apart from the shadow: the strip that tread lays
        // along the ground row then can't touch the shadow.
        var animal = new Canvas(canvas.width, canvas.height).view(44, 75, size);
        draw(animal, pose);
        canvas.draw(animal, 0, 0);
    }

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>A head that stays on whole pixels while its body sways, so that the eyes don't change.</summary>
    private static void head(FourLegged body, int pose, double height, double x, double y, Action draw)
    {
        (var undoX, var undoY) = pose == 1 ? (height / 44, 1 - height / 22) : (0, 0);
        // The offset is counted from the shoulder, so the shoulder is taken off again after
        // rounding. With a shoulder at -12.3 and x = -7, the sum -19.3 rounds to -19 and the
        // offset is -6.7. The further shift on the second step depends on height, which must
        // repeat the second number given to Build.
        body.head(Math.Round(body.shoulder.x + x) - body.shoulder.x + undoX, Math.Round(body.shoulder.y + y) - body.shoulder.y + undoY, 1, draw);
    }

    /// <summary>The last row of a hoof belongs to its outline.</summary>
    private static void tread(Canvas canvas) => canvas.glaze(Shape.box(-45, 0, 90, 1), Palette.PLUM);

    /// <summary>
    /// FourLegged is asked for two stances only: the product pose stands like pose 0.
    /// </summary>
    private static int cell(int pose) => pose == 1 ? 1 : 0;

    private static void eye(Canvas canvas, double x, double y, int pose, double size = 2.6)
    {
        if (pose == READY)
        {
            // A shut, smiling eye: the middle of the curve lies 2.4 above its ends.
            canvas.fill(Shape.curve(1.8, 1.8, x - size, y + 1, x, y - 1.4, x + size, y + 1), Palette.PLUM);
            return;
        }

        // Taller than wide, 2.6 by 3.25 at the default size. The glint scales along with it,
        // unlike a fixed dot, so small eyes keep their look.
        canvas.fill(Shape.ellipse(x, y, size, size * 1.25), Palette.PLUM);
        canvas.fill(Shape.circle(x - size * 0.15, y - size * 0.4, size * 0.4), Palette.WHITE);
    }

    private static void cow(Canvas canvas, int pose)
    {
        // Comes first because the tail, udder and patches below read their places from hip and
        // shoulder.
        var body = new FourLegged(canvas, cell(pose), new Build(25, 20, 12, 11.5, 7, hide, hoof) { hasHooves = true, waist = 1.05, arch = 0 });
        layer(canvas, tail =>
{
    // Moves only the tip and its tuft; the root stays at the hip.
    double swing = pose == 1 ? 4 : 0;
    tail.fill(Shape.curve(2.6, 2, body.hip.x + 10, body.hip.y - 5, body.hip.x + 17, body.hip.y + 1, body.hip.x + 16 + swing, body.hip.y + 11), hide[1]);
    tail.fill(Shape.ellipse(body.hip.x + 16 + swing, body.hip.y + 13, 2.8, 3.8), Coats.black[2]);
});
        body.farLegs();
        // Drawn between the far legs and the trunk, so that the trunk hides its upper part.
        layer(canvas, udder => udder.body(Shape.ellipse(body.hip.x - 5, body.hip.y + 10, 6, 4.6), rose, 3, 0));
        body.trunk((front, skin) =>
        {
            // The patches hang on hip and shoulder to move with the body, and are cut to the skin
            // the trunk hands over.
            front.fill(Shape.blob(body.hip.x - 7, body.hip.y - 13, body.hip.x + 7, body.hip.y - 12, body.hip.x + 8, body.hip.y + 1, body.hip.x - 2, body.hip.y + 3, body.hip.x - 9, body.hip.y - 4)
                .and(Shape.blob(body.shoulder.x + 2, body.shoulder.y - 1, body.shoulder.x + 10, body.shoulder.y, body.shoulder.x + 8, body.shoulder.y + 9, body.shoulder.x, body.shoulder.y + 7)).within(skin), Coats.black[2]);
        });
        // Has to follow the trunk and precede head and pail: the strip spans the whole width, and
        // would also colour the foot of a pail already standing there.
        tread(canvas);
        head(body, pose, 20, -7, -13, () =>
        {
            // Horns and ears are mirrored by multiplying x with side, and come before the skull,
            // which covers their roots.
            foreach (var side in new[] { 1.0, -1 })
            {
                layer(canvas, horn => horn.body(Shape.curve(4, 1.6, side * 6, -9, side * 10, -13, side * 8, -18), Coats.bone, 2, 0.3));
                layer(canvas, ear =>
                {
                    // The right ear is black, to go with the patch on that side of the skull.
                    ear.body(Shape.blob(side * 8, -6, side * 14, -9, side * 15.4, -4, side * 11, -1), side < 0 ? hide : Coats.black, 3, 0);
                    ear.fill(Shape.ellipse(side * 12, -4.8, 2.2, 1.6), rose[1]);
                });
            }

            layer(canvas, head =>
            {
                var skull = Shape.blob(-11, -6, -6, -12, 5, -12, 10, -6, 9, 5, 0, 9, -9, 5);
                head.body(skull, hide, 8, 0.2);
                head.fill(Shape.blob(2, -13, 12, -10, 11, 3, 4, 2).within(skull), Coats.black[2]);
            });
            layer(canvas, muzzle => muzzle.body(Shape.ellipse(-1.5, 6.5, 10, 6.4), rose, 5, 0.1));
            canvas.fill(Shape.ellipse(-5.4, 5, 1.4, 1.8).and(Shape.ellipse(2, 5, 1.4, 1.8)), 0xAE4274);
            canvas.fill(Shape.curve(1.3, 1.3, -5, 9.4, -1.6, 10.4, 2, 9.4), 0xAE4274);
            eye(canvas, -6, -2.5, pose);
            if (pose == READY)
            {
                // The right eye lies on the black patch, where a PLUM line would be lost. This is
                // the shut eye of the eye method in white, worked out for x = 4, y = -3 and size
                // 2.6.
                canvas.fill(Shape.curve(1.8, 1.8, 1.4, -2, 4, -4.4, 6.6, -2), Palette.WHITE);
            }
            else
            {
                // A white ground, 3.6 by 4.2, leaves a rim around the open eye of 2.6 by 3.25,
                // which would otherwise sink into the patch.
                canvas.fill(Shape.ellipse(4.5, -2.5, 3.6, 4.2), Palette.WHITE);
                eye(canvas, 4.5, -2.5, pose);
            }
        });
        // After the head, so that it hangs in front of it, but placed by the shoulder, so that it
        // follows the body and not the rounded head.
        layer(canvas, bell =>
        {
            bell.body(Shape.blob(body.shoulder.x - 5, body.shoulder.y + 8, body.shoulder.x - 1, body.shoulder.y + 1, body.shoulder.x + 3, body.shoulder.y + 8, body.shoulder.x - 1, body.shoulder.y + 9), Coats.gold, 3, 0.3);
        });
        if (pose == READY)
        {
            pail(canvas, 20, 0);
        }
    }

    /// <summary>A wooden pail, full to the brim.</summary>
    private static void pail(Canvas canvas, double x, double y) => canvas.part(x, y, 0, 1, () =>
    {
        layer(canvas, wood =>
        {
            wood.body(Shape.polygon(-9, -13, 9, -13, 7, 2, -7, 2), Palette.deck, 5, 0.2);
            // The pail narrows from 9 to 7, so its side is about 8.5 out at y = -9 and 7.5 at y =
            // -2. Hoops of 8.6 and 7.6 just reach across.
            wood.fill(Shape.box(-8.6, -9, 17.2, 2).and(Shape.box(-7.6, -2, 15.2, 2)), 0xA8AFBA);
            wood.fill(Shape.ellipse(0, -13, 9, 3.6), 0xBA8350);
            // Smaller than the ellipse before it by 1.4 at the sides; what is left showing is the
            // rim.
            wood.fill(Shape.ellipse(0, -13, 7.6, 2.7), Palette.WHITE);
            wood.fill(Shape.ellipse(1, -12.4, 5, 1.2), 0xDCE1E0);
        });
    });

    private static void sheep(Canvas canvas, int pose)
    {
        var body = new FourLegged(canvas, cell(pose), new Build(18, 17, 9, 9, 6, Coats.black, Coats.black) { hasHooves = true });
        body.farLegs();
        body.trunk();
        // The ready fleece is 1.14 times as large. Since it is drawn around its own middle,
        // between shoulder and hip, it grows on all sides, while legs and head keep their size.
        double grown = pose == READY ? 1.14 : 1, middleX = (body.shoulder.x + body.hip.x) / 2 + 2, middleY = body.hip.y - 4;
        canvas.part(middleX, middleY, 0, grown, () => layer(canvas, fleece =>
        {
            var wool = Shape.ellipse(0, 0, 17, 12);
            for (var i = 0; i < 12; i++)
            {
                var turn = i * Math.Tau / 12;
                // Twelve tufts, 30 degrees apart, make the edge wavy. The first has its middle at
                // 16, 0 and radius 6, so the wool reaches 22 sideways, or about 25 when grown.
                wool = wool.and(Shape.circle(Math.Cos(turn) * 16, Math.Sin(turn) * 11, 6));
            }

            fleece.body(wool, Coats.cream, 10, 0.4);
            foreach ((var x, var y) in new[] { (-9.0, -4.0), (0, -7), (9, -4), (-4, 3), (6, 4), (14, 3), (-13, 4) })
            {
                // The box removes the upper half of the ring and leaves a curl that hangs down.
                fleece.fill(Shape.ring(x, y, 3.4, 1.3).minus(Shape.box(x - 6, y - 6, 12, 6)), Coats.cream[1]);
            }
        }));
        tread(canvas);
        head(body, pose, 17, -9, -8, () =>
        {
            foreach (var side in new[] { 1.0, -1 })
            {
                layer(canvas, ear => ear.body(Shape.blob(side * 6, -4, side * 14, -5, side * 15, 1, side * 8, 2), Coats.black, 3, 0.4));
            }

            layer(canvas, face => face.body(Shape.blob(-9, -5, 0, -9, 8, -5, 7, 6, -1, 11, -8, 6), Coats.black, 7, 0.5));
            layer(canvas, curl => curl.body(Shape.circle(-5, -8, 4.6).and(Shape.circle(1, -10, 5.4)).and(Shape.circle(6, -7.6, 4.4)), Coats.cream, 4, 0.4));
            // The sheep has eyes of its own rather than those of the eye method, since the face is
            // black: white behind the pupil when open, a white line when shut.
            foreach (var x in new[] { -4.6, 3.4 })
            {
                if (pose != READY)
                {
                    canvas.fill(Shape.ellipse(x, 0, 2.8, 3.3), Palette.WHITE);
                    canvas.fill(Shape.ellipse(x - 0.5, 0.3, 1.5, 2), Palette.PLUM);
                }
                else
                {
                    canvas.fill(Shape.curve(1.7, 1.7, x - 2.4, 1, x, -1.2, x + 2.4, 1), Palette.WHITE);
                }
            }

            canvas.fill(Shape.polygon(-3, 5.4, 1.4, 5.4, -0.8, 8), rose[1]);
        });
        if (pose == READY)
        {
            canvas.part(24, -4, 0, 1, () =>
            {
                layer(canvas, ball =>
                {
                    var yarn = Shape.circle(0, 0, 8.6);
                    ball.body(yarn, rose, 6, 0.3);
                    // Three rings around one point outside the middle of the ball, cut to its
                    // shape, look like threads wound side by side.
                    ball.fill(Shape.ring(-6, 4, 7, 1.2).and(Shape.ring(-6, 4, 10.5, 1.2)).and(Shape.ring(-6, 4, 14, 1.2)).within(yarn), rose[1]);
                });
                canvas.fill(Shape.curve(1.8, 1.4, 5, 6, 11, 7, 14, 3), rose[1]);
            });
        }
    }

    private static void pig(Canvas canvas, int pose)
    {
        var body = new FourLegged(canvas, cell(pose), new Build(21, 16, 12.5, 13, 7, piglet, hoof) { hasHooves = true, waist = 1.1, arch = 1 });
        // The points double back on themselves near the end, which makes the curl; the tail
        // precedes the trunk, so its root is hidden.
        layer(canvas, tail => tail.fill(Shape.curve(2.8, 2, body.hip.x + 12, body.hip.y - 3, body.hip.x + 18, body.hip.y - 7, body.hip.x + 15, body.hip.y - 11, body.hip.x + 14, body.hip.y - 6, body.hip.x + 20, body.hip.y - 4), Coats.pink[2]));
        body.farLegs();
        body.trunk((front, skin) => front.fill(Shape.ellipse(body.hip.x + 2, body.hip.y - 6, 5, 4).and(Shape.ellipse(body.shoulder.x + 9, body.shoulder.y + 4, 3, 2.6)).within(skin), 0xFFC6CF));
        tread(canvas);
        head(body, pose, 16, -8, -7, () =>
        {
            foreach (var side in new[] { 1.0, -1 })
            {
                layer(canvas, ear => ear.body(Shape.blob(side * 3, -9, side * 9, -17, side * 14, -13, side * 12, -5), piglet, 3, side > 0 ? -0.4 : 0));
            }

            layer(canvas, head => head.body(Shape.ellipse(0, 0, 13, 11.4), piglet, 9, 0.3));
            // Over the head, and before the nostrils, which lie on it.
            layer(canvas, snout => snout.body(Shape.ellipse(-3, 4, 6.4, 4.8), rose, 3, 0.1));
            canvas.fill(Shape.ellipse(-5.2, 4, 1.2, 2).and(Shape.ellipse(-0.8, 4, 1.2, 2)), 0xAE4274);
            eye(canvas, -8.5, -2.5, pose, 2.4);
            eye(canvas, 4.5, -2.5, pose, 2.4);
            canvas.fill(Shape.ellipse(7.6, 2.6, 2.4, 1.5).and(Shape.ellipse(-10.6, 2, 1.6, 1.4)), 0xEA809F);
            canvas.fill(Shape.curve(1.4, 1.4, -5, 9, -2, 10.4, 2.4, 8.6), 0xAE4274);
        });
        if (pose == READY)
        {
            // Pigs find truffles, and leave them lying.
            foreach ((var x, var y, var size) in new[] { (17.0, -4.0, 5.4), (28, -4, 5.8), (23, -1, 6.6) })
            {
                // The largest truffle is last in the list and so lies in front of the other two.
                layer(canvas, truffle =>
                {
                    // The lump is scaled by size around x, y: for size 6.6 it goes from 6.6 above
                    // y to about 5.3 below.
                    var lump = Shape.blob(x - size, y, x - size * 0.5, y - size * 0.9, x + size * 0.4, y - size, x + size, y - size * 0.1, x + size * 0.6, y + size * 0.8, x - size * 0.6, y + size * 0.8);
                    truffle.body(lump, Coats.brown, 4, 0);
                    truffle.fill(Shape.circle(x - 1.6, y - 1, 0.9).and(Shape.circle(x + 1.8, y + 0.6, 0.9)), Coats.brown[0]);
                });
            }
        }
    }

    private static void goat(Canvas canvas, int pose)
    {
        var coat = Coats.brown;
        var body = new FourLegged(canvas, cell(pose), new Build(20, 21, 9.5, 9, 5.6, coat, Coats.black) { hasHooves = true, arch = 0 });
        layer(canvas, tail => tail.body(Shape.blob(body.hip.x + 6, body.hip.y - 5, body.hip.x + 13, body.hip.y - 14, body.hip.x + 15, body.hip.y - 8, body.hip.x + 10, body.hip.y - 1), Coats.cream, 3, 0));
        body.farLegs();
        // The pale belly runs from shoulder to hip by way of a point halfway between them, so it
        // stretches with the body; clipping cuts what hangs below the skin.
        body.trunk((front, skin) => front.fill(Shape.blob(body.shoulder.x - 3, body.shoulder.y + 9, (body.hip.x + body.shoulder.x) / 2, body.hip.y + 5, body.hip.x + 1, body.hip.y + 8, body.hip.x - 1, body.hip.y + 13, body.shoulder.x, body.shoulder.y + 13).within(skin), Coats.cream[1]));
        tread(canvas);
        head(body, pose, 21, -8, -14, () =>
        {
            foreach (var side in new[] { 1.0, -1 })
            {
                layer(canvas, horn => horn.body(Shape.curve(5, 1.8, side * 3.4, -9, side * 4.6, -15, side * 8.6, -19.4, side * 13, -20), Coats.bone, 2.4, 0));
                layer(canvas, ear => ear.body(Shape.blob(side * 7, -5, side * 15, -4, side * 17, 2, side * 9, 0), coat, 3, 0));
            }

            // Before the skull, so that the chin covers the beard's upper end.
            layer(canvas, beard => beard.body(Shape.blob(-5, 8, 3, 8, 0, 18, -3, 17), Coats.cream, 3, 0.3));
            layer(canvas, head =>
            {
                var skull = Shape.blob(-9, -6, 0, -11, 9, -6, 7, 5, 0, 11, -7, 6);
                head.body(skull, coat, 7, 0.3);
                // The blaze reaches past the skull at brow and chin and relies on the clipping to
                // end at its edge.
                head.fill(Shape.blob(-3, -12, 2, -12, 5, 5, 4, 12, -5, 12, -6, 5).within(skull), Coats.cream[2]);
            });
            eye(canvas, -4.5, -1.5, pose, 2.9);
            eye(canvas, 4.5, -1.5, pose, 2.9);
            canvas.fill(Shape.polygon(-3, 5, 2.4, 5, -0.3, 8), Palette.PLUM);
        });
        if (pose == READY)
        {
            cheese(canvas, 22, -3);
        }
    }

    /// <summary>
    /// Built up by covering: side, bottom curve and top first, then a dark wedge for the gap, then
    /// the lighter cut face over part of it, and the holes last.
    /// </summary>
    private static void cheese(Canvas canvas, double x, double y) => canvas.part(x, y, 0, 1, () => layer(canvas, wheel =>
    {
        wheel.fill(Shape.box(-11, -6, 22, 7, 3), 0xCB8A31);
        wheel.fill(Shape.ellipse(0, 1, 11, 4), 0xCB8A31);
        wheel.fill(Shape.ellipse(0, -6, 11, 5), 0xFFE36B);
        wheel.fill(Shape.polygon(0, -6, 12, -9, 12, -1), 0x8E4F22);
        wheel.fill(Shape.polygon(0, -6, 0, 2, 6, 4, 10, -2), 0xF8B848);
        wheel.fill(Shape.circle(-4.6, -6.6, 1.6).and(Shape.circle(1, -8.6, 1.2)).and(Shape.circle(3.4, -1, 1.4)), 0xCB8A31);
    }));

    private static void chicken(Canvas canvas, int pose) => fowl(canvas, pose, Coats.white, isDuck: false);

    private static void duck(Canvas canvas, int pose) => fowl(canvas, pose, Coats.gold, isDuck: true);

    /// <summary>
    /// Hen and duck differ by coat, feet, tail, comb or tuft, beak and eggs; body, wing and pose
    /// are common, so a change to those shows in both birds.
    /// </summary>
    private static void fowl(Canvas canvas, int pose, Ramp coat, bool isDuck)
    {
        // On the second step one foot rises by 4, and the head goes 3 forward and 3 down.
        double lift = pose == 1 ? 4 : 0, nod = pose == 1 ? 3 : 0;
        if (pose == READY)
        {
            // The back of the nest comes before the bird and its front rim after the eggs, so that
            // both sit inside. Legs are left out in this pose.
            layer(canvas, nest =>
            {
                nest.body(Shape.ellipse(0, -5, 23, 7), Palette.straw, 4, 0.2);
                for (var i = 0; i < 14; i++)
                {
                    // Remainders scatter the straws in a pattern that is the same on every run.
                    // For i = 5 a straw goes from -5, -7 to 0, -2 in the dark colour.
                    nest.fill(Shape.stroke(1.2, 1, -20 + i * 3, -3 - i % 3 * 2, -14 + i * 2.8, -5 + i % 2 * 3), Palette.straw[i % 2 == 0 ? 4 : 1]);
                }
            });
        }
        else
        {
            foreach ((var x, var up) in new[] { (-3.0, 0.0), (5, lift) })
            {
                layer(canvas, leg =>
                {
                    // The raised foot also moves 3 forward, so the leg slants instead of merely
                    // getting shorter.
                    leg.fill(Shape.stroke(2.6, 2.4, x, -11, x - (up > 0 ? 3 : 0), -3 - up), 0xF2724A);
                    leg.fill(isDuck ? Shape.polygon(x - 8, -1 - up, x - 1, -4 - up, x + 4, -1 - up) : Shape.stroke(2.4, 2, x - 6, -1.6 - up, x, -3 - up, x + 3, -1.4 - up), 0xF2724A);
                });
            }
        }

        // Sitting lowers the bird by 4. Tail, trunk, wing and head count from this value and sink
        // together.
        double bodyY = pose == READY ? -15 : -19;
        layer(canvas, tail => tail.body(isDuck
            ? Shape.blob(10, bodyY - 4, 20, bodyY - 12, 23, bodyY - 7, 17, bodyY + 3)
            : Shape.blob(8, bodyY - 2, 13, bodyY - 18, 21, bodyY - 18, 24, bodyY - 10, 21, bodyY - 2, 14, bodyY + 4), isDuck ? coat : Coats.grey, 4, 0.2));
        layer(canvas, trunk =>
        {
            var breast = Shape.blob(-14, bodyY - 4, -4, bodyY - 10, 8, bodyY - 7, 18, bodyY - 6, 15, bodyY + 6, 2, bodyY + 11, -12, bodyY + 7);
            trunk.body(breast, coat, 10, 0.2);
        });
        layer(canvas, wing =>
        {
            var feathers = Shape.blob(-3, bodyY - 4, 7, bodyY - 6, 17, bodyY - 2, 11, bodyY + 5, 1, bodyY + 6);
            wing.body(feathers, coat, 5, -0.3);
            wing.fill(Shape.curve(1.2, 1, 3, bodyY + 2, 8, bodyY + 2, 13, bodyY - 1).and(Shape.curve(1.2, 1, 2, bodyY - 1, 8, bodyY - 1, 13, bodyY - 3)), coat[1]);
        });
        canvas.part(-9 - nod, bodyY - 15 + nod, 0, 1, () =>
        {
            if (!isDuck)
            {
                layer(canvas, comb => comb.body(Shape.circle(-5, -10, 3.6).and(Shape.circle(0, -12, 4)).and(Shape.circle(5, -10, 3.4)), Coats.red, 3, 0.4));
            }

            layer(canvas, head => head.body(Shape.blob(-9, -4, 0, -10, 9, -4, 9, 7, 8, 15, -5, 15, -9, 5), coat, 8, 0.3));
            if (isDuck)
            {
                layer(canvas, tuft => tuft.fill(Shape.curve(3, 1.2, 1, -9, 3, -14, 8, -13), coat[3]));
            }
            else
            {
                layer(canvas, wattle => wattle.body(Shape.ellipse(-7, 8, 2.8, 4), Coats.red, 2, 0.2));
            }

            layer(canvas, beak =>
            {
                beak.body(isDuck ? Shape.blob(-7, 0, -13, 1, -18, 3, -16, 6, -7, 6) : Shape.polygon(-7, -1, -15, 3, -7, 6), new Ramp(0x782A12, 0xA84C38, 0xF2724A, 0xFFA63D, 0xFFE36B), 3, 0.3);
                beak.fill(Shape.stroke(1, 1, -8, 3.4, -14, 3.6), 0xA84C38);
            });
            eye(canvas, -1.6, -1, pose, 3);
            // The u suffix makes the choice a uint. Two plain literals would give an int here, and
            // that doesn't turn into a uint by itself when the condition is not constant.
            canvas.fill(Shape.ellipse(3.6, 3.4, 2.2, 1.5), isDuck ? 0xF2724Au : 0xFFC6CFu);
        });
        // What follows belongs to the nest.
        if (pose != READY)
        {
            return;
        }

        foreach ((var x, var y) in new[] { (-11.0, -8.0), (10, -8), (-1, -6) })
        {
            layer(canvas, egg =>
            {
                // The egg is pointed upwards: 7.4 above y but only 4.6 below, and widest at y + 1.
                var shell = Shape.blob(x - 5.4, y + 1, x - 3.4, y - 5.4, x, y - 7.4, x + 3.4, y - 5.4, x + 5.4, y + 1, x, y + 4.6);
                egg.body(shell, isDuck ? Coats.blue : Coats.cream, 5, isDuck ? 1.2 : 0.3);
            });
        }

        layer(canvas, rim =>
        {
            rim.body(Shape.curve(5, 5, -22, -5, -10, 0.4, 0, 1, 10, 0.4, 22, -5), Palette.straw, 2, 0.2);
            for (var i = 0; i < 9; i++)
            {
                // Straws slope down and up by turns: for i = 0 from -1.6 to 0.4, for i = 1 from
                // -0.6 to -1.6. Light and dark are swapped against the straws behind the bird.
                rim.fill(Shape.stroke(1.1, 1, -17 + i * 4, -1.6 + i % 2, -13 + i * 4, 0.4 - i % 2 * 2), Palette.straw[i % 2 == 0 ? 1 : 4]);
            }
        });
    }
}
