namespace Vardeen.Actors.Buffs;

/// <summary>The glow of what the server grants: three frames, three steps each.</summary>
internal sealed class GrantedGlow(int picture) : BuffLook
{
    private const int Frames = 3, Steps = 3;

    private readonly FrameImage glow = new(picture);
    private int step;

    public override void update() => step = (step + 1) % (Frames * Steps);

    public override void paint(mGraphics g, int x, int y) =>
        glow.drawFrameEffectSkill(step / Steps, x, y - 2, mGraphics.TRANS_NONE, MainObject.Middle, g);
}
