namespace Vardeen.Fx;

/// <summary>The aura around a character. Not drawn yet.</summary>
public class PremiumAuraEffect
{
    /// <summary>The aura of who has none chosen.</summary>
    public const int Usual = 163;

    public readonly int effectId;

    public PremiumAuraEffect(int id, long durationMs)
    {
        effectId = isAuraEffect(id) ? id : Usual;
    }

    public static bool isAuraEffect(int id) => id is Usual or 164;

    public bool isExpired() => false;

    public void refresh(long durationMs)
    {
    }

    public void paint(mGraphics g, MainObject owner)
    {
    }
}
