using System.Globalization;
using Vardeen.Desktop;
using Vardeen.Showcase;

// play: the game, which tells what it shows. gallery: the pieces of the interface to try. card ZOOM: everything that the painter can do.
// effects FILE KIND...: a picture of skill effects, step by step. @KIND is a status, which appears on an actor by itself, +KIND a burst,
// class4.7 a column of a newer class, job0.1 the first own skill of a class, form219.7 a skill of a great form.
DesktopMachine.run(() => args switch
{
    ["play"] => new WatchedWindow(),
    ["gallery"] => new GalleryWindow(),
    ["card", var zoom] => new TestCard(int.Parse(zoom, CultureInfo.InvariantCulture)),
    ["effects", var file, .. var kinds] => new EffectCard(file, kinds),
    _ => throw new ArgumentException("usage: play | gallery | card ZOOM | effects FILE KIND..."),
});
