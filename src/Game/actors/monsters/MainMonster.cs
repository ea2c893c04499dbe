namespace Vardeen.Actors.Monsters;

/// <summary>
/// A monster. The server places it, and kills or leads it; in between it wanders around its home, goes after whom it
/// attacks, falls and comes back by itself.
/// </summary>
public abstract class MainMonster : MainObject
{
    public const int MONSTER_MOVE_012 = 0, MONSTER_MOVE_01 = 1, MONSTER_MOVE_0102 = 2, MONSTER_MOVE_FLY_012 = 3, MONSTER_MOVE_WATER = 4;
    public const int MONSTER_MOVE_FLY_0102 = 5, MONSTER_SEN_CHUA = 6, MONSTER_QUEST = 7, MONSTER_BO_CHUA = 8, MONSTER_BACH_TUOC_TRANG = 9;
    public const int MONSTER_MOVE_FLY_012_SLOW = 10, MONSTER_HOUSE = 12, MONSTER_BOX = 13, MONSTER_VANTIEU = 14, MONSTER_MI_NUONG = 15;
    public const int MONSTER_GATE = 16, MONSTER_WALK_CAN_NOT_MOVE = 17, MONSTER_PAINT_BY_EFFECT_AUTO = 18, MONSTER_FLY_CAN_NOT_MOVE = 19;

    /// <summary>Steps of the burrowing monster: the server leads it to where it digs itself in, and then it is gone.</summary>
    public const sbyte Digging = 0, Buried = 1, OnTheGround = -1;

    private const int InfoMillis = 5000, Unknown = -1;
    private const int Portrait = 26;

    /// <summary>Pictures have one column of cells up to here, and two of three from here on.</summary>
    private const int FirstWidePicture = 93;

    public static readonly mHashTable<int, MainImage> HashImageMonster = new();
    public static mVector<CatalogyMonster> VecCatalogyMonSter = new("MainMonster VecCatalogyMonSter");

    /// <summary>Spawns of this map that wait for the catalogue, one for each monster.</summary>
    public static mVector<PendingSpawn> pendingSpawns = new("MainMonster pendingSpawns");

    /// <summary>Kinds of the newer bosses, which the server may replace.</summary>
    public static readonly short[] usualBosses = [104, 103, 105, 106, 135];
    public static short[] idBossNew = usualBosses;

    /// <summary>Its kind in the catalogue, and the way in which that moves.</summary>
    public readonly int catalogyMonster, typeMonster;
    public readonly MoveType moveType;

    public readonly Wandering wandering;
    public readonly MonsterAttack attack;
    public readonly MonsterDeath death;

    /// <summary>Home, around which it wanders.</summary>
    public readonly int xAnchor, yAnchor;

    /// <summary>Where a dungeon's monsters go.</summary>
    public int xPhoBang, yPhoBang;

    /// <summary>Cells of the picture.</summary>
    public sbyte[][][] mAction;

    /// <summary>The server has described it, and when it was last asked to.</summary>
    public bool isInfo;
    public long timeLoadInfo = mSystem.currentTimeMillis();

    /// <summary>Seconds until it revives after its death; negative for never.</summary>
    public int timeReveice = 1500;
    public long timedie;

    /// <summary>Its death has counted for the player's quests.</summary>
    public bool isCounted;

    /// <summary>It can be chosen; told by painting it.</summary>
    public bool canFocusMon;

    /// <summary>It only stands there until a ghost has taken it.</summary>
    public bool isTaken;
    public bool isMove, isServerControl, isRunAttack;
    public int coutEff;
    public sbyte typeBoss, StepMovebocap = OnTheGround;
    public Monster_Skill skillDefault = new(MonsterAttack.UsualSkill);

    /// <summary>Whose it is; empty for wild ones.</summary>
    public string nameowner = "";

    protected MainMonster(int ID, CatalogyMonster entry, int x, int y) : base(ID, CAT_MONSTER, entry.name, x, y)
    {
        catalogyMonster = entry.id;
        (typeMonster, moveType) = MoveType.of(entry.typeMove);
        mAction = moveType.strips;
        (xAnchor, yAnchor) = (x, y);
        hp = maxHp = entry.maxHp;
        Lv = (short)entry.lv;
        vMax = 3;
        wOne = hOne = Unknown;
        ysai = -2;
        wandering = new Wandering(this);
        attack = new MonsterAttack(this);
        death = new MonsterDeath(this);
    }

