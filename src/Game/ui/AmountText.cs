namespace Vardeen.Ui;

/// <summary>An amount as text, formatted again only when the amount changes.</summary>
public struct AmountText
{
    private long amount;
    private string? text;

    public string of(long value)
    {
        if (text == null || value != amount)
        {
            amount = value;
            text = mSystem.formatNumber(value);
        }

        return text;
    }
}
