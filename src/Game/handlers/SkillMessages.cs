/*
 * Reads the player's skills, sorts them into TabSkillsNew.vecPaintSkill and rebuilds from them the
 * buffs that auto-play may cast. The sorting must come before setBuffs, because a buff is stored
 * with its position in the sorted list. The player's skill layout is renewed last.
 */
namespace Vardeen.Handlers;

/// <summary>The skills of the player's class.</summary>
internal static class SkillMessages
{
    /// <summary>Whatever it holds, the loading screen need not wait for it any longer.</summary>
    public static void Skill_List(Message message)
    {
        GameCanvas.load.isLoadSkill = true;
        var r = message.reader();
        var skills = new mVector<Skill>("TabSkillsNew vecPaintSkill");
        // The filter runs on skills already read, so one with an id outside 0 to MaxSkill - 1 is
        // dropped without shifting the reads of the next.
        foreach (var skill in r.readAll(r.readByte(), readSkill).Where(static skill => skill.Id is >= 0 and < Player.MaxSkill))
        {
            skills.addElement(skill);
        }

        TabSkillsNew.vecPaintSkill = CRes.selectionSortSkill(CRes.selectionSortIDSkill(skills));
        setBuffs(TabSkillsNew.vecPaintSkill);
        GameScreen.player?.layOutSkills();
    }

    /// <summary>Lists the buffs that auto-play can cast. Those that the player has chosen stay so.</summary>
    private static void setBuffs(mVector<Skill> skills)
    {
        var buffs = new List<int[]>();
        for (var i = 0; i < skills.size(); i++)
        {
            if (skills.elementAt(i) is { typeSkill: Skill.BUFF } skill)
            {
                // An entry is id, chosen (1 or 0) and position: skill 5, chosen before and now
                // third in the list, gives 5, 1, 2. The choice is looked up in the old Autobuff,
                // which is therefore replaced only after the loop.
                buffs.Add([skill.Id, Array.Exists(MsgDialog.Autobuff, buff => buff[0] == skill.Id && buff[1] == 1) ? 1 : 0, i]);
            }
        }

        MsgDialog.Autobuff = [.. buffs];
        MsgDialog.MaxSkillBuff = (sbyte)buffs.Count;
    }

    /// <summary>
    /// An initializer runs from top to bottom, so the order of these lines is the order of the
    /// fields in the message. Moving one would misread those after it.
    /// </summary>
    private static Skill readSkill(myReader r)
    {
        var skill = new Skill
        {
            Id = r.readByte(),
            iconId = r.readByte(),
            name = r.readUTF(),
            typeSkill = r.readByte(),
            range = r.readShort(),
            detail = r.readUTF(),
            typeBuff = r.readByte(),
            subEff = r.readByte(),
            mLvSkill = r.readAll(r.readByte(), readLevel),
            performDur = r.readShort(),
            typePaint = r.readByte(),
        };
        // The least level is what the first skill level requires, or 0 when the skill came without
        // levels.
        skill.lvMin = skill.mLvSkill is [var first, ..] ? first.LvRe : 0;
        return skill;
    }

    /// <summary>
    /// Here too the order of the lines is the order of the bytes; the attributes stand between
    /// plus_Mp and nTarget.
    /// </summary>
    private static LvSkill readLevel(myReader r) => new()
    {
        mpLost = r.readShort(),
        LvRe = r.readShort(),
        delay = r.readInt(),
        timeBuff = r.readInt(),
        per_Sub_Eff = r.readByte(),
        time_Sub_Eff = r.readShort(),
        plus_Hp = r.readShort(),
        plus_Mp = r.readShort(),
        minfo = AttributeRecord.readAll(r),
        nTarget = r.readByte(),
        range_lan = r.readShort(),
    };
}
