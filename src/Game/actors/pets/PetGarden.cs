namespace Vardeen.Actors.Pets;

/// <summary>
/// The pets that the player has left with their keeper stroll about on the map where they are kept. Companions go by the
/// number of their owner, so strollers have numbers below zero.
/// </summary>
internal static class PetGarden
{
    /// <summary>Lets new ones in, and has those that were fetched leave.</summary>
    public static void update()
    {
        if (!GameScreen.isInPetArea)
        {
            return;
        }

        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor is Pet { owner: null } pet && Item.getItemVec(MainObject.CAT_PET, (short)~pet.ID, Item.VecPetContainer) == null)
            {
                pet.isRemove = true;
            }
        }

        foreach (var item in Item.VecPetContainer)
        {
            if (item is PetItem kept && !isHere(kept))
            {
                GameScreen.addPlayer(Pet.createPet(kept.type, ~kept.Id, kept.nFrameImgPet, kept.petImageId));
            }
        }
    }

    /// <summary>One that has grown into another shape comes anew.</summary>
    private static bool isHere(PetItem kept) =>
        MainObject.get_Object(~kept.Id, MainObject.CAT_PET) is Pet { isRemove: false } pet && pet.imageId == kept.petImageId;
}
