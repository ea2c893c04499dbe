/*
 * Turns an actor's VIP level, realm numbers, arena place and worn title into texts, fonts and
 * pictures. The realm's texts are cached: getCanhGioiName rebuilds both the plain name and the
 * bracketed realmLine when level, path or tier has changed. drawOverheadTitles therefore calls it
 * before it reads realmLine, then stacks the arena line above the realm. Fonts aren't cached,
 * because those of the high tiers change with the game's ticks.
 */
namespace Vardeen.Actors;

// What honours an actor: VIP level, realm, arena place and titles.
public partial class MainObject
{
    private const int LastVip = 12, GreatEmperors = 15, HolyEmperors = 30;
    private const int BodyPath = 2, DoublePath = 3;

    private static readonly TitlePictures vipPictures = new("VipRank/vip", "0", 0, LastVip);
    private static readonly TitlePictures honHoanPictures = new("HonHoan/", "0", 1, 100);
    private static readonly TitlePictures danhHieuPictures = new("DanhHieu/DH", "00", 1, 100);
    private static readonly TitlePictures dragonFlags = new("FlagV2/", "0", 1, 16);

    /// <summary>
    /// One prefix for each level from 0 to LastVip, so that the result of getVipLevel is a valid
    /// index.
    /// </summary>
    private static readonly string[] vipPrefixes = [.. Enumerable.Range(0, LastVip + 1).Select(static level => "[ VIP " + level + " ] ")];
    /// <summary>
    /// Fifteen numerals serve both ladders of high tiers, 1 to 15 and 16 to 30.
    /// </summary>
    private static readonly string[] romans = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII", "XIII", "XIV", "XV"];

    // The realm as last shown, and what it was made of.
    private (sbyte level, sbyte path, sbyte tier) shownRealm;
    private string? realm, realmLine;

    public static mImage? getVipImage(int level) => vipPictures.get(level);

    public static Image? getHonHoanImage(int level) => honHoanPictures.get(level)?.image;

    public static mImage? getDanhHieuImage(int level) => danhHieuPictures.get(level);

    public static mImage? getDragonFlagImage(int index) => dragonFlags.get(index);

    /// <summary>
    /// A level outside 0 to 12 counts as 0, so 13 gives 0 and not 12. The lookup in getVipPrefix
    /// relies on this range.
    /// </summary>
    public int getVipLevel() => vipLevel is >= 0 and <= LastVip ? vipLevel : 0;

    public string getVipPrefix() => vipPrefixes[getVipLevel()];

    public mFont getVipFont() => getVipLevel() switch
    {
        0 => mFont.tahoma_7_white,
        <= 3 => mFont.tahoma_7_green,
        <= 6 => mFont.tahoma_7_blue,
        <= 9 => mFont.tahoma_7_yellow,
        _ => mFont.tahoma_7_red,
    };

    /// <summary>The realm that the character has reached; empty when it has none.</summary>
    public string getCanhGioiName()
    {
        // The null test is needed for the first call: an actor whose three numbers are all 0
        // equals the default of shownRealm and would otherwise get no name.
        if (realm == null || shownRealm != (canhGioiLevel, cultivationPath, highRealmTier))
        {
            shownRealm = (canhGioiLevel, cultivationPath, highRealmTier);
            realm = findRealm();
            realmLine = highRealmTier > 0 ? "-=[ " + realm.ToUpperInvariant() + " ]=-" : "[ " + realm + " ]";
        }

        return realm;
    }

    public mFont getCanhGioiFont()
    {
        if (highRealmTier > 0)
        {
            return getHighRealmFont();
        }

        // The order of the arms matters, since the first match wins. On DoublePath level 7 is
        // violet and level 8 red; on BodyPath level 9 is orange and level 10 red. The level bands
        // below are reached by the other paths only.
        return (canhGioiLevel, cultivationPath) switch
        {
            ( <= 0, _) => mFont.tahoma_7b_white,
            ( >= 8, DoublePath) or ( >= 10, BodyPath) => mFont.tahoma_7b_red,
            (_, DoublePath) => mFont.tahoma_7b_violet,
            (_, BodyPath) => mFont.tahoma_7b_orange,
            ( <= 4, _) => mFont.tahoma_7b_green,
            ( <= 8, _) => mFont.tahoma_7b_blue,
            ( <= 12, _) => mFont.tahoma_7b_violet,
            ( <= 16, _) => mFont.tahoma_7b_yellow,
            ( <= 18, _) => mFont.tahoma_7b_orange,
            _ => mFont.tahoma_7b_red,
        };
    }

