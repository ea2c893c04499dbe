using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Market;

/// <summary>Some of a thing for a price in Coin. Its owner is null when the server's own players sell it.</summary>
public sealed record MarketOffer(long id, Thing thing, int count, long price, string seller, Character? owner = null);
