/*
 * Applies server messages about the bag, the chest and the pet container, and about changes of
 * health and mana. The three list handlers read their own header and then call update, which
 * parses rows with the reader it is given and touches the list only once they have arrived whole.
 * A full update replaces one category, while the other actions add, replace or delete a single
 * entry. use_Potion takes its own path: it finds the actor, sets the new values, settles life or
 * death, and shows the number.
 */
using static Vardeen.Handlers.ReadMessenge;

namespace Vardeen.Handlers;

/// <summary>What the player owns, and what potions do.</summary>
internal static class BagMessages
{
    /// <summary>
    /// What use_Potion is told to change. Healing is the highest known value, and anything above it
    /// is rejected there.
    /// </summary>
    private const int PotionHealth = 0, PotionMana = 1, QuietHealth = 2, Healing = 3;
    private const int GainedHealth = 3, GainedMana = 4, LostHealth = 6, Healed = 9;
    private static readonly (int type, int dy)[] healingLights = [(EffectEnd.END_NUC_DAT, -5), (EffectEnd.END_ROCK, 5), (EffectEnd.END_KILL_PS_LV2, 0)];

    public static void charInventory(Message message)
    {
        // The header carries the money, which is stored before the rows are read. Rows that are
        // cut short therefore leave the list alone but not the money.
        var r = message.reader();
        sbyte action = r.readByte(), category = r.readByte();
        var (coins, gems) = (r.readLong(), r.readInt());
        if (r.hasError)
        {
            return;
        }

        GameScreen.player?.coin = coins;
        GameScreen.player?.gold = gems;
        update(r, action, category, Item.VecInvetoryPlayer, OwnedRecord.readerOf(action, category));
        // The "or" belongs to the pattern, so the category must be potions for both actions. A
        // full update does not refill the slots here.
        if (action is ADD_REPLACE or DELETE && category == MainObject.CAT_POTION)
        {
            fillPotionSlots();
        }

        TabRebuildItem.countMaterials();
        StallCommands.dropGone();

        // Set only by a complete potion list. CharacterMessages.enterFirst clears it when a
        // character enters.
        if (action == UPDATE_ALL && category == MainObject.CAT_POTION && !r.hasError)
        {
            Item.hasPotionList = true;
        }

        // The account's coin is an optional tail behind the quest items. It is read only if eight
        // bytes are left, and update must have consumed the rows first.
        if (action == UPDATE_ALL && category == MainObject.CAT_QUEST_ITEM && r.available() >= sizeof(long))
        {
            Player.accountCoin = r.readLong();
        }

        // Only ever raises the flag here. Both actions count, for every category except items.
        TabShopNew.isSortInven |= action is UPDATE_ALL or ADD_REPLACE && category != MainObject.CAT_ITEM;
        if (action == ADD_REPLACE)
        {
            GameScreen.help.follow(Exercise.PickUp);
        }
    }

    public static void CharChest(Message message)
    {
        var r = message.reader();
        var places = r.readByte();
        sbyte action = r.readByte(), category = r.readByte();
        if (!r.hasError)
        {
            Player.maxChest = places;
            update(r, action, category, Item.VecChestPlayer, OwnedRecord.readerOf(action, category));
        }
    }

    /// <summary>What lies at the keeper of pets.</summary>
    public static void UpdatePetContainer(Message message)
    {
        var r = message.reader();
        r.readByte();
        sbyte action = r.readByte(), category = r.readByte();
        var list = Item.VecPetContainer;
        // Only pets and items can be parsed here. For another category the reader is null, so a
        // full update empties that category and an addition is ignored.
        update(r, action, category, list, category switch
        {
            MainObject.CAT_PET => static r => new OwnedPiece(PetRecord.read(r)),
            MainObject.CAT_ITEM => static r => new OwnedPiece(ItemRecord.read(r)),
            _ => null,
        });

        // A pet that is being looked at has grown.
        if (MsgDialog.pet is { } shown && MsgDialog.isInven_Equip == MsgDialog.INVEN && Item.getItemVec(MainObject.CAT_PET, (short)shown.Id, list) is PetItem grown)
        {
            // The lookup runs after the update, so the dialog gets the object that the list holds
            // now instead of the one it was opened with.
            MsgDialog.pet = grown;
        }

        PetGarden.update();
    }

    /// <summary>What the player would be with another piece of equipment.</summary>
    public static void Item_More_Info(Message message)
    {
        var r = message.reader();
        var attributes = AttributeRecord.readAll(r);
        if (!r.hasError)
        {
            ItemQuestions.answer(attributes);
        }
    }

    public static void Open_Box(Message message)
    {
        var r = message.reader();
        var title = r.readUTF();
        // Name, icon, count and category are read into locals first, and the last two bytes as
        // arguments. The constructor's order of parameters thus happens to match the wire.
        var items = r.readAll(r.readByte(), static r =>
        {
            var name = r.readName();
            var icon = r.readShort();
            var count = r.readInt();
            var category = r.readByte();
            return new MainItem(name, icon, count, category, r.readByte(), r.readByte());
        });
        var (info, effect, isLottery) = (r.readUTF(), r.readByte(), r.readByte());
        // A box without items opens nothing, even if the message is complete.
        if (!r.hasError && items.Length > 0)
        {
            GameCanvas.start_Open_Box(title, info, items, effect, isLottery);
        }
    }

