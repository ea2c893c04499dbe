namespace Vardeen.World;

// Buttons of the world. Other views show them too.
public partial class GameScreen
{
    /// <summary>The server's form that buys gems: its answer carries two empty texts more than it has fields.</summary>
    public const int ID_DLG_BUY_KC = -32059;

    private const int Interact = 0, OpenMenu = 1;

    public readonly iCommand cmdGiaotiep, cmdMenu;

    public GameScreen()
    {
        hud = new WorldHud(this);
        cmdGiaotiep = new iCommand(T.giaotiep, Interact, this);
        cmdMenu = new iCommand(T.menu, OpenMenu, this);
    }

    public void setCaptionCmd()
    {
        cmdGiaotiep.caption = T.giaotiep;
        cmdMenu.caption = T.menu;
    }
}
