using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>
/// A picture that stands on the map, its foot at the lower edge of its tile. It is centred on the tiles that it
/// blocks: `wide` of them about its own tile (an even number has one more on the left), and `deep` upwards.
/// </summary>
public sealed record Decoration(string name, int width, int height, int wide, int deep, Action<Canvas> draw)
{
    /// <summary>Tiles left free in the middle, for what people walk through.</summary>
    public int gap { get; init; }

    /// <summary>How far it reaches below its own tile. What lies flat does, so that nobody near it is painted under it.</summary>
    public int sunk { get; init; }

    public int offsetX => (wide > 0 && wide % 2 == 0 ? 0 : 12) - width / 2;
    public int offsetY => 24 - height + sunk;

    public IEnumerable<(int column, int row)> blocked()
    {
        for (var row = 0; row < deep; row++)
        {
            for (var column = 0; column < wide; column++)
            {
                var place = column - wide / 2;
                if (Math.Abs(place) * 2 >= gap)
                {
                    yield return (place, -row);
                }
            }
        }
    }
}
