namespace Vardeen.Actors.Labels;

/// <summary>What stands over an actor: its name with clan, titles, life and flag.</summary>
public sealed class Label(MainObject actor)
{
    private const int Badge = 16, BadgeStep = 18, LastSmallTitle = 50, MarkHeight = 28, MarkRise = 22, TitleTop = 18;

    /// <summary>A name that marks staff besides those that say so; set outside the game.</summary>
    private static readonly string? staffName = Environment.GetEnvironmentVariable("VARDEEN_STAFF")?.ToLowerInvariant();

    public readonly ClanTag clan = new(actor);

    // The name as shown, and what it was made of.
    private string titleName = "";
    private string? titledName;
    private sbyte titledType;
    private JoinedText nameAndClan;

    /// <summary>Width of the name in the face that places the clan, and in that of the label.</summary>
    private TextWidth titleWidth, labelWidth;

    /// <summary>The name; that of a member of the staff tells so.</summary>
    public string getTitleName()
    {
        if (!ReferenceEquals(titledName, actor.name) || titledType != actor.typeObject)
        {
            titledName = actor.name;
            titledType = actor.typeObject;
            titleName = actor.typeObject == MainObject.CAT_PLAYER && isStaff(titledName.ToLowerInvariant()) ? "[GM] " + titledName : titledName;
        }

        return titleName;
    }

    public string getNameAndClan(string plus) =>
        actor.myClan is { } clan ? nameAndClan.get(clan.shortName, plus, getTitleName()) : getTitleName();

    /// <summary>Top of the quest mark.</summary>
    internal int markY { get; set; }

    /// <summary>How far it reached over the head when it was last painted.</summary>
    public int reach { get; private set; }

    /// <summary>Paints everything over the head, from the name upward.</summary>
    public void paint(mGraphics g, mFont font, LabelStyle style)
    {
        if (GameScreen.isShowHoiSinh)
        {
            return;
        }

        int x = actor.x, head = actor.figureY() - actor.hOne, ice = actor.statuses.isDongBang ? 5 : 0;
        var rise = style.isFocused || !PaintInfoGameScreen.isLevelPoint || actor.isObject ? 18 : 12;
        if (!style.isFocused && actor.isQuestMonster())
        {
            rise += 8;
        }

        var nameY = head - rise - ice;
        var isNamed = style.isNamed(actor);
        var above = 0;
        if (isNamed)
        {
            if (style.hasBadge)
            {
                drawVipName(g, x, nameY, getTitleName(), font);
            }
            else
            {
                drawLabel(g, font, actor.name, x, nameY, mFont.CENTER);
                above = actor.typeSpec != MainObject.SPEC_MONSTER && actor.ownHonours is { } realm && realm.getCanhGioiName() != "" ? 10 : 0;
            }
        }

        if (style.isCloneTold(actor))
        {
            font.drawString(g, T.nhanban, x, nameY - 10, mFont.CENTER, mGraphics.isFalse);
            rise += 10;
            above += style.isFocused ? 10 : 0;
        }

        markY = actor.y + actor.dyWater - rise - actor.ysai - actor.dy - actor.hOne - MarkRise;
        if (style.isFocused)
        {
            // The arrow over the chosen one shows its life.
            above = Player.party != null && actor.isParty ? 5 : above;
        }
        else if (isLifeShown())
        {
            var top = actor.typeObject == MainObject.CAT_NPC || actor.isQuestMonster() ? -actor.hOne - 5
                : actor.typeObject == MainObject.CAT_PLAYER ? -actor.hOne - 4 : -44;
            var lift = style.isLifeLifted ? actor.yjum + actor.dyMount : 0;
            LifeBar.paintLife(g, actor, x, actor.y + top + actor.dyWater - rise - actor.ysai - actor.dy - lift);
            above += 5;
        }

        if (actor.myClan != null && actor.typeSpec != MainObject.SPEC_MONSTER)
        {
            if (!style.isClanAbove)
            {
                var width = titleWidth.of(style.isFocused ? font : mFont.tahoma_7_white, getTitleName()) + getVipNameExtraWidth();
                clan.paintBeside(g, x + width / 2, nameY + 6);
            }
            else if (isNamed)
            {
                clan.paintIconClan(g, x - 1, head - above - rise - 8, 2);
                above += 16;
            }
        }

        reach = rise + ice + above + (actor.ownVillager is { typeNPC: > 0 } ? MarkHeight : 0);
        if (actor.ownHonours is { } honours)
        {
            var title = paintTitle(g, honours.danhHieu, x, head - above - rise, style);
            above += title;
            reach += title > 0 ? title + TitleTop : 0;
            if (isNamed)
            {
                honours.drawOverheadTitles(g, x, style.isFocused ? head - rise - ice : nameY);
            }
        }

        if (actor.typeObject == MainObject.CAT_PLAYER && style.isFlagShown(actor))
        {
            paintPkFlag(g, actor.typePk, x, style.flagY(actor, head, above, rise), MainObject.Feet);
        }
    }

