/*
 * Applies potion changes that the server reports: charInventory edits the money and the potion
 * list of the own bag, and use_Potion changes the health or mana of an actor on the map. Both read
 * the values they share first and stop on a read error before storing them. use_Potion then takes
 * a used potion from the bag, sets the new values, lets liveOrDie settle death or revival, and
 * ends with showChange and the party's view. Item.VecInvetoryPlayer is the state they have in
 * common.
 */
namespace Vardeen.Handlers;

// The potions of the bag, and what they do. Other things in the bag aren't read yet.
public partial class ReadMessenge
{
    private const int PotionHealth = 0, PotionMana = 1, QuietHealth = 2, Healing = 3;
    private const int GainedHealth = 3, GainedMana = 4, LostHealth = 6, Healed = 9, DeathLight = 11;
    private static readonly (int type, int dy)[] healingLights = [(0, -5), (9, 5), (4, 0)];

    public void charInventory(Message message)
    {
        var r = message.reader();
        sbyte action = r.readByte(), category = r.readByte();
        var (coins, gems) = (r.readLong(), r.readInt());
        if (r.hasError)
        {
            return;
        }

        // Without a player the money is skipped, but the potion list below is still handled.
        GameScreen.player?.coin = coins;
        GameScreen.player?.gold = gems;
        if (category != MainObject.CAT_POTION)
        {
            return;
        }

        // This byte isn't used, but it has to be consumed: otherwise the count or the potion id
        // that follows would be read one byte too early.
        r.readByte();
        switch (action)
        {
            case UPDATE_ALL:
                // The whole list is read before the old one is removed, so a message that is cut
                // short leaves the bag as it was.
                var potions = r.readAll(r.readUnsignedByte(), PotionRecord.read);
                if (!r.hasError)
                {
                    MainTemplateItem.removeUpdateItemInventory(category);
                    Array.ForEach(potions, static potion => potion.put());
                    Item.hasPotionList = true;
                }

                break;
            case ADD_REPLACE:
                var one = PotionRecord.read(r);
                if (!r.hasError)
                {
                    one.put();
                    fillPotionSlots();
                }

                break;
            case DELETE:
                Item.VecInvetoryPlayer.removeElement(Item.getItemInventory(category, r.readShort()));
                fillPotionSlots();
                break;
        }

        MainTabNew.timePaintInfo = 0;
    }

    /// <summary>Somebody's health or mana changes by a potion, a revival or a healing.</summary>
    public void use_Potion(Message message)
    {
        var r = message.reader();
        var (kind, id, potion, sub) = (r.readByte(), r.readShort(), r.readShort(), r.readUnsignedByte());
        // A healing sends two numbers, the new health and the change; the other cases send
        // maximum, current value and change. So 500, 120 with Healing sets hp to 500 and shows
        // 120, while 1000, 700, 200 with PotionHealth sets 700 of 1000 and shows +200.
        long first = r.readLong(), second = r.readLong(), change = sub == Healing ? second : r.readLong();
        TabScreenNew.timeRepaint = 5;
        if (r.hasError || sub > Healing || MainObject.get_Object(id, kind) is not { isRemove: false } actor)
        {
            return;
        }

        // An id of -1 uses up no potion, and only the own character's potions are counted in this
        // bag.
        if (potion != -1 && actor == GameScreen.player)
        {
            takePotion(potion);
        }

        switch (sub)
        {
            case PotionHealth or QuietHealth:
                (actor.maxHp, actor.hp) = (first, second);
                break;
            case PotionMana:
                (actor.maxMp, actor.mp) = (first, second);
                break;
            case Healing:
                actor.hp = first;
                Array.ForEach(healingLights, light => GameScreen.addEffectEndKill(light.type, actor.x, actor.y + light.dy));
                break;
        }

        // Only this case may kill or revive. QuietHealth writes the same two fields but leaves the
        // actor's action alone.
        if (sub == PotionHealth)
        {
            liveOrDie(actor);
        }

        showChange(actor, sub, change);
        Player.party?.setPos(actor.name, actor.x, actor.y, actor.hp, actor.maxHp);
    }

    private static void fillPotionSlots()
    {
        MainItem.setAddHotKey(PotionMana, false);
        MainItem.setAddHotKey(PotionHealth, false);
    }

    private static void takePotion(short id)
    {
        // The count goes down before it is compared: 3 becomes 2 and stays, 1 becomes 0 and the
        // entry leaves the bag.
        if (Item.getItemInventory(MainObject.CAT_POTION, id) is { } used && --used.numPotion <= 0)
        {
            Item.VecInvetoryPlayer.removeElement(used);
        }
    }

    private static void liveOrDie(MainObject actor)
    {
        if (actor.hp > 0)
        {
            if (actor.Action == MainObject.AC_DIE && actor is Player player)
            {
                revive(player);
            }
            else if (actor.Action == MainObject.AC_DIE)
            {
                actor.resetAction();
                actor.Action = MainObject.AC_STAND;
                actor.effects.vecBuff.removeAllElements();
            }

            return;
        }

        // Health below zero is raised to zero, and mana goes with it. This happens even for an
        // actor that is dead already, which then starts no second death.
        actor.hp = actor.mp = 0;
        if (actor.Action == MainObject.AC_DIE)
        {
            return;
        }

        if (actor is MainMonster monster)
        {
            MainMonster.startDeadFly(monster, GameScreen.player.ID, 0);
            return;
        }

        actor.resetAction();
        actor.Action = MainObject.AC_DIE;
        actor.f = 0;
        GameScreen.addEffectEndKill(DeathLight, actor.x, actor.y);
    }

    private static void showChange(MainObject actor, int sub, long change)
    {
        // With low graphics, healings are still shown, and so are the own character's changes
        // unless they are quiet. A change of zero is shown only for a healing.
        var isHidden = GameCanvas.lowGraphic && sub != Healing && (sub == QuietHealth || actor != GameScreen.player);
        if (isHidden || (change == 0 && sub != Healing))
        {
            return;
        }

        var colour = (sub, change > 0) switch
        {
            (Healing, _) => Healed,
            (PotionMana, true) => GainedMana,
            (QuietHealth, false) => LostHealth,
            _ => GainedHealth,
        };
        var sign = change > 0 && sub != Healing ? "+" : "";
        GameScreen.addEffectNum(sign + mSystem.formatNumber(change), actor.x, actor.y - actor.hOne / 2, colour, actor.ID);
    }
}
