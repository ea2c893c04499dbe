/*
 * Creates effects over the map and files them in lists: EffectManager's low or high list, arrowsUp
 * for beams, VecNum for numbers. The addEffectKill forms differ in how they name source and
 * targets; party and target wrap plain ids into Object_Effect_Skill before an EffectSkill or
 * SkillStart takes them. checkAddEff first looks for a running effect to prolong, and addEffectNum
 * reuses the place of a finished number.
 */
namespace Vardeen.World;

// Everything that flashes, floats or flies over the map starts here.
public partial class GameScreen
{
    public static void addEffect2Vector(MainEffect eff) => (eff.levelPaint == -1 ? EffectManager.lowEffects : EffectManager.hiEffects).addElement(eff);

    public static void addEffectKill(int type, int idFrom, sbyte temFrom, mVector<Object_Effect_Skill> vec) =>
        SkillStart.start(type, party(idFrom, temFrom), vec);

    public static void addEffectKill(int type, int idFrom, sbyte temFrom, int idTo, sbyte temTo, long hpshow, long hplast) =>
        addEffectKill(type, idFrom, temFrom, idTo, temTo, hpshow, hplast, 0);

    /// <summary>
    /// One target is wrapped in a list of one, so it takes the same path as a skill with several.
    /// hpshow and hplast travel inside that target.
    /// </summary>
    public static void addEffectKill(int type, int idFrom, sbyte temFrom, int idTo, sbyte temTo, long hpshow, long hplast, sbyte sub) =>
        addEffect2Vector(new EffectSkill(type, party(idFrom, temFrom), target(idTo, temTo, hpshow, hplast), sub));

    public static void addEffectKill(int type, int idFrom, sbyte temFrom, mVector<Object_Effect_Skill> vec, sbyte sub)
    {
        if (EffectSkill.isMultiTarget(type))
        {
            SkillStart.addForEach(type, party(idFrom, temFrom), vec, sub);
        }
        else
        {
            addEffect2Vector(new EffectSkill(type, party(idFrom, temFrom), vec, sub));
        }
    }

    /// <summary>An effect at a point, bound to an actor.</summary>
    public static void addEffectKill(int type, int x, int y, int time, short id, sbyte tem) =>
        addEffect2Vector(new EffectSkill(type, x, y, time, id, tem));

    /// <summary>
    /// Here sub comes before time, but addEffectKillTime takes time first. Both are ints there, so
    /// swapping them would compile and show only as a wrong effect.
    /// </summary>
    public static void addEffectKillSubTime(int type, int idFrom, sbyte temFrom, mVector<Object_Effect_Skill> vec, sbyte sub, int time) =>
        addEffectKillTime(type, idFrom, temFrom, vec, time, sub);

    public static void addEffectKillSubTime(int type, int idFrom, sbyte temFrom, int idTo, sbyte temTo, long hpshow, long hplast, sbyte sub, int time) =>
        addEffectKillTime(type, idFrom, temFrom, target(idTo, temTo, hpshow, hplast), time, sub);

    /// <summary>
    /// The initializer runs after the constructor, so this timeRemove replaces whatever the
    /// constructor has set.
    /// </summary>
    public static void addEffectKillTime(int type, int idFrom, sbyte temFrom, mVector<Object_Effect_Skill> vec, int timeRemove, int subType) =>
        addEffect2Vector(new EffectSkill(type, party(idFrom, temFrom), vec, subType) { timeRemove = timeRemove });

    public static void addEffectEndKill(int type, int x, int y) => addEffect2Vector(new EffectEnd(type, x, y));

    public static void addEffectEndFromSv(int type, int id, int x, int y) => addEffect2Vector(new EffectEnd(type, id, x, y));

    public static void addEffectEndKill_Direction(int type, int x, int y, int direction, sbyte levelPaint) =>
        addEffect2Vector(new EffectEnd(type, x, y, direction, levelPaint));

    public static void addEffectEndKill_Time(int type, int x, int y, long timeRemove) => addEffect2Vector(new EffectEnd(type, x, y, timeRemove));

    public static void addEffectNew(int type, int x, int y, int time, short id, sbyte tem, short idFrom, sbyte temFrom, bool addLow)
    {
        var effect = new EffectSkill(type, x, y, time, id, tem);
        // The source is set before the effect is added, so the list doesn't receive it without
        // one. That list is picked by addLow and not by levelPaint, unlike in addEffect2Vector.
        effect.setObjFrom(idFrom, temFrom);
        (addLow ? EffectManager.lowEffects : EffectManager.hiEffects).addElement(effect);
    }

