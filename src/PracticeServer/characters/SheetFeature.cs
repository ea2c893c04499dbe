using Vardeen.PracticeServer.Effects;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Characters;

/// <summary>What a player is told of the character that they play: its values and its clothes.</summary>
internal static class SheetFeature
{
    private const int BasePoints = 10;
    private const int Slots = 11;
    private const byte Glint = 71;

    /// <summary>Small stars, by kind of equipment: armour, trousers and hats.</summary>
    private static readonly int[] glints = [2, 6, 2];

    /// <summary>Whatever has changed a player's sheet or Coin, they see it at once, and the others the sheet.</summary>
    public static void register(GameServer server) => server.settled += () =>
    {
        foreach (var visitor in server.visitors)
        {
            var sheet = visitor.character.sheet;
            if (!sheet.equals(visitor.player.toldSheet) || visitor.character.coins != visitor.player.toldCoins)
            {
                values(visitor.player, visitor.character);
            }

            if (!sheet.equals(visitor.shownSheet))
            {
                PeopleFeature.changed(visitor);
            }
        }
    };

    public static void values(PlayerSession player, Character character)
    {
        (player.toldSheet, player.toldCoins) = (character.sheet, character.coins);
        player.send(MAIN_CHAR_INFO, w => writeValues(w, player.server.world, character));
    }

    private static void writeValues(myWriter w, GameWorld world, Character character)
    {
        var life = character.life;
        w.writeShort(character.id);
        w.writeUTF(character.name);
        w.writeLong(life.health);
        w.writeLong(life.most);
        w.writeLong(life.mana);
        w.writeLong(life.mostMana);
        w.writeByte(character.head);
        w.writeByte(character.clazz);
        w.writeByte(character.eye);
        w.writeByte(character.hair);
        var sheet = Sheet.of(character, isBuffed: false);
        writeAttributes(w, sheet);

        w.writeShort(character.level);
        w.writeShort(character.progress);
        character.points.grow(character.level);
        w.writeLong(character.points.free);
        w.writeInt(character.points.freeForSkills);
        Array.ForEach(character.points.abilities, points => w.writeLong(BasePoints + character.level + points));
        for (var i = 0; i < Points.Abilities; i++)
        {
            w.writeLong(sheet[AttributeIds.Abilities + i]);
        }

        w.write(skillLevels(world, character));
        w.write(new sbyte[Points.Skills]);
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
        writeRanks(w, character, sheet.power, isOwn: true);
    }

    public static void clothes(PlayerSession player, Character character) => player.send(CHAR_WEARING, w => writeClothes(w, player.server.world, character));

    public static void writeClothes(myWriter w, GameWorld world, Character character)
    {
        w.writeShort(character.id);
        writeWorn(w, world, character);
        if (character.pet is { } pet)
        {
            pet.writeWorn(w);
            // It stays for good.
            w.writeByte(0);
        }
        else
        {
            w.writeByte(-1);
        }

        // No fashion.
        w.writeByte(0);
    }

    public static void writeWorn(myWriter w, GameWorld world, Character character)
    {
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
            w.writeByte(piece.tier);
            w.writeShort(tables.pieces.levelOf(piece));
            w.writeByte(piece.colour);
            Store.writeAttributes(w, tables, piece, glintOf(character, piece.id) is >= 0 and var glint ? [(Glint, glint)] : []);
            // In the player's own list the same place tells of a lock, which nothing has.
            w.writeBoolean(character is Bot seller && seller.sells.Contains(slot));
        }
    }

    /// <summary>The effect picture of the glint that somebody's hat, armour or trousers show; -1 for none.</summary>
    public static int glintOf(Character character, int kind) => character.isGlinting && kind < glints.Length ? glints[kind] : -1;

    public static void writeAttributes(myWriter w, Sheet sheet)
    {
        w.writeByte(sheet.attributes.Count());
        foreach (var (id, value) in sheet.attributes)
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
            w.writeInt(clan.id);
            w.writeUTF(clan.name);
            w.writeByte(clan.rank);
        }
    }

    /// <summary>What sets a character apart from others. Its Coin is its player's own business.</summary>
    public static void writeRanks(myWriter w, Character character, long power, bool isOwn = false)
    {
        var honours = character.honours;
        w.writeByte(honours.soulRing);
        w.writeInt(honours.kills);
        w.writeByte(honours.title);
        w.writeByte(honours.treasure);
        if (isOwn)
        {
            w.writeLong(character.coins);
        }

        w.writeByte(honours.vip);
        // No realm and no place in the arena.
        w.writeByte(-1);
        w.writeByte(0);
        w.writeLong(power);
        w.writeByte(0);
        w.writeLong(character.aura == 0 ? 0 : SplendourFeature.AuraMillis);
    }

    /// <summary>What a character has learned of a skill by itself, and by its points.</summary>
    public static int levelOf(SkillEntry skill, Character character) =>
        character.level < skill.level ? 0 : Math.Min(skill.levels, 1 + (character.level - skill.level) / 5 + character.points.skills[skill.id]);

    private static sbyte[] skillLevels(GameWorld world, Character character)
    {
        var levels = new sbyte[Points.Skills];
        foreach (var skill in world.skills.Where(skill => skill.clazz == character.clazz))
        {
            levels[skill.id] = (sbyte)levelOf(skill, character);
        }

        return levels;
    }
}
