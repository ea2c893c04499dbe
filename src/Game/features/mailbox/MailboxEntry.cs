namespace Vardeen.Features.Mailbox;

/// <summary>One mail; its attachments stand in parallel arrays.</summary>
public sealed class MailboxEntry
{
    public long id;
    public string title = "", sender = "", content = "";
    public long gold;
    public int gems;
    public long coin;
    public long createdAt, expiresAt;
    public sbyte[] categories = [];
    public short[] itemIds = [];
    public int[] quantities = [];
    public bool[] locked = [];
    public string[] itemNames = [];
    public short[] iconIds = [];

    /// <summary>The server has been asked for what it holds.</summary>
    public bool processing;
}
