namespace Vardeen.Handlers.Records;

/// <summary>A pet in the bag or at its keeper's.</summary>
internal static class PetRecord
{
    public static PetItem read(myReader r)
    {
        var name = r.readUTF();
        var clazz = r.readByte();
        short id = r.readShort(), level = r.readShort(), experience = r.readShort();
        sbyte icon = r.readByte(), image = r.readByte(), frames = r.readByte(), color = r.readByte();
        var age = r.readInt();
        short growth = r.readShort(), maxGrowth = r.readShort();
        short strength = r.readShort(), agility = r.readShort(), health = r.readShort(), spirit = r.readShort(), most = r.readShort();
        var attributes = AttributeRecord.readAllOfPet(r);
        var pet = new PetItem(id, name, icon, color, clazz, MainObject.CAT_PET, attributes, MainTemplateItem.TYPE_PET, level, icon, frames, image);
        pet.setInfoPet(age, growth, strength, agility, health, spirit, maxGrowth, most, experience);
        return pet;
    }
}
