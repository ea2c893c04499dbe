/*
 * Turns the server's byte arrays into the current map, in an order that matters. The table of
 * decorations fills vecMapItem; loadmap then sets the size, the tile set and what each cell is;
 * load_ItemMap last picks templates from that table by number and blocks cells in mapType. Running
 * loadmap after load_ItemMap would wipe those blocks. Data that ends early is logged, and what was
 * read until then stays in use.
 */
namespace Vardeen.World;

// What the server tells about a map.
public partial class LoadMap
{
    private const int UnknownTemplate = 85;

    /// <summary>The tile of each cell, row by row; 0 for none.</summary>
    public int[] mapPaint = [];

    /// <summary>Where one may walk, row by row: one of the T_MAP_ codes.</summary>
    public int[] mapType = [];

    /// <summary>The decorations to choose from, as the server has them.</summary>
    public void load_Table_Map(sbyte[] tableItem)
    {
        // Emptied first because a template's number is its position in the list; leftovers would
        // shift the new ones.
        vecMapItem.removeAllElements();
        readTable(new myReader(tableItem));
    }

    private static void load_Table_Map()
    {
        if (mImage.openFile("/table_item") is { } table)
        {
            readTable(table);
        }
    }

    private static void readTable(myReader table)
    {
        foreach (var template in DecorationRecord.readAll(table))
        {
            // The size before adding becomes the number, so the first template gets 0 and the next
            // 1.
            vecMapItem.addElement(new MainItemMap(vecMapItem.size(), template.image, template.dx, template.dy, template.blocked));
        }

        if (table.hasError)
        {
            Machine.log.error($"The table of decorations ends after {vecMapItem.size()}");
        }
    }

    /// <summary>Takes the tiles of a new map.</summary>
    public void loadmap(sbyte[] mbyte)
    {
        var description = new myReader(mbyte);
        Thacnuoc.removeAllElements();
        mapW = description.readUnsignedByte();
        mapH = description.readUnsignedByte();
        // Must come before the cells are read: both kinds.typeOf and waterfallOf judge a value by
        // the set in use.
        useTileSet(description.readUnsignedByte());

        maxWMap = mapW * wTile;
        maxHMap = mapH * wTile;
        limitW = maxWMap - GameCanvas.w;
        limitH = maxHMap - GameCanvas.h;
        var player = GameScreen.player;
        // The view is centred on where the player is at this moment, so player must be set;
        // initStatics leaves it null.
        MainScreen.cameraMain.setAll(limitW, limitH, player.x - GameCanvas.hw, player.y - GameCanvas.hh);

        limitMap = mapW * mapH;
        mapPaint = new int[limitMap];
        mapType = new int[limitMap];
        // Entries are keyed by cell index of the last map, and freeing one later would write an
        // old type into an unrelated cell here.
        blocked.Clear();
        for (var i = 0; i < limitMap; i++)
        {
            int value = description.readByte();
            mapPaint[i] = value;
            mapType[i] = kinds.typeOf(value);
            if (waterfallOf(value) is var picture and >= 0)
            {
                // The index gives the place: with mapW 40, cell 85 is column 5, row 2.
                Thacnuoc.addElement(new ThacNuoc(picture, i % mapW * wTile, i / mapW * wTile));
            }
        }

        if (description.hasError)
        {
            Machine.log.error($"The tiles of map {idMap} were cut short");
        }

        // Runs after the loop, which would otherwise overwrite the open yard.
        ApplyEstateCollisionOverrides();
        isShowEffAuto = EFF_NORMAL;
        if (isTileMoi() || idMap == Estate)
        {
            mSystem.loadImageMap(maxWMap, maxHMap, idMap);
        }
    }

    /// <summary>Takes what stands on the new map.</summary>
    public void load_ItemMap(sbyte[] mbyte)
    {
        var description = new myReader(mbyte);
        mItemMap.removeAllElements();
        int decorations = description.readShort();
        for (var i = 0; i < decorations && !description.hasError; i++)
        {
            // Arguments are evaluated from left to right, which matches the order in the data:
            // number, column, row.
            place(description.readShort(), description.readShort(), description.readShort());
        }

        // Effects are optional and come last, so low graphics can leave them unread.
        if (description.available() > 0 && !GameCanvas.lowGraphic)
        {
            int effects = description.readShort();
            for (var i = 0; i < effects && !description.hasError; i++)
            {
                // Both texts are read before the guarded call, so the reader already stands at the
                // next effect whatever happens inside it.
                string key = readText(description), value = readText(description);
                Guard.run("Map effect", (key, value), static text => mItemMap.addElement(GameScreen.addEffectAuto(text.key, text.value)));
            }
        }

        if (description.hasError)
        {
            Machine.log.error($"The decorations of map {idMap} were cut short");
        }

        ApplyEstateCollisionOverrides();
        CRes.quickSort1(mItemMap);
    }

    private void place(int number, int column, int row)
    {
        // A number without a template falls back to number 85; the decoration is dropped only when
        // that is missing too.
        if ((vecMapItem.elementAt(number) ?? vecMapItem.elementAt(UnknownTemplate)) is not { } template)
        {
            Machine.log.error($"Map {idMap} has an unknown decoration {number}");
            return;
        }

        // Low graphics drops only decorations that block nothing, so the ways one can walk stay
        // the same.
        if (GameCanvas.lowGraphic && template.Block.Length == 0)
        {
            return;
        }

        // Blocked cells are relative to the decoration: at column 10, row 5, the cell [1, -1]
        // blocks column 11, row 4.
        Block_TileMap_Item(column, row, template.Block);
        var decoration = new ItemMap(template.IDItem, template.IDImage, template.dx, template.dy, template.Block);
        decoration.setInfoItem(column * wTile, row * wTile);
        mItemMap.addElement(decoration);
    }

    /// <summary>The waterfall picture that a tile shows, or -1.</summary>
    private static int waterfallOf(int value) => (idTile, value) switch
    {
        (9, >= 27 and <= 31) => value - 27,
        (10, 18 or 19) => value - 13,
        (11, 38 or 39) => value - 31,
        _ => -1,
    };

    /// <summary>A text of one signed byte a character.</summary>
    private static string readText(myReader reader)
    {
        var length = reader.readUnsignedByte();
        return reader.readBytes(length) is { } bytes
            ? string.Create(length, bytes, static (text, bytes) =>
            {
                for (var i = 0; i < text.Length; i++)
                {
                    text[i] = (char)bytes[i];
                }
            })
            : "";
    }
}
