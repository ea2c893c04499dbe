// The game's vocabulary is one language: every folder may speak all of it.
global using Vardeen.Actors;
global using Vardeen.Entry;
global using Vardeen.Features;
global using Vardeen.Fx;
global using Vardeen.Gfx;
global using Vardeen.Handlers;
global using Vardeen.Host;
global using Vardeen.Hud;
global using Vardeen.Items;
global using Vardeen.Net;
global using Vardeen.Shell;
global using Vardeen.Text;
global using Vardeen.Ui;
global using Vardeen.World;
