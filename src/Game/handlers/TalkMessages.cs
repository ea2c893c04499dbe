/*
 * Shows what the server asks or tells: menus, questions, forms, a villager's pages and notices.
 * Ids from the message are handed on to the window or kept by its buttons, so that an answer can
 * name what it belongs to. Texts of questions and short notices also go to AutoDailyQuestManager.
 * Player.isAutoRevive changes the course of two handlers, which then answer the server themselves
 * instead of showing a dialog.
 */
namespace Vardeen.Handlers;

/// <summary>What the server asks and tells by menus, questions, forms, pages and notices.</summary>
internal static class TalkMessages
{
    /// <summary>
    /// Both are matched against the text of a notice: OpenLink as its exact beginning,
    /// NotEnoughGems anywhere and in any case. They must agree with the server's wording.
    /// </summary>
    private const string OpenLink = "OPEN_QR|", NotEnoughGems = "đủ ngọc";
    private const int ArenaNotice = 15, SendTopUp = 0, NoNpc = -1, ToVillage = 0;
    private const sbyte AskToRevive = 9;
    private const char PageBreak = '\b';
    private const int SendForm = 1;

    /// <summary>A menu at a villager; the choice goes back.</summary>
    public static void Dynamic_Menu(Message message)
    {
        var r = message.reader();
        var villager = r.readShort();
        var menu = r.readByte();
        var captions = r.readAll(r.readByte(), static r => r.readUTF());
        var title = r.readUTF();
        // A villager who was asked just before the ferry left is out of hearing.
        if (r.hasError || GameScreen.player.useShip)
        {
            return;
        }

        var rows = new mVector<iCommand>("Server menu");
        for (var i = 0; i < captions.Length; i++)
        {
            // The position of the caption is the row's own number, so the rows must keep the order
            // in which the server sent them.
            rows.addElement(new iCommand(captions[i], 0, i, null));
        }

        GameCanvas.menu2.setinfoDynamic(rows, 2, menu, villager, title);
    }

    /// <summary>A question to agree to or not.</summary>
    public static void Dialog_server(Message message)
    {
        var r = message.reader();
        var id = r.readShort();
        var kind = r.readByte();
        var text = r.readUTF();
        if (r.hasError)
        {
            return;
        }

        // The question takes the place of what the runner may say of it.
        AutoDailyQuestManager.HandleServerMessage(text);
        GameCanvas.end_Top_Dialog();
        // Auto-revive sends 1, just as the Ok button would, and no question is shown. Other kinds
        // of question still wait for the player.
        if (Player.isAutoRevive && kind == AskToRevive)
        {
            GlobalService.gI().dialog_Server(id, kind, 1);
            return;
        }

        var answers = new mVector<iCommand>("Server question");
        answers.addElement(new iCommand("Ok", () => answer(1)));
        answers.addElement(MsgDialog.wayOut(T.cancel, () => answer(0)));
        GameCanvas.start_Select_Dialog(text, answers);

        // Both buttons end here, with 1 for yes and 0 for no. The id and kind of this question are
        // captured, so the reply names it even if another message has come since.
        void answer(int value)
        {
            GameCanvas.end_Top_Dialog();
            GlobalService.gI().dialog_Server(id, kind, value);
        }
    }

    /// <summary>A form to fill in. What it says first may be missing.</summary>
    public static void Dialog_More_server(Message message)
    {
        var r = message.reader();
        var id = r.readShort();
        var kind = r.readByte();
        var title = r.readUTF();
        int count = r.readByte();
        // A byte follows each label. It is not used, but skipping its read would shift the next
        // label.
        var labels = r.readAll(count, static r =>
        {
            var label = r.readUTF();
            r.readByte();
            return label;
        });
        if (r.hasError)
        {
            return;
        }

        // The part behind the labels is optional: a message may end here, and then there are no
        // defaults.
        var first = r.available() > 0 ? r.readAll(labels.Length, static r => r.readUTF()) : [];
        // An error in the optional part does not stop the form, since its labels are complete by
        // now; it only decides the mode below.
        var isBroken = r.hasError;
        var mode = r.available() > 0 ? r.readByte() : (sbyte)0;
        // Fills up to one default for each label: three labels with one default sent get two
        // blanks.
        string[] defaults = [.. first, .. Enumerable.Repeat("", labels.Length - first.Length)];
        // After a broken optional part the mode is 1, whatever was read for it.
        GameCanvas.start_More_Input_Dialog(labels, new iCommand("OK", SendForm), kind, id, title, defaults, isBroken ? (sbyte)1 : mode);
    }

