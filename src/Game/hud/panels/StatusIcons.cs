namespace Vardeen.Hud.Panels;

/// <summary>Points that wait to be spent, auto-play and double experience, in a column beside the player's panel.</summary>
internal sealed class StatusIcons
{
    private const int Step = 14, MinuteMillis = 60_000, LateMillis = 60_999;

    private (int minutes, string text) left = (-1, "");

    public void paint(mGraphics g)
    {
        var (x, y) = GameCanvas.isSmallScreen ? (90, 7) : (102, 8);
        var beat = GameCanvas.gameTick / 4 % 2;
        if (Player.diemTiemNang > 0 && !GameScreen.isShowHoiSinh)
        {
            PaintInfoGameScreen.fralevelup?.drawFrame(beat, x, y, mGraphics.TRANS_NONE, MainObject.Middle, g);
        }

        if (Player.diemKyNang > 0 && !GameScreen.isShowHoiSinh)
        {
            PaintInfoGameScreen.fralevelup?.drawFrame(2 + beat, x, y + Step, mGraphics.TRANS_NONE, MainObject.Middle, g);
        }

        if (Player.isAutoFire >= 0)
        {
            g.drawImage(PaintInfoGameScreen.imgauto, x + 1, y + 2 * Step, MainObject.Middle, mGraphics.isFalse);
        }

        if (Player.typeX2 != 1)
        {
            return;
        }

        if (GameCanvas.gameTick % 200 < 100)
        {
            g.drawImage(PaintInfoGameScreen.imgxp, x + 1, y + 3 * Step, MainObject.Middle, mGraphics.isFalse);
        }
        else
        {
            AvMain.Font3dColor(g, getTimex2(), x - 7, y + 36, mFont.LEFT, MainTabNew.COLOR_GREEN);
        }
    }

    /// <summary>What is left of double experience. Minutes that passed unseen are caught up one at a time.</summary>
    public string getTimex2()
    {
        if (Player.timeX2 > 0 && GameCanvas.timeNow - Player.timeSetX2 > LateMillis)
        {
            Player.timeSetX2 += MinuteMillis;
            Player.timeX2--;
        }

        if (left.minutes != Player.timeX2)
        {
            left = (Player.timeX2, PaintInfoGameScreen.getStringTime(Player.timeX2));
        }

        return left.text;
    }
}
