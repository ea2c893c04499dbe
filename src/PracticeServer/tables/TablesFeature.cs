/*
 * Writes the game's static tables into messages for one client, reading them from the server's
 * world. `send` pushes items, creatures and names in turn, `skills` sends the list of one class,
 * and the handlers of `register` answer a request for the names or for a single material. The
 * messages carry no field names, so the order and width of each write is the format itself, and a
 * count stands before the rows that it covers. The two `write` helpers and the list writers keep
 * repeated rows alike.
 */
using Vardeen.PracticeServer.Forge;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Tables;

/// <summary>The tables that describe the game to a client: things, creatures, places and skills.</summary>
internal static class TablesFeature
{
    public static void register(GameServer server)
    {
        // The request carries nothing that is read; the whole table of names goes out again.
        server.on(NAME_SERVER, (player, _) => names(player));
        server.on(GET_MATERITAL_TEMPLATE, material);
    }

    /// <summary>Everything that a client must know before it lists characters.</summary>
    public static void send(PlayerSession player)
    {
        items(player);
        creatures(player);
        names(player);
    }

    /// <summary>
    /// Sends the skills of one class, lowest level first. Skills of equal level keep their order in
    /// the world's list, since OrderBy is stable.
    /// </summary>
    public static void skills(PlayerSession player, int clazz) => player.send(LIST_SKILL, w =>
    {
        // Clients place them by level: the first on top, the others in two columns.
        var known = player.server.world.skills.Where(skill => skill.clazz == clazz).OrderBy(static skill => skill.level).ToList();
        w.writeByte(known.Count);
        for (var i = 0; i < known.Count; i++)
        {
            // The side goes by position in the sorted list, not by skill: rows 0, 2 and 4 are
            // marked right, rows 1 and 3 left.
            write(w, known[i], i % 2 == 0);
        }
    });

    /// <summary>
    /// One skill: its head, then a block for each level, then the side. The client gets
    /// `skill.levels` first, so the loop must write just as many blocks, all of the same shape.
    /// </summary>
    private static void write(myWriter w, SkillEntry skill, bool isOnRight)
    {
        // A buff above zero makes the skill a buff, which sets two separate bytes below, to 1 and
        // 2; both are 0 otherwise.
        var isBuff = skill.buff > 0;
        w.writeByte(skill.id);
        w.writeByte(skill.icon);
        w.writeUTF(skill.name);
        w.writeByte(isBuff ? 1 : 0);
        w.writeShort(skill.range);
        w.writeUTF(skill.detail);
        w.writeByte(isBuff ? 2 : 0);
        w.writeByte(0);
        w.writeByte(skill.levels);
        for (var level = 0; level < skill.levels; level++)
        {
            // The loop counts from 0 but the skill's methods count levels from 1, hence the added
            // one.
            w.writeShort(skill.manaAt(level + 1));
            w.writeShort(skill.needs(level + 1));
            w.writeInt(skill.delay);
            w.writeInt(skill.buff);
            // No further effect and no healing; one attribute.
            w.writeByte(0);
            w.writeShort(0);
            w.writeShort(0);
            w.writeShort(0);
            w.writeByte(1);
            w.writeByte(skill.attribute);
            w.writeLong(skill.valueAt(level + 1));
            // Integer division makes steps of four: levels 1 to 4 write 1, levels 5 to 8 write 2,
            // and so on.
            w.writeByte(1 + level / 4);
            w.writeShort(0);
        }

        w.writeShort(0);
        w.writeByte(isOnRight ? 1 : 0);
    }

    /// <summary>
    /// One message with potions, attributes, materials, prices and the list of combining materials,
    /// in that order. Potions and materials are counted in a short, attributes in a byte.
    /// </summary>
    private static void items(PlayerSession player) => player.send(ITEM_TEMPLATE, w =>
    {
        var tables = player.server.world.items;
        w.writeShort(tables.potions.Length);
        foreach (var potion in tables.potions)
        {
            w.writeShort(potion.id);
            w.writeShort(potion.icon);
            w.writeLong(potion.price);
            w.writeUTF(potion.name);
            w.writeUTF(potion.content);
            w.writeByte(potion.type);
            w.writeByte(0);
            w.writeByte(1);
            w.writeShort(potion.value);
            w.writeBoolean(true);
        }

        w.writeByte(tables.attributes.Length);
        foreach (var attribute in tables.attributes)
        {
            w.writeUTF(attribute.name);
            w.writeByte(attribute.colour);
            w.writeByte(attribute.display);
        }

        w.writeShort(tables.materials.Length);
        foreach (var material in tables.materials)
        {
            write(w, material);
        }

        // Prices go by position alone, so a new or moved one shifts the meaning of those after it.
        // The last, for world chat, is a byte and the others are shorts.
        w.writeShort(tables.prices.potion);
        w.writeShort(tables.prices.equipment);
        w.writeShort(tables.prices.eachLevel);
        w.writeShort(tables.prices.eachColour);
        w.writeShort(tables.prices.questItem);
        w.writeShort(tables.prices.highest);
        w.writeShort(tables.prices.clanIcon);
        w.writeByte(tables.prices.worldChat);
        // No pets.
        w.writeByte(0);
        // Picks materials of type 0 that have a better one to become. Just their ids are sent, as
        // their full rows stand earlier in this message.
        var combining = Array.FindAll(tables.materials, static material => material is { better: not null, type: 0 });
        w.writeByte(combining.Length);
        Array.ForEach(combining, material => w.writeShort(material.id));
        // The age mark as a picture on every map.
        w.writeByte(0);
        w.writeByte(0);
    });

