namespace Vardeen.Host;

public interface ILinks
{
    /// <summary>Opens a web address in the system's browser.</summary>
    void open(Uri address);

    /// <summary>Asks the machine to end the program.</summary>
    void quit();
}
