/*
 * Turns taps on the world into a chosen actor or a walk. tapExit answers only for taps beside an
 * exit and gives the player the road at once, while tap takes whatever is under the pointer and
 * sorts it in a fixed order: a tile marked by the help, an actor in reach, an NPC farther off, the
 * ground. A tap on the ground only stores a road in posTam and starts timeMove; update counts down
 * and hands the road over through setOff. Clearing posTam is therefore enough to call off a walk,
 * even while the count runs on.
 */
namespace Vardeen.Hud.Controls;

/// <summary>Taps on the world: the player walks to exits and over the ground, and chooses actors.</summary>
internal sealed class WorldTaps
{
    /// <summary>
    /// ExitReach is half the side of the square around an exit, so 12 gives 24 by 24 pixels.
    /// ExitSteps and GroundSteps limit the length of a road.
    /// </summary>
    private const int ExitReach = 12, ExitSteps = 16, GroundSteps = 100;
    private const int NearActor = 40;
    private const int StepsOfMark = 9, StepsToTurn = 1, StepsToSetOff = 3;

    /// <summary>Actors already chosen at the spot that is being tapped.</summary>
    private readonly mVector<MainObject> vecfocus = new("PaintInfoGameScreen vecfocus");

    /// <summary>The road to the ground that was tapped, and the steps until the player takes it.</summary>
    private short[]? posTam;
    /// <summary>
    /// Counts updates down to 0, and the road is handed over in the update that finds 1. Set to 3,
    /// it starts the walk in the third update; set to 1, in the next one.
    /// </summary>
    private int timeMove;

    public bool tapExit()
    {
        var player = GameScreen.player;
        var camera = MainScreen.cameraMain;
        foreach (var exit in LoadMap.vecPointChange)
        {
            // Exits have map coordinates and taps have screen coordinates, so the camera is
            // subtracted: an exit at 300 with the camera at 200 is tapped from 88 to 112.
            if (GameCanvas.takeTap(exit.x - camera.xCam - ExitReach, exit.y - camera.yCam - ExitReach, 2 * ExitReach, 2 * ExitReach))
            {
                stop(player);
                mark(exit.x, exit.y);
                Player.timeFocus = StepsOfMark;
                // The road also goes into posTam, so a count left from an earlier tap on the
                // ground hands over this road and not the old one. Without a road both fields
                // become null, and the exit stays marked.
                posTam = findRoad(player, exit.x, exit.y, ExitSteps);
                player.leaveRoad();
                player.posTransRoad = posTam;
                takeOver(player);
                return true;
            }
        }

        return false;
    }

    public bool tap()
    {
        // The result is ignored: the code below goes by the pointer's position, and the caller
        // gets true even when the tap leads to nothing.
        GameCanvas.takeTap();
        tapWorld(GameScreen.player, MainScreen.cameraMain.xCam + GameCanvas.px, MainScreen.cameraMain.yCam + GameCanvas.py);
        return true;
    }

    public void forget()
    {
        posTam = null;
        timeMove = 0;
        vecfocus.removeAllElements();
    }

    /// <summary>Hands the road to the player when it is time to take it.</summary>
    public void update()
    {
        if (timeMove > 0)
        {
            if (timeMove == 1 && posTam != null)
            {
                setOff(GameScreen.player, posTam);
            }

            timeMove--;
        }
    }

