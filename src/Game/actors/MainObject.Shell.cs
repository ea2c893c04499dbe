/*
 * Gives the actor's calls for movement, buffs, effects, painting and names bodies that do nothing
 * or return a fixed answer, and creates the lists of buffs and attached effects that painting
 * walks through. The virtual calls are the points where a derived type can put in behaviour of its
 * own. The one body that passes work on is the addEffectCharWearing overload for a long image id.
 */
namespace Vardeen.Actors;

public partial class MainObject
{
    // Update and movement.
    public override void update()
    {
    }

    /// <summary>
    /// Leaves the action and frame as they are.
    /// </summary>
    public void updateActionPerson()
    {
    }

    public void updateEye()
    {
    }

    public void setEye(int eye)
    {
    }

    public void updateDy()
    {
    }

    public void move_to_point()
    {
    }

    public void addChat(string str, bool isStop)
    {
    }

    /// <summary>
    /// Adds no speed for a mount, whichever is ridden.
    /// </summary>
    public int getVmount() => 0;

    /// <summary>
    /// Moves nothing at this level; an actor that walks towards a target does so through an
    /// override.
    /// </summary>
    public virtual void move_to_XY()
    {
    }

    public void setMove(bool isAutomove)
    {
    }

    public void setAutoMoveNear()
    {
    }

    public virtual void Move_to_Focus_Person()
    {
    }

    public virtual void move_to_XY_Normal()
    {
    }

    public virtual void moveX()
    {
    }

    public virtual void moveY()
    {
    }

    public void setMove(int MonWater, int t)
    {
    }

    public void setSpeed(int max)
    {
    }

    public void setSpeedInDirection(int max)
    {
    }

    public void resetAction()
    {
    }

    public void resetVx_vy()
    {
    }

    public void resetXY()
    {
    }

    public void forceResetSkillAction()
    {
    }

    /// <summary>
    /// Starts no attack by itself, and a derived type that overrides it need not rely on state set
    /// here.
    /// </summary>
    public virtual void beginFire()
    {
    }

    public static void resetDirection(MainObject idFrom, MainObject idTo)
    {
    }

    /// <summary>
    /// The monster may be null, so a caller can pass on the result of a failed search.
    /// </summary>
    public static void startDeadFly(MainMonster? m, int attacker, int typeDie)
    {
    }

    public void setVx_Vy_Item(int xto, int yto)
    {
    }

    public static bool isInScreen(MainObject obj) => true;

    public bool setIsInScreen(int x, int y, int wOne, int hOne) => true;

    /// <summary>
    /// Hands out a new list on each call, so the caller may change it without touching the actor,
    /// and need not test for null.
    /// </summary>
    public mVector<MainObject> vectorObjectNear() => new("MainObject vec");

    /// <summary>
    /// Holds no actor back; a caller that waits for permission to move gets it at once.
    /// </summary>
    public bool Canmove() => true;

    /// <summary>
    /// Treats a mount as one that stays on the ground.
    /// </summary>
    public bool isMountFly() => false;

    public void jum()
    {
    }

    // Buffs and attached effects.
    public mVector<MainBuff> vecBuff = new("MainObject vecBuff");
    /// <summary>
    /// The first list is painted over the figure by paintEffauto, the second under it by
    /// paintEffauto_Low. An effect in the first list can also hide the figure through Canpaint,
    /// which doesn't ask the second.
    /// </summary>
    public mVector<EffectAuto> vecEffauto = new("MainObject VecEffauto"), veclowEffauto = new("Low VecEffauto");
    public mVector<EffectCharWearing> vecEffectCharWearing = new("Effect CharWearing");
    /// <summary>
    /// Besides being painted in two layers, these effects decide whether the figure is replaced or
    /// reduced to its eyes, so adding or removing one can change the whole look of the character.
    /// </summary>
    public mVector<DataSkillEff> vecDataSkillEff = new("vec dataeff");
    /// <summary>
    /// Null while the actor has no such aura, so test it before use.
    /// </summary>
    public PremiumAuraEffect? premiumAuraEffect;
    public static sbyte countmp;

    public void addnewBuff(int type, int time)
    {
    }

    public void addBuff(int type, int time, int sub)
    {
    }

    /// <summary>
    /// Leaves life and mana as they stand unless a derived type overrides it.
    /// </summary>
    public virtual void updateoverHP_MP()
    {
    }

    public void resetMount()
    {
    }

    /// <summary>
    /// Changes no mount state here; overriding types decide how a mount moves on.
    /// </summary>
    public virtual void updateMount()
    {
    }

    public bool isFramePaintMount_Truoc() => false;

    public void setArrayGemKham(short[][] array)
    {
    }

    public void updateEffectWeapon()
    {
    }

    public void paintEffectWeapon(mGraphics g)
    {
    }

    /// <summary>
    /// Narrows the image id with mSystem.toInt and hands over to the overload for int, so both
    /// kinds of caller share one way in.
    /// </summary>
    public void addEffectCharWearing(int idEffect, long idimage) => addEffectCharWearing(idEffect, mSystem.toInt(idimage));

