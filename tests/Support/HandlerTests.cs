/*
 * Builds a message from plain values and hands it straight to the global handler, so that tests
 * can check the outcome, such as the open dialog's text.
 */
namespace Vardeen.Support;

/// <summary>A started game that is handed messages as the session would do it.</summary>
public abstract class HandlerTests : EntryTests
{
    /// <summary>
    /// Empty when no dialog is open or it has no lines.
    /// </summary>
    protected static string dialogText => string.Join(' ', GameCanvas.currentDialog?.strinfo ?? []);

    /// <summary>Payloads are written value by value, each as wide as its type.</summary>
    protected static void receive(int command, params object[] values)
    {
        var w = new myWriter();
        foreach (var value in values)
        {
            // The runtime type decides the width: a plain 5 is an int and goes through writeInt,
            // so a single byte must be passed as (sbyte)5. Types not listed, such as bool or byte,
            // throw.
            switch (value)
            {
                case sbyte number:
                    w.writeByte(number);
                    break;
                case short number:
                    w.writeShort(number);
                    break;
                case int number:
                    w.writeInt(number);
                    break;
                case long number:
                    w.writeLong(number);
                    break;
                case string text:
                    w.writeUTF(text);
                    break;
                case sbyte[] bytes:
                    w.write(bytes);
                    break;
                default:
                    throw new ArgumentException($"{value.GetType()} has no place in a message");
            }
        }

        GlobalMessageHandler.gI().onMessage(new Message((sbyte)command, w.getData()!));
    }
}
