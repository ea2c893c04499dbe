namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A ball of the siege cannon rises, falls, and hits the ground in sixteen places. Its variant is the side that is shot at.</summary>
public sealed class CannonShot(EffectSkill effect) : SkillKind(effect)
{
    private const int Muzzle = 24, FastestFall = 6, Shake = 103;

    private FrameImage? ball;

    public override void place(int id, sbyte category)
    {
        foreach (var dx in new[] { 0, Muzzle, -Muzzle })
        {
            burst(EffectEnd.END_PHAO_HOA, x + dx, y);
        }

        burst(EffectEnd.END_ENY, x, y);
        ball = new FrameImage(162);

        // It moves by its speed twice in a step.
        effect.vx = Math.Sign(effect.toX - x);
        effect.vy = -5;
    }

    public override void step()
    {
        x += effect.vx;
        y += effect.vy;
        if (effect.vy < FastestFall)
        {
            effect.vy++;
        }

        if (y + effect.vy > effect.toY)
        {
            shakeScreen(Shake);
            strikeGround();
            end();
        }
    }

    public override void paint(mGraphics g) => drawLoop(g, ball, f / 2, x, y);

    private void strikeGround()
    {
        var columns = EffectSkill.posx[effect.subType];
        var rows = EffectSkill.posy[effect.subType];
        for (var i = 0; i < columns.Length; i++)
        {
            int xHit = columns[i] * LoadMap.wTile + CRes.random(10, 100), yHit = rows[i] * LoadMap.wTile + CRes.random(10, 100);
            burst(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, xHit, yHit);
            burst(EffectEnd.END_ROCK, xHit, yHit);
        }
    }
}
