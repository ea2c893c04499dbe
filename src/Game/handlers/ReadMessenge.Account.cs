namespace Vardeen.Handlers;

// What the server keeps for an account, and what it tells its owner.
public partial class ReadMessenge
{
    private const string OpenLink = "OPEN_QR|", NotEnoughGems = "đủ ngọc";
    private const int ArenaNotice = 15, SendTopUp = 0, NoNpc = -1, ToVillage = 0;

    /// <summary>A settings record that the server keeps.</summary>
    public void Save_RMS_Server(Message message)
    {
        var r = message.reader();
        var id = r.readByte();
        var length = r.readShort();
        var data = length > 0 ? r.readBytes(length) : null;
        if (r.hasError)
        {
            Machine.log.error($"Settings record {id} was cut short");
            return;
        }

        MainRMS.setLoadRMS(id, data);
    }

    /// <summary>The server's pictures have changed: what this device has kept of them goes.</summary>
    public void delete_rms(Message message)
    {
        var index = message.reader().readByte();
        if (GameCanvas.IndexRes != -1)
        {
            AppMidlet.delRMS();
            Item.HashImageItem.clear();
        }

        CRes.saveRMS(RecordNames.PictureVersion, [index]);
    }

    /// <summary>A notice, which may lead to a web page or to the arena.</summary>
    public void InfoServer_Download(Message message)
    {
        var r = message.reader();
        var (text, link, kind) = (r.readUTF(), r.readUTF(), r.readByte());
        if (text.StartsWith(OpenLink, StringComparison.Ordinal))
        {
            AppMidlet.openUrl(text[OpenLink.Length..]);
            return;
        }

        // Before the first list of characters there is nobody yet.
        var player = GameScreen.player ?? nobody();
        if (player.Action is not (MainObject.AC_FIRE or MainObject.AC_DIE))
        {
            player.resetAction();
            player.posTransRoad = null;
        }

        if (player.Action == MainObject.AC_DIE && Player.isAutoRevive && text.Contains(NotEnoughGems, StringComparison.OrdinalIgnoreCase))
        {
            Player.isWaitingToReturn = true;
            GlobalService.gI().gohome(ToVillage);
        }
        else if (kind == ArenaNotice)
        {
            GameCanvas.start_Ok_Dialog(text, ArenaNotice);
        }
        else if (link != "")
        {
            GameCanvas.start_Download_Dialog(text, link);
        }
        else
        {
            GameCanvas.start_Ok_Dialog(text);
        }
    }

    /// <summary>A top-up form with the fields that the server wants.</summary>
    public void nap_tien(Message message)
    {
        GameCanvas.end_Dialog();
        var r = message.reader();
        var kind = r.readShort();
        string[] labels = [.. r.readAll(r.readByte(), static r => r.readUTF())];
        var send = new iCommand(r.readUTF(), SendTopUp);
        GameCanvas.start_More_Input_Dialog(labels, send, kind, NoNpc, r.readUTF());
    }
}
