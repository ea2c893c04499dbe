/*
 * Applies messages about growth, stamina and mounts, each on its own: no handler here relies on
 * another having run. Those about a character find the actor first and do nothing without one. The
 * others write to the static fields of Player, or fill and open a dialog.
 */
namespace Vardeen.Handlers;

/// <summary>Experience, levels, stamina, and the mounts that players ride.</summary>
internal static class ProgressMessages
{
    private const int ExperienceColour = 1;

    public static void Set_XP(Message message)
    {
        var r = message.reader();
        if (ActorReference.readPlayer(r) is not { } actor)
        {
            return;
        }

        actor.phantramLv = r.readShort();
        var gained = r.readInt();
        // With low graphics only the player's own gain floats up; the progress above is stored for
        // everybody.
        if (!GameCanvas.lowGraphic || actor == GameScreen.player)
        {
            GameScreen.addEffectNum(mSystem.formatNumber(gained) + "xp", actor.x, actor.y - actor.hOne, ExperienceColour, actor.ID);
        }
    }

    public static void Level_Up(Message message)
    {
        var r = message.reader();
        if (ActorReference.readPlayer(r) is not { } actor)
        {
            return;
        }

        // Read unsigned, so that levels above 127 stay positive: the byte 200 gives 200, not -56.
        actor.Lv = (short)r.readUnsignedByte();
        GameScreen.addEffectKill(EffectSkill.EFF_LEVEL_UP, actor.ID, MainObject.CAT_PLAYER, actor.ID, MainObject.CAT_PLAYER, 0, 0);
        if (actor == GameScreen.player)
        {
            GameScreen.help.follow(Exercise.GainLevel);
        }
    }

    /// <summary>Double experience for some minutes.</summary>
    public static void x2_Xp(Message message)
    {
        var r = message.reader();
        Player.typeX2 = r.readByte();
        Player.timeX2 = r.readShort();
        // The duration means nothing without the moment it arrived, so the two must be set
        // together.
        Player.timeSetX2 = GameCanvas.timeNow;
    }

    /// <summary>
    /// Both values replace the old ones; they aren't added to them.
    /// </summary>
    public static void suckhoe(Message message)
    {
        var r = message.reader();
        Player.PointSucKhoe = r.readInt();
        Player.PointArena = r.readInt();
    }

    /// <summary>A player mounts or dismounts, or a monster shows an effect.</summary>
    public static void useMount(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case 0:
                var mount = r.readByte();
                var rider = MainObject.get_Object(r.readShort(), MainObject.CAT_PLAYER);
                // The mount changes only if the rider is here and both fields arrived.
                if (rider != null && !r.hasError)
                {
                    rider.typeMount = mount;
                }

                break;
            case 1:
                var (level, effect) = (r.readByte(), r.readByte());
                var monster = MainObject.get_Object(r.readShort(), MainObject.CAT_MONSTER);
                // Without a monster the effect's last number isn't read either, because ?. skips
                // the arguments too. Nothing is read after it.
                monster?.setEffectauto(effect, r.readShort(), level);
                break;
        }
    }

    /// <summary>What the next soul ring or title costs opens the dialog that raises it.</summary>
    public static void upgradeConfigInfo(Message message)
    {
        var r = message.reader();
        var kind = r.readByte();
        // An unknown kind is turned away before its figures are read, and the open dialog stays.
        if (kind is not HonHoanDialog.Config and not DanhHieuDialog.Config)
        {
            return;
        }

        var (gold, gems, kills, coin) = (r.readLong(), r.readInt(), r.readInt(), r.readInt());
        UpgradeDialog dialog = kind == HonHoanDialog.Config ? new HonHoanDialog() : new DanhHieuDialog();
        // The costs are filled in before the dialog becomes the current one.
        dialog.setDynamicConfig(gold, gems, kills, coin);
        GameCanvas.currentDialog = dialog;
    }

}
