namespace Vardeen.Ui;

/// <summary>Takes a typed text.</summary>
public delegate void ActionChat(string text);
