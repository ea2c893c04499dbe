namespace Vardeen.Pictures;

/// <summary>The ground of some maps is one large picture, cut into squares that are loaded when they come into view.</summary>
public static class GroundSquares
{
    private const int Square = 256;

    public static readonly mVector<ItemMapSprite> totalImageMap = new();

    extension(mSystem)
    {
        /// <summary>Cuts the ground of a map of that size, in logical units, into squares.</summary>
        public static void loadImageMap(int w, int h, int idMap)
        {
            totalImageMap.removeAllElements();
            var zoom = mGraphics.zoomLevel;
            var side = Square * zoom;
            var columns = getTotalColumOrRow(w * zoom);
            var rows = getTotalColumOrRow(h * zoom);
            for (var i = 0; i < columns * rows; i++)
            {
                var (row, column) = Math.DivRem(i, columns);
                totalImageMap.addElement(new ItemMapSprite
                {
                    path = $"imagemap/x{zoom}/map{idMap}/m_{i + 1:00}",
                    x = column * Square,
                    y = row * Square,
                    wimg = Math.Min(side, w * zoom - column * side),
                    himg = Math.Min(side, h * zoom - row * side),
                });
            }
        }

        /// <summary>How many squares cover that many device pixels.</summary>
        public static int getTotalColumOrRow(int wh)
        {
            var side = Square * mGraphics.zoomLevel;
            return Math.Max(1, (wh + side - 1) / side);
        }

        /// <summary>A packaged picture by its full path, with the second at which it was loaded; null when it is missing.</summary>
        public static mImage? loadImageByPNG(string path, ref int timeRemove, ref bool isLoadOK)
        {
            if (Image.createImage(path) is not { } image)
            {
                return null;
            }

            timeRemove = (int)(mSystem.currentTimeMillis() / 1000);
            isLoadOK = true;
            return new mImage(image);
        }
    }
}
