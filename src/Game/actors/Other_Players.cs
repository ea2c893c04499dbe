/*
 * Starts a character off with a step of 6 and with its own splash and skill list, on top of what
 * MainObject sets up.
 */
namespace Vardeen.Actors;

/// <summary>A character that the player doesn't control.</summary>
public partial class Other_Players : MainObject
{
    public PopupChat? nameStore;

    public Other_Players(int ID, sbyte type, string name, int x, int y) : base(ID, type, name, x, y)
    {
        vMax = 6;
        wOne = 30;
        hOne = 40;
        xsai = 1;
        ysai = 2;
        PlashNow = new SplashSkill();
        ListKillNow = new ListSkill();
    }
}
