using System.Diagnostics;
using Vardeen.Play;
using Vardeen.PracticeServer;

// The practice server lives in this process, so that it can't outlast it; the client is its own program.
GameServer? server = null;
try
{
    server = await GameServer.start();
}
catch (IOException)
{
    Console.WriteLine("A practice server is running already: joining it.");
}

var start = ClientProgram.command(args);
start.Environment["VARDEEN_SERVER"] = $"ws://127.0.0.1:{GameServer.DefaultPort}";
using var client = Process.Start(start)!;

// The server also ends when this program is asked to.
await Task.WhenAny(client.WaitForExitAsync(), server?.ended ?? Task.Delay(Timeout.Infinite));
if (!client.HasExited)
{
    client.Kill();
    await client.WaitForExitAsync();
}

if (server != null)
{
    await server.DisposeAsync();
}

return client.ExitCode;
