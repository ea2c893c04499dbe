namespace Vardeen.Fx;

/// <summary>Lights that run around something upgraded.</summary>
public class Effect_UpLv_Item
{
    public void paintUpgradeEffect(int x, int y, int upgrade, int w, mGraphics g, int lech)
    {
    }
}
