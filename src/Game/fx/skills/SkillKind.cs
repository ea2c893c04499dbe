namespace Vardeen.Fx.Skills;

/// <summary>
/// How one kind of skill effect lives and looks. It is set up by <see cref="cast"/> or by <see cref="place"/>; the effect
/// does the rest: it turns the caster, plays the sounds, and shows the damage.
/// A new kind is a class in the folder of its family and a line in that family's table. What several kinds share lies in
/// <c>motion</c>: straight and homing flights, bullets that turn with their heading, lightning and swarms of lines.
/// The showcase draws any kind step by step (<c>effects FILE KIND...</c>).
/// </summary>
public abstract class SkillKind(EffectSkill effect) : EffectKind(effect)
{
    protected readonly EffectSkill effect = effect;

    protected MainObject? caster => effect.objKill;

    /// <summary>The actor that it is aimed at or marks.</summary>
    protected MainObject? target => effect.objBeKillMain;

    protected bool hasTarget => target is { isRemove: false, isStop: false };

    /// <summary>Whether the caster turns to the target.</summary>
    public virtual bool turnsCaster => true;

    /// <summary>False for a mere sight. Otherwise the damage of others is shown, and with true the player's own too, which nobody has shown yet.</summary>
    public virtual bool? showsDamage => null;

    /// <summary>Whether its numbers are a gain of the target's, which doesn't hurt.</summary>
    public virtual bool isGain => false;

    /// <summary>Played when the damage shows; -1 for none.</summary>
    public virtual int hitSound => -1;

    /// <summary>An actor does it to another. It stands at the middle of the caster and is aimed at the middle of the target.</summary>
    public virtual void cast()
    {
    }

    /// <summary>It appears at a point, and may belong to an actor. What only an actor can do is over at once.</summary>
    public virtual void place(int id, sbyte category) => end();

    /// <summary>The server has prolonged a status.</summary>
    public virtual void renew()
    {
    }

    /// <summary>Sends it straight to a point, which it reaches when its life is over.</summary>
    protected void flyTo(int toX, int toY, int speed)
    {
        var flight = new Point_Focus(x, y, toX, toY, speed);
        life = flight.fRe;
        (effect.vx, effect.vy) = (flight.vx, flight.vy);
    }

    /// <summary>Moves the start forward, out of the caster.</summary>
    protected void moveAhead(int distance)
    {
        var (dx, dy) = ahead(distance);
        x += dx;
        y += dy;
    }

    /// <summary>A way along the effect's facing.</summary>
    protected (int dx, int dy) ahead(int distance) => effect.Direction switch
    {
        MainObject.DIR_DOWN => (0, distance),
        MainObject.DIR_UP => (0, -distance),
        MainObject.DIR_LEFT => (-distance, 0),
        _ => (distance, 0),
    };

    /// <summary>The feet of every target that is there.</summary>
    protected List<Point> pointsAtTargets()
    {
        var points = new List<Point>();
        foreach (var record in effect.vecObjBeKill)
        {
            if (record.actor is { } actor)
            {
                points.Add(new Point(actor.x, actor.y + actor.ysai));
            }
        }

        return points;
    }

    protected static void burst(int type, int x, int y) => GameScreen.addEffectEndKill(type, x, y);

    protected static void shakeScreen(int strength) => LoadMap.timeVibrateScreen = strength;

    /// <summary>Plays a sound whoever the caster is.</summary>
    protected static void playAtOnce(int sound) => mSound.playSound(sound, mSound.volumeSound);
}
