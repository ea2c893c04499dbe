/*
 * Keeps the marks of villagers and quest monsters and paints them over a scaled picture of the
 * map. setSize must run for each new map: it settles the scale, the window and the camera, then
 * has the picture made. paint then draws the frame, the picture, the exits, the people and the
 * tutorial's hand through paintWindow, which takes its own scale and camera. Marks are held in map
 * pixels and scaled when painted, whereas pHelp is already held in units of wMini.
 */
namespace Vardeen.World;

/// <summary>The small map in the corner, seen through a window that follows the player.</summary>
public class MiniMap
{
    /// <summary>
    /// Stands in the type of a mark beside the quest marks of villagers, and is what tells a
    /// monster from a villager.
    /// </summary>
    private const int QuestMonster = 8;
    private const int WidestView = 25, HighestView = 20;
    /// <summary>
    /// Frames of one sheet. The player's direction is itself a frame, and a villager's is 4 plus
    /// its type, so a quest monster, type 8, gets frame 12.
    /// </summary>
    private const int FirstVillager = 4, DeadPlayer = 9, PartyMember = 10, Monster = 11;
    private const int OuterEdge = 0x742812, Gold = 0xF8D36C, InnerEdge = 0x481810, ExitColour = 0x5DEEFF;

    /// <summary>The player's column and row stand in the upper corner.</summary>
    private const int UnderCoordinates = 17;

    /// <summary>Side of a tile on it.</summary>
    public static int wMini;
    public static readonly mVector<NPCMini> vecNPC_Map = new("MiniMap vecNPC_Map");

    /// <summary>Where the tutorial sends the player: a place on the picture, and the map it is on.</summary>
    public static Point? pHelp;

    /// <summary>The picture of the whole map; null until it is made.</summary>
    private static mImage? imgMiniMap;

    /// <summary>How many tiles it shows.</summary>
    public int maxX, maxY;
    public readonly Camera miniCamera = new();

    public static void initStatics()
    {
        wMini = 3;
        vecNPC_Map.removeAllElements();
        pHelp = null;
        imgMiniMap = null;
        MiniMapPicture.initStatics();
    }

    /// <summary>Marks a villager who stands on the map, and gives both the mark that its quests ask for.</summary>
    public static void addNPCMini(NPCMini npc)
    {
        // The villager must already be in the world; otherwise nothing is marked.
        if (MainObject.get_Object(npc.ID, MainObject.CAT_NPC) is not { } villager)
        {
            return;
        }

        SetTypeNPC(villager);
        npc.type = villager.villager.typeNPC;
        for (var i = 0; i < vecNPC_Map.size(); i++)
        {
            // Quest monsters are passed over, as one may have the same id. A villager's older mark
            // is replaced in its place, so adding it again makes no second one.
            if (vecNPC_Map.elementAt(i) is { type: not QuestMonster } mark && mark.ID == npc.ID)
            {
                vecNPC_Map.setElementAt(npc, i);
                return;
            }
        }

        vecNPC_Map.addElement(npc);
    }

    public static void SetTypeNPC(MainObject villager) => villager.villager.typeNPC = MainQuest.markOf(villager.villager.talkId);

