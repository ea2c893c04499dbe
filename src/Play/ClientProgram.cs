using System.Diagnostics;

namespace Vardeen.Play;

/// <summary>The client, which is a program of its own, built beside this one: src/NAME/bin/CONFIGURATION/FRAMEWORK.</summary>
public static class ClientProgram
{
    public static ProcessStartInfo command(IEnumerable<string> arguments) => beside(Path.Combine("src", "Desktop"), "Vardeen", arguments);

    /// <summary>Another program of the same build, by its project's folder and its own name.</summary>
    public static ProcessStartInfo beside(string project, string name, IEnumerable<string> arguments)
    {
        var framework = new DirectoryInfo(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory));
        var configuration = framework.Parent!;
        var root = configuration;
        while (!Directory.Exists(Path.Combine(root.FullName, "src", "Desktop")))
        {
            root = root.Parent ?? throw new DirectoryNotFoundException("The client's program is not beside this one");
        }

        var file = OperatingSystem.IsWindows() ? name + ".exe" : name;
        return new ProcessStartInfo(Path.Combine(root.FullName, project, "bin", configuration.Name, framework.Name, file), arguments);
    }
}
