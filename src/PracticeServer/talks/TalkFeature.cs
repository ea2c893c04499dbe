/*
 * Handles the answers to menus, questions and forms. An answer holds only a row, a choice or
 * texts, so its meaning comes from `visitor.talk`, which Talk.begin set when it sent the step.
 * Each handler picks the next talk from there and passes it to `goOn`. An answer that doesn't fit
 * the current sort of talk leads nowhere.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Talks;

/// <summary>Goes on with a talk as the player answers.</summary>
internal static class TalkFeature
{
    private const int Yes = 1;

    public static void register(GameServer server)
    {
        server.onMap(DYNAMIC_MENU, choose);
        server.onMap(DIALOG_SERVER, decide);
        server.onMap(DIALOG_MORE_OPTION_SERVER, fillIn);
        server.onWord("boss", static (visitor, _) => new BossTalk().begin(visitor, 0));
        server.services["sanboss"] = static visitor => new BossTalk().begin(visitor, 0);
    }

    /// <summary>
    /// Menus that a feature has registered under a villager's number come first, whatever talk is
    /// open; then the list of bosses, then a plain menu.
    /// </summary>
    private static void choose(Visitor visitor, myReader r)
    {
        var (villager, menu, row) = (r.readShort(), r.readByte(), r.readByte());
        if (visitor.player.server.menus.TryGetValue(villager, out var open))
        {
            open(visitor, menu, row);
            return;
        }

        if (visitor.talk is BossTalk)
        {
            BossTalk.travel(visitor, row);
            return;
        }

        // A row outside the choices, or a talk that is no menu, gives null and so nothing happens.
        goOn(visitor, (visitor.talk as MenuTalk)?.choices.ElementAtOrDefault(row)?.then);
    }

    private static void decide(Visitor visitor, myReader r)
    {
        r.readShort();
        r.readByte();
        var answer = r.readByte();
        // Any answer but `Yes` counts as no.
        goOn(visitor, visitor.talk is QuestionTalk question ? answer == Yes ? question.yes : question.no : null);
    }

    private static void fillIn(Visitor visitor, myReader r)
    {
        r.readShort();
        r.readShort();
        var texts = r.readAll(r.readByte(), static r => r.readUTF());
        // Texts that could not be read in full are dropped, and the form stays open for another
        // try.
        if (visitor.talk is FormTalk form && !r.hasError)
        {
            // A form is filled in once.
            visitor.talk = null;
            // Runs after the talk is cleared, so a talk begun by this action remains when `then`
            // is null.
            form.whenFilled?.Invoke(texts);
            goOn(visitor, form.then);
        }
    }

    /// <summary>
    /// The next step keeps the same villager. Null sends nothing and leaves `visitor.talk` as it
    /// is.
    /// </summary>
    private static void goOn(Visitor visitor, Talk? next) => next?.begin(visitor, visitor.talksTo);
}
