/*
 * Reads a clan's card from a message and copies it into a MainClan.
 */
namespace Vardeen.Handlers.Records;

/// <summary>All that a clan's card shows.</summary>
internal sealed record ClanCardRecord(
    int id, short icon, string tag, string name, short level, short progress, short standing, short members, short maxMembers, string leader,
    string slogan, string rules, long coin, int gold, MainThanhTichClan[] achievements)
{
    /// <summary>
    /// Arguments are evaluated from left to right, so their order here is the order in the message.
    /// </summary>
    public static ClanCardRecord read(myReader r) => new(
        r.readInt(), r.readShort(), r.readName(), r.readName(), r.readShort(), r.readShort(), r.readShort(), r.readShort(), r.readShort(), r.readName(),
        r.readChat(), r.readUTF(), r.readLong(), r.readInt(),
        r.readAll(r.readByte(), static r => new MainThanhTichClan(r.readByte(), r.readByte(), r.readUTF())));

    /// <summary>
    /// A clan that is passed in is filled in place and keeps its id, icon and tag; only a new one
    /// takes these from the card.
    /// </summary>
    public MainClan fill(MainClan? known)
    {
        var clan = known ?? new MainClan(id, icon, tag, MainClan.THANH_VIEN_MOI);
        clan.setInfoClan(name, level, progress, standing, members, maxMembers, slogan, rules, leader, coin, gold, achievements);
        return clan;
    }
}
