/*
 * Draws one frame of the map in layers: ground, marks lying on it, actors mixed with decorations,
 * then names, effects and speech. paint first shifts g by the shake and the camera, so the helpers
 * after it draw in world coordinates, and what is drawn later covers what came before. List
 * elements pass through Guard.run one at a time. The depth pass relies on WorldSteps having sorted
 * Vecplayers. shake also counts LoadMap.timeVibrateScreen down, so a shake lasts a number of
 * painted frames, not of world steps.
 */
using static Vardeen.Shell.MainScreen;
using static Vardeen.World.GameScreen;

namespace Vardeen.World;

/// <summary>Paints everything on the map, from the ground up. What fails leaves the rest in the picture.</summary>
internal static class WorldPainter
{
    /// <summary>
    /// Splits the range of LoadMap.timeVibrateScreen: 1 to 100 shakes sideways and vertically, 101
    /// and above only vertically.
    /// </summary>
    private const int ShakesBothWays = 100;
    private const int SeaTiles = 9, SeaColor = 0x059BC2;

    public static void paint(mGraphics g, GameScreen screen)
    {
        var (dx, dy) = shake();
        g.translate(dx, dy);
        g.translate(-cameraMain.xCam, -cameraMain.yCam);
        paintGround(g, screen);
        paintMarks(g, screen);
        paintByDepth(g);
        paintAbove(g);
    }

    /// <summary>How far this frame is off its place while the ground shakes.</summary>
    private static (int dx, int dy) shake()
    {
        var left = LoadMap.timeVibrateScreen;
        if (left < 1)
        {
            return (0, 0);
        }

        // From 103 the counter gives three frames of vertical shake, at 103, 102 and 101, then
        // jumps to -1. A plain countdown would slip to 100 there and go on shaking both ways for a
        // hundred frames more. From 3 it just runs 3, 2, 1, 0.
        LoadMap.timeVibrateScreen = left == ShakesBothWays + 1 ? -1 : left - 1;
        var dy = CRes.random_Am_0(3);
        return (left <= ShakesBothWays ? CRes.random_Am(0, 2) : 0, dy);
    }

    private static void paintGround(mGraphics g, GameScreen screen)
    {
        var map = GameCanvas.loadmap;
        GameCanvas.mapBack?.paint(g);
        // The fill starts at the camera's corner because g is already shifted by the camera; from
        // 0, 0 it would miss the view once the camera moves. It has to come before map.paint, or
        // it would cover the tiles.
        if (LoadMap.idTile == SeaTiles)
        {
            g.setColor(SeaColor);
            g.fillRect(cameraMain.xCam, cameraMain.yCam, GameCanvas.w, GameCanvas.h, mGraphics.isFalse);
        }

        map.paint(g);
        EstateView.Paint(g);
        AmbientMapEffects.paint(g);
        infoGame.paintShip(g);
        // A full tint spans the whole map rather than the view. Otherwise a width below 1 stands
        // for no rectangle at all.
        if (screen.isFullScreen)
        {
            g.drawRecAlpa(0, 0, map.maxWMap, map.maxHMap, screen.colorRec);
        }
        else if (screen.wRec >= 1)
        {
            g.fillRecAlpla(screen.xRec, screen.yRec, screen.wRec, screen.hRec, screen.colorRec);
        }
    }

    private static void paintMarks(mGraphics g, GameScreen screen)
    {
        paintPointEffects(g, isTop: true);
        paintAll(g, LoadMap.Thacnuoc, static (g, waterfall) => waterfall.paint(g));
        paintAll(g, vecStep, static (g, mark) => mark.paint(g));
        paintAll(g, vecEffInMap, static (g, mark) => mark.paint(g));
        if (help.Step >= 0 && screen.isOpen())
        {
            help.paintHelpFrist(g);
        }

        // WorldSteps counts timeFocus down. With nFrame 4, a timeFocus of 8 gives frame 0, 7 and 6
        // give 1, 5 and 4 give 2, 3 and 2 give 3. Above 9 the difference turns negative: 12 gives
        // -2, which the added nFrame and second remainder bring to 2. The pattern's nFrame > 0
        // keeps the remainder from dividing by zero.
        if (Player.timeFocus >= 1 && player.posTransRoad != null && Player.xFocus >= 0
            && PaintInfoGameScreen.fraFocusIngame is { nFrame: > 0 } mark)
        {
            // The four frames run backwards, two steps each.
            var frame = ((4 - Player.timeFocus / 2) % mark.nFrame + mark.nFrame) % mark.nFrame;
            mark.drawFrame(frame, Player.xFocus, Player.yFocus, mGraphics.TRANS_NONE, mGraphics.HCENTER | mGraphics.VCENTER, g);
        }

        EffectManager.lowEffects.paintAll(g);
        paintMonsterDieEffect(g);
        ItemMap.paintDieHouseArena(g);
    }

