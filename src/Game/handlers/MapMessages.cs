namespace Vardeen.Handlers;

/// <summary>The way into a map.</summary>
internal static class MapMessages
{
    private const int ExitReach = 100, HighestName = 24, LowestName = 56, Margin = 14;
    private const int MapClockSeconds = 30;
    private const int ChangeAreaCommand = 13;

    private static readonly (int left, int right, int top, int bottom) exitKinds = (0, 1, 2, 3);

    /// <summary>
    /// A new map. It is entered once the loading screen has everything else too; one whose description was cut short isn't,
    /// so that the player waits for a whole one.
    /// </summary>
    public static void changeMap(Message message)
    {
        if (MapRecord.read(message.reader()) is not { } record || GameScreen.player is not { } player)
        {
            Machine.log.error("The description of a map can't be used");
            return;
        }

        showLoading();
        Lifetimes.endMap(record.id);
        GameScreen.infoGame.setCountTimeHS(record.id, mSystem.currentTimeMillis(), MapClockSeconds);
        // The view begins where the player stands.
        var map = GameCanvas.loadmap;
        (map.idMap, map.idMapMini, map.nameMap) = (record.id, record.miniMap, record.name);
        place(player, record.column, record.row);
        build(map, record);
        player.useShip = false;
        // Whoever has been away meanwhile isn't carried off.
        GameScreen.infoGame.resetShip();
        (LoadMap.Area, LoadMap.typeMap) = (record.area, record.kind);
        GameScreen.isInPetArea = record.kind == LoadMap.MAP_PET_CONTAINER;
        (GameScreen.isMapLang, GameScreen.isShowHoiSinh) = (record.isVillage, record.isDuel);
        arrive(record.isTele);
        GameCanvas.timenextLogin = GameCanvas.countLogin = 0;
    }

    /// <summary>Another area of the same map.</summary>
    public static void changeArea(Message message)
    {
        var r = message.reader();
        var area = r.readByte();
        int column = r.readShort(), row = r.readShort();
        if (r.hasError || GameScreen.player is not { } player)
        {
            return;
        }

        LoadMap.Area = area;
        showLoading();
        Lifetimes.endArea();
        place(player, column, row);
        arrive(false);
    }

    /// <summary>Offers the areas of the map, each with a colour for how full it is.</summary>
    public static void update_Status_Area(Message message)
    {
        var r = message.reader();
        var loads = r.readAll(r.readByte(), static r =>
        {
            int load = r.readByte(), instead = r.readByte();
            return instead == 0 ? load : instead;
        });
        var names = r.readAll(loads.Length, static r => r.readUTF());
        if (r.hasError)
        {
            return;
        }

        LoadMap.MaxArea = (sbyte)loads.Length;
        LoadMap.mStatusArea = loads;
        GameScreen.isReArea = false;
        var commands = new mVector<iCommand>("Areas");
        for (var i = 0; i < names.Length; i++)
        {
            var command = new iCommand(names[i], ChangeAreaCommand, i, GameScreen.gI());
            if (PaintInfoGameScreen.fraStatusArea is { } colours)
            {
                command.setFraCaption(colours, 1, loads[i]);
            }

            commands.addElement(command);
        }

        GameCanvas.end_Dialog();
        GameCanvas.menu2.startAt(commands, 2, T.khuvuc, false, null);
    }

    /// <summary>The ferry leaves with the player, or sails faster.</summary>
    public static void useShip(Message message)
    {
        const int departure = 0, speed = 2;
        var r = message.reader();
        var (kind, seconds) = (r.readByte(), r.readShort());
        if (r.hasError || GameScreen.player == null)
        {
            return;
        }

        GameScreen.player.useShip = true;
        // Whatever else was asked on land is over.
        GameCanvas.menu2.doCloseMenu();
        switch (kind)
        {
            case departure:
                GameScreen.infoGame.isShipMove = true;
                ShipScr.gI().setShipScr(seconds);
                break;
            case speed:
                ShipScr.gI().isSpeed = true;
                break;
        }
    }

    private static void build(LoadMap map, MapRecord record)
    {
        map.loadmap(record.tiles);
        GameCanvas.mapBack = null;
        if (record.background.kind >= 0)
        {
            GameCanvas.mapBack = new MapBackGround();
            GameCanvas.mapBack.setBackGround(record.background.kind, record.background.height);
        }

        if (record.decorations.Length > 0)
        {
            map.load_ItemMap(record.decorations);
        }

        LoadMap.vecPointChange.removeAllElements();
        foreach (var exit in record.exits)
        {
            setExit(exit, map);
            LoadMap.vecPointChange.addElement(exit);
        }

        GameCanvas.minimap.setSize();
    }

    private static void showLoading()
    {
        LoadMapScreen.isNextMap = false;
        if (GameCanvas.currentScreen != GameCanvas.load)
        {
            GameCanvas.load.Show();
        }
    }

    private static void place(Player player, int column, int row)
    {
        player.x = player.xStand = column * LoadMap.wTile;
        player.y = player.yStand = row * LoadMap.wTile;
        player.leaveRoad();
        player.resetMove();
        player.resetAction();
        if (GameScreen.pet is { } pet)
        {
            (pet.x, pet.y) = (player.x, player.y);
            pet.clearWayPoints();
        }
    }

    private static void arrive(bool isTele)
    {
        GameCanvas.end_Dialog();
        GameCanvas.clearKeyHold();
        GameCanvas.load.isTele = isTele;
        LoadMapScreen.isNextMap = true;
        PetGarden.update();
    }

    /// <summary>Says at which edge an exit lies, and where its hand points.</summary>
    private static void setExit(Point exit, LoadMap map)
    {
        // The hand and the name bob towards the edge, and stay whole on the map.
        exit.x = Math.Clamp(exit.x, Margin, Math.Max(Margin, map.maxWMap - Margin));
        (exit.x2, exit.y2) = (exit.x, exit.y);
        if (exit.x < ExitReach)
        {
            (exit.dis, exit.f, exit.vx) = (exitKinds.left, 0, -1);
            exit.x2 -= 6;
            exit.y2 -= 20;
        }
        else if (exit.x > map.maxWMap - ExitReach)
        {
            (exit.dis, exit.f, exit.vx) = (exitKinds.right, 1, 1);
            exit.x2 += 6;
            exit.y2 -= 20;
        }
        else if (exit.y < map.maxHMap / 2)
        {
            (exit.dis, exit.f, exit.vy) = (exitKinds.top, 2, -1);
            // The hand stands over the name.
            exit.y2 = Math.Max(exit.y, HighestName);
            exit.y = exit.y2 - 10;
        }
        else
        {
            (exit.dis, exit.f, exit.vy) = (exitKinds.bottom, 2, 1);
            exit.y = Math.Min(exit.y, map.maxHMap - Margin);
            // The quick slots cover the lowest part of the view.
            exit.y2 = Math.Min(exit.y - 20, map.maxHMap - LowestName);
        }
    }
}
