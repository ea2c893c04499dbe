namespace Vardeen.Fx;

/// <summary>What plays over an arena house, and the ruin that is left of it.</summary>
public class EffectMonster
{
    /// <summary>The houses by their numbers in the catalogue.</summary>
    public const int mon_Tower1 = 89, mon_Tower2 = 90, mon_Tower3 = 91, mon_Tower4 = 92;

    /// <summary>All houses fall so long after the arena has opened.</summary>
    private const long ArenaMillis = 2_700_000;

    private const int FirstPicture = 128, StepsOfFrame = 3, FastStepsOfFrame = 2, Frames = 4;

    public static readonly mVector<EffectMonster> listEffectMonster = new("EffectMonster listEffectMonster");

    /// <summary>The player's blows in the arena are strengthened.</summary>
    public static bool buffDame;

    /// <summary>By house: the frame of its overlay and where that is, and how far the ruin is moved.</summary>
    private static readonly (int w, int h, int dx, int dy, int dxDie, int dyDie)[] houses =
        [(53, 49, -3, 70, 0, -2), (44, 44, 0, 30, 0, 0), (50, 51, 0, 20, 5, 0), (40, 40, 22, 22, 5, 0)];

    private readonly MainMonster monster;
    private readonly (int w, int h, int dx, int dy, int dxDie, int dyDie) place;
    private readonly FrameImage? imgAuto, imgDie;
    private int f;

    private EffectMonster(MainMonster monster)
    {
        this.monster = monster;
        var house = monster.catalogyMonster - mon_Tower1;
        if ((uint)house >= (uint)houses.Length)
        {
            return;
        }

        place = houses[house];
        imgAuto = new FrameImage(mImage.createImage($"/eff/g{FirstPicture + house}.png"), place.w, place.h);
        imgDie = house < ItemMap.img_HouseArena_Die.Length ? ItemMap.img_HouseArena_Die[house] : null;
    }

    public bool isPaint { get; private set; } = true;

    public bool isPaintDie { get; private set; }

    /// <summary>Adds what belongs to a house. Other monsters have nothing of that kind, and a house has it once.</summary>
    public static void addEffectMonster(MainMonster mon)
    {
        if (!mon.isMonsterHouse())
        {
            return;
        }

        foreach (var overlay in listEffectMonster)
        {
            if (overlay.monster == mon)
            {
                return;
            }
        }

        listEffectMonster.removeWhere(overlay => overlay.monster.ID == mon.ID);
        listEffectMonster.addElement(new EffectMonster(mon));
    }

    public void update()
    {
        var steps = Frames * (buffDame ? FastStepsOfFrame : StepsOfFrame);
        f = (f + 1) % steps;
        if (monster.hp <= 0 || (GameScreen.timeArena > 0 && mSystem.wallMillis() - GameScreen.timeArena > ArenaMillis))
        {
            setTurnOff();
        }
        else
        {
            // Built again, or another arena has begun.
            (isPaint, isPaintDie) = (true, false);
        }
    }

    /// <summary>Shows the ruin, and then hides what played over the house.</summary>
    public void setTurnOff()
    {
        if (isPaintDie)
        {
            isPaint = false;
        }
        else
        {
            isPaintDie = true;
        }
    }

    public void paint(mGraphics g)
    {
        if (isPaint)
        {
            var frame = f / (buffDame ? FastStepsOfFrame : StepsOfFrame);
            imgAuto?.drawFrame(frame, monster.x + place.dx - place.w / 2, monster.y + place.dy - place.h - monster.hOne, mGraphics.TRANS_NONE, g);
        }
    }

    public void paintDie(mGraphics g)
    {
        if (isPaintDie && imgDie != null)
        {
            imgDie.drawFrame(0, monster.x + place.dxDie - monster.wOne / 2, monster.y + place.dyDie - imgDie.frameHeight, mGraphics.TRANS_NONE, g);
        }
    }
}
