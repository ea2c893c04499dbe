namespace Vardeen.Items;

/// <summary>A quest as the server describes it: offered, under way, or ready to be handed in. It leads the talk about itself.</summary>
public sealed class MainQuest(int ID, bool isMain, string name, int idNPCChat)
{
    public const sbyte Q_NHAT_ITEM = 0, Q_KILL_MONSTER = 1, Q_CHUYEN_DO = 2, Q_TALK = 3;

    /// <summary>What the player does at the end of the talk: take the quest, or hand it in.</summary>
    public const sbyte NHAN = 0, TRA = 1;

    private const char NextLine = '>', PlayersLine = '0';

    /// <summary>Quests that can be taken, that can be handed in, and under way. Each message replaces one of them.</summary>
    public static readonly mVector<MainQuest> vecQuestList = new("MainQuest vecQuestList"), vecQuestFinish = new("MainQuest vecQuestFinish");
    public static readonly mVector<MainQuest> vecQuestDoing_Main = new("MainQuest vecQuestDoing_Main"), vecQuestDoing_Sub = new("MainQuest vecQuestDoing_Sub");

    public readonly int ID = ID;
    public readonly bool isMain = isMain;
    public readonly string name = name;

    /// <summary>Who offers it, waits for it or rewards it.</summary>
    public readonly int idNPCChat = idNPCChat;

    public sbyte typeQuest, nhantra;

    /// <summary>The talk, what the dialog behind it says, and the summary of a quest under way.</summary>
    public string strDetailTalk = "", strDetailHelp = "", strShortDetail = "";

    /// <summary>The description that the quest tab shows.</summary>
    public string strShowDialog = "";

    /// <summary>What has to be found or killed, how often, and how often it has been.</summary>
    public short[] mIdQuest = [], mtotalQuest = [], mQuestGot = [];

    /// <summary>How much of it is done in all.</summary>
    public int got
    {
        get
        {
            var amount = 0;
            foreach (var part in mQuestGot)
            {
                amount += part;
            }

            return amount;
        }
    }

    /// <summary>The next line of the talk.</summary>
    private int step;
    private string[]? mstrTalk;

    private sbyte mainOrSub => isMain ? (sbyte)0 : (sbyte)1;

    public static void initStatics()
    {
        vecQuestList.removeAllElements();
        vecQuestFinish.removeAllElements();
        vecQuestDoing_Main.removeAllElements();
        vecQuestDoing_Sub.removeAllElements();
    }

    public static MainQuest? find(mVector<MainQuest> list, int id)
    {
        foreach (var quest in list)
        {
            if (quest.ID == id)
            {
                return quest;
            }
        }

        return null;
    }

    public static MainQuest? findUnderway(int id) => find(vecQuestDoing_Main, id) ?? find(vecQuestDoing_Sub, id);

    /// <summary>The mark of a villager: a reward counts more than an offer, and that more than a quest under way.</summary>
    public static int markOf(int villager)
    {
        if (isFor(vecQuestFinish, villager))
        {
            return Villager.Rewards;
        }

        if (isFor(vecQuestList, villager))
        {
            return Villager.Offers;
        }

        return isFor(vecQuestDoing_Main, villager) || isFor(vecQuestDoing_Sub, villager) ? Villager.Awaits : Villager.NoQuest;
    }

    /// <summary>Begins the talk, if the villager is here.</summary>
    public void beginQuest()
    {
        if (speaker() == null)
        {
            return;
        }

        step = 0;
        mstrTalk = strDetailTalk.Split(NextLine);
        GameScreen.player.currentQuest = this;
        nextStep();
    }

    /// <summary>Lets the villager say what it waits for.</summary>
    public void show_Info_Quest_Doing()
    {
        if (strShortDetail != "")
        {
            speaker()?.strChatPopup = strDetailHelp;
        }
    }

    /// <summary>Counts a monster that the player has killed, before the server does.</summary>
    public static void updateQuestKillMonster(int idMonster)
    {
        if (MainObject.get_Object(idMonster, MainObject.CAT_MONSTER) is MainMonster monster)
        {
            count(Q_KILL_MONSTER, monster.catalogyMonster, T.giet + monster.name);
        }
    }

    /// <summary>Counts a quest item that the player has picked up.</summary>
    public static void updateQuestGetItem(int idItem, string name) => count(Q_NHAT_ITEM, idItem, T.nhat + name);

    private static void count(sbyte kind, int target, string what)
    {
        var progress = new List<string>();
        foreach (var list in (ReadOnlySpan<mVector<MainQuest>>)[vecQuestDoing_Main, vecQuestDoing_Sub])
        {
            foreach (var quest in list)
            {
                for (var i = 0; quest.typeQuest == kind && i < quest.mIdQuest.Length; i++)
                {
                    if (quest.mIdQuest[i] == target && quest.mQuestGot[i] < quest.mtotalQuest[i])
                    {
                        progress.Add($"{++quest.mQuestGot[i]}/{quest.mtotalQuest[i]}");
                    }
                }
            }
        }

        if (progress.Count > 0)
        {
            GameCanvas.addInfoChar(what + ": " + string.Join(" , ", progress));
        }
    }

    private static bool isFor(mVector<MainQuest> list, int villager)
    {
        foreach (var quest in list)
        {
            if (quest.idNPCChat == villager)
            {
                return true;
            }
        }

        return false;
    }

    private MainObject? speaker() => MainObject.get_Object(idNPCChat, MainObject.CAT_NPC);

    private void nextStep()
    {
        if (speaker() is not { } villager || mstrTalk?.ElementAtOrDefault(step) is not { } line)
        {
            GameScreen.player.currentQuest = null;
            return;
        }

        // The speaker's code stands before the words.
        line = line.TrimStart();
        MainObject player = GameScreen.player, talker = villager, listener = player;
        if (line.StartsWith(PlayersLine))
        {
            (talker, listener) = (player, villager);
        }

        listener.chat = null;
        step++;
        var answer = new mVector<iCommand>("Quest talk");
        answer.addElement(new iCommand(T.next, step < mstrTalk.Length ? () => whenRead(nextStep) : () => whenRead(endTalk)));
        var id = talker == player ? player.ID : idNPCChat;
        GameCanvas.menu2.startAt_NPC(answer, line == "" ? "" : line[1..], id, talker == player ? MainObject.CAT_PLAYER : MainObject.CAT_NPC, true, 0);
    }

    /// <summary>The first press may only complete the words.</summary>
    private static void whenRead(Action goOn)
    {
        if (GameCanvas.menu2.runText?.nextDlgStep() != false)
        {
            goOn();
        }
    }

    private void endTalk()
    {
        speaker()?.chat = null;
        GameScreen.player.chat = null;
        GameScreen.player.currentQuest = null;
        GameScreen.gI().center = null;
        if (typeQuest == Q_TALK)
        {
            GlobalService.gI().quest(ID, mainOrSub, TRA);
        }
        else
        {
            GameCanvas.start_Quest_Dialog(strDetailHelp, name, ID, nhantra, mainOrSub);
        }
    }
}
