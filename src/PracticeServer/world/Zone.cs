using Vardeen.PracticeServer.Drops;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;

namespace Vardeen.PracticeServer.World;

/// <summary>One copy of a map with all who are in it. Features fill it when they register.</summary>
public sealed class Zone(GameMap map, Terrain terrain, sbyte number)
{
    public GameMap map { get; } = map;
    public Terrain terrain { get; } = terrain;
    public sbyte number { get; } = number;

    public List<Visitor> visitors { get; } = [];
    public List<Bot> bots { get; } = [];
    public List<Monster> monsters { get; } = [];
    public List<Drop> drops { get; } = [];

    /// <summary>What falls from the sky, and how much of it: a number of things, or below zero how dense.</summary>
    public (sbyte type, short count)? weather { get; set; }

    public IEnumerable<Character> people => visitors.Select(visitor => visitor.character).Concat(bots);

    /// <summary>The monster nearest to somebody, of those that stand and are meant.</summary>
    public Monster? nearestTo(Character character, Func<Monster, bool> isMeant) =>
        monsters.Where(monster => !monster.isDown && isMeant(monster)).MinBy(monster => monster.distanceTo(character));

    /// <summary>Tells every player here of something, but for the one that it is about.</summary>
    public void tell(sbyte command, Action<myWriter> write, Character? but = null)
    {
        foreach (var visitor in visitors.Where(visitor => visitor.character != but))
        {
            visitor.send(command, write);
        }
    }
}
