using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>
/// A picture that stands on the map, centred on its tile with its foot at the tile's lower edge.
/// `wide` and `deep` tell how many tiles it blocks, from its own tile to both sides and upwards.
/// </summary>
public sealed record Decoration(string name, int width, int height, int wide, int deep, Action<Canvas> draw)
{
    /// <summary>Tiles left free in the middle, for what people walk through.</summary>
    public int gap { get; init; }

    public int offsetX => 12 - width / 2;
    public int offsetY => 24 - height;

    public IEnumerable<(int column, int row)> blocked()
    {
        for (int row = 0; row < deep; row++)
        {
            for (int column = 0; column < wide; column++)
            {
                int place = column - wide / 2;
                if (Math.Abs(place) * 2 >= gap)
                {
                    yield return (place, -row);
                }
            }
        }
    }
}
