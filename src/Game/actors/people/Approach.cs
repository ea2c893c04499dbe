/*
 * Keeps one pending walk to a villager, started by begin and checked by update at each step. The
 * road array is held both here and by the player, and as long as both are the same array the
 * approach is still on. Arrival, another road or the villager's removal ends it.
 */
namespace Vardeen.Actors.People;

/// <summary>The player walks up to a villager who was tapped from afar, and talks. Any other way that the player takes ends it.</summary>
public sealed class Approach(Player player)
{
    private const int TalkDistance = 48, MostSteps = 100;

    private MainObject? villager;
    private short[]? road;

    public void begin(MainObject villager)
    {
        const int tile = LoadMap.wTile;
        var way = GameScreen.gI().updateFindRoad(villager.x / tile, villager.y / tile, player.x / tile, player.y / tile, MostSteps);
        // Too long a road leaves an approach already under way as it was. A null road passes, and
        // then only nearness or a new road ends the approach.
        if (way?.Length > MostSteps)
        {
            return;
        }

        player.resetXY();
        player.leaveRoad();
        player.posTransRoad = road = way;
        this.villager = villager;
    }

    public void update()
    {
        if (villager is not { isRemove: false })
        {
            end();
            return;
        }

        var isThere = MainObject.getDistance(villager.x, villager.y, player.x, player.y) <= TalkDistance;
        if (isThere)
        {
            player.leaveRoad();
            player.resetAction();
            GameScreen.ObjFocus = villager;
            player.setPointFocus();
        }

        if (isThere || player.posTransRoad != road)
        {
            end();
        }
    }

    public void end()
    {
        villager = null;
        road = null;
    }
}
