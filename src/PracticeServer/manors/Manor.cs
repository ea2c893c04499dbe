namespace Vardeen.PracticeServer.Manors;

/// <summary>What grows and lives on a character's own estate. Times are seconds of the server's clock.</summary>
public sealed class Manor
{
    public const int Plots = 12, Species = 6, Crops = 8;

    /// <summary>Clients show how much of this the animals have brought.</summary>
    private const int MostCoinsADay = 5000, CoinsOfAnimal = 5;

    private const int GrowthOfFirst = 40, GrowthOfNext = 10, FirstProduct = 20, NextProduct = 8;

    private readonly Character owner;

    public byte level { get; private set; } = 1;
    public int experience { get; private set; }
    public int bait { get; set; } = 10;
    public int tokens { get; set; }
    public int fishScales { get; set; }
    public int dailyCoins { get; private set; }
    public int casts { get; set; }

    /// <summary>When a fish bites, or null without a line in the pond.</summary>
    public double? biteAt { get; set; }

    public int nextLevel => 100 * level;

    public (sbyte crop, double ripeAt)[] plots { get; } = new (sbyte, double)[Plots];

    /// <summary>The pen of each animal, its species, and when it has something to give.</summary>
    public (sbyte pen, sbyte species, double readyAt)[] animals { get; }

    public Manor(Character owner, double now)
    {
        this.owner = owner;
        for (var i = 0; i < Plots; i++)
        {
            // Every stage can be seen on the first day.
            plots[i] = i < Plots - 2 ? ((sbyte)(i % Crops), now + (i % 5 * 25 - 10)) : ((sbyte)-1, 0);
        }

        animals = [.. Enumerable.Range(0, 9).Select(i => ((sbyte)i, (sbyte)(i % Species), now + FirstProduct + NextProduct * i))];
    }

    public static int growthOf(int crop) => GrowthOfFirst + GrowthOfNext * crop;

    public void learn(int gained)
    {
        experience += gained;
        if (experience >= nextLevel)
        {
            experience -= nextLevel;
            level++;
        }
    }

    /// <summary>Brings in what the animals have had ready for a while. Tells whether there was any.</summary>
    public bool gather(double now, double patience)
    {
        var isAny = false;
        for (var i = 0; i < animals.Length; i++)
        {
            if (now > animals[i].readyAt + patience)
            {
                animals[i].readyAt = now + 2 * FirstProduct + NextProduct * i;
                var earned = Math.Min(CoinsOfAnimal, MostCoinsADay - dailyCoins);
                dailyCoins += earned;
                owner.coins += earned;
                isAny = true;
            }
        }

        return isAny;
    }
}
