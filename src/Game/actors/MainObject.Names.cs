/*
 * Paints what stands over an actor: name, clan, title, life, quest mark and flag. paintName does
 * the usual label and paintNameFocus that of the chosen actor. Both start from the head, at
 * figureY() less hOne, and add up the heights of what they paint, so that the next thing clears
 * the one below; a smaller y is higher. The name comes from getTitleName, and drawVipName puts a
 * player's badge or level before it.
 */
namespace Vardeen.Actors;

// The label over an actor.
public partial class MainObject
{
    private const int Badge = 16, BadgeStep = 18, LifeWidth = 40;
    private const int QuestMonster = 7, LastSmallTitle = 50;

    /// <summary>A name that marks staff besides those that say so; set outside the game.</summary>
    private static readonly string? staffName = Environment.GetEnvironmentVariable("VARDEEN_STAFF")?.ToLowerInvariant();

    // The name as shown, and what it was made of.
    private string titleName = "";
    /// <summary>
    /// The name and type that titleName was made from; a change in either has it made anew.
    /// </summary>
    private string? titledName;
    private sbyte titledType;
    private JoinedText nameAndClan;

    /// <summary>Width of the name in the small face, and in that of the label.</summary>
    private TextWidth titleWidth, labelWidth;

    /// <summary>The name; that of a member of the staff tells so.</summary>
    public string getTitleName()
    {
        // Comparing references is enough and spares building strings at every painting; an equal
        // name in a new string only costs one more build.
        if (!ReferenceEquals(titledName, name) || titledType != typeObject)
        {
            titledName = name;
            titledType = typeObject;
            titleName = typeObject == CAT_PLAYER && isStaff(name.ToLowerInvariant()) ? "[GM] " + name : name;
        }

        return titleName;
    }

    /// <summary>
    /// Without a clan, plus isn't used.
    /// </summary>
    public string getNameAndClan(string plus) => myClan == null ? getTitleName() : nameAndClan.get(myClan.shortName, plus, getTitleName());

    public virtual void paintName(mGraphics g, int id)
    {
        if (GameScreen.isShowHoiSinh)
        {
            return;
        }

        // An actor with SPEC_MONSTER and a typePk above 0 goes without name and overhead titles;
        // the rest of the label is still painted.
        var isNamed = typeSpec != SPEC_MONSTER || typePk <= 0;
        var font = MainTabNew.setTextColor(id);
        var rise = labelRise() + (typeMonster == QuestMonster ? 8 : 0);
        var head = figureY() - hOne;
        // Being isDongBang lifts the name by 5, but not the title or the flag.
        var nameY = head - rise - (isDongBang ? 5 : 0);
        if (isNamed)
        {
            drawVipName(g, x, nameY, getTitleName(), font);
            if (isClone() && !iscuop)
            {
                font.drawString(g, T.nhanban, x, nameY - 10, mFont.CENTER, mGraphics.isFalse);
                // The extra line stands 10 over the name, so all that is placed by rise from here
                // on moves up as much. nameY is already fixed and stays.
                rise += 10;
            }
        }

        paintQuestMark(g, x, y + dyWater - rise - ysai - dy - hOne - 22);
        var above = 0;
        if (isLifeShown() || typeMonster == QuestMonster)
        {
            // For these the bar is placed by the actor's own height, for others at a fixed 44.
            var top = typeObject == CAT_NPC || typeMonster == QuestMonster ? -hOne - 5 : -44;
            paintLife(g, x, y + top + dyWater - rise - ysai - dy);
            above = 5;
        }

        paintClanBeside(g, x, nameY + 6, titleWidth.of(mFont.tahoma_7_white, getTitleName()));
        if (getDanhHieuImage(danhHieu) is { image: { } title } picture)
        {
            var titleY = head - above - rise - 38;
            // Pictures up to number 50 keep their size; later ones are enlarged by half, so that
            // 40 pixels become 60.
            if (danhHieu <= LastSmallTitle)
            {
                g.drawImage(picture, x, titleY, Middle, mGraphics.isFalse);
            }
            else
            {
                g.drawRegionScalePixels(picture, 0, 0, title.w, title.h, x, titleY, title.getWidth() * 3 / 2, title.getHeight() * 3 / 2, Middle, mGraphics.isFalse);
            }

            above += 35;
        }

        if (isNamed)
        {
            drawOverheadTitles(g, x, nameY);
        }

        // With a rise of 18 and nothing else, a player's flag stands 59 over figureY(); a title
        // adds 35 and makes it 94.
        paintPkFlag(g, flagY(above + rise));
    }

