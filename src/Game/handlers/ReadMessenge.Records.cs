/*
 * Takes in one settings record, reading id, length and bytes before the check, so that a message
 * cut short doesn't reach MainRMS.
 */
namespace Vardeen.Handlers;

public partial class ReadMessenge
{
    /// <summary>A settings record that the server keeps.</summary>
    public void Save_RMS_Server(Message message)
    {
        var r = message.reader();
        var id = r.readByte();
        var length = r.readShort();
        // A length of zero or less gives null, which is still passed on.
        var data = length > 0 ? r.readBytes(length) : null;
        if (r.hasError)
        {
            Machine.log.error($"Settings record {id} was cut short");
            return;
        }
        MainRMS.setLoadRMS(id, data);
    }
}
