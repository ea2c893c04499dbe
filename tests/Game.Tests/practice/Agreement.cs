/*
 * Compares the state of the running game client with that of the practice server and reports where
 * they differ. A call of differences goes through the player's sheet, goods, company and quests,
 * then the monsters and people around, and collects the results in one dictionary. Both sides are
 * turned into text and the texts are compared, so the two expressions of a comparison must list
 * the same things in the same format. Lists are sorted first where their order does not matter,
 * and positions may differ within a tolerance.
 */
using Vardeen.Features.Mailbox;
using Vardeen.Handlers.Records;
using Vardeen.PracticeServer;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Quests;
using Vardeen.PracticeServer.World;
using Character = Vardeen.PracticeServer.World.Character;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Whatever game and practice server both keep: about the player, and about who and what is around.</summary>
internal sealed class Agreement(GameServer server)
{
    /// <summary>
    /// How far somebody may be from where the server thinks: the way of a moment, and a monster's strolls and rests.
    /// </summary>
    private const int Near = 60, Astray = 180;

    private readonly PracticeServer.Tables.ItemTables tables = server.world.items;
    /// <summary>
    /// Filled by compare during a run and keyed by what was compared, so a second difference under
    /// the same key replaces the first.
    /// </summary>
    private readonly Dictionary<string, string> found = [];

    /// <summary>
    /// Read anew at each use, like the two below, so a player or zone that was replaced between or
    /// during runs is picked up.
    /// </summary>
    private static Player player => GameScreen.player;

    /// <summary>
    /// The two sides are matched by name. The server must know the player, or the comparisons fail
    /// on null instead of reporting a difference.
    /// </summary>
    private Character character => server.characterNamed(player.name)!;

    private Zone zone => server.world.zoneOf(character);

    /// <summary>What they keep differently now: what it is, and a line with both views.</summary>
    public Dictionary<string, string> differences()
    {
        found.Clear();
        // The whole comparison is handed to the server as one action, not as six separate ones.
        server.inTurn(() =>
        {
            compareSheets();
            compareGoods();
            compareCompany();
            compareQuests();
            compareMonsters();
            comparePeople();
        });
        // A copy, so the caller can keep it and hold it against the result of a later call, which
        // clears the field.
        return new(found);
    }

    /// <summary>
    /// Comparing text lets number types differ: a tuple of sbytes and one of ints both print as (1,
    /// 2), though Equals would call them unequal. A null inside a tuple prints as nothing. The
    /// parameter server hides the GameServer of the class here.
    /// </summary>
    private void compare(string what, object game, object server)
    {
        if (game.ToString() != server.ToString())
        {
            found[what] = $"{what}: {game} in the game, {server} on the server";
        }
    }

    private void comparePlaces(string what, MainObject actor, int x, int y, int reach)
    {
        // The reach holds for each axis by itself: with 60, a distance of 60 on both passes and 61
        // on one is reported.
        if (Math.Abs(actor.x - x) > reach || Math.Abs(actor.y - y) > reach)
        {
            compare(what, (actor.x, actor.y), (x, y));
        }
    }

