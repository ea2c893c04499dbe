/*
 * Plays the smith's work through the client's GlobalService calls and checks both ends: the
 * server's Character for counts and gold, the client's Item copies for tiers and gems. Tests begin
 * with enterWithMaterials, which fixes the anvil's fate to Success so that no upgrade hangs on
 * chance. A request only sends, so play follows it with a condition that holds once the answer has
 * come in. The slots in TabRebuildItem and the menu in GameCanvas are static, and what one step
 * leaves there is still seen by the next.
 */
using Vardeen.PracticeServer.Forge;
using Vardeen.PracticeServer.Goods;
using Character = Vardeen.PracticeServer.World.Character;

namespace Vardeen.Game.Tests.Practice;

/// <summary>What the smith does with a piece is the same in the game and on the server.</summary>
[Collection("game")]
public sealed class SmithTests : PracticeTests
{
    private const sbyte Equipment = MainObject.CAT_ITEM;
    private const short Ruby = 13, DrillCharm = 22, LuckCharm = 21;
    private const string Account = "bahiepsi";

    /// <summary>
    /// Looked up anew at each use, so it gives whatever character the server's world holds at that
    /// moment.
    /// </summary>
    private Character character => server.world.accounts[Account].characters[0];

    [Fact]
    public void APieceIsUpgradedDrilledInlaidAndGivesItsTierAway()
    {
        enterWithMaterials();
        // Two different pieces are needed, one to lose its tier and one to gain it; with fewer
        // than two in the bag the next line throws.
        var pieces = character.bag.things.Where(static thing => thing.category == Equipment).ToList();
        var (piece, other) = (pieces[0].serial, pieces[1].serial);
        var service = GlobalService.gI();
        upgrade(piece);
        play(() => owned(piece)?.tier == 1);

        // Counted after the upgrade and before the inlay, so that the last check measures the
        // inlay alone.
        var rubies = character.bag.count(Thing.material(Ruby));
        // The hole has to be drilled before the gem goes in. Only the gem is waited for, as it
        // can't show in the piece without the hole.
        service.KhamNgoc(TabRebuildItem.DUC_LO, piece, DrillCharm, -1, -1);
        service.KhamNgoc(TabRebuildItem.KHAM_NGOC, piece, Ruby, -1, -1);
        play(() => owned(piece)?.moreContenGem.elementAt(0)?.idImage == Ruby);
        // An absolute number: it depends on how many charms the bag holds after
        // enterWithMaterials.
        Assert.Equal(29, character.bag.count(Thing.material(DrillCharm)));

        // Order matters: the piece laid in first gives its tier, the second receives it. The
        // transfer itself, type 2, is sent only when the client shows both.
        service.Replace_Item(0, piece);
        service.Replace_Item(0, other);
        play(() => TabRebuildItem.itemFree != null && TabRebuildItem.itemPlus != null);
        service.Replace_Item(2, 0);
        play(() => owned(other)?.tier == 1 && owned(piece)?.tier == 0);

        // A second time there is nothing to upgrade with, and nothing is taken.
        var coins = character.bag.gold;
        // The piece is at tier 0 by now. The coins were read after the first transfer, so its cost
        // doesn't count here, and rubies - 1 stands for the one gem inlaid earlier.
        service.Replace_Item(2, 0);
        service.KhamNgoc(TabRebuildItem.KHAM_NGOC, piece, Ruby, Ruby, -1);
        play(() => GameCanvas.menu2.isShowMenu);
        Assert.Equal(coins, character.bag.gold);
        Assert.Equal(rubies - 1, character.bag.count(Thing.material(Ruby)));
    }

    [Fact]
    public void ACharmLeftWithTheSmithIsNotUsedUpUnseen()
    {
        enterWithMaterials();
        var piece = character.bag.things.First(static thing => thing.category == Equipment).serial;
        var charms = character.bag.count(Thing.material(LuckCharm));
        var service = GlobalService.gI();
        service.Rebuild_Item(0, LuckCharm, MainObject.CAT_MATERIAL);
        // Waits for the server's anvil rather than the client's slot, since the charm must lie
        // there before the talk begins again.
        play(() => server.online[0].visitor!.anvil.charm != null);
        // This is the case under test: the smith's talk begins anew between laying the charm and
        // upgrading. The upgrade must then succeed with the number of charms unchanged.
        server.inTurn(() => new ForgeTalk("Cường hóa", ReadMessenge.REBUILD).begin(server.online[0].visitor!, 0));
        upgrade(piece);
        play(() => owned(piece)?.tier == 1);
        Assert.Equal(charms, character.bag.count(Thing.material(LuckCharm)));
    }

