/*
 * Paints a looping aura on an actor from one of two sheets, which are loaded on first use and
 * shared by all instances. The constructor settles the id and calls refresh, which sets start,
 * expiry and picture. paint then chooses a frame by the clock and multiplies two fades, one for
 * the aura's life and one for how long its owner has stood still. Movement is noticed only while
 * painting.
 */
namespace Vardeen.Fx;

/// <summary>The aura of a character, for a limited time. It is seen while its owner stands still.</summary>
public class PremiumAuraEffect
{
    public const int EFFECT_ID = 163, ALTERNATE_EFFECT_ID = 164;

    private const int FRAME_COUNT = 8, FRAME_TIME_MS = 140, IDLE_DELAY_MS = 180, IDLE_FADE_MS = 260;
    private const int FadeOutMillis = 320, AboveFeet = 36;

    private static mImage? sheet163, sheet164;

    public readonly int effectId;
    private mImage? sheet;
    private long startedAt, expiresAt, lastMovedAt;

    /// <summary>Where the owner was last seen moving; nowhere before the first look.</summary>
    private (int x, int y)? lastPlace;

    public PremiumAuraEffect(int id, long durationMs)
    {
        effectId = isAuraEffect(id) ? id : EFFECT_ID;
        refresh(durationMs);
    }

    public static bool isAuraEffect(int id) => id is EFFECT_ID or ALTERNATE_EFFECT_ID;

    public static void initStatics() => sheet163 = sheet164 = null;

    /// <summary>Starts it anew; it stays for good when the duration is 0.</summary>
    public void refresh(long durationMs)
    {
        startedAt = mSystem.currentTimeMillis();
        // With long.MaxValue the time left stays huge, so the closing fade never sets in.
        expiresAt = durationMs <= 0 ? long.MaxValue : startedAt + durationMs;
        sheet = effectId == ALTERNATE_EFFECT_ID ? sheet164 ??= load(ALTERNATE_EFFECT_ID) : sheet163 ??= load(EFFECT_ID);
    }

    public bool isExpired() => mImage.isEmpty(sheet) || mSystem.currentTimeMillis() >= expiresAt;

    public void paint(mGraphics g, MainObject? owner)
    {
        if (owner is not { isRemove: false } || isExpired())
        {
            return;
        }

        var now = mSystem.currentTimeMillis();
        var alpha = lifeAlpha(now) * idleVisibility(owner, now);
        if (alpha > 0)
        {
            // 300 ms after the start this gives 300 / 140 = frame 2; at 1120 ms it is back at
            // frame 0.
            g.drawVfxGridFrame(sheet?.image, (int)((now - startedAt) / FRAME_TIME_MS % FRAME_COUNT), 1, FRAME_COUNT, owner.x,
                owner.y + owner.dyWater - owner.dy - owner.dyMount - owner.yjum - AboveFeet, effectId == ALTERNATE_EFFECT_ID ? 104 : 112, 0, alpha * 0.98f, false);
        }
    }

    private static mImage? load(int id) => mImage.createImage($"/custom_eff/premium_aura_{id}_sheet.png");

    private static float share(long part, int whole) => Math.Clamp((float)part / whole, 0, 1);

    /// <summary>It comes gently, and goes gently before it expires.</summary>
    private float lifeAlpha(long now) => share(now - startedAt, IDLE_FADE_MS) * share(expiresAt - now, FadeOutMillis);

    private float idleVisibility(MainObject owner, long now)
    {
        // The first look counts as movement because lastPlace is still null, so a new aura starts
        // hidden.
        if (lastPlace != (owner.x, owner.y) || owner.Action == MainObject.AC_MOVE)
        {
            lastPlace = (owner.x, owner.y);
            lastMovedAt = now;
        }

        // Stays 0 for 180 ms after the last movement, as share clamps negatives, then rises: after
        // 310 ms it is 130 / 260 = 0.5.
        return share(now - lastMovedAt - IDLE_DELAY_MS, IDLE_FADE_MS);
    }
}
