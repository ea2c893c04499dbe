namespace Vardeen.Actors.People;

/// <summary>A person or decoration of the map, shown by a strip of frames.</summary>
public class NPC : MainObject
{
    public short idImage = -1;

    public NPC(string name, string namegt, sbyte IDItem, sbyte IDImage, short x, short y, sbyte wBlock, sbyte hBlock, sbyte nFrame)
        : base(IDItem, CAT_NPC, name, x, y)
    {
        villager.nameGiaotiep = namegt;
        idImage = IDImage;
        villager.imageId = IDImage;
        villager.numFrame = Math.Max(nFrame, (sbyte)1);
        hp = maxHp = 100;
    }

    public override bool isNPC() => true;
}
