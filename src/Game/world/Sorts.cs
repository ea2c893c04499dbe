namespace Vardeen.World;

/// <summary>The game's lists in order. All sorts ascend and keep the order of equals.</summary>
public static class Sorts
{
    extension(CRes)
    {
        /// <summary>Actors by the depth at which they are painted.</summary>
        public static void quickSort(mVector<MainObject> actors) => StableSort.sort(actors.asSpan(), static actor => actor!.ySort);

        /// <summary>Decorations by the depth at which they are painted.</summary>
        public static void quickSort1(mVector<MainItemMap> items) => StableSort.sort(items.asSpan(), static item => item!.y);

        public static MainInfoItem[] selectionSort(MainInfoItem[] attributes)
        {
            StableSort.sort(attributes.AsSpan(), static attribute => attribute.id);
            return attributes;
        }

        /// <summary>Skills by their id, except that <see cref="swapSkills"/> leaves some in place.</summary>
        public static mVector<Skill> selectionSortIDSkill(mVector<Skill> skills) => swapSkills(skills, static skill => skill.Id);

        /// <summary>Skills by the level from which they can be learned.</summary>
        public static mVector<Skill> selectionSortSkill(mVector<Skill> skills) => swapSkills(skills, static skill => skill.lvMin);

        public static mVector<Item> selectionSortInven(mVector<Item> items)
        {
            StableSort.sort(items.asSpan(), static item => item!.IndexSort);
            return items;
        }
    }

    /// <summary>
    /// Brings the smallest of the rest forward, but never exchanges two skills of the same level. Players' settings are kept
    /// by place in the order that comes of it.
    /// </summary>
    private static mVector<Skill> swapSkills(mVector<Skill> list, Func<Skill, int> key)
    {
        var skills = list.asSpan();
        for (var i = 0; i < skills.Length - 1; i++)
        {
            var least = i;
            for (var j = i + 1; j < skills.Length; j++)
            {
                if (key(skills[j]!) < key(skills[least]!))
                {
                    least = j;
                }
            }

            if (skills[i]!.lvMin != skills[least]!.lvMin)
            {
                (skills[i], skills[least]) = (skills[least], skills[i]);
            }
        }

        return list;
    }
}
