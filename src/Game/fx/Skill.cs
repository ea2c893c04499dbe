namespace Vardeen.Fx;

/// <summary>A skill of the player's class, as the server describes it.</summary>
public partial class Skill
{
    public const sbyte ACTIVE = 0, BUFF = 1, PASSIVE = 2;
    public const sbyte BUFF_ALL = 0, BUFF_ME = 1, BUFF_TEAM = 2, BUFF_ENEMY = 3;

    public static readonly mHashTable<int, MainImage> hashImageSkill = new();

    /// <summary>Also its column in the tables of its class.</summary>
    public int Id;
    public string name = "", detail = "";
    public sbyte typeSkill, typeBuff, subEff, iconId;

    /// <summary>Reach in pixels.</summary>
    public short range;

    /// <summary>The character's level from which it can be learned.</summary>
    public int lvMin;
    public short performDur;
    public LvSkill[] mLvSkill = [];

    /// <summary>Its column on the skills tab.</summary>
    public sbyte typePaint;

    /// <summary>The character's level from which on it may rise above one of its own levels.</summary>
    public int levelToRiseFrom(int learned) => mLvSkill.Length == 0 ? lvMin : mLvSkill[Math.Clamp(learned - 1, 0, mLvSkill.Length - 1)].LvRe;

    public void paint(mGraphics g, int x, int y, int achor)
    {
        if (ObjectData.getImageSkill(iconId).img is { image: not null } icon)
        {
            g.drawImage(icon, x, y, achor, mGraphics.isTrue);
        }
        else
        {
            AvMain.paintLoading(g, x, y, achor, mGraphics.isTrue);
        }
    }
}