    /// <summary>Paints what a person of the server has for the player, bobbing over the name.</summary>
    public void paintQuestMark(mGraphics g)
    {
        if (actor.chat == null && !GameScreen.isShowHoiSinh)
        {
            AvMain.fraQuest?.drawFrame(actor.villager.typeNPC, actor.x - 6, markY + GameCanvas.gameTick / 2 % 4, mGraphics.TRANS_NONE, g);
        }
    }

    /// <summary>Paints the name in a row of a list, after the icon of its clan.</summary>
    public void paintNameShow(mGraphics g, int x, int y, bool islevel)
    {
        if (actor.myClan != null)
        {
            clan.paintIconClan(g, x + 8, y + 6, -1);
            x += 18;
        }

        mFont.tahoma_7b_white.drawString(g, getNameAndClan(" - "), x, y - actor.dyMount - actor.yjum, mFont.LEFT, mGraphics.isTrue);
    }

    /// <summary>Paints a player's name after its VIP badge, or after the level in words.</summary>
    public void drawVipName(mGraphics g, int x, int y, string nameStr, mFont nameFont)
    {
        if (actor.typeObject != MainObject.CAT_PLAYER)
        {
            drawLabel(g, nameFont, nameStr, x, y, mFont.CENTER);
            return;
        }

        var honours = actor.honours;
        var extra = getVipNameExtraWidth();
        var left = x - (labelWidth.of(nameFont, nameStr) + extra) / 2;
        if (Honours.getVipImage(honours.getVipLevel()) is { image: { } badge } picture)
        {
            g.drawRegionScalePixels(picture, 0, 0, badge.w, badge.h, left + Badge / 2, y + 5, Badge, Badge, MainObject.Middle, mGraphics.isFalse);
        }
        else
        {
            honours.getVipFont().drawString(g, honours.getVipPrefix(), left, y, mFont.LEFT, mGraphics.isFalse);
        }

        drawLabel(g, nameFont, nameStr, left + extra, y, mFont.LEFT);
    }

    public int getVipNameExtraWidth()
    {
        if (actor.typeObject != MainObject.CAT_PLAYER)
        {
            return 0;
        }

        var honours = actor.honours;
        return Honours.getVipImage(honours.getVipLevel()) != null ? BadgeStep : honours.getVipFont().getWidth(honours.getVipPrefix());
    }

    /// <summary>Text with a shadow, which keeps it readable on sand and snow.</summary>
    public static void drawLabel(mGraphics g, mFont font, string text, int x, int y, int align)
    {
        mFont.tahoma_7_black.drawString(g, text, x + 1, y + 1, align, mGraphics.isFalse);
        font.drawString(g, text, x, y, align, mGraphics.isFalse);
    }

    /// <summary>Paints the waving flag of a fighting group.</summary>
    public static void paintPkFlag(mGraphics g, int pkType, int x, int y, int anchor)
    {
        if (pkType is < 0 or > 10)
        {
            return;
        }

        var flag = GameCanvas.gameTick / 3 % 3 + 3 * pkType;
        if (AvMain.fraPkArr?[flag] is { imgFrame: not null } single)
        {
            single.drawFrame(0, x, y, mGraphics.TRANS_NONE, anchor, g);
        }
        else
        {
            AvMain.fraPk?.drawFrame(flag, x, y, mGraphics.TRANS_NONE, anchor, g);
        }
    }

    private bool isLifeShown() => actor.isShowHP || (actor.isParty && Player.party != null) || actor.isQuestMonster();

    /// <summary>Paints the picture of an honour over what is there already, and says how much it adds.</summary>
    private static int paintTitle(mGraphics g, int level, int x, int y, LabelStyle style)
    {
        if (Honours.getDanhHieuImage(level) is not { image: { } title } picture)
        {
            return 0;
        }

        if (level <= LastSmallTitle || !style.isTitleScaled)
        {
            g.drawImage(picture, x, y - style.titleGap, MainObject.Middle, mGraphics.isFalse);
        }
        else
        {
            g.drawRegionScalePixels(picture, 0, 0, title.w, title.h, x, y - style.titleGap, title.getWidth() * 3 / 2, title.getHeight() * 3 / 2,
                MainObject.Middle, mGraphics.isFalse);
        }

        return style.titleHeight;
    }

    private static bool isStaff(string name) =>
        name.Contains("admin") || name.Contains("gm") || (!string.IsNullOrEmpty(staffName) && name.Contains(staffName));
}
