namespace Vardeen.Actors.People;

/// <summary>A character that the player doesn't control, or a person of the server with a character's body.</summary>
public class Other_Players : MainObject
{
    private const int LastBursts = 70, Flames = 36, Sparks = 9, Remains = 81, StrongShake = 103;

    public Other_Players(int ID, sbyte type, string name, int x, int y) : base(ID, type, name, x, y) => becomeCharacter();

    public override int getIDnpc() => isBot;

    public override bool canFocus() => typefocus == CAN_FOCUS;

    public override bool canfire() => typefire == CAN_FIRE;

    public override void update()
    {
        updateEffectCharWearing();
        updateActionPerson();
        updateDataEffect();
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
        updateEye();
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
            paintPremiumAuraEffect(g);
            paintSoulRing(g);
            if (typeObject == CAT_NPC && imageId != -1)
            {
                paintObject(g, 0);
            }
            else
            {
                paintPlayer(g, 0);
            }

            paintEffectCharWearing(g);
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

    public override void paintName(mGraphics g, int id)
    {
        if (GameScreen.isShowHoiSinh)
        {
            return;
        }

        var font = MainTabNew.setTextColor(id);
        var rise = labelRise();
        var head = figureY() - hOne;
        var nameY = head - rise - (isDongBang ? 5 : 0);
        var above = 0;
        if (!Namearena)
        {
            drawLabel(g, font, name, x, nameY, mFont.CENTER);
            above = typeSpec != SPEC_MONSTER && getCanhGioiName() != "" ? 10 : 0;
        }

        if (isClone() && idName == -1 && typePk <= 0 && !iscuop)
        {
            font.drawString(g, T.nhanban, x, nameY - 10, mFont.CENTER, mGraphics.isFalse);
            rise += 10;
        }

        paintQuestMark(g, x, y + dyWater - ysai - dy - rise - hOne - 22);
        if (isLifeShown())
        {
            paintLife(g, x, figureY() + (typeObject == CAT_NPC ? -hOne - 5 : -44) - rise);
            above += 5;
        }

        if (myClan != null && typeSpec != SPEC_MONSTER && !Namearena)
        {
            paintIconClan(g, x - 1, head - above - rise - 8, 2);
            above += 16;
        }

        if (getDanhHieuImage(danhHieu) is { } title)
        {
            g.drawImage(title, x, head - above - rise - 33, Middle, mGraphics.isFalse);
            above += 30;
        }

        if (!Namearena)
        {
            drawOverheadTitles(g, x, nameY);
        }

        if (!isTeamMate())
        {
            paintPkFlag(g, flagY(above + rise));
        }
    }

    private bool isTeamMate() => GameScreen.infoGame.isMapArena(GameCanvas.loadmap.idMap) && GameScreen.player?.typePk == typePk;

    /// <summary>Casts the skill that the server told of, once the character stands where it was cast from.</summary>
    private void updatePendingSkill()
    {
        if (KillFire == -1)
        {
            timeHuyKill = 0;
            return;
        }

        var step = vMax + getVmount();
        if (Math.Abs(x - xFire) <= step && Math.Abs(y - yFire) <= step)
        {
            castPendingSkill();
        }
    }

    /// <summary>A boss with a character's body dies in flames.</summary>
    private void updateBursting()
    {
        if (timeFreeMove < LastBursts)
        {
            timeFreeMove++;
            if (CRes.random(3) == 1)
            {
                if (CRes.random(2) == 0)
                {
                    LoadMap.timeVibrateScreen = StrongShake;
                }

                burst(CRes.random(1, 3));
            }
        }

        if (timeFreeMove >= LastBursts)
        {
            burst(6);
            GameScreen.addEffectKill(Remains, x, y - 20, 200, 0, 0);
            isRemove = true;
            isMonPhoBangDie = false;
        }
    }

    private void burst(int count)
    {
        for (var i = 0; i < count; i++)
        {
            int burstX = x + CRes.random_Am_0(25), burstY = y + CRes.random_Am_0(30) - hOne / 2;
            GameScreen.addEffectEndKill(Flames, burstX, burstY);
            if (CRes.random(3) == 0)
            {
                GameScreen.addEffectEndKill(Sparks, burstX, burstY);
            }
        }
    }
}
