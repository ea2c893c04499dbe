/*
 * Carries out what the server reports about fights: attacks, deaths, pets' strikes, exploding
 * monsters and player-killing modes. The methods read the whole message first and change actors
 * only if it was complete. Both player attacks go through Fire_Object, which differs by the kind
 * of target; Hits filters targets, shows damage and counts kills. Health is passed to the actor's
 * health through tell, while mana is set directly. Many steps depend on the state an actor had
 * before the message, so the order of checks and changes matters.
 */
namespace Vardeen.Handlers;

/// <summary>Attacks of players and monsters, deaths, and who fights whom.</summary>
internal static class FightMessages
{
    private const int Collapse = 100;
    private const int ShownToOthers = 2, Explodes = 3, Bullet = 14;

    public static void fireMonster(Message message) => Fire_Object(message, MainObject.CAT_MONSTER);

    public static void firePK(Message message) => Fire_Object(message, MainObject.CAT_PLAYER);

    /// <summary>A monster has been told to strike. It walks up first; what it was still to do, it does at once.</summary>
    public static void monsterFire(Message message)
    {
        var r = message.reader();
        // Values other than 0 and 1 become null, and the message is dropped.
        var isNew = r.readByte() switch { 0 => false, 1 => true, _ => (bool?)null };
        if (isNew == null || MainObject.get_Object(r.readShort(), MainObject.CAT_MONSTER) is not MainMonster { isRemove: false } monster)
        {
            return;
        }

        // Only a new attack carries a record; a 0 means that the pending strike is to be fired
        // now.
        var attack = isNew == true ? MonsterAttackRecord.read(r) : null;
        // A dead monster with a negative timeReveice stays dead and the message is ignored. Any
        // other dead one is revived below, so that it can strike.
        if (r.hasError || (monster.Action == MainObject.AC_DIE && monster.timeReveice < 0))
        {
            return;
        }

        if (monster.Action == MainObject.AC_DIE)
        {
            monster.Reveive();
        }

        // The monster is halted first, for both sorts of message, so that it doesn't drift on
        // while it attacks.
        monster.isMove = false;
        monster.vx = monster.vy = 0;
        if (attack == null)
        {
            monster.attack.fireNow();
            monster.isRunAttack = false;
            monster.posTransRoad = null;
            return;
        }

        monster.health.tell(attack.hp);
        if (attack.targets.Length > 0)
        {
            Hits.strike(monster, attack.targets);
        }
    }

    public static void dieMonster(Message message)
    {
        var r = message.reader();
        short killer = r.readShort(), id = r.readShort();
        if (r.hasError)
        {
            return;
        }

        // This comes before the monster is looked up, so the exercise goes on even if the monster
        // is no longer here.
        if (killer == GameScreen.player.ID)
        {
            GameScreen.help.follow(Exercise.DefeatMonster);
        }

        if (MainObject.get_Object(id, MainObject.CAT_MONSTER) is not MainMonster { isRemove: false } monster)
        {
            return;
        }

        GameScreen.sleepMonsterKills += killer == GameScreen.player.ID ? 1 : 0;
        monster.health.tell(0);
        monster.coutEff = Collapse;
        // Taken before anything below changes the monster. A first death starts the fall; a
        // repeated one only sets timedie.
        var isDead = monster.Action == MainObject.AC_DIE || monster.isDie;
        // Monsters of a special type are removed at once, without the flight of ordinary ones.
        if (monster.typeBoss != MainObject.MON_NOR)
        {
            monster.isRemove = true;
            if (monster.typeBoss == MainObject.MON_CAPCHAR)
            {
                MainObject.endChallenge();
            }
        }
        else if (!isDead)
        {
            MainMonster.startDeadFly(monster, killer, CRes.random(3));
        }

        if (isDead)
        {
            monster.timedie = GameCanvas.timeNow;
        }

        if (killer == GameScreen.player.ID)
        {
            Hits.countKill(monster);
        }
    }

    public static void diePlayer(Message message)
    {
        var r = message.reader();
        short victimId = r.readShort(), killerId = r.readShort(), killerPoints = r.readShort();
        var killerKind = r.readByte();
        if (r.hasError)
        {
            return;
        }

        if (killerKind == MainObject.CAT_PLAYER && MainObject.get_Object(killerId, killerKind) is { isRemove: false } killer)
        {
            killer.pointPk = killerPoints;
        }

        // A victim already dead is left out, so the death isn't played twice.
        if (MainObject.get_Object(victimId, MainObject.CAT_PLAYER) is { isRemove: false, Action: not MainObject.AC_DIE } victim)
        {
            victim.health.tell(0);
            Hits.die(victim);
        }
    }

    public static void pk(Message message)
    {
        var r = message.reader();
        if (ActorReference.readPlayer(r) is not { } actor)
        {
            return;
        }

        var mode = r.readByte();
        // Points follow only when the message is about the own player; for others they must not be
        // read.
        var points = actor == GameScreen.player ? r.readShort() : (short)0;
        if (r.hasError)
        {
            return;
        }

        actor.typePk = mode;
        if (actor == GameScreen.player)
        {
            actor.pointPk = points;
            // Turning on a mode for the own player also sends a request to the server.
            if (mode > 0)
            {
                GlobalService.gI().Thach_Dau(ShownToOthers, "");
            }
        }
    }

    public static void List_Pk(Message message)
    {
        var r = message.reader();
        var ids = r.readAll(r.readByte(), static r => r.readShort());
        if (!r.hasError)
        {
            // The list is replaced as a whole, and only if it arrived complete.
            Player.vecPlayerPk = ids;
        }
    }

