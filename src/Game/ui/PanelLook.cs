namespace Vardeen.Ui;

/// <summary>
/// How a panel with a list differs from the others: its picture (a plain frame without one), where its list begins and
/// how much of the height is not the list, and how far a notch of the wheel goes.
/// </summary>
public sealed record PanelLook(string? picture, string title, int listTop, int aroundList, int wheelStep)
{
    public int width { get; init; } = 430;
    public int height { get; init; } = 300;
    public int margin { get; init; } = 10;

    /// <summary>Where the picture's head ends; a list that begins elsewhere makes that shorter or taller.</summary>
    public int head { get; init; } = listTop;

    /// <summary>Where the button of a row has its middle: from the panel's right, and from the row's upper edge.</summary>
    public int buttonRight { get; init; }
    public int buttonDown { get; init; }
    public int buttonWidth { get; init; }
    public int buttonHeight { get; init; } = 20;

    public int track { get; init; } = 0x4A2D0C;
    public int thumb { get; init; } = 0xF2B52B;
}