    /// <summary>A spawn that waits for the catalogue.</summary>
    public sealed class PendingSpawn(int id, int x, int y, int typeMonster)
    {
        public readonly int id = id, x = x, y = y, typeMonster = typeMonster;
    }

    public static void initCatalogue()
    {
        VecCatalogyMonSter.removeAllElements();
        pendingSpawns.removeAllElements();
        idBossNew = usualBosses;
    }

    public static CatalogyMonster? getCatalogyMonster(int id)
    {
        foreach (var entry in VecCatalogyMonSter)
        {
            if (entry.id == id)
            {
                return entry;
            }
        }

        return null;
    }

    /// <summary>Puts a monster of a kind of the catalogue on the map.</summary>
    public static void createMonster(int ID, int x, int y, int typeMonster)
    {
        if (getCatalogyMonster(typeMonster) is { } entry)
        {
            GameScreen.addPlayer(MoveType.of(entry.typeMove).type.make(ID, entry, x, y));
        }
        else
        {
            Machine.log.error($"Missing monster catalog typeMonster={typeMonster} mobId={ID}");
        }
    }

    /// <summary>Lets a monster wait for the catalogue, in place of what was told of it before.</summary>
    public static void await(PendingSpawn spawn)
    {
        forget(spawn.id);
        pendingSpawns.addElement(spawn);
    }

    /// <summary>Lets a monster that waits for the catalogue go.</summary>
    public static void forget(int id)
    {
        foreach (var spawn in pendingSpawns)
        {
            if (spawn.id == id)
            {
                pendingSpawns.removeElement(spawn);
                return;
            }
        }
    }

    public bool isBossNew() => Array.IndexOf(idBossNew, (short)catalogyMonster) >= 0;

    public virtual void setLvmonster(int lv)
    {
    }

    /// <summary>Until when it lives.</summary>
    public virtual void setTimelive(long time)
    {
    }

    public override bool canFocus() => !isTaken;

    public override int? focusLift() => canFocusMon ? moveType.focusLift : null;

    public override void update()
    {
        if (isDie && Action != AC_DIE)
        {
            Action = AC_DIE;
            timedie = GameCanvas.timeNow;
        }

        if (isServerControl && isMove && Action != AC_DIE)
        {
            move_to_XY();
        }

        base.update();
        ownEffects?.updateDataEffect();
    }

    /// <summary>Paints the effects on it, twice, so that faint ones are seen over the figure.</summary>
    public override void paint(mGraphics g)
    {
        ownEffects?.paintEffauto(g, x, y);
        ownEffects?.paintEffauto(g, x, y);
    }

    /// <summary>Paints its face, from the top of the first cell.</summary>
    public override void paintAvatarFocus(mGraphics g, int x, int y)
    {
        if (picture() is { } sheet)
        {
            int width = Math.Min(wOne, Portrait), height = Math.Min(hOne, Portrait);
            g.drawRegion(sheet, (wOne - width) / 2, 0, width, height, mGraphics.TRANS_NONE, x, y, Middle, mGraphics.isFalse);
        }
    }

    /// <summary>Takes the next cell. An attack or a hit ends with its strip.</summary>
    public virtual void updateAction()
    {
        if (isMoveOut)
        {
            return;
        }

        if (++f >= strip().Length)
        {
            f = 0;
            if (Action == AC_HIT || (Action == AC_FIRE && !attack.isRepeated()))
            {
                stopAndStand();
            }
        }

        if (Action == AC_MOVE && vx == 0 && vy == 0)
        {
            Action = AC_STAND;
            f = 0;
        }

        attack.rest();
        death.lie();
    }

    /// <summary>Goes after its target, and strikes.</summary>
    public virtual void Move_to_Focus() => attack.chase();

    public override void beginFire() => attack.beginFire();

    public override void startDie() => attack.finish();

    public void startDeadFly(int dx, int dy, int time, int vyStyle) => death.begin(dx, dy, time, vyStyle);

    /// <summary>Throws a killed monster away from who killed it.</summary>
    public static void startDeadFly(MainMonster? m, int attacker, int typeDie) => MonsterDeath.throwAway(m, attacker, typeDie);

    /// <summary>Brings it back near its home.</summary>
    public void Reveive()
    {
        (x, y) = placeToReturn();
        isRunAttack = isDie = isCounted = false;
        resetXY();
        attack.timeFreeFire = f = 0;
        Action = AC_STAND;
        wandering.time = 0;
        health.tell(maxHp);
        ownEffects?.vecBuff.removeAllElements();
        death.reset();
    }

