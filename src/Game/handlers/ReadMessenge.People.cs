/*
 * Brings other characters into view, moves them, describes them and takes them away. movePerson
 * looks an actor up by id and kind, has arrive create one that is unknown, then pushes it,
 * corrects it or gives it a target. A new player starts bare, so arrive asks the server for a
 * description, and askForLooks repeats the request on later moves while something is lacking.
 * charInfo applies a description through setIdentity and changePet. The timeRePlayerInfo in each
 * figure keeps the requests apart.
 */
namespace Vardeen.Handlers;

// Other characters: they come, walk, are described and go.
public partial class ReadMessenge
{
    private const int AskAgainMillis = 3000, MagicBeam = 15;

    /// <summary>How somebody looks who has come into view. A description that was cut short is asked for again.</summary>
    public void charInfo(Message message)
    {
        var r = message.reader();
        if (findPlayer(r) is not { } actor)
        {
            return;
        }

        // The record is read to its end before the actor is touched, so a short message leaves the
        // old looks in place, and askForLooks can still see what is missing.
        var person = PersonRecord.read(r);
        if (r.hasError)
        {
            Machine.log.error($"The description of character {actor.ID} was cut short");
            return;
        }

        setIdentity(actor, person);
        actor.figure.setInfo(person.face.head, person.face.eye, person.face.hair);
        person.dress(actor);
        person.ranks.apply(actor);
        Player.party?.setObjParty(actor);
        if (actor.hp <= 0)
        {
            actor.hp = actor.mp = 0;
            // AC_DIE is set after the reset so that it is the action that remains; movePerson then
            // ignores ordinary moves for this actor.
            actor.resetAction();
            actor.Action = MainObject.AC_DIE;
        }

        // A person without a pet fails the pattern and passes null, which takes the old pet away.
        // The record gives image before frames, while createPet wants frames before image.
        changePet(actor, person.pet is var (kind, image, frames) ? Pet.createPet(actor, kind, frames, image) : null);
    }

    public void playerExit(Message message)
    {
        var id = message.reader().readShort();
        if (id == GameScreen.player?.ID)
        {
            return;
        }

        // The message holds an id without a kind, so players are tried first. One already marked
        // isRemove doesn't match, and the id is then looked for among monsters.
        if (MainObject.get_Object(id, MainObject.CAT_PLAYER) is { isRemove: false } actor)
        {
            if (MainObject.get_Object(id, MainObject.CAT_PET) is { } pet)
            {
                vanish(pet);
            }

            vanish(actor);
        }
        else if (MainObject.get_Object(id, MainObject.CAT_MONSTER) is { isRemove: false } monster)
        {
            vanish(monster);
        }
    }

    /// <summary>The owner of an escorted creature, the fighters of a duel, or beams from one actor to others.</summary>
    public void MiNuongInfo(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case 0:
                GameScreen.findMonster(r.readShort())?.SetnameOwner(r.readUTF());
                break;
            case 1:
                GameScreen.infoGame.idCharLoiDai1 = r.readShort();
                GameScreen.infoGame.idCharLoiDai2 = r.readShort();
                break;
            // The guard itself reads the id of the source; if nobody has it, the targets stay
            // unread and no beam starts.
            case 2 when GameScreen.findObj(r.readShort()) is { } from:
                short effect = r.readShort(), tail = r.readShort(), end = r.readShort();
                foreach (var (id, power) in r.readAll(r.readByte(), static r => (r.readShort(), r.readInt())))
                {
                    if (GameScreen.findObj(id) is { } to)
                    {
                        GameScreen.startNewMagicBeam(MagicBeam, from, to, from.x, from.y, power, effect, tail, end);
                    }
                }

                break;
        }
    }

    /// <summary>Gives somebody another pet, or none. What the old one had begun still counts.</summary>
    private static void changePet(MainObject owner, Pet? pet)
    {
        if (GameScreen.findOwner(owner) is Pet old)
        {
            old.attackNow.settle();
            GameScreen.Vecplayers.removeElement(old);
        }

        // With no new pet this passes null, which addPlayer has to accept.
        GameScreen.addPlayer(pet);
    }

    private static void vanish(MainObject actor)
    {
        // Whom it was about to hit stays behind, hurt.
        actor.ownCasting?.clear();
        GameScreen.addEffectEndKill(Vanishes, actor.x, actor.y - 20);
        actor.isStop = true;
    }

    private static void movePerson(in MoveRecord move)
    {
        var actor = MainObject.get_Object(move.id, move.kind);
        if (actor == null)
        {
            actor = arrive(move);
        }
        else
        {
            bringBack(actor);
        }

        if (actor == null)
        {
            return;
        }

        // Tested before the player's own case, so a push holds for the player too.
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
            // An actor that is firing, dead or waiting on a cast doesn't get here: its move is
            // dropped whole, and its target and the party's view of it stay as they were.
            askForLooks(actor);
            Player.party?.setPos(actor.name, move.x, move.y, actor.hp, actor.maxHp);
        }
    }

    /// <summary>Somebody comes into view, nameless and bare until the server describes them.</summary>
    private static Other_Players? arrive(in MoveRecord move)
    {
        // Only players and NPCs are created from a move. An unknown NPC that is pushed is refused,
        // while an unknown player is created and then pushed.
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
            // Notes the request as sent now. movePerson goes on to askForLooks at once, which
            // could otherwise ask a second time for the same bare newcomer.
            actor.figure.timeRePlayerInfo = GameCanvas.timeNow;
            GlobalService.gI().char_info(move.id);
        }

        GameScreen.addPlayer(actor);
        return actor;
    }

    private static void askForLooks(MainObject actor)
    {
        // Asked at 10,000, a move at 12,999 sends nothing and one at 13,000 asks again. The check
        // runs on moves only, so somebody who stands still isn't asked about.
        if (actor.typeObject == MainObject.CAT_PLAYER && (actor.name == "" || actor.figure.body < 0 || actor.figure.leg < 0)
            && GameCanvas.timeNow - actor.figure.timeRePlayerInfo >= AskAgainMillis)
        {
            actor.figure.timeRePlayerInfo = GameCanvas.timeNow;
            GlobalService.gI().char_info(actor.ID);
        }
    }

    private static void setIdentity(MainObject actor, PersonRecord person)
    {
        var isClone = person.bot == MainObject.CHARMONSTER;
        // A trailing comma is a mark only on a clone: "Abc," sets iscuop and becomes "abc". On
        // anybody else the comma stays in the name.
        actor.iscuop = isClone && person.name.EndsWith(',');
        actor.name = (actor.iscuop ? person.name[..^1] : person.name).ToLowerInvariant();
        actor.typeSpec = isClone ? MainObject.SPEC_MONSTER : actor.typeSpec;
        actor.clazz = classOf(person.clazz);
        actor.weapon_frame = 0;
        // hpEffect below is a tenth of maxHp: 1250 gives 125.
        actor.Lv = person.level;
        (actor.hp, actor.maxHp, actor.hpEffect) = (person.hp, person.maxHp, person.maxHp / 10);
        (actor.typePk, actor.pointPk) = (person.pkType, person.pkPoints);
        actor.isBot = person.bot;
        (actor.toX, actor.toY) = (person.x, person.y);
        actor.myClan = person.clan;
        actor.typeMount = person.mount;
        (actor.typefocus, actor.typefire) = (person.canFocus, person.canFire);
        if (actor.isNPC())
        {
            actor.villager.nameGiaotiep = actor.name;
            actor.villager.infoObject = T.tuchoi;
            MiniMap.addNPCMini(new NPCMini(person.bot, person.x, person.y));
        }
    }
}
