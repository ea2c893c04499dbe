namespace Vardeen.Fx;

/// <summary>The cool-down of a skill or of a kind of potion.</summary>
public sealed class DelaySkill
{
    /// <summary>It runs a little below zero, while its slot flashes.</summary>
    private const int FlashEnd = -149;

    public sbyte typeSkill;

    /// <summary>When it was last counted down.</summary>
    public long timebegin;

    /// <summary>Milliseconds left, and in all.</summary>
    public int value, limit;
    public bool isSkillAttack;

    public void start(int millis)
    {
        value = limit = Math.Max(0, millis);
        timebegin = mSystem.currentTimeMillis();
    }

    public void update(long now)
    {
        if (value >= FlashEnd)
        {
            value = (int)Math.Clamp(value - (now - timebegin), FlashEnd - 1, int.MaxValue);
            timebegin = now;
        }
    }
}
