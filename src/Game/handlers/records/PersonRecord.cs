/*
 * Reads another character in one pass and later puts its looks on an actor. The reader takes the
 * fields in the order of the message and hands clan, fashion and ranks to their own readers.
 * Dressing spreads the worn pieces over arrays indexed by item type for the figure, while glows go
 * to the actor's effects. Name, position, health and ranks stay in the record.
 */
namespace Vardeen.Handlers.Records;

/// <summary>Another character as the server describes it, after its id.</summary>
internal sealed record PersonRecord(
    string name, short x, short y, sbyte clazz, sbyte bot, (sbyte head, sbyte eye, sbyte hair) face, short level, long hp, long maxHp, sbyte pkType,
    short pkPoints, PersonRecord.Worn[] worn, MainClan? clan, (sbyte kind, sbyte image, sbyte frames)? pet, short[] parts, short henshin, sbyte mount,
    bool isFootSnow, sbyte canFocus, sbyte canFire, FashionRecord fashion, RanksRecord ranks)
{
    private const int Sockets = 3;

    /// <summary>A worn part by item type, with the gems in it and the picture of its glow.</summary>
    internal readonly record struct Worn(sbyte type, sbyte part, short[] gems, short glow);

    /// <summary>
    /// Arguments are evaluated from left to right, so their order here is the order of the bytes;
    /// moving one garbles all that follow.
    /// </summary>
    public static PersonRecord read(myReader r) => new(
        r.readName(), r.readShort(), r.readShort(), r.readByte(), r.readByte(), (r.readByte(), r.readByte(), r.readByte()), r.readShort(), r.readLong(),
        r.readLong(), r.readByte(), r.readShort(),
        r.readAll(r.readByte(), static r => new Worn(r.readByte(), r.readByte(), r.readAll(r.readByte(), static r => r.readShort()), r.readShort())),
        ClanRecord.read(r), readPet(r), FashionRecord.readParts(r), r.readShort(), r.readByte(), r.readBoolean(), r.readByte(), r.readByte(),
        FashionRecord.read(r), RanksRecord.read(r, isOwn: false));

    /// <summary>Dresses the character; the glow of three kinds of item shows around it.</summary>
    public void dress(MainObject actor)
    {
        var parts = new sbyte[WornPartsRecord.Types];
        var gems = new short[WornPartsRecord.Types][];
        Array.Fill(parts, (sbyte)-1);
        Array.Fill(gems, []);
        actor.effects.removeAllEffCharWearing();
        foreach (var piece in worn)
        {
            // As an unsigned number -1 becomes 4294967295, so one comparison turns away negative
            // types as well as 18 and above, which the arrays can't hold.
            if ((uint)piece.type >= WornPartsRecord.Types)
            {
                continue;
            }

            parts[piece.type] = piece.part;
            // Of five gems only the first three are kept.
            gems[piece.type] = piece.gems.Length > Sockets ? piece.gems[..Sockets] : piece.gems;
            if (piece.glow != -1)
            {
                actor.effects.addGlint(piece.type, piece.glow);
            }
        }

        actor.figure.setWearingListChar(parts);
        actor.figure.glow.setArrayGemKham(gems);
        actor.figure.idPartFashion = this.parts;
        actor.figure.idImageHenshin = henshin;
        actor.figure.isFootSnow = isFootSnow;
        fashion.apply(actor.figure);
    }

    private static (sbyte kind, sbyte image, sbyte frames)? readPet(myReader r)
    {
        var kind = r.readByte();
        // A negative kind means no pet, and then neither the image nor the frames are read.
        return kind < 0 ? null : (kind, r.readByte(), r.readByte());
    }
}
