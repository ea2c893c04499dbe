namespace Vardeen.Pictures;

/// <summary>
/// A downloaded body part or weapon: its atlas and the frame data that cuts it. Kinds 0 to 6 are body parts, 50 to 55
/// the weapons of the classes. One without picture is awaited.
/// </summary>
public sealed class MainImageDataPartChar(sbyte type, short id)
{
    public const int FIRST_WEAPON_KIND = 50;
    private const long AskAgain = 15_000;

    public readonly sbyte type = type;
    public readonly short id = id;

    public mImage? img;
    public sbyte[] isData = [];
    private sbyte[] isDataImg = [];
    private long timeImageNull = -AskAgain;

    private static readonly mHashTable<int, MainImageDataPartChar> loaded = new();

    public static string recordName(sbyte type, short id) => RecordNames.CharacterPart + type + "_" + id;

    /// <summary>Whether asking for the part now would be in vain.</summary>
    public static bool isAwaited(sbyte type, short id) =>
        loaded.get(key(type, id)) is { img: null } part && GameCanvas.timeNow - part.timeImageNull < AskAgain;

    /// <summary>
    /// Hands out a part once, when its picture is there. Until then reads its record or asks the server,
    /// and does so again every 15 seconds.
    /// </summary>
    public static MainImageDataPartChar? take(sbyte type, short id)
    {
        if (isAwaited(type, id))
        {
            return null;
        }

        var part = loaded.get(key(type, id));
        if (part?.img == null)
        {
            part = SaveImageRMS.findPart(type, id) ?? readRecord(type, id);
        }

        if (part != null)
        {
            loaded.remove(key(type, id));
            return part;
        }

        loaded.put(key(type, id), new MainImageDataPartChar(type, id) { timeImageNull = GameCanvas.timeNow });
        GlobalService.gI().load_image_data_part_char(type, id);
        return null;
    }

    /// <summary>What the kept record of a part says of its age; null without a record.</summary>
    public static short? getVersion(sbyte type, short id) =>
        CRes.loadRMS(recordName(type, id)) is { } record ? new DataInputStream(record).readShort() : null;

    /// <summary>Takes a part that the server sent, and keeps it for the next run. Null when its picture can't be decoded.</summary>
    public static mImage? receive(sbyte type, short id, sbyte[] picture, sbyte[] data)
    {
        var part = decode(type, id, picture, data);
        if (part == null)
        {
            return null;
        }

        // An update brings hundreds that nobody wears yet; their records will do.
        if (loaded.containsKey(key(type, id)))
        {
            loaded.put(key(type, id), part);
        }

        SaveImageRMS.vecSaveCharPart.addElement(part);
        BodyParts.forget(type, id);
        HandWeapons.forget(type, id);
        return part.img;
    }

    /// <summary>The record: version, picture length and picture, data length and data.</summary>
    public sbyte[] getSaveData()
    {
        var record = new DataOutputStream();
        record.writeShort(isDataImg.Length);
        record.writeInt(isDataImg.Length);
        record.write(isDataImg);
        record.writeShort(isData.Length);
        record.write(isData);
        return record.toByteArray()!;
    }

    public static void initStatics() => loaded.clear();

    private static MainImageDataPartChar? readRecord(sbyte type, short id)
    {
        if (CRes.loadRMS(recordName(type, id)) is not { } bytes)
        {
            return null;
        }

        var record = new DataInputStream(bytes);
        record.readShort();
        return record.readBytes(record.readInt()) is { } picture && record.readBytes(record.readShort()) is { } data
            ? decode(type, id, picture, data)
            : null;
    }

    private static MainImageDataPartChar? decode(sbyte type, short id, sbyte[] picture, sbyte[] data) =>
        mImage.createImage(picture) is { } img
            ? new MainImageDataPartChar(type, id) { img = img, isData = data, isDataImg = picture }
            : null;

    private static int key(sbyte type, short id) => type << 16 | (ushort)id;
}
