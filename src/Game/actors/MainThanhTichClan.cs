namespace Vardeen.Actors;

/// <summary>An achievement of a clan, and how often it was earned.</summary>
public sealed record MainThanhTichClan(sbyte id, sbyte num, string nameThanhTich);