    public void updateEffectCharWearing()
    {
    }

    public void paintEffectCharWearing(mGraphics g)
    {
    }

    public void removeEffectCharWearing(int typeEff)
    {
    }

    public void removeAllEffCharWearing()
    {
    }

    public void addDataEff(int type, sbyte[] arr, int dxx, int dyy)
    {
    }

    public void addDataEff(int type, sbyte[] arr, int dxx, int dyy, long timelive, sbyte typemove)
    {
    }

    public void addDataEff2(int type, sbyte[] arr, int dxx, int dyy, long timelive, sbyte typemove)
    {
    }

    public void removeDataSkillEff(int id)
    {
    }

    public void setPremiumAuraEffect(long durationMs)
    {
    }

    public void setPremiumAuraEffect(int effectId, long durationMs)
    {
    }

    public void paintPremiumAuraEffect(mGraphics g)
    {
    }

    public void addEffAutoFromsv(int id, int x, int y, int dx, int dy, int typeeff, int valueeff, sbyte[] datasv, sbyte lvpaint, long time, sbyte canmove, int dxx, int dyy)
    {
    }

    public void addeffAuto(int id, int x, int y, int dx, int dy, int typeeff, int valueeff)
    {
    }

    public void updateEffauto()
    {
    }

    public void updateDataEffect()
    {
    }

    // Painting.
    public void paintPlayer(mGraphics g, int paintname)
    {
    }

    public void painthidePlayer(mGraphics g, int paintname)
    {
    }

    public void paintObject(mGraphics g, int nameIdx)
    {
    }

    public void paintShowPlayer(mGraphics g, int x, int y, int dir)
    {
    }

    public void paintShowHairPlayer(mGraphics g, int x, int y, int hairshow)
    {
    }

    public virtual void paintAvatarFocus(mGraphics g, int x, int y)
    {
    }

    public static void paintShadow(mGraphics g, int dir, int x, int y)
    {
    }

    public void paintBuffFirst(mGraphics g)
    {
    }

    public void paintBuffLast(mGraphics g)
    {
    }

    public void paintEffauto_Low(mGraphics g, int xp, int yp)
    {
    }

    public void paintEffauto(mGraphics g, int xp, int yp)
    {
    }

    public void paintDataEff_Top(mGraphics g, int x, int y)
    {
    }

    public void paintDataEff_Bot(mGraphics g, int x, int y)
    {
    }

    public void paint_no(mGraphics g)
    {
    }

    public void paintDongBang(mGraphics g)
    {
    }

    public bool Canpaint() => true;

    public bool checktanghinh() => false;

    public static DataSkillEff? getEffMatNa(int id) => null;

    public static void SetRemove()
    {
    }

    public void setReInfo()
    {
    }

    // Names, titles and focus.
    public virtual void paintName(mGraphics g, int id)
    {
    }

    /// <summary>
    /// Draws no name for a focused actor at this level; derived types can override it.
    /// </summary>
    public virtual void paintNameFocus(mGraphics g)
    {
    }

    public void paintNameShow(mGraphics g, int x, int y, bool islevel)
    {
    }

    public void drawVipName(mGraphics g, int x, int y, string nameStr, mFont nameFont)
    {
    }

    public void drawOverheadTitles(mGraphics g, int x, int nameY)
    {
    }

    public void drawCanhGioiName(mGraphics g, int x, int y)
    {
    }

    public void paintIconClan(mGraphics g, int x, int y, int pos)
    {
    }

    public static void paintPkFlag(mGraphics g, int pkType, int x, int y, int anchor)
    {
    }

    public void updatefocus()
    {
    }

    public static void paintFocus(mGraphics g)
    {
    }

    public static void paintHPQuai(mGraphics g, int x, int y, int wHp)
    {
    }

    /// <summary>
    /// Returns the plain name, with no title joined to it.
    /// </summary>
    public string getTitleName() => name;

    /// <summary>
    /// The result is the bare name, whatever is passed in plus.
    /// </summary>
    public string getNameAndClan(string plus) => name;

    /// <summary>
    /// Level 0 is the answer for any actor.
    /// </summary>
    public int getVipLevel() => 0;

    public string getCanhGioiName() => "";

    public string getArenaTitle() => "";

    public string getEquippedAchievementTitleName() => "";

    /// <summary>
    /// The result may be null, so callers must test it before they read a size or draw.
    /// </summary>
    public static mImage? getVipImage(int level) => null;

    /// <summary>
    /// paintSoulRing hands this result straight to drawRotatedImage, with no test for null in
    /// between.
    /// </summary>
    public static Image? getHonHoanImage(int level) => null;

    /// <summary>
    /// Null stands for no picture at the given level.
    /// </summary>
    public static mImage? getDanhHieuImage(int level) => null;

    /// <summary>
    /// On null paintDragonFlag stops before it draws anything, so the sparks are left out together
    /// with the flag.
    /// </summary>
    public static mImage? getDragonFlagImage(int index) => null;
}
