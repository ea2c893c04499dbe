namespace Vardeen.Support;

/// <summary>Stands in for the connection and notes what the game sends, and which pictures it asks for.</summary>
public sealed class SentRequests : ISession
{
    /// <summary>Command, kind (0 for a plain picture) and id.</summary>
    public readonly List<(int command, int kind, int id)> asked = [];

    public readonly List<Message> sent = [];

    public static SentRequests watch()
    {
        var requests = new SentRequests();
        GlobalService.instance = new GlobalService(requests);
        return requests;
    }

    public bool isConnected() => true;

    public void setHandler(IMessageHandler handler)
    {
    }

    public void connect(string? host, int port)
    {
    }

    public void sendMessage(Message message)
    {
        sent.Add(message);
        var payload = new myReader(message.getData());
        var kind = message.command == Cmd_Message.LOAD_IMAGE_DATA_PART_CHAR ? payload.readByte() : 0;
        asked.Add((message.command, kind, payload.readShort()));
    }

    public void close()
    {
    }
}