    /// <summary>Brings the marks up to date after the quests have changed.</summary>
    public static void updateQuestMarks()
    {
        // The mark is held twice, by the villager and by the small map, so both are renewed.
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor.typeObject == MainObject.CAT_NPC || actor.isNPC())
            {
                SetTypeNPC(actor);
            }
        }

        foreach (var mark in vecNPC_Map)
        {
            // A monster must keep its type, or addMonMini would no longer find its mark and would
            // add another.
            if (mark.type != QuestMonster)
            {
                mark.type = MainQuest.markOf(mark.ID);
            }
        }
    }

    /// <summary>Marks a monster of a quest, or moves its mark.</summary>
    public static void addMonMini(int id, sbyte kind)
    {
        if (MainObject.get_Object(id, kind) is not { } monster)
        {
            return;
        }

        foreach (var mark in vecNPC_Map)
        {
            if (mark.ID == id && mark.type == QuestMonster)
            {
                (mark.x, mark.y) = (monster.x, monster.y);
                return;
            }
        }

        vecNPC_Map.addElement(new NPCMini(id, monster.x, monster.y) { type = QuestMonster });
    }

    /// <summary>Points at a tile of a map.</summary>
    public static void setPoint(int x, int y, int idMap)
    {
        // The one point is reused, with the map's id in frame. The place is scaled by the present
        // wMini, so setSize comes first: column 10 at 3 units becomes 30 - 1 = 29.
        pHelp ??= new Point();
        pHelp.frame = idMap;
        (pHelp.x, pHelp.y) = (x * wMini - wMini / 2, y * wMini - wMini / 2);
    }

    /// <summary>Fits a new map, and makes its picture.</summary>
    public void setSize()
    {
        var smallest = Math.Min(GameCanvas.w, GameCanvas.h);
        // Goes by the shorter side of the screen: 320 gives 3 and 240 gives 2, while 200 or less
        // leaves the value as it is.
        wMini = smallest > 300 ? 3 : smallest > 200 ? 2 : wMini;
        var map = GameCanvas.loadmap;
        maxX = Math.Min(WidestView, map.mapW);
        maxY = Math.Min(HighestView, map.mapH);
        PaintInfoGameScreen.xFocus = GameCanvas.w - maxX * wMini - 55;
        var player = GameScreen.player;
        // First how far the view may scroll, then where it starts, with the player in the middle.
        // On a map 60 tiles wide, with 25 shown at 3 units, it scrolls up to 105; a player in
        // column 30 starts it at 3 * (30 - 12) = 54.
        miniCamera.setAll(wMini * (map.mapW - maxX), wMini * (map.mapH - maxY),
            wMini * (player.x / LoadMap.wTile - maxX / 2), wMini * (player.y / LoadMap.wTile - maxY / 2));
        imgMiniMap = MiniMapPicture.make(map, wMini);
    }

    public void paint(mGraphics g)
    {
        if (GameScreen.isShowHoiSinh || GameScreen.infoGame.isMapchienthanh())
        {
            return;
        }

        paintWindow(g, imgMiniMap, wMini, maxX * wMini, maxY * wMini, miniCamera, UnderCoordinates);
    }

    /// <summary>A framed view of a map's picture, with so many units to a tile, and of everyone who is marked on it.</summary>
    internal static void paintWindow(mGraphics g, mImage? picture, int side, int width, int height, Camera camera, int highestHelp = 3)
    {
        // Each rectangle leaves a rim one pixel wide of the one before. They reach 3 pixels
        // outside the window, whose corner the painter must already be moved to.
        AvMain.fill(-3, -3, width + 6, height + 6, OuterEdge, g);
        AvMain.fill(-2, -2, width + 4, height + 4, Gold, g);
        AvMain.fill(-1, -1, width + 2, height + 2, picture == null ? 0 : InnerEdge, g);
        if (picture == null)
        {
            return;
        }

        // The clip is set before the move, so it stays on the window while all that follows is
        // placed on the picture. Neither is undone here.
        g.setClip(0, 0, width, height);
        g.translate(-camera.xCam, -camera.yCam);
        g.drawImage(picture, 0, 0, 0, mGraphics.isTrue);
        paintExits(g, side);
        paintPeople(g, side);
        // The hand shows only on the map it was set for; asking for frames also keeps the
        // remainder below from dividing by 0.
        if (pHelp is { } help && help.frame == GameCanvas.loadmap.idMap && WorldMapScreen.fraMyPos is { nFrame: > 0 } hand)
        {
            // A target out of view is held at the edge: with the camera at 54 and a width of 75, x
            // stays within 57 to 123, so 29 is painted at 57.
            var x = Math.Clamp(help.x * side / wMini, camera.xCam + 3, camera.xCam + width - 6);
            // Math.Clamp throws if its lower bound is above the upper one, so highestHelp gives
            // way in a low window: at height 12 it is 9 and not 17.
            var y = Math.Clamp(help.y * side / wMini, camera.yCam + Math.Min(highestHelp, height - 3), camera.yCam + height - 3);
            hand.drawFrame(GameCanvas.gameTick / 2 % hand.nFrame, x, y, mGraphics.TRANS_NONE, MainObject.Middle, g);
        }
    }

    private static void paintExits(mGraphics g, int side)
    {
        g.setColor(ExitColour);
        foreach (var exit in LoadMap.vecPointChange)
        {
            // Multiplying first keeps parts of a tile: 36 pixels at 3 units give 4, where mark,
            // which divides first, gives 3.
            var (x, y) = (side * exit.x / LoadMap.wTile, side * exit.y / LoadMap.wTile);
            switch (exit.dis)
            {
                // The bar is one tile thick and four long: upright and left of the point for 0,
                // upright and right of it for 1, lying below it for the rest.
                case 0:
                    g.fillRect(x - side, y - 2 * side, side, 4 * side, mGraphics.isTrue);
                    break;
                case 1:
                    g.fillRect(x, y - 2 * side, side, 4 * side, mGraphics.isTrue);
                    break;
                default:
                    g.fillRect(x - 2 * side, y, 4 * side, side, mGraphics.isTrue);
                    break;
            }
        }
    }

    private static void paintPeople(mGraphics g, int side)
    {
        // On this kind of map every monster is shown, straight from the list of actors; elsewhere
        // only those marked by addMonMini are.
        if (LoadMap.typeMap == LoadMap.MAP_PHO_BANG)
        {
            foreach (var actor in GameScreen.Vecplayers)
            {
                if (actor.typeObject == MainObject.CAT_MONSTER)
                {
                    mark(g, side, Monster, actor.x, actor.y);
                }
            }
        }

        foreach (var villager in vecNPC_Map)
        {
            mark(g, side, FirstVillager + villager.type, villager.x, villager.y);
        }

        var player = GameScreen.player;
        mark(g, side, player.Action == MainObject.AC_DIE ? DeadPlayer : player.Direction, player.x, player.y);
        if (Player.party is not { } party)
        {
            return;
        }

        foreach (var member in party.vecPartys)
        {
            // A member on another map has a position that means nothing here, and the player,
            // known by name, is already painted.
            if (member.idMap == GameCanvas.loadmap.idMap && member.name != player.name)
            {
                mark(g, side, PartyMember, member.x, member.y);
            }
        }
    }

    /// <summary>
    /// Rounds down to the corner of the tile, so a mark moves by whole tiles. Without the sheet
    /// nothing is painted.
    /// </summary>
    private static void mark(mGraphics g, int side, int frame, int x, int y) => AvMain.fraObjMiniMap?.drawFrame(
        frame, x / LoadMap.wTile * side, y / LoadMap.wTile * side, mGraphics.TRANS_NONE, MainObject.Middle, g);
}
