/*
 * Follows the life of a monster on the map, from its first move to its removal. objectMove takes
 * many moves from one message; a move for an unknown monster makes spawn create it and ask for its
 * description, which monsterInfo then applies through describe and setRank. Later moves only
 * change its goal. remove_Actor ends it, also for people, and mostly by setting isStop, which
 * bringBack undoes if another move arrives first.
 */
namespace Vardeen.Handlers;

// Monsters that come, move, are described and go.
public partial class ReadMessenge
{
    private const int Vanishes = 35, ChallengeOver = 80;

    public void objectMove(Message message)
    {
        var r = message.reader();
        while (r.available() > 0)
        {
            var move = MoveRecord.read(r);
            // A broken record ends the whole message, but the moves read before it have already
            // been carried out.
            if (r.hasError)
            {
                return;
            }

            // The record has been read by now, so skipping it leaves the reader at the start of
            // the next one.
            if (!LoadMapScreen.isNextMap)
            {
                continue;
            }

            if (move.kind == MainObject.CAT_MONSTER)
            {
                moveMonster(move);
            }
            else
            {
                movePerson(move);
            }
        }
    }

    public void monsterInfo(Message message)
    {
        var r = message.reader();
        if (MainObject.get_Object(r.readShort(), MainObject.CAT_MONSTER) is not MainMonster { isRemove: false } monster)
        {
            return;
        }

        // The record reader is told whether this is a quest monster, so the monster has to be
        // found before the rest can be read.
        var info = MonsterRecord.read(r, monster.isQuestMonster());
        if (r.hasError)
        {
            Machine.log.error($"The description of monster {monster.ID} was cut short");
            return;
        }

        describe(monster, info);
        setRank(monster, info);
        EffectMonster.addEffectMonster(monster);
        // A description can be of a monster without health. This relies on the health that
        // describe has just set, and starts a death only if none is under way.
        if (monster.hp <= 0)
        {
            monster.hp = monster.mp = 0;
            if (monster.Action != MainObject.AC_DIE)
            {
                MainMonster.startDeadFly(monster, GameScreen.player.ID, CRes.random(3));
            }
        }

        if (info.name != null)
        {
            monster.name = info.name;
            MiniMap.addMonMini(monster.ID, MainObject.CAT_MONSTER);
        }
    }

    /// <summary>Somebody goes. Monsters of a dungeon, and challenges, do it in a way of their own.</summary>
    public void remove_Actor(Message message)
    {
        var r = message.reader();
        var kind = r.readByte();
        var id = r.readShort();
        if (kind == MainObject.CAT_MONSTER)
        {
            // Done before the lookup, so it also reaches an id that has no monster on the map.
            MainMonster.forget(id);
        }

        if (MainObject.get_Item_Object(id, kind) is not { isRemove: false } actor)
        {
            return;
        }

        if (actor is MainMonster { typeBoss: MainObject.MON_CAPCHAR or MainObject.MON_PHOBANG or MainObject.BOSS_PHOBANG } monster)
        {
            removeRanked(monster, r.readByte());
        }
        else if (kind == MainObject.CAT_NPC && r.readByte() == 1)
        {
            actor.isMonPhoBangDie = true;
            LoadMap.isShowEffAuto = LoadMap.EFF_PHOBANG_END;
        }
        else
        {
            if (kind is MainObject.CAT_PLAYER or MainObject.CAT_NPC)
            {
                GameScreen.addEffectEndKill(Vanishes, actor.x, actor.y - 20);
            }

            actor.isStop = true;
        }
    }

