namespace Vardeen.Actors.Pets;

/// <summary>
/// A pet on the map: it trots after its owner, or strolls by itself, and joins the fight when the server says so. How
/// it moves, strikes and looks is its kind's.
/// </summary>
public abstract class Pet : MainObject
{
    public const sbyte ROAM = 0, FOLLOW = 1, ATTACK = 2, RETURN = 3, WAIT = 4, DEATH = 5, ATTRACTION = 6;

    public const int TYPE_PET_OWL = 0, TYPE_PET_BAT = 1, TYPE_WALK = 2, TYPE_PET_EAGLE = 3, TYPE_PET_MONKEY = 4;

    public const sbyte TYPE_MOVE_WALK = 0, TYPE_MOVE_FLY = 1, TYPE_MOVE_FLY_AND_MOVE = 2, TYPE_MOVE_PET_TOOL = 3;

    protected const int DIS_TO_ATTRACT = 80, DIS_TO_FOLLOW = 40;

    private const int AtWaypoint = 10, WidestSwing = 48, Unknown = -1;

    public static readonly mHashTable<int, MainImage> HashImagePet = new();

    /// <summary>Animations of the pets that the server describes, by picture.</summary>
    public static readonly mHashTable<int, DataEffect> PET_DATA = new();

    /// <summary>How each kind of pet moves, which the server may replace.</summary>
    public static readonly sbyte[] usualMoves = [2, 1, 0, 2, 0, 1];
    public static sbyte[] mTypemove = usualMoves;

    /// <summary>Tiles where pets without an owner begin: a column of one and a row of another.</summary>
    private static readonly (int column, int row)[] posArray = [(13, 12), (11, 21), (22, 20), (23, 16), (16, 14), (13, 22)];

    public readonly MainObject? owner;
    public readonly sbyte imageId;

    /// <summary>The blow that it is carrying out.</summary>
    public readonly PetAttack attackNow;

    public sbyte state;

    /// <summary>The middle of where it strolls, and how far it goes from there.</summary>
    protected int xAnchor, yAnchor;

    /// <summary>Steps since it last changed its mind, and how many it takes at most.</summary>
    protected int time, timeAutoAction;

    private readonly mVector<Point> wayPoint = new("Pet wayPoint");
    private readonly int nFrame;

    /// <summary>Where the owner was when the last waypoint was laid.</summary>
    private int oldPosX, oldPosY;

    /// <summary>How far it weaves to the side behind an owner who walks up or down, and the next step of that.</summary>
    private int xtam, vatam = 6;

    private protected Pet(in Birth birth, int limitMove)
    {
        (owner, imageId, nFrame, this.limitMove) = (birth.owner, birth.imageId, Math.Max(1, (int)birth.nFrame), limitMove);
        typeObject = CAT_PET;
        ID = birth.id;
        (xAnchor, yAnchor) = owner != null
            ? (owner.x, owner.y)
            : (posArray[CRes.random(posArray.Length)].column * LoadMap.wTile, posArray[CRes.random(posArray.Length)].row * LoadMap.wTile);
        x = toX = oldPosX = xAnchor;
        y = toY = oldPosY = yAnchor;
        vMax = 4;
        wOne = hOne = Unknown;
        attackNow = new PetAttack(this);
    }

    /// <summary>What a new pet is made of. One with an owner has the owner's id.</summary>
    internal readonly record struct Birth(MainObject? owner, int id, sbyte nFrame, sbyte imageId);

    protected int limitMove { get; }

    /// <summary>Where it is painted.</summary>
    protected int xPaint => x + xtam;

    /// <summary>Speed lost in water. One that follows somebody loses none, and a stroll never stops.</summary>
    private int MonWater => owner == null ? Math.Min(3, vMax - 1) : 0;

    /// <summary>What it does while it waits.</summary>
    protected virtual int waitingAction => AC_STAND;

