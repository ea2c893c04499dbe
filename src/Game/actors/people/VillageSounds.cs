/*
 * Gives some villagers a sound on every 150th tick while they are on screen, and holds back the
 * crowd sound unless at least 5 players stand within 120 of the villager.
 */
namespace Vardeen.Actors.People;

/// <summary>What is heard near some villagers: a smith at work, a crowd where one has gathered.</summary>
internal static class VillageSounds
{
    private const int Period = 150;
    private const int Crowd = 5, CrowdReach = 120;

    public static void update(MainObject villager)
    {
        // The tick test comes first, so the player list is walked only on a sounding tick, and
        // only for the crowd sound.
        if (GameCanvas.gameTick % Period != 0 || soundOf(villager.ID) is not { } sound || !MainObject.isInScreen(villager)
            || (sound == mSound.SOUND_EFF_DAMDONG1 && getCountPlayerINearMe(villager) < Crowd))
        {
            return;
        }

        mSound.playSound(sound, mSound.volumeSound);
    }

    private static sbyte? soundOf(int villager) => villager switch
    {
        -36 or -20 or -3 => mSound.SOUND_EFF_DAMDONG1,
        -21 or -5 => mSound.SOUND_EFF_THOREN,
        _ => null,
    };

    private static int getCountPlayerINearMe(MainObject villager)
    {
        var count = 0;
        foreach (var actor in GameScreen.Vecplayers)
        {
            // The list holds pets too, hence the type test.
            if (actor.typeObject == MainObject.CAT_PLAYER && MainObject.getDistance(villager.x, villager.y, actor.x, actor.y) <= CrowdReach)
            {
                count++;
            }
        }

        return count;
    }
}
