/*
 * Shows the map in a window that grows out of the small map in the top right corner and shrinks
 * back, while the game screen keeps updating and painting beneath it. Show resets size and state
 * and gets the picture; each update then moves typeEnd from Opening over Opened and Closing to
 * Closed, and the update after that returns to the game screen. Keys and pointer go through
 * cmdBack to close, which acts only once the window is Opened. The one instance keeps its picture
 * between showings for as long as the map and its tiles stay the same.
 */
namespace Vardeen.World;

/// <summary>The small map grown as large as it gets, over the running world. Any press shrinks it again.</summary>
public sealed class MiniMapFull_Screen : MainScreen
{
    private const int Opening = -1, Opened = 0, Closing = 1, Closed = 2;
    private const int StepsToGrow = 5, wMini = 3;
    private const int ArenaShade = 0x00003C;

    /// <summary>Size of the window now and when it is open, in tiles, and what it grows by in a step.</summary>
    public int maxX, maxY, LimitX, LimitY;
    private int speedShowX, speedShowY;
    private sbyte typeEnd = Opening;

    /// <summary>What of the picture is in the window.</summary>
    public readonly Camera miniCamera = new();
    private readonly iCommand cmdBack;

    /// <summary>The picture of the whole map, and the tiles that it shows.</summary>
    private mImage? picture;
    private (int map, byte[] tiles) shown = (-1, []);

    private MiniMapFull_Screen() => cmdBack = new iCommand(T.back, close);

    public static MiniMapFull_Screen gI() => (MiniMapFull_Screen)(GameCanvas.fullMiniMap ??= new MiniMapFull_Screen());

    private static MiniMap corner => GameCanvas.minimap;

    internal override bool isIdle => true;

    public override void Show()
    {
        init();
        base.Show();
        lastScreen = GameScreen.gI();
    }

    private void init()
    {
        var map = GameCanvas.loadmap;
        (maxX, maxY) = (corner.maxX, corner.maxY);
        // At most the whole map or what fits beside the command height, and at least the small
        // map, so that the window never has to grow backwards. With w 320 and hCommand 20 there is
        // room for 300 / 3 = 100 tiles, but a map 60 tiles wide stops at 60.
        LimitX = Math.Max(maxX, Math.Min(map.mapW, (GameCanvas.w - GameCanvas.hCommand) / wMini));
        LimitY = Math.Max(maxY, Math.Min(map.mapH, (GameCanvas.h - GameCanvas.hCommand) / wMini));
        // At least 1, or a difference of less than five tiles would round to no growth and the
        // window would never be Opened. From 20 to 62 tiles the step is 8, and the sixth step is
        // cut to end at 62.
        speedShowX = Math.Max(1, (LimitX - maxX) / StepsToGrow);
        speedShowY = Math.Max(1, (LimitY - maxY) / StepsToGrow);
        typeEnd = Opening;
        var tiles = MiniMapPicture.fingerprint(map);
        // The map id alone is not enough, because tiles, background colour or zoom can change
        // under the same id. A stored picture is tried before a new one is rendered.
        if (picture == null || shown.map != map.idMap || !tiles.SequenceEqual(shown.tiles))
        {
            shown = (map.idMap, tiles);
            picture = FullMapRecord.load(map, tiles) ?? draw(map, tiles);
        }
    }

    public override void update()
    {
        GameScreen.gI().update();
        switch (typeEnd)
        {
            case Closed:
                GameScreen.gI().Show();
                return;
            case Closing:
                // Shrinks at twice the speed of growing. One side may arrive first and waits at
                // its bound; the state changes when both have arrived.
                maxX = Math.Max(corner.maxX, maxX - 2 * speedShowX);
                maxY = Math.Max(corner.maxY, maxY - 2 * speedShowY);
                typeEnd = maxX == corner.maxX && maxY == corner.maxY ? (sbyte)Closed : (sbyte)Closing;
                break;
            // Serves Opening and Opened alike: at full size the bounds hold the window, and the
            // state stays Opened.
            default:
                maxX = Math.Min(LimitX, maxX + speedShowX);
                maxY = Math.Min(LimitY, maxY + speedShowY);
                typeEnd = maxX == LimitX && maxY == LimitY ? (sbyte)Opened : (sbyte)Opening;
                break;
        }

        // Comes after the resizing, because the camera is computed from maxX and maxY.
        followPlayer();
    }

    public override void updatekey()
    {
        if (typeEnd == Opened && Array.IndexOf(GameCanvas.keyMyHold, true) is >= 0 and var slot)
        {
            cmdBack.perform();
            GameCanvas.clearKeyHold(slot);
        }
    }

    public override void keyBack() => close();

    public override void updatePointer()
    {
        if (typeEnd == Opened && GameCanvas.isPointerDown)
        {
            cmdBack.perform();
        }
    }

    public override void paint(mGraphics g)
    {
        GameScreen.gI().paint(g);
        GameCanvas.resetTrans(g);
        var hud = GameScreen.infoGame;
        var isArena = hud.isMapArena(GameCanvas.loadmap.idMap);
        if (isArena)
        {
            g.fillRect(0, 0, GameCanvas.w, GameCanvas.h, ArenaShade, 1, mGraphics.isFalse);
        }

        // Moves the origin to the window's left edge, so that the right edge stays at the screen's
        // while the width changes.
        g.translate(GameCanvas.w - maxX * wMini, 0);
        MiniMap.paintWindow(g, picture, wMini, maxX * wMini, maxY * wMini, miniCamera);
        GameCanvas.resetTrans(g);
        if (isArena)
        {
            hud.paintSttArena(g, 10, 40, 20, 20);
        }

        hud.paintPos_minimap(g, GameCanvas.w, 0);
    }

    private static mImage draw(LoadMap map, byte[] tiles)
    {
        var pixels = MiniMapPicture.render(map, wMini);
        FullMapRecord.save(map, tiles, pixels);
        return new mImage(new Image(pixels));
    }

    private void close()
    {
        if (typeEnd == Opened)
        {
            typeEnd = Closing;
        }
    }

    /// <summary>A map that is larger than the screen is seen around the player.</summary>
    private void followPlayer()
    {
        var map = GameCanvas.loadmap;
        var player = GameScreen.player;
        // The first pair is the part of the map outside the window, the second puts the player's
        // tile in its middle. With 100 tiles, a window of 60 and the player on tile 50, that is 3
        // * 40 = 120 and 3 * (50 - 30) = 60.
        miniCamera.setAll(wMini * (map.mapW - maxX), wMini * (map.mapH - maxY),
            wMini * (player.x / LoadMap.wTile - maxX / 2), wMini * (player.y / LoadMap.wTile - maxY / 2));
    }
}
