namespace Vardeen.Features.Manor;

internal sealed record Sowing(sbyte crop, int secondsInAll, int secondsLeft);

/// <summary>An animal in a pen; below 0 seconds it gives nothing.</summary>
internal sealed record Tenant(sbyte pen, sbyte species, int secondsLeft);

/// <summary>All that the server tells of a manor.</summary>
internal sealed record ManorState(
    sbyte level, int exp, int expNext, Sowing[] sowings, Tenant[] tenants, int bait, int feed, int tokens, int fishScales, int dailyCoins)
{
    private const int Unused = 8;

    public static ManorState read(myReader r)
    {
        var (level, exp, expNext) = (r.readByte(), r.readInt(), r.readInt());
        r.readAll(Unused, static r => r.readInt());
        var sowings = r.readAll(r.readByte(), static r => new Sowing(r.readByte(), r.readInt(), r.readInt()));
        var tenants = r.readAll(r.readByte(), static r => new Tenant(r.readByte(), r.readByte(), r.readInt()));
        var state = new ManorState(level, exp, expNext, sowings, tenants, r.readInt(), r.readInt(), r.readInt(), r.readInt(), r.readInt());
        // How often the player has fished today.
        r.readInt();
        return state;
    }
}
