/*
 * Checks that the numbers in the game's windows are those the practice server fights with. The
 * server's side comes from a character's Sheet, whose strengthOn gives the blow against another
 * sheet; the client's side comes from its player, skill rows, buffs and dialogs. Most tests call
 * enter, which picks the server's character object and logs in with it, then change something and
 * wait until both sides show it. The last test needs no login and weighs made-up fighters against
 * the monsters.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.Tables;
using Vardeen.PracticeServer.World;
using Vardeen.Tabs.Stats;
using Character = Vardeen.PracticeServer.World.Character;
using Honours = Vardeen.PracticeServer.World.Honours;
using Monster = Vardeen.PracticeServer.Monsters.Monster;

namespace Vardeen.Game.Tests.Practice;

/// <summary>What is worn, raised or cast counts in a fight, as the game's windows tell it.</summary>
[Collection("game")]
public sealed partial class SheetTests : PracticeTests
{
    private const string Account = "bahiepsi";
    private const int Swordsman = 1;
    /// <summary>
    /// Places in the array of abilities; they run without a gap, so a loop from Strength to Spirit
    /// meets all four.
    /// </summary>
    private const int Strength = 0, Agility = 1, Stamina = 2, Spirit = 3;
    private const short Forest = 7, Lantern = 21;
    /// <summary>
    /// The server's own object, not a copy: what a test changes here is what the server reckons
    /// with.
    /// </summary>
    private Character character = null!;

    [Fact]
    public void WhateverIsWornOrRaisedShowsAndCountsInBlowsAndWounds()
    {
        enter(Swordsman);
        // Money, kills and pieces are given beforehand so that no row of the table below fails for
        // want of them.
        server.inTurn(() =>
        {
            (character.coins, character.bag.gold, character.bag.gems) = (1_000_000, 1_000_000, 1000);
            character.honours = character.honours with { kills = 1000 };
            foreach (var piece in server.world.items.pieces.offered(character.clazz, [1, 8], 4).Where(static piece => piece.look > 15 || piece.id == 8))
            {
                character.bag.put(piece with { tier = 12 });
            }
        });

        var service = GlobalService.gI();
        (string what, Action act, bool hitsHarder, bool suffersLess, bool hasMore)[] table =
        [
            ("strength", () => service.Add_Base_Skill_Point(0, Strength, 2), true, false, false),
            ("agility", () => service.Add_Base_Skill_Point(0, Agility, 2), false, true, false),
            ("stamina", () => service.Add_Base_Skill_Point(0, Stamina, 1), false, false, true),
            ("a sword", () => wear(8), true, false, false),
            ("trousers", () => wear(1), false, true, false),
            ("a pet", () => service.Update_Pet_Container(0, character.pets[0].id, 0, 0), false, false, false),
            ("a form put together", () => service.Dynamic_Menu(-127, 27, 0), false, false, false),
            ("a form taken", () => service.Dynamic_Menu(-127, 27, 0), true, true, true),
            ("a soul ring", () => service.send_cmd_server(Cmd_Message.RAISE_SOUL_RING), true, true, true),
            ("a title", () => service.send_cmd_server(Cmd_Message.RAISE_TITLE), false, false, true),
            ("a treasure", () => service.send_cmd_server(Cmd_Message.RAISE_TREASURE), true, true, true),
        ];
        // The rows build on each other and their order counts: the same menu request first puts
        // the form together and then takes it. Each row is measured against the state that the one
        // before it left.
        foreach (var (what, act, hitsHarder, suffersLess, hasMore) in table)
        {
            var (blow, wound, health, sheet) = (blowNow(), woundNow(), character.sheet.health, character.sheet);
            act();
            // Putting a form together alters no attribute, so that row waits for the form to be
            // owned; the others wait for a changed sheet.
            play(() => what == "a form put together" ? character.forms.owned[0] : !character.sheet.equals(sheet));
            // The client hears of it later than the server. The comparison leaves out the
            // attributes 23 to 26.
            play(() => GameScreen.player.maxHp == character.sheet.health && shown().SequenceEqual(told()));
            // A false counts as much as a true: the sword must make blows harder, but neither
            // lessen wounds nor add health. The name is in the tuple so that a failure tells its
            // row.
            Assert.Equal((what, hitsHarder, suffersLess, hasMore), (what, blowNow() > blow, woundNow() < wound, character.sheet.health > health));
        }

        // It is the same after a new login.
        var worth = character.sheet;
        // Leaving and entering again makes the client learn everything anew, so nothing can remain
        // from the session before.
        SelectCharScreen.leave();
        enterAs(Account, Swordsman);
        Assert.True(character.sheet.equals(worth));
        Assert.Equal(worth.health, GameScreen.player.maxHp);
        Assert.Equal(told(), shown());

        // Takes the latest piece of that kind in the bag and names it by its serial.
        void wear(short kind) => service.Use_Item(character.bag.things.Last(thing => thing.category == MainObject.CAT_ITEM && thing.id == kind).serial, 0);
        long blowNow() => character.sheet.strengthOn(foe);
        long woundNow() => foe.strengthOn(character.sheet);
        (int, long)[] shown() => [.. GameScreen.player.mInfoChar.Select(static info => ((int)info.id, info.value))];
        (int, long)[] told() => [.. Sheet.of(character, isBuffed: false).attributes.Where(static attribute => attribute.id is < 23 or > 26).Select(static attribute => ((int)attribute.id, attribute.value))];
    }

    [Fact]
    public async Task TheOthersSeeWhoeverHasMoreHealth()
    {
        using var guest = await WirePlayer.enter(server, "luyentap");
        enter(Swordsman);
        var other = server.visitors.Select(static visitor => visitor.character).First(who => who != character);
        play(() => seen() == other.life.most);
        // Changed on the server without any request, so the watching client has to be told of the
        // new health unasked.
        server.inTurn(() => other.points.abilities[Stamina] = 1);
        play(() => seen() == other.life.most);

        // Null while the game doesn't show the other one, which equals no health and so keeps the
        // wait going.
        long? seen() => MainObject.get_Object(other.id, MainObject.CAT_PLAYER)?.maxHp;
    }

    [Fact]
    public void ASkillGrowsWithItsLevelAndCostsWhatItSays()
    {
        enter(Swordsman);
        const int skill = 2;
        var known = server.world.skillOf(character.clazz, skill)!;
        // Rows are counted from zero, so this is level 5.
        var row = MainListSkill.getSkillFormId(skill)!.mLvSkill[4];
        Assert.Equal((row.mpLost, row.minfo[0].value), (known.manaAt(5), known.strengthAt(5)));
        // Taking level 1 from level 5 cancels what the character and the foe add to both blows and
        // leaves the skill's own growth, give or take one for rounding.
        Assert.Equal(known.valueAt(5) - known.valueAt(1), character.sheet.strengthOn(foe, known, 5) - character.sheet.strengthOn(foe, known, 1), tolerance: 1);
    }

    [Fact]
    public void OnlyWoundsKillAndTheDeadGainNothing()
    {
        enter(Swordsman);
        server.inTurn(() =>
        {
            character.coins = 1000;
            character.points.abilities[Stamina] = 5;
            // The most is read after stamina is raised, so exactly 500 are left.
            character.life.suffer(character.life.most - 500);
        });
        play(() => GameScreen.player.hp == 500);
        GlobalService.gI().Dynamic_Menu(-9997, 0, 3);
        play(() => GameScreen.player.clazz == 3 && GameScreen.player.maxHp == character.life.most);
        // The new class has so much less health that the loss would use up the 500, yet one point
        // must remain: a change of class may not kill.
        Assert.Equal((1, 1, false), (character.life.health, GameScreen.player.hp, character.isDead));

        var potions = character.bag.count(Thing.potion(11));
        server.inTurn(character.life.die);
        GlobalService.gI().Use_Potion(11);
        // Sent after the potion, so once this point counts the potion has had its turn too. The
        // extra stamina must not bring health back to the dead either.
        GlobalService.gI().Add_Base_Skill_Point(0, Stamina, 1);
        play(() => character.points.abilities[Stamina] == 1);
        Assert.Equal((potions, true, 0), (character.bag.count(Thing.potion(11)), character.isDead, character.life.health));
    }

    [Fact]
    public void EachBuffShowsItsOwnSignAndEndsForBoth()
    {
        server.haste = 10;
        (character, var second) = (server.world.accounts[Account].characters[Swordsman], 14);
        (character.map, character.x, character.y) = (Forest, 36 * LoadMap.wTile, 19 * LoadMap.wTile);
        // Map and place are set before the login, so the character appears there.
        enter(Swordsman);
        for (var slot = 0; slot < Player.mhotkey[0].Length; slot++)
        {
            // The skill goes into every slot of every page, so it doesn't matter which page is
            // open.
            Array.ForEach(Player.mhotkey, page => page[slot].setHotKey(second, HotKey.SKILL, 0));
        }

        TabSkillsNew.saveSkill();
        var defence = character.sheet[AttributeIds.Defence];
        GameScreen.player.setAutoBuff(Skill.BUFF_ME, second, GameScreen.player);
        play(() => MainBuff.getBuff(MainBuff.BUFF_KIEM_2, 0)?.minfo != null);
        var told = MainBuff.getBuff(MainBuff.BUFF_KIEM_2, 0)!.minfo!.Single();
        // The sign must tell exactly what the buff adds to the defence on the server's sheet.
        Assert.Equal((AttributeIds.Defence, character.sheet[AttributeIds.Defence] - defence), ((byte)told.id, told.value));
        Assert.Null(MainBuff.getBuff(MainBuff.BUFF_KIEM_1, 0));

        pass(21);
        play(() => character.buffs.Count == 0);
        // The end has to reach both sides: no effect left on the client, and the defence back
        // where it was.
        Assert.Equal((0, defence), (GameScreen.player.effects.vecBuff.size(), character.sheet[AttributeIds.Defence]));
    }

    [Fact]
    public void TheServerGivesWhatTheWindowsPromise()
    {
        enter(Swordsman);
        for (var clazz = 0; clazz < ItemTables.Classes; clazz++)
        {
            for (var ability = Strength; ability <= Spirit; ability++)
            {
                // The window gives its promise as text, so the signed numbers are picked out of
                // it. The server's gains are formatted the client's way to match. Both are sets,
                // so two gains of the same size count once on either side.
                var promised = number().Matches(PointGains.of(ability, clazz, 30)).Select(static match => match.Value).ToHashSet();
                var given = AbilityGains.of(ability, clazz, 30).Where(static gain => gain.value > 0)
                    .Select(static gain => "+" + Item.getPercent(Item.attribute(gain.id).kind, gain.value)).ToHashSet();
                Assert.Equal(promised.Order(), given.Order());
            }
        }

        for (sbyte level = 0; level <= 100; level++)
        {
            // An id without gains yields an empty group, whose sum is zero, so levels that give
            // nothing need no case of their own.
            var gains = new Honours(soulRing: level).gains.ToLookup(static gain => gain.id, static gain => gain.value);
            Assert.Equal(
                (HonHoanDialog.getHonHoanCumulativeStat(level, 1000), HonHoanDialog.getHonHoanCumulativeStat(level, 10_000)),
                ((float)gains[AttributeIds.Damage].Sum(), (float)gains[AttributeIds.Health].Sum()));
        }
    }

    /// <summary>Rough balance: of the blows, the wounds, and the fights with those of one's own level.</summary>
    [Fact]
    public void EveryLevelHasAFightAndWhatOneBuysCounts()
    {
        var world = server.world;
        var (first, rat) = (fighter(1, 0), Sheet.of(world.creatures.monsters.Single(static kind => kind.id == 1)));
        var (blow, wound) = (first.sheet.strengthOn(rat), rat.strengthOn(first.sheet));
        // The sheet read afterwards has to reflect this. With a blow of 100 before, it must now be
        // at least 136, as 85 times 136 is above 115 times 100.
        first.points.abilities[Strength] = 10;
        // Beyond the luckiest and the unluckiest of plain blows.
        Assert.True(85 * first.sheet.strengthOn(rat) > 115 * blow);
        // Clothes of tier 12 must more than halve the wound: from 100 to below 50.
        Assert.True(10 * rat.strengthOn(fighter(1, 12).sheet) < 5 * wound);

        foreach (var kind in world.creatures.monsters.Where(static kind => kind.isPrey))
        {
            // A monster of level 0 meets a fighter of level 1, the lowest there is here.
            var (hero, foe) = (fighter((short)Math.Max((int)kind.level, 1), 0).sheet, Sheet.of(kind));
            // How many plain blows the monster lasts, and below how many of its blows the hero
            // does. The division is in doubles so that a part of a blow isn't cut off.
            Assert.InRange(kind.health / (double)hero.strengthOn(foe), 1, 1000);
            Assert.InRange(hero.health / (double)foe.strengthOn(hero), 5, 150);
        }
    }

    /// <summary>
    /// Made anew at each reading, so no earlier blow or wound can colour the next measure.
    /// </summary>
    private Sheet foe => new Monster(0, Array.Find(server.world.creatures.monsters, static kind => kind.id == Lantern)!, new Spawn(Lantern, [[0, 0]]), new Walk([[0, 0]], 1)).sheet;

    /// <summary>A swordsman in the clothes and with the sword that a level allows.</summary>
    private Character fighter(short level, sbyte tier)
    {
        var who = new Character { name = "", clazz = 0, level = level };
        who.wardrobe.begin(server.world.items);
        foreach (var kind in new sbyte[] { 0, 1, 8 })
        {
            // One more step of the offer opens every ten levels: level 9 asks for 1, level 10 for
            // 2, level 25 for 3, and the last piece offered is worn. The sword stays at tier 0
            // whatever is asked, so a higher tier changes the clothes alone.
            who.wardrobe.wear(server.world.items.pieces.offered(0, [kind], 1 + level / 10).Last() with { tier = kind == 8 ? (sbyte)0 : tier }, kind);
        }

        return who;
    }

    private void enter(int place)
    {
        // Set before the login, because the waits that follow already read it.
        character = server.world.accounts[Account].characters[place];
        enterWorld(Account, place);
    }

    /// <summary>
    /// Takes numbers with a plus sign, such as +12 or +1.5%, and passes over those without one.
    /// </summary>
    [GeneratedRegex(@"\+[\d.]+%?")]
    private static partial Regex number();
}
