/*
 * Holds a character's ranks and turns them into names, fonts and pictures. drawOverheadTitles
 * stacks realm and arena place above the name, while paintSoulRing and paintDragonFlag animate by
 * the game tick. The realm's text is built in getCanhGioiName and kept until level, path or tier
 * changes. The picture stores are static and shared by all characters, and forgetPictures clears
 * them together.
 */
namespace Vardeen.Actors.Labels;

/// <summary>What honours a character: VIP level, realm, arena place and titles.</summary>
public sealed class Honours(MainObject actor)
{
    private const int LastVip = 12, GreatEmperors = 15, HolyEmperors = 30;
    private const int BodyPath = 2, DoublePath = 3;

    public sbyte honHoan, danhHieu, phapBaoLevel;
    public int honHoanMobKill;
    public sbyte vipLevel, canhGioiLevel = -1, cultivationPath, highRealmTier, arenaPlacement;

    private static readonly TitlePictures vipPictures = new("VipRank/vip", "0", 0, LastVip);
    private static readonly TitlePictures honHoanPictures = new("HonHoan/", "0", 1, 100);
    private static readonly TitlePictures danhHieuPictures = new("DanhHieu/DH", "00", 1, 100, hasOwnSize: true);
    private static readonly TitlePictures dragonFlags = new("FlagV2/", "0", 1, 16);

    /// <summary>
    /// One prefix for each level from 0 to 12, built once, so that the level is also the index.
    /// </summary>
    private static readonly string[] vipPrefixes = [.. Enumerable.Range(0, LastVip + 1).Select(static level => "[ VIP " + level + " ] ")];
    /// <summary>
    /// Fifteen numerals are enough because each of the two emperor ranks spans fifteen tiers.
    /// </summary>
    private static readonly string[] romans = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII", "XIII", "XIV", "XV"];

    // The realm as last shown, and what it was made of.
    private (sbyte level, sbyte path, sbyte tier) shownRealm;
    /// <summary>
    /// Both are filled together by getCanhGioiName, which must run before realmLine is read. A null
    /// realm means nothing has been built yet.
    /// </summary>
    private string? realm, realmLine;

    public static mImage? getVipImage(int level) => vipPictures.get(level);

    public static Image? getHonHoanImage(int level) => honHoanPictures.get(level)?.image;

    public static mImage? getDanhHieuImage(int level) => danhHieuPictures.get(level);

    public static mImage? getDragonFlagImage(int index) => dragonFlags.get(index);

    /// <summary>
    /// A level out of range falls back to 0 and not to the nearest bound: 13 gives 0. That keeps
    /// the index in getVipPrefix within its array.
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
        // The null test matters on the first call: shownRealm starts as three zeros, which could
        // equal the real values and pass for a text already built.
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

