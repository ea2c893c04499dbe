/*
 * Skills are cast on a small map, and the tests check where the caster ends up, which damage
 * numbers appear and what is sent. play builds the list of targets, starts the effect through
 * GameScreen.addEffectKill and updates both effect managers until it should be over. The
 * constructor gives the player and a second actor known health, and monster adds targets with the
 * same. Damage numbers gather in GameScreen.VecNum throughout a test, so later counts include
 * earlier skills.
 */
using Vardeen.Game.Tests.World;

namespace Vardeen.Game.Tests.Fx;

/// <summary>Skills of the four older classes that move their caster, or hit many.</summary>
public sealed class ClassSkillTests : WorldTests
{
    private readonly SentRequests requests;
    private readonly MainObject other;

    public ClassSkillTests()
    {
        requests = SentRequests.watch();
        LoadMapScreen.isNextMap = true;
        setMap(20, 20);
        other = add(2, 100, 100);
        other.maxHp = 50;
        other.health.tell(50);
        player.health.tell(50);
    }

    private static void play(int type, MainObject caster, params MainObject[] struck)
    {
        var targets = new mVector<Object_Effect_Skill>();
        foreach (var actor in struck)
        {
            // A hit of 20 that leaves 30, which matches the 50 health the actors start with.
            targets.addElement(Object_Effect_Skill.hit((short)actor.ID, actor.typeObject, 20, 30));
        }

        GameScreen.addEffectKill(type, caster.ID, caster.typeObject, targets);
        // A fixed 200 rounds, so a skill that doesn't end can't hang the test; its end shows in
        // the checks that follow.
        for (var i = 0; i < 200; i++)
        {
            EffectManager.hiEffects.updateAll();
            EffectManager.lowEffects.updateAll();
        }
    }

    private static MainObject monster(int id, int x, int y = 100)
    {
        var monster = add(id, x, y, MainObject.CAT_MONSTER);
        monster.maxHp = 50;
        monster.health.tell(50);
        return monster;
    }

    [Fact]
    public void ADashEndsBehindTheTargetAndNeverInAWall()
    {
        play(EffectSkill.EFF_2KIEM_LV2, other, monster(10, 160));
        // The caster starts at 100 and the target stands at 160, so 180 or more lies behind it.
        Assert.InRange(other.x, 180, 230);
        Assert.Equal((100, false, MainObject.AC_STAND), (other.y, other.statuses.isTanHinh, other.Action));

        // The tiles from 168 on are a wall.
        setMap([.. Enumerable.Repeat(".......#############", 20)]);
        // The first dash moved the caster, so he is put back. Seven open tiles of 24 make 168, and
        // he must stop short of that though the target at 160 invites him further.
        other.x = 100;
        play(EffectSkill.EFF_2KIEM_LV2, other, monster(11, 160));
        Assert.InRange(other.x, 101, 167);

        // Even the shortest dash shows its damage.
        other.x = 160;
        play(EffectSkill.EFF_2KIEM_LV2, other, monster(12, 161));
        // One number for each of the three dashes, the last over a distance of 1 included.
        Assert.Equal(3, GameScreen.VecNum.size());
    }

    [Fact]
    public void ShadowBladesPassOverTheDeadAndBringThePlayerBack()
    {
        var dead = monster(11, 160, 120);
        dead.Action = MainObject.AC_DIE;
        player.Direction = MainObject.DIR_RIGHT;
        // The dead monster stands between two live ones in the list, so passing over it must not
        // end the round early. The player starts facing right and comes back to his place facing
        // left.
        play(EffectSkill.EFF_2KIEM_LV4, player, monster(10, 160), dead, monster(12, 160, 80));
        Assert.Equal((100, 100, MainObject.DIR_LEFT, false), (player.x, player.y, player.Direction, player.statuses.isTanHinh));
        Assert.Single(requests.sent, static message => message.command == Cmd_Message.OBJECT_MOVE);

        // Nobody else's may move the player.
        play(EffectSkill.EFF_2KIEM_LV4, other, player);
        // Still one move message in total: the skill of another actor has added none, though the
        // player was its target.
        Assert.Single(requests.sent, static message => message.command == Cmd_Message.OBJECT_MOVE);
    }

    /// <summary>The storm itself is silent; each of its flashes brings the damage of one target.</summary>
    [Fact]
    public void AStormHitsEachTargetOnce()
    {
        var monsters = new[] { monster(10, 160), monster(11, 60), monster(12, 160, 140) };
        play(EffectSkill.EFF_SUNG_RAIN_LIGHTNING, other, monsters);
        // Three targets and three numbers: a second flash on one of them would make four.
        Assert.Equal(3, GameScreen.VecNum.size());
        Assert.All(monsters, static monster => Assert.Equal(30, monster.hp));
        Assert.Equal(MainObject.DIR_UP, other.Direction);
    }

    [Theory]
    [InlineData(EffectSkill.EFF_SUNG_LASER)]
    [InlineData(EffectSkill.EFF_SUNG_BAO_DAN)]
    [InlineData(EffectSkill.EFF_2KIEM_CRI)]
    [InlineData(EffectSkill.EFF_KIEM_FIRE)]
    public void AnEffectEndsThoughItsTargetHasLeft(int type)
    {
        var target = monster(10, 160);
        GameScreen.addEffectKill(type, other.ID, other.typeObject, target.ID, target.typeObject, 20, 30);
        // The target leaves after the effect has taken it up, so the effect still holds an actor
        // that is gone from the list.
        target.isRemove = target.isStop = true;
        GameScreen.Vecplayers.removeElement(target);
        for (var i = 0; i < 30; i++)
        {
            EffectManager.hiEffects.updateAll();
            // Painting runs alongside the updates because it too may look for the missing target.
            EffectManager.hiEffects.paintAll(new mGraphics());
        }

        // Errors written to the log count as failures, even when the loop itself ran through.
        Assert.DoesNotContain(machine.log.lines, static line => line.Contains("error", StringComparison.OrdinalIgnoreCase));
        Assert.Equal(0, Enumerable.Range(0, EffectManager.hiEffects.size()).Count(i => EffectManager.hiEffects.elementAt(i)!.typeEffect == type));
    }
}
