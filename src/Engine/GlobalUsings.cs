// One language for all who stand on the ground floor.
global using Vardeen.Bytes;
global using Vardeen.Containers;
global using Vardeen.Fonts;
global using Vardeen.Host;
global using Vardeen.Maths;
global using Vardeen.Net;
global using Vardeen.Painter;
global using Vardeen.Records;
global using Vardeen.Sound;
global using Vardeen.Textures;