    /// <summary>Paints the label of the chosen actor.</summary>
    public virtual void paintNameFocus(mGraphics g)
    {
        if (GameScreen.isShowHoiSinh || PaintInfoGameScreen.isLevelPoint)
        {
            return;
        }

        var isNamed = typeSpec != SPEC_MONSTER || typePk <= 0;
        var font = typeObject == CAT_ITEM ? MainTabNew.setTextColorName(colorName) : mFont.tahoma_7b_white;
        var head = figureY() - hOne;
        // line is the height of the name, above the room taken over it, and ice the lift that
        // name, clan and overhead titles share.
        int above = 0, line = head - 18, ice = isDongBang ? 5 : 0;
        paintQuestMark(g, x, y + dyWater - ysai - dy - hOne - 40);
        if (isNamed)
        {
            drawVipName(g, x, line - ice, getTitleName(), font);
            if (isClone() && !iscuop)
            {
                line -= 10;
                above = 10;
                font.drawString(g, T.nhanban, x, line - ice, mFont.CENTER, mGraphics.isFalse);
            }
        }

        // Leaves room for the life bar that paintFocus paints for a member of the party.
        if (Player.party != null && isParty)
        {
            above = 5;
        }

        paintClanBeside(g, x, line - ice + 6, labelWidth.of(font, getTitleName()));
        if (getDanhHieuImage(danhHieu) is { } title)
        {
            g.drawImage(title, x, line - above - 33, Middle, mGraphics.isFalse);
            above += 30;
        }

        if (isNamed)
        {
            drawOverheadTitles(g, x, line - ice);
        }

        paintPkFlag(g, head - above - 20 + (typeSpec == SPEC_MONSTER && mGraphics.zoomLevel >= 3 ? 5 : 0));
    }

    /// <summary>Paints the name in a row of a list, after the icon of its clan.</summary>
    public void paintNameShow(mGraphics g, int x, int y, bool islevel)
    {
        if (myClan != null)
        {
            paintIconClan(g, x + 8, y + 6, -1);
            // Moves the text past the icon; without a clan it starts at x itself.
            x += 16;
        }

        mFont.tahoma_7b_white.drawString(g, getNameAndClan(" - "), x, y - dyMount - yjum, mFont.LEFT, mGraphics.isTrue);
    }

    /// <summary>Paints a player's name after its VIP badge, or after the level in words.</summary>
    public void drawVipName(mGraphics g, int x, int y, string nameStr, mFont nameFont)
    {
        if (typeObject != CAT_PLAYER)
        {
            drawLabel(g, nameFont, nameStr, x, y, mFont.CENTER);
            return;
        }

        var extra = getVipNameExtraWidth();
        // Badge and name are centred as one. A name 40 wide with a badge of 18 starts its badge at
        // x - 29 and its text at x - 11.
        var left = x - (labelWidth.of(nameFont, nameStr) + extra) / 2;
        if (getVipImage(getVipLevel()) is { image: { } badge } picture)
        {
            // The picture is placed by its middle, hence half a badge to the right; the step of 18
            // leaves a gap of 2 after its 16.
            g.drawRegionScalePixels(picture, 0, 0, badge.w, badge.h, left + Badge / 2, y + 5, Badge, Badge, Middle, mGraphics.isFalse);
        }
        else
        {
            getVipFont().drawString(g, getVipPrefix(), left, y, mFont.LEFT, mGraphics.isFalse);
        }

        drawLabel(g, nameFont, nameStr, left + extra, y, mFont.LEFT);
    }

    /// <summary>Text with a shadow, which keeps it readable on sand and snow.</summary>
    protected static void drawLabel(mGraphics g, mFont font, string text, int x, int y, int align)
    {
        mFont.tahoma_7_black.drawString(g, text, x + 1, y + 1, align, mGraphics.isFalse);
        font.drawString(g, text, x, y, align, mGraphics.isFalse);
    }