        // The order of the arms decides. Level 0 or less is white on any path, then the two
        // special paths turn red from level 8 or 10 and otherwise keep one colour. Only the
        // remaining path goes by level alone: level 9 is orange for BodyPath but violet there.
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
        // Achievement plates are numbered from FirstAchievement on, so the difference is the index
        // of the name. Other plates, or no figure, fall outside the array and give an empty text.
        var title = (actor.ownFigure?.idName ?? -1) - RealmNames.FirstAchievement;
        return title >= 0 && title < RealmNames.achievements.Length ? RealmNames.achievements[title] : "";
    }

    /// <summary>Paints realm and arena place, upward from the name.</summary>
    public void drawOverheadTitles(mGraphics g, int x, int nameY)
    {
        // This call also refreshes realmLine, which is drawn below.
        if (getCanhGioiName() != "")
        {
            var font = getCanhGioiFont();
            // nameY itself is moved, so the arena line ends up above the realm, or takes the
            // realm's place when there is none.
            nameY -= getOverheadLineStep(font);
            if (highRealmTier > 0)
            {
                // The black copy lies one pixel right and down and is drawn first, which leaves it
                // as a shadow behind the coloured text.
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

    /// <summary>Paints the ring that turns under a character who has mastered souls.</summary>
    public void paintSoulRing(mGraphics g) =>
        g.drawRotatedImage(getHonHoanImage(honHoan), actor.x, actor.y - 5, GameCanvas.gameTick * 5 % 360, 0.25f);

    /// <summary>Paints the flag of a treasure's owner: it bobs beside the figure, circled by sparks.</summary>
    public void paintDragonFlag(mGraphics g)
    {
        if (actor.hp <= 0 || getDragonFlagImage(phapBaoLevel) is not { image: { } sheet } flag)
        {
            return;
        }

        int level = phapBaoLevel, tick = GameCanvas.gameTick;
        // CRes.sin is divided by 1000, so it serves as thousandths: the flag sways up to 3 pixels
        // sideways and 5 up and down. The differing speeds, 4 and 7 degrees a tick, keep the path
        // from being a straight line.
        var centreX = actor.x + 52 + 3 * CRes.sin(4 * tick % 360) / 1000;
        var centreY = actor.y - actor.dyMount - actor.yjum - 58 + 5 * CRes.sin(7 * tick % 360) / 1000;
        // The flag grows by a pixel for every two levels, up to 56 from level 20 on. Its sheet
        // holds four frames side by side, each shown for 5 ticks.
        int size = 46 + Math.Min(10, level / 2), width = sheet.w / 4;
        g.drawRegionScalePixels(flag, tick / 5 % 4 * width, 0, width, sheet.h, centreX, centreY, size, size, MainObject.Middle, mGraphics.isTrue);

        g.setColor(level switch
        {
            <= 4 => 0xE6A84A,
            <= 8 => 0x8D58DE,
            <= 12 => 0x65CFFF,
            _ => 0xFFE57A,
        });
        // Level 9 gives 9 / 4 + 3 = 5 sparks of one pixel, 72 degrees apart, on a radius of 31.
        int sparks = level / 4 + 3, spark = level > 12 ? 2 : 1, radius = level + 22;
        for (var i = 0; i < sparks; i++)
        {
            var angle = (tick * (level / 6 + 2) + 360 * i / sparks) % 360;
            // Halving the radius vertically flattens the circle into an ellipse.
            g.fillRect(centreX + radius * CRes.cos(angle) / 1000, centreY + radius / 2 * CRes.sin(angle) / 1000, spark, spark, mGraphics.isTrue);
        }
    }

    internal static void forgetPictures()
    {
        vipPictures.clear();
        honHoanPictures.clear();
        danhHieuPictures.clear();
        dragonFlags.clear();
    }

    /// <summary>
    /// A line takes at least 14 pixels, even with a small font.
    /// </summary>
    private static int getOverheadLineStep(mFont font) => Math.Max(14, font.fontS.getHeight() + 2);

    private string findRealm()
    {
        if (highRealmTier is > 0 and <= GreatEmperors)
        {
            return "Đại Đế " + romans[highRealmTier - 1];
        }

        if (highRealmTier is > GreatEmperors and <= HolyEmperors)
        {
            return "Thánh Đế " + romans[highRealmTier - GreatEmperors - 1];
        }

        if (canhGioiLevel < 0)
        {
            return "";
        }

        // At level 0, or without a path, the first name is used as it stands, with no path before
        // it.
        if (canhGioiLevel == 0 || cultivationPath <= 0)
        {
            return RealmNames.TU_TIEN_NAMES[0];
        }

        var (path, names) = cultivationPath switch
        {
            DoublePath => ("Song Tu · ", RealmNames.SONG_TU_NAMES),
            BodyPath => ("Thể Tu · ", RealmNames.THE_TU_NAMES),
            _ => ("Tu Tiên · ", RealmNames.TU_TIEN_NAMES),
        };
        // A level beyond the path's list gives an empty name, which drawOverheadTitles takes as no
        // realm to draw.
        return canhGioiLevel < names.Length ? path + names[canhGioiLevel] : "";
    }

    /// <summary>The colours of the highest realms change as they are looked at.</summary>
    private mFont getHighRealmFont()
    {
        // The phase changes every 8 ticks. Where a tier has two colours, the first shows for 8
        // ticks and the second for 16; tier 15 and those from 30 on go through three.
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