    private void compareSheets()
    {
        compare("map", (GameCanvas.loadmap.idMap, LoadMap.Area), (character.map, character.zone));
        comparePlaces("place", player, character.x, character.y, Near);
        var life = character.life;
        compare("death", player.Action == MainObject.AC_DIE, character.isDead);
        compare("health", (player.hp, player.maxHp), (life.health, life.most));
        // Health is compared for the dead too, mana for the living alone.
        if (!character.isDead)
        {
            compare("mana", (player.mp, player.maxMp), (life.mana, life.mostMana));
        }

        compare("class, level, side", (player.clazz, player.Lv, player.phantramLv, player.typePk), (character.clazz, character.level, character.progress, character.side));
        compare("points", (Player.diemTiemNang, Player.diemKyNang), (character.points.free, character.points.freeForSkills));
        // The place in the text is the skill's id, so these are not sorted. An id for which the
        // server finds no skill in this class counts as level 0.
        compare("skills", string.Join(' ', Player.mCurentLvSkill), string.Join(' ', Enumerable.Range(0, Player.MaxSkill)
            .Select(id => server.world.skillOf(character.clazz, id) is { } skill ? SheetFeature.levelOf(skill, character) : 0)));
        compare("attributes", textOf(player.mInfoChar), textOf(attributesOf(character)));
        var (honours, own) = (player.honours, character.honours);
        compare("honours", (honours.honHoan, honours.danhHieu, honours.phapBaoLevel, honours.vipLevel), (own.soulRing, own.title, own.treasure, own.vip));
        // Stamina belongs to the account, not to the character. First throws if no account has
        // this character.
        var account = server.world.accounts.Values.First(account => account.characters.Contains(character));
        compare("stamina", Player.PointSucKhoe, account.stamina);
        compare("mount, form, hair", (player.typeMount, player.figure.idImageHenshin, player.figure.hair), (character.mount, character.form, character.hair));
        // This tells whether there is an aura, not which one.
        compare("aura", player.effects.premiumAuraEffect != null, character.aura != 0);
        // The client's list also holds pet and head buffs, which are left out of the count. The
        // numbers are compared, not the kinds.
        compare("buffs", all(player.effects.vecBuff).Count(static buff => buff.typeBuff < MainBuff.BUFF_PET && buff.typeBuff != MainBuff.BUFF_HEAD), character.buffs.Count);
    }

    private void compareGoods()
    {
        var bag = character.bag;
        compare("purse", (player.coin, player.gold, Player.accountCoin), (bag.gold, bag.gems, character.coins));
        compare("bag", listOf(Item.VecInvetoryPlayer), listOf(bag));
        // The minimum equals the count as long as the client's room is large enough: room 42 with
        // 40 things gives 40 on both sides, room 36 gives 36 against 40.
        compare("room in the bag", Math.Min(Player.maxInven, bag.things.Count), bag.things.Count);
        // The pet's slot is left out because the pet is compared on its own below. The slot number
        // is part of the text, so the right piece in the wrong slot is a difference.
        compare("equipment",
            lines(Enumerable.Range(0, 11).Where(static slot => slot != MainTemplateItem.I_PET).Select(static slot => (slot, Item.VecEquipPlayer.get(slot)))
                .Where(static worn => worn.Item2 != null).Select(static worn => $"{worn.slot} {describe(worn.Item2!)}")),
            lines(character.wardrobe.worn.Select(worn => $"{worn.Key} {describe(worn.Value)}")));
        compare("pet", (player.figure.pet, GameScreen.pet != null), ((int)(character.pet?.icon ?? -1), character.pet != null));
        compare("pet's growth", (Item.VecEquipPlayer.get(MainTemplateItem.I_PET) as PetItem)?.growpoint ?? 0, character.pet?.growth ?? 0);
        compare("stall, trade", (player.isSelling(), GameCanvas.buy_sell != null), (character.stall != null, character.trade != null));
        compare("mails", MailboxDialog.unreadCount, character.rewards.mails.Count);

        // These are told to whoever looks.
        if (Item.VecChestPlayer.size() > 0)
        {
            compare("chest", listOf(Item.VecChestPlayer), listOf(character.chest));
        }

        if (Item.VecPetContainer.size() > 0)
        {
            compare("pets at home", lines(all(Item.VecPetContainer).OfType<PetItem>().Select(static pet => $"{pet.Id} {pet.growpoint}")),
                lines(character.pets.Select(static pet => $"{pet.id} {pet.growth}")));
        }
    }

    private void compareCompany()
    {
        // A clan marked as removed counts as none. Both members are then null, as on the server
        // for a character without a clan.
        var clan = player.myClan is { isRemove: false } shown ? shown : null;
        compare("clan", (clan?.IdClan, clan?.chucvu), (character.clan?.id, character.clan?.rank));
        // The funds are compared once the client has a name for the clan and the server finds its
        // hall.
        if (clan is { name: not "" } && server.world.society.clanOf(character) is { } hall)
        {
            compare("clan's funds", (clan.coin, clan.gold), (hall.gold, hall.gems));
        }

        // Having no party gives the same empty text as a party without members. Level, map and
        // zone of the members are compared along with their names.
        compare("party", lines(Player.party is { } party ? all(party.vecPartys).Select(static member => $"{member.name} {member.Lv} {member.idMap} {member.idArea}") : []),
            lines((character.party?.all ?? []).Select(static member => $"{member.name} {member.level} {member.map} {member.zone}")));
        // Until the flag is set the client's list says nothing about the server's, so it is
        // skipped.
        if (List_Server.isLoadFriend)
        {
            compare("friends", lines(all(List_Server.vecMyFriend).Select(static friend => friend.name)), lines(character.friends.Select(static friend => friend.name)));
        }
    }

