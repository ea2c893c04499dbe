/*
 * Builds a pet from the message, whether it lies in a list or is worn; both ways share one reader
 * and differ only in where the id comes from.
 */
namespace Vardeen.Handlers.Records;

/// <summary>A pet, wherever it is.</summary>
internal static class PetRecord
{
    public static PetItem read(myReader r) => read(r, slot: null);

    /// <summary>One that is worn goes by its slot, and isn't told an id.</summary>
    public static PetItem readWorn(myReader r, sbyte slot) => read(r, slot);

    private static PetItem read(myReader r, sbyte? slot)
    {
        var name = r.readName();
        var clazz = r.readByte();
        // With a slot given, the right side isn't evaluated, so no short is taken from the
        // message.
        var id = slot ?? r.readShort();
        short level = r.readShort(), experience = r.readShort();
        sbyte icon = r.readByte(), image = r.readByte(), frames = r.readByte(), color = r.readByte();
        var age = r.readInt();
        short growth = r.readShort(), maxGrowth = r.readShort();
        short strength = r.readShort(), agility = r.readShort(), health = r.readShort(), spirit = r.readShort(), most = r.readShort();
        var attributes = AttributeRecord.readAllOfPet(r);
        var pet = new PetItem(id, name, icon, color, clazz, MainObject.CAT_PET, attributes, MainTemplateItem.TYPE_PET, level, icon, frames, image);
        // The arguments don't follow the order of reading: maxGrowth is read right after growth
        // but passed behind the four abilities.
        pet.setInfoPet(age, growth, strength, agility, health, spirit, maxGrowth, most, experience);
        return pet;
    }
}
