/*
 * Registers the small status and tab icons, most of them by stamping a shared symbol on a canvas
 * of twice the given size. Where a picture has several frames, the frame number picks the symbol
 * from a list or a pair, and the list lengths set the frame counts. So the order of a list decides
 * which frame shows what, and adding an entry adds frames by itself.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Small pictures that stand for a tab, a value, an event or a state.</summary>
public static class Icons
{
    /// <summary>
    /// Frame 0 is the bag and frame 13 the paw; moving an entry changes the picture behind a tab
    /// number.
    /// </summary>
    private static readonly Action<Canvas>[] tabs =
    [
        Symbols.bag, Symbols.armour, Symbols.person, Symbols.sword, Symbols.scroll, Symbols.speech, Symbols.coins,
        Symbols.gear, Symbols.stall, Symbols.chest, Symbols.anvil, Symbols.grid, Symbols.clanBag, Symbols.paw,
    ];

    /// <summary>Physical, ice, fire, lightning and poison, as the game numbers its kinds of damage.</summary>
    private static readonly Action<Canvas>[] resistances =
        [Symbols.shield, Symbols.snow, Symbols.flame, Symbols.lightning, Symbols.drop];

    /// <summary>What another player may want, in the game's order. The last one stands for Coin and for a clan's funds.</summary>
    private static readonly Action<Canvas>[] events =
        [Symbols.speech, Symbols.friends, Symbols.party, Symbols.trade, Symbols.swords, Symbols.shield, Symbols.coin];

    public static void add(Gallery gallery)
    {
        gallery.add("/interface/screentab3", 16, 16, tabs.Length, (canvas, kind) => whole(canvas, tabs[kind]));
        gallery.add("/interface/screentab4", 14, 14, 2, (canvas, gem) => whole(canvas, gem == 1 ? Symbols.gem : Symbols.coin));
        gallery.add("/interface/screentab5", 10, 10, resistances.Length, (canvas, kind) => whole(canvas, resistances[kind]));
        gallery.add("/interface/event", 22, 22, events.Length * 2, (canvas, frame) =>
        {
            // Two frames per event, the lit one first: frame 4 is the lit party and frame 5 the
            // dim one, since both halve to 2.
            var lit = frame % 2 == 0;
            Trim.plate(canvas, Shape.circle(22, 22, 22), Palette.wood[1], lit ? Palette.red[1] : Palette.wood[3], lit ? Palette.red[2] : Palette.wood[4]);
            Symbols.stamp(canvas, events[frame / 2], 8, 8, 28);
        });
        gallery.add("/interface/sk_icn", 10, 10, canvas => whole(canvas, Symbols.heart));
        gallery.add("/interface/pk_icn", 10, 10, canvas => whole(canvas, Symbols.skull));
        gallery.add("/interface/arena_icn", 10, 9, canvas => Symbols.stamp(canvas, Symbols.laurel, 1, 0, 18));
        // The square of 30 is taller than the canvas of 28, so it starts at -1 and hangs over by
        // one pixel above and below.
        gallery.add("/interface/mess", 16, 14, canvas => Symbols.stamp(canvas, Symbols.envelope, 1, -1, 30));
        gallery.add("/interface/mailbox_icon", 26, 26, canvas => Symbols.stamp(canvas, Symbols.envelope, 2, 2, 48));
        gallery.add("/interface/gt", 20, 20, canvas => Symbols.stamp(canvas, Symbols.speech, 2, 2, 36));
        gallery.add("/interface/iconauto", 12, 12, canvas => whole(canvas, Symbols.auto));
        gallery.add("/interface/lock", 8, 9, canvas =>
        {
            // The ring goes first so that the lock's body hides its lower half.
            canvas.fill(Shape.ring(8, 7, 4, 2), Palette.stone[3]);
            canvas.body(Shape.box(2, 8, 12, 9, 1), Palette.brass, 3);
            canvas.rect(7, 11, 2, 3, Palette.PLUM);
            canvas.outline(Palette.PLUM);
        });
    }

    /// <summary>
    /// The side comes from the width alone, so this suits square canvases; the arena icon, 20 by
    /// 18, is stamped with its own side.
    /// </summary>
    private static void whole(Canvas canvas, Action<Canvas> symbol) => Symbols.stamp(canvas, symbol, 0, 0, canvas.width);
}
