namespace Vardeen.PracticeServer.Characters;

/// <summary>The points of a character: what its levels have brought, and what they were spent on.</summary>
public sealed class Points
{
    public const int Abilities = 4, Skills = 23;

    private const int First = 5, FirstForSkills = 2, EachLevel = 5;

    private short? firstLevel;
    private int risen;

    public int[] abilities { get; } = new int[Abilities];
    public int[] skills { get; } = new int[Skills];

    public int free => First + EachLevel * risen - abilities.Sum();
    public int freeForSkills => FirstForSkills + risen - skills.Sum();

    /// <summary>Whatever was spent can be spent again.</summary>
    public void forget()
    {
        Array.Clear(abilities);
        Array.Clear(skills);
    }

    /// <summary>Every level since the first one known brings more.</summary>
    public void grow(short level) => risen = level - (firstLevel ??= level);
}
