namespace Vardeen.Actors.People;

/// <summary>A character that the player doesn't control, or a person of the server with a character's body.</summary>
public class Other_Players : Character
{
    private const int LastBursts = 70, StrongShake = 103;

    /// <summary>For how long a boss has been bursting.</summary>
    private int burstSteps;

    public Other_Players(int ID, sbyte type, string name, int x, int y) : base(ID, type, name, x, y)
    {
    }

    public override int getIDnpc() => isBot;

    public override bool canFocus() => typefocus == CAN_FOCUS;

    public override bool canfire() => typefire == CAN_FIRE;

    public override void update()
    {
        ownEffects?.updateEffectCharWearing();
        updateActionPerson();
        ownEffects?.updateDataEffect();
        updateNameStore();
        updatePendingSkill();
        if (!isInScreen(this) && !setIsInScreen(toX, toY, wOne, hOne))
        {
            x = toX;
            y = toY;
            vx = vy = 0;
            if (Action != AC_DIE)
            {
                Action = AC_STAND;
            }

            return;
        }

        Move_to_Focus_Person();
        setMove(1, tileAt(x + vx, y + vy));
        updateoverHP_MP();
        figure.updateEye();
        base.update();
        if (isMonPhoBangDie)
        {
            updateBursting();
        }
    }

    public override void paint(mGraphics g)
    {
        if (typeObject == CAT_PLAYER && GameScreen.isHideOderPlayer)
        {
            painthidePlayer(g, 0);
        }
        else
        {
            ownEffects?.paintPremiumAuraEffect(g);
            ownHonours?.paintSoulRing(g);
            if (typeObject == CAT_NPC && villager.imageId != -1)
            {
                StripFigure.paintObject(g, this);
            }
            else
            {
                paintPlayer(g, 0);
            }

            ownEffects?.paintEffectCharWearing(g);
        }

        paintNameStore(g);
    }

    public override void paintAvatarFocus(mGraphics g, int x, int y)
    {
        if (!GameScreen.isShowHoiSinh)
        {
            base.paintAvatarFocus(g, x, y);
        }
    }

    public override void paintName(mGraphics g, int id) => label.paint(g, MainTabNew.setTextColor(id), LabelStyle.others);

    /// <summary>Casts the skill that the server told of, once the character stands where it was cast from.</summary>
    private void updatePendingSkill()
    {
        if (ownCasting is { } casting && casting.isWaiting() && casting.isInPlace(vMax + getVmount()))
        {
            casting.cast();
        }
    }

    /// <summary>A boss with a character's body dies in flames.</summary>
    private void updateBursting()
    {
        if (burstSteps < LastBursts)
        {
            burstSteps++;
            if (CRes.random(3) == 1)
            {
                if (CRes.random(2) == 0)
                {
                    LoadMap.timeVibrateScreen = StrongShake;
                }

                burst(CRes.random(1, 3));
            }
        }

        if (burstSteps >= LastBursts)
        {
            burst(6);
            GameScreen.addEffectKill(EffectSkill.EFF_PHO_BANG, x, y - 20, 200, 0, 0);
            isRemove = true;
            isMonPhoBangDie = false;
        }
    }

    private void burst(int count)
    {
        for (var i = 0; i < count; i++)
        {
            int burstX = x + CRes.random_Am_0(25), burstY = y + CRes.random_Am_0(30) - hOne / 2;
            GameScreen.addEffectEndKill(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, burstX, burstY);
            if (CRes.random(3) == 0)
            {
                GameScreen.addEffectEndKill(EffectEnd.END_ROCK, burstX, burstY);
            }
        }
    }
}