    /// <summary>Lets the burrowing monster come up somewhere else.</summary>
    public void surface(int x, int y)
    {
        if (StepMovebocap != Buried)
        {
            GameScreen.addEffectEndKill(EffectEnd.END_EFF_MOVE_BOSS, this.x, this.y - 20);
        }

        (this.x, this.y) = (x, y);
        resetXY();
        isMove = false;
        StepMovebocap = OnTheGround;
    }

    /// <summary>Sets the speed along the facing.</summary>
    public void setSpeed(int max)
    {
        (vx, vy) = Direction switch
        {
            DIR_DOWN => (0, max),
            DIR_UP => (0, -max),
            DIR_LEFT => (-max, 0),
            DIR_RIGHT => (max, 0),
            _ => (vx, vy),
        };
    }

    /// <summary>Sets a speed that strays from the facing a little; strollers always look left or right.</summary>
    public void setSpeedInDirection(int max)
    {
        stray(max);
        if (vx == 0 && CRes.random(3) == 0)
        {
            wandering.time = 0;
            stopAndStand();
        }

        Direction = vx > 0 ? DIR_RIGHT : DIR_LEFT;
    }

    /// <summary>Whether it leaves a target alone.</summary>
    internal virtual bool isSparing(MainObject target) => false;

    internal void stand() => stopAndStand();

    internal void lookAt(MainObject actor) => Direction = actor.x >= x ? DIR_RIGHT : DIR_LEFT;

    protected virtual (int x, int y) placeToReturn()
    {
        const int tries = 15, reach = 48;
        for (var i = 0; i < tries; i++)
        {
            int newX = xAnchor + CRes.random_Am_0(reach), newY = yAnchor + CRes.random_Am_0(reach);
            if (isFree(newX, newY))
            {
                return (newX, newY);
            }
        }

        return (xAnchor, yAnchor);
    }

    /// <summary>Asks the server now and then, until it has described the monster.</summary>
    protected void askForInfo()
    {
        if (!isInfo && mSystem.currentTimeMillis() - timeLoadInfo >= InfoMillis)
        {
            timeLoadInfo = mSystem.currentTimeMillis();
            GlobalService.gI().monster_info((short)ID);
        }
    }

    /// <summary>Decides where to go, if nothing else is going on, and minds the ground.</summary>
    protected void live()
    {
        if (moveType.isStill)
        {
            return;
        }

        if (Action is AC_STAND or AC_MOVE)
        {
            if (!isRunAttack || isMonPhoBangDie)
            {
                if (!isServerControl)
                {
                    wandering.auto_Move();
                }
            }
            else if (attack.timeFreeFire <= 0)
            {
                Move_to_Focus();
            }
            else if (!isServerControl)
            {
                wandering.autoMoveFire();
            }
        }

        if (!isServerControl)
        {
            setMove(moveType.MonWater, tileAt(x + vx, y + vy));
        }
    }

    /// <summary>Columns and rows of the picture's cells.</summary>
    protected virtual (int columns, int rows) grid() =>
        catalogyMonster >= FirstWidePicture && typeMonster != MONSTER_GATE ? (2, 3) : (1, moveType.cells);

    /// <summary>The picture, if it is there; its cells are measured then.</summary>
    protected mImage? picture()
    {
        var sheet = ObjectData.getImagePartMonster((short)catalogyMonster);
        if (sheet.img != null && wOne == Unknown)
        {
            var (columns, rows) = grid();
            (wOne, hOne) = (sheet.w / columns, sheet.h / rows);
        }

        canFocusMon = sheet.img != null;
        return sheet.img;
    }

    /// <summary>The cell for this step.</summary>
    protected int cell()
    {
        var cells = strip();
        return cells[f < cells.Length ? f : f = 0];
    }

    /// <summary>Paints a cell, which are numbered down the columns, with its feet at a point.</summary>
    protected void paintCell(mGraphics g, int cell, int x, int y, int transform)
    {
        if (picture() is { } sheet)
        {
            var rows = grid().rows;
            g.drawRegion(sheet, cell / rows * wOne, cell % rows * hOne, wOne, hOne, transform, x, y, Feet, mGraphics.isFalse);
        }
    }

    protected void paintIconClan(mGraphics g)
    {
        if (myClan != null)
        {
            label.clan.paintIconClan(g, x - 1, y + dyWater - dy - hOne - ysai - 20, 2);
        }
    }

    private sbyte[] strip() => mAction[Action < mAction.Length ? Action : AC_STAND][facingBlock()];
}
