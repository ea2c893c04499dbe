using Vardeen.Art.Core;

namespace Vardeen.Art.Goods;

/// <summary>A thing that players know by its icon; `kind` says what it is for.</summary>
public sealed record Ware(string name, string kind, Action<Canvas> draw);
