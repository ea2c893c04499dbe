namespace Vardeen.Actors.Monsters;

/// <summary>A box that stands on the map until somebody breaks it.</summary>
public class MonsterBox(int ID, CatalogyMonster entry, int x, int y) : MainMonster(ID, entry, x, y)
{
    public override bool isItemBox() => true;

    public override void update()
    {
        base.update();
        askForInfo();
        death.setDie();
    }

    public override void paint(mGraphics g)
    {
        if (!isDie)
        {
            paintCell(g, 0, x, y, mGraphics.TRANS_NONE);
        }
    }

    /// <summary>Nothing moves it.</summary>
    public override void move_to_XY()
    {
    }

    protected override (int columns, int rows) grid() => (1, 1);
}