    public static void initKinds()
    {
        PET_DATA.clear();
        mTypemove = usualMoves;
    }

    /// <summary>A pet that follows somebody; null for a kind that nobody knows.</summary>
    public static Pet? createPet(MainObject owner, int type, sbyte nFrame, sbyte imageId) => make(type, new Birth(owner, owner.ID, nFrame, imageId));

    /// <summary>A pet that strolls by itself.</summary>
    public static Pet? createPet(int type, int id, sbyte nFrame, sbyte imageId) => make(type, new Birth(null, id, nFrame, imageId));

    /// <summary>Cells of a kind of pet by action and facing; none for a kind with frames of its own.</summary>
    public static sbyte[][][] framesOf(int type) => moveOf(type) switch
    {
        TYPE_MOVE_WALK => PetStrips.mWoftAnimFrame,
        TYPE_MOVE_FLY => PetStrips.mBat,
        TYPE_MOVE_FLY_AND_MOVE => PetStrips.mOwl,
        _ => [],
    };

    public void clearWayPoints() => wayPoint.removeAllElements();

    public override bool findOwner(MainObject owner) => this.owner == owner;

    public override int? focusLift() => null;

    public override void update()
    {
        base.update();
        if (owner is { isRemove: true } && owner != GameScreen.player)
        {
            attackNow.settle();
            isRemove = true;
            return;
        }

        animate();
        setMove(MonWater, tileAt(x + vx, y + vy));
        if (owner != null)
        {
            if (getDistance(x, y, toX, toY) <= Math.Max(AtWaypoint, 2 * vMax))
            {
                wayPoint.removeElementAt(0);
            }

            (xAnchor, yAnchor) = (owner.x, owner.y);
        }

        time++;
        act();
    }

    /// <summary>Goes toward its target, and weaves behind an owner who walks up or down.</summary>
    public override void move_to_XY()
    {
        base.move_to_XY();
        if (state == RETURN || !canWeave || owner is null or { Direction: DIR_LEFT or DIR_RIGHT })
        {
            return;
        }

        xtam += vatam;
        Direction = vatam > 0 ? DIR_RIGHT : DIR_LEFT;
        if (Math.Abs(xtam + vatam) >= WidestSwing && Math.Sign(xtam) == Math.Sign(vatam))
        {
            vatam = -vatam;
        }
    }

    protected virtual bool canWeave => true;

    /// <summary>Takes the next cell.</summary>
    protected abstract void animate();

    /// <summary>One step of a blow.</summary>
    protected abstract void attack();

    /// <summary>Ends a blow, whose damage counts even if it was never seen.</summary>
    protected virtual void finish()
    {
        attackNow.settle();
        state = WAIT;
    }

    /// <summary>Strolls for a while, and stands for a while.</summary>
    protected virtual void wander() => stroll();

    /// <summary>Sets out for its target, looking there.</summary>
    protected virtual void step() => move_to_XY();

    protected void stroll()
    {
        vMax = 1;
        if (Action != AC_MOVE)
        {
            vx = vy = 0;
            if (time > timeAutoAction / 2 || CRes.random(12) == 0)
            {
                setOut();
            }
        }
        else if (time > timeAutoAction || CRes.random(16) == 0 || isLeaving())
        {
            rest();
        }
    }

    protected void setOut()
    {
        time = 0;
        Action = AC_MOVE;
        Direction = CRes.random(4);
        stray(vMax);
        if (vx == 0 && CRes.random(3) == 0)
        {
            rest();
        }

        Direction = vx > 0 ? DIR_RIGHT : DIR_LEFT;
    }

    protected void rest()
    {
        time = 0;
        stopAndStand();
    }

    /// <summary>Whether its next step leads out of where it strolls.</summary>
    protected bool isLeaving() => getDistance(x + vx, y + vy, xAnchor, yAnchor) >= limitMove;

    protected int distanceTo(MainObject target) => getDistance(x + vx, y + vy, target.x, target.y);

