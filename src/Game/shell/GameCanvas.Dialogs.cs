/*
 * Opens and closes the game's dialogs in two static slots: currentDialog, the one on top, and
 * subDialog, the one beneath. Most starters pass a setup action to openMessage or openSubMessage,
 * which build a new MsgDialog and put it into the first or second slot. Input forms and the chat
 * go straight into subDialog. An input form can also be parked there by layAside, marked by
 * isLaidAside, and fetched again by takeBack. Each slot holds one dialog, so whatever is opened
 * replaces what was there.
 */
namespace Vardeen.Shell;

// The starters: each puts a new dialog into its slot, in place of the one there.
public partial class GameCanvas
{
    private const int CloseDialog = -1;

    public static void start_Select_Dialog(string text, mVector<iCommand> commands) => openMessage(dialog => dialog.setinfo(text, commands));

    public static void start_Ok_Dialog(string text) => start_Ok_Dialog(text, CloseDialog);

    public static void start_Ok_Dialog(string text, int t) => start_Center_Dialog_Only(text, new iCommand("Ok", t));

    public static void start_Center_Dialog_Only(string text, iCommand command) => openMessage(dialog => dialog.setinfo(text, command, true));

    public static void start_Left_Dialog(string text, iCommand command) => openMessage(dialog => dialog.setinfo(text, command, false));

    public static void start_Show_Dialog(string text, string title) =>
        openMessage(dialog => dialog.setinfoSHOW(text, new iCommand(T.close, CloseDialog), true, title));

    /// <summary>Waits for the server. The command may be held back for some steps, so that hurried presses don't end the wait.</summary>
    public static void start_Wait_Dialog(string text, iCommand? command, int stepsToCommand = 0) =>
        openMessage(dialog => dialog.setinfoWait(text, command, stepsToCommand));

    /// <summary>Waits for an answer that shows nothing by itself; <see cref="endWait"/> tells that it has come.</summary>
    public static void startWaitFor(int message) => openMessage(dialog =>
    {
        dialog.setinfo(T.pleaseWait, new iCommand("Ok", CloseDialog), true);
        dialog.awaited = message;
    });

    public static void endWait(int message)
    {
        // Only the wait for this very message is closed: while 5 is awaited, endWait(7) does
        // nothing, and an answer that comes late leaves a dialog of another type alone. Keys and
        // pointer are not cleared here, unlike in end_Top_Dialog.
        if (currentDialog is MsgDialog { awaited: var awaited } && awaited == message)
        {
            currentDialog = null;
        }
    }

    public static void start_Download_Dialog(string text, string link) => openMessage(dialog => dialog.setinfoDownload(text, link));

    public static void start_Help_Dialog(string text, iCommand command, int x, int y, int anchor, int width) =>
        openMessage(dialog => dialog.setDiaHelp(text, command, x, y, anchor, width));

    public static void start_Volume_Dialog() => openMessage(dialog => dialog.setinfoVolume());

    public static void start_Auto_HPMP_Dialog() => openMessage(dialog => dialog.setinfoAutoHP_MP());

    public static void start_Auto_Item_Dialog() => openMessage(dialog => dialog.setinfoAutoGetItem());

    /// <summary>
    /// Blank info, whether empty or only spaces, reaches the dialog as null.
    /// </summary>
    public static void start_Open_Box(string title, string? info, MainItem[] items, sbyte typeOpen, sbyte isLottery) =>
        openMessage(dialog => dialog.setShowOpenBox(title, items, string.IsNullOrWhiteSpace(info) ? null : info, typeOpen));

    public static void start_Update_Data() => openMessage(dialog => dialog.setUpdateData());

    public static void start_Quest_Dialog(string text, string status, int id, int type, sbyte mainsub) =>
        openSubMessage(dialog => dialog.setinfoQuest(text, status, id, type, mainsub));

    public static void start_Quest_DialogRead(MainQuest quest) => openSubMessage(dialog => dialog.setinfoQuestRead(quest));