    private static void moveMonster(in MoveRecord move)
    {
        // One that was left behind on the last map may have had the same id.
        if (MainObject.get_Object(move.id, MainObject.CAT_MONSTER) is not MainMonster monster || monster is { isRemove: true, isStop: false })
        {
            // A push alone doesn't create a monster.
            if (move.mode != MoveRecord.Pushed)
            {
                spawn(move);
            }

            return;
        }

        bringBack(monster);
        switch (move.mode)
        {
            case MoveRecord.Pushed:
                monster.isMoveOut = true;
                (monster.xMoveOut, monster.yMoveOut) = (move.x, move.y);
                break;
            case MoveRecord.Surfaces:
                monster.surface(move.x, move.y);
                break;
            // Walking and digging share this branch; digging only adds its own step to the same
            // goal.
            default:
                (monster.toX, monster.toY) = (move.x, move.y);
                monster.isMove = true;
                if (move.mode == MoveRecord.Digs)
                {
                    monster.StepMovebocap = MainMonster.Digging;
                }

                break;
        }
    }

    /// <summary>Puts a monster on the map that isn't there yet, or lets it wait for the catalogue.</summary>
    private static void spawn(in MoveRecord move)
    {
        if (MainMonster.getCatalogyMonster(move.template) != null)
        {
            // A move carries just the id, place and template, so the remaining facts are asked for
            // once the monster exists.
            MainMonster.createMonster(move.id, move.x, move.y, move.template);
            GlobalService.gI().monster_info(move.id);
            return;
        }

        MainMonster.await(new MainMonster.PendingSpawn(move.id, move.x, move.y, move.template));
        Machine.log.warning($"Queue monster spawn missing catalog typeMonster={move.template} mobId={move.id} catalogSize={MainMonster.VecCatalogyMonSter.size()}");
    }

    /// <summary>An actor that was leaving stays when the server still moves it.</summary>
    private static void bringBack(MainObject actor)
    {
        if (actor.isRemove)
        {
            // Both flags are cleared together and a dying action becomes standing, or the actor
            // would be back but still count as dead.
            actor.isRemove = actor.isDie = false;
            if (actor.Action == MainObject.AC_DIE)
            {
                actor.Action = MainObject.AC_STAND;
            }
        }

        actor.isStop = false;
        actor.timeStop = 0;
    }

    private static void describe(MainMonster monster, MonsterRecord info)
    {
        (monster.hp, monster.maxHp) = (info.hp, info.maxHp);
        (monster.toX, monster.toY) = (info.toX, info.toY);
        monster.isInfo = true;
        monster.Lv = (short)info.level;
        monster.setLvmonster(info.level);
        monster.timeReveice = info.state;
        monster.myClan = info.clan;
        monster.skillDefault = new Monster_Skill(info.skill);
        monster.isServerControl = info.isServerControl;
        monster.vMax = info.speed;
        // A direction outside the known range becomes DIR_DOWN.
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
        // The state that describe stores as timeReveice also picks the rank. Any other value keeps
        // the present rank, so a later description doesn't take it away.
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

        // A new challenge starts with an empty answer, and the monster gets the focus.
        if (info.state == MonsterRecord.Challenge)
        {
            MainObject.vecCapchar.removeAllElements();
            MainObject.strCapchar = "";
            GameScreen.ObjFocus = monster;
            GameCanvas.addInfoChar(T.helpCapchar);
        }
    }

    /// <summary>
    /// The flag means different things by rank. For a challenge, 1 adds an effect and the monster
    /// stops in either case. For a dungeon monster, 0 marks it as dying, sets its speed to 6 and
    /// leaves isStop alone; any other value stops it at once.
    /// </summary>
    private static void removeRanked(MainMonster monster, sbyte flag)
    {
        if (monster.typeBoss == MainObject.MON_CAPCHAR)
        {
            // The next challenge has a picture of its own.
            MainObject.imgCapchar = null;
            if (flag == 1)
            {
                GameScreen.addEffectKill(ChallengeOver, monster.x, monster.y - 70, 200, (short)monster.ID, MainObject.CAT_MONSTER);
            }
        }
        else if (flag == 0)
        {
            monster.isMonPhoBangDie = true;
            monster.vMax = 6;
            return;
        }

        monster.isStop = true;
    }
}
