/*
 * Builds the requests for using, moving, upgrading, trading and paying for items. Each method
 * picks a command and writes its fields in a fixed order, either by itself or through the helpers
 * at the end, and all of it ends in send. Several methods share one command, such as MINI_GAME,
 * HOP_RAC or BLACK_MARKET, and differ in the leading byte or in the fields after it. Field order
 * and width are the message format, so changing either changes what the server reads.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>Items and everything bought, upgraded or exchanged.</summary>
public sealed partial class GlobalService
{
    public void Use_Item(int id, int index) => sendBytes(USE_ITEM, id, index);

    public void Use_Potion(int id) => sendShort(USE_POTION, id);

    public void delete_Item(int type, int id, int typedelete) => sendItem(DEL_ITEM, type, id, typedelete);

    public void Item_More_Info(int inVen_Wear, int id) => sendBytes(ITEM_MORE_INFO, inVen_Wear, id);

    public void buy_item(int typebuy, int idbuy, int soluong) => send(BUY_ITEM, w =>
    {
        w.writeByte(typebuy);
        w.writeShort(idbuy);
        w.writeShort(soluong);
    });

    public void Update_Char_Chest(int type, int id, int tem, int num) => sendMove(UPDATE_CHAR_CHEST, type, id, tem, num);

    /// <summary>
    /// The value travels as a short after two bytes. The overload without a value uses the same
    /// command and stops after those two bytes.
    /// </summary>
    public void Add_Base_Skill_Point(int type, int index, int value) => send(ADD_BASE_SKILL_POINT, w =>
    {
        w.writeByte(type);
        w.writeByte(index);
        w.writeShort(value);
    });

    public void Add_Base_Skill_Point(int type, int index) => sendBytes(ADD_BASE_SKILL_POINT, type, index);

    public void Update_Pet_Container(int type, int id, int tem, int num) => sendMove(UPDATE_PET_CONTAINER, type, id, tem, num);

    /// <summary>
    /// Same command as Update_Pet_Container, but without category and count: two fields instead of
    /// four.
    /// </summary>
    public void Update_Pet_Eat(int type, int id) => sendItem(UPDATE_PET_CONTAINER, type, id);

    public void Pet_Eat(int idpet, int iditem, int cat, int type) => send(PET_EAT, w =>
    {
        w.writeShort(idpet);
        w.writeShort(iditem);
        w.writeByte(cat);
        w.writeByte(type);
    });

    public void useMount(int type) => sendByte(USE_MOUNT, type);

    public void useShip(int index) => sendByte(USE_SHIP, index);

    public void estateAction(int action, int target) => sendBytes(ESTATE, action, target);

    public void Rebuild_Item(int type, int id, int tem) => sendItem(REBUILD_ITEM, type, id, tem);

    public void Replace_Item(int type, int id) => sendItem(REPLACE_PLUS_ITEM, type, id);

    public void Rebuild_Wing(int type, int wing, int id) => send(REBUILD_WING, w =>
    {
        w.writeByte(type);
        w.writeInt(wing);
        w.writeShort(id);
    });

    /// <summary>
    /// The type decides how many gems follow the item: three for 0, none for 1, only idG1 for 2.
    /// Gem arguments that the type doesn't use are ignored.
    /// </summary>
    public void KhamNgoc(int type, int idItem, int idG1, int idG2, int idG3) => send(KHAM_NGOC, w =>
    {
        // This return leaves only the writer, not send: for another type the message still goes
        // out, with no fields at all.
        if (type is < 0 or > 2)
        {
            return;
        }

        w.writeByte(type);
        w.writeShort(idItem);
        if (type != 1)
        {
            w.writeShort(idG1);
        }

        if (type == 0)
        {
            w.writeShort(idG2);
            w.writeShort(idG3);
        }
    });

    public void Hop_rac(int type, int id, int tem) => sendItem(HOP_RAC, type, id, tem);

    public void Hop_rac(int type) => sendByte(HOP_RAC, type);

    public void doUseMaterial(int id) => sendShort(USE_MATERIAL, id);

    /// <summary>
    /// Shares MINI_GAME with request_LotteryItems, which writes one or two bytes where this writes
    /// two bytes and a short.
    /// </summary>
    public void DoKhacItem(int type, int cat, int iditem) => send(MINI_GAME, w =>
    {
        w.writeByte(type);
        w.writeByte(cat);
        w.writeShort(iditem);
    });

    public void request_LotteryItems(int step, int idSelectedItem) => send(MINI_GAME, w =>
    {
        w.writeByte(step);
        // Only steps 1 and 2 carry the chosen item; for other steps the argument is dropped and
        // the message is a single byte.
        if (step is 1 or 2)
        {
            w.writeByte(idSelectedItem);
        }
    });

    public void requestUpgradeConfig(int type) => sendByte(UPGRADE_CONFIG, type);

    /// <summary>Opens, visits and buys from player stalls. A stall whose slogan is missing isn't opened.</summary>
    public void do_Buy_Sell_Item(int type, mVector<item_sell>? vec, string? slogan, int idChar, int iditem, int cat)
    {
        // Checked before send, because a return inside the writer would still send a message.
        // Other types may pass null for both, as they don't read them.
        if (type == 0 && (vec == null || slogan == null))
        {
            return;
        }

        send(MUA_BAN, w =>
        {
            w.writeByte(type);
            // The type byte is already written, so a type without a case sends just that byte.
            switch (type)
            {
                case 0:
                    writeStall(w, vec!);
                    w.writeUTF(slogan!);
                    break;
                case 1:
                    w.writeShort(idChar);
                    break;
                // Here the item precedes the character and its category follows; case 5 has the
                // character first and no category. The two orders aren't interchangeable.
                case 2:
                    w.writeShort(iditem);
                    w.writeShort(idChar);
                    w.writeByte(cat);
                    break;
                case 5:
                    w.writeShort(idChar);
                    w.writeShort(iditem);
                    break;
            }
        });
    }

    public void Send_BlackMarket_Action(int action, long id, int page) => send(BLACK_MARKET, w =>
    {
        w.writeByte(action);
        w.writeLong(id);
        w.writeInt(page);
    });

    /// <summary>
    /// The fixed 1 stands where Send_BlackMarket_Action writes its action, but a byte, a short and
    /// an int follow it instead of a long and an int.
    /// </summary>
    public void Send_BlackMarket_Sell(int bag_id, int slot, int quantity) => send(BLACK_MARKET, w =>
    {
        w.writeByte(1);
        w.writeByte(bag_id);
        w.writeShort(slot);
        w.writeInt(quantity);
    });

    /// <summary>
    /// The type is a short here, unlike the byte that leads most requests of this class; the texts
    /// follow with their count in front.
    /// </summary>
    public void nap_tien(int type, IReadOnlyList<string> minfo) => send(NAP_TIEN, w =>
    {
        w.writeShort(type);
        writeTexts(w, minfo);
    });

    public void requestInapPurchare(int type, string reciep, int index) => send(IN_APP_PURCHASE, w =>
    {
        w.writeByte(type);
        w.writeUTF(reciep);
        w.writeByte(index);
    });

    public void doNapple(int typeSandbox, string receipt, string productId) => send(GET_NAP_STORE_APPLE, w =>
    {
        w.writeByte(typeSandbox);
        w.writeUTF(receipt);
        w.writeUTF(productId);
    });

    public void doSendNewInapp(string productId, string token, string orderID) => send(GOOGLE_PURCHASE_MESSAGE, w =>
    {
        w.writeUTF(productId);
        w.writeUTF(token);
        w.writeUTF(orderID);
    });

    public void doPaymentNokia(string content) => sendText(NOKIA_PURCHASE_MESSAGE, content);

    /// <summary>
    /// The milestone is sent only with action 1; with other actions milestoneId has no effect.
    /// </summary>
    public void topupMilestone(int action, long milestoneId) => sendAction(TOPUP_MILESTONE, action, action == 1, milestoneId);

    /// <summary>
    /// Actions 1 and 3 name a mail: mailbox(3, 7) writes the byte 3 and the long 7, mailbox(2, 7)
    /// only the byte 2.
    /// </summary>
    public void mailbox(int action, long mailId) => sendAction(MAILBOX, action, action is 1 or 3, mailId);

    public void giftcodeCatalog(int action, string? code) => send(GIFTCODE_CATALOG, w =>
    {
        w.writeByte(action);
        if (action == 1)
        {
            // A missing code becomes an empty text, so that action 1 has its second field in
            // either case.
            w.writeUTF(code ?? "");
        }
    });

    /// <summary>
    /// In these helpers id is the command, not the item. The item's own id is the argument called
    /// item and goes out as a short.
    /// </summary>
    private void sendItem(int id, int type, int item) => send(id, w =>
    {
        w.writeByte(type);
        w.writeShort(item);
    });

    private void sendItem(int id, int type, int item, int category) => send(id, w =>
    {
        w.writeByte(type);
        w.writeShort(item);
        w.writeByte(category);
    });

    /// <summary>
    /// Chest and pet container share this layout; the count is a short, while the category before
    /// it is a byte.
    /// </summary>
    private void sendMove(int id, int type, int item, int category, int count) => send(id, w =>
    {
        w.writeByte(type);
        w.writeShort(item);
        w.writeByte(category);
        w.writeShort(count);
    });

    /// <summary>
    /// The caller decides whether the target belongs to the action. Without it the long is left out
    /// altogether, not sent as zero.
    /// </summary>
    private void sendAction(int id, int action, bool hasTarget, long target) => send(id, w =>
    {
        w.writeByte(action);
        if (hasTarget)
        {
            w.writeLong(target);
        }
    });

    private static void writeStall(myWriter w, mVector<item_sell> stall)
    {
        w.writeByte(stall.size());
        for (var i = 0; i < stall.size(); i++)
        {
            if (stall.elementAt(i) is { } sold)
            {
                // The price is an int between two shorts, and the category closes the entry.
                w.writeShort(sold.id);
                w.writeInt(sold.price);
                w.writeShort(sold.soluuong);
                w.writeByte(sold.cat);
            }
        }
    }
}
