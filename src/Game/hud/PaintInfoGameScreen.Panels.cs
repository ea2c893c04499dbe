/*
 * Passes what the world asks of the heads-up display on to the objects held here, and adds little
 * more than the conditions for painting. GameScreen.isShowHoiSinh splits the painting: while it is
 * set the duel panels are painted, and otherwise the player's panel, combat power and VIP badge.
 * The countdown object is shared with the notices, as bottomOfCounters reads battleReturn.bottom
 * on arena maps to keep them below it.
 */
namespace Vardeen.Hud;

// What the world shows of the player, of others and of its own clocks. Each has a class of its own.
public partial class PaintInfoGameScreen
{
    private readonly PlayerPanel playerPanel = new();
    private readonly HonourBadges badges = new();
    private readonly StatusIcons icons = new();
    private readonly TargetPanel target = new();
    private readonly DuelPanel ownDuel = new(isRival: false), rivalDuel = new(isRival: true);
    private readonly DuelStart duelStart = new();
    private readonly ReturnCountdown battleReturn = new();
    private readonly ArenaStatus arena = new();
    private readonly SiegeHolder siege = new();
    private readonly TilePosition position = new();

    public void countTimeHS() => battleReturn.update();

    public void setCountTimeHS(int idMap, long time, int second) => battleReturn.start(idMap, time, second);

    public void paintTimeHS(mGraphics g) => battleReturn.paint(g);

    public void setSttArena(sbyte type, sbyte house, short player) => arena.set(type, house, player);

    public void paintSttArena(mGraphics g, int x, int y, int w, int h) => arena.paint(g, x, y, w, h);

    public void paintInfoPlayer(mGraphics g, int x, int y, bool isborder, mFont fontLv)
    {
        // Stands outside the test below because the title boxes are painted in a duel too:
        // bottomOfCounters then keeps the notices under TitleBoxes.bottom.
        if (GameCanvas.currentScreen == GameCanvas.game)
        {
            TitleBoxes.paint(g);
        }

        if (!GameScreen.isShowHoiSinh)
        {
            playerPanel.paint(g, x, y, isborder, fontLv);
        }
    }

    public void paintCombatPower(mGraphics g, int x, int y)
    {
        if (!GameScreen.isShowHoiSinh)
        {
            badges.paintPower(g, x, y);
        }
    }

    public void paintVipHud(mGraphics g)
    {
        if (!GameScreen.isShowHoiSinh)
        {
            HonourBadges.paintVip(g);
        }
    }

    public void PaintIconPlayer(mGraphics g) => icons.paint(g);

    public string getTimex2() => icons.getTimex2();

    public void paintInfoFocus(mGraphics g) => target.paint(g);

    public void paintInfoThachDau(mGraphics g, int x, int y)
    {
        // ownDuel.paint both paints and answers, so it has to come first: duelStart follows only
        // when it returns true.
        if (GameScreen.isShowHoiSinh && ownDuel.paint(g, idCharLoiDai1, x, y))
        {
            duelStart.paint(g);
        }
    }

    public void paintInfoThachDauOtherPlayer(mGraphics g, int x, int y)
    {
        if (GameScreen.isShowHoiSinh)
        {
            rivalDuel.paint(g, idCharLoiDai2, x, y);
        }
    }

    public static void paintHitscr(mGraphics g, bool isMaxdame) => HitFlash.paint(g, isMaxdame);

    public void paintPos_minimap(mGraphics g, int x, int y) => position.paint(g, x, y);

    public void paintIconClan(mGraphics g)
    {
        // The same test makes bottomOfCounters leave room down to SiegeHolder.Bottom, so painting
        // and room stay in step when its map range changes.
        if (isMapchienthanh())
        {
            siege.paint(g);
        }
    }

    /// <summary>The ferry at its landing, or on its way out.</summary>
    public void paintShip(mGraphics g) => ferry.paint(g);

    /// <summary>
    /// Reads another flag than isShipMove, which gets and sets ferry.isSailing.
    /// </summary>
    public bool isFerryLeaving => ferry.isLeaving;

    /// <summary>Ends a departure. The ferry lies at its landing again.</summary>
    public void resetShip() => ferry.reset();
}
