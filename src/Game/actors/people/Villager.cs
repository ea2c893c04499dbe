namespace Vardeen.Actors.People;

/// <summary>What a person of the server shows and says, whatever body it has.</summary>
public sealed class Villager
{
    /// <summary>Frame of the quest mark over its head.</summary>
    public int typeNPC;

    /// <summary>Picture of somebody without a body, -1 for none, and the frames it has.</summary>
    public int imageId;
    public sbyte numFrame;
    public int IdBigAvatar;

    /// <summary>Caption of the talk, and what it says for a beginning.</summary>
    public string nameGiaotiep = T.giaotiep, infoObject = "";

    /// <summary>Unless 0, a talk begins with a menu.</summary>
    public sbyte isPerson;
}
