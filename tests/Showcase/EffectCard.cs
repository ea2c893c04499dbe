/*
 * Draws a sheet of skill effects, saves it as a PNG and closes the window. Draw waits until the
 * game has started and the window has its size, then fills a grid with one row for each kind and
 * eight moments side by side. For each cell paintCell clears the shared effect lists, starts the
 * effect anew and runs it for the steps of that column. Time comes from a clock that only these
 * steps move.
 */
using System.Globalization;
using Microsoft.Xna.Framework;
using Vardeen.Desktop;
using Vardeen.Textures;

namespace Vardeen.Showcase;

/// <summary>Skill effects on one picture to look at: a row for each kind, from its first steps on. The left figure strikes the right one, or the one to the left, above or below when the kind ends in l, u or d.</summary>
public sealed class EffectCard : DesktopWindow
{
    /// <summary>
    /// Columns lie 3 steps apart and show steps 1, 4, 7 and so on up to 22. Each step is 50 ms.
    /// </summary>
    private const int Zoom = 2, Columns = 8, CellWidth = 150, CellHeight = 130, StepsBetween = 3, StepMillis = 50;
    /// <summary>
    /// Places in the world, with the feet of both figures on Ground.
    /// </summary>
    private const int Body = 36, Left = 130, Right = 190, Ground = 200;

    /// <summary>The window takes a few frames to get its size.</summary>
    private const int Settled = 20;

    private readonly string file;
    private readonly string[] kinds;
    private readonly mGraphics g = new();
    private readonly CardClock clock = new();
    private int frames;

    /// <summary>
    /// No kind may be empty, since its last letter is read to place the target.
    /// </summary>
    public EffectCard(string file, string[] kinds) => (this.file, this.kinds) = (file, kinds);

