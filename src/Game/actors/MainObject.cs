namespace Vardeen.Actors;

public partial class MainObject : AvMain
{
    /// <summary>The depth at which the actor is painted.</summary>
    public int ySort;

    public static mVector<string> vecCapchar = new("MainObject vecCapchar");
    public static string strCapchar = "";

    public string name = "";
    public long coin, gold;
    public MainClan? myClan;

    public virtual void resetAction()
    {
    }

    public void paintShowHairPlayer(mGraphics g, int x, int y, int hairshow)
    {
    }
}
