namespace Vardeen.Entry;

/// <summary>The new player's tutorial: where it stands, and what the rest of the game tells it.</summary>
public partial class MainHelp
{
    public int Step = -1, Next = -5, timeReset;

    public Point? p;

    public bool setStep_Next(int s, int n) => Step == s && Next == n;

    public void NextStep()
    {
        Step++;
        Next = 0;
    }

    public void setNext()
    {
    }

    public void updateHelp()
    {
    }

    /// <summary>What the tutorial paints under the world's people, and what it paints over everything.</summary>
    public void paintHelpFrist(mGraphics g)
    {
    }

    public void paintHelpLast(mGraphics g)
    {
    }

    public void itemTabHelp(mGraphics g, Item? item, int id)
    {
    }

    public void SaveStep() => SaveStep(Step, Next);

    public void SaveStep(int step, int next) => CRes.saveRMSName(MainRMS.HELP, [(sbyte)step, (sbyte)next]);

    public void LoadStep(sbyte[]? bData)
    {
    }

    public void loadBeginGame(sbyte[]? bData)
    {
    }
}
