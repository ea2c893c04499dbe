/*
 * Runs a timed step over the visitors whose characters have ordered a hunt. The step first counts
 * how long a boss hunter has gone without a boss. It then ends the hunts if their time is up or
 * the character rides a brown horse, and otherwise strikes one nearby animal through FightFeature.
 * The modes live in the character's AutoModes, and a mode switched off here is told to the client
 * through AutoPlayFeature.
 */
using Vardeen.PracticeServer.DailyQuests;
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;

namespace Vardeen.PracticeServer.AutoPlay;

/// <summary>Strikes the animals around for players who have ordered it.</summary>
internal static class AutoHunt
{
    private const int Sight = 200;

    /// <summary>For so many steps there may be no boss around: whoever has died is soon back from the village.</summary>
    private const int StepsToReturn = 5;

    private const sbyte Basic = 0;
    private static readonly TimeSpan step = TimeSpan.FromSeconds(1.2);

    public static void register(GameServer server) => server.every(step, () =>
    {
        // The copy keeps the loop valid even if somebody comes or goes while it runs.
        foreach (var visitor in server.visitors.Where(static visitor => visitor.character.autoModes.isAny).ToArray())
        {
            endWithoutBoss(visitor);
            // An autoUntil of 0 ends no hunt; a positive one does as soon as it is reached. When
            // both reasons hold, the expiry is the one told.
            var refusal = visitor.player.account is { autoUntil: > 0 } account && account.autoUntil <= server.millis ? "Auto Pro đã hết hạn, đã tắt tàn sát."
                : visitor.character.mount == MountFeature.Brown ? "Cưỡi ngựa nâu thì không đánh được, đã tắt tàn sát."
                : null;
            if (refusal != null)
            {
                AutoPlayFeature.endHunts(visitor);
                visitor.notify(refusal);
            }
            else if (visitor.character is { isDead: false, duel: null, trade: null, stall: null, autoModes.huntsMonsters: true } && !visitor.isSailing && preyOf(visitor) is { } prey)
            {
                FightFeature.strikeMonsters(visitor, Basic, [(short)prey.id]);
            }
        }
    });

    private static void endWithoutBoss(Visitor visitor)
    {
        var modes = visitor.character.autoModes;
        modes.stepsWithoutBoss = modes.huntsBosses && !visitor.zone.monsters.Exists(static monster => monster.spawn.isBoss) ? modes.stepsWithoutBoss + 1 : 0;
        // Steps 1 to 5 without a boss pass; the sixth in a row, after about 7 seconds, ends the
        // hunt. A step with a boss in the zone sets the count back to 0.
        if (modes.stepsWithoutBoss > StepsToReturn)
        {
            modes.huntsBosses = false;
            AutoPlayFeature.tell(visitor);
            visitor.notify("Ở đây không có Boss, đã tắt TS Boss.");
        }
    }

    /// <summary>What the quest of the day asks for comes first.</summary>
    private static Monster? preyOf(Visitor visitor)
    {
        var (_, character, zone) = visitor;
        // True sorts above false, so a quest animal at 190 is taken before another at 10; distance
        // decides only among equals. Null when nothing suitable is within reach.
        return zone.monsters.Where(monster => !monster.isDown && monster.isAnimal && monster.distanceTo(character) <= Sight)
            .OrderByDescending(monster => monster.kind == character.dailyQuest.prey).ThenBy(monster => monster.distanceTo(character)).FirstOrDefault();
    }
}
