namespace Vardeen.Features.Clans;

/// <summary>What a player can ask of a clan or of its members.</summary>
internal static class ClanCommands
{
    private const int MayPromote = 124, MayExpel = 125, LeadersChoices = 3;

    public static iCommand show(int clan) => new(T.info, () =>
    {
        GlobalService.gI().ChucNang_Clan(MainClan.CLAN_DETAIL, clan);
        wait();
    });

    /// <summary>Shows the clan that the player belongs to, if there is one.</summary>
    public static iCommand? own() => GameScreen.player?.myClan is { isRemove: false } clan ? show(clan.IdClan) : null;

    public static iCommand listMembers(string caption, int clan) => new(caption, () =>
    {
        GlobalService.gI().ChucNang_Clan(MainClan.MEMBER_LIST, clan);
        wait();
    });

    /// <summary>What a member has given to the clan.</summary>
    public static iCommand contribution(string caption, string member) => new(caption, () =>
    {
        GlobalService.gI().info_Mem_Clan(MainClan.MEMBER_DETAIL, member);
        wait();
    });

    /// <summary>What the player's rank allows with another member.</summary>
    public static IEnumerable<iCommand> manage(MainObject member)
    {
        if (GameScreen.player.myClan is not { } clan)
        {
            yield break;
        }

        if (clan.chucvu > MayPromote)
        {
            yield return new iCommand(T.phonghacap, () => chooseRank(member.name, clan.chucvu));
        }

        if (clan.chucvu > MayExpel)
        {
            yield return new iCommand(T.moiroiclan, () => GlobalService.gI().Delete_Mem_Clan(MainClan.REMOVE_MEM, member.name));
        }

        yield return contribution(T.donggopclan, member.name);
    }

    // A member can be raised to the ranks below the player's own; the deputy's is the leader's to give.
    private static void chooseRank(string member, int own)
    {
        var ranks = new mVector<iCommand>("ClanCommands ranks");
        for (var i = 1; i <= 5; i++)
        {
            var rank = MainClan.THU_LINH - i;
            if (own > rank && (i >= LeadersChoices || own > MayExpel))
            {
                ranks.addElement(new iCommand(T.mChucVuClan[i], () =>
                {
                    GlobalService.gI().PhongCap_Clan(MainClan.PHONG_CAP, rank, member);
                    GameCanvas.startWaitFor(Cmd_Message.CLAN);
                }));
            }
        }

        GameCanvas.menu2.startAt(ranks, 2, member, false, null);
    }

    private static void wait() => GameCanvas.start_Wait_Dialog(T.danglaydulieu, new iCommand(T.close, GameCanvas.end_Dialog));
}
