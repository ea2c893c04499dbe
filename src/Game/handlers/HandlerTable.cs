using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Handlers;

/// <summary>Which handler answers which command. Every handler of this folder has its line here, in order of its id.</summary>
internal static class HandlerTable
{
    public static void register(GlobalMessageHandler to)
    {
        to.register(SAVE_RMS, m => GameCanvas.readMessenge.Save_RMS_Server(m));
    }
}
