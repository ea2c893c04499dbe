using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Characters;

/// <summary>What a player is told of the character that they play: its values, its clothes and its bag.</summary>
internal static class SheetFeature
{
    private const int PowerOfLevel = 260, FreePoints = 5, FreeSkillPoints = 2, BasePoints = 10, Coins = 150;
    private const int Skills = 23, Slots = 11;

    // The attributes of the sheet, and what a level adds to each.
    private static readonly (byte id, long each)[] attributes = [(0, 4), (14, 3), (16, 50), (17, 40), (18, 40), (19, 30), (29, 25), (31, 20)];

    public static void values(PlayerSession player, Character character) => player.send(MAIN_CHAR_INFO, w =>
    {
        w.writeShort(character.id);
        w.writeUTF(character.name);
        w.writeLong(character.health - character.wounds);
        w.writeLong(character.health);
        w.writeLong(character.mana - character.spent);
        w.writeLong(character.mana);
        w.writeByte(character.head);
        w.writeByte(character.clazz);
        w.writeByte(character.eye);
        w.writeByte(character.hair);
        writeAttributes(w, player.server.world, character, character.wardrobe.worn.Values);

        w.writeShort(character.level);
        w.writeShort(character.progress);
        w.writeLong(FreePoints);
        w.writeInt(FreeSkillPoints);
        // The four abilities, then what things add to each.
        for (var i = 0; i < 8; i++)
        {
            w.writeLong(i < 4 ? BasePoints + character.level : 0);
        }

        w.write(skillLevels(player.server.world, character));
        w.write(new sbyte[Skills]);
        w.writeByte(character.side);
        w.writeShort(0);
        w.writeShort(character.bag.places);
        writeClan(w, character.clan);
        // No special region with a time limit, no fashion and no purchases.
        w.writeUTF("");
        w.writeLong(0);
        w.writeByte(0);
        w.writeByte(0);
        character.fashion.write(w);
        writeHonours(w, character.honours);
        w.writeLong(Coins);
        w.writeByte(character.honours.vip);
        // No realm and no place in the arena.
        w.writeByte(-1);
        w.writeByte(0);
        w.writeLong(PowerOfLevel * character.level);
    });

    public static void clothes(PlayerSession player, Character character) => player.send(CHAR_WEARING, w => writeClothes(w, player.server.world, character));

    public static void writeClothes(myWriter w, GameWorld world, Character character)
    {
        w.writeShort(character.id);
        var tables = world.items;
        w.writeByte(Slots);
        for (var slot = 0; slot < Slots; slot++)
        {
            if (!character.wardrobe.worn.TryGetValue(slot, out var piece))
            {
                w.writeByte(-1);
                continue;
            }

            w.writeByte(slot);
            w.writeUTF(tables.nameOf(piece));
            w.writeByte(tables.wearerOf(piece));
            w.writeByte(piece.id);
            w.writeShort(tables.iconOf(piece));
            w.writeByte(piece.look);
            // Never improved.
            w.writeByte(0);
            w.writeShort(tables.pieces.levelOf(piece));
            w.writeByte(piece.colour);
            Store.writeAttributes(w, tables, piece);
            w.writeByte(0);
        }
        // No pet and no fashion.
        w.writeByte(-1);
        w.writeByte(0);
    }

    /// <summary>What a character is by itself, and what the things that it wears add.</summary>
    public static void writeAttributes(myWriter w, GameWorld world, Character character, IEnumerable<Thing> worn)
    {
        var sums = attributes.ToDictionary(attribute => attribute.id, attribute => attribute.each * character.level);
        foreach (var (id, value) in worn.SelectMany(world.items.pieces.attributesOf))
        {
            sums[id] = sums.GetValueOrDefault(id) + value;
        }

        w.writeByte(sums.Count);
        foreach (var (id, value) in sums)
        {
            w.writeByte(id);
            w.writeLong(value);
        }
    }

    public static void writeClan(myWriter w, Clan? clan)
    {
        w.writeShort(clan?.icon ?? -1);
        if (clan != null)
        {
            w.writeInt(clan.icon);
            w.writeUTF(clan.name);
            w.writeByte(clan.rank);
        }
    }

    public static void writeHonours(myWriter w, Honours honours)
    {
        w.writeByte(honours.soulRing);
        w.writeInt(0);
        w.writeByte(honours.title);
        w.writeByte(honours.treasure);
    }

    private static sbyte[] skillLevels(GameWorld world, Character character)
    {
        var levels = new sbyte[Skills];
        foreach (var skill in world.skills.Where(skill => skill.clazz == character.clazz && character.level >= skill.level))
        {
            levels[skill.id] = (sbyte)Math.Min(skill.levels, 1 + (character.level - skill.level) / 5);
        }

        return levels;
    }
}