    private static void openWorld()
    {
        mGraphics.zoomLevel = Zoom;
        (GameCanvas.w, GameCanvas.h) = (512, 300);
        MainScreen.cameraMain = new Camera();
        LoadMapScreen.isNextMap = true;
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "", Left, Ground);
        // Width 30, height 20 and set 0, followed by 30 * 20 = 600 tiles.
        GameCanvas.loadmap.loadmap([30, 20, 0, .. Enumerable.Repeat((sbyte)1, 600)]);
    }

    protected override void Draw(GameTime time)
    {
        base.Draw(time);
        // Frames are counted only once the game is there, so the first counted one can set the
        // size and the rest give it time to take effect.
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
        // Replaces the game's clock before any effect starts, so that effects begin and go on by
        // the card's time.
        Machine.clock = clock;
        g.setColor(0x4F6B58);
        g.fillRect(0, 0, Columns * CellWidth, kinds.Length * CellHeight, mGraphics.isFalse);
        for (var row = 0; row < kinds.Length; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                // Kinds that HeroSights knows get twice the distance between columns, up to step
                // 43.
                paintCell(kinds[row], column * (HeroSights.isOne(kinds[row]) ? 2 : 1) * StepsBetween + 1, column * CellWidth, row * CellHeight);
            }
        }

        // Has to come before the pixels are read back.
        g.reset();
        var pixels = new byte[4 * GraphicsDevice.PresentationParameters.BackBufferWidth * GraphicsDevice.PresentationParameters.BackBufferHeight];
        GraphicsDevice.GetBackBufferData(pixels);
        // The back buffer must have the size asked for in the first frame, as the picture takes
        // its width and height from there.
        File.WriteAllBytes(file, Png.encode(new Pixels(Columns * CellWidth * Zoom, kinds.Length * CellHeight * Zoom, pixels)));
        Exit();
    }

    private void paintCell(string kind, int steps, int x, int y)
    {
        // Effects, numbers and figures are kept in shared lists, and leftovers from the cell
        // before would show up in this one.
        EffectManager.lowEffects.reMoveAll();
        EffectManager.hiEffects.reMoveAll();
        GameScreen.VecNum.removeAllElements();
        GameScreen.Vecplayers.removeAllElements();
        var caster = add(2, MainObject.CAT_PLAYER, Left);
        // The last letter mirrors the target to the other side, 2 * 130 - 190 = 70, or puts it in
        // the caster's column and 60 higher or lower.
        var target = add(3, MainObject.CAT_MONSTER, kind[^1] switch { 'l' => 2 * Left - Right, 'u' or 'd' => Left, _ => Right });
        target.y += kind[^1] switch { 'u' => Left - Right, 'd' => Right - Left, _ => 0 };
        if (HeroSights.isOne(kind))
        {
            HeroSights.start(kind, caster, target);
        }
        else
        {
            // The letters for the direction have done their work by now and must go before the
            // number is read.
            start(kind.TrimEnd('l', 'u', 'd'), caster, target);
        }

        for (var i = 0; i < steps; i++)
        {
            // Time moves before the updates, so the first step already sees 50 ms gone by.
            clock.utcMillis += StepMillis;
            EffectManager.lowEffects.updateAll();
            EffectManager.hiEffects.updateAll();
            for (var j = 0; j < GameScreen.VecNum.size(); j++)
            {
                GameScreen.VecNum.elementAt(j)!.update();
            }
        }

        // Moves the caster's feet to 37 from the left and 97 from the top of the cell.
        int dx = x - Left + CellWidth / 4, dy = y - Ground + CellHeight * 3 / 4;
        g.translate(dx, dy);
        // The bodies come between the low and the high effects, and numbers lie on top.
        EffectManager.lowEffects.paintAll(g);
        paintBody(caster, 0x3F5FA8);
        paintBody(target, 0x8A4A3A);
        EffectManager.hiEffects.paintAll(g);
        for (var i = 0; i < GameScreen.VecNum.size(); i++)
        {
            GameScreen.VecNum.elementAt(i)!.paint(g);
        }

        // Takes the shift back, since the next cell adds its own.
        g.translate(-dx, -dy);
    }

    /// <summary>
    /// A kind is a number with an optional sign in front: + for a burst, @ for an effect at the
    /// target's place, and none for one from caster to target. Anything else fails in int.Parse.
    /// </summary>
    private static void start(string kind, MainObject caster, MainObject target)
    {
        var type = int.Parse(kind.TrimStart('@', '+'), CultureInfo.InvariantCulture);
        if (kind.StartsWith('+'))
        {
            GameScreen.addEffect2Vector(burst(type, caster, target));
        }
        else if (type == EffectSkill.EFF_PHAO_THANH)
        {
            EffectManager.addHiEffect(new EffectSkill(caster.x, caster.y - Body, target.x, target.y, 0));
        }
        else if (kind.StartsWith('@'))
        {
            GameScreen.addEffectKill(type, target.x, target.y, 9, (short)target.ID, target.typeObject);
        }
        else
        {
            GameScreen.addEffectKill(type, caster.ID, caster.typeObject, target.ID, target.typeObject, 25, 50);
        }
    }

    /// <summary>
    /// The constructors take different values, so types that need a second place, an end time or a
    /// direction are picked out here. The end lies 5000 ms ahead, well beyond the 22 * 50 = 1100 ms
    /// that a row covers.
    /// </summary>
    private static EffectEnd burst(int type, MainObject caster, MainObject target) => type switch
    {
        EffectEnd.END_REBUILD => new EffectEnd(type, target.x, target.y, target.x - 20, target.y - 20, 0),
        EffectEnd.END_REPLACE_PLUS or EffectEnd.END_EFF_A_DEN_B => new EffectEnd(type, caster.x, caster.y, target.x, target.y, 6),
        EffectEnd.END_EFF_NUT_DAT_BIND or EffectEnd.END_EFF_DONG_BANG or EffectEnd.END_EFF_Medusa_VongTron =>
            new EffectEnd(type, target.x, target.y, mSystem.currentTimeMillis() + 5000),
        EffectEnd.END_MOUNT_DUST or EffectEnd.END_FOOT_SNOW or EffectEnd.END_MO_TO => new EffectEnd(type, target.x, target.y, MainObject.DIR_RIGHT, -1),
        _ => new EffectEnd(type, target.x, target.y),
    };

    private void paintBody(MainObject actor, int color)
    {
        g.setColor(color);
        // The place of an actor is at its feet, so the body reaches 8 to each side and 36 up.
        g.fillRect(actor.x - 8, actor.y - Body, 16, Body, mGraphics.isFalse);
    }

    /// <summary>Goes on with each step, so that a card shows the same whenever it is made.</summary>
    private sealed class CardClock : IClock
    {
        /// <summary>
        /// Only paintCell moves it, and it is not set back between cells. Each effect counts from
        /// the time at which it starts.
        /// </summary>
        public long utcMillis { get; set; } = 1_000_000;

        public long steadyMillis => utcMillis;

        public float timeScale { get; set; } = 1;
    }

    private static MainObject add(int id, sbyte category, int x)
    {
        // Puts the figure into the game's list as well, because some effects are given only
        // numbers and kinds to find their figures by.
        var actor = new MainObject(id, category, "", x, Ground) { hp = 100, maxHp = 100, hOne = Body };
        GameScreen.addPlayer(actor);
        return actor;
    }
}
