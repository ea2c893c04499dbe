using Microsoft.Xna.Framework;
using Vardeen.Desktop;
using Vardeen.Textures;

namespace Vardeen.Showcase;

/// <summary>Skill effects on one picture to look at: a row for each kind, from its first steps on. The left figure strikes the right one.</summary>
public sealed class EffectCard : DesktopWindow
{
    private const int Zoom = 2, Columns = 8, CellWidth = 120, CellHeight = 110, StepsBetween = 3;
    private const int Body = 36, Left = 130, Right = 190, Ground = 200;

    /// <summary>The window takes a few frames to get its size.</summary>
    private const int Settled = 20;

    private readonly string file;
    private readonly int[] kinds;
    private readonly mGraphics g = new();
    private int frames;

    public EffectCard(string file, int[] kinds) => (this.file, this.kinds) = (file, kinds);

    private static void openWorld()
    {
        mGraphics.zoomLevel = Zoom;
        (GameCanvas.w, GameCanvas.h) = (512, 300);
        MainScreen.cameraMain = new Camera();
        LoadMapScreen.isNextMap = true;
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "", Left, Ground);
        GameCanvas.loadmap.loadmap([30, 20, 0, .. new sbyte[600]]);
    }

    protected override void Draw(GameTime time)
    {
        base.Draw(time);
        if (Main.tMidlet == null || ++frames < Settled)
        {
            if (frames == 1)
            {
                var screen = (GraphicsDeviceManager)Services.GetService<IGraphicsDeviceManager>();
                (screen.PreferredBackBufferWidth, screen.PreferredBackBufferHeight) = (Columns * CellWidth * Zoom, kinds.Length * CellHeight * Zoom);
                screen.ApplyChanges();
            }

            return;
        }

        openWorld();
        g.setColor(0x4F6B58);
        g.fillRect(0, 0, Columns * CellWidth, kinds.Length * CellHeight, mGraphics.isFalse);
        for (var row = 0; row < kinds.Length; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                paintCell(kinds[row], column * StepsBetween + 1, column * CellWidth, row * CellHeight);
            }
        }

        g.reset();
        var pixels = new byte[4 * GraphicsDevice.PresentationParameters.BackBufferWidth * GraphicsDevice.PresentationParameters.BackBufferHeight];
        GraphicsDevice.GetBackBufferData(pixels);
        File.WriteAllBytes(file, Png.encode(new Pixels(Columns * CellWidth * Zoom, kinds.Length * CellHeight * Zoom, pixels)));
        Exit();
    }

    private void paintCell(int kind, int steps, int x, int y)
    {
        EffectManager.lowEffects.reMoveAll();
        EffectManager.hiEffects.reMoveAll();
        GameScreen.VecNum.removeAllElements();
        GameScreen.Vecplayers.removeAllElements();
        var caster = add(2, MainObject.CAT_PLAYER, Left);
        var target = add(3, MainObject.CAT_MONSTER, Right);
        GameScreen.addEffectKill(kind, caster.ID, caster.typeObject, target.ID, target.typeObject, 25, 50);
        for (var i = 0; i < steps; i++)
        {
            EffectManager.lowEffects.updateAll();
            EffectManager.hiEffects.updateAll();
            for (var j = 0; j < GameScreen.VecNum.size(); j++)
            {
                GameScreen.VecNum.elementAt(j)!.update();
            }
        }

        int dx = x - Left + CellWidth / 4, dy = y - Ground + CellHeight * 3 / 4;
        g.translate(dx, dy);
        EffectManager.lowEffects.paintAll(g);
        paintBody(caster, 0x3F5FA8);
        paintBody(target, 0x8A4A3A);
        EffectManager.hiEffects.paintAll(g);
        for (var i = 0; i < GameScreen.VecNum.size(); i++)
        {
            GameScreen.VecNum.elementAt(i)!.paint(g);
        }

        g.translate(-dx, -dy);
    }

    private void paintBody(MainObject actor, int color)
    {
        g.setColor(color);
        g.fillRect(actor.x - 8, actor.y - Body, 16, Body, mGraphics.isFalse);
    }

    private static MainObject add(int id, sbyte category, int x)
    {
        var actor = new MainObject(id, category, "", x, Ground) { hp = 100, maxHp = 100, hOne = Body };
        GameScreen.addPlayer(actor);
        return actor;
    }
}
