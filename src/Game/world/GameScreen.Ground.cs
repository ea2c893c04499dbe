namespace Vardeen.World;

// Steps of walkers: what they leave on the ground, and their sound.
public partial class GameScreen
{
    private const int SoundsAtOnce = 3, StepsPerSound = 4;
    private const int SnowTiles = 3, SandTiles = 8;

    /// <summary>How a footprint is turned, by facing.</summary>
    private static readonly int[] footprintTurns = [3, 0, 6, 5];

    /// <summary>A step of a walker: type is <see cref="Point.DAU_CHAN"/> on land and <see cref="Point.DONG_NUOC"/> in water.</summary>
    public static void addEffInMap(int x, int y, int type, int Dir)
    {
        if (GameCanvas.lowGraphic)
        {
            return;
        }

        if (GameCanvas.gameTick % StepsPerSound == 0)
        {
            if (type == Point.DONG_NUOC)
            {
                addSoundEff(mSound.SOUND_EFF_PLAYERDINUOC);
            }
            else if (player.typeMount == -1)
            {
                addSoundEff(mSound.SOUND_EFF_BUOCCHAN);
            }
        }

        if (type == Point.DONG_NUOC || LoadMap.idTile is not (SnowTiles or SandTiles))
        {
            return;
        }

        var mark = new Point(x, y) { color = type, fRe = 40 };
        if ((uint)Dir < (uint)footprintTurns.Length)
        {
            mark.dis = footprintTurns[Dir];
        }

        if (type != Point.DAU_CHAN)
        {
            vecEffInMap.addElement(mark);
            return;
        }

        mark.maxframe = 1;
        mark.isSmall = true;
        mark.fRe = CRes.random(28, 42);
        mark.fSmall = CRes.random(mark.fRe / 2 - 5, mark.fRe / 2 + 5);
        vecStep.addElement(mark);
    }

    /// <summary>Plays the sound of an effect, unless several have just started.</summary>
    public static void addSoundEff(int id)
    {
        if (demNumSoundEff <= SoundsAtOnce)
        {
            mSound.playSound(id, mSound.volumeSound);
            demNumSoundEff++;
        }
    }
}
