/*
 * Registers goods icons with a gallery by path, size and drawing callback, and serves two JSON
 * lists beside them. Most numbers in the paths are positions in shared arrays, from which
 * GoodsList counts its icons too. Inserting an entry in the middle of such an array therefore
 * shifts the pictures and the list together.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Goods;

/// <summary>Icons of everything that one can own or learn.</summary>
public static class GoodsArt
{
    public const int SIDE = 20;

    /// <summary>Skills by class. Their icons are numbered through.</summary>
    public static readonly Skill[][] skills = [WarriorSkills.all, AssassinSkills.all, MageSkills.all, GunnerSkills.all, PainterSkills.all, SpearmanSkills.all];

    public static void add(Gallery gallery)
    {
        var icon = 0;
        foreach (var skill in skills.SelectMany(all => all))
        {
            // The number is taken while the path is built, so it runs on from one class to the
            // next; the callback keeps hold of the skill alone.
            gallery.add($"/resLocal/skill/iconSkill_{icon++:00}", SIDE, SIDE, canvas => SkillPlate.draw(canvas, skill));
        }

        Equipment.add(gallery);
        Overlays.add(gallery);
        gallery.serve("/goods/goods.json", GoodsList.goods());
        gallery.serve("/effects/effects.json", GoodsList.effects());
        for (var i = 0; i < Potions.all.Length; i++)
        {
            // The files are counted from one.
            gallery.add($"/resLocal/potion/potionIcon_{i + 1:00}", 18, 20, Potions.all[i].draw);
        }

        for (var i = 0; i < Materials.all.Length; i++)
        {
            gallery.add($"/resLocal/material/{i}", SIDE, SIDE, Materials.all[i].draw);
        }

        for (var i = 0; i < Materials.fragments.Length; i++)
        {
            // Fragments start at FRAGMENTS, as in GoodsList. More materials than that would run
            // into these paths.
            gallery.add($"/resLocal/material/{Materials.FRAGMENTS + i}", SIDE, SIDE, Materials.fragments[i].draw);
        }

        for (var i = 0; i < QuestItems.all.Length; i++)
        {
            gallery.add($"/resLocal/iconq/{i}", 18, 18, QuestItems.all[i].draw);
        }

        for (var i = 0; i < PetHeads.all.Length; i++)
        {
            gallery.add($"/resLocal/pet/icon/icon_pet_{i}", SIDE, SIDE, PetHeads.all[i].draw);
        }
    }
}
