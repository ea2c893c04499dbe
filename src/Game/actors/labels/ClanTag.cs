/*
 * Draws a clan's emblem, with a glow and optionally the clan's tag or tag and name, at the place
 * that pos selects. paintIconClan lays out the text and calls paintClanIcon, which paints the
 * emblem first and the glow over it. paintBeside cancels the centring of pos 2, so that the block
 * begins 4 pixels after x; it needs an actor that has a clan.
 */
namespace Vardeen.Actors.Labels;

/// <summary>The icon and tag of an actor's clan.</summary>
public sealed class ClanTag(MainObject actor)
{
    private const int Icon = 18, LowestStrip = 54, HighestStrip = 71, Glow = 14, StepsAFrame = 6, LongestTag = 140;

    /// <summary>
    /// The order in which the three frames are shown, 6 ticks each, so a round takes 36 ticks.
    /// </summary>
    private static readonly sbyte[] frameicon = [0, 1, 2, 1, 2, 0];
    private JoinedText clanTagAndName;
    private TextWidth clanTagWidth;

    /// <summary>
    /// Paints the clan icon: -1 alone, 0 with the tag after it, 2 centred together with the tag, -2 with tag and name.
    /// </summary>
    public void paintIconClan(mGraphics g, int x, int y, int pos)
    {
        if (actor.myClan is not { } myClan)
        {
            return;
        }

        var font = mFont.tahoma_7_white;
        switch (pos)
        {
            case -1:
                paintClanIcon(g, myClan, x - 1, y, x - 1);
                break;
            case 0:
                paintClanIcon(g, myClan, x, y, x - 1);
                mFont.tahoma_7b_white.drawString(g, myClan.shortName, x + 13, y, mFont.LEFT, mGraphics.isTrue);
                break;
            case 2:
                // Icon and tag are centred as one block. A tag 20 wide gives (20 + 12) / 2 = 16,
                // so the icon's middle lies at 10 left of the given x and the text starts at 1
                // left of it.
                x -= (clanTagWidth.of(font, myClan.shortName) + 12) / 2;
                paintClanIcon(g, myClan, x + 6, y, x + 6);
                font.drawString(g, myClan.shortName, x + 15, y - 6, mFont.LEFT, mGraphics.isTrue);
                break;
            case -2:
                // The text is cut to its limit before it is measured, so the centring uses the
                // width really drawn.
                var text = font.fit(clanTagAndName.get(myClan.shortName, " - ", myClan.name), LongestTag);
                x -= (font.getWidth(text) + 15) / 2;
                paintClanIcon(g, myClan, x + 7, y, x + 6);
                font.drawString(g, text, x + 15, y - 6, mFont.LEFT, mGraphics.isTrue);
                break;
        }
    }

    private static void paintClanIcon(mGraphics g, MainClan clan, int x, int y, int glowX)
    {
        paintEmblem(g, clan, x, y);
        Item.eff_UpLv.paintUpgradeEffect(glowX, y - 1, clan.getEffChucVu(), Glow, g, 0);
    }

    /// <summary>Paints a clan's icon alone, its middle at a point.</summary>
    public static void paintEmblem(mGraphics g, MainClan clan, int x, int y)
    {
        var icon = ObjectData.getImageIconClan(clan.IdIcon);
        if (icon.img == null)
        {
            return;
        }

        var frame = frameicon[GameCanvas.gameTick / StepsAFrame % frameicon.Length];
        // The picture's shape tells its kind. Three stacked squares, such as 24 by 72, are
        // animated and scaled to 18 by 18. Otherwise a height from 54 to 71 holds three frames of
        // 18 but not four, and is cut unscaled. Anything else is drawn whole and still.
        if (icon.h == 3 * icon.w)
        {
            g.drawRegionScale(icon.img, 0, icon.w * frame, icon.w, icon.w, x, y, Icon, Icon, MainObject.Middle, mGraphics.isTrue);
        }
        else if (icon.h is >= LowestStrip and <= HighestStrip)
        {
            g.drawRegion(icon.img, 0, Icon * frame, Icon, Icon, mGraphics.TRANS_NONE, x, y, MainObject.Middle, mGraphics.isTrue);
        }
        else
        {
            g.drawImage(icon.img, x, y, MainObject.Middle, mGraphics.isTrue);
        }
    }

    /// <summary>Paints icon and tag to the right of a name that ends at x.</summary>
    public void paintBeside(mGraphics g, int x, int y) =>
        paintIconClan(g, x + (clanTagWidth.of(mFont.tahoma_7_white, actor.myClan!.shortName) + 12) / 2 + 4, y, 2);
}
