/*
 * Reads one villager, taking the fields in the order of the constructor's parameters.
 */
namespace Vardeen.Handlers.Records;

/// <summary>A villager of a map's list.</summary>
internal sealed record VillagerRecord(
    string name, string talkName, sbyte id, sbyte image, short x, short y, sbyte blockWidth, sbyte blockHeight, sbyte frames,
    int avatar, string information, sbyte isPerson, bool isLifeShown)
{
    private const int FirstBigAvatar = 500;

    /// <summary>
    /// An avatar byte of 3 becomes 503. The last byte shows the life only when it is exactly 1.
    /// </summary>
    public static VillagerRecord read(myReader r) => new(
        r.readName(), r.readName(), r.readByte(), r.readByte(), r.readShort(), r.readShort(), r.readByte(), r.readByte(), r.readByte(),
        r.readByte() + FirstBigAvatar, r.readUTF(), r.readByte(), r.readByte() == 1);
}
