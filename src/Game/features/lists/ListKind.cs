/*
 * Holds, for each sort of list, the functions and settings by which List_Server shows it, so that
 * the screen itself needs few cases. The screen looks its kind up by number, calls describe for
 * each person when it builds the rows, and calls title and offers when the menu opens. Titles are
 * functions, so their text is read at that moment and not when the table is built.
 */
namespace Vardeen.Features.Lists;

/// <summary>What a sort of list tells of each row, and what can be done with it. A new sort is a line in the table here.</summary>
internal sealed record ListKind(
    Func<string> title, Func<MainObject, (string first, string second)> describe, Func<MainObject, IEnumerable<iCommand>> offers, bool isPaged = false,
    bool isOfClans = false, int rowHeight = 50)
{
    /// <summary>
    /// The initialiser runs once and the entries are shared, so they hold no state of a list on
    /// show. Whatever depends on a person must come through the who that is passed in.
    /// </summary>
    private static readonly Dictionary<int, ListKind> all = new()
    {
        [List_Server.FRIEND] = new(
            static () => T.friend, static who => (who.villager.infoObject, ""),
            static who => [PeopleCommands.talk(who), PeopleCommands.deleteFriend(who), PeopleCommands.reloadFriends(), .. information(who)], isPaged: true),
        [List_Server.LIST_TOP] = new(static () => T.chucnang, static who => (who.villager.infoObject, ListRow.rank(who)), information, isPaged: true),
        [List_Server.LIST_ARCHE] = new(static () => "", static who => (who.villager.infoObject, ""), static _ => [], rowHeight: 70),
        [List_Server.LIST_CLAN] = new(
            static () => T.clan, static who => (who.myClan?.slogan ?? "", ListRow.rank(who)),
            static who => who.myClan is { } clan ? [ClanCommands.show(clan.IdClan), ClanCommands.listMembers(T.xemdanhsach, clan.IdClan)] : [],
            isPaged: true, isOfClans: true),
        [List_Server.LIST_MEM_CLAN] = new(
            static () => T.chucnang, describeMember, static who => List_Server.isSelf(who) ? [] : [.. ClanCommands.manage(who), .. meet(who)]),
        [List_Server.LIST_MEM_OTHER_CLAN] = new(static () => T.chucnang, describeMember, meet),
        [List_Server.LIST_THI_DAU] = new(
            static () => T.chucnang, static who => (who.villager.infoObject, ListRow.rank(who)),
            static who => List_Server.isSelf(who) ? [] : [PeopleCommands.ask(who, Info_Other_Player.THACH_DAU_INFO), PeopleCommands.challenge(who)], isPaged: true),
    };

    /// <summary>
    /// A number without an entry gets the LIST_ARCHE kind: an empty title, no commands and rows 70
    /// high.
    /// </summary>
    public static ListKind of(int kind) => all.GetValueOrDefault(kind) ?? all[List_Server.LIST_ARCHE];

    private static (string, string) describeMember(MainObject who) => (T.level + who.Lv, who.myClan is { } clan ? MainClan.getNameChucVu(clan.chucvu) : "");

    /// <summary>
    /// Only somebody else with typeOnline 1 can be asked; the player's own row and those who are
    /// offline add no command.
    /// </summary>
    private static IEnumerable<iCommand> information(MainObject who) =>
        who.typeOnline == 1 && !List_Server.isSelf(who) ? [PeopleCommands.ask(who, Info_Other_Player.VIEW)] : [];

    private static IEnumerable<iCommand> meet(MainObject who) =>
        who.typeOnline == 1 && !List_Server.isSelf(who) ? [PeopleCommands.ask(who, Info_Other_Player.VIEW), PeopleCommands.talk(who)] : [];
}
