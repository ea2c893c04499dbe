namespace Vardeen.Entry;

public partial class SelectCharScreen
{
    /// <summary>The chosen character, -1 before the first choice.</summary>
    public static int IDCHAR = -1;
    public static bool reSelect, Canselect;
}
