/*
 * Starts the server, prints its address, and runs until it ends.
 */
using Vardeen.PracticeServer;

await using var server = await GameServer.start();
Console.WriteLine($"The practice server listens on {server.address}");
await server.ended;
