namespace Vardeen.Hud.Panels;

/// <summary>The numbers on a bar blink in its colour when little is left.</summary>
internal static class BarFonts
{
    public static mFont health(MainObject actor) => actor.overHP && MainObject.countmp > 5 ? mFont.tahoma_7_red : mFont.tahoma_7_white;

    public static mFont mana(MainObject actor) => actor.overMP && MainObject.countmp > 5 ? mFont.tahoma_7_blue : mFont.tahoma_7_white;
}
