/*
 * Paints the clan's name in capitals, centred, with its icon to the right, and nothing while there
 * is no holder or no picture.
 */
namespace Vardeen.Hud.Counters;

/// <summary>The clan that holds the castle, under the title boxes of its maps.</summary>
internal sealed class SiegeHolder
{
    public const int Bottom = 42;

    private const int Top = 27, Nobody = -1;

    private (string name, string upper, int width) title = ("", "", 0);

    public void paint(mGraphics g)
    {
        var (icon, name) = (PaintInfoGameScreen.idicon, PaintInfoGameScreen.nameclan);
        if (icon == Nobody || ObjectData.getImageIconClan((short)icon) is not { img: { } picture })
        {
            return;
        }

        // Capitals and width are worked out only when another string object arrives, not at each
        // paint.
        if (!ReferenceEquals(title.name, name))
        {
            var upper = name.ToUpperInvariant();
            title = (name, upper, mFont.tahoma_7_black.getWidth(upper));
        }

        AvMain.Font3dColor(g, title.upper, GameCanvas.hw, Top, mFont.CENTER, MainTabNew.COLOR_WHITE);
        // Takes the top left square of the picture: 16 by 48 pixels give 16 by 16.
        var size = Math.Min(picture.image!.getWidth(), picture.image.getHeight());
        g.drawRegion(picture, 0, 0, size, size, mGraphics.TRANS_NONE, GameCanvas.hw + title.width / 2 + 4 + size / 2, Top + 6, MainObject.Middle, mGraphics.isFalse);
    }
}