    private void compareQuests()
    {
        var (log, quests) = (character.quests, server.world.quests);
        compare("quests on offer", numbersOf(MainQuest.vecQuestList), lines(quests.Where(log.isOffered).Select(static quest => $"{quest.id}")));
        // The explicit == true matters, and == false below: a quest without progress gives null
        // and so is in neither list.
        compare("quests that are done", numbersOf(MainQuest.vecQuestFinish), lines(quests.Where(quest => log.progressOf(quest)?.isReady == true).Select(static quest => $"{quest.id}")));
        // The client keeps main and side quests under way in two lists, the server in one. The
        // counts inside a quest are not sorted, so mQuestGot has to follow the order of the
        // server's wants.
        compare("quests under way",
            lines(all(MainQuest.vecQuestDoing_Main).Concat(all(MainQuest.vecQuestDoing_Sub)).Select(static quest => $"{quest.ID}: {string.Join(' ', quest.mQuestGot)}")),
            lines(quests.Where(quest => log.progressOf(quest)?.isReady == false)
                .Select(quest => $"{quest.id}: {string.Join(' ', quest.wants.Keys.Select(item => log.progressOf(quest)!.foundOf(item)))}")));
    }

    private void compareMonsters()
    {
        // Starts with all monsters the client has. Those the server also has are taken out one by
        // one, and what remains at the end is known to the client alone.
        var known = present<MainMonster>();
        foreach (var monster in zone.monsters)
        {
            var what = $"{monster.kind.name} {monster.id}";
            if (!known.Remove(monster.id, out var seen))
            {
                // Clients take some away when they fall.
                compare(what, "nowhere", monster.isDown ? "nowhere" : monster.health);
                // Nothing was found for this monster, so there is no state left to compare.
                continue;
            }

            // The client shows a fall in either of two ways, and one of them is enough.
            var isDown = seen.Action == MainObject.AC_DIE || seen.isDie;
            compare(what, (isDown, seen.hp, seen.maxHp), (monster.isDown, monster.health, monster.kind.health));
            // Places are compared for standing monsters without a route. The others may be further
            // off than the tolerance allows.
            if (!isDown && monster.spawn.route == null)
            {
                comparePlaces(what + "'s place", seen, monster.x, monster.y, Astray);
            }
        }

        // No names give an empty text, so the comparison with the empty text succeeds exactly when
        // nothing is left over.
        compare("monsters that are gone", lines(known.Values.Select(static monster => monster.name)), "");
        compare("things on the ground", lines(present<Item_Drop>().Values.Select(static drop => $"{drop.ID} {drop.name}")),
            lines(zone.drops.Select(drop => $"{drop.id} {tables.nameOf(drop.thing)}")));
    }

    private void comparePeople()
    {
        // Works as for the monsters: matched people are removed, and the rest is reported as gone.
        var known = present<Other_Players>();
        foreach (var person in zone.people.Where(person => person != character))
        {
            if (!known.Remove(person.id, out var seen))
            {
                compare(person.name, "nowhere", "here");
                continue;
            }

            compare(person.name, (seen.clazz, seen.Lv, seen.hp, seen.maxHp, seen.Action == MainObject.AC_DIE), (person.clazz, person.level, person.life.health, person.life.most, person.isDead));
            // Hair, body, legs and mount must agree, whereas of a pet just its presence counts.
            // The client keeps it as an object of its own with the same id as its owner.
            compare(person.name + "'s looks",
                (seen.figure.hair, seen.figure.body, seen.figure.leg, seen.typeMount, seen.figure.idImageHenshin, MainObject.get_Object(person.id, MainObject.CAT_PET) != null),
                (person.hair, partOf(person, 0), partOf(person, 1), person.mount, person.form, person.pet != null));
            compare(person.name + "'s side and stall", (seen.typePk, seen.isSelling()), (person.side, person.stall != null));
            compare(person.name + "'s ranks", (seen.honours.honHoan, seen.honours.danhHieu, seen.honours.vipLevel, seen.combatPower),
                (person.honours.soulRing, person.honours.title, person.honours.vip, person.sheet.power));
            compare(person.name + "'s clan", (seen.myClan is { isRemove: false } clan ? clan.IdClan : 0), person.clan?.id ?? 0);
            comparePlaces(person.name + "'s place", seen, person.x, person.y, Near);
        }

        // Objects of this class that are not of the player category are no people of the zone, so
        // they are not reported.
        compare("people who are gone", lines(known.Values.Where(static other => other.typeObject == MainObject.CAT_PLAYER).Select(static other => other.name)), "");
    }

