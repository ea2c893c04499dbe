/*
 * Hides the caster and strikes the targets one by one, each with two blades from opposite sides. A
 * round lasts from f == 0 to NextTarget, where step either sets effect.f back to 0 for the next
 * living target or jumps to the closing step. The caster then shows again, and once the last blade
 * is gone putBack returns the player to the place saved in cast. The blades list is shared by all
 * rounds.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>The caster vanishes, and blades strike one target after the other from both sides.</summary>
public sealed class ShadowBlades(EffectSkill effect) : VanishingStrike(effect)
{
    private const int Life = 57, BladeSteps = 2, SecondBlade = 3, NextTarget = 6, LastPose = 6;

    private readonly List<Point> blades = [];
    private FrameImage? blade, flash;
    /// <summary>
    /// All strikes are aimed from the place held at cast. next begins at 1 because cast strikes
    /// target itself.
    /// </summary>
    private int fromX, fromY, next = 1;

    /// <summary>The player was here when this began.</summary>
    private bool isPlaceSaved;

    public override void cast()
    {
        life = Life;
        blade = new FrameImage(33);
        flash = new FrameImage(18);
        (fromX, fromY) = (x, y);
        if (caster == GameScreen.player)
        {
            (GameScreen.player.lastX, GameScreen.player.lastY) = (caster.x, caster.y);
            isPlaceSaved = true;
        }

        strike(target!, 0);
    }

    public override void step()
    {
        if (f == 0)
        {
            vanish();
        }

        foreach (var point in blades)
        {
            point.update();
        }

        blades.RemoveAll(static point => point.f > BladeSteps);
        if (f == SecondBlade && target != null)
        {
            // Turned by 180, the second blade comes from the far side of the same target.
            strike(target, 180);
        }
        else if (f == NextTarget)
        {
            effect.play(mSound.SOUND_2KIEM_LV3_PHANTHAN);
            // life is 57, so without a next target f becomes 56, the step in which the caster
            // shows again.
            effect.f = strikeNext() ? 0 : life - 1;
        }

        if (f == life - 1)
        {
            // The codes of down and up, and of left and right, are pairs.
            caster!.Direction ^= 1;
            reappear();
            caster.weapon_frame = LastPose;
        }
        else if (f >= life && blades.Count == 0)
        {
            // The player is put back only after the blades are gone, so the return does not cut
            // the strike short.
            end();
            stand();
            putBack();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var point in blades)
        {
            draw(g, blade, point.f, point.x, point.y, trans: Bullets.turn(point.vx, point.vy));
            if (point.f < BladeSteps && target != null)
            {
                draw(g, flash, point.f, target.x, target.y - target.hOne / 2);
            }
        }
    }

    private bool strikeNext()
    {
        while (next < effect.vecObjBeKill.size())
        {
            // next moves on past empty and dead entries too, so no index is tried twice.
            if (effect.vecObjBeKill.elementAt(next++)?.actor is { Action: not MainObject.AC_DIE } actor)
            {
                effect.objBeKillMain = actor;
                strike(actor, 0);
                return true;
            }
        }

        return false;
    }

    /// <summary>Sends a blade through an actor, from the caster's side or turned about it.</summary>
    private void strike(MainObject actor, int turned)
    {
        int atX = actor.x, atY = actor.y - actor.hOne / 2;
        var heading = CRes.fixangle(CRes.angle(atX - fromX, atY - fromY) + turned);
        int cos = CRes.cos(heading), sin = CRes.sin(heading);
        // A blade starts 50 before the body's middle and flies at 30 a step. At heading 0 that is
        // x - 50 with vx 30; turned by 180 it is x + 50 with vx -30.
        blades.Add(new Point(atX - cos * 50 / 1000, atY - sin * 50 / 1000) { vx = cos * 30 / 1000, vy = sin * 30 / 1000 });
    }

    private void putBack()
    {
        var player = GameScreen.player;
        // Nothing is restored if no place was saved, if the caster is no longer the current
        // player, or if the saved place has been cleared meanwhile.
        if (!isPlaceSaved || caster != player || player.lastX == Player.Nowhere)
        {
            return;
        }

        (player.x, player.y) = (player.lastX, player.lastY);
        player.doResetLastXY();
        player.resetAction();
        // The restored place is also passed on through player_move, after the local fields hold
        // it.
        GlobalService.gI().player_move(player.x, player.y);
    }
}