    /// <summary>
    /// Paints actors and decorations from back to front. Both lists are in order already. A decoration stands on the lower
    /// edge of its tile, and an actor on that very line is painted over it.
    /// </summary>
    private static void paintByDepth(mGraphics g)
    {
        // Merges two sorted lists in one pass, with item as the place reached in the decorations.
        // If wTile were 24, a decoration at y 76 would have its edge at 100 and be painted before
        // an actor of depth 100, but after one of depth 99. An unsorted list would break this,
        // since the inner loop stops at the first decoration that is too far forward.
        var items = LoadMap.mItemMap;
        var item = 0;
        foreach (var actor in Vecplayers)
        {
            var depth = actor.y + actor.ysai;
            for (; item < items.size() && items.elementAt(item)!.y + LoadMap.wTile <= depth; item++)
            {
                paintItem(g, items.elementAt(item)!);
            }

            if (!actor.isStop && !actor.isRemove)
            {
                paintActor(g, actor);
            }
        }

        // Decorations in front of the last actor are still left, or all of them when there are no
        // actors.
        for (; item < items.size(); item++)
        {
            paintItem(g, items.elementAt(item)!);
        }
    }

    private static void paintItem(mGraphics g, MainItemMap item) => Guard.run("Decoration paint", item, g, static (item, g) =>
    {
        if (item.isInScreen())
        {
            item.paint(g);
        }
    });

    /// <summary>
    /// The actor and g are handed over as arguments because a static lambda can't capture them. The
    /// screen test runs inside the guarded action too.
    /// </summary>
    private static void paintActor(mGraphics g, MainObject actor) => Guard.run("Actor paint", actor, g, static (actor, g) =>
    {
        if (MainObject.isInScreen(actor))
        {
            actor.paint(g);
        }
    });

    private static void paintAbove(mGraphics g)
    {
        paintAll(g, arrowsUp, static (g, arrow) => arrow.paint(g));
        paintPointEffects(g, isTop: false);
        paintMonsterEffect(g);
        paintPointEffects(g, isTop: false);
        paintExits(g);
        if (ObjFocus != null && ObjFocus.typeObject != MainObject.CAT_MONSTER)
        {
            ObjFocus.paintNameFocus(g);
        }

        paintQuestMarks(g);
        EffectManager.hiEffects.paintAll(g);
        paintAll(g, vecHightEffAuto, static (g, effect) => effect.paint(g));
        paintAll(g, VecNum, static (g, number) =>
        {
            if (!number.isRemove && !number.isStop && MainEffect.isInScreen(number.x, number.y, 10, 10))
            {
                number.paint(g);
            }
        });
        paintAll(g, vecWeather, static (g, weather) => weather.paint(g));
        FocusArrow.paintFocus(g);
        // Nothing in the world hides what somebody says.
        paintAll(g, Vecplayers, static (g, actor) =>
        {
            if (!actor.isStop && !actor.isRemove && MainObject.isInScreen(actor))
            {
                actor.chat?.paint(g);
            }
        });
    }

    /// <summary>Nobody who stands before a villager hides the mark.</summary>
    private static void paintQuestMarks(mGraphics g)
    {
        foreach (var actor in Vecplayers)
        {
            // An actor without an ownVillager fails the pattern, so no separate null check is
            // needed.
            if (actor is { ownVillager.typeNPC: > Villager.NoQuest, isStop: false, isRemove: false } && MainObject.isInScreen(actor))
            {
                actor.label.paintQuestMark(g);
            }
        }
    }

    /// <summary>A hand and the name of the place behind each exit; both bob along the way out.</summary>
    private static void paintExits(mGraphics g)
    {
        // Runs 0 to 5 and starts again, so an exit with vx 2 is drawn 0, 2, 4, 6, 8 and 10 to the
        // side before it jumps back.
        var beat = GameCanvas.gameTick % 6;
        foreach (var exit in LoadMap.vecPointChange)
        {
            // A dis outside the table takes its nearest end: -1 uses the first entry. The table
            // must not be empty, as Math.Clamp throws when the upper bound is below the lower.
            var turn = LoadMap.mTranPointChangeMap[Math.Clamp(exit.dis, 0, LoadMap.mTranPointChangeMap.Length - 1)];
            g.drawRegion(AvMain.imgSelect, 0, 0, 12, 16, turn, exit.x + exit.vx * beat, exit.y + exit.vy * beat, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isFalse);
            AvMain.Font3dWhite(g, exit.name, exit.x2 + exit.vx * beat, exit.y2 + exit.vy * beat, exit.f);
        }
    }

    /// <summary>The looping overlays of arena houses.</summary>
    private static void paintMonsterEffect(mGraphics g) => paintAll(g, EffectMonster.listEffectMonster, static (g, overlay) => overlay.paint(g));

    /// <summary>The ruins of arena houses.</summary>
    private static void paintMonsterDieEffect(mGraphics g) => paintAll(g, EffectMonster.listEffectMonster, static (g, overlay) => overlay.paintDie(g));

    /// <summary>
    /// paint reaches paintTop before the actors and paintBottom after them, so go by the call
    /// order, not by the names.
    /// </summary>
    private static void paintPointEffects(mGraphics g, bool isTop) => paintAll(g, vecDataeff, isTop
        ? static (g, effect) => effect.paintTop(g, effect.x, effect.y)
        : static (g, effect) => effect.paintBottom(g, effect.x, effect.y));

    /// <summary>Paints the elements of a list. One that fails leaves the others in the picture.</summary>
    private static void paintAll<T>(mGraphics g, mVector<T> list, Action<mGraphics, T> paint) where T : class
    {
        foreach (var element in list)
        {
            Guard.run("Element paint", g, element, paint);
        }
    }
}
