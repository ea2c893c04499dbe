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

        var pet = PetRecord.readWorn(r, slot);
        if (isTimed && PeriodRecord.read(r) is var (minutes, since))
        {
            pet.setTimeUser(minutes, since);
        }

        return new WornPetRecord(pet, (sbyte)pet.type);
    }
}
