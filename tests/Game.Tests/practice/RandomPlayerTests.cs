/*
 * Lets a random player act in the game against the practice server, with a guest connected beside
 * it, and checks after every round that client and server agree. The seed picks the character and
 * feeds RandomPlayer, so each seed is a case of its own. A round is three actions, on some rounds
 * a departure and return, and then a rest in settle until no difference lasts. The story gathers
 * what was done, and a failure prints the end of it.
 */
namespace Vardeen.Game.Tests.Practice;

/// <summary>Whatever a player does, game and practice server keep the same.</summary>
[Collection("game")]
public sealed class RandomPlayerTests : LivedTests
{
    private const int Rounds = 40, RoundsOfVisit = 12, ActionsOfRound = 3, Characters = 3;

    /// <summary>For so long they may disagree: a blow is on its way, a monster gets up, somebody walks home.</summary>
    private const int Patience = 20;

    /// <summary>
    /// How many of the latest lines of the story a failure prints.
    /// </summary>
    private const int Told = 15;

    private readonly List<string> story = [];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public async Task GameAndServerAgree(int seed)
    {
        using var guest = await WirePlayer.enter(server, "luyentap");
        enterWorld(Account, seed % Characters);
        var (player, agreement) = (new RandomPlayer(server, guest, seed), new Agreement(server));
        for (var round = 1; round <= Rounds; round++)
        {
            for (var i = 0; i < ActionsOfRound; i++)
            {
                lookAtTheWorld();
                story.Add(player.act());
                live(player.some(1, 2));
                // Keys that an action left held would otherwise run on into the next one.
                GameCanvas.clearKeyHold();
            }

            if (round % RoundsOfVisit == 0)
            {
                // Rounds 12, 24 and 36 come here, before the round's check, so the return itself
                // is checked too.
                comeBack(player);
            }

            settle(agreement, seed);
        }
    }

    private static void lookAtTheWorld()
    {
        GameCanvas.end_Dialog();
        GameCanvas.menu2.doCloseMenu();
        if (GameCanvas.currentScreen != GameCanvas.load)
        {
            GameCanvas.game!.Show();
        }
    }

    /// <summary>The connection is lost, or the player logs out; then any character of the account goes on.</summary>
    private void comeBack(RandomPlayer player)
    {
        var name = GameScreen.player.name;
        if (player.some(true, false))
        {
            server.online.Single(online => online.character?.name == name).leave();
            live(2);
        }

        Relogin.leave();
        // The one who remains is the guest: the old login must be gone before the account enters
        // again.
        waitFor(() => server.online.Count == 1);
        enterAs(Account, player.some(0, 1, 2));
        story.Add($"comes back as {GameScreen.player.name}");
    }

    /// <summary>Lets the player rest until both agree.</summary>
    private void settle(Agreement agreement, int seed)
    {
        Player.fight.turnOff();
        Dictionary<string, string>? differences = null;
        for (var second = 0; second < Patience; second++)
        {
            live(1);
            if (GameCanvas.currentScreen == GameCanvas.load)
            {
                // A second spent loading counts towards the patience, but nothing is compared in
                // it.
                continue;
            }

            hearOut();
            var now = agreement.differences();
            // Only what also differed a second ago is kept; on the first look differences is null,
            // so everything is. With a and b, then b and c, then c alone, b is left after the
            // second look and nothing after the third, which ends the rest.
            differences = now.Where(difference => differences?.ContainsKey(difference.Key) != false).ToDictionary();
            if (differences.Count == 0)
            {
                return;
            }
        }

        Assert.Fail($"With the seed {seed}, {GameScreen.player.name} on map {GameCanvas.loadmap.idMap}:\n{string.Join('\n', differences!.Values)}\nafter\n{string.Join('\n', story.TakeLast(Told))}");
    }
}
