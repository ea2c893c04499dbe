/*
 * Reads a character's honours and copies them to an actor, among them the combat power and the
 * aura. The first four fields must be there; from vip on, each is read only if enough bytes remain
 * and otherwise takes a default. That works only for fields missing from the end, so a new one
 * belongs last.
 */
namespace Vardeen.Handlers.Records;

/// <summary>Ranks and titles, at the end of a character's description. Older servers leave out the last of them.</summary>
internal sealed record RanksRecord(sbyte soulRing, int soulRingKills, sbyte title, sbyte treasure, long accountCoin, sbyte vip, sbyte realm, sbyte arena,
    long power, sbyte path, long auraMillis, sbyte highRealm)
{
    /// <summary>Only the player's own record tells the coins of the account.</summary>
    public static RanksRecord read(myReader r, bool isOwn) => new(r.readByte(), r.readInt(), r.readByte(), r.readByte(), isOwn ? r.readLong() : 0,
        readByteOr(r, 0), readByteOr(r, -1), readByteOr(r, 0), readLongOr0(r), readByteOr(r, 0), readLongOr0(r), readByteOr(r, 0));

    public void apply(MainObject actor)
    {
        var honours = actor.honours;
        honours.honHoan = soulRing;
        honours.honHoanMobKill = soulRingKills;
        honours.danhHieu = title;
        honours.phapBaoLevel = treasure;
        honours.vipLevel = vip;
        honours.canhGioiLevel = realm;
        honours.arenaPlacement = arena;
        honours.cultivationPath = path;
        honours.highRealmTier = highRealm;
        actor.combatPower = power;
        // Zero stands for no aura, whether the server sent it or the field was missing, and clears
        // one set earlier.
        if (auraMillis == 0)
        {
            actor.effects.premiumAuraEffect = null;
        }
        else
        {
            actor.effects.setPremiumAuraEffect(auraMillis);
        }
    }

    private static sbyte readByteOr(myReader r, sbyte missing) => r.available() >= 1 ? r.readByte() : missing;

    /// <summary>
    /// A long takes eight bytes; with fewer left nothing is consumed.
    /// </summary>
    private static long readLongOr0(myReader r) => r.available() >= 8 ? r.readLong() : 0;
}
