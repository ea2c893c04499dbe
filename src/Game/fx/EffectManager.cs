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
    public void updateAll() => Guard.stepAllBackwards(effects, static effect =>
    {
        effect.update();
        return effect.isRemove;
    });

    public void paintAll(mGraphics g)
    {
        foreach (var effect in effects)
        {
            if (!effect.isRemove && !Guard.run("Effect paint", effect, g, static (effect, g) => effect.paint(g)))
            {
                effect.isRemove = true;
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
}