    /// <summary>Pages that a villager reads out.</summary>
    public static void Help_From_Server(Message message)
    {
        var r = message.reader();
        var id = r.readByte();
        var text = r.readUTF();
        if (!r.hasError && MainObject.get_Object(id, MainObject.CAT_NPC) is { isRemove: false })
        {
            // Split gives at least one page, even without a break, so page 0 exists. A text with
            // two breaks makes three pages.
            readOut(id, text.Split(PageBreak), 0);
        }
    }

    public static void InfoEasyFromServer(Message message)
    {
        var r = message.reader();
        var text = r.readUTF();
        // The quest runner gets the text before the type is read, and so for types that show
        // nothing as well.
        AutoDailyQuestManager.HandleServerMessage(text);
        switch (r.readByte())
        {
            case 0 when !r.hasError:
                GameCanvas.addInfoChar(text);
                break;
            case 1:
                GameCanvas.addInfoCharServer(text);
                break;
        }
    }

    /// <summary>A notice, which may lead to a web page or to the arena.</summary>
    public static void InfoServer_Download(Message message)
    {
        var r = message.reader();
        var (text, link, kind) = (r.readUTF(), r.readUTF(), r.readByte());
        // Such a notice is only an order to open the address behind the prefix; no dialog is shown
        // and the player's action goes on.
        if (text.StartsWith(OpenLink, StringComparison.Ordinal))
        {
            AppMidlet.openUrl(text[OpenLink.Length..]);
            return;
        }

        var player = GameScreen.player;
        // A player in AC_FIRE or AC_DIE is left so. Any other action is reset and the planned road
        // dropped before the notice appears.
        if (player.Action is not (MainObject.AC_FIRE or MainObject.AC_DIE))
        {
            player.resetAction();
            player.posTransRoad = null;
        }

        // A dead player on auto-revive who lacks the gems goes back to the village, and the notice
        // is not shown. The flag is set before the request goes out.
        if (player.Action == MainObject.AC_DIE && Player.isAutoRevive && text.Contains(NotEnoughGems, StringComparison.OrdinalIgnoreCase))
        {
            Player.isWaitingToReturn = true;
            GlobalService.gI().gohome(ToVillage);
        }
        else if (kind == ArenaNotice)
        {
            GameCanvas.start_Ok_Dialog(text, ArenaNotice);
        }
        else if (link != "")
        {
            GameCanvas.start_Download_Dialog(text, link);
        }
        else
        {
            GameCanvas.start_Ok_Dialog(text);
        }
    }

    /// <summary>A top-up form with the fields that the server wants.</summary>
    public static void nap_tien(Message message)
    {
        GameCanvas.end_Dialog();
        var r = message.reader();
        var kind = r.readShort();
        string[] labels = [.. r.readAll(r.readByte(), static r => r.readUTF())];
        var send = new iCommand(r.readUTF(), SendTopUp);
        // The title is the last field and is read here, after the button's caption. NoNpc stands
        // where Dialog_More_server passes the id from the message.
        GameCanvas.start_More_Input_Dialog(labels, send, kind, NoNpc, r.readUTF());
    }

    private static void readOut(int villager, string[] pages, int page)
    {
        var buttons = new mVector<iCommand>("Pages");
        // The last page gets no button for the next: of three pages, 0 and 1 have one.
        if (page < pages.Length - 1)
        {
            buttons.addElement(new iCommand(T.next, () =>
            {
                // Only an answer of false keeps the page. If there is no runText, the comparison
                // with null is true and the next page opens.
                if (GameCanvas.menu2.runText?.nextDlgStep() != false)
                {
                    readOut(villager, pages, page + 1);
                }
            }));
        }

        GameCanvas.menu2.startAt_NPC(buttons, pages[page], villager, MainObject.CAT_NPC, false, 2);
    }
}
