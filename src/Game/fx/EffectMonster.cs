namespace Vardeen.Fx;

/// <summary>What is drawn over an arena house, and its ruin.</summary>
public class EffectMonster
{
    public static readonly mVector<EffectMonster> listEffectMonster = new();

    /// <summary>The player's blows in the arena are strengthened.</summary>
    public static bool buffDame;

    public void update()
    {
    }

    public void paint(mGraphics g)
    {
    }

    public void paintDie(mGraphics g)
    {
    }
}