    public string getArenaTitle() => arenaPlacement switch
    {
        1 => "Vô Địch King PvP",
        2 => "Á Quân King PvP",
        3 => "Hạng Ba King PvP",
        _ => "",
    };

    /// <summary>The achievement whose name plate the character wears.</summary>
    public string getEquippedAchievementTitleName()
    {
        // Achievement titles are numbered from FirstAchievement; an idName outside their range
        // yields an empty text.
        var title = idName - FirstAchievement;
        return title >= 0 && title < achievements.Length ? achievements[title] : "";
    }

    /// <summary>Paints realm and arena place, upward from the name.</summary>
    public void drawOverheadTitles(mGraphics g, int x, int nameY)
    {
        // Without a realm nameY stays as it is, so the arena line moves down into the free place.
        if (getCanhGioiName() != "")
        {
            var font = getCanhGioiFont();
            nameY -= getOverheadLineStep(font);
            if (highRealmTier > 0)
            {
                // The black copy, one pixel right and down, is a shadow and has to be painted
                // before the coloured text.
                mFont.tahoma_7b_black.drawString(g, realmLine, x + 1, nameY + 5, mFont.CENTER, mGraphics.isFalse);
            }

            font.drawString(g, realmLine, x, nameY + 4, mFont.CENTER, mGraphics.isFalse);
        }

        var (line, arenaFont) = arenaPlacement switch
        {
            1 => ("[ Vô Địch King PvP ]", mFont.tahoma_7b_yellow),
            2 => ("[ Á Quân King PvP ]", mFont.tahoma_7b_blue),
            3 => ("[ Hạng Ba King PvP ]", mFont.tahoma_7b_green),
            _ => (null, mFont.tahoma_7b_green),
        };
        arenaFont.drawString(g, line, x, nameY - getOverheadLineStep(arenaFont), mFont.CENTER, mGraphics.isFalse);
    }

    /// <summary>
    /// Lines are at least 14 pixels apart: a font 10 high gives 14, one 15 high gives 17.
    /// </summary>
    private static int getOverheadLineStep(mFont font) => Math.Max(14, font.fontS.getHeight() + 2);

    private string findRealm()
    {
        if (highRealmTier is > 0 and <= GreatEmperors)
        {
            return "Đại Đế " + romans[highRealmTier - 1];
        }

        // The second ladder restarts its numerals: tier 16 takes romans[0], "I", and tier 30 takes
        // romans[14], "XV". A tier above 30 fits neither ladder and is named by level and path
        // below.
        if (highRealmTier is > GreatEmperors and <= HolyEmperors)
        {
            return "Thánh Đế " + romans[highRealmTier - GreatEmperors - 1];
        }

        if (canhGioiLevel < 0)
        {
            return "";
        }

        // Level 0, or no path yet, gives the first name without a path's prefix.
        if (canhGioiLevel == 0 || cultivationPath <= 0)
        {
            return TU_TIEN_NAMES[0];
        }

        var (path, names) = cultivationPath switch
        {
            DoublePath => ("Song Tu · ", SONG_TU_NAMES),
            BodyPath => ("Thể Tu · ", THE_TU_NAMES),
            _ => ("Tu Tiên · ", TU_TIEN_NAMES),
        };
        // A level past the end of the path's names gives an empty realm, which drawOverheadTitles
        // then leaves out.
        return canhGioiLevel < names.Length ? path + names[canhGioiLevel] : "";
    }

    /// <summary>The colours of the highest realms change as they are looked at.</summary>
    private mFont getHighRealmFont()
    {
        // Each phase lasts 8 ticks and the cycle 24: ticks 0 to 7 give 0, 8 to 15 give 1, 16 to 23
        // give 2. Arms that test only for phase 0 show their first colour for a third of the time.
        var phase = GameCanvas.gameTick / 8 % 3;
        return highRealmTier switch
        {
            <= 4 => mFont.tahoma_7b_orange,
            <= 9 => phase == 0 ? mFont.tahoma_7b_blue : mFont.tahoma_7b_orange,
            <= 14 => phase == 0 ? mFont.tahoma_7b_orange : mFont.tahoma_7b_yellow,
            15 => phase == 0 ? mFont.tahoma_7b_yellow : phase == 1 ? mFont.tahoma_7b_orange : mFont.tahoma_7b_red,
            <= 24 => phase == 0 ? mFont.tahoma_7b_violet : mFont.tahoma_7b_blue,
            <= 29 => phase == 0 ? mFont.tahoma_7b_violet : mFont.tahoma_7b_red,
            _ => phase == 0 ? mFont.tahoma_7b_red : phase == 1 ? mFont.tahoma_7b_yellow : mFont.tahoma_7b_violet,
        };
    }
}
