namespace Vardeen.Fx.Bursts;

/// <summary>Pieces thrown into the air, half to each side, that fall down again and splash where there is water.</summary>
public abstract class FallingBurst(EffectEnd burst, int image) : BurstKind(burst)
{
    private const int DimFrame = 3;

    protected readonly FrameImage sheet = new(image);
    protected readonly List<Point> pieces = [];

    protected virtual bool splashes => true;

    /// <summary>Throws a piece from a point beside the burst.</summary>
    protected void add(int dx, int dy, int across, int up) => pieces.Add(new Point(x + dx, y + dy)
    {
        vx = pieces.Count % 2 == 0 ? -across : across,
        vy = -up,
        frame = CRes.random(Math.Max(sheet.nFrame, 1)),
    });

    public override void step()
    {
        foreach (var piece in pieces)
        {
            move(piece);
            if (splashes && f == life && GameScreen.isWater(piece.x, piece.y))
            {
                GameScreen.addEffectEndKill(EffectEnd.END_WATER_ROCK, piece.x, piece.y);
            }
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        foreach (var piece in pieces)
        {
            draw(g, sheet, frameOf(piece), piece.x, piece.y);
        }
    }

    protected virtual void move(Point piece)
    {
        piece.update();
        piece.vy++;
    }

    protected virtual int frameOf(Point piece) => piece.frame;

    /// <summary>The brightest frame goes out at the end.</summary>
    protected int dimmed(Point piece) => piece.frame == 0 && f >= life / 3 * 2 ? DimFrame : piece.frame;
}