    /// <summary>Prolongs the status that an effect shows on an actor, or starts it.</summary>
    public static void checkAddEff(int type, int x, int y, int time, short id, sbyte tem, short idFrom, sbyte temFrom, bool addLow)
    {
        var effects = addLow ? EffectManager.lowEffects : EffectManager.hiEffects;
        for (var i = 0; i < effects.size(); i++)
        {
            // A match needs the same type and the same target by id and kind, and mustn't be
            // marked for removal; effects without a target are passed over. The first match ends
            // the search, so the status is prolonged instead of stacked.
            if (effects.elementAt(i) is { isRemove: false, objBeKillMain: { } actor } effect && effect.typeEffect == type && (actor.ID, actor.typeObject) == (id, tem))
            {
                effect.setTimeRemove((short)time);
                // Clearing the speed alone would leave the actor a destination to head for, so toX
                // and toY are set to where it stands.
                actor.vx = actor.vy = 0;
                actor.toX = actor.x;
                actor.toY = actor.y;
                actor.statuses.begin(type);
                return;
            }
        }

        addEffectNew(type, x, y, time, id, tem, idFrom, MainObject.CAT_MONSTER, addLow && type != EffectSkill.EFF_BOSS_Medusa2);
    }

    public static void addJobSkillEffect(MainObject? source, MainObject? target, int clazz, int rank)
    {
        // Accepted are classes 0 to 5 with rank 1 or 2; class 3 with rank 0 starts nothing. A null
        // target is passed on.
        if (source != null && clazz is >= 0 and <= 5 && rank is 1 or 2)
        {
            addEffect2Vector(new JobSkillEffect(source, target, clazz, rank));
        }
    }

    public static void addNewClassSkillEffect(MainObject? source, MainObject? target, mVector<MainObject>? targets, int clazz, int skillIndex)
    {
        if (source != null && clazz is ClassDefinitions.HOA_SU or ClassDefinitions.THUONG_SI)
        {
            addEffect2Vector(new NewClassSkillEffect(source, target, targets, clazz, skillIndex));
        }
    }

    public static void addHoaKyHenshinSkillEffect(MainObject? source, MainObject? target, mVector<MainObject>? targets, int skillIndex)
    {
        // A null source or one without a figure yields null, which isn't equal to true, so both
        // are refused along with figures that aren't premium.
        if (source?.ownFigure?.isPremiumHenshin() == true)
        {
            addEffect2Vector(new HoaKyHenshinSkillEffect(source, target, targets, skillIndex));
        }
    }

    /// <summary>The three shots of a siege cannon.</summary>
    public static void StartEffect_Chiemthanh(int type, int idFrom, sbyte temFrom, mVector<Object_Effect_Skill>? vec, sbyte sub)
    {
        if (MainObject.get_Object(idFrom, temFrom) is { } cannon)
        {
            SkillStart.fire(cannon);
        }
    }

    public static MainItemMap addEffectAuto(string key, string value) => new EffectAuto(key, value);

    public static void startNewMagicBeam(int type, MainObject from, MainObject to, int x, int y, long power, short effect, int effTail, int effEnd)
    {
        var beam = new MagicBeam();
        beam.set(type, x, y, power, effect, from, to);
        beam.setEff(effTail, effEnd);
        arrowsUp.addElement(beam);
    }

    /// <summary>A number over an actor. In a siege the player sees only the own ones.</summary>
    public static void addEffectNum(string content, int x, int y, int typeColor, int idFrom)
    {
        if (!infoGame.isMapchienthanh() || idFrom == player.ID)
        {
            addEffectNum(content, x, y, typeColor);
        }
    }

    public static void addEffectNum(string content, int x, int y, int typeColor)
    {
        var number = new EffectNum(content, x, y, typeColor);
        // A finished number gives up its place to the new one, which keeps the list from growing.
        // With three numbers of which the second has stopped, place is 1; with none stopped it is
        // 3, the size, and the number is appended.
        var place = find_Index_Stop(VecNum);
        if (place < VecNum.size())
        {
            VecNum.setElementAt(number, place);
        }
        else
        {
            VecNum.addElement(number);
        }
    }

    /// <summary>The place of the first number that has finished, or the end of the list.</summary>
    public static int find_Index_Stop(mVector<MainEffect> vec)
    {
        var i = 0;
        // An empty place or a number already marked for removal doesn't match, so the search walks
        // past it.
        while (i < vec.size() && vec.elementAt(i) is not { isStop: true, isRemove: false })
        {
            i++;
        }

        return i;
    }

    /// <summary>
    /// The id is narrowed to a short, so callers must pass one that fits.
    /// </summary>
    private static Object_Effect_Skill party(int id, sbyte kind) => new((short)id, kind);

    private static mVector<Object_Effect_Skill> target(int id, sbyte kind, long hpshow, long hplast)
    {
        var target = party(id, kind);
        target.setHP(hpshow, hplast);
        var targets = new mVector<Object_Effect_Skill>("GameScr vec");
        targets.addElement(target);
        return targets;
    }
}
