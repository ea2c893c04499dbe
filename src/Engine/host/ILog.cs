/*
 * Takes lines at three levels; Guard sends notes to info and caught failures to error.
 */
namespace Vardeen.Host;

public interface ILog
{
    void info(string line);

    void warning(string line);

    void error(string line);
}
