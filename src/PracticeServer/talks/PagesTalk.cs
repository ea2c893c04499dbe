/*
 * Sends all pages at once as a single text; no further talk hangs on it.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Talks;

/// <summary>Something to read, page by page.</summary>
public sealed record PagesTalk(string[] pages) : Talk
{
    /// <summary>
    /// Stands between pages, so a page's own text must not contain it.
    /// </summary>
    private const char PageBreak = '\b';

    protected override void send(Visitor visitor, int villager) => visitor.send(HELP_FROM_SERVER, w =>
    {
        w.writeByte(villager);
        w.writeUTF(string.Join(PageBreak, pages));
    });
}
