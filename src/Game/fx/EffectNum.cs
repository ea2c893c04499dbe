/*
 * Shows a text at a point and moves it until its time is up. The type given to the constructor
 * settles whether the text is under gravity, how fast it starts, how many steps it lives and which
 * font paints it. Each update counts a step, changes the speed if gravity applies and lets the
 * base class move the text; paint then draws it where it has got to.
 */
namespace Vardeen.Fx;

/// <summary>A number or a word that floats up from an actor; that of a hit jumps and falls back.</summary>
public sealed class EffectNum : MainEffect
{
    // Colours. A negative one stands for the colour of an item's name.
    public const sbyte COLOR_NORMAL = 0, COLOR_XP = 1, COLOR_FIRE = 2, COLOR_PLUS_HP = 3, COLOR_PLUS_MP = 4, COLOR_PUT_ITEM = 5;
    public const sbyte COLOR_FIRE_PERSON = 6, COLOR_EFF_CRI = 7, COLOR_OPTION = 8, COLOR_EFF_MON_FIRE = 9, COLOR_DAME_LIGHT = 10, COLOR_DAME_DRAK = 11;

    private readonly string strContent;
    private readonly bool isGravity;
    private readonly int life;

    public EffectNum(string strContent, int x, int y, int typeColor)
    {
        this.strContent = strContent;
        typeEffect = typeColor;
        this.x = x;
        this.y = y + CRes.random_Am_0(5);
        isGravity = typeColor is COLOR_FIRE or COLOR_FIRE_PERSON or COLOR_EFF_CRI or COLOR_EFF_MON_FIRE;
        (vy, life) = isGravity ? (-CRes.random(11, 14), CRes.random(20, 25)) : (-CRes.random(2, 4), CRes.random(24, 32));
    }

    public override void update()
    {
        f++;
        if (isGravity)
        {
            // Added before the move, so a start of -12 moves by -11 first, is highest after 11
            // steps and is back at its starting height after 23.
            vy++;
        }

        base.update();
        isStop = f >= life;
    }

    public override void paint(mGraphics g)
    {
        if (shadowedColor() is var color and >= 0)
        {
            AvMain.Font3dColor(g, strContent, x, y, mFont.CENTER, color);
        }
        else
        {
            plainFont().drawString(g, strContent, x, y, mFont.CENTER, mGraphics.isFalse);
        }
    }

    /// <summary>The colour of what stands on a shadow; -1 for plain text.</summary>
    private int shadowedColor() => typeEffect switch
    {
        COLOR_FIRE => MainTabNew.COLOR_WHITE,
        COLOR_XP or COLOR_PLUS_HP => MainTabNew.COLOR_GREEN,
        COLOR_PLUS_MP => MainTabNew.COLOR_BLUE,
        COLOR_FIRE_PERSON => MainTabNew.COLOR_ORANGE,
        COLOR_EFF_CRI => MainTabNew.COLOR_YELLOW,
        COLOR_EFF_MON_FIRE => MainTabNew.COLOR_RED,
        COLOR_OPTION => MainTabNew.COLOR_WHITE,
        _ => -1,
    };

    /// <summary>
    /// Asked only when shadowedColor gives -1. A negative type loses its sign, so -3 asks for name
    /// colour 3, and COLOR_NORMAL falls to the last arm.
    /// </summary>
    private mFont plainFont() => typeEffect switch
    {
        < 0 => MainTabNew.setTextColorName(-typeEffect),
        COLOR_PUT_ITEM => mFont.tahoma_7_white,
        COLOR_DAME_LIGHT => mFont.tahoma_7b_yellow,
        COLOR_DAME_DRAK => mFont.tahoma_7b_violet,
        _ => mFont.tahoma_7b_white,
    };
}
