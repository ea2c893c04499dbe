/*
 * Carries the coin price given at construction, which cannot change afterwards.
 */
namespace Vardeen.Features;

public sealed partial class ClassChangeDialog(long coinPrice) : MainDialog
{
    internal readonly long coinPrice = coinPrice;
}
