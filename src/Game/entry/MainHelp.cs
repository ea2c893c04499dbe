namespace Vardeen.Entry;

public partial class MainHelp
{
    public int Step = -1, Next, timeReset;

    public bool setStep_Next(int s, int n) => Step == s && Next == n;

    public void NextStep()
    {
        Step++;
        Next = 0;
    }

    public void setNext()
    {
    }

    public void itemTabHelp(mGraphics g, MainTabNew item, int id)
    {
    }
}
