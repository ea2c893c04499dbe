namespace Vardeen.Actors.People;

/// <summary>The character that the user controls.</summary>
public partial class Player : Character
{
    internal const int Nowhere = 1_000_000;

    /// <summary>Commands of this view.</summary>
    private const int NextTarget = 0, Revive = 1, AskToReturn = 2, Return = 3, CloseStall = 4;

    public readonly iCommand cmdNextFocus, cmdRevice, cmdVeLang;

    /// <summary>The quest that the player is talking about.</summary>
    public MainQuest? currentQuest;

    /// <summary>Resistances and other attributes, as the character tab tells them.</summary>
    public readonly string[] mKhangChar = ["", "", "", "", "", "", ""];
    public MainInfoItem[] mInfoChar = [];
    public TabSkillsNew? tabskills;

    public long gold, coin;

    /// <summary>How far away somebody can be chosen.</summary>
    public int wFocus = 140;

    /// <summary>The next tile of the road being walked, and the point where it ends.</summary>
    public int countAutoMove, xStopMove, yStopMove;

    /// <summary>The way to a villager who was tapped from afar.</summary>
    public readonly Approach wayToTalk;

    /// <summary>A boss pulls the player.</summary>
    public bool moveToBoss;

    /// <summary>A combo's cool-down in place of every skill's, -1 for none.</summary>
    public int timeCombo = -1;

    /// <summary>Where a dash brings the player back to.</summary>
    public int lastX = Nowhere, lastY = Nowhere;

    /// <summary>The edge of the screen flashes after a hit, and less when little health is left.</summary>
    public bool ispaintHit, isMaxdame;
    private int timeHit;

    private readonly DeathCommands deathCommands;
    private readonly OwnRoad road;
    private readonly TileSteps steps;

    public Player(int ID, sbyte type, string name, int x, int y) : base(ID, type, name, x, y)
    {
        wayToTalk = new Approach(this);
        autoFight = new AutoFight(this);
        choice = new FocusChoice(this);
        road = new OwnRoad(this);
        steps = new TileSteps(this);
        cmdNextFocus = new iCommand(T.next, NextTarget, this);
        cmdRevice = new iCommand(T.hoisinh, Revive, this);
        cmdVeLang = new iCommand(T.velang, AskToReturn, this);
        deathCommands = new DeathCommands(this);
    }

    /// <summary>Stands in for the player while no character is in the world. Whoever enters next sets everything up anew.</summary>
    public static Player nobody()
    {
        party = null;
        isNewPlayer = false;
        resetCoolDowns(timeDelaySkill);
        resetCoolDowns(timeDelayPotion);
        return new Player(0, 0, "unname", 0, 0);
    }

    /// <summary>Sets up the character window.</summary>
    public void init()
    {
        tabskills = new TabSkillsNew(T.tabkynang);
        var tabs = new mVector<MainTabNew>("Player tabs");
        tabs.addElement(new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, T.tabhanhtrang, -1, TabShopNew.NORMAL));
        tabs.addElement(new TabMySeftNew(T.tabtrangbi));
        tabs.addElement(new TabInfoChar(T.tabthongtin));
        tabs.addElement(tabskills);
        tabs.addElement(new TabQuest(T.tabnhiemvu));
        tabs.addElement(new TabConfig(T.tabchucnang, new mVector<iCommand>(), MainTabNew.FUNCTION));
        GameCanvas.AllInfo.addMoreTab(tabs);
        layOutSkills();
    }

    /// <summary>Takes the skills of the player's class, once both they and the character are known.</summary>
    public void layOutSkills()
    {
        MainListSkill.setKill(clazz);
        tabskills?.setXYSkill();
    }

    /// <summary>Drops the party, the current quest and the chat.</summary>
    public void resetPlayer()
    {
        party = null;
        currentQuest = null;
        chat = null;
    }

    /// <summary>Puts the player where the server says, or has him walk there.</summary>
    public void correct(int x, int y) => road.correct(x, y);

    /// <summary>Checks the next step against the map.</summary>
    public void setMove(bool isAutomove) => steps.meet(isAutomove);

    public void doResetLastXY() => lastX = lastY = Nowhere;

    public override bool isMainChar() => true;

    public override void setPainthit(sbyte time, bool isMax)
    {
        timeHit = time;
        isMaxdame = isMax;
    }

    public override void paint(mGraphics g)
    {
        ownEffects?.paintPremiumAuraEffect(g);
        ownHonours?.paintSoulRing(g);
        paintPlayer(g, 100);
        ownEffects?.paintEffectCharWearing(g);
        paintNameStore(g);
    }
}
