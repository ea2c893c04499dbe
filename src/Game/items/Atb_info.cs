namespace Vardeen.Items;

/// <summary>A line about an item, and its colour.</summary>
public readonly record struct Atb_info(string info, int id_color);
