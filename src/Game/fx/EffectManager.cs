namespace Vardeen.Fx;

/// <summary>The effects of one layer of the world, painted in the order in which they came.</summary>
public sealed class EffectManager
{
    /// <summary>Under the actors and over them.</summary>
    public static readonly EffectManager lowEffects = new(), hiEffects = new();

    private readonly mVector<MainEffect> effects = new();

    public static void addHiEffect(MainEffect eff) => hiEffects.addElement(eff);

    public static void addLowEffect(MainEffect eff) => lowEffects.addElement(eff);

    public int size() => effects.size();

    public MainEffect? elementAt(int index) => effects.elementAt(index);

    public void addElement(MainEffect eff) => effects.addElement(eff);

    /// <summary>Steps every effect, the last first: one that an update adds waits for the next step.</summary>
    public void updateAll()
    {
        for (var i = effects.size() - 1; i >= 0; i--)
        {
            if (effects.elementAt(i) is not { } effect)
            {
                continue;
            }

            try
            {
                effect.update();
            }
            catch (Exception failure)
            {
                giveUp(effect, failure);
            }

            if (effect.isRemove && effects.elementAt(i) == effect)
            {
                effects.removeElementAt(i);
            }
        }
    }

    public void paintAll(mGraphics g)
    {
        for (var i = 0; i < effects.size(); i++)
        {
            if (effects.elementAt(i) is not { isRemove: false } effect)
            {
                continue;
            }

            try
            {
                effect.paint(g);
            }
            catch (Exception failure)
            {
                giveUp(effect, failure);
            }
        }
    }

    public void reMoveAll()
    {
        for (var i = effects.size() - 1; i >= 0; i--)
        {
            if (effects.elementAt(i) is { } effect)
            {
                effect.isRemove = true;
            }
        }

        effects.removeAllElements();
    }

    /// <summary>An effect that has failed would fail again and again.</summary>
    private static void giveUp(MainEffect effect, Exception failure)
    {
        effect.isRemove = true;
        Machine.log.error($"Effect {effect.GetType().Name} {effect.typeEffect}: {failure}");
    }
}
