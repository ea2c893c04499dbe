/*
 * Applies the server's description of a monster to the one already on the map. monsterInfo finds
 * the monster, reads the whole record, and only then lets describe copy the figures and setRank
 * settle what kind of boss or challenge it is. Death and name are handled last. A monster that is
 * gone, or a record that was cut short, changes nothing.
 */
namespace Vardeen.Handlers;

/// <summary>What a monster is.</summary>
internal static class MonsterMessages
{
    public static void monsterInfo(Message message)
    {
        var r = message.reader();
        if (MainObject.get_Object(r.readShort(), MainObject.CAT_MONSTER) is not MainMonster { isRemove: false } monster)
        {
            return;
        }

        // How the record is read depends on whether this is a quest monster, so the monster must
        // be found first.
        var info = MonsterRecord.read(r, monster.isQuestMonster());
        if (r.hasError)
        {
            Machine.log.error($"The description of monster {monster.ID} was cut short");
            return;
        }

        describe(monster, info);
        setRank(monster, info);
        EffectMonster.addEffectMonster(monster);
        if (monster.hp <= 0)
        {
            monster.mp = 0;
            // A monster that is already dying isn't sent flying again by a repeated description.
            if (monster.Action != MainObject.AC_DIE)
            {
                MainMonster.startDeadFly(monster, GameScreen.player.ID, CRes.random(3));
            }
        }

        // Without a name the old one stays, and no mark is added to the small map.
        if (info.name != null)
        {
            monster.name = info.name;
            MiniMap.addMonMini(monster.ID, MainObject.CAT_MONSTER);
        }
    }

    private static void describe(MainMonster monster, MonsterRecord info)
    {
        monster.health.tell(info.hp);
        monster.maxHp = info.maxHp;
        (monster.toX, monster.toY) = (info.toX, info.toY);
        monster.isInfo = true;
        monster.Lv = (short)info.level;
        monster.setLvmonster(info.level);
        monster.timeReveice = info.state;
        monster.myClan = info.clan;
        monster.skillDefault = new Monster_Skill(info.skill);
        monster.isServerControl = info.isServerControl;
        if (monster.isServerControl)
        {
            // It may have been strolling by itself.
            monster.resetVx_vy();
        }

        monster.vMax = info.speed;
        // A direction outside the range from DIR_DOWN to DIR_RIGHT becomes DIR_DOWN.
        monster.Direction = info.direction is >= MainObject.DIR_DOWN and <= MainObject.DIR_RIGHT ? info.direction : MainObject.DIR_DOWN;
        monster.nameowner = info.owner;
        if (info.owner != "" || monster.isMiNuong())
        {
            monster.setspeedVantieu(info.speed);
        }

        monster.colorName = info.colorName;
        monster.setTimelive(info.lifetime);
    }

    private static void setRank(MainMonster monster, MonsterRecord info)
    {
        // A state that isn't one of these four keeps the rank the monster had.
        monster.typeBoss = info.state switch
        {
            MonsterRecord.DungeonBoss => MainObject.BOSS_PHOBANG,
            MonsterRecord.DungeonMonster => MainObject.MON_PHOBANG,
            MonsterRecord.Challenge => MainObject.MON_CAPCHAR,
            MonsterRecord.Boss => MainObject.MON_BOSS,
            _ => monster.typeBoss,
        };
        if (info.dungeon is { } place)
        {
            (monster.xPhoBang, monster.yPhoBang) = place;
        }

        if (info.state == MonsterRecord.Challenge)
        {
            MainObject.endChallenge();
            GameScreen.ObjFocus = monster;
            GameCanvas.addInfoChar(T.helpCapchar);
        }
    }
}
