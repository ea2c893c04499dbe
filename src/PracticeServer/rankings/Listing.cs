using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Rankings;

/// <summary>A list that a player looks at. Clients ask for its other pages by number alone.</summary>
public sealed record Listing(sbyte sort, string title, int count, Action<myWriter, int> writeRow)
{
    public const sbyte Top = 1, Veterans = 2, Clans = 3, OwnMembers = 4, Members = 5, Rivals = 6;

    private const int PageSize = 30, Unpaged = 99;

    /// <summary>The player's own place. When it lies beyond the first page, that one ends with it.</summary>
    public int self { get; init; } = -1;

    public void show(Visitor visitor, int page = 0)
    {
        var last = Math.Max(0, (count - 1) / PageSize);
        page = Math.Clamp(page, 0, last);
        visitor.listing = this;
        var places = Enumerable.Range(page * PageSize, Math.Min(PageSize, count - page * PageSize)).ToList();
        var isFar = page == 0 && self >= PageSize;
        if (isFar)
        {
            places.Add(self);
        }

        visitor.send(LIST_SERVER, w =>
        {
            w.writeByte(sort);
            w.writeUTF(title);
            w.writeByte(last == 0 ? Unpaged : page == last ? -page : page);
            w.writeInt(isFar ? self : 0);
            w.writeByte(places.Count);
            places.ForEach(place => writeRow(w, place));
        });
    }
}