    [Fact]
    public void TheChanceThatIsShownIsThatOfTheNextTry()
    {
        enterWithMaterials();
        var charm = Thing.material(LuckCharm);
        server.inTurn(() =>
        {
            var visitor = server.online[0].visitor!;
            // put takes a difference, and a negative one removes. With 30 charms held it gets 2 -
            // 30 = -28, so exactly 2 remain whatever was there before.
            character.bag.put(visitor.player, charm, 2 - character.bag.count(charm));
            new ForgeTalk("Cường hóa", ReadMessenge.REBUILD).begin(visitor, 0);
        });
        // The client's own count must have come down to 2, because its charm slot is filled from
        // that very item below.
        play(() => GameCanvas.currentScreen == GameCanvas.shopNpc && Item.getItemInventory(MainObject.CAT_MATERIAL, LuckCharm)?.numPotion == 2);
        var piece = character.bag.things.First(static thing => thing.category == Equipment).serial;
        // The client's slot is set by hand; the second request below lays the same charm on the
        // server's anvil, so both sides agree.
        TabRebuildItem.itemDaMayMan = Item.getItemInventory(MainObject.CAT_MATERIAL, LuckCharm);
        GlobalService.gI().Rebuild_Item(0, piece, Equipment);
        GlobalService.gI().Rebuild_Item(0, LuckCharm, MainObject.CAT_MATERIAL);
        // Indexed by the tier before the try. The two charms cover tiers 0 and 1; from tier 2 on
        // the figure is the one without a charm.
        string[] chances = ["100%", "100%", "85%", "80%", "75%"];
        for (var tier = 0; tier < chances.Length; tier++)
        {
            // The next charm is laid out by itself, as long as there is one.
            play(() =>
            {
                // Whatever the smith says is heard out.
                GameCanvas.menu2.doCloseMenu();
                // Reads as isLucky == (tier < 2), since < binds tighter than ==. The effect of the
                // last try must be over, isBeginEff being 0, before slot, charm and chance are
                // compared.
                return TabRebuildItem.isBeginEff == 0 && TabRebuildItem.itemRe?.tier == tier && TabRebuildItem.isLucky == tier < 2
                    && TabRebuildItem.tilemayman == chances[tier];
            });
            TabRebuildItem.order(static () => GlobalService.gI().Rebuild_Item(2, 0, 0));
            // Waits for the effect to start. Without this the next round could take the 0 from
            // before the try for the end of it.
            play(() => TabRebuildItem.isBeginEff != 0);
        }

        // Five tries from tier 0 succeed, even those shown as 75%, because fate is fixed; the
        // first two use up both charms.
        Assert.Equal((0, 5), (character.bag.count(charm), owned(piece)!.tier));
    }

    /// <summary>What becomes of materials needs a place of its own, unless they leave one.</summary>
    [Fact]
    public void NothingIsPaidForWhatHasNoPlace()
    {
        enterWithMaterials();
        var (bag, service) = (character.bag, GlobalService.gI());
        var material = server.world.items.materials.First(static material => material.better != null);
        var (from, better) = (Thing.material(material.id), Thing.material(material.better!.Value));
        // 30 is more than one go uses: as the end of the test shows, 5 make 1 better. The pile
        // therefore keeps its place, and the full bag has none for the result.
        fill(better, from, 30);
        var gold = bag.gold;
        foreach (var work in new Action[]
        {
            () => service.Rebuild_Item(5, from.id, MainObject.CAT_MATERIAL),
            () => craft(from.id),
            () => service.Hop_rac(3),
            () => service.KhamNgoc(TabRebuildItem.GHEP_NGOC, from.id, -1, -1, -1),
        })
        {
            // A menu left from the round before would satisfy the wait below at once, before the
            // new refusal has come.
            GameCanvas.menu2.doCloseMenu();
            work();
            play(static () => GameCanvas.menu2.isShowMenu);
            Assert.Equal((gold, 30, Bag.Places), (bag.gold, bag.count(from), bag.things.Count));
        }

        // Now the whole pile is used: 5 go, 1 better one comes and takes the place they left, so
        // the bag is exactly as full as before.
        fill(better, from, 5);
        service.Rebuild_Item(5, from.id, MainObject.CAT_MATERIAL);
        play(() => bag.count(better) == 1);
        Assert.Equal((0, Bag.Places), (bag.count(from), bag.things.Count));

        void craft(short id)
        {
            service.Hop_rac(0, id, MainObject.CAT_MATERIAL);
            service.Hop_rac(2, id, MainObject.CAT_MATERIAL);
        }

        // Sets up a full bag with count of one material and none of the other. The removal comes
        // first, as it may free a place that the padding then has to fill. A second call finds the
        // bag full already and only changes counts.
        void fill(Thing without, Thing with, int count) => server.inTurn(() =>
        {
            var player = server.online[0];
            bag.put(player, without, -bag.count(without));
            bag.put(player, with, count - bag.count(with));
            while (bag.things.Count < Bag.Places)
            {
                // Putting the same equipment again has to take another place each time, or the
                // loop would not end. The bag must hold at least one piece to begin with.
                bag.put(player, bag.things.First(static thing => thing.category == Equipment));
            }
        });
    }

    private void enterWithMaterials()
    {
        enterWorld(Account);
        // The visitor is taken for granted below, so the player has to be on the map first.
        play(() => server.online[0].isOnMap);
        server.inTurn(() =>
        {
            var visitor = server.online[0].visitor!;
            server.words["ren"](visitor, []);
            // Set after entering, because it belongs to this visitor's anvil; the waits for a
            // higher tier rely on it.
            visitor.anvil.fate = Anvil.Success;
        });
    }

    /// <summary>Puts a piece in, and pays once it is shown.</summary>
    private void upgrade(short piece)
    {
        GlobalService.gI().Rebuild_Item(0, piece, Equipment);
        // Compares the Id, so a piece still lying in the slot from before isn't taken for this
        // one.
        play(() => TabRebuildItem.itemRe?.Id == piece);
        GlobalService.gI().Rebuild_Item(2, 0, 0);
    }

    /// <summary>
    /// Null as long as the client has no such piece, so the conditions use ?. and simply go on
    /// waiting.
    /// </summary>
    private static Item? owned(int piece) => Item.getItemInventory(Equipment, (short)piece);
}
