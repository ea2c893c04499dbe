namespace Vardeen.Features.Market;

/// <summary>One page of what players offer, and who takes a tax on it.</summary>
internal sealed record MarketPage(string clanOwner, sbyte tax, MainItem[] offers, short number, short count);
