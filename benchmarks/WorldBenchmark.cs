/*
 * Measures GameScreen's update and paint separately, for crowds of 50, 200 and 800 players and for
 * a mixed one. Each case begins with enter, which installs a machine with made-up pictures, loads
 * the map and shows the game screen; only then can figures be placed, as somewhere reads the
 * camera. The method measure warms up for two seconds, then reports median times and mean bytes.
 * FightBenchmark builds its battle with enter, players, addMonsters and paint too, so changes to
 * these move its figures as well.
 */
using System.Diagnostics;
using System.Globalization;
using Vardeen.Support;

namespace Vardeen.Benchmarks;

/// <summary>A step and a repaint of the largest map with a crowd of dressed, named players in view, half of them walking; then with monsters and villagers among them.</summary>
internal static class WorldBenchmark
{
    private const int MapSide = 255, TileSet = 1, Tiles = 60;
    private const int Rounds = 300;
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(2);

    public static void run(Action<string, double> print)
    {
        foreach (var count in (int[])[50, 200, 800])
        {
            enter();
            measure(count.ToString(CultureInfo.InvariantCulture), players(count), print);
        }

        // 200 monsters, 50 villagers and 550 players make 800 again, so this can be held against
        // the largest crowd of players.
        enter();
        addMonsters(200);
        addVillagers(50);
        measure("mixed", players(550), print);
    }

    internal static Other_Players[] players(int count)
    {
        var crowd = new Other_Players[count];
        for (var i = 0; i < count; i++)
        {
            // Ids begin at 2, since the player has 1. Place and goal are then set to the same
            // point, so the first walk finds everyone arrived.
            crowd[i] = dress(new Other_Players(i + 2, MainObject.CAT_PLAYER, "Hiệp sĩ " + i, 0, 0), i);
            (crowd[i].x, crowd[i].y) = (crowd[i].toX, crowd[i].toY) = somewhere();
            GameScreen.addPlayer(crowd[i]);
        }

        return crowd;
    }

    /// <summary>Monsters that walk and fly in every way, and a few that stand.</summary>
    internal static void addMonsters(int count)
    {
        // Enters each kind from 0 up to the last in the catalogue, with a picture under the same
        // number, before any monster is made from it.
        for (var kind = 0; kind <= MainMonster.MONSTER_FLY_CAN_NOT_MOVE; kind++)
        {
            MainMonster.VecCatalogyMonSter.addElement(new CatalogyMonster(kind, 1, 100, kind, "Quái " + kind));
            MainMonster.HashImageMonster.put(kind, new MainImage { img = sheet() });
        }

        for (var i = 0; i < count; i++)
        {
            var (x, y) = somewhere();
            // Kinds take turns by their place in the catalogue. The ids run from 0 to count - 1;
            // the next line and FightBenchmark look monsters up by them.
            MainMonster.createMonster(i, x, y, i % MainMonster.VecCatalogyMonSter.size());
            ((MainMonster)MainObject.get_Object(i, MainObject.CAT_MONSTER)!).isInfo = true;
        }
    }

