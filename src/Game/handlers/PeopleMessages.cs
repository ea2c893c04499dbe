/*
 * Applies what the server tells about characters other than monsters, and a few messages that tie
 * actors together. charInfo reads the whole record before it touches the actor, then sets
 * identity, looks and ranks, settles whether the actor is dead or alive, and exchanges the pet.
 * MiNuongInfo picks one of three unrelated messages by its first byte. changePet keeps the list of
 * actors and the player's own pet in agreement.
 */
namespace Vardeen.Handlers;

/// <summary>Who the other characters are.</summary>
internal static class PeopleMessages
{
    private const int MagicBeam = 15;

    /// <summary>How somebody looks who has come into view. A description that was cut short is asked for again.</summary>
    public static void charInfo(Message message)
    {
        var r = message.reader();
        if (ActorReference.readPlayer(r) is not { } actor)
        {
            return;
        }

        var person = PersonRecord.read(r);
        if (r.hasError)
        {
            Machine.log.error($"The description of character {actor.ID} was cut short");
            return;
        }

        // Identity comes first because it tells the health that the party and the check for death
        // below rely on.
        setIdentity(actor, person);
        actor.figure.setInfo(person.face.head, person.face.eye, person.face.hair);
        person.dress(actor);
        person.ranks.apply(actor);
        Player.party?.setObjParty(actor);
        if (actor.hp <= 0)
        {
            actor.mp = 0;
            actor.resetAction();
            actor.Action = MainObject.AC_DIE;
        }
        else if (actor.Action == MainObject.AC_DIE)
        {
            CharacterMessages.revive(actor);
        }

        // A description without a pet takes away the one the owner had; one with a pet always puts
        // a new object in its place.
        changePet(actor, person.pet is var (kind, image, frames) ? Pet.createPet(actor, kind, frames, image) : null);
    }

    /// <summary>The owner of an escorted creature, the fighters of a duel, or beams from one actor to others.</summary>
    public static void MiNuongInfo(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case 0:
                GameScreen.findMonster(r.readShort())?.SetnameOwner(r.readName());
                break;
            case 1:
                GameScreen.infoGame.idCharLoiDai1 = r.readShort();
                GameScreen.infoGame.idCharLoiDai2 = r.readShort();
                break;
            // The sender's id is read in the condition itself. If nobody has it, no case applies
            // and the rest of the message stays unread.
            case 2 when GameScreen.findObj(r.readShort()) is { } from:
                short effect = r.readShort(), tail = r.readShort(), end = r.readShort();
                foreach (var (id, power) in r.readAll(r.readByte(), static r => (r.readShort(), r.readInt())))
                {
                    // Targets that aren't here are skipped; the others still get their beam.
                    if (GameScreen.findObj(id) is { } to)
                    {
                        GameScreen.startNewMagicBeam(MagicBeam, from, to, from.x, from.y, power, effect, tail, end);
                    }
                }

                break;
        }
    }

    /// <summary>Gives somebody another pet, or none. What the old one had begun still counts.</summary>
    public static void changePet(MainObject owner, Pet? pet)
    {
        if (GameScreen.findOwner(owner) is Pet old)
        {
            old.attackNow.settle();
            GameScreen.Vecplayers.removeElement(old);
        }

        GameScreen.addPlayer(pet);
        // GameScreen.pet must follow the player's own pet, null included, since a change of map
        // moves that pet along with the player.
        if (owner == GameScreen.player)
        {
            GameScreen.pet = pet;
        }
    }

    private static void setIdentity(MainObject actor, PersonRecord person)
    {
        var isClone = person.bot == MainObject.CHARMONSTER;
        // A comma at the end of a clone's name is a mark, not part of the name: "Abc," sets iscuop
        // and leaves "abc". Anybody else keeps the comma.
        actor.iscuop = isClone && person.name.EndsWith(',');
        actor.name = (actor.iscuop ? person.name[..^1] : person.name).ToLowerInvariant();
        // Only clones get a new typeSpec; the others keep theirs.
        actor.typeSpec = isClone ? MainObject.SPEC_MONSTER : actor.typeSpec;
        actor.clazz = CharacterMessages.classOf(person.clazz);
        actor.weapon_frame = 0;
        actor.Lv = person.level;
        actor.health.tell(person.hp);
        (actor.maxHp, actor.hpEffect) = (person.maxHp, person.maxHp / 10);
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
