namespace Vardeen.Actors;

// What only some kinds of actor do or are.
public partial class MainObject
{
    public virtual string getnameOwner() => "";

    public virtual bool isMainChar() => false;

    public virtual bool isMonstervantieu() => false;

    public virtual void setspeedVantieu(int vmax)
    {
    }

    public virtual bool isMonsterVantieuTrang() => false;

    public virtual bool isMonsterVantieuDen() => false;

    public virtual void setEffectauto(int id, int r, short lv)
    {
    }

    public virtual bool isLuaThieng() => false;

    public virtual void setPainthit(sbyte time, bool isMax)
    {
    }

    /// <summary>Paints the large portrait, with its lower right corner at the point.</summary>
    public virtual void paintBigAvatar(mGraphics g, int x, int y) => ownVillager?.paintPortrait(g, x, y);

    public virtual void GiaoTiep()
    {
    }

    public virtual bool isThacNuoc() => false;

    public virtual bool findOwner(MainObject owner) => false;

    public virtual bool isMonsterHouse() => false;

    public virtual bool isItemBox() => false;

    public virtual bool isNPC() => isBot is >= -100 and <= -3;

    public virtual int getIDnpc() => ID;

    /// <summary>Whether messages name it by its id, and not only by the number of its talks.</summary>
    public virtual bool isNamedById => true;

    public virtual bool canFocus() => true;

    public virtual bool isMiNuong() => false;

    public virtual void SetnameOwner(string name)
    {
    }

    public virtual bool canNotMove() => false;

    public virtual bool canfire() => false;

    public virtual void startDie()
    {
    }

    public virtual void addiconClan()
    {
    }

    /// <summary>Whether killing it is somebody's quest, which its label shows.</summary>
    public virtual bool isQuestMonster() => false;

    /// <summary>How much higher than the head the focus arrow points; null when the actor takes none.</summary>
    public virtual int? focusLift() => -1;

    public virtual bool isSelling() => false;

    public virtual void setNameStore(string name)
    {
    }

    public virtual void removeNameStore()
    {
    }

    /// <summary>Paints the label.</summary>
    public virtual void paintName(mGraphics g, int id) => label.paint(g, MainTabNew.setTextColor(id), LabelStyle.usual);

    /// <summary>Paints the label of the chosen actor.</summary>
    public virtual void paintNameFocus(mGraphics g)
    {
        if (!PaintInfoGameScreen.isLevelPoint)
        {
            label.paint(g, typeObject == CAT_ITEM ? MainTabNew.setTextColorName(colorName) : mFont.tahoma_7b_white, LabelStyle.focused);
        }
    }

    /// <summary>Paints the portrait shown when the actor is chosen.</summary>
    public virtual void paintAvatarFocus(mGraphics g, int x, int y) => ownFigure?.paintPortrait(g, x, y);
}
