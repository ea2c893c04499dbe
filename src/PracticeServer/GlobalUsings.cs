global using Vardeen.PracticeServer.World;
global using Vardeen.Shell;
