using System.Diagnostics;

namespace Vardeen.Play;

/// <summary>The client, which is a program of its own, built beside this one: src/NAME/bin/CONFIGURATION/FRAMEWORK.</summary>
public static class ClientProgram
{
    public static ProcessStartInfo command(IEnumerable<string> arguments)
    {
        var framework = new DirectoryInfo(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory));
        var configuration = framework.Parent!;
        var root = configuration;
        while (!Directory.Exists(Path.Combine(root.FullName, "src", "Desktop")))
        {
            root = root.Parent ?? throw new DirectoryNotFoundException("The client's program is not beside this one");
        }

        var name = OperatingSystem.IsWindows() ? "Vardeen.exe" : "Vardeen";
        return new ProcessStartInfo(Path.Combine(root.FullName, "src", "Desktop", "bin", configuration.Name, framework.Name, name), arguments);
    }
}
