namespace Vardeen.Items;

public partial class PetItem : Item
{
    public short experience;
    public int age;
    public short growpoint, maxgrow, maxtiemnang;
    public MainInfoItem? petAttack;

    /// <summary>Strength, agility, health and spirit.</summary>
    public short[] mvaluetiemnang = new short[4];

    public void paintShowPet(mGraphics g, int x, int y, int w, int lech, int numlech, int animIdx)
    {
    }
}
