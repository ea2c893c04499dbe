/*
 * Turns an attribute's raw number into text by its kind, and picks the currency word that follows
 * a price.
 */
using System.Globalization;

namespace Vardeen.Items;

// Values and prices as texts.
public partial class Item
{
    /// <summary>
    /// PERCENT counts hundredths, so 150 reads "1.5%". SECONDS is cut to tenths first: 1250 / 100 =
    /// 12, which reads "1,2s".
    /// </summary>
    public const sbyte PERCENT = 1, SECONDS = 2, DOLLARS = 3, SOCKET = 4, COINS = 6, HIDDEN = 7;

    protected const sbyte Gems = 1, VirtualCoin = 2;

    /// <summary>An attribute's value, by its kind.</summary>
    public static string getPercent(int kind, long value) => kind switch
    {
        PERCENT => hundredths(value) + "%",
        SECONDS => (value / 100 / 10m).ToString("0.0", CultureInfo.InvariantCulture).Replace('.', ',') + "s",
        DOLLARS => plain(value) + "$",
        SOCKET => " ",
        COINS => $"{value} {T.coin}",
        HIDDEN => "",
        _ => plain(value),
    };

    /// <summary>
    /// Begins with a space because callers append it straight to the figure; types other than Gems
    /// and VirtualCoin are told as coins.
    /// </summary>
    public string getPriceType() => priceType switch
    {
        Gems => " " + T.gem,
        VirtualCoin => " Coin",
        _ => " " + T.coin,
    };

    /// <summary>Hundredths as a decimal number without needless zeros.</summary>
    public static string hundredths(long value) => (value / 100m).ToString("0.##", CultureInfo.InvariantCulture);

    protected static string plain(long value) => value.ToString(CultureInfo.InvariantCulture);
}
