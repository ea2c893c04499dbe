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

        /// <summary>Skills by the level from which they can be learned.</summary>
        public static mVector<Skill> selectionSortSkill(mVector<Skill> skills)
        {
            StableSort.sort(skills.asSpan(), static skill => skill!.lvMin);
            return skills;
        }

        public static mVector<Item> selectionSortInven(mVector<Item> items)
        {
            StableSort.sort(items.asSpan(), static item => item!.IndexSort);
            return items;
        }
    }
}
