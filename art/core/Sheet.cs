namespace Vardeen.Art.Core;

/// <summary>A picture and the data by which the game cuts it.</summary>
public sealed record Sheet(Canvas picture, byte[] data);
