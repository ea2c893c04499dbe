/*
 * Maps a pending event to what opens when the player turns to it. EventScreen calls of with the
 * event and then open: a message leads to the chat with its sender, an invitation to a dialog with
 * one button per answer. Giving an answer marks the event as removed, and EventScreen drops it
 * from its list later.
 */
namespace Vardeen.Features.Events;

/// <summary>What happens when the player turns to an event.</summary>
internal abstract class EventKind
{
    private const int ForDuel = 1;

    /// <summary>
    /// The index is the event's IDCmd, from 0 for messages to 5 for clan invitations, so entries
    /// must keep their places. Captions and questions are functions because this table is built
    /// once, while the texts are read anew at each opening.
    /// </summary>
    private static readonly EventKind[] all =
    [
        new Message(),
        new Invitation(
            e => e.nameEvent + T.yeucauketban,
            new(() => T.chapnhan, e => GlobalService.gI().Friend(1, e.nameEvent)),
            new(() => T.tuchoi, e => GlobalService.gI().Friend(2, e.nameEvent))),
        new Invitation(
            e => e.nameEvent + T.loimoiParty,
            new(() => T.chapnhan, e => GlobalService.gI().Party(2, e.nameEvent)),
            new(() => T.tuchoi)),
        new Invitation(
            e => e.nameEvent + T.hoigiaodich,
            new(() => T.chapnhan, e => GlobalService.gI().Buy_Sell(1, e.nameEvent, 0, 0, 0)),
            new(() => T.tuchoi)),
        new Invitation(
            e => $"{e.nameEvent}{T.hoithachdau}{e.numThachDau} {T.coin}.",
            new(() => T.chapnhan, e => GlobalService.gI().Thach_Dau(1, e.nameEvent)),
            new(() => T.info, e => GlobalService.gI().Re_Info_Other_Object(e.nameEvent, ForDuel)),
            new(() => T.cancel)),
        new Invitation(
            e => e.nameEvent + T.moivaoclan,
            new Answer(() => T.chapnhan, e => GlobalService.gI().Add_And_AnS_MemClan(MainClan.OK_INVITE_CLAN, e.nameEvent))),
    ];

    /// <summary>
    /// An IDCmd outside 0 to 5 throws, so a new kind needs its entry here first.
    /// </summary>
    public static EventKind of(MainEvent pending) => all[pending.IDCmd];

    public abstract void open(MainEvent pending);

    private sealed class Message : EventKind
    {
        public override void open(MainEvent pending)
        {
            // The focus is set first, so the chat opens at the sender.
            MsgChat.setIndexFocus(pending.nameEvent);
            GameCanvas.start_Chat_Dialog();
        }
    }

    /// <summary>A button under a question. Without a request the other player hears nothing.</summary>
    private sealed record Answer(Func<string> caption, Action<MainEvent>? request = null);

    /// <summary>A question with its answers. To close it answers nothing, and it goes on waiting.</summary>
    private sealed class Invitation(Func<MainEvent, string> question, params Answer[] answers) : EventKind
    {
        public override void open(MainEvent pending)
        {
            var buttons = new mVector<iCommand>("Invitation");
            foreach (var answer in answers)
            {
                // Each button keeps its own answer and event, as the press comes long after this
                // loop.
                buttons.addElement(new iCommand(answer.caption(), () => give(answer, pending)));
            }

            // Doesn't go through give, so the event keeps its place in the list.
            buttons.addElement(new iCommand(T.close, -1));
            GameCanvas.start_Select_Dialog(question(pending), buttons);
        }

        private static void give(Answer answer, MainEvent pending)
        {
            // Marked whether or not a request follows. Refusing a party invitation, for example,
            // removes it here and sends nothing, while refusing a friend sends Friend with 2.
            pending.isRemove = true;
            GameCanvas.end_Top_Dialog();
            answer.request?.Invoke(pending);
        }
    }
}
