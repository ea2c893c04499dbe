/*
 * Gives each derived test watched requests, a server list with one local entry and a new player.
 * These are static game state, so the shared collection keeps the tests from running side by side.
 */
namespace Vardeen.Support;

/// <summary>A started game whose requests are noted, and whose connection leads nowhere.</summary>
[Collection("game")]
public abstract class EntryTests : Hands
{
    protected readonly SentRequests requests;

    protected EntryTests()
    {
        requests = SentRequests.watch();
        GameCanvas.listServer = [["Vardeen", "ws://127.0.0.1:1"]];
        GameScreen.player = new Player(0, 0, "unname", 0, 0);
    }

    protected IEnumerable<Message> sent(int command) => requests.sent.Where(message => message.command == command);

    protected static void save(string record, params string[] texts)
    {
        // The texts follow one another in the order given, without a count.
        var w = new DataOutputStream();
        foreach (var text in texts)
        {
            w.writeUTF(text);
        }

        CRes.saveRMS(record, w.toByteArray()!);
    }
}
