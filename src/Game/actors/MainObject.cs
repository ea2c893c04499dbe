namespace Vardeen.Actors;

public partial class MainObject : AvMain
{
    public static mVector<string> vecCapchar = new("MainObject vecCapchar");
    public static string strCapchar = "";

    public string name = "";

    public virtual void resetAction()
    {
    }
}
