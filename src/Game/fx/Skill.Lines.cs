/*
 * Builds the text of a skill and keeps it in mcontent. getContent calls describe only when nothing
 * is kept; describe picks a row of mLvSkill and joins the lines of mInfoSkill, the row's own and
 * its attributes. The text depends on the player's levels, so a change in them shows only after
 * resetContent.
 */
namespace Vardeen.Fx;

// What the player reads about a skill.
public partial class Skill
{
    private const int Narrow = 126, BasicSkill = 0, LastUpgrade = 9, Levels = 15;

    /// <summary>A spearman strikes harder than the tables say, and is told so.</summary>
    private const int SpearPercent = 135, SpearAttributes = 14;

    private string[]? mcontent;

    /// <summary>Lets every skill be described anew, for new levels.</summary>
    public static void resetContent()
    {
        for (var i = 0; i < TabSkillsNew.vecPaintSkill.size(); i++)
        {
            TabSkillsNew.vecPaintSkill.elementAt(i)!.mcontent = null;
        }
    }

    public string[] getContent() => mcontent ??= describe();

    /// <summary>The lines that come first, for the level in a row of the skill's table.</summary>
    public string[] mInfoSkill(int levelSkill, bool ischuahoc)
    {
        var lines = new List<string>();
        var row = mLvSkill[levelSkill];
        if (ischuahoc)
        {
            lines.Add(T.chuahoc);
        }
        else if (Id != BasicSkill && Player.mCurentLvSkill[Id] <= LastUpgrade)
        {
            lines.Add(T.nangcapyeucau + row.LvRe);
        }

        var kind = typeSkill switch
        {
            BUFF => T.buff,
            PASSIVE => T.passive,
            _ => T.active,
        };
        lines.Add($"[{T.kynang}{kind}]");
        lines.AddRange(detailLines());
        if (typeSkill == BUFF)
        {
            // The switch applies to typeBuff alone, not to the joined text; an unknown value
            // leaves the label with nothing after it.
            lines.Add(T.tacdunglen + " : " + typeBuff switch
            {
                BUFF_ALL => T.moinguoi,
                BUFF_ME => T.banthan,
                BUFF_TEAM => T.trongdoi,
                BUFF_ENEMY => T.kethu,
                _ => "",
            });
        }

        if (row.range_lan > 0)
        {
            lines.Add(T.phamvilan + row.range_lan);
        }

        return [.. lines];
    }

    public string getDisplayedSkillInfo(MainInfoItem info)
    {
        var kind = Item.attribute(info.id).kind;
        if (GameScreen.player.clazz != ClassDefinitions.THUONG_SI || typeSkill != ACTIVE || info.id >= SpearAttributes)
        {
            return Item.getPercent(kind, info.value);
        }

        var raised = info.value * SpearPercent;
        // raised is a hundred times the new value. A percentage of 10 gives 1350, and adding 50
        // before dividing rounds 13.5 up to 14; other kinds pass the 1350 on undivided.
        return kind == Item.PERCENT ? Item.getPercent(kind, (raised + 50) / 100) : Item.hundredths(raised);
    }

    private string[] describe()
    {
        // An empty table must leave here, since the clamp and the row lookup below would throw on
        // it.
        if (GameScreen.player.Lv < lvMin || mLvSkill.Length == 0)
        {
            return [T.yeucau + T.level + lvMin, .. detailLines()];
        }

        var learned = Player.mCurentLvSkill[Id];
        // Bonus levels count only once the skill is learned: 3 learned and 2 extra give index 4.
        // Unlearned gives -1, which is clamped to 0 and previews the first level.
        var index = learned + (learned > 0 ? Player.mPlusLvSkill[Id] : 0) - 1;
        index = Id == BasicSkill || index >= Levels ? 0 : Math.Clamp(index, 0, mLvSkill.Length - 1);
        var row = mLvSkill[index];
        var attributes = row.minfo.Select(info => $"{Item.attribute(info.id).name}: {getDisplayedSkillInfo(info)}");
        return [.. mInfoSkill(index, learned == 0), .. row.getinfo(), .. attributes];
    }

    /// <summary>
    /// Wraps to the tab's width less 10, or to 126 while that width is below 1.
    /// </summary>
    private string[] detailLines() =>
        mFont.tahoma_7_white.splitFontArray(detail, MainTabNew.longwidth >= 1 ? MainTabNew.longwidth - 10 : Narrow);
}
