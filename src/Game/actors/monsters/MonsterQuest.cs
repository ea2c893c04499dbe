/*
 * Gives quest monsters a death and return of their own, in a private setDie that runs before the
 * base update. It makes the monster fall at zero health, lets it burst at random while dead, and
 * revives it when timeReveice seconds are over. The return then sets isReveiceQuest and hRe, which
 * update increases and paint uses to draw two growing halves instead of the whole bobbing cell.
 */
namespace Vardeen.Actors.Monsters;

/// <summary>A monster of somebody's quest. It bobs on its spot, bursts when it dies, and opens up again like a fan.</summary>
public class MonsterQuest(int ID, CatalogyMonster entry, int x, int y) : MainMonster(ID, entry, x, y)
{
    private const int StepsACell = 3, FirstHeight = 10;
    private const int Shake = 103;

    /// <summary>
    /// Each entry lasts 3 steps, so the 14 cells take 42 steps and the 8 offsets 24; the two cycles
    /// run independently.
    /// </summary>
    private static readonly sbyte[] mFrameImg = [0, 1, 2, 3, 4, 5, 5, 5, 5, 4, 3, 2, 1, 0], bobbing = [0, 0, -1, -1, 0, 0, 1, 1];

    private int fpos;

    /// <summary>It is coming back, and half the height that is seen.</summary>
    private bool isReveiceQuest;
    private int hRe;

    public override bool isQuestMonster() => true;

    public override void update()
    {
        setDie();
        if (Action != AC_DIE)
        {
            // The height grows only while it is coming back, as the first test cuts off the
            // second. With hOne 41 the limit is 20, so hRe goes from 10 through 12, 14, 16 and 18
            // to 20 in five steps.
            if (isReveiceQuest && (hRe += 2) >= (hOne - 1) / 2)
            {
                isReveiceQuest = false;
            }

            f = (f + 1) % (mFrameImg.Length * StepsACell);
            fpos = (fpos + 1) % (bobbing.Length * StepsACell);
        }

        base.update();
    }

    public override void paint(mGraphics g)
    {
        if (isDie || picture() is not { } sheet)
        {
            return;
        }

        int cell = mFrameImg[f / StepsACell], rows = grid().rows;
        if (!isReveiceQuest)
        {
            paintCell(g, cell, x, y + bobbing[fpos / StepsACell], mGraphics.TRANS_NONE);
            if (Action != AC_DIE)
            {
                paintName(g, 0);
            }

            return;
        }

        // Cells are counted down the columns: with 3 rows, cell 4 lies in column 1, row 1. The
        // first strip is cut from the top of the cell and the second from its bottom, so both
        // outer edges are there from the start and the middle fills in as hRe grows.
        int left = cell / rows * wOne, top = cell % rows * hOne, middle = y - hOne / 2;
        g.drawRegion(sheet, left, top, wOne, hRe, mGraphics.TRANS_NONE, x, middle, Feet, mGraphics.isFalse);
        g.drawRegion(sheet, left, top + hOne - hRe, wOne, hRe, mGraphics.TRANS_NONE, x, middle + hRe, Feet, mGraphics.isFalse);
    }

    protected override (int x, int y) placeToReturn() => (xAnchor, yAnchor);

    private void setDie()
    {
        if (Action != AC_DIE)
        {
            if (hp <= 0)
            {
                death.fall();
                resetXY();
            }

            return;
        }

        if (CRes.random(3) == 0)
        {
            burst();
        }

        // Unlike MonsterDeath, this checks at each step and returns as soon as the full number of
        // seconds is reached; a negative timeReveice keeps it dead.
        if (timeReveice >= 0 && death.secondsSince() >= timeReveice)
        {
            Reveive();
            isReveiceQuest = true;
            hRe = FirstHeight;
            GameScreen.addEffectKill(EffectSkill.EFF_PHO_BANG, x, y - 20, 200, 0, 0);
            GameScreen.addEffectEndKill(EffectEnd.END_HUT_HP_MON_PHO_BANG, x, y - hOne / 2);
        }
    }

    private void burst()
    {
        if (CRes.random(2) == 0)
        {
            LoadMap.timeVibrateScreen = Shake;
        }

        Flames.burst(x, y - hOne / 2, 20, CRes.random(1, 3));
    }
}
