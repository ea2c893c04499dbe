/*
 * Builds a stall keeper from the message, the initializer's lines running in the order of the
 * bytes.
 */
namespace Vardeen.Handlers.Records;

internal static class StallKeeperRecord
{
    /// <summary>
    /// The image's length is an unsigned short, that of the frames an unsigned byte; null data
    /// becomes an empty array.
    /// </summary>
    public static StallKeeper read(myReader r) => new()
    {
        x = r.readShort(),
        y = r.readShort(),
        xBlock = r.readShort(),
        yBlock = r.readShort(),
        wBlock = r.readByte(),
        hBlock = r.readByte(),
        dx = r.readByte(),
        dy = r.readByte(),
        nFrame = r.readByte(),
        nameGiaoTiep = r.readName(),
        name = r.readName(),
        idNPC = r.readByte(),
        wearing = r.readAll(r.readUnsignedByte(), static r => (sbyte)r.readShort()),
        ImageData = r.readBytes(r.readUnsignedShort()) ?? [],
        frameArray = r.readBytes(r.readUnsignedByte()) ?? [],
    };
}
