using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Furred animals on four legs.</summary>
public static class Beasts
{
    public static void wolf(Canvas canvas, int cell)
    {
        Ramp coat = Coats.grey;
        var body = new FourLegged(canvas, cell, new Build(30, 25, 12.5, 10, 8, coat, Coats.white) { waist = 0.9 });
        body.shadow();
        double wag = cell switch { 1 => -3, 2 => 3, 3 => -9, 4 => 9, _ => 0 };
        body.layer(tail =>
        {
            double x = body.hip.x + 5, y = body.hip.y - 3;
            Shape brush = Shape.blob(x - 3, y - 3, x + 9, y - 8 + wag * 0.4, x + 21, y - 5 + wag, x + 29, y + 4 + wag, x + 20, y + 7 + wag, x + 8, y + 5, x - 2, y + 4);
            tail.body(brush, coat, 7, 0);
            tail.fill(Shape.blob(x + 20, y - 4 + wag, x + 30, y + 4 + wag, x + 19, y + 8 + wag, x + 22, y + 2 + wag).within(brush), Coats.white[2]);
        });
        body.farLegs();
        body.trunk((front, skin) =>
        {
            front.fill(Shape.blob(body.shoulder.x - 8, body.shoulder.y + 5, body.hip.x, body.hip.y + 6, body.hip.x - 4, body.hip.y + 14, body.shoulder.x, body.shoulder.y + 16).within(skin), Coats.white[1]);
            foreach (int i in new[] { 0, 1, 2 })
            {
                double x = body.shoulder.x + 14 + i * 8, y = body.shoulder.y + (body.hip.y - body.shoulder.y) * (i + 1) / 4 - 11;
                front.fill(Shape.polygon(x, y, x + 9, y + 1, x + 4, y + 7).within(skin), coat[1]);
            }
        });
        body.head(-9, -15, 1.2, () =>
        {
            Mood mood = body.mood;
            double gape = mood switch { Mood.Strike => 10, Mood.Ready => 2, Mood.Hurt => 4, _ => 0 };
            body.layer(ruff => ruff.body(Shape.polygon(-8, 8, -12, 22, -3, 17, 1, 27, 7, 19, 14, 24, 15, 13, 22, 12, 15, 2, 19, -5, 6, -10), coat, 8, 0.2));
            body.layer(ear => ear.body(Shape.polygon(-6, -8, -5, -26, 5, -12), coat, 4, -0.8));
            if (gape > 0)
            {
                body.layer(jaw =>
                {
                    jaw.body(Shape.stroke(9, 5, 0, 6, -18, 7 + gape), Coats.white, 4, -0.4);
                    jaw.fill(Shape.polygon(-2, 4, -20, 3, -19, 5 + gape, -4, 6 + gape * 0.4), Palette.red[1]);
                    jaw.fill(Shape.stroke(3, 2, -6, 6 + gape * 0.3, -15, 5 + gape * 0.8), Palette.red[3]);
                    Face.fang(jaw, -17, 5 + gape, -4, 3);
                });
            }
            body.layer(head =>
            {
                Shape skull = Shape.circle(0, -1, 13).melt(Shape.stroke(13, 9, -8, 2, -21, 4), 6);
                head.body(skull, coat, 10, 0.1);
                head.fill(Shape.blob(-26, 3, -14, 3, -6, 5, 2, 3, 10, 6, 8, 14, -6, 12, -24, 11).within(skull), Coats.white[2]);
                head.fill(Shape.blob(-26, 8, -14, 8, -4, 10, 6, 10, 6, 15, -24, 12).within(skull), Coats.white[1]);
            });
            body.layer(ear =>
            {
                ear.body(Shape.polygon(-1, -9, 5, -28, 13, -7), coat, 4, 0.3);
                ear.fill(Shape.polygon(3, -10, 6, -21, 10, -9), Palette.lotus[1]);
            });
            canvas.fill(Shape.ellipse(-24, 1.5, 3.2, 2.7), Palette.PLUM);
            canvas.fill(Shape.circle(-24.6, 0.7, 0.9), Palette.stone[3]);
            Face.eye(canvas, -8, -3, 8, 8, mood, Palette.fire[3], -1, white: Palette.fire[4]);
            if (gape > 4)
            {
                Face.fang(canvas, -20, 8, 5, 3.4);
                Face.fang(canvas, -13, 8, 4, 3);
            }
            else
            {
                canvas.fill(Shape.curve(1.6, 1.6, -22, 7.5, -13, 9, -7, 6), Palette.PLUM);
                Face.fang(canvas, -17, 8.4, 3.4, 3);
            }
        });
    }

    public static void rat(Canvas canvas, int cell)
    {
        Ramp coat = Coats.mouse;
        var body = new FourLegged(canvas, cell, new Build(17, 17, 10, 11.5, 6, coat, Coats.pink) { arch = 4 });
        body.shadow();
        double wag = cell switch { 1 => 4, 2 => -4, 3 => -8, 4 => 8, _ => 0 };
        body.layer(tail => tail.body(Shape.curve(5, 2, body.hip.x + 9, body.hip.y + 4, body.hip.x + 20, body.hip.y + 9, body.hip.x + 27, body.hip.y - 2 + wag, body.hip.x + 22, body.hip.y - 14 + wag), Coats.pink, 2.5, -0.4));
        body.farLegs();
        body.trunk((front, skin) => front.fill(Shape.ellipse(body.shoulder.x + 4, body.shoulder.y + 11, 18, 7).within(skin), Coats.cream[1]));
        body.head(-9, -7, 1.1, () =>
        {
            Mood mood = body.mood;
            double gape = mood switch { Mood.Strike => 7, Mood.Hurt => 4, _ => 0 };
            body.layer(ear =>
            {
                ear.body(Shape.circle(-3, -15, 8), coat, 4, -0.6);
                ear.fill(Shape.circle(-3, -14, 5), Coats.pink[1]);
            });
            if (gape > 0)
            {
                body.layer(jaw =>
                {
                    jaw.body(Shape.stroke(8, 4, -2, 7, -13, 6 + gape), Coats.cream, 3, -0.6);
                    jaw.fill(Shape.polygon(-1, 4, -17, 3, -14, 4 + gape, -4, 6 + gape * 0.4), Palette.red[1]);
                });
            }
            body.layer(head =>
            {
                Shape skull = Shape.circle(0, 0, 12).melt(Shape.stroke(11, 5, -8, 3, -19, 4), 6);
                head.body(skull, coat, 10, 0.2);
                head.fill(Shape.ellipse(-12, 10, 13, 5).within(skull), Coats.cream[2]);
            });
            body.layer(ear =>
            {
                ear.body(Shape.circle(8, -13, 9.5), coat, 5, 0.2);
                ear.fill(Shape.circle(7.6, -12, 6), Coats.pink[2]);
                ear.fill(Shape.circle(8.6, -10.6, 4.4), Coats.pink[3]);
            });
            canvas.fill(Shape.circle(-21, 2.5, 3.2), Coats.pink[1]);
            canvas.fill(Shape.circle(-21.6, 1.7, 1.3), Coats.pink[3]);
            Face.bead(canvas, -7, -1.5, 3.6, mood, 0xCB3A35);
            canvas.fill(Shape.box(-17, 6.5, 4, 5), Palette.PLUM);
            canvas.fill(Shape.box(-16.4, 6.5, 2.8, 4.2), Palette.CREAM);
            foreach (double y in new[] { 4.0, 7 })
            {
                canvas.fill(Shape.stroke(1, 1, -13, y, -3, y * 2 - 5), Palette.wood[1]);
            }
        });
    }
}
