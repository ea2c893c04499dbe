namespace Vardeen.Fx.Projectiles;

/// <summary>How the head of a projectile is drawn: three views, turned and mirrored into 16 directions.</summary>
public static class Arrow
{
    private static readonly int[] ARROWINDEX = [0, 15, 37, 52, 75, 105, 127, 142, 165, 195, 217, 232, 255, 285, 307, 322, 345, 370];

    public static readonly int[] TRANSFORM = [0, 0, 0, 7, 6, 6, 6, 2, 2, 3, 3, 4, 5, 5, 5, 1];

    /// <summary>The direction of an angle that runs against the clock; 0 points right.</summary>
    public static int findDirIndexFromAngle(int angle)
    {
        for (var i = 0; i < TRANSFORM.Length; i++)
        {
            if (ARROWINDEX[i] <= angle && angle <= ARROWINDEX[i + 1])
            {
                return i;
            }
        }

        return 0;
    }
}
