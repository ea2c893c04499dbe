using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

internal sealed partial class OrderKind
{
    private static readonly OrderKind[] all =
    [
        new(RAISE_SOUL_RING, Any) { changes = static _ => GameScreen.player?.honours.honHoan },
        new(RAISE_TITLE, Any) { changes = static _ => GameScreen.player?.honours.danhHieu },
        new(RAISE_TREASURE, Any) { changes = static _ => DragonFlagDialog.GetPhapBaoLevel() },

        // A skill rises at one press; points that are typed have been asked for before.
        new(ADD_BASE_SKILL_POINT, 2) { changes = static order => Player.mCurentLvSkill.ElementAtOrDefault(order[1]) },

        // A piece is put on, sold or thrown away. What lies in stacks is used and sold one by one.
        new(USE_ITEM, Any) { named = 1, changes = static order => pieceAt(order[0]) },
        new(DEL_ITEM, MainObject.CAT_ITEM) { named = 3, changes = static order => pieceAt(shortAt(order, 1)) },

        // So is a piece, a haircut or an emblem bought. Potions and materials are bought as fast as one likes.
        new(BUY_ITEM, Any)
        {
            isOrdered = static order => order[0] is not (ReadMessenge.SHOP_POTION or ReadMessenge.SHOP_POTION_CLAN or ReadMessenge.SHOP_MATERIAL),
            changes = static _ => (countPieces(), GameScreen.player?.figure.hair),
        },
        new(CHAT_POPUP, Any) { isOrdered = isServiceThatCosts, leadsAway = true, answers = [(AUTO_EXPIRE, Any)] },

        // The ferry's speed, the work on the manor's plots, the bait and the line.
        new(USE_SHIP, 2) { answers = [(USE_SHIP, 2)] },
        new(ESTATE, 0) { answers = [(ESTATE, 4)] },
        new(ESTATE, 1) { answers = [(ESTATE, 3)] },
        new(ESTATE, 2) { answers = [(ESTATE, 3)] },

        // The open market asks for one price at a time, or shows what is left of its offers; stalls likewise.
        new(BLACK_MARKET, 0) { isFree = true, answers = [(BLACK_MARKET, Any)] },
        new(BLACK_MARKET, 3) { isFree = true, answers = [(BLACK_MARKET, Any)] },
        new(BLACK_MARKET, 1) { named = 1, answers = [(BLACK_MARKET, Any)] },
        new(BLACK_MARKET, 2) { answers = [(BLACK_MARKET, Any)] },
        new(MUA_BAN, 2) { answers = [(NPC_INFO, Any), (MUA_BAN, 3)] },
        new(MUA_BAN, 5),

        // What is laid before the smith, and the works on it.
        new(REBUILD_ITEM, 0) { isFree = true, answers = [(REBUILD_ITEM, 0)] },
        new(REBUILD_ITEM, 2) { named = 1, follows = 0, answers = [(REBUILD_ITEM, 2)] },
        new(REBUILD_ITEM, 5) { answers = [(REBUILD_ITEM, 5)] },
        new(REPLACE_PLUS_ITEM, 0) { isFree = true, answers = [(REPLACE_PLUS_ITEM, 0)] },
        new(REPLACE_PLUS_ITEM, 1) { follows = 0, answers = [(REPLACE_PLUS_ITEM, 1)] },
        new(REPLACE_PLUS_ITEM, 2) { follows = 0, answers = [(REPLACE_PLUS_ITEM, 2)] },
        new(REBUILD_WING, 1) { answers = [(REBUILD_WING, 5)] },
        new(REBUILD_WING, 2) { isFree = true, answers = [(REBUILD_WING, 2)] },
        new(REBUILD_WING, 3) { follows = 2, answers = [(REBUILD_WING, 5)] },
        new(KHAM_NGOC, Any) { answers = [(KHAM_NGOC, Any)] },
        new(HOP_RAC, 0) { isFree = true, answers = [(HOP_RAC, 0), (HOP_RAC, 4)] },
        new(HOP_RAC, 2) { follows = 0, answers = [(HOP_RAC, 2)] },
        new(HOP_RAC, 3) { answers = [(HOP_RAC, 3)] },
        new(HOP_RAC, 4) { follows = 0, answers = [(HOP_RAC, 5)] },

        // The lucky draw: a reward goes under a glass, and a glass is lifted.
        new(MINI_GAME, 1) { named = 1, answers = [(MINI_GAME, 1)] },
        new(MINI_GAME, 2) { named = 1, answers = [(MINI_GAME, 2)] },

        // Hunts of auto-play, which the server switches on and off.
        new(DYNAMIC_MENU, Any) { isOrdered = static order => shortAt(order, 0) == AutoConfigDialog.ServerHunts, leadsAway = true, answers = [(AUTO_PERMISSIONS, Any)] },

        // A life, and gifts from the server.
        new(GO_HOME, 1) { leadsAway = true, changes = static _ => GameScreen.player?.Action == MainObject.AC_DIE },
        new(MAILBOX, 1) { answers = [(MAILBOX, Any)] },
        new(MAILBOX, 2) { answers = [(MAILBOX, Any)] },
        new(GIFTCODE_CATALOG, 1) { answers = [(GIFTCODE_CATALOG, Any)] },
        new(TOPUP_MILESTONE, 1) { answers = [(TOPUP_MILESTONE, 1)] },
    ];

    /// <summary>How the server says no, or asks back, whatever was ordered: by a text to confirm, a question, a menu or a form, or through a villager.</summary>
    private static readonly (sbyte command, int step)[] objections =
        [(INFO_FROM_SERVER, Any), (DIALOG_SERVER, Any), (DIALOG_MORE_OPTION_SERVER, Any), (DYNAMIC_MENU, Any), (HELP_FROM_SERVER, Any),
            (REBUILD_ITEM, 3), (REPLACE_PLUS_ITEM, 3), (REBUILD_WING, 4)];

    private static readonly ILookup<sbyte, OrderKind> byCommand = all.ToLookup(static kind => kind.command);
}
