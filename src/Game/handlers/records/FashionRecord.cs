/*
 * Reads fashion effects in two forms: readParts gives a bare array by slot, while read gives a
 * record whose values apply copies to a Figure.
 */
namespace Vardeen.Handlers.Records;

/// <summary>The effects that a character wears as fashion.</summary>
internal sealed record FashionRecord(short mask, bool isMaskInFront, short cloak, short weapon, short horse, short hair, short wings, short namePlate,
    short body, short legs, short costume)
{
    private const int Slots = 7;

    /// <summary>Reads fashion parts by slot; a short list is filled up with none.</summary>
    public static short[] readParts(myReader r)
    {
        var parts = r.readAll(r.readByte(), static r => r.readShort());
        // Three parts are followed by four times -1, which makes seven. A list of seven or more
        // gets nothing added and isn't shortened.
        return [.. parts, .. Enumerable.Repeat((short)-1, Math.Max(0, Slots - parts.Length))];
    }

    /// <summary>
    /// The reads run in the order of the record's parameters, so moving a parameter would give its
    /// value to another effect.
    /// </summary>
    public static FashionRecord read(myReader r) => new(r.readShort(), r.readByte() == 1, r.readShort(), r.readShort(), r.readShort(), r.readShort(),
        r.readShort(), r.readShort(), r.readShort(), r.readShort(), r.readShort());

    public void apply(Figure figure)
    {
        figure.idMatna = mask;
        figure.paintMatnaTruocNon = isMaskInFront;
        figure.idPhiPhong = cloak;
        figure.idWeaPon = weapon;
        figure.idHorse = horse;
        figure.idHair = hair;
        figure.idWing = wings;
        figure.idName = namePlate;
        figure.idBody = body;
        figure.idLeg = legs;
        figure.idBienhinh = costume;
    }
}
