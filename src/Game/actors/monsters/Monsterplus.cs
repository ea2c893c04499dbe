/*
 * Draws a fire through an EffectAuto, which is built anew whenever the level or the effect is set.
 * Everybody sees the fire, but paint goes on to the clan icon, the texts and the ring of sparks
 * only if isOwned holds. The counters moved on in update choose the sparks' frame and turn the
 * ring.
 */
namespace Vardeen.Actors.Monsters;

/// <summary>The sacred fire of a clan or a player. Its owners see how long it burns, and how far it reaches.</summary>
public sealed class Monsterplus : MainMonster
{
    /// <summary>Its kind in the catalogue.</summary>
    public const int SacredFire = 110;

    private const sbyte FirstEffect = 52;
    private const int FirstReach = 120, Levels = 4, Sparks = 12, Orbit = 1;

    private readonly FrameImage fraImgEff = new(Orbit);
    private EffectAuto eff;

    /// <summary>How far it reaches.</summary>
    private int r = FirstReach;
    private sbyte ideffect = FirstEffect;
    private int fireFrame, angle;
    private long timeLive;

    // The texts over it, and what they were made of.
    private long secondsLeft = -1;
    private string timeText = "", levelText = "";
    private short levelShown = -1;

    public Monsterplus(int ID, CatalogyMonster entry, int x, int y) : base(ID, entry, x, y) => eff = look();

    public override bool isLuaThieng() => true;

    public override void setTimelive(long time) => timeLive = time;

    public override void setLvmonster(int lv)
    {
        Lv = (sbyte)lv;
        // Level 3, for example, gives effect 54 and a reach of 140. A level outside 1 to 4 keeps
        // the former effect and reach, though eff is still rebuilt.
        if (Lv is >= 1 and <= Levels)
        {
            ideffect = (sbyte)(FirstEffect + Lv - 1);
            r = FirstReach + 10 * (Lv - 1);
        }

        eff = look();
    }

    /// <summary>
    /// Takes effect and reach as given instead of deriving them from the level, so a later
    /// setLvmonster with 1 to 4 overwrites both.
    /// </summary>
    public override void setEffectauto(int id, int r, short lv)
    {
        ideffect = (sbyte)id;
        this.r = r;
        Lv = lv;
        eff = look();
    }

    public override void update()
    {
        base.update();
        askForInfo();
        death.setDie();
        fireFrame = (fireFrame + 1) % 11;
        eff.update();
        if (isOwned())
        {
            ysai = 10;
            angle = (angle + 1) % 360;
        }
    }

    public override void paint(mGraphics g)
    {
        eff.paint(g);
        if (!isOwned())
        {
            return;
        }

        paintIconClan(g);
        var top = y + dyWater - hOne - dy - ysai;
        writeTexts();
        Label.drawLabel(g, mFont.tahoma_7_yellow, timeText, x, top - 40, mFont.CENTER);
        Label.drawLabel(g, mFont.tahoma_7_yellow, levelText, x, top - 55, mFont.CENTER);
        // Testing nFrame in the condition keeps the remainder below from dividing by zero while
        // there are no frames. The 12 sparks stand 30 degrees apart, and dividing by 1024 undoes
        // the scale of the whole-number sine and cosine.
        for (var i = 0; i < Sparks && fraImgEff.nFrame > 0; i++)
        {
            var turn = (angle + i * 360 / Sparks) % 360;
            fraImgEff.drawFrameEffectSkill(fireFrame / 2 % fraImgEff.nFrame, x + CRes.cos(turn) * r / 1024 + 2, y + CRes.sin(turn) * r / 1024,
                mGraphics.TRANS_NONE, Middle, g);
        }
    }

    /// <summary>Nothing moves it.</summary>
    public override void move_to_XY()
    {
    }

    /// <summary>
    /// Takes x and y as they are at the call, so the effect has to be rebuilt if the fire is ever
    /// placed elsewhere.
    /// </summary>
    private EffectAuto look() => new(ideffect, x, y, 0, 0, 1, 0);

    /// <summary>
    /// A clan, if there is one, decides alone, and the owner's name counts only without it. A
    /// player without a clan fails the clan test, and so does a missing player.
    /// </summary>
    private bool isOwned() => GameScreen.player is { } player
        && (myClan is { } clan ? player.myClan?.IdClan == clan.IdClan : nameowner == player.name);

    /// <summary>
    /// Builds a text only when its value changes, not at every paint. 61500 ms left count as second
    /// 61, so the text stays until 60999; the initial -1 makes sure that the first call fills it.
    /// </summary>
    private void writeTexts()
    {
        var left = Math.Max(0, timeLive - mSystem.wallMillis());
        if (left / 1000 != secondsLeft)
        {
            secondsLeft = left / 1000;
            timeText = LoadMap.convertSecondsToHMmSs(left);
        }

        if (Lv != levelShown)
        {
            levelShown = Lv;
            levelText = T.level + Lv;
        }
    }
}
