/*
 * Draws a villager, or only the work beside them, once for each step, and cuts the steps to one
 * common frame. A step is put together from separate pages for back, trunk, head and held things,
 * so that each can be shifted by the breath before it is laid on the ground page. Villagers supply
 * the parts through their overrides, and the order of the calls here decides what covers what. A
 * page is settled before trim measures it.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>A villager as they stand on a map.</summary>
public static class Figure
{
    /// <summary>
    /// Eyes that are neither laughing nor closed shut in this step only.
    /// </summary>
    private const int BLINK = 6;

    // Breath lifts the head a little farther than the chest.
    private static readonly int[] chest = [0, 0, 0, 1, 1, 1, 1, 0], head = [0, 0, 1, 2, 2, 2, 1, 0];

    /// <summary>All steps on canvases of one size, as small as they can be with the feet in the middle of the lower edge.</summary>
    public static Canvas[] draw(Villager villager)
    {
        return trim([.. Enumerable.Range(0, Villager.STEPS).Select(step => draw(villager, step))], 0);
    }

    /// <summary>Only what stands beside a villager.</summary>
    public static Canvas[] drawWork(Villager villager) => trim([.. Enumerable.Range(0, Villager.STEPS).Select(step =>
    {
        var page = PartSheet.blank();
        page.fill(Shape.ellipse(villager.shade.x + 2, 1, villager.shade.half, 6.5), Palette.stone[0], 0.45);
        villager.work(page, step);
        page.settle();
        return page;
    })], (int)villager.shade.x / Gallery.SCALE);

    private static Canvas[] trim(Canvas[] steps, int x)
    {
        // Column of the feet, or of the work when x is given, in the units of a settled page.
        var middle = PartSheet.FEET_X / Gallery.SCALE + x;
        Box[] boxes = [.. steps.Select(Box.around)];
        // The farther side counts in every step: with the middle at 50 and a box from 40 to 65 it
        // is 15, so the frame runs from 35 to 65. Using one frame for all steps keeps the figure
        // from jumping.
        var half = boxes.Max(box => Math.Max(middle - box.x, box.x + box.width - middle));
        int top = boxes.Min(box => box.y), bottom = boxes.Max(box => box.y + box.height);
        var frame = new Box(middle - half, top, half * 2, bottom - top);
        return [.. steps.Select(frame.cut)];
    }

    private static Canvas draw(Villager villager, int step)
    {
        var page = PartSheet.blank();
        page.fill(Shape.ellipse(0, 1, 24, 8), Palette.stone[0], 0.25);
        page.fill(Shape.ellipse(0, 1, 20, 5.5), Palette.stone[0], 0.27);
        if (villager.shade is { half: > 0 } shade)
        {
            // The villager's own shadow is cut out, or the ground would be darkened twice where
            // both meet.
            page.fill(Shape.ellipse(shade.x + 2, 1, shade.half, 6.5).minus(Shape.ellipse(0, 1, 24, 8)), Palette.stone[0], 0.45);
        }

        var hands = villager.hands(step);
        var outfit = villager.outfit;

        var body = PartSheet.blank();
        villager.carry(body, step);
        outfit.behind(body, Facing.Down, outfit);
        // What is behind the body breathes with the chest. The legs are drawn straight on the
        // page, so the feet stay still.
        page.draw(body, 0, chest[step]);
        Tailor.legs(page, Facing.Down, 0, outfit);
        // A fresh page, so that the trunk can come after the legs and cover their tops.
        body = PartSheet.blank();
        Clothes.upper(body, outfit, hands);
        page.draw(body, 0, chest[step]);

        var face = PartSheet.blank();
        Faces.head(face, Facing.Down, isElf: false, villager.skin);
        villager.hair(face);
        look(face, villager.eyes, step == BLINK);
        Clothes.brows(face, villager.brows);
        // Headwear comes after hair, eyes and brows because it has to cover part of them.
        villager.wear(face);
        // The head always sits 2 lower than drawn, plus its breath: in step 3 it moves by 4 and
        // the chest by 1.
        page.draw(face, 0, 2 + head[step]);

        var held = PartSheet.blank();
        if (hands.isRightInFront)
        {
            // The arm comes before the held things, so the fist that hold draws covers its end.
            Tailor.arm(held, 10, hands.rightX, hands.rightY, outfit, 0);
        }

        villager.hold(held, hands, step);
        // The work goes on the page before the held things and without breath: it stands still,
        // and tools reach over it.
        villager.work(page, step);
        page.draw(held, 0, chest[step]);
        page.settle();
        return page;
    }

    private static void look(Canvas canvas, Eyes eyes, bool isBlinking)
    {
        // Tested first, so laughing eyes don't blink.
        if (eyes == Eyes.Laughing)
        {
            Faces.mood(canvas, Facing.Down, "cheerful");
        }
        else if (eyes == Eyes.Closed || isBlinking)
        {
            Faces.mood(canvas, Facing.Down, "closed");
        }
        else
        {
            Faces.eyes(canvas, Facing.Down, Faces.resting[0].iris, eyes == Eyes.Girl);
        }
    }
}
