namespace Vardeen.Shell;

/// <summary>
/// What lies over what, in the one order that holds for everything: painting goes up through it, and whoever lies on top has the input.
/// </summary>
public static class Layers
{
    private const int Screen = 0, Highest = 4;

    /// <summary>Whoever has the presses, and the keys that type nothing.</summary>
    public static AvMain? top => topFrom(Highest);

    /// <summary>Something lies over the screen.</summary>
    public static bool isCovered => top != GameCanvas.currentScreen;

    /// <summary>Nothing lies over the screen, or only a hint.</summary>
    public static bool hasRoomForHint => GameCanvas.currentDialog is null or MsgDialog { isHint: true } && topFrom(Highest - 1) == GameCanvas.currentScreen;

    /// <summary>Nothing is shown that the player may be choosing from, only the world and what tells of it.</summary>
    public static bool isIdle
    {
        get
        {
            var height = Highest;
            while (height >= Screen && at(height)?.isIdle != false)
            {
                height--;
            }

            return height < Screen;
        }
    }

    /// <summary>Whoever gets what is typed. A question or a menu that comes up over a text leaves it the letters.</summary>
    public static AvMain? typedInto
    {
        get
        {
            var height = Highest;
            while (height >= Screen && at(height)?.hasText != true)
            {
                height--;
            }

            return at(height);
        }
    }

    /// <summary>Paints what lies over the screen.</summary>
    public static void paint(mGraphics g)
    {
        for (var height = Screen + 1; height <= Highest; height++)
        {
            at(height)?.paint(g);
        }
    }

    private static AvMain? topFrom(int height)
    {
        while (height > Screen && at(height) == null)
        {
            height--;
        }

        return at(height);
    }

    private static AvMain? at(int height) => height switch
    {
        Screen => GameCanvas.currentScreen,
        1 => ChatTextField.isShow ? ChatTextField.gI() : null,
        2 => GameCanvas.subDialog,
        3 => GameCanvas.menu2.isShowMenu ? GameCanvas.menu2 : null,
        Highest => GameCanvas.currentDialog,
        _ => null,
    };
}
