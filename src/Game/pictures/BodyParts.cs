namespace Vardeen.Pictures;

/// <summary>Body parts of characters, kept by type and id.</summary>
public static class BodyParts
{
    public const sbyte LEG = 0, BODY = 1, HEAD = 2, HAT = 3, EYE = 4, HAIR = 5, WING = 6;

    private static readonly CharPartInfo?[,] charPartInfo = new CharPartInfo?[7, 256];

    public static void initStatics()
    {
        Array.Clear(charPartInfo);
    }

    /// <summary>Has a part that the server has renewed taken again at its next paint.</summary>
    public static void forget(sbyte type, short id)
    {
        if (type is >= LEG and <= WING && id is >= 0 and < 256)
        {
            charPartInfo[type, id] = null;
        }
    }

    extension(CRes)
    {
        /// <summary>The pictures of a part; a part that draws nothing for an id that no picture can have.</summary>
        public static CharPartInfo getCharPartInfo(int type, int id)
        {
            id = type switch
            {
                HAT => ClassDefinitions.NativeHatPart(id),
                HAIR => ClassDefinitions.NativeHairPart(id),
                _ => id,
            };
            return type is >= LEG and <= WING && id is >= 0 and < 256
                ? charPartInfo[type, id] ??= new CharPartInfo((sbyte)type, (short)id)
                : CharPartInfo.none;
        }

        /// <summary>Drops the parts that nobody has worn for a while.</summary>
        public static void setRemoveCharPartInfo()
        {
            for (var type = LEG; type <= WING; type++)
            {
                for (var id = 0; id < 256; id++)
                {
                    if (charPartInfo[type, id] is { } part && CachedPicture.isIdle(part.timeRemove))
                    {
                        charPartInfo[type, id] = null;
                    }
                }
            }
        }
    }
}
