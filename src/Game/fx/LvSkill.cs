namespace Vardeen.Fx;

/// <summary>One level of a skill. Times are milliseconds.</summary>
public class LvSkill
{
    /// <summary>Mana that a cast costs, and the character's level that it needs.</summary>
    public short mpLost, LvRe;
    public int delay, timeBuff;

    /// <summary>Chance and duration of the side effect.</summary>
    public sbyte per_Sub_Eff;
    public short time_Sub_Eff;

    /// <summary>Health and mana gained, in tenths of a percent.</summary>
    public short plus_Hp, plus_Mp;
    public MainInfoItem[] minfo = [];

    /// <summary>How many targets a cast takes, within that many pixels of the first.</summary>
    public sbyte nTarget;
    public short range_lan;

    /// <summary>How long the skill rests. A combo goes before it.</summary>
    public int getdelay() => GameScreen.player is { timeCombo: > 0 and var combo } ? combo : delay;

    /// <summary>What the player reads about this level.</summary>
    public string[] getinfo()
    {
        (int value, string text)[] lines =
        [
            (mpLost, T.nangluong + mpLost),
            (delay, $"{T.delay}{delay / 1000}s"),
            (timeBuff, $"{T.timebuff}{timeBuff / 1000}s"),
            (per_Sub_Eff, T.hieuung + per_Sub_Eff),
            (time_Sub_Eff, $"{T.timehieuung}{time_Sub_Eff / 1000}s"),
            (plus_Hp, $"{T.tanghpdung}{plus_Hp / 10}%"),
            (plus_Mp, $"{T.tangmpdung}{plus_Mp / 10}%"),
        ];
        return [.. from line in lines where line.value > 0 select line.text];
    }
}
