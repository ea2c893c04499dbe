using Vardeen.PracticeServer.People;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Fights with the server's own players: they are where the game shows them, and strike from there.</summary>
[Collection("game")]
public sealed class RivalTests : LivedTests
{
    private const short Fields = 8, Ring = 36;

    /// <summary>The farthest that a skill reaches, and a step to the side.</summary>
    private const int Reach = 80;

    [Fact]
    public void ARivalFollowsAndFightsOn()
    {
        var rival = meet();
        GlobalService.gI().Thach_Dau(1, rival.name);
        play(() => GameCanvas.loadmap.idMap == Ring && GameCanvas.currentScreen == GameCanvas.game && server.visitors.Any());
        live(8);
        fight(zone.bots.Single(), isHitBack: false);
    }

    [Fact]
    public void WhoeverIsHitRunsUpAndGoesHomeOnceLetAlone()
    {
        var other = meet();
        GlobalService.gI().set_Pk(0);
        fight(other, isHitBack: true);
        server.inTurn(character.life.revive);
        live(20);
        Assert.Null(other.enemy);
        Assert.Equal((other.walk.x, other.walk.y), (other.x, other.y));
        Assert.InRange(distance(other), 0, 10);
    }

    /// <summary>Enters the world beside somebody who stays where they are.</summary>
    private Bot meet()
    {
        character.map = Fields;
        var other = BotFeature.make(server.world, zone, zone.map.bots[0] with { walk = [[30, 20]] });
        zone.bots.Clear();
        zone.monsters.Clear();
        zone.bots.Add(other);
        (character.x, character.y) = ((short)(other.x + 48), other.y);
        enterWorld(Account, 1);
        live(2);
        return other;
    }

    /// <summary>Leads somebody away a good way, and counts the wounds there.</summary>
    private void fight(Bot other, bool isHitBack)
    {
        var (start, wounds) = (other.x, 0);
        for (var second = 0; second < 30; second++)
        {
            if (isHitBack)
            {
                var targets = new mVector<Object_Effect_Skill>("Targets");
                targets.addElement(new Object_Effect_Skill((short)other.id, MainObject.CAT_PLAYER));
                GlobalService.gI().fire_Pk(targets, 0);
            }

            if (second < 10)
            {
                walk(50, 0);
            }

            server.inTurn(() =>
            {
                character.life.revive();
                other.life.revive();
            });
            live(1);
            var isWounded = character.life.health < character.life.most;
            Assert.True(!isWounded || Math.Abs(other.x - character.x) <= Reach, $"Wounded from {Math.Abs(other.x - character.x)}");
            wounds += second >= 10 && isWounded ? 1 : 0;
        }

        Assert.InRange(wounds, 4, 20);
        Assert.True(Math.Abs(other.x - start) > 350);
        Assert.InRange(distance(other), 0, 60);
    }

    /// <summary>How far the game shows somebody from where the server has them.</summary>
    private static int distance(Bot other) =>
        MainObject.get_Object(other.id, MainObject.CAT_PLAYER) is { } seen ? MainObject.getDistance(seen.x, seen.y, other.x, other.y) : int.MaxValue;
}
