/*
 * Keeps a list of short-lived lines in the same coordinates that paint is given. Each paint stores
 * its position and update, on even ticks, starts new lines there, so those already rising don't
 * follow an actor who walks on.
 */
namespace Vardeen.Actors.Buffs;

/// <summary>Coloured lines rise from somebody in a frenzy.</summary>
internal sealed class FrenzyLines : BuffLook
{
    private readonly mVector<Line> lines = new("MainBuff VecEff");

    /// <summary>Where it was last painted, which is where new lines start.</summary>
    private int x, y;

    public override bool isOverActor => true;

    public override void update()
    {
        if (GameCanvas.gameTick % 2 == 0)
        {
            for (var left = CRes.random(1, 4); left > 0; left--)
            {
                add();
            }
        }

        // The callback returns true once a line's step f has reached fRe, the end of its life.
        Guard.stepAll(lines, static line =>
        {
            line.update();
            return line.f >= line.fRe;
        });
    }

    public override void paint(mGraphics g, int x, int y)
    {
        (this.x, this.y) = (x, y);
        for (var i = lines.size() - 1; i >= 0; i--)
        {
            var line = lines.elementAt(i)!;
            g.setColor(EffectSkill.colorStar[0][line.idColor]);
            g.fillRect(line.x0, line.y0, 1, line.Rec_h, mGraphics.isTrue);
            // The twin has the same colour and height, two pixels to the right and one lower.
            if (line.is2Line)
            {
                g.fillRect(line.x0 + 2, line.y0 + 1, 1, line.Rec_h, mGraphics.isTrue);
            }
        }
    }

    private void add()
    {
        var line = Line.rising(x, y);
        (line.idColor, line.Rec_h, line.is2Line) = (CRes.random(3), CRes.random(4, 7), CRes.random(5) == 0);
        lines.addElement(line);
    }
}
