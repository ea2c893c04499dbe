/*
 * Carries out attacks, deaths and fighting modes that the server reports. Attacks arrive as
 * records with one entry per target; present keeps the targets that are still on the map, and the
 * attacker's own attack object, or showOwnHit for the own character, plays them out. Deaths come
 * as messages of their own or follow from a hit that leaves no health, and end in startDeadFly or
 * die. Since both ways can report the same death, the code checks for a dead actor before it
 * starts another.
 */
namespace Vardeen.Handlers;

// Attacks of players and monsters, deaths, and who fights whom.
public partial class ReadMessenge
{
    private const int HitSteps = 4, StrongPercent = 20, Collapse = 100;
    private const int ShownToOthers = 2, Explodes = 3, Bullet = 14;

    /// <summary>
    /// The target kind is handed to the record reader by the caller, which lets monsters and
    /// players share one path.
    /// </summary>
    public void fireMonster(Message message) => Fire_Object(message, MainObject.CAT_MONSTER);

    public void firePK(Message message) => Fire_Object(message, MainObject.CAT_PLAYER);

    /// <summary>A monster has been told to strike. It walks up first; what it was still to do, it does at once.</summary>
    public void monsterFire(Message message)
    {
        var r = message.reader();
        // 0 finishes the strike that is pending, 1 brings a new attack with a record behind it,
        // and any other value drops the message.
        var isNew = r.readByte() switch { 0 => false, 1 => true, _ => (bool?)null };
        if (isNew == null || MainObject.get_Object(r.readShort(), MainObject.CAT_MONSTER) is not MainMonster { isRemove: false } monster)
        {
            return;
        }

        var attack = isNew == true ? MonsterAttackRecord.read(r) : null;
        // A dead monster may strike again only if its timeReveice isn't negative; it is then
        // revived first. With a negative value the message is ignored.
        if (r.hasError || (monster.Action == MainObject.AC_DIE && monster.timeReveice < 0))
        {
            return;
        }

        if (monster.Action == MainObject.AC_DIE)
        {
            monster.Reveive();
        }

        monster.isMove = false;
        monster.vx = monster.vy = 0;
        // Without a new attack the pending strike lands now, and the walk towards its target is
        // called off.
        if (attack == null)
        {
            monster.attack.fireNow();
            monster.isRunAttack = false;
            monster.posTransRoad = null;
            return;
        }

        monster.hp = attack.hp;
        // An attack without targets still updates the monster's health, but starts nothing.
        if (attack.targets.Length > 0)
        {
            begin(monster, attack.targets);
        }
    }

    public void dieMonster(Message message)
    {
        var r = message.reader();
        short killer = r.readShort(), id = r.readShort();
        if (r.hasError)
        {
            return;
        }

        // The help moves on before the monster is looked up, so the step counts even if the
        // monster has already left the map.
        if (GameScreen.help.setStep_Next(1, 2) && killer == GameScreen.player.ID)
        {
            GameScreen.help.Next++;
            GameScreen.help.setNext();
        }

        if (MainObject.get_Object(id, MainObject.CAT_MONSTER) is not MainMonster { isRemove: false } monster)
        {
            return;
        }

        GameScreen.sleepMonsterKills += killer == GameScreen.player.ID ? 1 : 0;
        monster.hp = 0;
        monster.coutEff = Collapse;
        // Noted before the death is started below, because the last branch must tell a first death
        // from one that was already under way.
        var isDead = monster.Action == MainObject.AC_DIE || monster.isDie;
        // Ranked monsters are removed at once, without the flight that ordinary ones get. A
        // challenge also drops its picture.
        if (monster.typeBoss != MainObject.MON_NOR)
        {
            monster.isRemove = true;
            if (monster.typeBoss == MainObject.MON_CAPCHAR)
            {
                MainObject.imgCapchar = null;
            }
        }
        else if (!isDead)
        {
            MainMonster.startDeadFly(monster, killer, CRes.random(3));
        }

        // showOwnHit may have started this death and counted it for the quest already. Such a
        // monster only gets its time of death here, so the quest doesn't count it twice.
        if (isDead)
        {
            monster.timedie = GameCanvas.timeNow;
        }
        else if (killer == GameScreen.player.ID && monster.timeReveice >= 0)
        {
            MainQuest.updateQuestKillMonster(id);
        }
    }

