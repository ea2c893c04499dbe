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

    /// <summary>Tools follow the stalls, with room for more of these.</summary>
    private const int TOOLS = 20;

    /// <summary>Where a seller stands, from the middle of the lower edge of the stall.</summary>
    private const int SELLER_Y = -5;

    // A place in this list is a number that servers know.
    private static readonly Villager[] all =
    [
        new Chief(), new Smith(), new Jeweller(), new Apothecary(), new Storekeeper(), new StableKeeper(), new GuildMaster(), new Innkeeper(),
        new Fisherman(), new Monk(), new Weaver(), new Guard(), new Ferryman(), new Cook(), new FortuneTeller(), new Hawker(),
    ];

    private static readonly Lazy<Canvas[]>[] figures = [.. all.Select(villager => new Lazy<Canvas[]>(() => Figure.draw(villager)))];

    /// <summary>What craftsmen stand beside, also for people whom the server dresses itself.</summary>
    private static readonly (string name, Villager owner)[] tools =
        [("Đe rèn", all[1]), ("Rương đồ", all[4]), ("Mõ gỗ", all[9]), ("Guồng quay tơ", all[10]), ("Bếp lò", all[13])];

    private static readonly Lazy<Canvas[]>[] worked = [.. tools.Select(tool => new Lazy<Canvas[]>(() => Figure.drawWork(tool.owner)))];

    private static readonly JsonSerializerOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void add(Gallery gallery)
    {
        for (var i = 0; i < all.Length; i++)
        {
            var number = i;
            gallery.serve($"/villagers/{number}", () => new Sheet(Canvas.strip(figures[number].Value), []), Villager.STEPS);
            gallery.serve($"/villagers/{PORTRAITS + number}", () => new Sheet(Portrait.draw(all[number]), []));
        }

        for (var i = 0; i < Stalls.count; i++)
        {
            var kind = i;
            gallery.serve($"/stalls/{kind}", Stalls.WIDTH, Stalls.HEIGHT, 1, Stalls.STEPS, (canvas, step) => Stalls.draw(canvas, kind, step));
        }

        for (var i = 0; i < tools.Length; i++)
        {
            var number = i;
            gallery.serve($"/stalls/{TOOLS + number}", () => new Sheet(Canvas.strip(worked[number].Value), []), Villager.STEPS);
        }

        foreach (var code in Challenges.codes)
        {
            gallery.serve($"/challenges/{code}", Challenges.WIDTH, Challenges.HEIGHT, 1, 1, (canvas, _) => Challenges.draw(canvas, code));
        }
    }

    /// <summary>Tells the server who is who, and puts all of them on one page to look at.</summary>
    public static void describe(string served, string sheets)
    {
        write(served, "villagers", all.Select((villager, i) => new
        {
            picture = i,
            portrait = PORTRAITS + i,
            villager.name,
            villager.trade,
            frames = Villager.STEPS,
            width = figures[i].Value[0].width / Gallery.SCALE,
            height = figures[i].Value[0].height / Gallery.SCALE,
        }));
        var stalls = Enumerable.Range(0, Stalls.count).Select(i => new { picture = i, name = Stalls.name(i), frames = Stalls.STEPS, dx = 0, dy = SELLER_Y });
        write(served, "stalls", stalls.Concat(tools.Select((tool, i) =>
            new { picture = TOOLS + i, tool.name, frames = Villager.STEPS, dx = -(int)tool.owner.shade.x / Gallery.SCALE, dy = SELLER_Y })));
        Overview.write(sheets, [.. figures.Select(figure => figure.Value)], [.. all.AsParallel().AsOrdered().Select(Portrait.draw)]);
    }

    private static void write<T>(string served, string catalogue, IEnumerable<T> entries)
    {
        var text = "[\n" + string.Join(",\n", entries.Select(entry => "  " + JsonSerializer.Serialize(entry, plain))) + "\n]\n";
        Gallery.write(Path.Combine(served, catalogue, catalogue + ".json"), Encoding.UTF8.GetBytes(text));
    }
}
