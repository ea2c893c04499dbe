/*
 * Checks that myReader gives back what myWriter wrote, and how both behave at their limits. Writer
 * and reader meet in the signed bytes of getData, and values must be read in the order and widths
 * in which they were written. A failed read is told by hasError and an empty result, not by an
 * exception.
 */
namespace Vardeen.Game.Tests.Bytes;

public sealed class ByteStreamTests
{
    [Fact]
    public void WhatIsWrittenIsReadBack()
    {
        var writer = new myWriter();
        writer.writeByte(200);
        writer.writeBoolean(true);
        writer.writeShort(65535);
        writer.writeInt(-2);
        writer.writeLong(long.MinValue + 1);
        writer.writeUTF("Hiệp sĩ 🐢\0");
        writer.write([1, -1]);

        var bytes = writer.getData()!;
        // Numbers go high byte first: 200 becomes 200 - 256 = -56, 65535 two bytes of -1, and the
        // int -2 ends in the byte -2.
        Assert.Equal([-56, 1, -1, -1, -1, -1, -1, -2], bytes[..8]);
        var reader = new myReader(bytes);
        Assert.Equal(200, reader.readUnsignedByte());
        Assert.True(reader.readBoolean());
        Assert.Equal(65535, reader.readUnsignedShort());
        Assert.Equal(-2, reader.readInt());
        Assert.Equal(long.MinValue + 1, reader.readLong());
        Assert.Equal("Hiệp sĩ 🐢\0", reader.readUTF());
        Assert.Equal([1, -1], reader.readBytes(2)!);
        Assert.Equal((0, false), (reader.available(), reader.hasError));
    }

    [Fact]
    public void TheWriterGrowsWhereverItIsFull()
    {
        var writer = new myWriter();
        // A writer that holds nothing yet gives null and no empty array.
        Assert.Null(writer.getData());
        for (var i = 0; i < 2047; i++)
        {
            writer.writeByte(i);
        }

        writer.writeLong(5);
        writer.write(new sbyte[5000]);
        writer.writeByte(7);

        var bytes = writer.getData()!;
        // 2047 + 8 + 5000 + 1 = 7056 bytes; the last byte of the long, which holds the 5, is at
        // 2047 + 7 = 2054.
        Assert.Equal((7056, 5, 7), (bytes.Length, bytes[2054], bytes[^1]));
    }

    /// <summary>Any read past the end gives nothing, sets the error and leaves nothing behind it.</summary>
    [Theory]
    [InlineData("short", new sbyte[] { 1 })]
    [InlineData("int", new sbyte[] { 1, 2, 3 })]
    [InlineData("long", new sbyte[] { 1, 2, 3, 4, 5, 6, 7 })]
    [InlineData("text", new sbyte[] { -1, -1, 65, 65 })]
    [InlineData("text", new sbyte[] { 0, 5, 65, 65, 65 })]
    [InlineData("bytes", new sbyte[] { 1 })]
    [InlineData("byte", new sbyte[] { })]
    [InlineData("byte", null)]
    public void ShortDataIsNoCrash(string kind, sbyte[]? data)
    {
        var reader = new myReader(data);
        // Results are brought to an int, a text by its length and missing bytes as 0, so one
        // comparison fits all kinds.
        object? read = kind switch
        {
            "short" => (int)reader.readShort(),
            "int" => reader.readInt(),
            "long" => (int)reader.readLong(),
            "text" => reader.readUTF().Length,
            "bytes" => reader.readBytes(int.MaxValue)?.Length ?? 0,
            _ => (int)reader.readByte(),
        };

        Assert.Equal(0, read);
        Assert.True(reader.hasError);
        // The bytes that were too few are given up too: after a failed int, the three that were
        // there can't be read.
        Assert.Equal((0, 0), (reader.available(), reader.readUnsignedByte()));
    }

    [Fact]
    public void EdgesOfReading()
    {
        Assert.False(new myReader([-1]).readBoolean());
        Assert.True(new myReader([2]).readBoolean());

        var empty = new myReader([0, 0]);
        Assert.Equal(("", false), (empty.readUTF(), empty.hasError));

        var half = new sbyte[4];
        Assert.Equal(-1, new myReader([8, 9]).read(half));
        // The call reports -1 because two of four bytes are missing, yet those it had are already
        // in the array.
        Assert.Equal([8, 9, 0, 0], half);
    }
}
