/*
 * Builds and paints the backdrop of a map in rows of repeated pictures that end at a given height,
 * hBack. setBackGround picks the sky colour and row sizes by type, loads the pictures and spreads
 * the clouds; it needs the width of the current map, so that must be set before. After that
 * updateCloud drifts the clouds, and paint draws the columns that the camera sees, with the clouds
 * on top. With low graphics only a plain sky is left.
 */
namespace Vardeen.World;

/// <summary>The far view above a map: sky, hills and drifting clouds. It scrolls with the map.</summary>
public sealed class MapBackGround
{
    private const int LowGraphicSky = 0x6AB1D7;
    private const int CloudSpacing = 250, CloudSpread = 125, CloudGone = -80;

    /// <summary>
    /// Indexed by type - 1. The order counts: the painters take entry 0 for the top row and entry 1
    /// for what is below it, and mList3 points at the entries from 2 on.
    /// </summary>
    private static readonly string[][] pictures =
    [
        ["bg1_0", "bg1_1", "bg1_2"],
        ["bg2_0", "bg2_1", "bg2_20", "bg2_21", "bg2_22"],
        ["bg3_0", "bg3_1"],
    ];

    /// <summary>A plain sky in place of the pictures. They aren't loaded later, when the player asks for more.</summary>
    private bool isPlain;
    /// <summary>
    /// hBack is the bottom of the lowest row and hLimit the top of the first one; valueRandom is
    /// the height around which clouds are placed.
    /// </summary>
    private int typeMap, hBack, hLimit, valueRandom, color;

    // Rows from the horizon down; a second width for rows that have one of their own.
    private int w1, w2, h1, h2, h3, size1, size2, nX;

    /// <summary>Which of its pictures each column of the lowest row shows.</summary>
    private int[] mList3 = [];
    private mImage?[] mImg = [];
    private mImage?[] mImgCloud = [];
    private readonly mVector<Point> PosCloud = new();

    /// <summary>What the small map shows in its place.</summary>
    public string colorMini = "";

    public void setBackGround(sbyte type, short h)
    {
        typeMap = type;
        hBack = h;
        isPlain = GameCanvas.lowGraphic;
        if (isPlain)
        {
            setSky(LowGraphicSky);
            return;
        }

        switch (type)
        {
            case 1:
                setSky(0x7ADBE5);
                (w1, h1, h2, h3) = (256, 92, 85, 110);
                // The rows are stacked upwards from hBack: with hBack 400 the first starts at 400
                // - 92 - 85 - 110 = 113, and clouds gather around (113 + 30) / 2 = 71.
                hLimit = hBack - h1 - h2 - h3;
                valueRandom = (hLimit + 30) / 2;
                break;
            case 2:
                setSky(0x5AA5FF);
                // Has to follow setSky, which writes the sky colour here.
                colorMini = "0x4c8f98";
                (w1, h1, h2, h3) = (120, 72, 28, 77);
                hLimit = hBack - h1 - h2 - h3;
                valueRandom = 25;
                break;
            case 3:
                setSky(0x6AB1D7);
                (w1, w2, h1, h2) = (253, 96, 108, 72);
                // Taller backdrops get more rows, up to 5: hBack 400 gives 280 / 72 = 3, so hLimit
                // is 400 - 216 - 108 = 76.
                nX = hBack < 552 ? (hBack - 120) / h2 : 5;
                hLimit = hBack - nX * h2 - h1;
                valueRandom = (hLimit + 30) / 2;
                break;
        }

        var width = GameCanvas.loadmap.maxWMap;
        // One column more than the whole ones covers the rest of the width: 1000 / 256 + 1 = 4. A
        // width of 0 means that no type has set it yet, and must not be divided by.
        size1 = w1 == 0 ? 0 : width / w1 + 1;
        size2 = w2 == 0 ? 0 : width / w2 + 1;
        var names = type is >= 1 and <= 3 ? pictures[type - 1] : [];
        mImg = Array.ConvertAll(names, static name => mImage.createImage($"/bg/{name}.img"));
        mList3 = new int[size1];
        for (var i = 0; i < size1; i++)
        {
            // The choice is made once for each column, so the row looks the same in every frame.
            // Type 3 has no such row, and paintHills doesn't read the list.
            mList3[i] = type == 2 ? 2 + CRes.random(3) : 2;
        }

        spreadClouds(width);
    }

