/*
 * Chooses the picture of a dressed person at each step and keeps the sign of its stall.
 * updateActionPerson branches on Action and moves f, an index into the strip of frames for that
 * action, from which the frames of body and horse are taken. The figure does the painting. The
 * sign exists only while a stall is open, and has to be moved along through updateNameStore.
 */
namespace Vardeen.Actors.People;

/// <summary>Someone with a dressed body who walks, strikes and may keep a stall: the player, other players, and people of the server who look like them.</summary>
public abstract class Character : MainObject
{
    /// <summary>A person's size.</summary>
    public const int Width = 30, Height = 40;

    private const int HorseWithTrail = 114;
    private const int SignRise = 30;

    /// <summary>Walking frames of a rider, and on foot.</summary>
    public static readonly sbyte[] ArrMount = [3], ArrMount1 = [2, 2, 2, 0, 0, 3, 3, 3, 0, 0];

    private static readonly sbyte[] A_Stand = [0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1], horseMove = [2, 2, 2, 3, 3, 4, 4, 4];

    /// <summary>
    /// Null means no stall. A stall with an empty name still counts as selling, but its sign isn't
    /// painted.
    /// </summary>
    private PopupChat? nameStore;

    protected Character(int ID, sbyte type, string name, int x, int y) : base(ID, type, name, x, y)
    {
        vMax = 6;
        wOne = Width;
        hOne = Height;
        xsai = 1;
        ysai = 2;
    }

    public sbyte[] A_Move => typeMount == -1 ? ArrMount1 : ArrMount;

    /// <summary>Paints the character; <paramref name="paintname"/> is the colour of its name, -1 for no name.</summary>
    public void paintPlayer(mGraphics g, int paintname) => figure.paint(g, paintname, isPlain: false);

    /// <summary>Paints the character in the plain clothes of its class.</summary>
    public void painthidePlayer(mGraphics g, int paintname) => figure.paint(g, paintname, isPlain: true);

    public override bool isSelling() => nameStore != null;

    public override void setNameStore(string name)
    {
        nameStore ??= new PopupChat();
        nameStore.setChat(name, false);
        updateNameStore();
    }

    public override void removeNameStore() => nameStore = null;

    /// <summary>Paints the sign of the stall.</summary>
    public void paintNameStore(mGraphics g)
    {
        if (nameStore is { name: not "" })
        {
            nameStore.paint(g);
        }
    }

    public void updateActionPerson()
    {
        switch (Action)
        {
            case AC_STAND:
                f = next(f, A_Stand);
                frame = figure.Fhorse = A_Stand[f];
                break;
            case AC_MOVE:
                updateWalk();
                break;
            case AC_FIRE:
                updateSwing();
                break;
            case AC_DIE:
                updateDead();
                break;
        }
    }

    /// <summary>
    /// Must be called again whenever the character has moved. With y 200 and a height of 40 the
    /// sign is placed at 130.
    /// </summary>
    protected void updateNameStore() => nameStore?.updatePos(x, y - hOne - SignRise);

    /// <summary>
    /// Also catches an index left over from a longer strip: f 11 from standing is beyond the 8
    /// frames of a horse, so it becomes 0.
    /// </summary>
    private static int next(int f, sbyte[] frames) => f + 1 < frames.Length ? f + 1 : 0;

    private void updateWalk()
    {
        var horse = figure.idHorse;
        var frames = horse == -1 ? A_Move : horseMove;
        f = next(f, frames);
        // A character on a road keeps walking even while its speed is 0, so the walk doesn't
        // flicker into standing between two pieces of the road.
        if (vx == 0 && vy == 0 && posTransRoad == null)
        {
            Action = AC_STAND;
            f = 0;
        }

        // On a horse the strip drives the animal, while the rider holds frame 3.
        if (horse == -1)
        {
            frame = frames[f];
        }
        else
        {
            figure.Fhorse = frames[f];
            frame = 3;
        }

        // The trail and the footprints are left at every fifth tick, and not in water.
        if (GameCanvas.gameTick % 5 == 0 && !isWater)
        {
            if (horse == HorseWithTrail && isMainChar())
            {
                GameScreen.addEffectEndKill_Direction(EffectEnd.END_MO_TO, x, Direction is DIR_LEFT or DIR_RIGHT ? y + 10 : y, Direction, OnGround);
            }

            if (figure.isFootSnow)
            {
                GameScreen.addEffectEndKill_Direction(EffectEnd.END_FOOT_SNOW, x, y, Direction, OnGround);
            }
        }
    }

    private void updateSwing()
    {
        // The actor is handed over as an argument so that the static lambda captures nothing. If
        // the run reports failure, the skill is reset rather than left half done.
        if (!Guard.run("Swing", this, static actor => actor.casting.update()))
        {
            forceResetSkillAction();
        }
    }

    private void updateDead()
    {
        typeMount = -1;
        statuses.isDongBang = false;
        statuses.effAuto = null;
        // Frame 1 is left on one draw in three and frame 0 on one in twenty, so the body mostly
        // rests in 0 and twitches now and then.
        if (frameDie == 1)
        {
            frameDie = CRes.random(3) == 0 ? 0 : 1;
        }
        else
        {
            frameDie = CRes.random(20) == 0 ? 1 : 0;
        }

        if (!GameCanvas.lowGraphic && CRes.random(50) == 0)
        {
            addGhost();
            if (CRes.random(10) == 0)
            {
                addGhost();
            }
        }
    }

    private void addGhost() => GameScreen.addEffectKill(EffectSkill.EFF_SMALL_SMOKE, ID, typeObject, ID, typeObject, 0, 0);
}
