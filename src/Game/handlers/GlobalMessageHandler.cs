/*
 * Keeps one table of 256 handlers, which HandlerTable fills while the single instance is built.
 * onMessage lets GlobalService hear each message, then runs its handler and looks whether the
 * dialog has changed. A command without a handler is logged once until initStatics clears the
 * marks.
 */
namespace Vardeen.Handlers;

/// <summary>Hands every received message to the handler registered for its command id.</summary>
public sealed class GlobalMessageHandler : IMessageHandler
{
    private static readonly GlobalMessageHandler me = new();

    /// <summary>
    /// Commands are signed, so the cast to byte makes the index: -1 lands at 255.
    /// </summary>
    private readonly Action<Message>?[] handlers = new Action<Message>?[256];
    private readonly bool[] reported = new bool[256];

    private GlobalMessageHandler()
    {
        HandlerTable.register(this);
    }

    public static GlobalMessageHandler gI() => me;

    public static void initStatics() => Array.Clear(me.reported);

    public void register(sbyte command, Action<Message> handler) => handlers[(byte)command] = handler;

    public void onMessage(Message message)
    {
        GlobalService.gI().hear(message);
        var index = (byte)message.command;
        if (handlers[index] is { } handler)
        {
            // Remembered before the handler runs, since only a comparison afterwards shows that it
            // opened a dialog over an unfinished form.
            var (dialog, form, screen) = (GameCanvas.currentDialog, GameCanvas.unfinishedForm, GameCanvas.currentScreen);
            handler(message);
            if (GameCanvas.currentDialog == dialog)
            {
                return;
            }

            if (GameCanvas.currentDialog is MsgDialog opened)
            {
                opened.isFromServer = true;
            }

            if (form != null && GameCanvas.currentDialog is not (null or InputDialog) && GameCanvas.currentScreen == screen)
            {
                GameCanvas.layAside(form);
            }
        }
        else if (!reported[index])
        {
            reported[index] = true;
            Machine.log.info($"No handler for message {message.command}");
        }
    }

    public void onDisconnected() => GlobalLogicHandler.onDisconnect();

    public void onConnectionFail() => GlobalLogicHandler.isDisconnect = true;
}
