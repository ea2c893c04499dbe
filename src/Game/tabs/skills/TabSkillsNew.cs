namespace Vardeen.Tabs.Skills;

/// <summary>The player's skills, as a tab. Not drawn yet.</summary>
public class TabSkillsNew : MainTabNew
{
    private const int AttackSlot = 2, HealthPotion = 0, ManaPotion = 1;
    private const int QuickSkills = 9, QuickSlots = 3;

    /// <summary>The skills of the player's class, in the order of the tab.</summary>
    public static mVector<Skill> vecPaintSkill = new("TabSkillsNew vecPaintSkill");

    public TabSkillsNew(string name)
    {
        typeTab = SKILLS;
        nameTab = name;
    }

    /// <summary>Places the skills on the tab.</summary>
    public void setXYSkill()
    {
    }

    /// <summary>Saves the layout of the hot keys.</summary>
    public static void saveSkill()
    {
        var record = new DataOutputStream();
        foreach (var page in Player.mhotkey)
        {
            foreach (var slot in page)
            {
                record.writeShort(slot.id);
                record.writeByte(slot.type);
                record.writeByte(slot.typePotion);
            }
        }

        CRes.saveRMSName(KeptRecords.SKILL, record.toByteArray());
    }

    /// <summary>Lays out the hot keys from their record; without one, as a new player has them.</summary>
    public static void loadSkill(sbyte[]? bData)
    {
        var record = bData == null ? null : new DataInputStream(bData);
        foreach (var page in Player.mhotkey)
        {
            for (var i = 0; i < page.Length; i++)
            {
                if (record != null)
                {
                    page[i].setHotKey(record.readShort(), record.readByte(), record.readByte());
                }
                else
                {
                    page[i].setHotKey(0, i == AttackSlot ? HotKey.SKILL : HotKey.NULL, 0);
                }
            }
        }

        if (record != null)
        {
            return;
        }

        fillQuickSlots();
        if (GameScreen.player.Lv > 1)
        {
            MainItem.setAddHotKey(ManaPotion, false);
            MainItem.setAddHotKey(HealthPotion, false);
        }
    }

    /// <summary>Puts learned skills on the first quick slots that are free.</summary>
    public static void fillQuickSlots()
    {
        var slots = Player.mhotkey[Player.levelTab].AsSpan(0, QuickSlots);
        for (var skill = 0; skill < QuickSkills; skill++)
        {
            if (Player.mCurentLvSkill[skill] < 1)
            {
                continue;
            }

            HotKey? free = null;
            var isPlaced = false;
            foreach (var slot in slots)
            {
                free ??= slot.type == HotKey.NULL ? slot : null;
                isPlaced |= slot.type == HotKey.SKILL && slot.id == skill;
            }

            if (!isPlaced)
            {
                free?.setHotKey(skill, HotKey.SKILL, 0);
            }
        }
    }
}
