namespace Vardeen.Shell;

public partial class GameCanvas
{
    private const int LastTick = 10000;
    private const int AutoReconnectMillis = 5000;
    private const int TipMillis = 600000;

    private bool isDeathSeen;

    public void update()
    {
        setTimeScale();
        loadmap.update();
        gameTick = gameTick == LastTick ? 0 : gameTick + 1;
        timeNow = mSystem.currentTimeMillis();

        if (hLoad > 0)
        {
            hLoad -= h / 10;
        }

        if (setShowEvent())
        {
            var hud = GameScreen.infoGame;
            hud.updateEvent();
            hud.updateInfoServer();
            hud.updateInfoChar();
            hud.updateInfoCharServer();
        }

        try
        {
            var isCovered = Layers.isCovered;
            Layers.top?.takeInput();
            // A screen updates under a dialog too, and must not take the dialog's taps.
            isPointerSelect &= !isCovered;
            currentScreen?.update();
            showDeath();
        }
        finally
        {
            // A view that fails must not hold on to the input.
            endInputStep();
        }

        if (GameScreen.timeResetCam > 0 && --GameScreen.timeResetCam == 0)
        {
            GameScreen.isMoveCamera = false;
        }

        if (GlobalLogicHandler.isDisconnect)
        {
            GlobalLogicHandler.isDisconnect = false;
            showLoss();
        }

        if (countTips != 0 && mSystem.currentTimeMillis() - countTips >= TipMillis)
        {
            addInfoCharServer(T.Tips + T.mTips[CRes.random(T.mTips.Length)]);
        }
    }

    public void paint(mGraphics g)
    {
        currentScreen?.paint(g);
        if (setShowEvent())
        {
            GameScreen.infoGame.paintShowEvent(g);
            if (!PaintInfoGameScreen.isOverDialog)
            {
                GameScreen.infoGame.paintInfoChar(g);
            }
        }

        Layers.paint(g);
        if (PaintInfoGameScreen.isOverDialog && setShowEvent())
        {
            GameScreen.infoGame.paintInfoChar(g);
        }

        resetTrans(g);
        if (hLoad > 0)
        {
            AvMain.fill(0, 0, w, h, 0, g);
        }
    }

    /// <summary>A death over which a window lies is shown once nothing is asked any more. The dead may open a window again.</summary>
    private void showDeath()
    {
        var isDead = GameScreen.player is { Action: MainObject.AC_DIE };
        if (isDead && !isDeathSeen && !Layers.isCovered && currentScreen != game && currentScreen?.isOver(game) == true)
        {
            currentScreen.showDeath();
        }

        isDeathSeen = isDead && (isDeathSeen || currentScreen == game);
    }

    private static void setTimeScale()
    {
        var scale = 1.5f;
        if (Player.isNewPlayer && Player.autoExpire > mSystem.wallMillis())
        {
            scale = AutoConfigDialog.autoSpeed = Math.Clamp(AutoConfigDialog.autoSpeed, 2, 3);
        }

        Machine.clock.timeScale = scale;
    }

    private static void showLoss()
    {
        // Where nobody plays yet there is nothing to return to, so those screens never log in by themselves.
        var isPlaying = SelectCharScreen.isSelectOk && currentScreen != login && currentScreen != load;
        var text = T.disconnect;
        if (MsgDialog.isAutologin)
        {
            // On the way back already: a server that starts anew may take longer than one try.
            GlobalLogicHandler.arm();
        }
        else if (!isPlaying)
        {
            GlobalLogicHandler.disarm();
        }

        if (!Main.isExit)
        {
            if (isPlaying && Player.isAutoReconnect)
            {
                GlobalLogicHandler.arm(AutoReconnectMillis);
                text = "Mất kết nối. Đang tự động kết nối lại sau 5 giây...";
            }

            MsgDialog.askToLoginAgain(text, isPlaying);
        }

        GameScreen.player?.resetAction();
    }
}