    /// <summary>
    /// Shared by the full table and the answer to a single request, so a change here alters both
    /// messages.
    /// </summary>
    private static void write(myWriter w, MaterialEntry material)
    {
        w.writeShort(material.id);
        w.writeShort(material.icon);
        w.writeLong(material.price);
        w.writeUTF(material.name);
        w.writeUTF(material.content);
        w.writeByte(material.type);
        w.writeByte(0);
        w.writeByte(1);
        w.writeShort(0);
        w.writeByte(1);
        w.writeByte(material.colour);
    }

    /// <summary>
    /// Monsters come first, then the mounts' tables, the pets and some empty lists that leave the
    /// client its own values.
    /// </summary>
    private static void creatures(PlayerSession player) => player.send(CATALORY_MONSTER, w =>
    {
        var tables = player.server.world.creatures;
        w.writeShort(tables.monsters.Length);
        foreach (var monster in tables.monsters)
        {
            w.writeShort(monster.id);
            w.writeUTF(monster.name);
            w.writeByte(monster.level);
            w.writeInt(monster.health);
            w.writeByte(monster.move);
        }

        var mounts = tables.mounts;
        // Eight tables follow one another, told apart by order only. Each is the number of mount
        // kinds and then the same row once per kind: with three speeds, a 3 and three copies of
        // the row, each with its own length.
        foreach (var row in (ReadOnlySpan<sbyte[]>)[mounts.before, mounts.liftStanding, mounts.liftMoving, mounts.dx, mounts.dy, mounts.side, mounts.down, mounts.up])
        {
            // Every kind has a row, all alike.
            w.writeByte(mounts.speeds.Length);
            foreach (var _ in mounts.speeds)
            {
                writeList(w, row);
            }
        }

        writeList(w, mounts.speeds);
        // Hidden attributes: none.
        w.writeByte(0);
        var pets = player.server.world.pets;
        // Moves of all pets go by position without ids, so pets lacking frames are included here
        // too.
        writeList(w, Array.ConvertAll(pets, pet => pet.move));
        // Places of equipment, bosses and hair under hats: as the client knows them.
        w.write(new sbyte[4]);
        // Pets without frame data are left out of this list, which is why each row names its pet's
        // id.
        var drawn = Array.FindAll(pets, pet => pet.frameData.Length > 0);
        w.writeByte(drawn.Length);
        foreach (var pet in drawn)
        {
            w.writeByte(pet.id);
            w.writeShort(pet.frameData.Length);
            w.write(pet.frameData);
        }

        // Frames of skills: as the client knows them.
        w.writeShort(0);
        // One zero for each mount kind, so the length must follow `speeds`.
        writeList(w, new sbyte[mounts.speeds.Length]);
    });

    /// <summary>
    /// The length goes out as one byte, then the values without anything between them.
    /// </summary>
    private static void writeList(myWriter w, sbyte[] values)
    {
        w.writeByte(values.Length);
        w.write(values);
    }

    /// <summary>
    /// Sends map names, quest item names, the ids used by the forge and the upgrade price of each
    /// tier.
    /// </summary>
    private static void names(PlayerSession player) => player.send(NAME_SERVER, w =>
    {
        var world = player.server.world;
        // The position of a name is its map's id, so gaps are filled with empty texts: maps 0 and
        // 2 give three texts, the middle one empty. Needs at least one map, since Max throws on
        // none.
        writeTexts(w, [.. Enumerable.Range(0, world.maps.Keys.Max() + 1).Select(id => world.maps.GetValueOrDefault((short)id)?.name ?? "")]);
        writeTexts(w, world.items.questItems);
        w.writeByte(world.items.forge.Length);
        Array.ForEach(world.items.forge, id => w.writeShort(id));
        w.writeByte(UpgradePrice.Tiers);
        for (var tier = 0; tier < UpgradePrice.Tiers; tier++)
        {
            UpgradePrice.of(tier).write(w, tier);
        }
    });

    private static void writeTexts(myWriter w, string[] texts)
    {
        w.writeByte(texts.Length);
        Array.ForEach(texts, w.writeUTF);
    }

    /// <summary>
    /// Answers with one material under the same command as the request. An unknown id gets no
    /// answer.
    /// </summary>
    private static void material(PlayerSession player, myReader r)
    {
        var id = r.readShort();
        if (Array.Find(player.server.world.items.materials, material => material.id == id) is { } found)
        {
            player.send(GET_MATERITAL_TEMPLATE, w => write(w, found));
        }
    }
}
