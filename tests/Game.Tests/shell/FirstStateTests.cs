using System.Reflection;
using System.Runtime.Loader;

namespace Vardeen.Game.Tests.Shell;

[Collection("game")]
public sealed class FirstStateTests
{
    /// <summary>Plays in a copy of the game that no other test has touched.</summary>
    [Fact]
    public async Task NothingOutlivesAReset()
    {
        var game = new OwnGame().LoadFromAssemblyName(typeof(Visit).Assembly.GetName());
        var play = game.GetType(typeof(Visit).FullName!)!.GetMethod(nameof(Visit.survivors))!;
        var survivors = await (Task<string[]>)play.Invoke(null, null)!;
        Assert.True(survivors.Length == 0, string.Join(Environment.NewLine, survivors));
    }

    private sealed class OwnGame() : AssemblyLoadContext("first state")
    {
        protected override Assembly? Load(AssemblyName name) =>
            name.Name!.StartsWith("Vardeen.", StringComparison.Ordinal) ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll")) : null;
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
            StaticFields.spoil();
            var last = begin();
            return [.. first.Keys.Union(last.Keys)
                .Where(name => first.GetValueOrDefault(name) != last.GetValueOrDefault(name))
                .Select(name => $"{name} was {first.GetValueOrDefault(name)} and is {last.GetValueOrDefault(name)}")];
        }

        /// <summary>Resets and starts the game, which makes its screens and pictures anew, and notes what it holds.</summary>
        private static Dictionary<string, string> begin()
        {
            Package.install(TestMachine.install());
            AppCanvas.create();
            return StaticFields.read();
        }
    }
}
