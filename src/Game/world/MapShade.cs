namespace Vardeen.World;

/// <summary>What the painter does with the map in hand.</summary>
public static class MapShade
{
    extension(mGraphics g)
    {
        /// <summary>Darkens the whole map except a rectangle.</summary>
        public void fillRecAlpla(int x, int y, int w, int h, int color)
        {
            var map = GameCanvas.loadmap;
            int mapWidth = map.mapW * LoadMap.wTile, mapHeight = map.mapH * LoadMap.wTile;
            g.drawRecAlpa(0, 0, mapWidth, y, color);
            g.drawRecAlpa(0, y, x, mapHeight - y, color);
            g.drawRecAlpa(x, y + h, mapWidth - x, mapHeight - y - h, color);
            g.drawRecAlpa(x + w, y, mapWidth - x - w, h, color);
        }
    }
}
