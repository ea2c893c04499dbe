/*
 * Builds the requests for missing pictures and templates, for movement and map changes, and for
 * attacks and buffs. Most are a command with one id; the combat requests add a target list through
 * writeTargets. Sending has local effects in two places: fire_monster calls
 * ListSkill.doSetTimeAtt, and Mon_Capchar updates the typed text in MainObject.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>Downloads, movement and combat.</summary>
public sealed partial class GlobalService
{
    private const int CapcharKeysShown = 5;

    /// <summary>
    /// Expects the server's id with the catalogue offset included, as ObjectData computes it: 1012
    /// for monster 12.
    /// </summary>
    public void load_image(int id) => sendShort(LOAD_IMAGE, id);

    public void load_image_data_part_char(int type, int id) => sendItem(LOAD_IMAGE_DATA_PART_CHAR, type, id);

    public void load_image_data_auto_eff(int id) => sendShort(LOAD_IMAGE_DATA_AUTO_EFF, id);

    public void getItemTem(int id) => sendShort(GET_ITEM_TEM, id);

    public void RequestMaterialTemplate(int id) => sendShort(GET_MATERITAL_TEMPLATE, id);

    public void monster_info(int id) => sendShort(MONSTER_INFO, id);

    public void char_info(int id) => sendShort(CHAR_INFO, id);

    public void new_npc_info(int id) => sendShort(NEW_NPC_INFO, id);

    public void player_move(int x, int y) => send(OBJECT_MOVE, w =>
    {
        w.writeShort(x);
        w.writeShort(y);
    });

    /// <summary>The map has been loaded.</summary>
    public void Ok_Change_Map() => send(CHANGE_MAP);

    public void gohome(int type) => sendByte(GO_HOME, type);

    public void send_auto_return(int mapId, int zoneId, int x, int y) => send(AUTO_RETURN, w =>
    {
        w.writeShort(mapId);
        w.writeByte(zoneId);
        w.writeShort(x);
        w.writeShort(y);
    });

    /// <summary>
    /// Id before type, the reverse of sendItem, so that helper doesn't fit.
    /// </summary>
    public void Get_Item_Map(int id, int type) => send(GET_ITEM_MAP, w =>
    {
        w.writeShort(id);
        w.writeByte(type);
    });

    public void fire_monster(mVector<Object_Effect_Skill> vec, int typekill) => send(FIRE_MONSTER, w =>
    {
        w.writeByte(typekill);
        writeTargets(w, vec);
        // Part of the writer, so it is skipped if writing a target fails, yet runs before send
        // checks for a repeat.
        ListSkill.doSetTimeAtt();
    });

    public void fire_Pk(mVector<Object_Effect_Skill> vec, int typekill) => send(FIRE_PK, w =>
    {
        w.writeByte(typekill);
        writeTargets(w, vec);
    });

    public void BuffMore(int type, int tem, mVector<Object_Effect_Skill> vec) => send(BUFF, w =>
    {
        w.writeByte(type);
        w.writeByte(tem);
        writeTargets(w, vec);
    });

    public void set_Pk(int pk) => sendByte(PK, pk);

    /// <summary>Answers the server's challenge picture, one key at a time.</summary>
    public void Mon_Capchar(int num)
    {
        // num picks the value to send and the character to show, so both arrays must agree in
        // order. An index out of range throws to the caller before anything is sent.
        sendByte(MONSTER_CAPCHAR, PaintInfoGameScreen.mValueHotKey[num]);
        var typed = MainObject.vecCapchar;
        // Dropping the oldest key first keeps the latest five: after 1 2 3 4 5, a 6 leaves 2 3 4 5
        // 6.
        if (typed.size() == CapcharKeysShown)
        {
            typed.removeElementAt(0);
        }

        typed.addElement(PaintInfoGameScreen.mValueChar[num]);
        MainObject.strCapchar = "";
        for (var i = 0; i < typed.size(); i++)
        {
            MainObject.strCapchar += typed.elementAt(i);
        }
    }

    private static void writeTargets(myWriter w, mVector<Object_Effect_Skill> targets)
    {
        w.writeByte(targets.size());
        for (var i = 0; i < targets.size(); i++)
        {
            // A null target would throw after the count was written, and send would then pass on
            // the shortened message. The list must hold none.
            w.writeShort(targets.elementAt(i)!.ID);
        }
    }
}
