/*
 * Remembers where the player fights, and after a death either revives him there or asks the server
 * to take him back from the village. revive sets isWaitingToReturn, and update acts on it once the
 * player is alive in the village. The remembered map, zone and position are shared through static
 * fields of Player.
 */
namespace Vardeen.Actors.AutoPlay;

/// <summary>Brings a dead player back to life, or from the village back to where he trained.</summary>
internal static class AutoReturn
{
    private const int ReviveSteps = 60, LongestRest = 100, OnTheSpot = 1;

    /// <summary>Called while the player is dead.</summary>
    public static void revive()
    {
        if (GameCanvas.gameTick % ReviveSteps != 0)
        {
            return;
        }

        // Reviving on the spot goes before returning; the latter needs a remembered map, and -1
        // means none.
        if (Player.isAutoRevive)
        {
            GlobalService.gI().gohome(OnTheSpot);
        }
        else if (Player.isAutoReturn && Player.autoTrainMapId != -1)
        {
            Player.isWaitingToReturn = true;
        }
    }

    /// <summary>Called while the player lives.</summary>
    public static void update(Player player)
    {
        if (!Player.isAutoReturn && !Player.isAutoRevive)
        {
            return;
        }

        if (!GameScreen.isMapLang)
        {
            Player.isOnWayBack = false;
            // This comes before the check below because it can set a fight paused by death running
            // again, and the spot is then recorded in the same call.
            Player.fight.endDeath();
        }

        if (Player.fight.isRunning && !GameScreen.isMapLang)
        {
            Player.autoTrainMapId = (short)GameCanvas.loadmap.idMap;
            Player.autoTrainZoneId = LoadMap.Area;
            (Player.autoTrainX, Player.autoTrainY) = ((short)player.x, (short)player.y);
        }
        else if (Player.isWaitingToReturn && GameScreen.isMapLang)
        {
            // Waits for full health, but a tick that divides by 100 sends him back anyway.
            if (player.hp == player.maxHp || GameCanvas.gameTick % LongestRest == 0)
            {
                // Cleared before the request, so that one death asks for one return.
                Player.isWaitingToReturn = false;
                Player.isOnWayBack = true;
                GlobalService.gI().send_auto_return(Player.autoTrainMapId, Player.autoTrainZoneId, Player.autoTrainX, Player.autoTrainY);
            }
        }
        else if (GameCanvas.loadmap.idMap == Player.autoTrainMapId)
        {
            Player.isWaitingToReturn = false;
        }
    }
}
