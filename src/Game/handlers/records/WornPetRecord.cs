using System.Globalization;

namespace Vardeen.Handlers.Records;

/// <summary>The pet in a character's equipment. Its kind is what the figure wears in the pet's slot.</summary>
internal sealed record WornPetRecord(PetItem item, sbyte kind)
{
    public static WornPetRecord? read(myReader r, bool isTimed = true)
    {
        var slot = r.readByte();
        if (slot < 0)
        {
            return null;
        }

        var name = r.readUTF();
        var clazz = r.readByte();
        short level = r.readShort(), experience = r.readShort();
        sbyte icon = r.readByte(), image = r.readByte(), frames = r.readByte(), color = r.readByte();
        var age = r.readInt();
        short growth = r.readShort(), maxGrowth = r.readShort();
        short strength = r.readShort(), agility = r.readShort(), health = r.readShort(), spirit = r.readShort(), most = r.readShort();
        var attributes = AttributeRecord.readAllOfPet(r);
        var pet = new PetItem(slot, name, icon, color, clazz, MainObject.CAT_PET, attributes, MainTemplateItem.TYPE_PET, level, icon, frames, image);
        pet.setInfoPet(age, growth, strength, agility, health, spirit, maxGrowth, most, experience);
        if (isTimed && r.readByte() == 1)
        {
            var minutes = r.readInt();
            pet.setTimeUser(minutes, long.TryParse(r.readUTF(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var since) ? since : 0);
        }

        return new WornPetRecord(pet, icon);
    }
}