    public static void start_Party_Dialog() => openSubMessage(dialog => dialog.setinfoParty());

    public static void start_Auto_Buff() => openSubMessage(dialog => dialog.setInfoAutoBuff());

    /// <summary>
    /// Without a pet the dialog still opens, but nothing is asked of the server, as there is no id
    /// to send.
    /// </summary>
    public static void start_Pet_Info(PetItem? pet, sbyte type)
    {
        openSubMessage(dialog => dialog.setPetInfo(pet, type));
        if (pet != null)
        {
            GlobalService.gI().Update_Pet_Eat(TabShopNew.UPDATE_PET_EAT, pet.Id);
        }
    }

    /// <summary>
    /// Reuses the one msgchat object instead of building a dialog, so it has to be prepared again
    /// at each opening.
    /// </summary>
    public static void start_Chat_Dialog()
    {
        msgchat.checkRemoveText();
        msgchat.init();
        subDialog = msgchat;
    }

    public static void start_More_Input_Dialog(string[] texts, iCommand command, short type, short idNPC, string title, string[] defaults, sbyte typemo)
    {
        // Has to come before the new form is stored, because it empties subDialog as well as the
        // top slot.
        end_Dialog();
        var dialog = new InputDialog();
        dialog.setinfo(texts, command, type, idNPC, title, defaults, typemo);
        subDialog = dialog;
    }

    /// <summary>
    /// Replaces only subDialog. Unlike the overload with defaults, it leaves the top dialog and the
    /// pressed keys as they are.
    /// </summary>
    public static void start_More_Input_Dialog(string[] texts, iCommand command, short type, short idNPC, string title)
    {
        var dialog = new InputDialog();
        dialog.setinfo(texts, command, type, idNPC, title);
        subDialog = dialog;
    }

    /// <summary>
    /// A form that was laid aside lies in subDialog, so it is dropped here too.
    /// </summary>
    public static void end_Dialog()
    {
        subDialog = null;
        end_Top_Dialog();
    }

    /// <summary>What lies under the top dialog stays: a talk that goes on, or the party.</summary>
    public static void end_Top_Dialog()
    {
        currentDialog = null;
        // Otherwise the press that closed the dialog could be read again by the view that is now
        // on top.
        clearKeyHold();
        clearKeyPressed();
        if (GameScreen.help.Step >= 0)
        {
            GameScreen.help.timeReset = 20;
        }
    }

    public static void end_Dialog_Help() => currentDialog = null;

    /// <summary>The form on top, or the one that a message has laid aside.</summary>
    internal static InputDialog? unfinishedForm => currentDialog as InputDialog ?? laidAside;

    /// <summary>
    /// The flag tells a parked form from one that was opened in this slot as usual; the latter
    /// gives null.
    /// </summary>
    private static InputDialog? laidAside => subDialog is InputDialog { isLaidAside: true } form ? form : null;

    /// <summary>What the player types isn't lost: the form comes back after the message that has taken its place.</summary>
    public static void layAside(InputDialog form)
    {
        // When the slot is taken, nothing happens: the form is neither kept nor marked.
        if (subDialog == null)
        {
            form.isLaidAside = true;
            subDialog = form;
        }
    }

    /// <summary>
    /// Hands over the parked form and empties its slot, so the caller must show it. A second call
    /// gives null.
    /// </summary>
    private static InputDialog? takeBack()
    {
        if (laidAside is not { } form)
        {
            return null;
        }

        form.isLaidAside = false;
        subDialog = null;
        return form;
    }

    private static void openMessage(Action<MsgDialog> setUp) => currentDialog = newMessage(setUp);

    private static void openSubMessage(Action<MsgDialog> setUp) => subDialog = newMessage(setUp);

    private static MsgDialog newMessage(Action<MsgDialog> setUp)
    {
        var dialog = new MsgDialog();
        // Runs before the slot is assigned, so the setup still finds the previous dialog there,
        // and that one stays if the setup throws.
        setUp(dialog);
        return dialog;
    }
}
