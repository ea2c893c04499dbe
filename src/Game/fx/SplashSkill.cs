/*
 * Holds three public values; setPlash and update leave them unchanged.
 */
namespace Vardeen.Fx;

public partial class SplashSkill
{
    public int typePlash, min;
    public bool isSung;

    public void setPlash(int typeP)
    {
    }

    public void update(MainObject obj)
    {
    }
}
