using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Stalls;

/// <summary>Some of a thing for a price in gems. A customer takes all of it.</summary>
public sealed record StallOffer(Thing thing, int price, short count = 1);

/// <summary>What somebody sells on the street, under a sign.</summary>
public sealed record Stall(string sign, List<StallOffer> offers);
