namespace Vardeen.Features.Voyage;

/// <summary>The ferry of the two harbours: it lies there until the player sails with it, out of the map and onto the open sea.</summary>
internal sealed class Ferry
{
    /// <summary>Where a passenger stands, from the ferry's own place.</summary>
    public const int DeckX = 30, DeckY = -40;

    private const int Picture = 50, Looped = 1, Speed = 2;

    private static readonly Dictionary<int, Harbour> harbours = new() { [19] = new(1080, 96, 1201, 1), [67] = new(360, 672, 481, 3) };

    private EffectAuto? ship;

    public bool isSailing { get; set; }

    /// <summary>It can be seen on its way out.</summary>
    public bool isLeaving => isSailing && harbours.ContainsKey(GameCanvas.loadmap.idMap);

    /// <summary>The ferry's picture at a point.</summary>
    public static EffectAuto at(int x, int y) => new(Picture, x, y, 0, 0, Looped, 0);

    /// <summary>Stands a player on deck.</summary>
    public static void carry(Player player, int x, int y)
    {
        player.leaveRoad();
        player.resetMove();
        (player.x, player.y) = (x + DeckX, y + DeckY);
        player.dyWater = 0;
        player.Action = MainObject.AC_STAND;
        player.Direction = MainObject.DIR_RIGHT;
        player.updateActionPerson();
    }

    public void reset() => (ship, isSailing) = (null, false);

    public void paint(mGraphics g)
    {
        if (!harbours.TryGetValue(GameCanvas.loadmap.idMap, out var harbour))
        {
            return;
        }

        ship ??= at(harbour.x, harbour.y);
        ship.update();
        if (isSailing)
        {
            ship.x += Speed;
        }

        ship.paint(g);
        if (!isSailing)
        {
            return;
        }

        carry(GameScreen.player, ship.x, ship.y);
        if (ship.x >= harbour.end)
        {
            ShipScr.gI().typeMap = harbour.goal;
            ShipScr.gI().Show();
        }
    }

    /// <summary>Where the ferry lies, how far it is seen, and the number of the other shore.</summary>
    private sealed record Harbour(int x, int y, int end, sbyte goal);
}
