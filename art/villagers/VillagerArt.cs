using Vardeen.Art.Core;

namespace Vardeen.Art.Villagers;

/// <summary>Villagers and their portraits, which the server hands out.</summary>
public static class VillagerArt
{
    private static readonly Villager[] all = [new Chief(), new Smith(), new Jeweller(), new Apothecary(), new Storekeeper(), new StableKeeper(), new GuildMaster(), new Innkeeper(), new Fisherman(), new Monk(),
        new Weaver(), new Guard(), new Ferryman(), new Cook(), new FortuneTeller(), new Hawker()];

    public static void serve(string folder, string sheets)
    {
        Canvas[][] figures = [.. all.AsParallel().AsOrdered().Select(Figure.draw)];
        Canvas[] portraits = [.. all.AsParallel().AsOrdered().Select(Portrait.draw)];
        Directory.CreateDirectory(sheets);
        Overview.write(sheets, figures, portraits);
    }
}
