namespace Vardeen.Fx.Bursts;

/// <summary>Sparks on their way that leave sparkles behind. The places and speeds of the sparks are thousandths of a pixel.</summary>
public abstract class SparkleBurst(EffectEnd burst) : BurstKind(burst)
{
    protected const int Scale = 1000;

    private const int SparkleSteps = 7, StepsBetween = 3;

    protected readonly List<Point> sparks = [];
    private readonly List<Point> sparkles = [];
    private readonly FrameImage sheet = new(7), sparkle = new(2);

    protected bool isOver => sparks.Count == 0 && sparkles.Count == 0;

    protected void add(int heading, int speed) => sparks.Add(new Point(x * Scale, y * Scale)
    {
        vx = CRes.cos(heading) * speed,
        vy = CRes.sin(heading) * speed,
    });

    /// <summary>Sends a spark to the burst's aim in so many steps.</summary>
    protected void send(Point spark, int steps)
    {
        spark.vx = (burst.toX * Scale - spark.x) / steps;
        spark.vy = (burst.toY * Scale - spark.y) / steps;
    }

    /// <summary>Moves the sparks and drops those that have lived so many steps.</summary>
    protected void move(int steps)
    {
        foreach (var spark in sparks)
        {
            spark.update();
            if (spark.f % StepsBetween == 0)
            {
                sparkles.Add(new Point(spark.x / Scale + CRes.random_Am(5, 12), spark.y / Scale + CRes.random_Am(5, 12)));
            }
        }

        sparks.RemoveAll(spark => spark.f >= steps);
        age(sparkles, SparkleSteps);
    }

    public override void paint(mGraphics g)
    {
        foreach (var spark in sparks)
        {
            drawLoop(g, sheet, spark.f / 2, spark.x / Scale, spark.y / Scale);
        }

        foreach (var point in sparkles)
        {
            draw(g, sparkle, point.f / 2, point.x, point.y);
        }
    }
}
