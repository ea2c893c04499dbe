/*
 * Translates a window key code with one switch: runs of keys by their distance from the first, the
 * others one by one.
 */
using Microsoft.Xna.Framework.Input;
using Key = Vardeen.Host.Key;

namespace Vardeen.Desktop;

/// <summary>The window's key codes in the game's terms.</summary>
internal static class KeyMap
{
    /// <summary>
    /// Each range relies on both enums numbering its keys in the same order without gaps: NumPad7
    /// lies 7 past NumPad0 and gives Digit0 + 7, as D7 does. Unlisted keys, such as F4, give None.
    /// </summary>
    public static Key find(Keys code) => code switch
    {
        >= Keys.A and <= Keys.Z => Key.A + (code - Keys.A),
        >= Keys.D0 and <= Keys.D9 => Key.Digit0 + (code - Keys.D0),
        >= Keys.NumPad0 and <= Keys.NumPad9 => Key.Digit0 + (code - Keys.NumPad0),
        >= Keys.F1 and <= Keys.F3 => Key.F1 + (code - Keys.F1),
        Keys.Space => Key.Space,
        Keys.OemMinus or Keys.Subtract => Key.Minus,
        Keys.OemPeriod or Keys.Decimal => Key.Period,
        Keys.OemPlus => Key.Equals,
        Keys.Up => Key.Up,
        Keys.Down => Key.Down,
        Keys.Left => Key.Left,
        Keys.Right => Key.Right,
        Keys.Enter => Key.Return,
        Keys.Back => Key.Backspace,
        Keys.Tab => Key.Tab,
        Keys.Escape => Key.Escape,
        _ => Key.None,
    };
}
