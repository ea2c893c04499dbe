namespace Vardeen.Fx.Animations;

/// <summary>What an effect that plays by itself looks like. All effects of one id share it.</summary>
public sealed class MainEffectAuto
{
    public static readonly mHashTable<int, MainEffectAuto> hashTemEffAuto = new();

    /// <summary>Pieces of the picture by their id.</summary>
    public readonly mHashTable<int, MainPartImage> hashImage = new();
    public readonly MainFrameEff[] mFrame = [];

    /// <summary>The frame of each step of a pass.</summary>
    public readonly short[] mRunFrame = [];

    /// <summary>Without data of the server it is read from the package.</summary>
    public MainEffectAuto(int id, sbyte[]? datasv)
    {
        if ((datasv != null ? new DataInputStream(datasv) : mImage.openFile("/eff_" + id)) is not { } data)
        {
            return;
        }

        foreach (var piece in data.readAll(data.readUnsignedByte(), readPiece))
        {
            hashImage.put(piece.ID, piece);
        }

        mFrame = data.readAll(data.readShort(), static data => new MainFrameEff(data.readAll(data.readByte(), readPart)));
        mRunFrame = data.readAll(data.readShort(), static data => data.readShort());
    }

    public bool isUsable => mFrame.Length > 0 && mRunFrame.Length > 0 && Array.TrueForAll(mRunFrame, frame => (uint)frame < (uint)mFrame.Length);

    /// <summary>Null when there is nothing to show in the data, or in the package without any.</summary>
    public static MainEffectAuto? loadTemEff(int id, sbyte[]? datasv)
    {
        if (hashTemEffAuto.get(id) is { } known)
        {
            return known;
        }

        var read = new MainEffectAuto(id, datasv);
        if (!read.isUsable)
        {
            return null;
        }

        hashTemEffAuto.put(id, read);
        return read;
    }

    private static MainPartImage readPiece(myReader data) => new((short)data.readUnsignedByte(), (short)data.readUnsignedByte(),
        (short)data.readUnsignedByte(), (short)data.readUnsignedByte(), (short)data.readUnsignedByte());

    private static Part readPart(myReader data) => new() { x = data.readShort(), y = data.readShort(), idPartImage = data.readByte() };
}

/// <summary>A frame of an effect that plays by itself.</summary>
public sealed record MainFrameEff(Part[] mpart);
