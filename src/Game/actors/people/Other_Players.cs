/*
 * Moves and draws the characters other than the player, both people and NPCs, and opens the way to
 * talk to them. A step first casts a waiting skill, then either puts an unseen character straight
 * at its target or walks it there. Painting layers effects around a body whose kind depends on who
 * it is. The talk menu is built afresh each time, with rows that depend on the party, the map and
 * the clan.
 */
namespace Vardeen.Actors.People;

/// <summary>A character that the player doesn't control, or a person of the server with a character's body.</summary>
public class Other_Players : Character
{
    private const int PartySize = 5;

    private readonly FieryEnd fieryEnd = new();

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
        // Both where it stands and where it is going must be out of view to skip the walk, so one
        // that is entering or leaving the screen still walks.
        if (!isInScreen(this) && !setIsInScreen(toX, toY, wOne, hOne))
        {
            x = toX;
            y = toY;
            vx = vy = 0;
            // A dead character is moved too, but must stay dead and not stand up.
            if (Action != AC_DIE)
            {
                Action = AC_STAND;
            }

            return;
        }

        Move_to_Focus_Person();
        // Looks at the tile the speed leads to, not the one underfoot: at x = 100 with vx = 4, the
        // one at 104.
        setMove(1, tileAt(x + vx, y + vy));
        updateoverHP_MP();
        figure.updateEye();
        base.update();
        fieryEnd.update(this);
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

        // Outside the branches, so the name is drawn even when other players are hidden.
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

    /// <summary>Another player offers what one can do together. Whoever stands close by can be chosen in the same menu.</summary>
    public override void GiaoTiep()
    {
        if (isNPC())
        {
            villager.GiaoTiep(isSpeaking: false);
            return;
        }

        if (typeObject != CAT_PLAYER || typeSpec != SPEC_NORMAL)
        {
            return;
        }

        var screen = GameScreen.gI();
        var rows = new mVector<iCommand>("Other_Player menu2");
        rows.addElement(screen.cmdChat);
        rows.addElement(screen.cmdAddfriend);
        rows.addElement(screen.cmdInfoChar);
        // No party counts as room: with four members the invitation is offered, with five it is
        // not.
        if (Player.party == null || Player.party.vecPartys.size() < PartySize)
        {
            rows.addElement(screen.cmdMoiParty);
        }

        rows.addElement(screen.cmdBuy_Sell);
        if (LoadMap.typeMap is not (LoadMap.MAP_THACH_DAU or LoadMap.MAP_PHO_BANG))
        {
            rows.addElement(screen.cmdThachDau);
        }

        // Comparing with true makes a player without a clan, where the result is null, count as
        // not allowed.
        if (GameScreen.player.myClan?.setAddMem() == true)
        {
            rows.addElement(screen.cmdAddMemClan);
        }

        var others = vectorObjectNear();
        // Put first, so that the character who was addressed leads the list of those near by.
        others.insertElementAt(this, 0);
        GameCanvas.menu2.startAt(rows, 2, T.giaotiep, true, others);
    }

    /// <summary>Casts the skill that the server told of, once the character stands where it was cast from.</summary>
    private void updatePendingSkill()
    {
        // The distance passed is the length of one step, mount included.
        if (ownCasting is { } casting && casting.isWaiting() && casting.isInPlace(vMax + getVmount()))
        {
            casting.cast();
        }

        // Runs after the cast and in every step, even for characters out of view, as it comes
        // before the early return in update.
        ownCasting?.settle();
    }
}
