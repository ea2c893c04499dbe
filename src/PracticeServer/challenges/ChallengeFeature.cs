/*
 * Puts a monster before a visitor together with a number taken from the name of a picture file,
 * and removes it once that number has been typed. The challenge hangs on the visitor: the
 * registered word creates it, type adds digits to it, and end clears it after a right answer, a
 * new challenge or a departure. A visitor therefore has at most one at a time.
 */
using System.Globalization;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.Pictures;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Challenges;

/// <summary>Asks players to prove that they play themselves.</summary>
internal static class ChallengeFeature
{
    /// <summary>The number by which clients ask for the picture of their challenge.</summary>
    public const short Picture = 9999;

    private const short Bee = 6;
    private const int Right = 1, Digits = 4;

    /// <summary>
    /// Read once, when the class is first used. A file whose bare name is no integer makes that
    /// fail.
    /// </summary>
    private static readonly int[] numbers =
    [
        .. Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "pictures", "data", "challenges"), "*.png")
            .Select(file => int.Parse(Path.GetFileNameWithoutExtension(file), CultureInfo.InvariantCulture)),
    ];

    public static void register(GameServer server)
    {
        server.onWord("thu", (visitor, _) =>
        {
            // Without this, the monster of an unfinished challenge would stay in the zone with no
            // challenge leading to it.
            end(visitor, isRight: false);
            visitor.challenge = new Challenge(MonsterFeature.come(visitor, Bee, isChallenge: true), numbers[Random.Shared.Next(numbers.Length)]);
        });
        server.onMap(MONSTER_CAPCHAR, (visitor, r) => type(visitor, r.readByte()));
        server.left += visitor => end(visitor, isRight: false);
    }

    /// <summary>
    /// Null too while the player stands on no map.
    /// </summary>
    public static sbyte[]? pictureFor(PlayerSession player) =>
        player.visitor?.challenge is { } challenge ? ServedPictures.find("challenges", challenge.number, player.zoom) : null;

    private static void type(Visitor visitor, int digit)
    {
        if (visitor.challenge is not { } challenge)
        {
            return;
        }

        // Digits are never cleared; only the end is compared. For 1234, typing 9123 brings the
        // notice after the fourth digit, and a further 4 then succeeds.
        challenge.typed += digit;
        if (challenge.typed.EndsWith(challenge.number.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal))
        {
            end(visitor, isRight: true);
        }
        else if (challenge.typed.Length % Digits == 0)
        {
            visitor.notify("Chưa đúng, hãy nhập lại các số trên hình.");
        }
    }

    /// <summary>
    /// Does nothing without a challenge, so leaving after a right answer sends no second removal.
    /// </summary>
    private static void end(Visitor visitor, bool isRight)
    {
        if (visitor.challenge is { monster: var monster })
        {
            visitor.challenge = null;
            visitor.zone.monsters.Remove(monster);
            visitor.send(REMOVE_ACTOR, w =>
            {
                w.writeByte(ActorKind.Monster);
                w.writeShort(monster.id);
                w.writeByte(isRight ? Right : 0);
            });
        }
    }
}
