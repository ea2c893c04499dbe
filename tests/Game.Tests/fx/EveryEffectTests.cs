/*
 * Drives the effect kinds by number through the entry points of GameScreen and SkillStart, then
 * runs the two layers of EffectManager until both are empty. The skill loop casts between two
 * actors in both directions, then puts statuses on an actor and on nobody; cannon shots and bursts
 * follow. playOut advances the clock, updates and paints, and fails with the name of the kind if
 * something stays behind or an error is logged. Because the layers are shared, a kind must be
 * played out before the next one starts.
 */
using Vardeen.Game.Tests.World;

namespace Vardeen.Game.Tests.Fx;

/// <summary>Plays each kind of effect to its end, with its pictures and without any.</summary>
public sealed class EveryEffectTests : WorldTests
{
    /// <summary>
    /// LongestSteps times StepMillis gives an effect 400 * 33 = 13,200 ms of game time to end.
    /// </summary>
    private const int LastSkill = 126, LastBurst = 58, LongestSteps = 400, StepMillis = 33;

    private readonly mGraphics g = new();

    public EveryEffectTests()
    {
        LoadMapScreen.isNextMap = true;
        setMap(20, 20);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryKindEndsWithoutAnError(bool hasPictures)
    {
        if (hasPictures)
        {
            Package.install(machine);
        }

        for (var type = 0; type <= LastSkill; type++)
        {
            // The offsets keep the ids apart: with types up to 126 they run 1000 to 1126, 2000 to
            // 2126 and 3000 to 3126.
            var monster = add(1000 + type, 160, 100, MainObject.CAT_MONSTER);
            var other = add(2000 + type, 100, 140);
            other.maxHp = 50;
            monster.health.tell(50);
            other.health.tell(50);
            GameScreen.addEffectKill(type, other.ID, other.typeObject, monster.ID, monster.typeObject, 5, 40);
            GameScreen.addEffectKill(type, monster.ID, monster.typeObject, other.ID, other.typeObject, 5, 40);
            playOut($"skill {type}");

            var bearer = add(3000 + type, 100, 140);
            bearer.health.tell(50);
            GameScreen.addEffectKill(type, bearer.x, bearer.y, 1, (short)bearer.ID, bearer.typeObject);
            playOut($"status {type}", bearer);
            GameScreen.addEffectKill(type, 100, 140, 1, -1, 0);
            playOut($"status {type} of nobody");
        }

        foreach (var x in new[] { 100, 400 })
        {
            SkillStart.fire(add(4000 + x, x, 100, MainObject.CAT_MONSTER));
            playOut($"cannon at {x}");
        }

        for (var type = 0; type <= LastBurst; type++)
        {
            GameScreen.addEffectEndKill(type, 120, 120);
            playOut($"burst {type}");
        }
    }

    private void playOut(string what, MainObject? bearer = null)
    {
        for (var i = 0; i < LongestSteps && EffectManager.hiEffects.size() + EffectManager.lowEffects.size() > 0; i++)
        {
            machine.clock.utcMillis += StepMillis;
            GameCanvas.timeNow = machine.clock.utcMillis;
            // A mark can last as long as the status of its bearer, so the statuses must run out
            // here too, or the mark would outlive the loop.
            bearer?.statuses.update();
            EffectManager.lowEffects.updateAll();
            EffectManager.hiEffects.updateAll();
            EffectManager.lowEffects.paintAll(g);
            EffectManager.hiEffects.paintAll(g);
        }

        Assert.True(EffectManager.hiEffects.size() + EffectManager.lowEffects.size() == 0, what + " never ends.");
        // The log gathers over the whole run and is searched after each kind, so the first kind to
        // write an error is the one named.
        Assert.True(machine.log.lines.TrueForAll(static line => !line.Contains("error", StringComparison.OrdinalIgnoreCase)), what + ": " + string.Join('\n', machine.log.lines));
    }
}
