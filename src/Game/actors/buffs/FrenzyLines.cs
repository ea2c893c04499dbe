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

        for (var i = lines.size() - 1; i >= 0; i--)
        {
            var line = lines.elementAt(i)!;
            line.update();
            if (line.f >= line.fRe)
            {
                lines.removeElementAt(i);
            }
        }
    }

    public override void paint(mGraphics g, int x, int y)
    {
        (this.x, this.y) = (x, y);
        for (var i = lines.size() - 1; i >= 0; i--)
        {
            var line = lines.elementAt(i)!;
            g.setColor(EffectSkill.colorStar[0][line.idColor]);
            g.fillRect(line.x0, line.y0, 1, line.Rec_h, mGraphics.isTrue);
            if (line.is2Line)
            {
                g.fillRect(line.x0 + 2, line.y0 + 1, 1, line.Rec_h, mGraphics.isTrue);
            }
        }
    }

    /// <summary>The longer a line, the faster and shorter its life.</summary>
    private void add()
    {
        var length = CRes.random(3, 12);
        var (steps, speed) = length switch
        {
            < 6 => (16, 2),
            < 9 => (12, 4),
            _ => (9, 5),
        };
        int startX = x + CRes.random_Am_0(15), startY = y - CRes.random_Am_0(10);
        lines.addElement(new Line
        {
            x0 = startX,
            y0 = startY,
            x1 = startX,
            y1 = startY - length,
            vy = -speed,
            fRe = steps,
            idColor = CRes.random(3),
            Rec_h = CRes.random(4, 7),
            is2Line = CRes.random(5) == 0,
        });
    }
}
