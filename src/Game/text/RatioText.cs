namespace Vardeen.Text;

/// <summary>A value and the most it can be, such as 850/1200; written anew when one of them changes.</summary>
internal struct RatioText
{
    private AmountText value, most;
    private JoinedText joined;

    public string get(long value, long most) => joined.get(this.value.of(value), "/", this.most.of(most));

    /// <summary>Without shortening large numbers.</summary>
    public string plain(long value, long most) => joined.get(this.value.plain(value), "/", this.most.plain(most));
}
