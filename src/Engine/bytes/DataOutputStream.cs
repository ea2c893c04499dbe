namespace Vardeen.Bytes;

/// <summary>The writer of records.</summary>
public sealed class DataOutputStream : myWriter
{
    public sbyte[]? toByteArray() => getData();
}
