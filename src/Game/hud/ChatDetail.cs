namespace Vardeen.Hud;

/// <summary>A channel of the chat window.</summary>
public class ChatDetail
{
    public const sbyte TYPE_CHAT = 0, TYPE_SERVER = 1;
}