    protected void goTo(int x, int y)
    {
        (toX, toY) = (x, y);
        step();
    }

    /// <summary>The picture, if it is there; its cells are measured then.</summary>
    protected mImage? picture()
    {
        var sheet = ObjectData.getImagePet(imageId).img;
        if (sheet?.image is not { } image)
        {
            return null;
        }

        if (hOne == Unknown)
        {
            (wOne, hOne) = (image.getWidth() / 2, image.getHeight() / nFrame);
        }

        return sheet;
    }

    private static Pet? make(int type, in Birth birth) => moveOf(type) switch
    {
        TYPE_MOVE_WALK => new PetWalk(birth),
        TYPE_MOVE_FLY => new PetFly(birth, isLanding: false),
        TYPE_MOVE_FLY_AND_MOVE => new PetFly(birth, isLanding: true),
        TYPE_MOVE_PET_TOOL => new PetTool(birth),
        _ => null,
    };

    private static int moveOf(int type) => (uint)type < (uint)mTypemove.Length ? mTypemove[type] : -1;

    private void act()
    {
        switch (state)
        {
            case ROAM:
                wander();
                lookForCompany();
                break;
            case FOLLOW when owner != null:
                follow(owner);
                break;
            case ATTACK when attackNow.isOn:
                attack();
                break;
            case ATTACK:
                // A buff, or a blow at somebody who has gone.
                state = WAIT;
                break;
            case RETURN when owner != null:
                comeBack(owner);
                break;
            case WAIT:
                await();
                break;
            case ATTRACTION:
                vMax = 3;
                Action = AC_MOVE;
                goTo(GameScreen.player.x, GameScreen.player.y);
                state = getDistance(x, y, toX, toY) < DIS_TO_FOLLOW ? ROAM : state;
                break;
        }
    }

    private void lookForCompany()
    {
        if (owner != null)
        {
            var away = getDistance(x, y, owner.x, owner.y);
            if (owner.Action == AC_MOVE && away > DIS_TO_FOLLOW)
            {
                state = FOLLOW;
            }
            else if (owner.Action == AC_STAND && away > 2 * limitMove)
            {
                state = RETURN;
            }
        }
        else if (GameScreen.player is { } player && getDistance(x, y, player.x, player.y) is > DIS_TO_FOLLOW and < DIS_TO_ATTRACT && CRes.random(6) == 0)
        {
            state = ATTRACTION;
        }
    }

    private void follow(MainObject owner)
    {
        vMax = owner.vMax + owner.getVmount();
        Action = AC_MOVE;
        if (getDistance(owner.x, owner.y, oldPosX, oldPosY) > DIS_TO_FOLLOW)
        {
            wayPoint.addElement(new Point(owner.x, owner.y));
            (oldPosX, oldPosY) = (owner.x, owner.y);
        }
        else if (getDistance(x, y, xAnchor, yAnchor) < DIS_TO_FOLLOW)
        {
            clearWayPoints();
            state = WAIT;
        }

        if (wayPoint.elementAt(0) is { } next)
        {
            goTo(next.x, next.y);
        }
    }

    private void comeBack(MainObject owner)
    {
        vMax = owner.vMax + owner.getVmount();
        goTo(owner.x, owner.y);
        if (getDistance(x, y, xAnchor, yAnchor) < DIS_TO_FOLLOW && owner.Action != AC_FIRE)
        {
            state = ROAM;
        }
    }

    private void await()
    {
        vx = vy = 0;
        Action = waitingAction;
        if (Action == AC_FIRE)
        {
            return;
        }

        if (owner is null or { Action: AC_STAND })
        {
            clearWayPoints();
            state = ROAM;
        }
        else if (owner.Action == AC_MOVE && getDistance(x, y, xAnchor, yAnchor) > DIS_TO_FOLLOW)
        {
            clearWayPoints();
            state = FOLLOW;
        }
    }
}
