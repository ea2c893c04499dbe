/*
 * Draws the scenery in layers that a screen calls for one by one, and moves its clouds. init()
 * loads the pictures and lays out the clouds; after that updateSky() moves them, and the paint
 * methods only read their places. Seven small clouds drift by one pixel a call and start over at
 * the left with a new height and picture. The belt along the lower edge moves by two and works as
 * a ring, in which a piece that has left on the right is put back before the leftmost one.
 */
namespace Vardeen.Entry;

/// <summary>The living scenery behind the entry screens: sky, sea, a boat, drifting clouds and three floating islands.</summary>
public static class BackGround
{
    private const int fillSkyH = 70;
    private const int CLOUD_POS_OFFSET_Y = 10, CloudHeights = 6;
    /// <summary>
    /// The first four clouds are drawn by paint() and paint_SeaCloud(), the other three by
    /// paint_CloudOnLogo(), so a screen can draw its logo between the two groups.
    /// </summary>
    private const int CloudsBehindLogo = 4;
    private const int SkyColor = 0x4B6694, SeaColor = 0x3E7FB0;
    private const int SeaTile = 24;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    public static mImage? mImgSky, mImgSea, mImgFloating, mImgBoat;

    private static readonly mImage?[] mImgCloud = new mImage?[3];
    private static FrameImage? mImgSeaAuto;

    // Clouds remember their picture in color.
    private static readonly Point[] cloudPos = [new(), new(), new(), new(), new(), new(), new()];
    private static int[] staticCloudPos = [];

    public static void initStatics()
    {
        mImgSky = mImgSea = mImgFloating = mImgBoat = null;
        Array.Clear(mImgCloud);
        mImgSeaAuto = null;
        staticCloudPos = [];
        foreach (var cloud in cloudPos)
        {
            cloud.x = cloud.y = cloud.color = 0;
        }
    }

    /// <summary>Loads the pictures that aren't there.</summary>
    public static void LoadBackGround()
    {
        mImgSky ??= mImage.createImage("/bg/sky.img");
        mImgSea ??= mImage.createImage("/bg/sea.img");
        mImgBoat ??= mImage.createImage("/bg/boat.img");
        mImgFloating ??= mImage.createImage("/bg/floating.img");
        mImgCloud[0] ??= mImage.createImage("/bg/cloud0.img");
        mImgCloud[1] ??= mImage.createImage("/bg/cloud1.img");
        mImgCloud[2] ??= mImage.createImage("/bg/cloud2.img");
        mImgSeaAuto ??= new FrameImage(mImage.createImage("/bg/seabg.png"), SeaTile, SeaTile);
    }

    public static void init()
    {
        LoadBackGround();
        foreach (var cloud in cloudPos)
        {
            restart(cloud, CRes.random(Math.Max(1, GameCanvas.w)));
        }

        var width = widthOf(mImgCloud[0]);
        // Two pieces more than fit whole, one to wait at the left and one for the rest of the
        // division: a picture 100 wide on a screen of 320 gives 3 + 2 = 5 pieces, from -100 to
        // 300. Without a picture the width is 0 and the division is left out.
        staticCloudPos = new int[(width > 0 ? GameCanvas.w / width : 0) + 2];
        for (var i = 0; i < staticCloudPos.Length; i++)
        {
            staticCloudPos[i] = width * (i - 1);
        }
    }

    public static void paint(mGraphics g)
    {
        // The world has released them to save memory.
        if (mImgSky == null || mImgSea == null || mImgFloating == null || mImgBoat == null)
        {
            LoadBackGround();
        }

        int w = GameCanvas.w, h = GameCanvas.h;
        var horizon = fillSkyH + heightOf(mImgSky);
        // The flat colors go under the tiles, so that sky and sea are still told apart without
        // pictures; the horizon is then at 70, as a missing picture counts as 0 high.
        AvMain.fill(0, 0, w, horizon, SkyColor, g);
        AvMain.fill(0, horizon, w, h - horizon, SeaColor, g);
        tile(g, mImgSky, fillSkyH, horizon);
        tile(g, mImgSea, horizon, h);
        g.drawImage(mImgBoat, 10, fillSkyH + heightOf(mImgSky) / 2, 0, mGraphics.isFalse);
        paintClouds(g, 0, CloudsBehindLogo, 0);
    }

