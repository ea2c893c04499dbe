namespace Vardeen.Actors;

// What some actors have and others don't. Each thing is made when it is first needed; who only wants to look asks for its own.
public partial class MainObject
{
    internal const int Middle = mGraphics.HCENTER | mGraphics.VCENTER, Feet = mGraphics.HCENTER | mGraphics.BOTTOM;
    internal const sbyte OnGround = -1;

    public readonly Statuses statuses;

    /// <summary>The dressed body.</summary>
    public Figure figure => ownFigure ??= new Figure(this);

    /// <summary>The name, with all that stands around it.</summary>
    public Label label => field ??= new Label(this);

    /// <summary>Titles and ranks.</summary>
    public Honours honours => ownHonours ??= new Honours(this);

    /// <summary>Buffs, and effects that go where the actor goes.</summary>
    public ActorEffects effects => ownEffects ??= new ActorEffects(this);

    /// <summary>The skill that a fighter casts.</summary>
    public Casting casting => ownCasting ??= new Casting(this);

    /// <summary>The way of who is moved by the server.</summary>
    public RemoteWalk remoteWalk => field ??= new RemoteWalk(this);

    /// <summary>What a person of the server shows and says.</summary>
    public Villager villager => ownVillager ??= new Villager(this);

    public Figure? ownFigure { get; private set; }
    public Honours? ownHonours { get; private set; }
    public ActorEffects? ownEffects { get; private set; }
    public Casting? ownCasting { get; private set; }
    public Villager? ownVillager { get; private set; }

    /// <summary>The mount; null for who has never ridden.</summary>
    public Ride? ride { get; private set; }

    /// <summary>Kind of the mount, -1 on foot.</summary>
    public sbyte typeMount
    {
        get => ride?.kind ?? -1;
        set
        {
            if (ride == null && value != -1)
            {
                ride = new Ride(this);
            }

            ride?.kind = value;
        }
    }

    /// <summary>Shows an eye for a moment, if there is a face.</summary>
    public void setEye(int eye) => ownFigure?.setEye(eye);

    /// <summary>The line on which the body stands.</summary>
    internal int figureY() => y + dyWater - yjum - dy - ysai - dyMount;

    internal int facingBlock() => Math.Min(Direction, 2);

    internal int mirror() => Direction == DIR_RIGHT ? mGraphics.TRANS_MIRROR : mGraphics.TRANS_NONE;
}
