global using Vardeen.PracticeServer.World;
