namespace Vardeen.Hud.Panels;

/// <summary>Points that wait to be spent and auto-play, in a column beside the player's panel, and double experience.</summary>
internal sealed class StatusIcons
{
    private const int Step = 14, MinuteMillis = 60_000, LateMillis = 60_999;

    /// <summary>Beside the VIP level, clear of the notices. A duel's bars push the lower icons down.</summary>
    private const int xDouble = 153, yDouble = 29, yDuel = 54;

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
            g.drawImage(PaintInfoGameScreen.imgauto, x + 1, GameScreen.isShowHoiSinh ? yDuel : y + 2 * Step, MainObject.Middle, mGraphics.isFalse);
        }

        if (Player.typeX2 != 1)
        {
            return;
        }

        var yMiddle = GameScreen.isShowHoiSinh ? yDuel : yDouble;
        if (GameCanvas.gameTick % 200 < 100)
        {
            g.drawImage(PaintInfoGameScreen.imgxp, xDouble, yMiddle, MainObject.Middle, mGraphics.isFalse);
        }
        else
        {
            AvMain.Font3dColor(g, getTimex2(), xDouble, yMiddle - 6, mFont.CENTER, MainTabNew.COLOR_WHITE);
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