    private void tapWorld(Player player, int x, int y)
    {
        var isDead = player.Action == MainObject.AC_DIE;
        // The mark goes before actors that stand on it. If no road is found and the player isn't
        // on one, a road of a single tile is made, with the column above the low eight bits and
        // the row in them: column 5, row 7 gives 5 * 256 + 7 = 1287.
        if (!isDead && GameScreen.help.isMark(x, y))
        {
            tapGround(player, x, y);
            if (player.posTransRoad == null)
            {
                // There is no road to the next tile, though the mark may lie there.
                posTam ??= [(short)(x / LoadMap.wTile << 8 | y / LoadMap.wTile)];
            }

            return;
        }

        // For a dead player every distance counts as in reach, and choosing an actor is all that a
        // tap can do. setObjectNear records its choice in vecfocus, so it stands last in each
        // condition and runs only when the others hold.
        var isInReach = isDead || MainObject.getDistance(x, y, player.x, player.y) <= player.wFocus - 15;
        if (!player.isCapCha() && isInReach && setObjectNear(x, y) is { } actor)
        {
            tapActor(player, actor);
        }
        else if (!isDead && !player.isCapCha() && setObjectNear(x, y) is { } villager && villager.isNPC() && villager.canFocus())
        {
            posTam = null;
            player.wayToTalk.begin(villager);
        }
        else if (!isDead)
        {
            tapGround(player, x, y);
        }
    }

    /// <summary>
    /// Focuses the actor, and if it is near enough also shows its info and the focus effect and
    /// drops a waiting road.
    /// </summary>
    private void tapActor(Player player, MainObject actor)
    {
        if (actor.typeObject != MainObject.CAT_MONSTER)
        {
            takeOver(player);
        }

        if (!actor.canFocus() || FocusChoice.isCustomer(actor))
        {
            return;
        }

        actor.timeStand = 5;
        GameScreen.ObjFocus = actor;
        // Reach was checked for the tap, not for the actor. A tap at wFocus - 15 from the player
        // can choose an actor 30 farther out, at wFocus + 15, which is focused but gets no effect
        // and leaves the waiting road alone.
        if (MainObject.getDistance(actor.x, actor.y, player.x, player.y) > player.wFocus)
        {
            return;
        }

        player.setPointFocus();
        PaintInfoGameScreen.isPaintInfoFocus = true;
        // Number and kind must be chosen together, since an actor that isn't named by its ID is
        // announced as an NPC under getIDnpc.
        var (id, kind) = actor.isNamedById ? (actor.ID, actor.typeObject) : (actor.getIDnpc(), MainObject.CAT_NPC);
        var isPeaceful = actor.typeObject != MainObject.CAT_MONSTER;
        GameScreen.addEffectKill(
            EffectSkill.EFF_FOCUS, player.ID, MainObject.CAT_PLAYER, id, kind, 0, actor.hp, isPeaceful ? (sbyte)1 : (sbyte)0);
        posTam = null;
    }

    /// <summary>
    /// Marks the spot, looks for a road and starts the count. Tiles that are empty or can't be
    /// entered only cancel the waiting road. When isLevelPoint is false no road is sought, so a
    /// standing player gets the mark alone.
    /// </summary>
    private void tapGround(Player player, int x, int y)
    {
        if (GameCanvas.loadmap.getTile(x, y) is LoadMap.T_MAP_NULL or LoadMap.T_MAP_STAND)
        {
            posTam = null;
            return;
        }

        mark(x, y);
        posTam = PaintInfoGameScreen.isLevelPoint ? findRoad(player, x, y, GroundSteps) : null;
        if (posTam == null && player.posTransRoad != null)
        {
            // Who forgot the tile ahead would cut the corner to the one after it, through a wall.
            return;
        }

        stop(player);
        timeMove = player.posTransRoad != null ? StepsToTurn : StepsToSetOff;
    }

    /// <summary>
    /// If the player is dead, firing or has a quest open, the road stays in posTam, but update
    /// still brings the count to 0, so it isn't tried again until another tap starts the count.
    /// </summary>
    private void setOff(Player player, short[] road)
    {
        if (player.Action is MainObject.AC_DIE or MainObject.AC_FIRE || player.currentQuest != null)
        {
            return;
        }

        // Who is walking already stands between the first two tiles.
        var first = player.posTransRoad != null ? 1 : 0;
        player.resetMove();
        player.leaveRoad();
        player.countAutoMove = first;
        player.posTransRoad = road;
        posTam = null;
        Player.timeFocus = StepsOfMark;
        if (Player.timeResetAuto <= 0)
        {
            takeOver(player);
        }
    }