    private static void addVillagers(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var (x, y) = somewhere();
            var picture = (sbyte)(i % 8);
            GameScreen.HashImageNPC.put(picture, new MainImage { img = sheet() });
            // The id is cast to an sbyte, so villagers have different ids only up to 127; the 50
            // used here fit.
            GameScreen.addPlayer(new NPC("Dân làng " + i, "Nói chuyện", (sbyte)i, picture, (short)x, (short)y, 0, 0, 2));
        }
    }

    private static mImage? sheet() => mImage.createImage(ArrayCast.cast(TestPictures.picture(80, 300)));

    private static void measure(string crowdName, Other_Players[] crowd, Action<string, double> print)
    {
        var g = new mGraphics();
        for (var warmUp = Stopwatch.StartNew(); warmUp.Elapsed < WarmUp;)
        {
            walk(crowd);
            GameScreen.gI().update();
            paint(g);
        }

        long[] steps = new long[Rounds], paints = new long[Rounds];
        long bytes = 0;
        for (var i = 0; i < Rounds; i++)
        {
            GameCanvas.gameTick++;
            // Runs before the meters are read, so that choosing new goals counts neither as time
            // nor as bytes.
            walk(crowd);
            long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            GameScreen.gI().update();
            var middle = Stopwatch.GetTimestamp();
            paint(g);
            paints[i] = Stopwatch.GetTimestamp() - middle;
            steps[i] = middle - start;
            // The bytes cover step and repaint together, although their times are kept apart.
            bytes += GC.GetAllocatedBytesForCurrentThread() - before;
        }

        print("step_ms." + crowdName, Median.milliseconds(steps));
        print("paint_ms." + crowdName, Median.milliseconds(paints));
        print("bytes." + crowdName, (double)bytes / Rounds);
    }

    internal static void paint(mGraphics g)
    {
        GameScreen.gI().paint(g);
        g.reset();
    }

    /// <summary>Every other one has somewhere to go.</summary>
    private static void walk(Other_Players[] crowd)
    {
        for (var i = 0; i < crowd.Length; i += 2)
        {
            // A new goal is given only on arrival; otherwise the goals would jump about in each
            // round and nobody would get anywhere.
            if (crowd[i].x == crowd[i].toX && crowd[i].y == crowd[i].toY)
            {
                (crowd[i].toX, crowd[i].toY) = somewhere();
            }
        }
    }

    /// <summary>
    /// A random point within the part of the map that the camera shows now, so that figures count
    /// for painting and aren't left out of view.
    /// </summary>
    private static (int x, int y) somewhere() =>
        (MainScreen.cameraMain.xCam + CRes.random(GameCanvas.w), MainScreen.cameraMain.yCam + CRes.random(GameCanvas.h));

    private static Other_Players dress(Other_Players player, int i)
    {
        // Four classes and clothes from 0 to 7 are just what storeClothes has stored, with weapon
        // 0 for each class. A wider range here needs more pictures there.
        player.clazz = (sbyte)(i % 4);
        player.figure.hat = player.figure.head = player.figure.body = player.figure.leg = player.figure.eye = player.figure.hair = player.figure.wing = i % 8;
        player.figure.weaponType = 0;
        player.maxHp = 100;
        player.health.tell(100);
        return player;
    }

    /// <summary>
    /// The order matters: tiles are packed before the map is loaded, and clothes are stored before
    /// any player wears them. The real screen is wrapped only after AppCanvas.create.
    /// </summary>
    internal static TestMachine enter()
    {
        var machine = TestMachine.install();
        packTiles(machine.files.packaged);
        AppCanvas.create();
        Machine.screen = new SilentScreen(machine.screen);
        storeClothes();

        // With tiles of 24, 12 for each tile is the middle of the map: 255 * 12 = 3060 of 6120.
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", MapSide * 12, MapSide * 12);
        // Tiles run through 40 characters from '1' to 'X'. As 255 % 40 is 15, each row starts 15
        // further on: the first with '4', the second with 'C'. So tiles above and below each other
        // differ.
        var rows = Enumerable.Range(0, MapSide).Select(static y => string.Concat(Enumerable.Range(0, MapSide).Select(x => (char)('1' + (y * MapSide + x + 3) % 40))));
        GameCanvas.loadmap.loadmap(TestMap.tiles(TileSet, [.. rows]));
        LoadMapScreen.isNextMap = true;
        GameScreen.gI().Show();
        return machine;
    }

    /// <summary>
    /// Pictures under x2 have double size: a tile of 24 becomes 48, and the water sheet of 96 by
    /// 480 holds two columns of ten. The two info bytes are the first water tile and the first
    /// blocked one, in the order in which WorldArt writes them.
    /// </summary>
    private static void packTiles(Dictionary<string, byte[]> package)
    {
        package["res/tile_map_info_" + TileSet] = [26, 41];
        package[$"res/x2/tilewater{TileSet}.png"] = TestPictures.picture(96, 480);
        foreach (var sheet in PainterSight.Beasts.Concat(SpearSight.Spears))
        {
            package[$"res/x2/jobskill/{sheet}.png"] = TestPictures.picture(1152, 192);
        }

        for (var i = 1; i <= Tiles; i++)
        {
            package[$"res/x2/Tile/tile{TileSet}/tile{TileSet}_{i:00}.png"] = TestPictures.picture(48, 48);
        }
    }

    /// <summary>Pictures of clothes and weapons, as an earlier run would have left them.</summary>
    private static void storeClothes()
    {
        var atlas = ArrayCast.cast(TestPictures.picture(60, 80));
        for (var kind = BodyParts.LEG; kind <= BodyParts.WING; kind++)
        {
            // Four bytes for each cut, and 48 more at the end that stay zero. With 2 drawings that
            // is 3 * 2 * 4 + 48 = 72. The loop sets only the last two of each four, to 30 and 40,
            // half the sides of the atlas.
            var cuts = new sbyte[3 * CharPartInfo.DRAWINGS[kind] * 4 + 4 * 6 * 2];
            for (var i = 0; i < 3 * CharPartInfo.DRAWINGS[kind]; i++)
            {
                (cuts[4 * i + 2], cuts[4 * i + 3]) = (30, 40);
            }

            for (short id = 0; id < 8; id++)
            {
                store(kind, id, atlas, cuts);
            }
        }

        for (sbyte clazz = 0; clazz < 4; clazz++)
        {
            // Weapons get kinds that follow one another from the first weapon kind, one for each
            // class, and only id 0.
            store((sbyte)(MainImageDataPartChar.FIRST_WEAPON_KIND + clazz), 0, atlas, [.. Enumerable.Repeat<sbyte[]>([0, 0, 0, 0, 0, 0, 0, 7], 4).SelectMany(strip => strip)]);
        }
    }

    private static void store(sbyte kind, short id, sbyte[] picture, sbyte[] cuts)
    {
        // The order of the fields is the format: the picture's length as a short and again as an
        // int, the picture, then the length of the cuts and the cuts. The name comes from
        // recordName, so that the record is stored under the game's own name for that kind and id.
        var record = new DataOutputStream();
        record.writeShort(picture.Length);
        record.writeInt(picture.Length);
        record.write(picture);
        record.writeShort(cuts.Length);
        record.write(cuts);
        CRes.saveRMS(MainImageDataPartChar.recordName(kind, id), record.toByteArray()!);
    }
}
