using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The gallery of the interface, opened piece by piece, with Vietnamese typed into its field.</summary>
internal static class InterfaceStage
{
    public static void play(Tourist tourist)
    {
        var gallery = new GalleryPage(tourist);
        gallery.open();
        gallery.type("Hiệp sĩ Đá Vôi Ứng");
        tourist.photograph("gallery");
        foreach (var (piece, caption) in GalleryPage.Pieces)
        {
            gallery.show(caption);
            tourist.photograph(piece);
            if (piece == "menu")
            {
                gallery.dragMenu();
                tourist.photograph("menu-dragged");
            }
        }
    }
}
