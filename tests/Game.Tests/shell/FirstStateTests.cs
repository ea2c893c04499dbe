/*
 * Checks that a reset brings the game's static fields back to what they hold after a fresh start.
 * The test has OwnGame run Visit.survivors, which notes the fields, logs in, plays recorded
 * messages, cleans up and notes them again. Differences come back as lines of text, and the test
 * fails with that list.
 */
namespace Vardeen.Game.Tests.Shell;

[Collection("game")]
public sealed class FirstStateTests
{
    [Fact]
    public async Task NothingOutlivesAReset()
    {
        var survivors = await OwnGame.run<Visit, string[]>(nameof(Visit.survivors));
        Assert.True(survivors.Length == 0, string.Join(Environment.NewLine, survivors));
    }

    public sealed class Visit : PracticeTests
    {
        /// <summary>What is not as it was, after a login and a reset.</summary>
        public static async Task<string[]> survivors()
        {
            var first = begin();
            var visit = new Visit();
            await visit.InitializeAsync();
            visit.enterWorld("bahiepsi");
            foreach (var (command, payload) in RecordedLogin.messages)
            {
                GlobalMessageHandler.gI().onMessage(new Message(command, payload));
            }

            await visit.DisposeAsync();
            _ = new Spoiling(static field => !field.IsStatic || field.IsInitOnly, []);
            var last = begin();
            // The union of both sets of names also catches a field noted in just one of the two
            // readings, since its missing side counts as null.
            return [.. first.Keys.Union(last.Keys)
                .Where(name => first.GetValueOrDefault(name) != last.GetValueOrDefault(name))
                .Select(name => $"{name} was {first.GetValueOrDefault(name)} and is {last.GetValueOrDefault(name)}")];
        }

        /// <summary>Resets and starts the game, which makes its screens and pictures anew, and notes what it holds.</summary>
        private static Dictionary<string, string> begin()
        {
            // The machine is installed first, so that the screens are created on the new one.
            Package.install(TestMachine.install());
            AppCanvas.create();
            return StaticFields.read();
        }
    }
}
