/*
 * Reads a race from a message and answers what a screen asks of it: the name of its state, whether
 * to refresh, and the countdown. The caller passes the current time, in milliseconds like the
 * race's own times. The result of secondsLeft is meant for countdownText, which understands its
 * -1.
 */
namespace Vardeen.Features.Races;

/// <summary>A race as the server describes it: what is measured, who leads, and what there is to win.</summary>
public sealed class RankingEventView
{
    private const int Upcoming = 1, Running = 2;
    private const string Decided = "Kết quả đã được chốt";

    private static readonly string[] states = ["Bản nháp", "Sắp diễn ra", "Đang đua", "Đã khóa kết quả", "Đã trao giải"];

    public long eventId, startAt, endAt, lastRefreshAt, nextRefreshAt;
    public string eventName = "", audienceName = "", metric = "", formula = "";
    public int status;
    public RankingEventStanding[] standings = [];
    public int ownRank;
    public long ownScore, ownCurrentValue;
    public RankingEventReward[] rewards = [];

    /// <summary>
    /// Status comes from an unsigned byte, so it is not negative; 5 and above read as closed.
    /// </summary>
    public string statusText => status < states.Length ? states[status] : "Đã đóng";

    /// <summary>
    /// The flag must match the message: an audience name read or left out wrongly shifts the fields
    /// after it.
    /// </summary>
    public static RankingEventView read(myReader r, bool hasAudience) => new()
    {
        eventId = r.readLong(),
        eventName = r.readName(),
        audienceName = hasAudience ? r.readUTF() : "Toàn server",
        status = r.readUnsignedByte(),
        metric = r.readUTF(),
        formula = r.readUTF(),
        startAt = r.readLong(),
        endAt = r.readLong(),
        lastRefreshAt = r.readLong(),
        nextRefreshAt = r.readLong(),
        standings = r.readAll(r.readUnsignedShort(), RankingEventStanding.read),
        ownRank = r.readInt(),
        ownScore = r.readLong(),
        ownCurrentValue = r.readLong(),
        rewards = r.readAll(r.readUnsignedByte(), RankingEventReward.read),
    };

    /// <summary>Whether newer standings can be had.</summary>
    public bool isOutdated(long now) => status == Running && nextRefreshAt > 0 && nextRefreshAt <= now;

    /// <summary>Seconds until it begins or ends, -1 when there is nothing to wait for.</summary>
    public long secondsLeft(long now)
    {
        var target = status == Upcoming ? startAt : status == Running ? endAt : 0;
        // Whole seconds, rounded down: 1,999 ms left gives 1, and a moment already past gives 0,
        // not -1.
        return target <= 0 ? -1 : Math.Max(0, (target - now) / 1000);
    }

    /// <summary>
    /// For 93,784 seconds the parts are 1n 2g 3p 4s.
    /// </summary>
    public string countdownText(long seconds) => seconds < 0
        ? Decided
        : $"{(status == Upcoming ? "Bắt đầu sau " : "Còn ")}{seconds / 86400}n {seconds % 86400 / 3600}g {seconds % 3600 / 60}p {seconds % 60}s";
}
