/*
 * Fills MainObject.imgWeapone and the streak table from the package or from downloaded parts. A
 * lookup through loadImgWeaPone never loads by itself: it returns the slot and, if that is empty,
 * leaves a request in load. LoadData.run later hands the request to getImgWeaPone, which fills the
 * slot for a following paint. When the server sends a newer weapon, forget empties its slots and
 * the same path starts again.
 */
namespace Vardeen.Pictures;

/// <summary>Weapons in the hands of characters, and the streaks that swinging them leaves.</summary>
public static class HandWeapons
{
    /// <summary>Swing streaks by class; only the entries [class, 0, 0] are in use.</summary>
    public static readonly WPSplashInfo?[,,] wpSplashInfos = new WPSplashInfo?[6, 5, 3];

    /// <summary>
    /// Holds a single request; others are ignored until run has taken it, and have to be made again
    /// by a later paint.
    /// </summary>
    public static readonly LoadData load = new();

    public static void initStatics()
    {
        Array.Clear(wpSplashInfos);
        Array.Clear(MainObject.imgWeapone);
        // A request still waiting would otherwise fill a slot of the table just cleared.
        load.clear();
    }

    /// <summary>Has a weapon that the server has renewed taken again at its next paint.</summary>
    public static void forget(sbyte type, short id)
    {
        // MainImageDataPartChar.receive calls this for body parts too. Kind 52 gives class 2,
        // while kind 3 gives -47, which turns into a huge number as uint and fails the range
        // check.
        var (weapons, clazz) = (MainObject.imgWeapone, type - MainImageDataPartChar.FIRST_WEAPON_KIND);
        if ((uint)clazz < (uint)weapons.GetLength(0) && (uint)id < (uint)weapons.GetLength(1))
        {
            for (var i = 0; i < weapons.GetLength(2); i++)
            {
                weapons[clazz, id, i] = null;
            }
        }
    }

    extension(CRes)
    {
        /// <summary>The weapon <paramref name="j"/> of class <paramref name="i"/>; null while it is still to come.</summary>
        public static WeaponInfo? loadImgWeaPone(int i, int j, int index)
        {
            var weapons = MainObject.imgWeapone;
            if ((uint)i >= (uint)weapons.GetLength(0) || (uint)j >= (uint)weapons.GetLength(1) || (uint)index >= (uint)weapons.GetLength(2))
            {
                return null;
            }

            // A weapon asked for less than 15 seconds ago is skipped, so that it doesn't occupy
            // the only place in load while others could be loaded.
            if (weapons[i, j, index] == null && !MainImageDataPartChar.isAwaited(weaponKind(i), (short)j))
            {
                load.loadImgWeaPone(i, j, index);
            }

            return weapons[i, j, index];
        }

        /// <summary>Fills the slot of a weapon, if its picture is in the package, in an earlier download or just received.</summary>
        public static void getImgWeaPone(int claz, int i, int j)
        {
            if (claz is ClassDefinitions.HOA_SU or ClassDefinitions.THUONG_SI)
            {
                var path = FilePack.weapon + ClassDefinitions.WeaponFolder(claz) + i;
                // Picture and frame data are only usable together; if either is missing, the
                // downloaded part is tried instead.
                if (mImage.createImage(path + ".img") is { } strip && mImage.openFile(path + "_data") is { } file)
                {
                    MainObject.imgWeapone[claz, i, j] = read(strip, file);
                    return;
                }
            }

            // take hands a part out once and forgets it, so from here on the slot is what keeps
            // the weapon. On null the slot stays empty and a later paint asks again.
            if (MainImageDataPartChar.take(weaponKind(claz), (short)i) is { img: { } picture } part)
            {
                MainObject.imgWeapone[claz, i, j] = read(picture, new DataInputStream(part.isData));
            }
        }

        public static WPSplashInfo GetWPSplashInfo(int claz, int i, int j)
        {
            // The folder follows the visual base class, but the result is stored under claz
            // itself.
            var path = FilePack.wps + ClassDefinitions.WeaponFolder(ClassDefinitions.VisualBaseClass(claz)) + i;
            var info = new WPSplashInfo { image = mImage.createImage(path + ".img") };
            if (mImage.openFile(path + "_data") is { } data)
            {
                for (var dir = 0; dir < 4; dir++)
                {
                    for (var frame = 0; frame < 8; frame++)
                    {
                        // Six bytes a frame in this fixed order, 4 * 8 * 6 = 192 in all.
                        // Signedness matters: a byte of 200 reads as 200 in P0_X but as -56 in
                        // PF_X.
                        info.P0_X[dir][frame] = data.readUnsignedByte();
                        info.P0_Y[dir][frame] = data.readUnsignedByte();
                        info.PF_X[dir][frame] = data.readByte();
                        info.PF_Y[dir][frame] = data.readByte();
                        info.PF_W[dir][frame] = data.readUnsignedByte();
                        info.PF_H[dir][frame] = data.readUnsignedByte();
                    }
                }
            }

            return wpSplashInfos[claz, i, j] = info;
        }
    }

    /// <summary>
    /// Each direction has its points first and then its two region bytes, so the lengths of the
    /// mPos arrays decide how many bytes are consumed and must match the data.
    /// </summary>
    private static WeaponInfo read(mImage strip, DataInputStream data)
    {
        var weapon = new WeaponInfo { img = strip, himg = strip.image!.getHeight() };
        for (var dir = 0; dir < 4; dir++)
        {
            foreach (var point in weapon.mPos[dir])
            {
                point[0] = data.readByte();
                point[1] = data.readByte();
            }

            weapon.mRegion[dir][0] = data.readByte();
            weapon.mRegion[dir][1] = data.readByte();
        }

        return weapon;
    }

    /// <summary>
    /// The inverse of the subtraction in forget: class 2 becomes kind 52.
    /// </summary>
    private static sbyte weaponKind(int claz) => (sbyte)(MainImageDataPartChar.FIRST_WEAPON_KIND + claz);
}
