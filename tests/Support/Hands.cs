namespace Vardeen.Support;

/// <summary>A started game, and a player's hands on its mouse and keyboard. Positions are logical units.</summary>
public abstract class Hands
{
    protected readonly TestMachine machine = TestMachine.install();

    protected Hands()
    {
        AppCanvas.create();
        new MainScreen().Show();
        machine.clock.utcMillis += 300;
    }

    protected void step(int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            AppCanvas.gamecanvas.update();
        }
    }

    /// <summary>An unhurried press: whatever has just appeared has been seen.</summary>
    protected void press(int x, int y)
    {
        machine.clock.utcMillis += 300;
        pressAtOnce(x, y);
    }

    protected static void pressAtOnce(int x, int y) => GameCanvas.pointerPressed(x * mGraphics.zoomLevel, y * mGraphics.zoomLevel);

    protected static void drag(int x, int y) => GameCanvas.pointerDragged(x * mGraphics.zoomLevel, y * mGraphics.zoomLevel);

    protected static void release(int x, int y) => GameCanvas.pointerReleased(x * mGraphics.zoomLevel, y * mGraphics.zoomLevel);

    /// <summary>A click of a few milliseconds.</summary>
    protected void click(int x, int y)
    {
        press(x, y);
        release(x, y);
        step(2);
    }

    /// <summary>An unhurried press of a key.</summary>
    protected void key(Key key)
    {
        machine.clock.utcMillis += 300;
        keyAtOnce(key);
    }

    protected void keyAtOnce(Key key)
    {
        GameCanvas.keyPressed(MyKeyMap.map(key));
        GameCanvas.keyReleased(MyKeyMap.map(key));
        step();
    }

    protected static void type(string text) => GameCanvas.textTyped(text);

    /// <summary>Remembers the commands it is given.</summary>
    protected sealed class Target : AvMain
    {
        public readonly List<(int index, int subIndex)> commands = [];

        public override void commandPointer(int index, int subIndex) => commands.Add((index, subIndex));
    }

    protected static mVector<iCommand> rows(int count, AvMain target)
    {
        var rows = new mVector<iCommand>();
        for (var i = 0; i < count; i++)
        {
            rows.addElement(new iCommand("Dòng " + i, 50, i, target));
        }

        return rows;
    }
}
