/*
 * Puts the revive and return commands into the screen's soft keys while the player is dead, and
 * takes them out once he lives. update drives this at each step, while show may also be called
 * directly. The kind of map decides which commands appear and where.
 */
namespace Vardeen.Actors.People;

/// <summary>The buttons under the world with which a dead player revives or returns to the village.</summary>
internal sealed class DeathCommands
{
    private readonly Player player;
    private readonly iCommand revive, goHome;

    public DeathCommands(Player player)
    {
        // The player's two commands must exist by now, since placing them reads their captions.
        this.player = player;
        (revive, goHome) = (player.cmdRevice, player.cmdVeLang);
        place(revive, left);
        place(goHome, right);
    }

    private static int left => iCommand.wButtonCmd / 2;

    private static int right => GameCanvas.w - iCommand.wButtonCmd / 2;

    public void update()
    {
        if (player.Action != MainObject.AC_DIE)
        {
            hide();
        }
        else if (!GameScreen.isShowHoiSinh)
        {
            // Runs at each step while the player is dead and isShowHoiSinh is off, before the
            // buttons are offered.
            AutoReturn.revive();
            show();
        }
    }

    public void show()
    {
        if (GameScreen.infoGame.isMapChienTruong(GameCanvas.loadmap.idMap))
        {
            return;
        }

        var screen = GameScreen.gI();
        switch (LoadMap.typeMap)
        {
            case LoadMap.MAP_THACH_DAU:
                show(ref screen.center, goHome, GameCanvas.hw);
                break;
            case LoadMap.MAP_PHO_BANG:
                show(ref screen.center, revive, GameCanvas.hw);
                break;
            case var _ when !GameScreen.isShowHoiSinh:
                show(ref screen.left, revive, left);
                show(ref screen.right, goHome, right);
                break;
        }
    }

    private void hide()
    {
        var screen = GameScreen.gI();
        // Only keys that still hold these commands are changed, so a command set by someone else
        // stays.
        if (screen.center == goHome || screen.center == revive)
        {
            screen.center = null;
        }

        if (screen.left == revive)
        {
            screen.left = screen.cmdMenu;
        }

        if (screen.right == goHome)
        {
            screen.right = null;
        }
    }

    private static void show(ref iCommand? key, iCommand command, int x)
    {
        // Placed only when the key changes hands; the position must be set anew then, as revive
        // may stand in the middle on one map and at the left on another.
        if (key != command)
        {
            key = command;
            place(command, x);
        }
    }

    private static void place(iCommand command, int x) => command.setPos(x, GameCanvas.h - iCommand.hButtonCmd / 2 - 2, null, command.caption);
}