    /// <summary>Applies what a message says about one of the player's lists. Rows that were cut short change nothing.</summary>
    private static void update(myReader r, sbyte action, sbyte category, mVector<Item> list, Func<myReader, OwnedRecord>? read)
    {
        switch (action)
        {
            // Must stand before the general case: without a reader there are no rows to parse, and
            // the category is simply emptied.
            case UPDATE_ALL when read == null:
                MainTemplateItem.removeUpdateItemVec(category, list);
                break;
            case UPDATE_ALL:
                r.readByte();
                // Items and potions have an unsigned count, up to 255; the other categories have a
                // signed one, up to 127.
                var rows = r.readAll(category is MainObject.CAT_ITEM or MainObject.CAT_POTION ? r.readUnsignedByte() : r.readByte(), read);
                // The old entries go only after all the new ones have been read. Removing them
                // earlier would lose the category when a message breaks off.
                if (!r.hasError)
                {
                    MainTemplateItem.removeUpdateItemVec(category, list);
                    Array.ForEach(rows, row => row.put(list));
                }

                break;
            case ADD_REPLACE when read != null:
                r.readByte();
                var one = read(r);
                if (!r.hasError)
                {
                    one.put(list);
                }

                break;
            case DELETE:
                // The entry is found by the kind sent in this row, not by the category of the
                // header.
                var (kind, id) = (r.readByte(), r.readShort());
                if (!r.hasError)
                {
                    list.removeElement(Item.getItemVec(kind, id, list));
                }

                break;
        }

        // Runs after every action, also when nothing was changed.
        MainTabNew.renewInfo();
    }

    /// <summary>Somebody's health or mana changes by a potion, a revival or a healing.</summary>
    public static void use_Potion(Message message)
    {
        var r = message.reader();
        var (kind, id, potion, sub) = (r.readByte(), r.readShort(), r.readShort(), r.readUnsignedByte());
        // Healing sends two numbers, current health and the amount; the others send maximum,
        // current value and change. With kind 0, the numbers 1000, 700 and 200 give a maximum of
        // 1000, health 700 and a shown gain of 200. Reading a third number for Healing would run
        // past its fields.
        long first = r.readLong(), second = r.readLong(), change = sub == Healing ? second : r.readLong();
        TabScreenNew.timeRepaint = 5;
        // Everything has been read by now, so an unknown kind, a missing actor or a removed one
        // leaves all values as they were.
        if (r.hasError || sub > Healing || MainObject.get_Object(id, kind) is not { isRemove: false } actor)
        {
            return;
        }

        // -1 means that no potion was used. For other actors the bag is not touched, since it is
        // the player's own.
        if (potion != -1 && actor == GameScreen.player)
        {
            takePotion(potion);
        }

        switch (sub)
        {
            case PotionHealth or QuietHealth:
                actor.maxHp = first;
                actor.health.tell(second);
                break;
            case PotionMana:
                (actor.maxMp, actor.mp) = (first, second);
                break;
            case Healing:
                actor.health.tell(first);
                Array.ForEach(healingLights, light => GameScreen.addEffectEndKill(light.type, actor.x, actor.y + light.dy));
                break;
        }

        // Only this kind decides over life and death. It must follow the switch, because liveOrDie
        // looks at the health just told.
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
        if (Item.getItemInventory(MainObject.CAT_POTION, id) is not { } used)
        {
            return;
        }

        // Counts down before comparing: the last potion goes from 1 to 0 and leaves the bag. The
        // lesson below still receives the item.
        if (--used.numPotion <= 0)
        {
            Item.VecInvetoryPlayer.removeElement(used);
        }

        GameScreen.help.follow(Exercise.DrinkPotion, used);
    }

    private static void liveOrDie(MainObject actor)
    {
        // Positive health wakes an actor only if it lies dead; one that is standing keeps its
        // action.
        if (actor.hp > 0)
        {
            if (actor.Action == MainObject.AC_DIE)
            {
                CharacterMessages.revive(actor);
            }

            return;
        }

        actor.mp = 0;
        // Whoever is dead already must not die a second time, though the mana is set to 0 in any
        // case.
        if (actor.Action == MainObject.AC_DIE)
        {
            return;
        }

        // Monsters leave by their own animation, with the player given as the one who killed them.
        if (actor is MainMonster monster)
        {
            MainMonster.startDeadFly(monster, GameScreen.player.ID, 0);
            return;
        }

        Hits.die(actor);
    }

    private static void showChange(MainObject actor, int sub, long change)
    {
        // With low graphics only healing and the player's own ordinary changes are shown; quiet
        // changes and those of others are dropped.
        var isHidden = GameCanvas.lowGraphic && sub != Healing && (sub == QuietHealth || actor != GameScreen.player);
        if (isHidden || (change == 0 && sub != Healing))
        {
            return;
        }

        // Pairs that are not listed fall to the last arm, so a loss of mana or an ordinary loss of
        // health has the same colour as a gain of health.
        var colour = (sub, change > 0) switch
        {
            (Healing, _) => Healed,
            (PotionMana, true) => GainedMana,
            (QuietHealth, false) => LostHealth,
            _ => GainedHealth,
        };
        // A plus is set only before gains, and not for healing, whose colour alone marks it.
        var sign = change > 0 && sub != Healing ? "+" : "";
        GameScreen.addEffectNum(sign + mSystem.formatNumber(change), actor.x, actor.y - actor.hOne / 2, colour, actor.ID);
    }
}
