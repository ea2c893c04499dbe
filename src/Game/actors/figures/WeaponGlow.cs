namespace Vardeen.Actors.Figures;

/// <summary>The glow of the gems in a weapon: its three sockets shine in turn.</summary>
public sealed class WeaponGlow(MainObject actor)
{
    private const int Sockets = 3, GlowFrames = 5, StepsOfGlow = 8;

    // Places of the glow by colour and facing.
    private static readonly sbyte[][] eff_dx = [[-2, 4, 2, -10], [-2, 4, 2, -10]], eff_dy = [[6, 5, 5, 2], [6, 5, 5, 2]];
    private static readonly sbyte[] transEff = [2, 0, 2, 2];

    /// <summary>Gems in the worn items, by item type.</summary>
    public short[][] arrayGemKham = [];

    /// <summary>Colour of each socket of the weapon; -1 for none.</summary>
    public sbyte[] slotGem = [-1, -1, -1];

    private FrameImage? weaponEff;
    private int timeEff, fweapon, dxEff, dyEff;

    public void setArrayGemKham(short[][] array)
    {
        arrayGemKham = array;
        var weapon = ClassDefinitions.WeaponItemType(actor.clazz);
        setGems(weapon >= 0 && weapon < array.Length ? array[weapon] : []);
    }

    /// <summary>Takes the gems in the weapon's sockets, -1 for none.</summary>
    public void setGems(short[] gems) => slotGem = Array.ConvertAll(gems, static gem => gem switch
    {
        >= 23 and <= 27 => (sbyte)0,
        >= 28 and <= 32 => (sbyte)1,
        _ => (sbyte)-1,
    });

    public void updateEffectWeapon()
    {
        if (GameCanvas.gameTick % 2 == 0)
        {
            fweapon = (fweapon + 1) % GlowFrames;
        }

        timeEff = (timeEff + 1) % (2 * Sockets * StepsOfGlow);
        int phase = timeEff / StepsOfGlow, socket = phase / 2;
        var color = phase % 2 == 0 && socket < slotGem.Length ? slotGem[socket] : -1;
        if (color < 0 || color >= MainObject.weaponEff_Gem.Length)
        {
            weaponEff = null;
            fweapon = 0;
            return;
        }

        weaponEff = MainObject.weaponEff_Gem[color];
        dxEff = eff_dx[color][actor.Direction];
        dyEff = eff_dy[color][actor.Direction] + (actor.frame == 1 ? 1 : 0);
    }

    public void paintEffectWeapon(mGraphics g) =>
        weaponEff?.drawFrameEffectSkill(fweapon, actor.x + dxEff, actor.figureY() + dyEff, transEff[actor.Direction], mGraphics.BOTTOM | mGraphics.HCENTER, g);
}
