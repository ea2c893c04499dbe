/*
 * Keeps the actors on the map in step with the server. objectMove reads one record after another
 * and hands it to moveMonster or movePerson, which may create an actor they can't find and ask the
 * server to describe it. Departures mostly end in leave, which starts the death and sets isStop;
 * ranked monsters and some NPCs can end differently. An actor that is leaving can still be found
 * by its id, so a later move may call it back through bringBack.
 */
namespace Vardeen.Handlers;

/// <summary>Who comes into view, moves and goes.</summary>
internal static class MovementMessages
{
    /// <summary>
    /// Once a player's description was asked for at 10000, a move at 12999 sends nothing and one at
    /// 13000 may ask again.
    /// </summary>
    private const int AskAgainMillis = 3000;

    public static void objectMove(Message message)
    {
        var r = message.reader();
        // No count is sent: records follow until the bytes run out. Those before one that was cut
        // short have already been applied.
        while (r.available() > 0)
        {
            var move = MoveRecord.read(r);
            if (r.hasError)
            {
                return;
            }

            // MapMessages clears isNextMap while a map loads and sets it on arrival. Moves in
            // between are read, to reach the next record, but dropped.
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

    /// <summary>Somebody goes. Monsters of a dungeon, and challenges, do it in a way of their own.</summary>
    public static void remove_Actor(Message message)
    {
        var r = message.reader();
        var kind = r.readByte();
        var id = r.readShort();
        if (kind == MainObject.CAT_MONSTER)
        {
            // Comes before the lookup because it must also happen for an id that has no actor on
            // the map, where the method returns early.
            MainMonster.forget(id);
        }

        if (MainObject.get_Item_Object(id, kind) is not { isRemove: false } actor)
        {
            return;
        }

        if (actor is MainMonster { typeBoss: MainObject.MON_CAPCHAR or MainObject.MON_PHOBANG or MainObject.BOSS_PHOBANG } monster)
        {
            // The flag is a further byte that is read for ranked monsters and NPCs only.
            removeRanked(monster, r.readByte());
        }
        else if (kind == MainObject.CAT_NPC && r.readByte() == 1)
        {
            // An NPC with this flag doesn't go through leave; it is only marked, and the closing
            // effect is set off.
            actor.isMonPhoBangDie = true;
            LoadMap.isShowEffAuto = LoadMap.EFF_PHOBANG_END;
        }
        else
        {
            if (kind is MainObject.CAT_PLAYER or MainObject.CAT_NPC)
            {
                GameScreen.addEffectEndKill(EffectEnd.END_EFF_REMOVE_OBJ, actor.x, actor.y - 20);
            }

            leave(actor);
        }
    }

    public static void playerExit(Message message)
    {
        var id = message.reader().readShort();
        // The player's own character isn't removed by this message.
        if (id == GameScreen.player?.ID)
        {
            return;
        }

        // The message gives an id without a kind, so players are tried before monsters. If a
        // player and a monster share the id, only the player goes, together with the pet, which is
        // looked up under the same id.
        if (MainObject.get_Object(id, MainObject.CAT_PLAYER) is { isRemove: false } actor)
        {
            if (MainObject.get_Object(id, MainObject.CAT_PET) is { } pet)
            {
                vanish(pet);
            }

            vanish(actor);
        }
        else
        {
            MainMonster.forget(id);
            if (MainObject.get_Object(id, MainObject.CAT_MONSTER) is { isRemove: false } monster)
            {
                vanish(monster);
            }
        }
    }

    private static void moveMonster(in MoveRecord move)
    {
        // One that has been removed may have had the same id.
        if (MainObject.get_Object(move.id, MainObject.CAT_MONSTER) is not MainMonster monster || monster is { isRemove: true, isStop: false } or { isTaken: true })
        {
            // A push can't bring a monster into being; any other move of an unknown id does.
            if (move.mode != MoveRecord.Pushed)
            {
                spawn(move);
            }

            return;
        }

        // A monster with isRemove set gets here only if isStop is set too. It was leaving and is
        // taken back as it is, while one with isRemove alone was replaced by a new spawn above.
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
            MainMonster.createMonster(move.id, move.x, move.y, move.template);
            // The monster is created before it is asked about, because monsterInfo applies the
            // answer only to one it can find.
            GlobalService.gI().monster_info(move.id);
            return;
        }

        MainMonster.await(new MainMonster.PendingSpawn(move.id, move.x, move.y, move.template));
        Machine.log.warning($"Queue monster spawn missing catalog typeMonster={move.template} mobId={move.id} catalogSize={MainMonster.VecCatalogyMonSter.size()}");
    }

    /// <summary>
    /// Finds or creates the actor, then applies the move in one of three ways: a push, a correction
    /// of the player's own character, or a new goal for somebody else.
    /// </summary>
    private static void movePerson(in MoveRecord move)
    {
        var actor = MainObject.get_Object(move.id, move.kind);
        if (actor == null)
        {
            actor = arrive(move);
        }
        else
        {
            if (actor is { typeObject: MainObject.CAT_PLAYER, isStop: true })
            {
                // Whoever left dead may come back alive.
                actor.figure.timeRePlayerInfo = GameCanvas.timeNow;
                GlobalService.gI().char_info(actor.ID);
            }

            bringBack(actor);
        }

        // arrive gives null for kinds it doesn't create, such as pets, and for an NPC that is
        // merely pushed.
        if (actor == null)
        {
            return;
        }

        // The order of the cases matters: a push reaches even somebody who is firing or dying, and
        // the player too. An ordinary move of another actor is dropped while they fire, die or
        // wait on a cast, and their old goal stays.
        if (move.mode == MoveRecord.Pushed)
        {
            actor.isMoveOut = true;
            (actor.xMoveOut, actor.yMoveOut) = (move.x, move.y);
        }
        else if (actor == GameScreen.player)
        {
            GameScreen.player.correct(move.x, move.y);
        }
        else if (actor.Action is not (MainObject.AC_FIRE or MainObject.AC_DIE) && actor.ownCasting?.isWaiting() != true)
        {
            (actor.toX, actor.toY) = (move.x, move.y);
            askForLooks(actor);
            Player.party?.setPos(actor.name, move.x, move.y, actor.hp, actor.maxHp);
        }
    }

    /// <summary>Somebody comes into view, nameless and bare until the server describes them.</summary>
    private static Other_Players? arrive(in MoveRecord move)
    {
        // A pushed player is created all the same, and movePerson then applies the push; a pushed
        // NPC is not.
        if (move.kind is not (MainObject.CAT_PLAYER or MainObject.CAT_NPC) || (move.kind == MainObject.CAT_NPC && move.mode == MoveRecord.Pushed))
        {
            return null;
        }

        var actor = new Other_Players(move.id, move.kind, "", move.x, move.y);
        actor.figure.setWearingListChar(null);
        if (move.kind == MainObject.CAT_NPC)
        {
            actor.isObject = true;
            GlobalService.gI().new_npc_info(move.id);
        }
        else
        {
            actor.Direction = CRes.random(4);
            // The time is noted because movePerson may go on to askForLooks with this still
            // nameless actor, which would otherwise send a second request at once.
            actor.figure.timeRePlayerInfo = GameCanvas.timeNow;
            GlobalService.gI().char_info(move.id);
        }

        GameScreen.addPlayer(actor);
        return actor;
    }

    /// <summary>An actor that was leaving stays when the server still moves it.</summary>
    public static void bringBack(MainObject actor)
    {
        // Only an actor already marked for removal is stood up again. One in AC_DIE without that
        // mark keeps its action and merely loses the marks of leaving.
        if (actor.isRemove)
        {
            actor.isRemove = actor.isDie = false;
            if (actor.Action == MainObject.AC_DIE)
            {
                actor.Action = MainObject.AC_STAND;
            }
        }

        actor.isStop = false;
        actor.timeStop = 0;
    }

    private static void askForLooks(MainObject actor)
    {
        // An empty name, or a negative body or leg, means that the description hasn't been applied
        // in full. The wait keeps a stream of moves from sending a request each.
        if (actor.typeObject == MainObject.CAT_PLAYER && (actor.name == "" || actor.figure.body < 0 || actor.figure.leg < 0)
            && GameCanvas.timeNow - actor.figure.timeRePlayerInfo >= AskAgainMillis)
        {
            actor.figure.timeRePlayerInfo = GameCanvas.timeNow;
            GlobalService.gI().char_info(actor.ID);
        }
    }

    /// <summary>
    /// Returning early keeps the monster out of leave. That happens to a challenge with flag 1 and
    /// to a dungeon monster with flag 0; any other flag makes it leave like anybody else.
    /// </summary>
    private static void removeRanked(MainMonster monster, sbyte flag)
    {
        if (monster.typeBoss == MainObject.MON_CAPCHAR)
        {
            MainObject.endChallenge();
            // The focus is dropped only if it was on this monster.
            GameScreen.ObjFocus = GameScreen.ObjFocus == monster ? null : GameScreen.ObjFocus;
            if (flag == 1)
            {
                // It asks for no more digits.
                monster.typeBoss = MainObject.MON_NOR;
                // From now on moveMonster treats this monster as absent, so an unpushed move with
                // its id spawns another.
                monster.isTaken = true;
                GameScreen.addEffectKill(EffectSkill.EFF_KILL_GHOST, monster.x, monster.y - 70, 200, (short)monster.ID, MainObject.CAT_MONSTER);
                return;
            }
        }
        else if (flag == 0)
        {
            monster.isMonPhoBangDie = true;
            monster.vMax = 6;
            return;
        }

        leave(monster);
    }

    private static void vanish(MainObject actor)
    {
        GameScreen.addEffectEndKill(EffectEnd.END_EFF_REMOVE_OBJ, actor.x, actor.y - 20);
        leave(actor);
    }

    /// <summary>Whom it was about to hit stays behind, hurt.</summary>
    private static void leave(MainObject actor)
    {
        actor.ownCasting?.clear();
        (actor as Pet)?.attackNow.settle();
        actor.startDie();
        // This mark lets moveMonster tell a departing monster, which can be called back, from one
        // that is gone; bringBack clears it.
        actor.isStop = true;
    }
}
