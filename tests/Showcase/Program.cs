using System.Globalization;
using Vardeen.Desktop;
using Vardeen.Showcase;

// gallery: the pieces of the interface to try. card ZOOM: everything that the painter can do.
DesktopMachine.run(() => args switch
{
    ["gallery"] => new GalleryWindow(),
    ["card", var zoom] => new TestCard(int.Parse(zoom, CultureInfo.InvariantCulture)),
    _ => throw new ArgumentException("usage: gallery | card ZOOM"),
});
