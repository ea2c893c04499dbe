namespace Vardeen.Fx.Bursts;

/// <summary>Where lightning has torn the ground. Water and the void beyond the map stay whole.</summary>
public sealed class CrackBurst(EffectEnd burst) : HeldBurst(burst, 19, isLand(burst.x, burst.y) ? longLife() : 0);
