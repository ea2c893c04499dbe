/*
 * Holds a clan's identity, funds and potion store, and keeps its member list in step with the clan
 * badge each member carries. Society numbers the clans first and fills them afterwards: the badge
 * copies the id, so it has to be set before anybody joins.
 */
using System.Text.Json.Serialization;

namespace Vardeen.PracticeServer.Clans;

/// <summary>A clan: who belongs to it, and what they own together.</summary>
public sealed class ClanHall
{
    public const int MostMembers = 60;

    public int id { get; set; }
    public required short icon { get; init; }
    public required string tag { get; init; }
    public required string name { get; init; }
    public string slogan { get; set; } = "";
    public string rules { get; set; } = "";
    public short level { get; init; } = 1;
    public short progress { get; init; }
    public long gold { get; set; } = 5000;
    public int gems { get; set; }
    public Achievement[] achievements { get; init; } = [];

    /// <summary>Potions for the members, by number.</summary>
    public Dictionary<short, short> store { get; init; } = [];

    [JsonIgnore]
    public List<Character> members { get; } = [];

    /// <summary>What each member has given.</summary>
    [JsonIgnore]
    public Dictionary<Character, (long gold, int gems)> gifts { get; } = [];

    /// <summary>
    /// Sorted anew at each enumeration. Reading the rank relies on every listed member having a
    /// badge, which join sets before it adds the character.
    /// </summary>
    public IEnumerable<Character> byRank => members.OrderByDescending(member => member.clan!.rank).ThenByDescending(member => member.level);

    public sealed record Achievement(sbyte id, sbyte count, string name);

    public void join(Character character, sbyte rank)
    {
        character.clan = new Clan(icon, tag, rank, id);
        members.Add(character);
    }

    /// <summary>
    /// Badge and list entry go together; clearing just the badge would break byRank.
    /// </summary>
    public void leave(Character character)
    {
        character.clan = null;
        members.Remove(character);
    }
}
