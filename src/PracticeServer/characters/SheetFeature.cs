using Vardeen.PracticeServer.People;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Characters;

/// <summary>What a player is told of the character that they play: its values, its clothes and its bag.</summary>
internal static class SheetFeature
{
    private const int PowerOfLevel = 260, FreePoints = 5, FreeSkillPoints = 2, BasePoints = 10, Coins = 150;
    private const int TrainingPower = 12, PhysicalDamage = 0, Defence = 14;
    private const int Glint = 71;

    /// <summary>Small stars, by kind of equipment: armour, trousers and hats.</summary>
    private static readonly int[] glints = [2, 6, 2];

    private const int Skills = 23, Slots = 11, BagSize = 42;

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
        w.writeByte(attributes.Length);
        foreach (var (id, each) in attributes)
        {
            w.writeByte(id);
            w.writeLong(each * character.level);
        }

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
        w.writeShort(BagSize);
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
        var worn = character.worn.ToDictionary(item => tables.equipmentOf(item.Key).slot);
        w.writeByte(Slots);
        for (var slot = 0; slot < Slots; slot++)
        {
            if (!worn.TryGetValue(slot, out var item))
            {
                w.writeByte(-1);
                continue;
            }

            w.writeByte(slot);
            w.writeUTF(tables.equipmentOf(item.Key).name);
            w.writeByte(character.clazz);
            w.writeByte(item.Key);
            w.writeShort(item.Key);
            w.writeByte(item.Value);
            // Never improved, for beginners, of plain colour.
            w.writeByte(0);
            w.writeShort(1);
            w.writeByte(0);
            var glint = glintOf(character, item.Key);
            w.writeByte(glint < 0 ? 1 : 2);
            w.writeByte(slot == 0 ? PhysicalDamage : Defence);
            w.writeLong(TrainingPower);
            if (glint >= 0)
            {
                w.writeByte(Glint);
                w.writeLong(glint);
            }

            // No lock.
            w.writeByte(0);
        }

        PetFeature.writeWorn(w, world, character);
        // No fashion.
        w.writeByte(0);
    }

    /// <summary>The effect picture of the glint that somebody's hat, armour or trousers show; -1 for none.</summary>
    public static int glintOf(Character character, int kind) => character.isGlinting && kind < glints.Length ? glints[kind] : -1;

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
