namespace Vardeen.Handlers.Records;

/// <summary>Somebody whom a message names. Null for one who isn't there any more.</summary>
internal static class ActorReference
{
    /// <summary>Any actor, by its kind and id.</summary>
    public static MainObject? read(myReader r)
    {
        var kind = r.readByte();
        return find(r.readShort(), kind);
    }

    /// <summary>A player, by the id alone. Null too where the message ends before it.</summary>
    public static MainObject? readPlayer(myReader r)
    {
        var player = find(r.readShort(), MainObject.CAT_PLAYER);
        return r.hasError ? null : player;
    }

    private static MainObject? find(short id, sbyte kind) => MainObject.get_Object(id, kind) is { isRemove: false } actor ? actor : null;
}
