/*
 * Chooses how a buff is drawn. MainBuff asks ofSkill or ofGranted once, in its constructor, then
 * calls update and paint on that one instance until the buff is removed, so a look may keep
 * animation state of its own.
 */
namespace Vardeen.Actors.Buffs;

/// <summary>How a buff shows on its actor.</summary>
internal abstract class BuffLook
{
    private const int Ring = 88, OtherRing = 89;

    public virtual bool isOverActor => false;

    /// <summary>The look of a skill's buff; null for those that aren't seen.</summary>
    public static BuffLook? ofSkill(int type, int sub) => type switch
    {
        MainBuff.BUFF_PS_1 or MainBuff.BUFF_PS_2 => new GroundRing(Ring, isBackwards: false),
        MainBuff.BUFF_SUNG_1 or MainBuff.BUFF_SUNG_2 => new GroundRing(OtherRing, isBackwards: false),
        MainBuff.BUFF_KIEM_1 or MainBuff.BUFF_KIEM_2 => new GroundRing(Ring, isBackwards: true),
        MainBuff.BUFF_2KIEM_1 or MainBuff.BUFF_2KIEM_2 => new GroundRing(OtherRing, isBackwards: true),
        MainBuff.BUFF_HEAD => new HeadSparkles(sub),
        MainBuff.BUFF_CRAZY => new FrenzyLines(),
        _ => null,
    };

    /// <summary>
    /// Null here doesn't end the buff, whose time still runs in MainBuff; null from ofSkill, as for
    /// BUFF_PET, marks it for removal at once.
    /// </summary>
    public static BuffLook? ofGranted(int type) => type switch
    {
        MainBuff.EFF_BUFF_GOLD => new GrantedGlow(149),
        MainBuff.EFF_BUFF_AMOR => new GrantedGlow(147),
        MainBuff.EFF_BUFF_DAME => new GrantedGlow(146),
        MainBuff.EFF_BUFF_HUTHP => new GrantedGlow(148),
        _ => null,
    };

    public virtual void update()
    {
    }

    public abstract void paint(mGraphics g, int x, int y);
}
