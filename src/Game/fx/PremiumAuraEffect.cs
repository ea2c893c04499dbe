namespace Vardeen.Fx;

/// <summary>The aura around a character. Not drawn yet.</summary>
public class PremiumAuraEffect
{
    public int effectId;

    public PremiumAuraEffect(int id, long durationMs)
    {
        effectId = isAuraEffect(id) ? id : 163;
    }

    public static bool isAuraEffect(int id) => id is 163 or 164;

    public bool isExpired() => false;

    public void refresh(long durationMs)
    {
    }

    public void paint(mGraphics g, MainObject owner)
    {
    }
}
