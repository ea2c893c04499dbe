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

    public string[] getinfo() => [];
}
