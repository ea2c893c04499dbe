/*
 * Hands an address to the system's own opener, and ends the program through the action given at
 * construction. If the opener can't be started, a warning is logged and the game goes on.
 */
using System.ComponentModel;
using System.Diagnostics;

namespace Vardeen.Desktop;

public sealed class DesktopLinks(Action exit) : ILinks
{
    public void open(Uri address)
    {
        try
        {
            // Disposing releases the handle only; the started process runs on.
            using var browser = Process.Start(command(address.AbsoluteUri));
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException)
        {
            Machine.log.warning("No browser opened: " + e.Message);
        }
    }

    public void quit() => exit();

    /// <summary>The address is one argument of the system's opener and never passes through a shell.</summary>
    private static ProcessStartInfo command(string address) =>
        OperatingSystem.IsWindows() ? new("rundll32", ["url.dll,FileProtocolHandler", address])
        : OperatingSystem.IsMacOS() ? new("open", [address])
        : new("xdg-open", [address]);
}
