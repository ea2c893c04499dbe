using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>
/// Whoever presses once too often pays once. What spends or switches something isn't sent again until the server has said
/// anything, whatever it is, and there was time to read it. A server that says nothing is waited for only briefly.
/// </summary>
internal sealed class Orders
{
    private const int ReadingMillis = 300, LongestMillis = 2000;
    private const int Tend = 0, Cast = 1, AskPrice = 1, Buy = 2, BuyWorn = 5, RaiseOnce = 2, HurryFerry = 2, OnTheSpot = 1;

    private readonly List<Order> sent = [];

    /// <summary>Whether a request may be sent now.</summary>
    public bool place(Message request)
    {
        var (now, content) = (mSystem.currentTimeMillis(), request.getData() ?? []);
        if (!isOrder(request.command, content))
        {
            return true;
        }

        sent.RemoveAll(order => order.end <= now);
        if (sent.Exists(order => order.command == request.command && order.content.SequenceEqual(content)))
        {
            return false;
        }

        sent.Add(new Order(request.command, content) { end = now + LongestMillis });
        return true;
    }

    public void hear(sbyte command)
    {
        if (!isOfTheWorld(command))
        {
            var end = mSystem.currentTimeMillis() + ReadingMillis;
            sent.ForEach(order => order.end = Math.Min(order.end, end));
        }
    }

    /// <summary>Potions, materials and whatever else lies in stacks are bought, used and sold as fast as one likes.</summary>
    private static bool isOrder(sbyte command, sbyte[] content)
    {
        var kind = content.Length > 0 ? content[0] : -1;
        return command switch
        {
            RAISE_SOUL_RING or RAISE_TITLE or RAISE_TREASURE or USE_ITEM => true,
            ADD_BASE_SKILL_POINT => kind == RaiseOnce,
            DEL_ITEM => kind == MainObject.CAT_ITEM,
            BUY_ITEM => kind is not (ReadMessenge.SHOP_POTION or ReadMessenge.SHOP_POTION_CLAN or ReadMessenge.SHOP_MATERIAL),
            MUA_BAN => kind is Buy or BuyWorn,
            BLACK_MARKET => kind is AskPrice or Buy,
            USE_SHIP => kind == HurryFerry,
            ESTATE => kind is Tend or Cast,
            GO_HOME => kind == OnTheSpot,
            DYNAMIC_MENU => new myReader(content).readShort() == AutoConfigDialog.ServerHunts,
            CHAT_POPUP => new myReader(content).readUTF() is "!muaauto" or "muavip" or "chuyensinh" or "thangcapnghe",
            _ => false,
        };
    }

    /// <summary>What a server tells all the time, asked or not: steps, blows, chat, effects, pictures and times.</summary>
    private static bool isOfTheWorld(sbyte command) => command is
        OBJECT_MOVE or CHAR_INFO or MONSTER_INFO or NEW_NPC_INFO or PLAYER_EXIT or REMOVE_ACTOR or REMOVE_ACTOR_2
        or FIRE_PK or FIRE_MONSTER or MONSTER_FIRE or MONSTER_SKILL_INFO or MONSTER_DETONATE or PET_ATTACK or UPDATE_HP_NPC
        or DIE_PLAYER or DIE_MONSTER or ITEM_DROP or GET_ITEM_MAP or SET_EXP
        or CHAT_POPUP or CHAT_TAB
        or BUFF or USE_POTION or SHOW_NUM_EFF or EFF_SERVER or EFF_WEATHER or EFF_PLUS_TIME
        or LOAD_IMAGE or LOAD_IMAGE_DATA_PART_CHAR or LOAD_IMAGE_DATA_AUTO_EFF or GET_ITEM_TEM or GET_MATERITAL_TEMPLATE
        or X2_XP or PLAYER_SUCKHOE or FILL_REC_UPDATE_TIME or SKILL_COOLDOWN;

    private sealed record Order(sbyte command, sbyte[] content)
    {
        public long end { get; set; }
    }
}
