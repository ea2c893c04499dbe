namespace Vardeen.Net;

public interface ISession
{
    bool isConnected();

    void setHandler(IMessageHandler handler);

    /// <summary>Starts an attempt unless one is running. The address follows from the host alone.</summary>
    void connect(string? host, int port);

    void sendMessage(Message message);

    void close();
}

/// <summary>Called on the main thread only.</summary>
public interface IMessageHandler
{
    void onMessage(Message message);

    void onDisconnected();

    /// <summary>An attempt to connect was given up.</summary>
    void onConnectionFail();
}
