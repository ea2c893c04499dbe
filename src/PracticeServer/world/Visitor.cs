using Vardeen.PracticeServer.Challenges;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Forge;
using Vardeen.PracticeServer.Rankings;
using Vardeen.PracticeServer.Stalls;
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.World;

/// <summary>A player who stands on a map and sees what happens there.</summary>
public sealed record Visitor(PlayerSession player, Character character, Zone zone)
{
    /// <summary>What the others on the map know of the character.</summary>
    public Sheet shownSheet { get; set; } = character.sheet;

    /// <summary>The lists of quests as the player knows them, by their numbers.</summary>
    public sbyte[]?[] toldQuests { get; } = new sbyte[3][];

    /// <summary>What the player was told or asked last, and by which villager.</summary>
    public Talk? talk { get; set; }
    public int talksTo { get; set; }

    /// <summary>On the ferry, whatever is said meanwhile.</summary>
    public bool isSailing { get; set; }

    /// <summary>The ferry has been paid to hurry.</summary>
    public bool isHurried { get; set; }

    /// <summary>The list that the player looks at.</summary>
    public Listing? listing { get; set; }

    /// <summary>The stall that the player has seen last, with its prices.</summary>
    public Stall? stall { get; set; }

    /// <summary>What lies on the smith's anvil.</summary>
    public Anvil anvil { get; } = new();

    /// <summary>What keeps the player from fighting on until it is answered.</summary>
    public Challenge? challenge { get; set; }

    public void send(sbyte command, Action<myWriter>? write = null) => player.send(command, write);

    /// <summary>Lets a line pass over the player's screen.</summary>
    public void notify(string text) => player.notify(text);

    /// <summary>Somebody asks the player for something.</summary>
    public void invite(sbyte command, sbyte type, string name) => send(command, w =>
    {
        w.writeByte(type);
        w.writeUTF(name);
    });

    public static void writeNotice(myWriter w, string text, bool isForAll)
    {
        w.writeUTF(text);
        w.writeBoolean(isForAll);
    }
}
