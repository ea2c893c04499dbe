using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>
/// Whoever presses once too often pays once. What was ordered last isn't sent again until the server has said anything,
/// whatever it is, and there was time to read it. A server that says nothing is waited for only briefly.
/// </summary>
internal sealed class Orders
{
    private const int ReadingMillis = 300, LongestMillis = 2000;
    private const sbyte Tend = 0, Cast = 1, AskPrice = 1, RaiseOnce = 2, HurryFerry = 2, BuyWorn = 5;

    private (sbyte command, sbyte[] order) last = (0, []);
    private long end;

    public bool isRepeated(Message request)
    {
        var now = mSystem.currentTimeMillis();
        if (orderIn(request.command, request.getData() ?? []) is not { } order)
        {
            return false;
        }

        if (now < end && request.command == last.command && order.SequenceEqual(last.order))
        {
            return true;
        }

        (last, end) = ((request.command, order), now + LongestMillis);
        return false;
    }

    public void hear(sbyte command)
    {
        if (!isOfTheWorld(command))
        {
            end = Math.Min(end, mSystem.currentTimeMillis() + ReadingMillis);
        }
    }

    /// <summary>What a request spends or switches at one press, and tells it from others. Whatever the player is asked about before isn't guarded.</summary>
    private static sbyte[]? orderIn(sbyte command, sbyte[] content) => (command, content) switch
    {
        (RAISE_SOUL_RING or RAISE_TITLE or RAISE_TREASURE or USE_ITEM, _) => content,
        (ADD_BASE_SKILL_POINT, [RaiseOnce, ..]) => content,
        (BUY_ITEM, [ReadMessenge.WING, ..]) or (MUA_BAN, [BuyWorn, ..]) => content,
        (USE_SHIP, [HurryFerry, ..]) or (ESTATE, [Tend or Cast, ..]) => content,
        (DYNAMIC_MENU, _) when new myReader(content).readShort() == AutoConfigDialog.ServerHunts => content,
        // The market asks for one price at a time, whatever is to be sold.
        (BLACK_MARKET, [AskPrice, ..]) => [],
        _ => null,
    };

    /// <summary>What a server tells all the time, asked or not: steps, blows, chat, effects, pictures and times.</summary>
    private static bool isOfTheWorld(sbyte command) => command is
        OBJECT_MOVE or CHAR_INFO or MONSTER_INFO or NEW_NPC_INFO or PLAYER_EXIT or REMOVE_ACTOR or REMOVE_ACTOR_2
        or FIRE_PK or FIRE_MONSTER or MONSTER_FIRE or MONSTER_SKILL_INFO or MONSTER_DETONATE or PET_ATTACK or UPDATE_HP_NPC
        or DIE_PLAYER or DIE_MONSTER or ITEM_DROP or GET_ITEM_MAP or SET_EXP or PET_GAIN_XP
        or CHAT_POPUP or CHAT_TAB
        or BUFF or USE_POTION or SHOW_NUM_EFF or EFF_SERVER or EFF_WEATHER or EFF_PLUS_TIME
        or LOAD_IMAGE or LOAD_IMAGE_DATA_PART_CHAR or LOAD_IMAGE_DATA_AUTO_EFF or GET_ITEM_TEM or GET_MATERITAL_TEMPLATE
        or X2_XP or PLAYER_SUCKHOE or FILL_REC_UPDATE_TIME or SKILL_COOLDOWN;
}
