using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>Where the hands are, in pixels from the feet; an arm may lie over beard and chin.</summary>
public readonly record struct Hands(double leftX, double leftY, double rightX, double rightY, bool isRightInFront = false);

/// <summary>Eyes that someone is born with, or has grown.</summary>
public enum Eyes
{
    Boy,
    Girl,
    Laughing,
    Closed,
}

/// <summary>
/// Someone who stands in a village and goes about a trade, on the skeleton of all people. They face the viewer; left and
/// right are those of the picture. Their work goes round in a few steps.
/// </summary>
public abstract class Villager
{
    public const int STEPS = 8;

    public abstract string name { get; }
    public abstract string trade { get; }
    public abstract Outfit outfit { get; }

    public virtual Ramp skin => Dyes.skin;
    public virtual Eyes eyes => Eyes.Boy;

    /// <summary>Colour of the brows, which show where no fringe hides them.</summary>
    public virtual Ramp? brows => null;

    public virtual Hands hands(int step) => new(-17, -21, 17, -20);

    /// <summary>Hands for the portrait, which shows little below the chest.</summary>
    public virtual Hands posed => hands(0);

    /// <summary>What shows behind the body.</summary>
    public virtual void carry(Canvas canvas, int step)
    {
    }

    public virtual void hair(Canvas canvas)
    {
    }

    /// <summary>Beard and hat, over the face.</summary>
    public virtual void wear(Canvas canvas)
    {
    }

    /// <summary>What the hands hold, over everything.</summary>
    public virtual void hold(Canvas canvas, Hands hands, int step)
    {
    }

    /// <summary>The same two in the portrait, which has less room at its sides.</summary>
    public virtual void carryPosed(Canvas canvas) => carry(canvas, 0);

    public virtual void holdPosed(Canvas canvas, Hands hands) => hold(canvas, hands, 0);

    /// <summary>What stands on the ground beside them; the portrait leaves it out.</summary>
    public virtual void work(Canvas canvas, int step)
    {
    }

    /// <summary>Middle and half width of the shadow of what stands there.</summary>
    public virtual (double x, double half) shade => default;

    /// <summary>A fist closed round whatever has been drawn there.</summary>
    protected void grip(Canvas canvas, double x, double y) =>
        canvas.layer(front => front.body(Shape.ellipse(x, y, 4.2, 3.8), outfit.glove, 3, 0.4), Dyes.OUTLINE);

    protected static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Dyes.OUTLINE);
}
