namespace Vardeen.Actors.Buffs;

/// <summary>A ring turns under the feet; some classes have it turn the other way.</summary>
internal sealed class GroundRing(int picture, bool isBackwards) : BuffLook
{
    private readonly FrameImage rings = new(picture);
    private readonly int phase = CRes.random(9);

    public override void paint(mGraphics g, int x, int y)
    {
        var frame = (phase + GameCanvas.gameTick) / 3 % Math.Max(rings.nFrame, 1);
        rings.drawFrameEffectSkill(isBackwards ? 2 - frame : frame, x, y, mGraphics.TRANS_NONE, MainObject.Middle, g);
    }
}
