namespace Vardeen.Entry;

public partial class SelectCharScreen : MainScreen
{
    public static bool isSelectOk;

    /// <summary>The account's characters, at most three.</summary>
    public static mVector<Other_Players> VecSelectChar = new("SelectCharScreen VecSelectChar");

    public void setPosPaint(mVector<Other_Players>? vList)
    {
    }

    public void setCaptionCmd()
    {
    }
}
