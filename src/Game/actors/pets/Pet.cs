namespace Vardeen.Actors.Pets;

/// <summary>A pet on the map. None appears yet.</summary>
public class Pet : MainObject
{
    public const int TYPE_PET_OWL = 0, TYPE_PET_BAT = 1, TYPE_WALK = 2, TYPE_PET_EAGLE = 3, TYPE_PET_MONKEY = 4;

    public const sbyte ATTACK = 2;

    public sbyte state;

    public static readonly mHashTable<int, MainImage> HashImagePet = new();

    /// <summary>Animations of the pets that the server describes, by picture.</summary>
    public static readonly mHashTable<int, DataEffect> PET_DATA = new();

    /// <summary>How each kind of pet moves, which the server may replace.</summary>
    public static readonly sbyte[] usualMoves = [2, 1, 0, 2, 0, 1];
    public static sbyte[] mTypemove = usualMoves;

    public static void initKinds()
    {
        PET_DATA.clear();
        mTypemove = usualMoves;
    }

    public static Pet? createPet(MainObject owner, int type, sbyte nFrame, sbyte imageId) => null;

    /// <summary>Frames of a kind of pet by animation and facing.</summary>
    public static sbyte[][][] framesOf(int type) => [];

    public void clearWayPoints()
    {
    }
}
