using System.Text.Json;
using Microsoft.Xna.Framework;
using Vardeen.Desktop;

namespace Vardeen.Showcase;

/// <summary>
/// The game's window, which tells what it shows: each line of its input is answered with the next frame that hears of
/// everything done before.
/// </summary>
public class WatchedWindow : DesktopWindow
{
    private readonly List<Shown> texts = [];
    private int questions, answers;
    private bool isAnswering;

    public WatchedWindow()
    {
        // Drawn without a graphics card, beside many others.
        TargetElapsedTime = TimeSpan.FromSeconds(1 / 30.0);
        if (Console.IsInputRedirected)
        {
            new Thread(listen) { IsBackground = true }.Start();
        }
    }

    protected override void Draw(GameTime time)
    {
        texts.Clear();
        mGraphics.onText = isAnswering ? add : null;
        base.Draw(time);
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        if (isAnswering)
        {
            Console.WriteLine(JsonSerializer.Serialize(look()));
            answers++;
        }

        // The window hears of keys and clicks next, before its update.
        isAnswering = Volatile.Read(ref questions) > answers;
    }

    private void listen()
    {
        while (Console.ReadLine() != null)
        {
            Interlocked.Increment(ref questions);
        }
    }

    /// <summary>Shadows and edges are the same text once more.</summary>
    private void add(string text, int x, int y)
    {
        if (texts.Count == 0 || texts[^1].text != text || Math.Abs(texts[^1].x - x) + Math.Abs(texts[^1].y - y) > 3)
        {
            texts.Add(new Shown(text, x, y));
        }
    }

    private Sight look()
    {
        if (GameCanvas.currentScreen is not { } screen)
        {
            return new Sight(0, "", "", false, false, -1, [], [], new Spot(0, 0), [], null);
        }

        var camera = MainScreen.cameraMain;
        var (menu, help) = (GameCanvas.menu2, GameScreen.help);
        if (GameScreen.timePaintCmdGiaotiep > 0)
        {
            // It floats over whoever was chosen, with a picture for a caption.
            var contact = GameScreen.gI().cmdGiaotiep;
            texts.Add(new Shown(T.giaotiep, contact.xCmd, contact.yCmd));
        }

        var view = Layers.top ?? screen;
        return new Sight(
            GameCanvas.gameTick,
            screen.GetType().Name,
            view.GetType().Name,
            !GameCanvas.isViewNew && GameCanvas.hLoad <= 0,
            menu is { isShowMenu: true, runText: { } words } && !words.checkDlgStep(),
            GameCanvas.loadmap?.idMap ?? -1,
            [.. texts],
            [.. people().Select(actor => new Actor(actor.typeObject, actor.ID, actor.x - camera.xCam, actor.y - camera.yCam))],
            new Spot(camera.xCam, camera.yCam),
            [help.Step, help.Next],
            help.finger is var (x, y) ? new Spot(x, y) : help.p is { } mark ? new Spot(mark.x - camera.xCam, mark.y - camera.yCam) : null);
    }

    private static IEnumerable<MainObject> people()
    {
        for (var i = 0; i < GameScreen.Vecplayers.size(); i++)
        {
            yield return GameScreen.Vecplayers.elementAt(i)!;
        }
    }
}
