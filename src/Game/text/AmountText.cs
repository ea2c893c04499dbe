using System.Globalization;

namespace Vardeen.Text;

/// <summary>An amount as text, formatted again only when the amount changes.</summary>
public struct AmountText
{
    private long amount;
    private string? text;

    /// <summary>Shortened from ten thousand on.</summary>
    public string of(long value) => get(value, mSystem.formatNumber);

    /// <summary>Digits alone, for small cells.</summary>
    public string plain(long value) => get(value, static number => number.ToString(CultureInfo.InvariantCulture));

    private string get(long value, Func<long, string> format)
    {
        if (text == null || value != amount)
        {
            amount = value;
            text = format(value);
        }

        return text;
    }
}