    /// <summary>
    /// Nothing worn of this kind is -1, the value the client's figure is compared with.
    /// </summary>
    private static sbyte partOf(Character person, sbyte kind) => person.worn.GetValueOrDefault(kind, (sbyte)-1);

    /// <summary>
    /// Objects already marked for removal and monsters that were taken are left out. ToDictionary
    /// throws on a repeated key, so ids must be unique among the remaining actors of type T.
    /// </summary>
    private static Dictionary<int, T> present<T>() where T : MainObject =>
        all(GameScreen.Vecplayers).OfType<T>().Where(static actor => !actor.isRemove && actor is not MainMonster { isTaken: true }).ToDictionary(static actor => actor.ID);

    /// <summary>What the client shows of them: it keeps some to itself.</summary>
    private static MainInfoItem[] attributesOf(Character character)
    {
        // Ids 23 to 26 are dropped from the server's side, since the client does not show them.
        const int firstHidden = 23, lastHidden = 26;
        var w = new myWriter();
        // The server's attributes are written as for a message and read back with AttributeRecord,
        // so both sides are of the same type and textOf serves for both.
        SheetFeature.writeAttributes(w, Sheet.of(character, isBuffed: false));
        return Array.FindAll(AttributeRecord.readAll(new myReader(w.getData()!)), static attribute => attribute.id is < firstHidden or > lastHidden);
    }

    private static string textOf(MainInfoItem[] attributes) => lines(attributes.Select(static attribute => $"{attribute.id}={attribute.value}"));

    private static string numbersOf(mVector<MainQuest> list) => lines(all(list).Select(static quest => $"{quest.ID}"));

    /// <summary>
    /// Pieces of equipment are told apart by their id, other goods by number and name. The overload
    /// for the server's stores must build the same text.
    /// </summary>
    private static string listOf(mVector<Item> list) => lines(all(list).Select(static item =>
        item.ItemCatagory == MainObject.CAT_ITEM ? $"{item.Id}: {describe(item)}" : $"{item.numPotion} {item.itemName}"));

    private string listOf(Store store) => lines(store.things.Select(thing =>
        thing.category == MainObject.CAT_ITEM ? $"{thing.serial}: {describe(thing)}" : $"{store.count(thing)} {tables.nameOf(thing)}"));

    /// <summary>The name, with the tier, and the sockets.</summary>
    private static string describe(Item piece) => $"{piece.itemName} {string.Join(' ', piece.mInfo.Where(static info => Item.attribute(info.id).kind == Item.SOCKET).Select(static info => info.value))}";

    /// <summary>
    /// The client's item name already contains the tier, so it is added here: tier 3 appends +3,
    /// tier 0 nothing. Without sockets the text ends in a blank, as it does in the client's
    /// version.
    /// </summary>
    private string describe(Thing piece) => $"{tables.nameOf(piece)}{(piece.tier > 0 ? $" +{piece.tier}" : "")} {string.Join(' ', piece.sockets ?? [])}";

    /// <summary>
    /// Makes the game's list usable with LINQ. Elements are fetched as they are asked for, so the
    /// list must not change until the query has run.
    /// </summary>
    private static IEnumerable<T> all<T>(mVector<T> list) where T : class
    {
        foreach (var element in list)
        {
            yield return element;
        }
    }

    /// <summary>
    /// Sorting makes the order of the entries irrelevant, while a missing or doubled entry still
    /// shows.
    /// </summary>
    private static string lines(IEnumerable<string> texts) => string.Join(", ", texts.Order());
}
