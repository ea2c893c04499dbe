using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Clans;

/// <summary>All clans, and the players of whom one only hears.</summary>
public sealed record Society(string[] people, List<ClanHall> clans)
{
    private const int MembersOfFirst = 24, Highest = 95;

    private static readonly sbyte[] ranks = [126, 125, 125, 124, 124, 124, 123, 123, 123, 123];
    private static readonly sbyte[] hairs = [2, 4, 7, 8, 10, 12, 14, 16, 24, 26, 30, 34];

    private readonly List<Character> notables = [];

    public Character? find(string name) => notables.Find(person => person.name == name);

    public ClanHall? clanOf(Character character) => clans.Find(clan => clan.id == character.clan?.id);

    public IEnumerable<Character> all => notables;

    /// <summary>Every second of them is in the game, somewhere far away.</summary>
    public bool isAround(Character character) => notables.IndexOf(character) % 2 == 0;

    /// <summary>Gives everyone their clan: the known characters where their files say, the others from the first one on.</summary>
    public void gather(GameWorld world)
    {
        for (var i = 0; i < clans.Count; i++)
        {
            clans[i].id = i + 1;
        }

        foreach (var character in world.accounts.Values.SelectMany(account => account.characters).Concat(world.bots))
        {
            if (character.clan is { } known)
            {
                join(clans.Find(clan => clan.tag == known.name), character, known.rank);
            }
        }

        for (var i = 0; i < people.Length; i++)
        {
            var person = make(people[i], i);
            person.id = world.newId();
            person.wardrobe.begin(world.items);
            notables.Add(person);
            if (i < MembersOfFirst)
            {
                clans[0].join(person, ranks.ElementAtOrDefault(i) is > 0 and var rank ? rank : Clan.Newcomer);
            }
            else
            {
                clans[i - MembersOfFirst + 1].join(person, Clan.Leader);
            }
        }
    }

    /// <summary>Every copy of a map has its own players of the server's, whom the clan counts once.</summary>
    private static void join(ClanHall? clan, Character character, sbyte rank)
    {
        if (clan?.members.Exists(member => member.name == character.name) == true)
        {
            character.clan = new Clan(clan.icon, clan.tag, rank, clan.id);
        }
        else
        {
            clan?.join(character, rank);
        }
    }

    private static Character make(string name, int place)
    {
        var clazz = (sbyte)(place % ItemTables.Classes);
        var look = (sbyte)(1 + place % 10);
        return new Character
        {
            name = name,
            clazz = clazz,
            hair = hairs[place % hairs.Length],
            eye = (sbyte)(8 + place % 4),
            level = (short)(Highest - 2 * place),
            worn = new() { [0] = look, [1] = look, [ItemTables.weapons[clazz]] = 0 },
        };
    }
}
