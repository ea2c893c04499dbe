namespace Vardeen.Support;

/// <summary>A fresh game whose painter and picture requests are watched.</summary>
[Collection("game")]
public abstract class PictureTests
{
    protected readonly TestMachine machine = TestMachine.install();
    protected readonly mGraphics g = new();
    protected readonly SentRequests requests;

    protected PictureTests()
    {
        GameCanvas.timeNow = machine.clock.utcMillis;
        requests = SentRequests.watch();
    }

    protected static void pass(int millis) => GameCanvas.timeNow += millis;

    /// <summary>Everything drawn since the test began.</summary>
    protected List<Quad> quads()
    {
        g.reset();
        return machine.screen.quads;
    }
}
