using System.Globalization;
using Vardeen.Desktop;
using Vardeen.Showcase;

// gallery: the pieces of the interface to try. card ZOOM: everything that the painter can do.
// effects FILE KIND...: a picture of skill effects, step by step.
DesktopMachine.run(() => args switch
{
    ["gallery"] => new GalleryWindow(),
    ["card", var zoom] => new TestCard(int.Parse(zoom, CultureInfo.InvariantCulture)),
    ["effects", var file, .. var kinds] => new EffectCard(file, Array.ConvertAll(kinds, int.Parse)),
    _ => throw new ArgumentException("usage: gallery | card ZOOM | effects FILE KIND..."),
});
