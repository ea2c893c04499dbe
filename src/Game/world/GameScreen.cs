namespace Vardeen.World;

/// <summary>The world while it is played: it holds everything on the current map, steps it and paints it.</summary>
public partial class GameScreen : MainScreen
{
    public static GameScreen gI() => GameCanvas.game ??= new GameScreen();

    public override bool isGameScr() => true;

    public override void Show()
    {
        left = right = center = null;
        if (Main.isPC)
        {
            cmdMenu.isNotShowTab = true;
            left = cmdMenu;
        }

        base.Show();
        isMoveCamera = false;
        GameCanvas.clearAll();
    }

    public static void AddEffWeather(sbyte type, bool isSt, int num, int time) =>
        vecWeather.addElement(new AnimateEffect(type, isSt, num, time));
}
