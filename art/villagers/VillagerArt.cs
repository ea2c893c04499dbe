using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Vardeen.Art.Core;

namespace Vardeen.Art.Villagers;

/// <summary>Villagers and their portraits, which the server hands out from one catalogue.</summary>
public static class VillagerArt
{
    /// <summary>The number of a portrait is that of its villager, and this.</summary>
    private const int PORTRAITS = 500;

    // A place in this list is a number that servers know.
    private static readonly Villager[] all =
    [
        new Chief(), new Smith(), new Jeweller(), new Apothecary(), new Storekeeper(), new StableKeeper(), new GuildMaster(), new Innkeeper(),
        new Fisherman(), new Monk(), new Weaver(), new Guard(), new Ferryman(), new Cook(), new FortuneTeller(), new Hawker(),
    ];

    private static readonly Lazy<Canvas[]>[] figures = [.. all.Select(villager => new Lazy<Canvas[]>(() => Figure.draw(villager)))];

    private static readonly JsonSerializerOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void add(Gallery gallery)
    {
        for (int i = 0; i < all.Length; i++)
        {
            int number = i;
            gallery.serve($"/villagers/{number}", () => new Sheet(Canvas.strip(figures[number].Value), []), Villager.STEPS);
            gallery.serve($"/villagers/{PORTRAITS + number}", () => new Sheet(Portrait.draw(all[number]), []));
        }
    }

    /// <summary>Tells the server who is who, and puts all of them on one page to look at.</summary>
    public static void describe(string served, string sheets)
    {
        IEnumerable<string> lines = all.Select((villager, i) => "  " + JsonSerializer.Serialize(new
        {
            picture = i,
            portrait = PORTRAITS + i,
            villager.name,
            villager.trade,
            frames = Villager.STEPS,
            width = figures[i].Value[0].width / Gallery.SCALE,
            height = figures[i].Value[0].height / Gallery.SCALE,
        }, plain));
        Gallery.write(Path.Combine(served, "villagers", "villagers.json"), Encoding.UTF8.GetBytes("[\n" + string.Join(",\n", lines) + "\n]\n"));
        Overview.write(sheets, [.. figures.Select(figure => figure.Value)], [.. all.AsParallel().AsOrdered().Select(Portrait.draw)]);
    }
}
