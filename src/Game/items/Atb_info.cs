namespace Vardeen.Items;

/// <summary>A line about an item, its colour, and the attribute that it tells of.</summary>
public readonly record struct Atb_info(string info, int id_color, MainInfoItem? of = null);
