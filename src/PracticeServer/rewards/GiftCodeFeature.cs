/*
 * Serves the catalogue of gift codes and lets a character use each code once. Each request, claim
 * or not, is answered with the list of codes still unused, so a code just used vanishes from the
 * client. What was used is kept in the character's RewardLog, while the codes themselves come from
 * the world's reward tables.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Rewards;

/// <summary>Gift codes that everyone may use once.</summary>
internal static class GiftCodeFeature
{
    private const int Claim = 1;

    public static void register(GameServer server) => server.onMap(GIFTCODE_CATALOG, (visitor, r) =>
    {
        // The code is read only for a claim. Any other action counts as claimed, which keeps the
        // notice about a full bag away.
        var isClaimed = r.readByte() != Claim || claim(visitor, r.readUTF());
        list(visitor);
        if (!isClaimed)
        {
            visitor.player.notice("Hành trang đã đầy.");
        }
    });

    /// <summary>Tells whether there was room for it.</summary>
    private static bool claim(Visitor visitor, string code)
    {
        var (character, log) = (visitor.character, visitor.character.rewards);
        // An unknown code, a used one or too low a level falls through to true, since false stands
        // only for a full bag.
        if (Array.Find(visitor.player.server.world.rewards.codes, gift => gift.code == code) is { } found
            && !log.used.Contains(found) && character.level >= found.level)
        {
            if (!found.gift.give(visitor))
            {
                return false;
            }

            // Marked only after the gift was given, so a code refused for lack of room can be
            // tried again.
            log.used.Add(found);
        }

        return true;
    }

    private static void list(Visitor visitor)
    {
        var (character, world) = (visitor.character, visitor.player.server.world);
        var codes = world.rewards.codes.Except(character.rewards.used).ToList();
        visitor.send(GIFTCODE_CATALOG, w =>
        {
            w.writeShort(codes.Count);
            foreach (var code in codes)
            {
                w.writeUTF(code.code);
                w.writeUTF(code.title);
                w.writeUTF(code.description);
                w.writeLong(code.gift.gold);
                w.writeInt(code.gift.gems);
                w.writeInt(code.level);
                w.writeBoolean(false);
                w.writeBoolean(character.level >= code.level);
                w.writeUTF(character.level >= code.level ? "Đủ điều kiện nhận" : $"Cần đạt cấp {code.level}");
                w.writeShort(code.gift.things.Length);
                foreach (var item in code.gift.things)
                {
                    w.writeByte(item.category);
                    w.writeShort(item.id);
                    w.writeShort(world.items.iconOf(item.thing));
                    w.writeInt(item.count);
                    w.writeUTF(world.items.nameOf(item.thing));
                }
            }
        });
    }
}
