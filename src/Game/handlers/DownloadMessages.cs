namespace Vardeen.Handlers;

/// <summary>Pictures that the package lacks, and the data that cuts them.</summary>
internal static class DownloadMessages
{
    /// <summary>A picture of one of the catalogues.</summary>
    public static void loadImage(Message message)
    {
        var r = message.reader();
        var id = r.readShort();
        if (r.hasError)
        {
            Machine.log.error("A picture came without its id");
            return;
        }

        ObjectData.receive(id, rest(r));
    }

    /// <summary>
    /// A picture with its frame data: a body part, a weapon or an effect. One that is incomplete is not kept, so that it
    /// will be asked for again.
    /// </summary>
    public static void loadImageDataCharPart(Message message)
    {
        var r = message.reader();
        var (kind, id) = (r.readByte(), r.readShort());
        try
        {
            if (r.readBytes(r.readInt()) is not { } picture)
            {
                Machine.log.error($"Picture {id} of kind {kind} was cut short");
                return;
            }

            take(kind, id, picture, r.available() > 0 ? rest(r) : [0]);
        }
        finally
        {
            // The update's dialog can't be closed: it must reach its end even when pictures are missing.
            MsgDialog.curupdate++;
        }
    }

    /// <summary>The server sends all its body parts anew.</summary>
    public static void UpdateDataAndroid(Message message)
    {
        var r = message.reader();
        GameCanvas.IndexCharPar = r.readShort();
        showProgress(r.readShort());
    }

    /// <summary>The server's pictures have changed: what this device has kept of them goes.</summary>
    public static void delete_rms(Message message)
    {
        var index = message.reader().readByte();
        if (GameCanvas.IndexRes != -1)
        {
            AppMidlet.delRMS();
            Item.HashImageItem.clear();
        }

        CRes.saveRMS(RecordNames.PictureVersion, [index]);
    }

    /// <summary>Asks for the body parts that have changed since they were downloaded.</summary>
    public static void SoSanhDataAndroid(Message message)
    {
        var r = message.reader();
        GameCanvas.IndexCharPar = r.readShort();
        var outdated = 0;
        foreach (var (kind, id, version) in r.readAll(r.readShort(), static r => (r.readByte(), r.readShort(), r.readInt())))
        {
            if (MainImageDataPartChar.getVersion(kind, id) != version)
            {
                GlobalService.gI().load_image_data_part_char(kind, id);
                outdated++;
            }
        }

        if (outdated > 0)
        {
            showProgress(outdated);
        }
    }

    private static void take(sbyte kind, short id, sbyte[] picture, sbyte[] data)
    {
        if (MainImageDataPartChar.receive(kind, id, picture, data) is not { } img)
        {
            Machine.log.error($"loadImageDataCharPart {kind} return null id={id} size={picture.Length}");
            return;
        }

        switch (kind)
        {
            case ImageEffect.KIND:
                CachedPicture.receive(ImageEffect.hashImageEff, id, img);
                break;
            case ImageEffectAuto.KIND:
                CachedPicture.receive(ImageEffectAuto.hashImageEffAuto, id, img);
                if (EffectAuto.ALL_DATA_EFF_AUTO.get(id) is { } template)
                {
                    template.data = data;
                    template.timeremove = GameCanvas.timeNow;
                    CRes.saveRMS(RecordNames.EffectData + id, data);
                }

                break;
            case GameData.KIND_SKILL:
                CachedPicture.receive(GameData.listImgIcon, id, img);
                if (DataSkillEff.ALL_DATA_EFFECT.get(id) is { } frames)
                {
                    frames.data = data;
                    frames.timeRemove = GameCanvas.timeNow;
                }

                break;
            case GameData.KIND_FASHION:
                CachedPicture.receive(GameData.listImgIcon, id, img);
                FashionEffects.getEffMatNa(id)?.loadData(data);
                break;
        }
    }

    private static void showProgress(int total)
    {
        GameCanvas.start_Update_Data();
        MsgDialog.maxupdate = total;
    }

    private static sbyte[] rest(myReader r) => r.readBytes(r.available())!;
}
