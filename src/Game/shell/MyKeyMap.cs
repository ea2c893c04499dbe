namespace Vardeen.Shell;

/// <summary>Codes of the keys. Shift changes none of them: capitals and signs come as typed text.</summary>
public static class MyKeyMap
{
    public const int Up = -1, Down = -2, Left = -3, Right = -4, Fire = -5, Clear = -8, LeftSoft = -21, RightSoft = -22, Events = -23, Equal = -25, Tab = -26, Back = -27;

    /// <summary>0 for a key that the game doesn't use.</summary>
    public static int map(Key key) => key switch
    {
        >= Key.A and <= Key.Z => 'a' + (key - Key.A),
        >= Key.Digit0 and <= Key.Digit9 => '0' + (key - Key.Digit0),
        Key.Space => ' ',
        Key.Minus => '-',
        Key.Period => '.',
        Key.At => '@',
        Key.Equals => Equal,
        Key.F1 => LeftSoft,
        Key.F2 => RightSoft,
        Key.F3 => Events,
        Key.Up => Up,
        Key.Down => Down,
        Key.Left => Left,
        Key.Right => Right,
        Key.Return => Fire,
        Key.Backspace => Clear,
        Key.Tab => Tab,
        Key.Escape => Back,
        _ => 0,
    };
}