    /// <summary>Moves the clouds by a step.</summary>
    public void updateCloud()
    {
        if (GameCanvas.lowGraphic)
        {
            return;
        }

        foreach (var cloud in PosCloud)
        {
            cloud.x += cloud.vx;
            if (cloud.x < CloudGone)
            {
                // A cloud that has left on the left comes back near the right edge of the map,
                // with a new height, speed and picture.
                cloud.x = GameCanvas.loadmap.maxWMap + CRes.random_Am_0(CloudSpread);
                shape(cloud);
            }
        }
    }

    /// <summary>Paints what is in view; the painter is already moved by the camera.</summary>
    public void paint(mGraphics g)
    {
        var camera = MainScreen.cameraMain;
        // Both are asked: isPlain tells that no pictures were loaded for this map, while
        // lowGraphic may have been switched on since.
        if (isPlain || GameCanvas.lowGraphic)
        {
            if (camera.yCam <= hBack)
            {
                fillSky(g, camera, GameCanvas.h);
            }

            return;
        }

        // The first row is hills, with the sky between them.
        var horizon = hLimit + h1;
        if (typeMap is >= 1 and <= 3 && camera.yCam <= horizon)
        {
            // Fills from the top of the view to the foot of the first row: with the foot at 205
            // and the camera at 50, 155 pixels.
            fillSky(g, camera, horizon - camera.yCam);
        }

        switch (typeMap)
        {
            case 1 or 2:
                paintRows(g, camera);
                break;
            case 3:
                paintHills(g, camera);
                break;
        }

        foreach (var cloud in PosCloud)
        {
            if (cloud.y >= camera.yCam - 10)
            {
                g.drawImage(mImgCloud[cloud.frame], cloud.x, cloud.y, mGraphics.LEFT | mGraphics.VCENTER, mGraphics.isFalse);
            }
        }
    }

    private void setSky(int rgb)
    {
        color = rgb;
        colorMini = $"0x{rgb:x6}";
    }

    private void fillSky(mGraphics g, Camera camera, int height)
    {
        g.setColor(color);
        g.fillRect(camera.xCam, camera.yCam, GameCanvas.w, height, mGraphics.isFalse);
    }

    private void paintRows(mGraphics g, Camera camera)
    {
        // Two extra columns cover those cut off at either side: with a view 320 wide at 300 and w1
        // 256, columns 1 to 3 are painted, as far as size1 allows.
        int first = camera.xCam / w1, end = Math.Min(size1, first + GameCanvas.w / w1 + 2);
        for (var column = first; column < end; column++)
        {
            int x = column * w1, y = hLimit;
            paintRow(g, mImg[0], x, y, h1, camera);
            // y is moved down within the call, so the next row starts from the new value: 113, 205
            // and 290 for type 1 with hBack 400.
            paintRow(g, mImg[1], x, y += h1, h2, camera);
            paintRow(g, mImg[mList3[column]], x, y + h2, h3, camera);
        }
    }

    private void paintHills(mGraphics g, Camera camera)
    {
        int first = camera.xCam / w2, end = Math.Min(size2, first + GameCanvas.w / w2 + 2);
        for (var column = first; column < end; column++)
        {
            for (var row = 0; row < nX; row++)
            {
                paintRow(g, mImg[1], column * w2, hLimit + h1 + row * h2, h2, camera);
            }
        }

        // The hills are w1 wide and the rows under them w2, so the range of columns is worked out
        // again.
        first = camera.xCam / w1;
        end = Math.Min(size1, first + GameCanvas.w / w1 + 2);
        for (var column = first; column < end; column++)
        {
            paintRow(g, mImg[0], column * w1, hLimit, h1, camera);
        }
    }

    private static void paintRow(mGraphics g, mImage? picture, int x, int y, int height, Camera camera)
    {
        // Skips only what lies wholly above the view.
        if (camera.yCam <= y + height)
        {
            g.drawImage(picture, x, y, 0, mGraphics.isFalse);
        }
    }

    private void spreadClouds(int width)
    {
        mImgCloud = [mImage.createImage("/bg/may0.img"), mImage.createImage("/bg/may1.img")];
        PosCloud.removeAllElements();
        for (var i = 0; i < width / CloudSpacing + 1; i++)
        {
            var cloud = new Point(CloudSpread + CloudSpacing * i + CRes.random_Am_0(CloudSpread));
            shape(cloud);
            PosCloud.addElement(cloud);
        }
    }

    private void shape(Point cloud)
    {
        // A low backdrop has hardly any sky.
        var height = Math.Max(1, valueRandom);
        // The floor of 1 in height keeps the range positive where hLimit is far below 0.
        cloud.y = height + CRes.random_Am_0(height);
        // Speeds are negative, so clouds drift left and updateCloud needs to watch the left edge
        // only.
        cloud.vx = -CRes.random(1, 3);
        cloud.frame = CRes.random(0, 2);
    }
}
