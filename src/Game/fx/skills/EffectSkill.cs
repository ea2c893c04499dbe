namespace Vardeen.Fx.Skills;

/// <summary>
/// The sight of a skill, of a monster's strike or of a status, with the damage that it hands over when it lands.
/// What it looks like is its kind's.
/// </summary>
public partial class EffectSkill : MainEffect
{
    /// <summary>For <see cref="timeAddNum"/>: the damage shows when the effect ends.</summary>
    private const int AtEnd = -1;

    /// <summary>An effect that never finds its end is ended after so many steps.</summary>
    private const int LongestLife = 200;

    /// <summary>The attacker, and all whom the attack hits.</summary>
    public MainObject? objKill;
    public mVector<Object_Effect_Skill> vecObjBeKill = new("EffectSkill targets");

    /// <summary>The kind's variant: an element, a colour, a class.</summary>
    public int subType;

    /// <summary>The clock when it was made.</summary>
    public readonly long time = GameCanvas.timeNow;

    /// <summary>The sound of the cast; -1 for none.</summary>
    public int indexSound = -1;

    /// <summary>The step at which the damage shows; 0 for never.</summary>
    public int timeAddNum;

    /// <summary>It shows no damage: there is none, or the player's own has been shown already.</summary>
    public bool isEff;

    private SkillKind? kind;

    /// <summary>An attack or another deed of an actor. The first target is the one it is aimed at.</summary>
    public EffectSkill(int typeKill, Object_Effect_Skill objkill, mVector<Object_Effect_Skill> vec, int subtype, bool isSilent = false)
    {
        f = -1;
        isEff = isSilent;
        if (LoadMapScreen.isNextMap)
        {
            subType = subtype;
            set_New_Effect(typeKill, objkill, vec);
        }
    }

    /// <summary>A status of an actor, or something that happens at a point of the map.</summary>
    public EffectSkill(int type, int x, int y, int timeRe, short idGhost, sbyte tem)
    {
        f = -1;
        typeEffect = type;
        this.x = x;
        this.y = y;
        timeRemove = timeRe;
        kind = makeKind();
        kind?.place(idGhost, tem);
    }

    /// <summary>A shot of a siege cannon; <paramref name="indexpos"/> is the row of the tiles that it strikes.</summary>
    public EffectSkill(int x, int y, int xto, int yto, sbyte indexpos)
    {
        f = -1;
        typeEffect = EFF_PHAO_THANH;
        setPosition(x, y, xto, yto);
        subType = indexpos;
        kind = makeKind();
        kind?.place(0, 0);
    }

    private EffectSkill()
    {
    }

    internal SkillKind? sight => kind;

    public override void update()
    {
        if (isRemove)
        {
            return;
        }

        f++;
        if (timeAddNum > 0 && f == timeAddNum)
        {
            if (!isEff)
            {
                SkillHits.show(this);
            }

            play(kind?.hitSound ?? -1);
        }

        // What fails to move must still hand over its damage.
        if (kind == null || !Guard.run("Skill effect", kind, static kind => kind.step()))
        {
            removeEff();
        }

        base.update();
        if (f > LongestLife && timeRemove == 0)
        {
            removeEff();
        }
    }

    public override void paint(mGraphics g)
    {
        // Its first step sets it up. What fails to be drawn must still hand over its damage.
        if (f >= 0 && !isRemove && kind != null && !Guard.run("Skill effect paint", kind, g, static (kind, g) => kind.paint(g)))
        {
            removeEff();
        }
    }

    public override void setObjFrom(short id, sbyte tem) => objKill = MainObject.get_Object(id, tem);

    public override void setTimeRemove(short time)
    {
        timeRemove = time;
        kind?.renew();
    }

    public override void removeEff()
    {
        if (isRemove)
        {
            return;
        }

        base.removeEff();

        // What ends before its time still hits.
        if (timeAddNum == AtEnd || (f < timeAddNum && !isEff))
        {
            Guard.run("Skill damage", this, static effect => SkillHits.show(effect));
        }
    }

    /// <summary>A hit that has no sight of its own, or whose sight never came: it counts and shows its numbers at once.</summary>
    public static void hitUnseen(Object_Effect_Skill caster, mVector<Object_Effect_Skill> targets)
    {
        var hit = new EffectSkill { objKill = caster.actor, vecObjBeKill = targets };
        if (caster.tem != MainObject.CAT_MONSTER)
        {
            SkillHits.applyAtOnce(hit);
        }

        SkillHits.show(hit);
    }

    /// <summary>Shows further effects of a hit; returns the colour that they give to its number, or -1.</summary>
    public static int setAddEffKillPlus(int[] mtype, MainObject objFrom, MainObject objTo, long[] mplus) =>
        SkillHits.showExtras(mtype, objFrom, objTo, mplus);

    /// <summary>Plays a sound of the effect. Those of others may be left out when many sound at once.</summary>
    internal void play(int sound)
    {
        if (sound < 0)
        {
            return;
        }

        if (objKill == GameScreen.player)
        {
            mSound.playSound(sound, mSound.volumeSound);
        }
        else
        {
            GameScreen.addSoundEff(sound);
        }
    }

    private void set_New_Effect(int type, Object_Effect_Skill caster, mVector<Object_Effect_Skill> targets)
    {
        if (targets.size() == 0)
        {
            return;
        }

        typeEffect = type;
        vecObjBeKill = targets;
        objKill = caster.actor;
        objBeKillMain = targets.elementAt(0)?.actor;
        var look = makeKind();
        isEff |= look?.showsDamage is { } isShown ? !isShown : objKill == GameScreen.player;

        // Most that hit nobody are lights, which mustn't show a miss.
        timeAddNum = look == null && !SkillHits.hasDamage(this) ? 0 : AtEnd;
        if (look != null && objKill != null && objBeKillMain != null)
        {
            setPosition(objKill.x, objKill.y - objKill.hOne / 2, objBeKillMain.x, objBeKillMain.y - objBeKillMain.hOne / 2);
            if (MainObject.isInScreen(objKill) || MainObject.isInScreen(objBeKillMain))
            {
                kind = look;
                Direction = look.turnsCaster ? objKill.Direction = MainListSkill.setDirection(objKill, objBeKillMain) : objKill.Direction;
                look.cast();
            }
        }

        // A hit counts whether or not there is anything to see.
        if (!isEff && timeAddNum != 0 && caster.tem != MainObject.CAT_MONSTER)
        {
            SkillHits.applyAtOnce(this);
        }

        play(indexSound);
    }

    private SkillKind? makeKind()
    {
        if (kinds.TryGetValue(typeEffect, out var make))
        {
            return make(this);
        }

        Guard.note($"Skill effect {typeEffect} isn't drawn yet");
        return null;
    }
}
