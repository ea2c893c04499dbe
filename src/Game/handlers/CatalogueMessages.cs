/*
 * Loads the server's tables into the static fields of monsters, mounts, pets and effects.
 * catalogyMonster reads the required tables first and gives up if they are cut short; the optional
 * ones after them fall back to usual values when empty. setMonsters then installs the monsters and
 * creates those whose spawn came before the catalogue. monsterSkillInfo is independent and sets
 * the ranges of skills.
 */
namespace Vardeen.Handlers;

/// <summary>The server's tables of monsters, mounts, pets and effects.</summary>
internal static class CatalogueMessages
{
    private const int MostRanges = 128;

    /// <summary>Monsters that every world has: without them the catalogue is broken.</summary>
    private static readonly int[] knownMonsters = [3, 5, 6, 7, 9, 130];

    public static void catalogyMonster(Message message)
    {
        var r = message.reader();
        var monsters = r.readAll(r.readShort(), static r =>
        {
            var id = r.readShort();
            // The name comes second on the wire but last in the constructor, so it is read ahead
            // of the other arguments.
            var name = r.readName();
            return new CatalogyMonster(id, r.readUnsignedByte(), r.readInt(), r.readByte(), name);
        });
        // Eight tables in a fixed order, each with its own count of rows. The assignments below
        // give the indexes their meaning.
        var mounts = new sbyte[8][][];
        for (var i = 0; i < mounts.Length; i++)
        {
            mounts[i] = r.readAll(r.readByte(), readRow);
        }

        sbyte[] speeds = readRow(r), hidden = readRow(r);
        // The last point at which nothing has been changed. The tables read further down are
        // applied as they come.
        if (r.hasError)
        {
            Machine.log.error("The catalogue of monsters was cut short");
            return;
        }

        setMonsters(monsters);
        (MountTemplate.FRAME_VE_TRUOC, MountTemplate.DY_CHAR_STAND, MountTemplate.DY_CHAR_MOVE) = (mounts[0], mounts[1], mounts[2]);
        (MountTemplate.dx, MountTemplate.dy) = (mounts[3], mounts[4]);
        (MountTemplate.FRAME_MOVE_LR, MountTemplate.FRAME_MOVE_DOWN, MountTemplate.FRAME_MOVE_UP) = (mounts[5], mounts[6], mounts[7]);
        MountTemplate.speed = speeds;
        Item.ATB_Can_Not_Paint = hidden;
        Pet.mTypemove = orUsual(readRow(r), Pet.usualMoves);
        MainTemplateItem.setEquipTypes(readRow(r));
        MainTemplateItem.setEquipSlots(readRow(r));
        MainMonster.idBossNew = orUsual(r.readAll(r.readByte(), static r => r.readShort()), MainMonster.usualBosses);
        Player.ID_HAIR_NO_HAT = readRow(r);
        foreach (var (image, data) in r.readAll(r.readByte(), static r => (r.readByte(), r.readBytes(Math.Max((short)0, r.readShort())))))
        {
            // An empty entry leaves the data already held for that image.
            if (data is { Length: > 0 })
            {
                Pet.PET_DATA.put(image, new DataEffect(data, image, true));
            }
        }

        // The fallback is the present table, so an empty one from the server changes nothing.
        EffectSkill.arrInfoEff = orUsual(r.readAll(r.readShort(), readRow), EffectSkill.arrInfoEff);
        MountTemplate.Arr_Fly = orUsual(readRow(r), MountTemplate.Arr_Fly);
    }

    public static void monsterSkillInfo(Message message)
    {
        var r = message.reader();
        // At most 128 rows are taken; a count of 200 leaves the last 72 unread.
        var ranges = r.readAll(Math.Min(r.readUnsignedByte(), MostRanges), static r =>
        {
            var skill = r.readUnsignedByte();
            r.readByte();
            return (skill, range: r.readShort());
        });
        foreach (var (skill, range) in ranges)
        {
            Monster_Skill.SetRange(skill, range);
        }
    }

    /// <summary>Takes a new catalogue, and lets the monsters in that waited for it.</summary>
    private static void setMonsters(CatalogyMonster[] monsters)
    {
        MainMonster.VecCatalogyMonSter = new mVector<CatalogyMonster>([.. monsters], MainMonster.VecCatalogyMonSter.name);
        Machine.log.info($"Catalog monster loaded: {monsters.Length}");
        // Looks the monsters up in the catalogue installed above, so the assignment has to come
        // first.
        var missing = Array.FindAll(knownMonsters, static id => MainMonster.getCatalogyMonster(id) == null);
        if (missing.Length > 0)
        {
            Machine.log.error("MSG26 catalog corrupted: it lacks " + string.Join(", ", missing));
            // The waiting spawns stay in their list, to be created by a later catalogue that is
            // complete.
            return;
        }

        foreach (var spawn in MainMonster.pendingSpawns)
        {
            MainMonster.createMonster(spawn.id, spawn.x, spawn.y, spawn.typeMonster);
            GlobalService.gI().monster_info(spawn.id);
        }

        // Emptied once all are created, or the next catalogue would create them again.
        MainMonster.pendingSpawns.removeAllElements();
    }

    /// <summary>
    /// A negative length counts as 0 and a null result becomes an empty row, so callers may use
    /// Length without a check.
    /// </summary>
    private static sbyte[] readRow(myReader r) => r.readBytes(Math.Max((sbyte)0, r.readByte())) ?? [];

    private static T[] orUsual<T>(T[] table, T[] usual) => table.Length > 0 ? table : usual;
}
