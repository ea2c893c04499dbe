namespace Vardeen.Shell;

// The auto-play record: eight fixed bytes, a flag for each buff skill, and a tail that older clients wrote in part.
public static partial class MainRMS
{
    private const int FixedLength = 8;
    private const int TailLength = 7;

    /// <summary>The player may be told what auto-play is set to, once for each entry into the world.</summary>
    public static bool isLoadShowAuto = true;

    /// <summary>What auto-play is set to is newer than the server's record.</summary>
    public static bool isAutoKnown;

    /// <summary>What auto-play is set to, for the player to read.</summary>
    public static string? showAuto;

    public static void setSaveAuto() => CRes.saveRMSName(KeptRecords.AUTO, encodeAuto());

    internal static sbyte[]? encodeAuto()
    {
        var w = new DataOutputStream();
        w.writeBoolean(Player.isAutoHPMP);
        w.writeByte(MsgDialog.mHPMP[0]);
        w.writeByte(MsgDialog.mHPMP[1]);
        w.writeBoolean(Player.autoItem is { isOn: true });
        w.writeByte(Player.autoItem?.valueColorItem ?? 0);
        w.writeByte(Player.autoItem?.isGetMoney ?? 0);
        w.writeByte(Player.autoItem?.isGetPotion ?? 0);
        w.writeByte(Player.isAutoBuff);
        for (var i = 0; i < MsgDialog.MaxSkillBuff; i++)
        {
            w.writeByte(MsgDialog.Autobuff[i][1]);
        }

        w.writeByte(Player.fight.saved);
        w.writeByte(0);
        w.writeBoolean(Player.isAutoRevive);
        w.writeShort(Player.atkRange);
        w.writeBoolean(Player.isAutoReturn);
        w.writeBoolean(Player.isAutoReconnect);
        return w.toByteArray();
    }

    public static void setLoadAuto(sbyte[] data)
    {
        if (data.Length < FixedLength)
        {
            return;
        }

        Player.isAutoHPMP = data[0] == 1;
        MsgDialog.mHPMP[0] = Math.Clamp(data[1], (sbyte)0, (sbyte)100);
        MsgDialog.mHPMP[1] = Math.Clamp(data[2], (sbyte)0, (sbyte)100);
        var hasLoot = data[3] == 1;
        if (hasLoot)
        {
            Player.autoItem = new AutoGetItem(data[4], data[6], data[5]);
        }

        Player.isAutoBuff = data[7];

        // The record has as many flags as the class had buffs when it was saved.
        int buffs = MsgDialog.MaxSkillBuff;
        var saved = Math.Max(data.Length - FixedLength - TailLength, Math.Min(buffs, data.Length - FixedLength));
        buffs = Math.Min(buffs, saved);
        for (var i = 0; i < buffs; i++)
        {
            MsgDialog.Autobuff[i][1] = data[FixedLength + i];
        }

        loadTail(data.AsSpan(FixedLength + saved));
        showAuto = PaintInfoGameScreen.isShowInfoAuto ? describeAuto(hasLoot, buffs) : null;
        if (GameCanvas.currentScreen == GameCanvas.game)
        {
            tellAuto();
        }
    }

    /// <summary>Tells the player once a run what auto-play is set to.</summary>
    public static void tellAuto()
    {
        if (isLoadShowAuto && showAuto != null)
        {
            isLoadShowAuto = false;
            GameCanvas.start_Show_Dialog(showAuto, T.auto);
        }
    }

    private static void loadTail(ReadOnlySpan<sbyte> tail)
    {
        if (tail.Length > 0)
        {
            Player.fight.load(tail[0]);
        }

        if (tail.Length > 1)
        {
            Player.isStandStill = false;
        }

        if (tail.Length > 2)
        {
            Player.isAutoRevive = tail[2] == 1;
        }

        if (tail.Length > 4)
        {
            Player.atkRange = (tail[3] << 8) | (byte)tail[4];
        }

        if (tail.Length > 5)
        {
            Player.isAutoReturn = tail[5] == 1;
        }

        if (tail.Length > 6)
        {
            Player.isAutoReconnect = tail[6] == 1;
        }
    }

    /// <summary>What auto-play is set to, in words; null when it does nothing.</summary>
    internal static string? describeAuto(bool hasLoot, int buffs)
    {
        var parts = new List<string>();
        if (Player.isAutoHPMP)
        {
            parts.Add(T.autoHP + thresholdLine(0) + thresholdLine(1));
        }

        if (hasLoot && Player.autoItem is { } loot)
        {
            parts.Add(T.autoItem + string.Concat(loot.describe().Select(static (choice, row) => $"\n  +{T.mAutoItem[row]}{choice}")));
        }

        if (Player.isAutoBuff == 1)
        {
            parts.Add(T.autoBuff + string.Concat(MsgDialog.Autobuff.Take(buffs).Where(buff => buff[1] == 1)
                .Select(buff => "\n  " + TabSkillsNew.vecPaintSkill.elementAt(buff[2])?.name)));
        }

        return parts.Count == 0 ? null : T.autoFire + "\n  " + string.Join('\n', parts);
    }

    private static string thresholdLine(int kind) => $"\n  +{T.mAuto[kind].TrimEnd()} {MsgDialog.mHPMP[kind]}%";
}
