/*
 * Carries what the upgrade dialogs share: the request to the server, the costs, and the texts for
 * the present and the next level. A subclass gives its level and bonuses, lays out its panels in
 * paintLevels with the helpers here, and calls placeButton in its constructor. Paint first
 * compares the level with the one last shown and rebuilds the texts if they differ, then draws
 * form, levels and button in that order. Costs are kept apart, since they change through
 * setDynamicConfig and the kill count and not with the level.
 */
using System.Globalization;

namespace Vardeen.Features.Upgrades;

/// <summary>
/// The next level of something that makes a character stronger, beside the present one, and what it costs. Levels and
/// kills are the player's own at each paint, so that an upgrade shows as soon as the server tells of it.
/// </summary>
public abstract class UpgradeDialog : FeatureDialog
{
    protected const int MaxLevel = 100;

    private const int CmdUpgrade = 1, LineHeight = 12;

    private readonly string title;
    private readonly sbyte request;

    /// <summary>
    /// These costs are shown until setDynamicConfig brings others.
    /// </summary>
    private long reqGold = 100_000_000;
    private int reqGems = 10_000, reqKills = 3000, reqCoin;

    private string[] costs = [];
    private string kills = "";
    private int shownKills = -1;

    // What is told of the levels, made again when the player reaches another.
    private int shownLevel = -1;
    private string current = "", next = "", heading = "";
    private (string label, string now, string then)[] bonuses = [];

    protected UpgradeDialog(string title, int width, int height, sbyte request) : base(width, height)
    {
        this.title = title;
        this.request = request;
        tellCosts();
    }

    /// <summary>
    /// Reads through GameScreen.player, so a player has to exist before a level is read or painted.
    /// </summary>
    protected static Honours honours => GameScreen.player.honours;

    protected abstract int level { get; }

    /// <summary>
    /// Stops at the highest level, where both columns show the same values.
    /// </summary>
    protected int nextLevel => Math.Min(level + 1, MaxLevel);

    /// <summary>
    /// Leaves 10 at each edge and 10 between the columns: a width of 300 gives 135 for each.
    /// </summary>
    protected int half => (wDia - 30) / 2;

    /// <summary>The middles of the columns of the present and of the next level.</summary>
    protected int leftColumn => xDia + 10 + half / 2;

    protected int rightColumn => xDia + half + 20 + half / 2;

    public void setDynamicConfig(long gold, int gems, int kills, int coin)
    {
        (reqGold, reqGems, reqKills, reqCoin) = (gold, gems, kills, coin);
        // The cost lines hold the amounts as text, so they have to be made again after the new
        // values are set.
        tellCosts();
    }

    public override void commandPointer(int index, int subIndex)
    {
        // Only asks the server; no level or cost is changed here.
        if (index == CmdUpgrade)
        {
            GlobalService.gI().send_cmd_server(request);
        }
        else
        {
            base.commandPointer(index, subIndex);
        }
    }

    public override void paint(mGraphics g)
    {
        if (level != shownLevel)
        {
            shownLevel = level;
            current = $"• Cấp độ hiện tại: {level} •";
            next = $"• Cấp độ tiếp theo: {nextLevel} •";
            heading = $"Yêu cầu nâng lên cấp {nextLevel}";
            // Bonuses are paired by position and the label is taken from the present level, so
            // tellBonuses has to give the same entries in the same order for each level. Zip would
            // drop entries that have no partner.
            bonuses = [.. tellBonuses(level).Zip(tellBonuses(nextLevel), static (now, then) => (now.label, now.value, then.value))];
        }

        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, title);
        paintLevels(g);
        paintCmd(g);
    }

    protected void placeButton(int x, int y)
    {
        center = new iCommand("Nâng cấp", CmdUpgrade, this);
        center.setPos(x, y, null, center.caption);
    }

    /// <summary>Each bonus of a level, with its name.</summary>
    protected abstract IEnumerable<(string label, string value)> tellBonuses(int level);

    protected abstract void paintLevels(mGraphics g);

    protected static string percent(double value) => value.ToString("0.#", CultureInfo.InvariantCulture) + "%";

    protected void paintLevelNames(mGraphics g, int y, mFont font)
    {
        font.drawString(g, current, leftColumn, y, mFont.CENTER, mGraphics.isTrue);
        font.drawString(g, next, rightColumn, y, mFont.CENTER, mGraphics.isTrue);
    }

    protected void paintBonuses(mGraphics g, int y)
    {
        // Labels start at the left of each column and values end at left + room, so both share a
        // line whatever the value's length.
        int left = xDia + 14, right = left + half + 10, room = half - 8;
        foreach (var (label, now, then) in bonuses)
        {
            mFont.tahoma_7_white.drawString(g, label, left, y, mFont.LEFT, mGraphics.isTrue);
            mFont.tahoma_7_blue.drawString(g, now, left + room, y, mFont.RIGHT, mGraphics.isTrue);
            mFont.tahoma_7_white.drawString(g, label, right, y, mFont.LEFT, mGraphics.isTrue);
            mFont.tahoma_7_green.drawString(g, then, right + room, y, mFont.RIGHT, mGraphics.isTrue);
            y += LineHeight;
        }
    }

    protected void paintHeading(mGraphics g, int y, int height, int colour)
    {
        fill(xDia + 11, y, wDia - 22, height, colour, g);
        mFont.tahoma_7b_white.drawString(g, heading, xDia + wDia / 2, y + height / 2 - 6, mFont.CENTER, mGraphics.isTrue);
        // Half the heading's width plus 10 keeps the stars clear of the text as the level gains
        // digits.
        var side = mFont.tahoma_7b_white.getWidth(heading) / 2 + 10;
        SmallSigns.paintStar(g, xDia + wDia / 2 - side, y + height / 2);
        SmallSigns.paintStar(g, xDia + wDia / 2 + side, y + height / 2);
    }

    protected void paintCosts(mGraphics g, int x, int y)
    {
        // Kills can change between paints without a new level, so they have their own check.
        if (honours.honHoanMobKill != shownKills)
        {
            shownKills = honours.honHoanMobKill;
            kills = $"• Tiêu diệt quái vật: {grouped(shownKills)} / {grouped(reqKills)}";
        }

        // The kill line follows the costs at the y that this loop leaves, and turns green once
        // enough are killed.
        foreach (var line in costs)
        {
            mFont.tahoma_7_white.drawString(g, line, x, y, mFont.LEFT, mGraphics.isTrue);
            y += LineHeight;
        }

        (shownKills >= reqKills ? mFont.tahoma_7_green : mFont.tahoma_7_white).drawString(g, kills, x, y, mFont.LEFT, mGraphics.isTrue);
    }

    protected static string grouped(long amount) => amount.ToString("N0", CultureInfo.InvariantCulture);

    private void tellCosts()
    {
        costs = ["• Vàng: " + grouped(reqGold), "• Ngọc: " + grouped(reqGems), "• Coin: " + grouped(reqCoin)];
        // The kill text holds the required number too, so this makes the next paintCosts build it
        // again even if the count stayed the same.
        shownKills = -1;
    }
}
