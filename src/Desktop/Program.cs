/*
 * Hands the desktop machine a factory for its window, not a finished one.
 */
using Vardeen.Desktop;

DesktopMachine.run(static () => new DesktopWindow());
