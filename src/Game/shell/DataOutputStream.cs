namespace Vardeen.Shell;

/// <summary>The writer of records.</summary>
public sealed class DataOutputStream : myWriter
{
    public sbyte[]? toByteArray() => getData();
}