    public void diePlayer(Message message)
    {
        var r = message.reader();
        short victimId = r.readShort(), killerId = r.readShort(), killerPoints = r.readShort();
        var killerKind = r.readByte();
        if (r.hasError)
        {
            return;
        }

        // The killer's points are updated whether or not the victim is found.
        if (killerKind == MainObject.CAT_PLAYER && MainObject.get_Object(killerId, killerKind) is { isRemove: false } killer)
        {
            killer.pointPk = killerPoints;
        }

        // A victim that is dead already is left out, so the death effect isn't played again.
        if (MainObject.get_Object(victimId, MainObject.CAT_PLAYER) is { isRemove: false, Action: not MainObject.AC_DIE } victim)
        {
            victim.hp = 0;
            die(victim);
        }
    }

    public void pk(Message message)
    {
        var r = message.reader();
        if (findPlayer(r) is not { } actor)
        {
            return;
        }

        var mode = r.readByte();
        // Points are read only when the message concerns the own character. The zero used for
        // others is never stored.
        var points = actor == GameScreen.player ? r.readShort() : (short)0;
        if (r.hasError)
        {
            return;
        }

        actor.typePk = mode;
        if (actor == GameScreen.player)
        {
            actor.pointPk = points;
            GameScreen.gI().cmdSetDoSat.caption = $"{(mode != 0 ? T.on : T.off)} {T.dosat}";
            if (mode > 0)
            {
                GlobalService.gI().Thach_Dau(ShownToOthers, "");
            }
        }
    }

    public void List_Pk(Message message)
    {
        var r = message.reader();
        var ids = r.readAll(r.readByte(), static r => r.readShort());
        // The list is replaced only when it was read whole; otherwise the old one stays in force.
        if (!r.hasError)
        {
            Player.vecPlayerPk = ids;
        }
    }

    /// <summary>A pet strikes for its owner.</summary>
    public void petAttack(Message message)
    {
        var r = message.reader();
        var attack = r.readByte();
        var owner = r.readShort();
        var targetKind = r.readByte();
        // The target kind is sent once and applies to all targets. Within each entry the
        // initialiser reads the shown damage first and the remaining health second, so these two
        // lines must keep their order.
        var targets = r.readAll(r.readByte(), r => new Object_Effect_Skill(r.readShort(), targetKind, new Monster_Skill(Bullet))
        {
            hpShow = r.readLong(),
            hpLast = r.readLong(),
        });
        long hp = r.readLong(), mp = r.readLong();
        if (r.hasError)
        {
            return;
        }

        // The owner's health and mana are set even if the pet itself isn't on the map.
        if (MainObject.get_Object(owner, MainObject.CAT_PLAYER) is { } actor)
        {
            (actor.hp, actor.mp) = (hp, mp);
        }

        var hits = present(targets);
        if (MainObject.get_Object(owner, MainObject.CAT_PET) is Pet { isRemove: false, isStop: false } pet)
        {
            pet.attackNow.begin(attack, hits);
        }
        else
        {
            // With no pet to play the attack, the hits are still passed on, under a record that
            // carries the owner's id and the pet kind.
            EffectSkill.hitUnseen(new Object_Effect_Skill(owner, MainObject.CAT_PET), hits);
        }
    }

    /// <summary>A monster jumps somewhere, or runs there and explodes.</summary>
    public void monsterDetonate(Message message)
    {
        var r = message.reader();
        // 1 is the jump and 0 the run; other values are dropped below, together with messages that
        // are cut short.
        var isJump = r.readByte() switch { 0 => false, 1 => true, _ => (bool?)null };
        var kind = r.readByte();
        var actor = MainObject.get_Object(r.readShort(), kind);
        short x = r.readShort(), y = r.readShort();
        sbyte start = r.readByte(), startTime = r.readByte(), end = r.readByte(), endTime = r.readByte();
        if (r.hasError || isJump == null || actor is not MainMonster monster)
        {
            return;
        }

        if (isJump == false)
        {
            monster.vMax = 8;
            (monster.toX, monster.toY) = (x, y);
            monster.isDetonateInDest = true;
            return;
        }

        // The first flash belongs to the old place and the second to the new one, so the position
        // changes between them. The goal is set to the same point, which leaves the monster
        // nowhere else to walk.
        flash(monster, start, startTime);
        (monster.x, monster.y) = (monster.toX, monster.toY) = (x, y);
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
    /// Codes other than 0 to 3 show nothing, and the time matters only for codes 1 and 2.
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
        // Attacks are dropped while isNextMap is false, as moves are in objectMove.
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

        var targets = present(attack.targets);
        flashIfHit(attack.targets, static record => record.hpShow);
        if (attacker == GameScreen.player)
        {
            foreach (var record in targets)
            {
                // The actor can't be null here, because present kept only records that have one.
                showOwnHit(record, record.actor!, attack);
            }
        }
        else if (targets.size() > 0)
        {
            attacker.posTransRoad = null;
            attacker.casting.vecObjFocusSkill = targets;
            attacker.casting.ListKillNow.setFireSkill(attacker, targets, (byte)attack.skill, -1);
        }

        (attacker.hp, attacker.mp) = (attack.hp, attack.mp);
    }

