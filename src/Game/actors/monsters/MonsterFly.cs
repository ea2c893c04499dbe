namespace Vardeen.Actors.Monsters;

/// <summary>A monster in the air, over its shadow. One of them shows a challenge that the player has to type.</summary>
public class MonsterFly : MainMonster
{
    private const int Height = 8, FarthestShadow = 11;
    private const int StepsToAskAgain = 120;

    /// <summary>How far the shadow comes up to a falling body.</summary>
    private int ydieFly;

    /// <summary>Steps until the picture of the challenge is asked for.</summary>
    private int timeCapchar;

    public MonsterFly(int ID, CatalogyMonster entry, int x, int y) : base(ID, entry, x, y)
    {
        wandering.limitMove = 70;
        wandering.timeAutoAction = CRes.random(60, 85);
    }

    public override void update()
    {
        base.update();
        askForInfo();

        // Effects on what flies play at double speed.
        ownEffects?.updateDataEffect();
        death.setDie();
        ydieFly = Action == AC_DIE ? Math.Min(ydieFly + 3, FarthestShadow) : 0;
        if (!Canmove() || statuses.isBinded)
        {
            return;
        }

        updateAction();
        live();
        if (typeBoss == MON_CAPCHAR)
        {
            updateImgCapchar();
        }
    }

    public override void paint(mGraphics g)
    {
        if (isDie)
        {
            return;
        }

        if (typeBoss == MON_CAPCHAR && imgCapchar != null)
        {
            AvMain.Font3dWhite(g, strCapchar, x, y - dy - ydieFly - hOne - 50, mFont.CENTER);
            g.drawImage(imgCapchar, x, y - dy - death.height - hOne - 20, Feet, mGraphics.isFalse);
        }

        var effects = ownEffects;
        effects?.paintDataEff_Top(g, x, y);
        effects?.paintBuffFirst(g);
        effects?.paintEffauto_Low(g, x, y);
        g.drawImage(shadow, x, y - dy - ydieFly, Middle, mGraphics.isFalse);
        paintCell(g, cell(), x, y - dy - death.height - Height, mirror());
        effects?.paintDataEff_Bot(g, x, y);
        effects?.paintBuffLast(g);
        paintIconClan(g);
        base.paint(g);
    }

    private void updateImgCapchar()
    {
        if (imgCapchar != null)
        {
            timeCapchar = 0;
        }
        else if (--timeCapchar <= 0)
        {
            timeCapchar = StepsToAskAgain;
            GlobalService.gI().load_image(ObjectData.CAPCHAR);
        }
    }
}
