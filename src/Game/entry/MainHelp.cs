namespace Vardeen.Entry;

/// <summary>
/// The new player's tutorial. It stands at a step and a counter; other parts of the game ask for the pair, report what
/// the player does by moving it on, and the server keeps it.
/// </summary>
public partial class MainHelp : AvMain
{
    internal const int CmdSkip = 1;
    private const int CmdNext = 0;
    private const int NoTab = -2;

    private const int StepsToShowAgain = 20, ShortWalk = 10, Talk = 60, MarkReach = 9;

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

    public MainHelp()
    {
        cmdNext = new iCommand(T.next, CmdNext, this);
        lessons = new Lessons(this, cmdNext);
    }

    /// <summary>All lessons are given on the first map.</summary>
    private static bool isGiven => GameCanvas.loadmap.idMap == 0 && !GameScreen.isFinishHelp;

    /// <summary>English texts come with a shorter tutorial.</summary>
    internal static bool isEnglish => !GameCanvas.isVN_Eng && !IndoServer.isIndoSv;

    public bool setStep_Next(int s, int n) => Step == s && Next == n;

    /// <summary>The player has done what a lesson asked: when the tutorial waits there, it goes on.</summary>
    public void follow(int step, int next)
    {
        if (setStep_Next(step, next))
        {
            Next++;
            setNext();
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

        cmdNext.caption = T.next;
        idTabHelp = NoTab;
        if (p is { dis: LAST })
        {
            p = null;
        }

        if (isSave())
        {
            SaveStep();
        }

        if (isEnglish && shortcut() is var (step, next))
        {
            (Step, Next) = (step, next);
            SaveStep();
        }

        tickBegin = 0;
        lessons.show();
    }

    public void updateHelp()
    {
        if (timeReset > 0 && --timeReset == 1)
        {
            if (Layers.isCovered)
            {
                timeReset = StepsToShowAgain;
            }
            else
            {
                setNext();
            }
        }

        switch (Step, Next)
        {
            case (0, -5) when isTalkDue && !Layers.isCovered:
                beginTalk();
                break;
            case (0, -4 or -2):
                GameCanvas.end_Dialog_Help();
                timeReset = -1;
                if (++tickBegin > ShortWalk && GameScreen.player.posTransRoad == null)
                {
                    advance();
                }

                break;
            case (0, -3):
                GameCanvas.end_Dialog_Help();
                if (++tickBegin > Talk)
                {
                    advance();
                }

                break;
            case (0, 5) when isGiven && (p == null || !GameScreen.setIsInScreen(p.x, p.y)):
                // Whoever has strayed from the mark gets another one.
                lessons.placeMark();
                break;
            case (0, 5) when p != null && Math.Abs(p.x - GameScreen.player.x) <= MarkReach && Math.Abs(p.y - GameScreen.player.y) <= MarkReach:
                p = null;
                NextStep();
                setNext();
                break;
            case (2, 10) when !GameCanvas.menu2.isShowMenu:
                Next = 9;
                break;
            case (5, 0) when ++tickBegin == StepsToShowAgain:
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
    internal int? wantedTab => (Step, Next) switch
    {
        _ when !isGiven => null,
        (1, 9) or (2 or 3, _) => Lessons.Bag,
        (4, _) => Lessons.Equipment,
        (6, 2) or (7, _) => Lessons.Attributes,
        (8, < 10) or (9, 1) => Lessons.Skills,
        (9, > 1) => Lessons.Quests,
        _ => null,
    };

    /// <summary>These lessons are given inside the character window.</summary>
    internal bool isInWindow => Step is 2 or 3 or 4 or 7 || (Step == 8 && Next < 10) || (Step == 9 && Next > 0);

    /// <summary>The player has opened the character window, or another of its tabs.</summary>
    internal void enterWindow()
    {
        if (!isGiven)
        {
            return;
        }

        if ((Step, Next) is (1, 9) or (6, 2))
        {
            NextStep();
        }
        else if ((Step, Next) is (2, 4 or 9) or (3, 4) && GameCanvas.AllInfo.selectTab == Lessons.Bag)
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
        isTalkDue = false;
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

    private void advance()
    {
        Next++;
        setNext();
    }

    /// <summary>Whether the player comes back to this lesson after a new login.</summary>
    private bool isSave() => (Step, Next) is (0, 0) or (1, 1 or 9) or (2, 4 or 9) or (3, 4 or 8) or (5, 0 or 8) or (6, 0 or 2)
        or (7, 6 or 9) or (8, 7 or 10) or (9, 1 or 7);

    /// <summary>Lessons that the short tutorial leaves out.</summary>
    private (int step, int next)? shortcut() => (Step, Next) switch
    {
        (0, 1) => (0, 2),
        (1, 8) => (1, 9),
        (2, 6) => (2, 7),
        (2, 11) => (4, 9),
        (6, 1) => (6, 2),
        (7, 1) => (8, 0),
        _ => null,
    };
}
