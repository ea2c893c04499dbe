namespace Vardeen.Entry;

/// <summary>
/// The new player's tutorial. It stands at a lesson, which is a step and a counter; other parts of the game report what the
/// player does, and the server keeps the pair.
/// </summary>
public partial class MainHelp : AvMain
{
    internal const int CmdSkip = 1;
    private const int CmdNext = 0;
    internal const int NoTab = -2;

    private const int StepsToShowAgain = 20, ShortWalk = 10, Wondering = 60, MarkReach = 9;

    /// <summary>-1 while there is no tutorial.</summary>
    public int Step = -1;

    /// <summary>Counter inside the step; below 0 in the scripted opening.</summary>
    public int Next = -5;

    /// <summary>Steps until a lesson whose dialog was closed is shown again.</summary>
    public int timeReset;

    private readonly iCommand cmdNext;
    private readonly Lessons lessons;

    /// <summary>Steps since a stage began that ends by itself.</summary>
    private int tickBegin;

    /// <summary>The first villager has yet to speak to the new player.</summary>
    private bool isTalkDue;

    /// <summary>The boots that the server has been asked to let the player wear.</summary>
    private Item? triedBoots;

    /// <summary>What the lesson has to say. Whatever takes its place on the screen, it comes back.</summary>
    private MainDialog? words;

    public MainHelp()
    {
        cmdNext = new iCommand(T.next, CmdNext, this);
        lessons = new Lessons(this, cmdNext);
    }

    /// <summary>All lessons are given on the first map.</summary>
    private static bool isGiven => GameCanvas.loadmap.idMap == 0 && !GameScreen.isFinishHelp;

    /// <summary>English texts come with a shorter tutorial.</summary>
    internal static bool isEnglish => !GameCanvas.isVN_Eng && !IndoServer.isIndoSv;

    /// <summary>The lesson that the tutorial stands at, null when it is over.</summary>
    private Lesson? lesson => Lessons.at(Step, Next);

    public bool setStep_Next(int s, int n) => Step == s && Next == n;

    /// <summary>Whether the tutorial waits for this.</summary>
    internal bool waitsFor(Exercise exercise) => exercise != Exercise.None && lesson?.exercise == exercise;

    /// <summary>The player has done something: when the tutorial waits for that, it goes on.</summary>
    internal bool follow(Exercise exercise)
    {
        var isDue = waitsFor(exercise);
        if (isDue)
        {
            advance();
        }

        return isDue;
    }

    /// <summary>The same with a thing, which must be one that the lesson is about.</summary>
    internal bool follow(Exercise exercise, Item item) => lesson?.need?.isMeant?.Invoke(item) != false && follow(exercise);

    /// <summary>The player would drink, and isn't wounded: the lessons go on, but tell of no potion that has been drunk.</summary>
    internal void leavePotion()
    {
        if (waitsFor(Exercise.DrinkPotion))
        {
            Next++;
            advance();
        }
    }

    public void NextStep()
    {
        Step++;
        Next = 0;
    }

    /// <summary>Shows the lesson that the tutorial stands at.</summary>
    public void setNext()
    {
        if (GameCanvas.currentDialog is MsgDialog { isHint: true })
        {
            GameCanvas.end_Dialog_Help();
        }

        if (!isGiven)
        {
            return;
        }

        words = null;
        cmdNext.caption = T.next;
        idTabHelp = NoTab;
        if (p is { dis: LAST })
        {
            p = null;
        }

        if (lesson is { isSaved: true })
        {
            SaveStep();
        }

        if (isEnglish && lesson?.shortcut is var (step, next))
        {
            (Step, Next) = (step, next);
            SaveStep();
        }

        tickBegin = 0;
        if (lesson is { } shown)
        {
            lessons.show(shown);
        }
    }

    /// <summary>Shows the lesson again after a while, as soon as there is room for it.</summary>
    internal void showLater() => timeReset = StepsToShowAgain;

    /// <summary>The lesson has just opened a dialog.</summary>
    internal void speak() => words = GameCanvas.currentDialog;

    public void updateHelp()
    {
        if (words != null && words == GameCanvas.currentDialog && (!isGiven || lesson is { } told && !Lessons.canShow(told)))
        {
            GameCanvas.end_Dialog_Help();
        }
        else if (words != null && words != GameCanvas.currentDialog && timeReset <= 0)
        {
            showLater();
        }

        if (timeReset > 0 && --timeReset == 1)
        {
            if (Layers.isCovered || lesson is { } next && !Lessons.canShow(next))
            {
                showLater();
            }
            else
            {
                setNext();
            }
        }

        switch (lesson?.exercise)
        {
            case Exercise.HearStory when isTalkDue && !Layers.isCovered:
                beginTalk();
                break;
            case Exercise.WalkToTalk or Exercise.WalkToField when !Lessons.isAsked:
                GameCanvas.end_Dialog_Help();
                timeReset = -1;
                if (++tickBegin > ShortWalk && GameScreen.player.posTransRoad == null)
                {
                    advance();
                }

                break;
            case Exercise.Wonder when !Lessons.isAsked:
                GameCanvas.end_Dialog_Help();
                if (++tickBegin > Wondering)
                {
                    advance();
                }

                break;
            case Exercise.ReachMark when isGiven && (p == null || !GameScreen.setIsInScreen(p.x, p.y)):
                // Whoever has strayed from the mark gets another one.
                lessons.placeMark();
                break;
            case Exercise.ReachMark when p != null && isNear(p, GameScreen.player.x, GameScreen.player.y, MarkReach):
                p = null;
                advance();
                break;
            case Exercise.ChooseKey when !GameCanvas.menu2.isShowMenu:
                Next--;
                break;
            case Exercise.LookAround when ++tickBegin == StepsToShowAgain:
                advance();
                break;
        }
    }

