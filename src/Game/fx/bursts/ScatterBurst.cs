namespace Vardeen.Fx.Bursts;

/// <summary>Sparks fly out of an opened box in all directions.</summary>
public sealed class ScatterBurst : SparkleBurst
{
    public ScatterBurst(EffectEnd burst) : base(burst)
    {
        life = 20;
        for (var heading = 0; heading < 360; heading += 45)
        {
            add(heading, CRes.random(4, 6));
        }
    }

    public override void step()
    {
        move(life);
        if (isOver)
        {
            end();
        }
    }
}
