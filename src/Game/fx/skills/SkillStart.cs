namespace Vardeen.Fx.Skills;

/// <summary>Starts what an attack shows: one effect, one for each target, or two kinds at once.</summary>
internal static class SkillStart
{
    private const int SiegeEffects = 20;

    // Where the shots of a siege volley land, from the cannon.
    private static readonly int[] siegeX = [-72, 0, 120], siegeY = [144, 192, 120];
    private const int SiegeLeft = 216, SiegeRight = 384;

    /// <summary>Kinds that are two effects at once, from <see cref="EffectSkill.EFF_BIG_SWORD_115"/> on: an effect for each target, or one for all.</summary>
    private static readonly (int first, bool isFirstEach, int second, bool isSecondEach)[] volleys =
    [
        (EffectSkill.EFF_KIEM_LV6, false, EffectSkill.EFF_BOSS_SOI_1, false),
        (EffectSkill.EFF_ARROW_RAIN, false, EffectSkill.EFF_POISON_NOVA, false),
        (EffectSkill.EFF_SUNG_RAIN_ROCKET, false, EffectSkill.EFF_SUNG_BAO_DAN, true),
        (EffectSkill.EFF_BOSS_NOEL_2, false, EffectSkill.EFF_BOSS_NOEL_3, false),
        (EffectSkill.EFF_KIEM_LV7, true, EffectSkill.EFF_STONE_DROP_MORE, false),
        (EffectSkill.EFF_2KIEM_LV4, false, EffectSkill.EFF_2KIEM_CRI, true),
        (EffectSkill.EFF_SUNG_LASER, true, EffectSkill.EFF_SUNG_RAIN_LIGHTNING, false),
        (EffectSkill.EFF_PS_DONGDAT, false, EffectSkill.EFF_PS_XUNGKICH, true),
    ];

    public static void start(int type, Object_Effect_Skill objfire, mVector<Object_Effect_Skill> vec)
    {
        var volley = type - EffectSkill.EFF_BIG_SWORD_115;
        if ((uint)volley < (uint)volleys.Length)
        {
            var (first, isFirstEach, second, isSecondEach) = volleys[volley];

            // Both show the same hit: its numbers come with one of them.
            addPart(first, isFirstEach, isSilent: isFirstEach, objfire, vec);
            addPart(second, isSecondEach, isSilent: !isFirstEach, objfire, vec);
            return;
        }

        var effect = new EffectSkill(type, objfire, vec, 0);
        if (objfire.actor != GameScreen.player && (GameScreen.infoGame.isMapchienthanh() || GameScreen.infoGame.ismapHouse(GameCanvas.loadmap.idMap)))
        {
            // Crowded maps show no more of what others do once the other layer is full.
            var otherLayer = effect.levelPaint == -1 ? EffectManager.hiEffects : EffectManager.lowEffects;
            if (otherLayer.size() > SiegeEffects)
            {
                return;
            }
        }

        GameScreen.addEffect2Vector(effect);
    }

    public static void addForEach(int type, Object_Effect_Skill caster, mVector<Object_Effect_Skill> targets, sbyte sub, bool isSilent = false)
    {
        for (var i = 0; i < targets.size(); i++)
        {
            if (targets.elementAt(i) is { } target)
            {
                var one = new mVector<Object_Effect_Skill>("GameScr vector");
                one.addElement(target);
                GameScreen.addEffect2Vector(silenced(new EffectSkill(type, caster, one, sub), isSilent));
            }
        }
    }

    /// <summary>The shots of a siege cannon, which stands on one side of the map or the other.</summary>
    public static void fire(MainObject cannon)
    {
        if (cannon.x is > SiegeLeft and < SiegeRight)
        {
            return;
        }

        var side = cannon.x <= SiegeLeft ? (sbyte)0 : (sbyte)1;
        for (var i = 0; i < siegeX.Length; i++)
        {
            EffectManager.addHiEffect(new EffectSkill(cannon.x, cannon.y + 12, cannon.x + siegeX[i], cannon.y + siegeY[i], side));
        }
    }

    private static void addPart(int type, bool isEach, bool isSilent, Object_Effect_Skill caster, mVector<Object_Effect_Skill> targets)
    {
        if (isEach)
        {
            addForEach(type, caster, targets, 0, isSilent);
        }
        else
        {
            GameScreen.addEffect2Vector(silenced(new EffectSkill(type, caster, targets, 0), isSilent));
        }
    }

    private static EffectSkill silenced(EffectSkill effect, bool isSilent)
    {
        effect.isEff |= isSilent;
        return effect;
    }
}
