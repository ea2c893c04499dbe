using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>Icons of equipment. A thing's icon is numbered by its look and its kind, so that it shows what is worn.</summary>
public static class Equipment
{
    private const int KINDS = 20, CLASSES = 6, RANKS = 4;
    private const int Coat = 0, Trousers = 1, Hat = 2, Gloves = 3, Ring = 4, Necklace = 5, Shoes = 6, Back = 7;

    private static readonly int[] weaponKinds = [8, 9, 11, 10, 12, 17];
    private static readonly int[] hats = [.. Enumerable.Range(0, 8), .. Enumerable.Range(148, 25), .. Enumerable.Range(208, 7)];

    public static void add(Gallery gallery)
    {
        void icon(int look, int kind, Action<Canvas> draw) => gallery.add($"/resLocal/icon/icon_{look * KINDS + kind}", GoodsArt.SIDE, GoodsArt.SIDE, draw);

        for (int i = 0; i < Wardrobe.outfits.Length; i++)
        {
            Outfit outfit = Wardrobe.outfits[i];
            icon(i, Coat, canvas => Apparel.coat(canvas, outfit));
            icon(i, Trousers, canvas => Apparel.trousers(canvas, outfit));
        }
        for (int i = 0; i < hats.Length; i++)
        {
            int index = i;
            icon(hats[i], Hat, canvas => Apparel.hat(canvas, index));
        }
        for (int i = 0; i < RANKS; i++)
        {
            int rank = i;
            icon(rank, Gloves, canvas => Jewels.gloves(canvas, rank));
            icon(rank, Ring, canvas => Jewels.ring(canvas, rank));
            icon(rank, Necklace, canvas => Jewels.necklace(canvas, rank));
            icon(rank, Shoes, canvas => Jewels.shoes(canvas, rank));
            icon(rank, Back, canvas => Wings.show(canvas.view(20, 37, 0.45), rank));
            for (int clazz = 0; clazz < CLASSES; clazz++)
            {
                int owner = clazz;
                icon(rank, weaponKinds[clazz], canvas => Apparel.weapon(canvas, owner, rank));
            }
        }
    }
}
