namespace Vardeen.PracticeServer.Pictures;

/// <summary>A picture with the data that cuts it. Kinds 0 to 6 are body parts, 50 to 55 weapons.</summary>
internal sealed record Part(sbyte kind, short id, sbyte[] picture, sbyte[] data)
{
    /// <summary>What a client can compare: the length of the picture.</summary>
    public short version => (short)picture.Length;
}