    /// <summary>A pet strikes for its owner.</summary>
    public static void petAttack(Message message)
    {
        var r = message.reader();
        var attack = r.readByte();
        var owner = r.readShort();
        var targetKind = r.readByte();
        // All targets share the kind read above; each record gives an id and two long values.
        var targets = r.readAll(r.readByte(), r =>
            Object_Effect_Skill.hit(r.readShort(), targetKind, r.readLong(), r.readLong(), new Monster_Skill(Bullet)));
        // The owner's health and mana stand behind the targets, so the list has to be read first.
        long hp = r.readLong(), mp = r.readLong();
        if (r.hasError)
        {
            return;
        }

        if (MainObject.get_Object(owner, MainObject.CAT_PLAYER) is { } actor)
        {
            actor.health.tell(hp);
            actor.mp = mp;
        }

        var hits = Hits.present(targets);
        // The pet plays the attack if it is there and not stopped. Otherwise the hits are handed
        // over without it, so that they aren't lost.
        if (MainObject.get_Object(owner, MainObject.CAT_PET) is Pet { isRemove: false, isStop: false } pet)
        {
            pet.attackNow.begin(attack, hits);
        }
        else
        {
            EffectSkill.hitUnseen(new Object_Effect_Skill(owner, MainObject.CAT_PET), hits);
        }
    }

    /// <summary>A monster jumps somewhere, or runs there and explodes.</summary>
    public static void monsterDetonate(Message message)
    {
        var r = message.reader();
        var isJump = r.readByte() switch { 0 => false, 1 => true, _ => (bool?)null };
        var kind = r.readByte();
        var actor = MainObject.get_Object(r.readShort(), kind);
        short x = r.readShort(), y = r.readShort();
        sbyte start = r.readByte(), startTime = r.readByte(), end = r.readByte(), endTime = r.readByte();
        if (r.hasError || isJump == null || actor is not MainMonster monster)
        {
            return;
        }

        // When running, the monster keeps its position and gets a goal at which it is to explode;
        // the start and end codes are read but not used.
        if (isJump == false)
        {
            monster.vMax = 8;
            (monster.toX, monster.toY) = (x, y);
            monster.isDetonateInDest = true;
            return;
        }

        // The order matters: the first flash is at the old place, the second at the new one.
        // Setting the goal to the same point keeps the monster from walking back.
        flash(monster, start, startTime);
        (monster.x, monster.y) = (monster.toX, monster.toY) = (x, y);
        // An explosion at the end is left to the monster's own flag, which finds it already at its
        // goal.
        if (end == Explodes)
        {
            monster.isDetonateInDest = true;
        }
        else
        {
            flash(monster, end, endTime);
        }
    }

    /// <summary>
    /// Codes 0 and 3 give a burst at the spot; 1 and 2 give an effect tied to the monster for the
    /// given time. Other codes show nothing.
    /// </summary>
    private static void flash(MainMonster monster, sbyte code, sbyte time)
    {
        switch (code)
        {
            case 0:
                GameScreen.addEffectEndKill(EffectEnd.END_NHANBAN_REVEICE, monster.x, monster.y - 20);
                break;
            case 1 or 2:
                GameScreen.addEffectKill(
                    code == 1 ? EffectSkill.EFF_NHANBAN_LV2 : EffectSkill.EFF_BUFF_MO_BANGHOI, monster.x, monster.y, time, (short)monster.ID, monster.typeObject);
                break;
            case Explodes:
                GameScreen.addEffectEndKill(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, monster.x, monster.y);
                break;
        }
    }

    /// <summary>
    /// A player's attack. The own one has been seen already and shows its numbers now; somebody else's begins here, and
    /// its hits count when it lands.
    /// </summary>
    private static void Fire_Object(Message message, sbyte targetKind)
    {
        // Attacks are ignored while this flag is off.
        if (!LoadMapScreen.isNextMap)
        {
            return;
        }

        var r = message.reader();
        var attack = PlayerAttackRecord.read(r, targetKind);
        if (r.hasError || attack.targets.Length == 0 || MainObject.get_Object(attack.attacker, MainObject.CAT_PLAYER) is not { isRemove: false } attacker)
        {
            return;
        }

        var targets = Hits.present(attack.targets);
        // This gets the full list from the message, not just the targets that Hits.present kept.
        Hits.flashIfHit(attack.targets, static record => record.hpShow);
        if (attacker == GameScreen.player)
        {
            // The skill is played for the own player only if automatic fighting is on and the
            // player stands idle with no cast waiting; otherwise just the numbers appear.
            if (Player.isAutoTSQuai && attacker.Action == MainObject.AC_STAND && !attacker.casting.isWaiting())
            {
                // The server has struck for the player.
                attacker.casting.ListKillNow.show(attacker, targets, (byte)attack.skill);
            }

            // The records come from Hits.present, and the loop relies on each having its actor.
            foreach (var record in targets)
            {
                Hits.showOwnHit(record, record.actor!, attack);
            }
        }
        else if (targets.size() > 0)
        {
            // The other player's path is dropped, so that the attack isn't mixed with walking. The
            // class of -1 marks the skill as no buff.
            attacker.posTransRoad = null;
            attacker.casting.vecObjFocusSkill = targets;
            attacker.casting.ListKillNow.setFireSkill(attacker, targets, (byte)attack.skill, -1);
        }

        // Told last, after the attack has begun, and also when none of the targets is present.
        attacker.health.tell(attack.hp);
        attacker.mp = attack.mp;
    }
}
