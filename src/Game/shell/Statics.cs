namespace Vardeen.Shell;

/// <summary>Brings the whole game back to its first state, in one visible order.</summary>
public static class Statics
{
    public static void reset()
    {
        Main.initStatics();
        Rms.initStatics();
        CRes.init();
        _ = new T();
    }
}
