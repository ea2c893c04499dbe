/*
 * Holds the shared core of the request class: the current instance, login and character requests,
 * and the small helpers that the other methods write their fields with. Everything passes through
 * the private send, which creates the message, runs the writer at once, lets orders reject a
 * repeat and hands the rest to the session. hear is the opposite direction, telling orders which
 * command has come in.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>Every request the game can make: one operation, one message.</summary>
public sealed partial class GlobalService(ISession session)
{
    internal static GlobalService instance = new(Session_ME.gI());

    private readonly Orders orders = new();

    public static GlobalService gI() => instance;

    /// <summary>
    /// Replaces the instance and with it the record of orders. Fetch it through gI() for each use;
    /// a reference kept from before still has the old session and orders.
    /// </summary>
    public static void initStatics() => instance = new GlobalService(Session_ME.gI());

    public void login(string user, string pass, string version, string clinePro, string pro, string agent, int id, int area)
    {
        send(LOGIN, w =>
        {
            w.writeUTF(user);
            w.writeUTF(pass);
            w.writeUTF(version);
            w.writeUTF(clinePro);
            w.writeUTF(pro);
            w.writeUTF(agent);
            w.writeByte(mGraphics.zoomLevel);
            w.writeByte(AppMidlet.DIVICE);
            w.writeInt(id);
            w.writeByte(area);
            w.writeByte(Main.isPC ? 1 : 0);
            w.writeByte(GameCanvas.IndexRes);
            w.writeByte(LoginScreen.indexInfoLogin);
            w.writeByte(0);
            w.writeShort(GameCanvas.IndexCharPar);
            w.writeUTF(GameCanvas.stringPackageName);
        });
        GlobalLogicHandler.disarm();
        GlobalLogicHandler.isMelogin = false;
        Main.isExit = false;
        // An id of -1 means a new login; another id means reconnecting. Only a new login restarts
        // countLogin, and the wait dialog's text differs accordingly.
        var fresh = id == -1;
        GameCanvas.start_Wait_Dialog(fresh ? T.dangdangnhap : T.dangketnoilai, new iCommand(T.close, MsgDialog.CmdLeave));
        if (fresh)
        {
            GameCanvas.countLogin = mSystem.currentTimeMillis();
        }
    }

    public void Register(string user, string pass) => sendTexts(REGISTER_ACCOUNT, user, pass);

    public void select_char(int typeSelect, int charid)
    {
        send(SELECT_CHAR, w =>
        {
            w.writeByte(typeSelect);
            w.writeInt(charid);
        });
        // No command is given, unlike in login, whose wait dialog gets one for leaving.
        GameCanvas.start_Wait_Dialog(T.pleaseWait, null);
    }

    public void create_char(int bytclass, string name, int bythair, int byteye, int bythead) => send(CREATE_CHAR, w =>
    {
        w.writeByte(bytclass);
        w.writeUTF(name);
        w.writeByte(bythair);
        w.writeByte(byteye);
        w.writeByte(bythead);
    });

    /// <summary>The server has said something.</summary>
    public void hear(Message message) => orders.hear(message.command);

    /// <summary>Sends a bare command.</summary>
    public void send_cmd_server(int cmd) => send(cmd);

    public void UpdateData() => sendByte(UPDATE_DATA, GameCanvas.IndexCharPar);

    /// <summary>Keeps a settings record on the server (type 0) or asks for it (type 1).</summary>
    public void Save_RMS_Server(int type, int id, sbyte[]? mdata) => send(SAVE_RMS, w =>
    {
        w.writeByte(type);
        w.writeByte(id);
        // The length is always written, so null data gives a 0 with nothing after it, just as an
        // empty array does.
        w.writeShort(mdata?.Length ?? 0);
        if (mdata != null)
        {
            w.write(mdata);
        }
    });

    public void Request_Area() => send(UPDATE_STATUS_AREA);

    public void Change_Area(int area) => sendByte(CHANGE_AREA, area);

    private void sendByte(int id, int value) => send(id, w => w.writeByte(value));

    private void sendShort(int id, int value) => send(id, w => w.writeShort(value));

    private void sendBytes(int id, int first, int second) => send(id, w =>
    {
        w.writeByte(first);
        w.writeByte(second);
    });

    private void sendText(int id, string text) => send(id, w => w.writeUTF(text));

    private void sendTexts(int id, string first, string second) => send(id, w =>
    {
        w.writeUTF(first);
        w.writeUTF(second);
    });

    private void sendTyped(int id, int type, string text) => send(id, w =>
    {
        w.writeByte(type);
        w.writeUTF(text);
    });

    /// <summary>
    /// Writers run inside this call, so they read static fields such as GameCanvas.IndexRes at the
    /// moment of sending. Nothing is returned: callers can't tell whether the message was sent, cut
    /// short or held back, and their next lines run in each case.
    /// </summary>
    private void send(int id, Action<myWriter>? write = null)
    {
        var message = new Message(id);
        try
        {
            // Without a writer the message is a bare command.
            write?.Invoke(message.writer());
        }
        catch (Exception error)
        {
            // Servers know such a message by the fields that are missing.
            Machine.log.error($"Request {message.command} was cut short: {error.Message}");
        }

        // Asked only after the writer has run, so that the message is judged with its fields in
        // place.
        if (!orders.isRepeated(message))
        {
            session.sendMessage(message);
        }
    }

    /// <summary>
    /// The count goes out as one byte, so the list has to be short enough for that. A null list or
    /// text throws inside the writer and cuts the message short.
    /// </summary>
    private static void writeTexts(myWriter w, IReadOnlyList<string> texts)
    {
        w.writeByte(texts.Count);
        foreach (var text in texts)
        {
            w.writeUTF(text);
        }
    }
}
