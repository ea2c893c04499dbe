/*
 * Takes a clan through one life: founding, joining, giving, promotion and leaving. The game plays
 * the founder, while a second player on a bare connection joins and leaves by ask. Each step
 * builds on the one before, and play waits until the server's clan or the game's screen shows the
 * result.
 */
using Vardeen.PracticeServer.Clans;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>A clan from its founding to its end, by the game and a member elsewhere.</summary>
[Collection("game")]
public sealed class ClanTests : PracticeTests
{
    private const string Founder = "thachlong";

    [Fact]
    public async Task AClanIsFoundedJoinedFedAndLeft()
    {
        // The second character has no clan yet.
        var characters = server.world.accounts["bahiepsi"].characters;
        // Without the first character the second moves to index 0, which is the one entered below.
        characters.RemoveAt(0);
        using var guest = await WirePlayer.enter(server, "luyentap");
        enterWorld("bahiepsi");
        play(() => server.visitorNamed(Founder) != null);
        var founder = characters[0];

        // This founding is turned down: it brings a dialog and no clan.
        server.inTurn(() => ClanFeature.found(server.visitorNamed(Founder)!, 2, "Hội Sen Hồng", "moi"));
        play(() => GameCanvas.currentDialog != null);
        Assert.Null(GameScreen.player.myClan);
        GameCanvas.end_Dialog();
        server.inTurn(() => ClanFeature.found(server.visitorNamed(Founder)!, 2, "Trăng Sao", "sao", 30));
        play(() => GameCanvas.clan != null && GameCanvas.currentScreen == GameCanvas.clan);
        var clan = server.world.society.clanOf(founder)!;
        // The short name comes back in capitals, "sao" as "SAO".
        Assert.Equal(("SAO", MainClan.THU_LINH, clan.id, 50), (GameScreen.player.myClan!.shortName, GameScreen.player.myClan.chucvu, GameScreen.player.myClan.IdClan, founder.bag.gems));

        var (purse, funds) = (founder.bag.gold, clan.gold);
        GlobalService.gI().gop_Xu_Luong_Clan(MainClan.GOP_XU, 700);
        // More than the purse holds is refused whole, so of the two gifts only the 700 may move.
        GlobalService.gI().gop_Xu_Luong_Clan(MainClan.GOP_XU, int.MaxValue);
        play(() => GameScreen.player.myClan.coin == funds + 700 && GameScreen.player.coin == purse - 700);
        Assert.Equal((purse - 700, funds + 700), (founder.bag.gold, clan.gold));

        ask(guest, MainClan.OK_INVITE_CLAN, Founder);
        play(() => clan.members.Count == 2);
        var member = clan.members[1];
        // A newcomer can't send the founder away.
        ask(guest, MainClan.REMOVE_MEM, Founder);
        // That this rank can still be given shows that the founder was not sent away by the
        // request before.
        GlobalService.gI().PhongCap_Clan(MainClan.PHONG_CAP, MainClan.PHO_CHI_HUY, member.name);
        play(() => member.clan!.rank == MainClan.PHO_CHI_HUY);
        GlobalService.gI().ChucNang_Clan(MainClan.MEMBER_LIST, clan.id);
        play(() => GameCanvas.currentScreen == List_Server.gI());
        Assert.Equal((2, List_Server.LIST_MEM_CLAN), (List_Server.gI().vecListServer.size(), List_Server.gI().typeList));
        // The guest names itself, which is how a member leaves.
        ask(guest, MainClan.REMOVE_MEM, member.name);
        // The open list keeps its row and marks it as left, while the server's clan is down to one
        // member.
        play(() => List_Server.gI().vecListServer.elementAt(1)!.myClan!.chucvu == MainClan.DA_ROI_CLAN);
        Assert.Equal((1, null), (clan.members.Count, member.clan));
    }

    /// <summary>
    /// Only sends, so callers have to wait for the effect themselves.
    /// </summary>
    private static void ask(WirePlayer player, sbyte type, string name) => player.send(CLAN, w =>
    {
        w.writeByte(type);
        w.writeUTF(name);
    });
}
