namespace Vardeen.Actors.People;

/// <summary>What lies on the player's quick slots: kept as a record, and filled by itself where there is room.</summary>
internal static class SlotSetup
{
    private const int AttackSlot = 2, HpSlot = 4, MpSlot = 3;
    private const int QuickSkills = 9, QuickSlots = 3;

    /// <summary>Saves the layout of the hot keys.</summary>
    public static void save()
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
    public static void load(sbyte[]? bData)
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

        addSkills();
        if (GameScreen.player.Lv > 1)
        {
            addPotion(Item.MP, isStrongest: false);
            addPotion(Item.HP, isStrongest: false);
        }
    }

    /// <summary>Puts learned skills on the first quick slots that are free.</summary>
    public static void addSkills()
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

    /// <summary>Puts a potion from the bag on its quick slot, if that is free: the weakest, or the strongest.</summary>
    public static void addPotion(int kind, bool isStrongest)
    {
        var slot = kind switch
        {
            Item.HP => Player.mhotkey[Player.levelTab][HpSlot],
            Item.MP => Player.mhotkey[Player.levelTab][MpSlot],
            _ => null,
        };
        if (slot is not { type: HotKey.NULL })
        {
            return;
        }

        for (var i = 0; i < Item.VecInvetoryPlayer.size(); i++)
        {
            if (Item.VecInvetoryPlayer.elementAt(i) is { ItemCatagory: MainObject.CAT_POTION } potion && potion.typePotion == kind
                && (slot.type == HotKey.NULL || (isStrongest ? potion.Id > slot.id : potion.Id < slot.id)))
            {
                slot.setHotKey(potion.Id, HotKey.POTION, (sbyte)kind);
            }
        }
    }
}
