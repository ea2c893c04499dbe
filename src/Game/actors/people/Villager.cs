namespace Vardeen.Actors.People;

/// <summary>What a person of the server shows and says, whatever body it has.</summary>
public sealed class Villager(MainObject actor)
{
    /// <summary>Frames of the quest marks.</summary>
    public const int NoQuest = 0, Offers = 1, Awaits = 2, Rewards = 3;

    /// <summary>Frame of the quest mark over its head.</summary>
    public int typeNPC;

    /// <summary>Picture of somebody without a body, -1 for none, and the frames it has.</summary>
    public int imageId = -1;
    public sbyte numFrame;

    /// <summary>The portrait beside its words, -1 for none.</summary>
    public int IdBigAvatar = -1;

    /// <summary>Caption of the talk, and what it says for a beginning.</summary>
    public string nameGiaotiep = T.giaotiep, infoObject = "";

    /// <summary>Unless 0, a talk begins with a menu.</summary>
    public sbyte isPerson;

    /// <summary>The number that talks and quests give it.</summary>
    public int talkId => actor.isNPC() ? actor.getIDnpc() : actor.ID;

    /// <summary>Begins a talk, with its words or with a plain menu. Whoever has only one thing to say asks the server at once.</summary>
    public void GiaoTiep(bool isSpeaking)
    {
        if (GameScreen.player.useShip)
        {
            return;
        }

        MainObject.resetDirection(GameScreen.player, actor);
        if (isPerson == 0)
        {
            GlobalService.gI().getlist_from_npc(talkId);
            return;
        }

        var answers = new mVector<iCommand>("NPC menu");
        if (nameGiaotiep != "")
        {
            answers.addElement(new iCommand(nameGiaotiep, ask));
        }

        if (quests().size() > 0)
        {
            answers.addElement(new iCommand(T.quest, NhiemVu));
        }

        if (isSpeaking)
        {
            GameCanvas.menu2.startAt_NPC(answers, infoObject, talkId, MainObject.CAT_NPC, false, 0);
            mSound.playSound(mSound.SOUND_EFF_GIAOTIEP, mSound.volumeSound);
        }
        else
        {
            GameCanvas.menu2.startAt(answers, 2, T.giaotiep, false, null);
        }
    }

    /// <summary>Offers the quests that have to do with it.</summary>
    public void NhiemVu()
    {
        GameCanvas.menu2.doCloseMenu();
        GameCanvas.clearKeyHold();
        GameCanvas.clearKeyPressed();
        GameCanvas.menu2.startAt(quests(), 2, T.quest, false, null);
    }

    public void paintPortrait(mGraphics g, int x, int y)
    {
        if (IdBigAvatar >= 0)
        {
            g.drawImage(ObjectData.getImagePartNPC((short)IdBigAvatar).img, x, y, mGraphics.RIGHT | mGraphics.BOTTOM, mGraphics.isFalse);
        }
    }

    private void ask()
    {
        GameCanvas.menu2.doCloseMenu();
        GlobalService.gI().getlist_from_npc(talkId);
    }

    private mVector<iCommand> quests()
    {
        var commands = new mVector<iCommand>("NPC quests");
        add(MainQuest.vecQuestList, Offers, static quest => quest.beginQuest());
        add(MainQuest.vecQuestFinish, Rewards, static quest => quest.beginQuest());
        add(MainQuest.vecQuestDoing_Main, Awaits, static quest => quest.show_Info_Quest_Doing());
        add(MainQuest.vecQuestDoing_Sub, Awaits, static quest => quest.show_Info_Quest_Doing());
        return commands;

        void add(mVector<MainQuest> list, int mark, Action<MainQuest> act)
        {
            foreach (var quest in list)
            {
                if (quest.idNPCChat != talkId)
                {
                    continue;
                }

                var id = quest.ID;
                // The server may have sent the list anew since the menu opened.
                var command = new iCommand(quest.name, () =>
                {
                    if (MainQuest.find(list, id) is { } current)
                    {
                        act(current);
                    }
                });
                if (AvMain.fraQuest is { } icons)
                {
                    command.setFraCaption(icons, 1, mark);
                }

                commands.addElement(command);
            }
        }
    }
}