    /// <summary>The belt of clouds along the lower edge.</summary>
    public static void paint_StaticCloud(mGraphics g)
    {
        foreach (var x in staticCloudPos)
        {
            g.drawImage(mImgCloud[0], x, GameCanvas.h - heightOf(mImgCloud[0]), 0, mGraphics.isFalse);
        }
    }

    public static void paint_CloudOnLogo(mGraphics g) => paintClouds(g, CloudsBehindLogo, cloudPos.Length, 0);

    public static void paint_FloatingPlatform(mGraphics g)
    {
        for (var i = 0; i < 3; i++)
        {
            // The middle island hangs 25 higher than its neighbours: the heights are h - 50, h -
            // 75 and h - 50.
            g.drawImage(mImgFloating, GameCanvas.hw - 80 + 80 * i, GameCanvas.h - 50 - 25 * (i % 2), Centred, mGraphics.isFalse);
        }
    }

    /// <summary>The open sea of a voyage, all over the screen.</summary>
    public static void paint_SeaAuto(mGraphics g)
    {
        // A cycle of 14 ticks shows frame 1 for the first 7 and frame 0 for the rest.
        var frame = GameCanvas.gameTick % 14 < 7 ? 1 : 0;
        for (var x = 0; x <= GameCanvas.w; x += SeaTile)
        {
            for (var y = 0; y <= GameCanvas.h; y += SeaTile)
            {
                mImgSeaAuto?.drawFrame(frame, x, y, mGraphics.TRANS_NONE, g);
            }
        }
    }

    public static void paint_SeaCloud(mGraphics g) => paintClouds(g, 0, CloudsBehindLogo, GameCanvas.hh);

    public static void updateSky()
    {
        foreach (var cloud in cloudPos)
        {
            if (++cloud.x > GameCanvas.w)
            {
                restart(cloud, -widthOf(mImgCloud[1]));
            }
        }

        var leaving = -1;
        for (var i = staticCloudPos.Length - 1; i >= 0; i--)
        {
            staticCloudPos[i] += 2;
            if (staticCloudPos[i] > GameCanvas.w)
            {
                leaving = i;
            }
        }

        if (leaving >= 0)
        {
            // The next index, around the end, is the leftmost piece: of five pieces 100 wide,
            // number 4 passes 320 at 322 while number 0 is at -78, so it goes to -178. This waits
            // until the loop is over because number 0 moves last; earlier, the gap would be wrong
            // by its 2 pixels.
            staticCloudPos[leaving] = staticCloudPos[(leaving + 1) % staticCloudPos.Length] - widthOf(mImgCloud[0]);
        }
    }

    private static void restart(Point cloud, int x)
    {
        cloud.x = x;
        cloud.y = CLOUD_POS_OFFSET_Y * CRes.random(CloudHeights);
        cloud.color = CRes.random(1, 3);
    }

    private static void paintClouds(mGraphics g, int first, int end, int lower)
    {
        for (var i = first; i < end; i++)
        {
            g.drawImage(mImgCloud[cloudPos[i].color], cloudPos[i].x, cloudPos[i].y + lower, 0, mGraphics.isFalse);
        }
    }

    private static void tile(mGraphics g, mImage? picture, int top, int bottom)
    {
        // The loops below step by the picture's own size, and a step of 0 would never reach the
        // end.
        if (mImage.isEmpty(picture))
        {
            return;
        }

        int width = widthOf(picture), height = heightOf(picture);
        for (var y = top; y < bottom; y += height)
        {
            for (var x = 0; x < GameCanvas.w; x += width)
            {
                g.drawImage(picture, x, y, 0, mGraphics.isFalse);
            }
        }
    }

    private static int widthOf(mImage? picture) => picture?.image?.getWidth() ?? 0;

    private static int heightOf(mImage? picture) => picture?.image?.getHeight() ?? 0;
}
