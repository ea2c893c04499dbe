/*
 * Builds the requests for chat, friends, parties, trades, duels, clans, NPC menus, server dialogs
 * and quests. Most write a type byte and then only the fields which that type needs, through send
 * or one of the typed helpers. The clan methods all share the command CLAN, so the type passed by
 * the caller is what tells them apart. chatPopup and quest also change local state right after
 * sending, without waiting for an answer.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>Other players, clans, non-player characters and the server's own dialogs.</summary>
public sealed partial class GlobalService
{
    public void chatPopup(string? chat)
    {
        if (string.IsNullOrWhiteSpace(chat))
        {
            return;
        }

        sendText(CHAT_POPUP, chat);
        // The player's own line is shown at once. send reports nothing back, so the line appears
        // even if the message was held back as a repeat. GameScreen.player has to exist by now.
        GameCanvas.msgchat.addNewChat(T.tinden, GameScreen.player!.name + ": ", chat, ChatDetail.TYPE_SERVER, false);
    }

    public void chatTab(string? name, string? chat)
    {
        // Only null is refused; an empty text is sent. Unlike chatPopup, nothing is added to the
        // local chat here.
        if (name == null || chat == null)
        {
            return;
        }

        sendTexts(CHAT_TAB, name, chat);
    }

    public void Chat_World(string name) => sendText(CHAT_WORLD, name);

    public void Friend(int type, string name) => sendTyped(FRIEND, type, name);

    public void Party(int type, string name) => send(PARTY, w =>
    {
        w.writeByte(type);
        // Types 0, 4 and 5 concern no named player, so the name is ignored and the type byte
        // stands alone.
        if (type is not (0 or 4 or 5))
        {
            w.writeUTF(name);
        }
    });

    public void Buy_Sell(int type, string name, int typeItem, int idItem, int money) => send(BUY_SELL, w =>
    {
        w.writeByte(type);
        // Only the arguments of the chosen type are written: type 7 with money 500 sends the byte
        // 7 and the int 500, whatever name and item are. Types without a case send the type alone.
        switch (type)
        {
            case 0 or 1 or 9:
                w.writeUTF(name);
                break;
            case 2 or 3:
                w.writeByte(typeItem);
                w.writeShort(idItem);
                break;
            case 7:
                w.writeInt(money);
                break;
        }
    });

    public void Thach_Dau(int type, string name) => sendTyped(THACH_DAU, type, name);

    public void doSendThachDau(int type, string name) => sendTyped(COMPETITION, type, name);

    public void arena(int step) => sendByte(INFO_FROM_SERVER, step);

    /// <summary>
    /// The name comes before the type here, so sendTyped, which writes the type first, can't be
    /// used.
    /// </summary>
    public void Re_Info_Other_Object(string name, int type) => send(OTHER_PLAYER_INFO, w =>
    {
        w.writeUTF(name);
        w.writeByte(type);
    });

    public void set_Page(int page) => sendByte(LIST_SERVER, page);

    /// <summary>
    /// Sends the same message as InvenClan for the same type; the method name doesn't reach the
    /// server.
    /// </summary>
    public void NextClan(int type) => sendByte(CLAN, type);

    public void InvenClan(int type) => sendByte(CLAN, type);

    public void Add_And_AnS_MemClan(int type, string name) => sendTyped(CLAN, type, name);

    public void ChucNang_Clan(int type, int id) => sendClanNumber(type, id);

    public void gop_Xu_Luong_Clan(int type, int num) => sendClanNumber(type, num);

    public void info_Mem_Clan(int type, string name) => sendTyped(CLAN, type, name);

    public void PhongCap_Clan(int type, int chucvu, string str) => send(CLAN, w =>
    {
        w.writeByte(type);
        w.writeByte(chucvu);
        w.writeUTF(str);
    });

    public void Delete_Mem_Clan(int type, string name) => sendTyped(CLAN, type, name);

    public void Change_Slo_NoiQuy_Clan(int type, string name) => sendTyped(CLAN, type, name);

    public void getlist_from_npc(int idnpc) => sendByte(NPC_INFO, idnpc);

    public void chat_npc(int idnpc) => sendByte(CHAT_NPC, idnpc);

    /// <summary>
    /// The NPC goes as a short here, whereas chat_npc and getlist_from_npc send it as a byte.
    /// </summary>
    public void Dynamic_Menu(int idNPC, int idMenu, int index) => send(DYNAMIC_MENU, w =>
    {
        w.writeShort(idNPC);
        w.writeByte(idMenu);
        w.writeByte(index);
    });

    public void dialog_Server(int id, int type, int value) => send(DIALOG_SERVER, w =>
    {
        w.writeShort(id);
        w.writeByte(type);
        w.writeByte(value);
    });

    public void sendMoreServerInfo(int idNPC, int idMenu, IReadOnlyList<string> minfo) => send(DIALOG_MORE_OPTION_SERVER, w =>
    {
        w.writeShort(idNPC);
        w.writeShort(idMenu);
        writeTexts(w, minfo);
    });

    public void RequestInfo_MiNuong(int type, int id) => send(INFO_MI_NUONG, w =>
    {
        w.writeByte(type);
        // The id is written for type 0 only.
        if (type == 0)
        {
            w.writeShort(id);
        }
    });

    /// <summary>Accepts, drops or finishes a quest; the tutorial waits for two of these.</summary>
    public void quest(int id, int main_sub, int type)
    {
        // The type is written before main_sub, the reverse of the parameter order.
        send(QUEST, w =>
        {
            w.writeShort(id);
            w.writeByte(type);
            w.writeByte(main_sub);
        });
        // Passes true for MainQuest.NHAN and false for any other type. It runs after send, whether
        // or not the message went out.
        GameScreen.help.followQuest(type == MainQuest.NHAN);
    }

    private void sendClanNumber(int type, int number) => send(CLAN, w =>
    {
        w.writeByte(type);
        w.writeInt(number);
    });
}