    /// <summary>Lets whoever has a quest speak first. The villager may be told of later than a hurried player leaves the story.</summary>
    internal void beginTalk()
    {
        foreach (var quest in MainQuest.vecQuestList)
        {
            quest.beginQuest();
            GameScreen.player.Direction = MainObject.DIR_UP;
        }

        isTalkDue = GameScreen.player.currentQuest == null;
    }

    /// <summary>The tab of the character window that a lesson speaks of, which the window opens on.</summary>
    internal int? wantedTab => isGiven && lesson is { tab: not Lesson.OnMap } wanted ? wanted.tab : null;

    /// <summary>This lesson is given inside the character window.</summary>
    internal bool isInWindow => lesson is { isInWindow: true };

    /// <summary>The lessons lead the player, who can't walk meanwhile.</summary>
    internal bool isLeading => waitsFor(Exercise.WalkToTalk) || waitsFor(Exercise.WalkToField);

    /// <summary>These lessons explain the display with a dialog over it.</summary>
    internal bool isAboutDisplay => Step is 0 or 1 || (Step == 5 && !waitsFor(Exercise.GainLevel));

    /// <summary>Whether a place on the map is on the mark that the player shall walk to.</summary>
    internal bool isMark(int x, int y) => isGiven && waitsFor(Exercise.ReachMark) && p != null && isNear(p, x, y, LoadMap.wTile / 2);

    /// <summary>The player has opened the character window, or another of its tabs.</summary>
    internal void enterWindow()
    {
        if (!isGiven)
        {
            return;
        }

        if (lesson is { isWayIn: true })
        {
            NextStep();
        }
        else if (lesson is { isWaitingInTab: true, need.isMeant: not null } && GameCanvas.AllInfo.selectTab == MainTabNew.INVENTORY)
        {
            // Their hint waits until the right thing is selected: the one before tells which.
            Next--;
        }
        else if (!isInWindow)
        {
            return;
        }

        setNext();
    }

    public override void commandPointer(int index, int subIndex)
    {
        switch (index)
        {
            case CmdNext:
                GameCanvas.end_Dialog_Help();
                advance();
                break;
            case CmdSkip:
                GameCanvas.end_Dialog_Help();
                end();
                break;
        }
    }

    /// <summary>The lessons are over, for good.</summary>
    public void end()
    {
        p = null;
        words = null;
        (Step, Next) = (-1, 0);
        SaveStep();
    }

    public void SaveStep() => SaveStep(Step, Next);

    public void SaveStep(int step, int next) => CRes.saveRMSName(KeptRecords.HELP, [(sbyte)step, (sbyte)next]);

    /// <summary>Tells the server that this character's opening has begun.</summary>
    public void SaveBegin() => CRes.saveRMSName(KeptRecords.BEGIN_GAME, [0]);

    /// <summary>Goes on where the character left off. A new one has no record.</summary>
    public void LoadStep(sbyte[]? bData)
    {
        p = null;
        words = null;
        isTalkDue = false;
        triedBoots = null;
        (Step, Next) = bData switch
        {
            null or [] => (0, -5),
            [var step, var next, ..] => (step, next),
            _ => (-1, 0),
        };
        if (bData is { Length: > 0 } && GameCanvas.currentScreen != GameCanvas.load)
        {
            setNext();
        }
    }

    public void loadBeginGame(sbyte[]? bData)
    {
        if (bData is null or [])
        {
            (Step, Next) = (0, -5);
        }
    }

    /// <summary>The player wants to wear something, which the server may refuse.</summary>
    internal void tryOn(Item item) => triedBoots = Lessons.isBoots(item) ? item : null;

    /// <summary>The player wears something else now.</summary>
    internal void wear()
    {
        var slot = MainTemplateItem.mItem_Rotate_Tem_Equip[Boots];
        if (triedBoots != null && Item.VecEquipPlayer.get(slot)?.itemName == triedBoots.itemName)
        {
            triedBoots = null;
            follow(Exercise.WearBoots);
        }
    }

    /// <summary>A quest has been taken, handed in or given up.</summary>
    internal void followQuest(bool isTaken)
    {
        if (waitsFor(Exercise.HearStory))
        {
            Next++;
            SaveStep(0, 0);
            setNext();
        }
        else if (isTaken && waitsFor(Exercise.TakeQuest))
        {
            GameCanvas.end_Dialog();
            p = null;
            advance();
            SaveStep();
        }
    }

    /// <summary>Behind the last lesson of a step comes the next step.</summary>
    private void advance()
    {
        if (Lessons.at(Step, Next + 1) != null)
        {
            Next++;
        }
        else
        {
            NextStep();
        }

        setNext();
    }

    private static bool isNear(Point mark, int x, int y, int reach) => Math.Abs(mark.x - x) <= reach && Math.Abs(mark.y - y) <= reach;
}
