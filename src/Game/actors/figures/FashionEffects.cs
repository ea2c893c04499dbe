namespace Vardeen.Actors.Figures;

/// <summary>Fashion animations by id, shared by all who wear them.</summary>
public static class FashionEffects
{
    public static readonly mHashTable<int, DataSkillEff> ALL_EFF_MAT_NA = new();

    /// <summary>The animation of a fashion id; null for -1. It paints nothing until it has been downloaded.</summary>
    public static DataSkillEff? getEffMatNa(int id)
    {
        if (id == -1)
        {
            return null;
        }

        var effect = ALL_EFF_MAT_NA.get(id);
        if (effect == null)
        {
            effect = new DataSkillEff((short)id) { typRequestImg = GameData.KIND_FASHION };
            ALL_EFF_MAT_NA.put(id, effect);
            GameData.getImgIcon((short)id, GameData.KIND_FASHION);
        }

        effect.timeRemove = GameCanvas.timeNow;
        return effect;
    }

    /// <summary>Drops the animations that nobody has worn for a while.</summary>
    public static void SetRemove()
    {
        foreach (var (id, effect) in ALL_EFF_MAT_NA)
        {
            if (CachedPicture.isIdle(effect.timeRemove))
            {
                ALL_EFF_MAT_NA.remove(id);
            }
        }
    }
}
