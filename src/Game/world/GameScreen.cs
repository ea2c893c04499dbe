namespace Vardeen.World;

public partial class GameScreen : MainScreen
{
    public static Player? player;
    public static PaintInfoGameScreen infoGame = new();
    public static MainHelp help = new();
    public static mVector<string> VecInfoChar = new("VecInfoChar"), VecInfoServer = new("VecInfoServer");
    public static mVector<Point> vecStep = new("GameScr vecStep");
    public static int timeResetCam;
    public static bool isMoveCamera;

    public static GameScreen gI() => GameCanvas.game ??= new GameScreen();

    public override bool isGameScr() => true;

    public void setCaptionCmd()
    {
    }

    public static bool isFinishHelp;
}
