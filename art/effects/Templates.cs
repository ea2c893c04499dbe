using System.Buffers.Binary;
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>Data that tells the game how to play a picture: which pieces it has, where each frame puts them, and in what order.</summary>
public static class Templates
{
    /// <summary>A piece of a frame, moved from the spot where the effect stands, in front of its bearer or behind.</summary>
    public readonly record struct Part(int piece, int dx, int dy, bool isBehind = false);

    /// <summary>Frames without layers, for effects that stand on the map.</summary>
    public static byte[] flat((int x, int y, int width, int height)[] pieces, Part[][] frames, int[] run)
    {
        using var file = new MemoryStream();
        begin(file, pieces, frames, hasLayers: false);
        number(file, run.Length);
        foreach (var frame in run)
        {
            number(file, frame);
        }

        number(file, 0);
        return file.ToArray();
    }

    /// <summary>Frames in two layers, for effects that people carry or wear.</summary>
    public static byte[] layered((int x, int y, int width, int height)[] pieces, Part[][] frames, int[] run)
    {
        using var file = new MemoryStream();
        begin(file, pieces, frames, hasLayers: true);
        file.WriteByte((byte)run.Length);
        foreach (var frame in run)
        {
            number(file, frame);
        }
        // No start, and no frames by heading.
        file.Write(new byte[4]);
        return file.ToArray();
    }

    /// <summary>Frames and eight lists of them, one for each thing that a pet does.</summary>
    public static byte[] animated((int x, int y, int width, int height)[] pieces, Part[][] frames, byte[][] animations)
    {
        using var file = new MemoryStream();
        begin(file, pieces, frames, hasLayers: true);
        number(file, 0);
        foreach (var animation in animations)
        {
            file.WriteByte((byte)animation.Length);
            file.Write(animation);
        }

        return file.ToArray();
    }

    private static void begin(MemoryStream file, (int x, int y, int width, int height)[] pieces, Part[][] frames, bool hasLayers)
    {
        file.WriteByte((byte)pieces.Length);
        for (var i = 0; i < pieces.Length; i++)
        {
            (var x, var y, var width, var height) = pieces[i];
            if (Math.Max(Math.Max(x, y), Math.Max(width, height)) > byte.MaxValue || pieces.Length > sbyte.MaxValue)
            {
                throw new ArgumentException($"piece {i} lies at {x}, {y} and measures {width} x {height}, more than a byte can say");
            }

            file.Write([(byte)i, (byte)x, (byte)y, (byte)width, (byte)height]);
        }

        number(file, frames.Length);
        foreach (var parts in frames)
        {
            file.WriteByte((byte)parts.Length);
            foreach (var part in parts)
            {
                number(file, part.dx);
                number(file, part.dy);
                file.WriteByte((byte)part.piece);
                if (hasLayers)
                {
                    file.Write([0, (byte)(part.isBehind ? 1 : 0)]);
                }
            }
        }
    }

    private static void number(MemoryStream file, int value)
    {
        Span<byte> bytes = stackalloc byte[2];
        BinaryPrimitives.WriteInt16BigEndian(bytes, (short)value);
        file.Write(bytes);
    }
}
