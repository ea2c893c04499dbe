/*
 * Builds a MainObject for each person in a list, with looks, level, clothes and clan; both public
 * methods go through the private read.
 */
namespace Vardeen.Handlers.Records;

/// <summary>Somebody in a list of people: a friend, or with a line about them in any other.</summary>
internal static class FriendRecord
{
    public static MainObject read(myReader r)
    {
        // The level is known only after reading, so its text replaces the empty line afterwards.
        var friend = read(r, hasLine: false);
        friend.villager.infoObject = T.level + friend.Lv;
        return friend;
    }

    public static MainObject readListed(myReader r) => read(r, hasLine: true);

    private static MainObject read(myReader r, bool hasLine)
    {
        var friend = new MainObject(0, MainObject.CAT_PLAYER, r.readName(), 0, 0);
        friend.figure.setInfo(r.readByte(), r.readByte(), r.readByte());
        friend.Lv = r.readShort();
        friend.figure.setWearingListChar(WornPartsRecord.readPartFirst(r));
        friend.typeOnline = r.readByte();
        // The line stands before the clan, so a wrong hasLine would shift the clan's reads.
        friend.villager.infoObject = hasLine ? r.readChat() : "";
        friend.myClan = ClanRecord.readWithoutId(r);
        return friend;
    }
}
