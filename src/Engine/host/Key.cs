namespace Vardeen.Host;

/// <summary>The keys that the game knows, by their place on the keyboard.</summary>
public enum Key
{
    None,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    Space, Minus, Period, At, Equals,
    F1, F2, F3,
    Up, Down, Left, Right,
    Return, Backspace, Tab, Escape,
}
