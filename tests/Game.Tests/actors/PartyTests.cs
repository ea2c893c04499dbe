/*
 * Checks how a party finds its members by name among the characters in the world, marks them
 * through isParty and takes the marks back.
 */
namespace Vardeen.Game.Tests.Actors;

public sealed class PartyTests : WorldTests
{
    private readonly MainParty party = new("tấm", 12, 1, 0);

    [Fact]
    public void MembersAreMarkedOnceEachAndUnmarkedWhenTheyLeave()
    {
        party.addObjParty("bụt", 90, 1, 0);
        MainObject first = come(2, "bụt"), twin = come(3, "bụt"), stranger = come(4, "cám");
        party.setIsParty();
        // The twin bears the same name, yet only the first match is marked.
        Assert.Equal((true, false, false), (first.isParty, twin.isParty, stranger.isParty));

        party.removeObj("bụt");
        Assert.False(party.update());
        party.setObjParty(first);
        Assert.True(first.isParty);
        party.setIsParty();
        // The mark set by hand is taken back because "bụt" has left the list; the one entry
        // remaining is the leader's.
        Assert.Equal((false, 1), (first.isParty, party.vecPartys.size()));

        static MainObject come(int id, string name)
        {
            var actor = add(id, 50 * id, 100);
            actor.name = name;
            return actor;
        }
    }

    [Fact]
    public void AMembersHealthIsNeverOverItsMost()
    {
        party.setPos("ai đó", 1, 1, 1, 1);
        party.setPos("tấm", 70, 80, 500, 300);
        var leader = party.vecPartys.elementAt(0)!;
        // The health of 500 is cut to the maximum of 300.
        Assert.Equal((70, 80, 300L, 300L), (leader.x, leader.y, leader.hp, leader.maxhp));
    }

    [Fact]
    public void APartyThatBreaksUpIsNoMore()
    {
        Player.party = party;
        party.isClear = true;
        player.update();
        Assert.Null(Player.party);
    }
}
