namespace Vardeen.Net;

/// <summary>A command id with a payload: written when it goes out, read when it came in.</summary>
public sealed class Message
{
    private readonly myReader? dis;
    private readonly myWriter? dos;

    /// <summary>An outgoing message. Only the low 8 bits of the id count.</summary>
    public Message(int command = 0)
    {
        this.command = (sbyte)command;
        dos = new myWriter();
    }

    /// <summary>A received message; the data is the payload behind the id.</summary>
    public Message(sbyte command, sbyte[] data)
    {
        this.command = command;
        dis = new myReader(data);
    }

    public sbyte command { get; }

    public myReader reader() => dis ?? throw new InvalidOperationException("An outgoing message has nothing to read.");

    public myWriter writer() => dos ?? throw new InvalidOperationException("A received message can't be written.");

    /// <summary>The payload written so far; null when there is none.</summary>
    public sbyte[]? getData() => writer().getData();
}
