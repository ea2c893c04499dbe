/*
 * Does its work in cast(): it takes angle and distance to the aim point, lengthens the distance by
 * 30, and strikes as far as that end, where a burst goes off too.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>Lightning from the gun through the target.</summary>
public sealed class LightningShot(EffectSkill effect, int edge = LightningShot.Edge, int core = LightningShot.Core) : LightningKind(effect, edge, core)
{
    private const int Edge = 0xF0F6F8, Core = 0xA8E3F6, Beyond = 30;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_SUNG_LV4_SET;
        int dx = effect.toX - x, dy = effect.toY - y;
        var heading = CRes.angle(dx, dy);
        var reach = MainObject.getDistance(dx, dy) + Beyond;
        int endX = x + CRes.cos(heading) * reach / 1000, endY = y + CRes.sin(heading) * reach / 1000;
        // The end is worked out before the start moves, so the move does not push it further out.
        moveAhead(10);
        strike(x, y, endX, endY);
        // Only the player's own shot adds this second sound.
        if (caster == GameScreen.player)
        {
            playAtOnce(mSound.SOUND_EFF_THIENTHACHROI);
        }

        burst(EffectEnd.END_EFF_NAM_DAT, endX, endY + 10);
    }
}
