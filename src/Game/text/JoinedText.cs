namespace Vardeen.Text;

/// <summary>Two texts put together, kept until one of them changes.</summary>
internal struct JoinedText
{
    private string? first, second, joined;

    public string get(string first, string between, string second)
    {
        if (joined == null || !ReferenceEquals(first, this.first) || !ReferenceEquals(second, this.second))
        {
            (this.first, this.second) = (first, second);
            joined = first + between + second;
        }

        return joined;
    }
}
