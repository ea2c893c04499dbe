namespace Vardeen.Features.Voyage;

/// <summary>The open sea between two harbours, until the server lets the ship arrive.</summary>
public sealed class ShipScr : MainScreen
{
    private const int SpeedUp = -1, AskForSpeed = 2;
    private const int SeaColor = 0x354372, BeyondScreen = 120, FastSpeed = 2;
    private const int AskAgainMillis = 20_000, TooLateMillis = 10_000;

    private static ShipScr? instance;

    /// <summary>The number of the shore ahead.</summary>
    public sbyte typeMap = 1;

    /// <summary>The server has granted a faster crossing.</summary>
    public bool isSpeed;

    private EffectAuto? ship;

    /// <summary>How far the ship has come, which is also where it is on the screen.</summary>
    private int way = 1, y;

    /// <summary>When to ask for the arrival, how long each step of the way takes, and when the last one was.</summary>
    private long timeDone, timeMove, last;

    /// <summary>When the server was first asked to let the ship arrive, 0 before that.</summary>
    private long timeAsked;

    public static ShipScr gI() => instance ??= new ShipScr();

    public static void initStatics() => instance = null;

    /// <summary>Prepares a voyage of so many seconds.</summary>
    public void setShipScr(short maxTime)
    {
        BackGround.LoadBackGround();
        isSpeed = false;
        timeAsked = 0;
        left = right = null;
        center = new iCommand(T.speedUp, SpeedUp, this);
        var millis = Math.Max((short)0, maxTime) * 1000;
        timeDone = mSystem.currentTimeMillis() + millis;
        timeMove = millis / (GameCanvas.w + BeyondScreen);
        way = 0;
        y = 2 * GameCanvas.h / 3;
        ship = Ferry.at(0, y);
    }

    public override void Show()
    {
        Show(GameCanvas.game);
        GameScreen.infoGame.resetShip();
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index == SpeedUp)
        {
            GlobalService.gI().useShip(AskForSpeed);
        }
    }

    public override void update()
    {
        BackGround.updateSky();
        var now = mSystem.currentTimeMillis();
        if (isSpeed)
        {
            way += FastSpeed;
        }
        else if (now - last >= timeMove)
        {
            last = now;
            way++;
        }

        if (isSpeed || timeDone - now <= TooLateMillis)
        {
            center = null;
        }

        if (!GameCanvas.isLost && (isSpeed && timeAsked == 0 ? way >= GameCanvas.w : now >= timeDone))
        {
            timeAsked = timeAsked == 0 ? now : timeAsked;
            timeDone = now + AskAgainMillis;
            GlobalService.gI().useShip(typeMap);
        }

        if (timeAsked > 0)
        {
            GlobalLogicHandler.noticeSilence(timeAsked);
        }

        if (ship != null)
        {
            ship.update();
            ship.x = way;
            Ferry.carry(GameScreen.player, way, y);
        }

        base.update();
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        fill(0, 0, GameCanvas.w, GameCanvas.h, SeaColor, g);
        BackGround.paint_SeaAuto(g);
        ship?.paint(g);
        GameScreen.player.paintPlayer(g, -1);
        BackGround.paint_SeaCloud(g);
        base.paint(g);
    }
}
