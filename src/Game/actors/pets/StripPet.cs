namespace Vardeen.Actors.Pets;

/// <summary>A pet painted from strips of cells, one for each action and facing.</summary>
public abstract class StripPet : Pet
{
    private readonly sbyte[][][] strips;

    private protected StripPet(in Birth birth, int limitMove, sbyte[][][] strips) : base(birth, limitMove) => this.strips = strips;

    private bool isWeaving => state == FOLLOW && Direction is DIR_DOWN or DIR_UP;

    public override void paint(mGraphics g)
    {
        var effects = ownEffects;
        effects?.paintDataEff_Top(g, x, y);
        effects?.paintBuffFirst(g);
        if (isWeaving)
        {
            Direction = PrevDir;
        }

        if (picture() is { } sheet)
        {
            paintBody(g, sheet);
        }

        effects?.paintBuffLast(g);
        effects?.paintDataEff_Bot(g, x, y);
    }

    protected abstract void paintBody(mGraphics g, mImage sheet);

    /// <summary>Paints a cell with its feet at a point. Cells are numbered down the columns.</summary>
    protected void paintCell(mGraphics g, mImage sheet, int cell, int x, int y) =>
        g.drawRegion(sheet, Math.Min(cell / 3, 1) * wOne, cell % 3 * hOne, wOne, hOne, mirror(), x, y, Feet, mGraphics.isFalse);

    /// <summary>The cell of the step, by what it does and where it looks.</summary>
    protected int cellOf()
    {
        var strip = strips[Action < strips.Length ? Action : AC_STAND][facingBlock()];
        return strip[f < strip.Length ? f : 0];
    }

    /// <summary>The next step of a strip; a blow ends with its own.</summary>
    protected override void animate()
    {
        if (++f < strips[Action < strips.Length ? Action : AC_STAND][facingBlock()].Length)
        {
            return;
        }

        f = 0;
        if (Action is AC_FIRE or AC_HIT)
        {
            stopAndStand();
        }
    }
}