    /// <summary>
    /// drawVipName starts the name this far from the left edge, so the width must match what it
    /// paints there.
    /// </summary>
    public int getVipNameExtraWidth()
    {
        if (typeObject != CAT_PLAYER)
        {
            return 0;
        }

        return getVipImage(getVipLevel()) != null ? BadgeStep : getVipFont().getWidth(getVipPrefix());
    }

    /// <summary>Paints the small life bar of a monster, filled to a width of up to 24.</summary>
    public static void paintHPQuai(mGraphics g, int x, int y, int wHp)
    {
        // A black frame of 26 by 5, a white ground of 24 by 3 in it, and the life over that. wHp
        // isn't limited here, so the caller keeps it from 0 to 24.
        g.setColor(0);
        g.fillRect(x - 13, y - 3, 26, 5, mGraphics.isTrue);
        g.setColor(0xFFFFFF);
        g.fillRect(x - 12, y - 2, 24, 3, mGraphics.isTrue);
        g.setColor(0xC22949);
        g.fillRect(x - 12, y - 2, wHp, 3, mGraphics.isTrue);
    }

    /// <summary>Paints the waving flag of a fighting group.</summary>
    public static void paintPkFlag(mGraphics g, int pkType, int x, int y, int anchor)
    {
        if (pkType is < 0 or > 10)
        {
            return;
        }

        // Each group has three frames in a row, and the frame changes every 3 ticks: tick 7 and
        // group 2 give 2 + 6 = 8. The highest index is 32.
        var flag = GameCanvas.gameTick / 3 % 3 + 3 * pkType;
        // A flag with a picture of its own goes before the shared sheet.
        if (AvMain.fraPkArr?[flag] is { imgFrame: not null } single)
        {
            single.drawFrame(0, x, y, mGraphics.TRANS_NONE, anchor, g);
        }
        else
        {
            AvMain.fraPk?.drawFrame(flag, x, y, mGraphics.TRANS_NONE, anchor, g);
        }
    }

    /// <summary>How far the name stands above the head.</summary>
    protected int labelRise() => PaintInfoGameScreen.isLevelPoint && !isObject ? 12 : 18;

    /// <summary>
    /// A player by type that has SPEC_MONSTER; its label gets a second line.
    /// </summary>
    protected bool isClone() => typeObject == CAT_PLAYER && typeSpec == SPEC_MONSTER;

    /// <summary>
    /// isParty counts only while the player has a party.
    /// </summary>
    protected bool isLifeShown() => isShowHP || (isParty && Player.party != null);

    /// <summary>Foot of the fighting group's flag, given the height of what it stands on.</summary>
    protected int flagY(int label) => figureY() - label - (typeSpec == SPEC_MONSTER ? 36 : 41);

    protected void paintPkFlag(mGraphics g, int y)
    {
        // Only players carry a flag, and a typePk outside 0 to 10 paints none.
        if (typeObject == CAT_PLAYER)
        {
            paintPkFlag(g, typePk, x, y, Feet);
        }
    }

    protected void paintLife(mGraphics g, int x, int y)
    {
        g.setColor(LifeBack);
        g.fillRect(x - LifeWidth / 2, y, LifeWidth, 3, mGraphics.isFalse);
        g.setColor(Life);
        // Life of 30 out of 120 fills 10 of the 40 pixels. With maxHp at 0 the bar stays empty,
        // which also avoids dividing by zero.
        g.fillRect(x - LifeWidth / 2, y, maxHp > 0 ? hp * LifeWidth / maxHp : 0, 3, mGraphics.isFalse);
    }

    /// <summary>Paints what a person of the server has for the player, bobbing over its head.</summary>
    protected void paintQuestMark(mGraphics g, int x, int y)
    {
        // The mark makes way while the person has a chat; otherwise it moves through 0 to 3
        // pixels, one every 2 ticks.
        if (typeObject == CAT_NPC && chat == null)
        {
            AvMain.fraQuest?.drawFrame(typeNPC, x - 6, y + GameCanvas.gameTick / 2 % 4, mGraphics.TRANS_NONE, g);
        }
    }

    /// <summary>
    /// Expects the name in lower case and finds the words anywhere in it. An unset or empty
    /// staffName must be left out, since every string contains the empty one.
    /// </summary>
    private static bool isStaff(string name) =>
        name.Contains("admin") || name.Contains("gm") || (!string.IsNullOrEmpty(staffName) && name.Contains(staffName));
}
