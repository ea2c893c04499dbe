namespace Vardeen.Features.ClassChange;

/// <summary>Sells a change of class. Not drawn yet: it closes with its first step.</summary>
public sealed class ClassChangeDialog(long coinPrice) : MainDialog
{
    internal readonly long coinPrice = coinPrice;
}
