namespace Vardeen.Shell;

public partial class GameCanvas
{
    private const int LastTick = 10000;
    private const int AutoReconnectMillis = 5000;
    private const int TipMillis = 600000;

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
            var isCovered = currentDialog != null || menu2.isShowMenu || subDialog != null;
            updateReceiver();
            // A screen updates under a dialog too, and must not take the dialog's taps.
            isPointerSelect &= !isCovered;
            currentScreen?.update();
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
            GameScreen.infoGame.paintInfoChar(g);
        }

        subDialog?.paint(g);
        if (currentDialog != null)
        {
            currentDialog.paint(g);
        }
        else if (menu2.isShowMenu)
        {
            menu2.paintMenu(g);
        }
        else if (ChatTextField.isShow)
        {
            ChatTextField.gI().paint(g);
        }

        resetTrans(g);
        if (hLoad > 0)
        {
            AvMain.fill(0, 0, w, h, 0, g);
        }
    }

    /// <summary>Input goes to exactly one view.</summary>
    private static void updateReceiver()
    {
        if (currentDialog != null)
        {
            currentDialog.update();
        }
        else if (menu2.isShowMenu)
        {
            menu2.updateMenu();
            menu2.updateMenuKey();
        }
        else if (subDialog != null)
        {
            subDialog.update();
        }
        else if (ChatTextField.isShow)
        {
            ChatTextField.gI().updatekey();
            ChatTextField.gI().updatePointer();
        }
        else
        {
            currentScreen?.updatekey();
            currentScreen?.updatePointer();
        }
    }

    private static void setTimeScale()
    {
        var scale = 1.5f;
        if (Player.isNewPlayer && Player.autoExpire > mSystem.currentTimeMillis())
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