    private static void takeOver(Player player)
    {
        if (Player.isAutoFire == 1)
        {
            player.setCurAutoFire();
        }
    }

    private static void stop(Player player) => (player.toX, player.toY) = (player.x, player.y);

    private static void mark(int x, int y) => (Player.xFocus, Player.yFocus) = (x, y);

    /// <summary>
    /// Works in tiles, hence the divisions. A road longer than the limit counts as none: with 100
    /// steps, 101 tiles give null.
    /// </summary>
    private static short[]? findRoad(Player player, int x, int y, int steps)
    {
        const int tile = LoadMap.wTile;
        var road = GameScreen.gI().updateFindRoad(x / tile, y / tile, player.x / tile, player.y / tile, steps);
        return road?.Length > steps ? null : road;
    }

    /// <summary>The actor that a tap means. Further taps on the same spot go through all who stand there.</summary>
    private MainObject? setObjectNear(int x, int y)
    {
        // best is the limit for actors not yet chosen here, nearest the distance of the closest
        // one whether chosen or not. With A at 10 and B at 20 pixels, the first tap gives A, the
        // second finds A in vecfocus and gives B, and the third finds both there, empties the list
        // and starts again with A.
        int best = NearActor, nearest = int.MaxValue;
        MainObject? chosen = null, first = null;
        for (var i = 0; i < GameScreen.Vecplayers.size(); i++)
        {
            if (GameScreen.Vecplayers.elementAt(i) is not { } actor || !canTap(actor))
            {
                continue;
            }

            // Aims at a point above the actor's feet by a quarter of hOne, so 10 pixels higher for
            // 40.
            var distance = MainObject.getDistance(x, y, actor.x, actor.y - actor.hOne / 4);
            var isWanted = Player.isFocusNPC && actor.typeObject == MainObject.CAT_NPC;
            // While an NPC is wanted on such a map, it is measured against the full 40 pixels, so
            // an actor closer to the tap doesn't shut it out.
            if (distance >= (isWanted && GameScreen.isMapLang ? NearActor : best))
            {
                continue;
            }

            if (distance < nearest)
            {
                first = actor;
                nearest = distance;
            }

            if (!vecfocus.contains(actor))
            {
                chosen = actor;
                best = distance;
            }

            if (isWanted)
            {
                // The first wanted NPC in reach uses up the request and ends the search, so later
                // actors in the list aren't looked at.
                Player.isFocusNPC = false;
                Player.timeFocusNPC = 0;
                break;
            }
        }

        if (chosen == null)
        {
            // Reached when everyone near has had a turn, and also when nobody is near, so a tap on
            // bare ground starts the round anew.
            vecfocus.removeAllElements();
            chosen = first;
        }

        if (chosen != null)
        {
            vecfocus.addElement(chosen);
        }

        return chosen;
    }

    /// <summary>
    /// The order matters: dead monsters are refused everywhere, then an arena admits its NPCs
    /// before the general rules. Among the rest an arena leaves only actors whose typePk differs
    /// from the player's.
    /// </summary>
    private bool canTap(MainObject actor)
    {
        if (actor.typeObject == MainObject.CAT_MONSTER && actor.Action == MainObject.AC_DIE)
        {
            return false;
        }

        var isArena = GameScreen.infoGame.isMapArena(GameCanvas.loadmap.idMap);
        if (isArena && actor.typeObject == MainObject.CAT_NPC)
        {
            return true;
        }

        return actor != GameScreen.player && actor.typeObject is not (MainObject.CAT_PET or MainObject.CAT_MOUNT) && !actor.statuses.isDongBang
            && !actor.isLuaThieng() && (isArena ? actor.typePk != GameScreen.player.typePk : !actor.isThacNuoc());
    }
}