    private static void showOwnHit(Object_Effect_Skill record, MainObject target, PlayerAttackRecord attack)
    {
        const int usual = 2, miss = 6;
        var player = GameScreen.player;
        var color = EffectSkill.setAddEffKillPlus(record.mEffTypePlus, player, target, record.mEff_HP_Plus);
        int x = target.x, y = target.y - target.hOne;
        if (target != player)
        {
            // No damage shows T.hut in colour 6. Otherwise the number gets the colour of the extra
            // effect, or colour 2 when that is -1.
            GameScreen.addEffectNum(
                record.hpShow == 0 ? T.hut : "-" + mSystem.formatNumber(record.hpShow), x, y, record.hpShow == 0 ? miss : color == -1 ? usual : color, player.ID);
            if (attack.extraDamage > 0)
            {
                GameScreen.addEffectNum("-" + mSystem.formatNumber(attack.extraDamage), x, y, attack.extraColour, player.ID);
            }
        }

        // The health is set even when the target is the own character, which gets no number above.
        target.hp = record.hpLast;
        // The death starts with the hit instead of waiting for dieMonster, and the quest is
        // counted with it. The check for a dead monster keeps a second hit from doing both again.
        if (record.hpLast <= 0 && target is MainMonster { isDie: false, Action: not MainObject.AC_DIE } monster)
        {
            MainMonster.startDeadFly(monster, player.ID, CRes.random(3));
            if (monster.timeReveice >= 0)
            {
                MainQuest.updateQuestKillMonster(monster.ID);
            }
        }
    }

    private static void begin(MainMonster monster, Object_Effect_Skill[] records)
    {
        // A strike still pending is finished with its own targets before the new one takes its
        // place.
        monster.attack.fireNow();
        var targets = present(records);
        var fallen = new List<MainObject>();
        foreach (var record in targets)
        {
            var target = record.actor!;
            // A target without health keeps that value, so a late hit can't bring it back: from 0
            // it stays at 0 even if the record says 300, while 500 with a record of 0 falls to 0.
            target.hp = target.hp > 0 ? record.hpLast : target.hp;
            if (target.hp < 1)
            {
                fallen.Add(target);
            }
        }

        flashIfHit(records, static record => record.hpLast);
        monster.attack.begin(targets);
        // If somebody falls, or a boss or challenge strikes, the attack lands at once, so it comes
        // before the deaths below.
        if (fallen.Count > 0 || monster.typeBoss is MainObject.MON_BOSS or MainObject.MON_CAPCHAR)
        {
            monster.attack.fireNow();
        }

        // Targets that had no health before are in the list too; those already dead are passed
        // over here.
        foreach (var target in fallen.Where(static target => target.Action != MainObject.AC_DIE))
        {
            die(target);
        }
    }

    private static void flashIfHit(Object_Effect_Skill[] records, Func<Object_Effect_Skill, long> strength)
    {
        var player = GameScreen.player;
        if (Array.Find(records, record => record.ID == player.ID && record.tem == player.typeObject) is { } own)
        {
            // The percentage is a whole number and has to exceed 20: with 1000 maximum health, 209
            // gives 20 and isn't strong, 210 gives 21 and is. A maximum of zero would otherwise
            // divide by zero.
            player.setPainthit(HitSteps, player.maxHp > 0 && strength(own) * 100 / player.maxHp > StrongPercent);
        }
    }

    /// <summary>
    /// Keeps the order of the records and leaves out targets that are unknown here or being
    /// removed.
    /// </summary>
    private static mVector<Object_Effect_Skill> present(Object_Effect_Skill[] records)
    {
        var targets = new mVector<Object_Effect_Skill>("Attack targets");
        foreach (var record in records)
        {
            if (record.actor is { isRemove: false })
            {
                targets.addElement(record);
            }
        }

        return targets;
    }

    private static void die(MainObject actor)
    {
        // The reset comes first so that the dying action set after it stands.
        actor.resetAction();
        actor.Action = MainObject.AC_DIE;
        actor.f = 0;
        if (actor is MainMonster monster)
        {
            monster.timedie = GameCanvas.timeNow;
        }

        GameScreen.addEffectEndKill(EffectEnd.END_DIE_MONSTER, actor.x, actor.y);
    }
}
