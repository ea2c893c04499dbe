namespace Vardeen.Pictures;

/// <summary>A downloaded picture that waits to be written.</summary>
public sealed record idSaveImage(short id, sbyte[] mbytImage);

/// <summary>Writes downloads to the device, a few each step, so that a burst of them doesn't stall the game.</summary>
public static class SaveImageRMS
{
    private const int RecordsAStep = 3;

    public static readonly mVector<idSaveImage> vecSaveImage = new();
    public static readonly mVector<MainImageDataPartChar> vecSaveCharPart = new();

    public static void run()
    {
        var parts = Math.Min(vecSaveCharPart.size(), RecordsAStep);
        for (var i = 0; i < parts; i++)
        {
            var part = vecSaveCharPart.elementAt(0)!;
            vecSaveCharPart.removeElementAt(0);
            CRes.saveRMS(MainImageDataPartChar.recordName(part.type, part.id), part.getSaveData());
        }

        if (parts > 0)
        {
            var index = new DataOutputStream();
            index.writeShort(GameCanvas.IndexCharPar);
            CRes.saveRMS(RecordNames.PartVersion, index.toByteArray()!);
        }

        var pictures = Math.Min(vecSaveImage.size(), RecordsAStep);
        for (var i = 0; i < pictures; i++)
        {
            var picture = vecSaveImage.elementAt(0)!;
            vecSaveImage.removeElementAt(0);
            CRes.saveRMS(RecordNames.Picture + picture.id, picture.mbytImage);
        }
    }

    /// <summary>The newest download of a part that isn't written yet.</summary>
    public static MainImageDataPartChar? findPart(sbyte type, short id)
    {
        for (var i = vecSaveCharPart.size() - 1; i >= 0; i--)
        {
            if (vecSaveCharPart.elementAt(i) is { } part && part.type == type && part.id == id)
            {
                return part;
            }
        }

        return null;
    }

    public static void initStatics()
    {
        vecSaveImage.removeAllElements();
        vecSaveCharPart.removeAllElements();
    }
}
