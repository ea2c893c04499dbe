namespace Vardeen.Fx.Bursts;

/// <summary>How one kind of burst lives and looks. It is set up by its constructor, and ends with its life unless it says otherwise.</summary>
public abstract class BurstKind(EffectEnd burst) : EffectKind(burst)
{
    protected readonly EffectEnd burst = burst;

    /// <summary>Whether marks can lie there.</summary>
    protected static bool isLand(int x, int y) => GameCanvas.loadmap.getTile(x, y) is not (-1 or LoadMap.T_MAP_SLOW);
}
