/*
 * Tells carts apart by their catalogue numbers, which decide whether the Escorted base treats them
 * as heavy and which of two groups they belong to. Of the eight numbers only 127 and 128 aren't
 * heavy.
 */
namespace Vardeen.Actors.Monsters;

/// <summary>An escort cart: a beast of burden with its load.</summary>
public sealed class Monstervantieu(int ID, CatalogyMonster entry, int x, int y)
    : Escorted(ID, entry, x, y, isHeavy: entry.id is >= ID_TEMPLATE_LAC_DA_TRANG and <= ID_TEMPLATE_BO_DEN or ID_TEMPLATE_VOI_TRANG or ID_TEMPLATE_VOI_DEN)
{
    /// <summary>
    /// The last pair runs the other way round: TRANG has the higher number, 177, and DEN the lower,
    /// 176.
    /// </summary>
    public const int ID_TEMPLATE_LUA_TRANG = 127, ID_TEMPLATE_LUA_DEN = 128, ID_TEMPLATE_LAC_DA_TRANG = 129, ID_TEMPLATE_LAC_DA_DEN = 130;
    public const int ID_TEMPLATE_BO_TRANG = 131, ID_TEMPLATE_BO_DEN = 132, ID_TEMPLATE_VOI_TRANG = 177, ID_TEMPLATE_VOI_DEN = 176;

    protected override int xwater => -2;

    protected override int labelRise => 8;

    protected override string labelText => nameowner;

    public override string getnameOwner() => nameowner;

    public override bool isMonstervantieu() => true;

    /// <summary>
    /// Shares no number with isMonsterVantieuDen, and a number outside the eight fails both.
    /// </summary>
    public override bool isMonsterVantieuTrang() =>
        catalogyMonster is ID_TEMPLATE_LUA_TRANG or ID_TEMPLATE_LAC_DA_TRANG or ID_TEMPLATE_BO_TRANG or ID_TEMPLATE_VOI_TRANG;

    public override bool isMonsterVantieuDen() =>
        catalogyMonster is ID_TEMPLATE_LUA_DEN or ID_TEMPLATE_LAC_DA_DEN or ID_TEMPLATE_BO_DEN or ID_TEMPLATE_VOI_DEN;

    public override void update()
    {
        base.update();

        // Its effects play at double speed.
        ownEffects?.updateDataEffect();
    }

    public override void paint(mGraphics g)
    {
        // The order makes the layers: these effects lie beneath the cart, those painted after the
        // base call lie over it.
        ownEffects?.paintDataEff_Top(g, x, y);
        base.paint(g);
        ownEffects?.paintDataEff_Bot(g, x, y);
    }
}
