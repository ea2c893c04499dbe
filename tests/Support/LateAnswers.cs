namespace Vardeen.Support;

/// <summary>Stands between the connection and the game, and lets what the server says come late by the game's clock.</summary>
public sealed class LateAnswers(TestClock clock) : IMessageHandler
{
    private readonly Queue<(long due, Message message)> waiting = [];

    /// <summary>How long each message takes from now on.</summary>
    public int millis { get; set; }

    public void onMessage(Message message)
    {
        waiting.Enqueue((clock.utcMillis + millis, message));
        deliver();
    }

    public void onDisconnected() => GlobalMessageHandler.gI().onDisconnected();

    public void onConnectionFail() => GlobalMessageHandler.gI().onConnectionFail();

    /// <summary>Hands on whatever has been on its way for long enough.</summary>
    public void deliver()
    {
        while (waiting.TryPeek(out var next) && next.due <= clock.utcMillis)
        {
            waiting.Dequeue();
            GlobalMessageHandler.gI().onMessage(next.message);
        }
    }
}
