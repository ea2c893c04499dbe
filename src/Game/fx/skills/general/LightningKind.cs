namespace Vardeen.Fx.Skills.General;

/// <summary>A flash that flickers and is gone, with an edge and a core of two colours.</summary>
public abstract class LightningKind(EffectSkill effect, int edge = 0xF0F6F8, int core = 0xA8E3F6) : SkillKind(effect)
{
    private Lightning? flash;

    protected void strike(int xFrom, int yFrom, int xTo, int yTo)
    {
        life = 10;
        effect.timeAddNum = 7;
        flash = new Lightning(xFrom, yFrom, xTo, yTo, isEnd: true);
    }

    public override void paint(mGraphics g)
    {
        if (flash == null || f % 5 is 2 or 4)
        {
            return;
        }

        flash.paint(g, 0, -1, edge);
        flash.paint(g, 0, 1, edge);
        flash.paint(g, 0, 2, edge);
        flash.paint(g, 0, 0, core);
        flash.paintBranches(g, 0, 0, edge);
        flash.paintBranches(g, 0, 1, edge);
    }
}
