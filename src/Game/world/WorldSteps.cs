/*
 * Moves the world on by one step: update runs the entries of the steps table in order, each
 * through Guard.run. The order carries meaning. Actors move before they are sorted and before the
 * camera follows the player, and lost targets are cleared before the contact button is placed,
 * which also needs the new camera position. Most lists go through Guard.stepAll, whose callback
 * updates an element and returns whether it is finished. WorldPainter later draws from the same
 * static lists.
 */
using static Vardeen.Shell.MainScreen;
using static Vardeen.World.GameScreen;

namespace Vardeen.World;

/// <summary>One step of the world. Each part of it, and each thing in it, fails on its own.</summary>
internal static class WorldSteps
{
    /// <summary>
    /// These are counts of steps or ticks, while the two below are distances in world units.
    /// </summary>
    private const int StopSteps = 5, SweepSteps = 200, CrowdSteps = 50, SoundSteps = 30;
    private const int CrowdDistance = 20, ContactHeight = 30;

    /// <summary>
    /// A new entry belongs after whatever it reads. The sort, for instance, needs the ySort values
    /// that stepActors has just written.
    /// </summary>
    private static readonly Action<GameScreen>[] steps =
    [
        static _ => AutoDailyQuestManager.Update(),
        static _ => Guard.stepAll(vecDataeff, static effect =>
        {
            effect.update();
            return effect.wantDetroy;
        }),
        static _ => stepMarks(vecEffInMap),
        static _ => Guard.stepAll(vecTimecountDown, static countdown =>
        {
            countdown.update();
            return countdown.wantdestroy;
        }),
        static _ => stepMarks(vecStep),
        static _ => Guard.stepAll(LoadMap.Thacnuoc, static waterfall =>
        {
            waterfall.update();
            return false;
        }),
        static _ => stepTutorial(),
        static _ => GameCanvas.mapBack?.updateCloud(),
        static _ => AmbientMapEffects.update(),
        static _ => Guard.stepAll(LoadMap.mItemMap, static item =>
        {
            if (item.TypeItem == MainItemMap.EFF_MAP)
            {
                item.update();
            }

            return false;
        }),
        static _ => stepActors(),
        static _ => stepProjectiles(),
        static _ => CRes.quickSort(Vecplayers),
        static _ => checkPaintNamearena(),
        static _ => stepNumbers(),
        static _ => moveView(),
        static _ => moveMiniMap(),
        static _ => stepWeather(),
        static _ => sweepPictures(),
        static _ => forgetMissing(),
        static screen => moveContactButton(screen.cmdGiaotiep),
        static _ => calmSounds(),
        static _ => EffectManager.hiEffects.updateAll(),
        static _ => EffectManager.lowEffects.updateAll(),
        static _ => Guard.stepAll(vecHightEffAuto, static effect =>
        {
            // The flag is read before the update, so an effect that finishes during this step is
            // reported done only in the next one and can still be painted in between.
            var isDone = effect.wantdestroy;
            effect.update();
            return isDone;
        }),
        static _ => infoGame.countTimeHS(),
        static _ => Guard.stepAll(EffectMonster.listEffectMonster, static overlay =>
        {
            overlay.update();
            return false;
        }),
    ];

    public static void update(GameScreen screen)
    {
        foreach (var step in steps)
        {
            Guard.run("World update", screen, step);
        }
    }

    private static void stepMarks(mVector<Point> marks) => Guard.stepAll(marks, static mark =>
    {
        mark.updateInMap();
        return mark.isRemove;
    });

    /// <summary>
    /// A negative help.Step means that there is no tutorial to update. The focus countdown is
    /// independent of it and stops at 0, where WorldPainter no longer draws the mark.
    /// </summary>
    private static void stepTutorial()
    {
        if (help.Step >= 0)
        {
            help.updateHelp();
        }

        if (Player.timeFocus > 0)
        {
            Player.timeFocus--;
        }
    }

    /// <summary>
    /// Removal takes two steps: isRemove is set in one, and the actor is reported finished at the
    /// start of the next. In between, the painter skips it and forgetMissing can let go of it as
    /// ObjFocus. With timeStop starting at 0, the fifth stopped step sets isRemove and the sixth
    /// reports it.
    /// </summary>
    private static void stepActors() => Guard.stepAll(Vecplayers, static actor =>
    {
        if (actor.isRemove)
        {
            return true;
        }

        if (actor.isStop)
        {
            actor.isRemove = ++actor.timeStop >= StopSteps;
        }
        else
        {
            stepActor(actor);
        }

        return false;
    });

    private static void stepActor(MainObject actor)
    {
        try
        {
            actor.update();
        }
        catch (Exception failure)
        {
            // A monster can be sent again; a player has to stay.
            actor.isRemove |= actor.typeObject == MainObject.CAT_MONSTER;
            Guard.report($"{actor.GetType().Name} {actor.ID} update", failure);
        }

        // Set after the catch, so an actor whose update failed is still sorted by where it stands
        // now. The sum is the same depth that WorldPainter compares with the decorations.
        actor.ySort = actor.y + actor.ysai;
    }

    private static void stepProjectiles() => Guard.stepAllBackwards(arrowsUp, static arrow =>
    {
        arrow.update();
        return arrow.wantDestroy;
    });

    /// <summary>Marks players who stand so close that their names need another layout.</summary>
    private static void checkPaintNamearena()
    {
        // Comparing all pairs is costly in a crowd, so it happens on every fiftieth tick and the
        // flags hold their values until then.
        if (GameCanvas.gameTick % CrowdSteps != 0)
        {
            return;
        }

        var actors = Vecplayers.asSpan();
        // All flags are cleared before any pair is compared; clearing them inside the pair loop
        // would wipe marks set by an earlier pair.
        foreach (var actor in actors)
        {
            actor!.Namearena = false;
        }

        for (var i = 0; i < actors.Length; i++)
        {
            var one = actors[i]!;
            if (one.typeObject != MainObject.CAT_PLAYER)
            {
                continue;
            }

            // Starting at i + 1 meets each pair once, which is enough because a match marks both
            // players. The limit applies to each axis and includes 20: players 20 apart both ways
            // match, 21 apart on one axis don't.
            for (var j = i + 1; j < actors.Length; j++)
            {
                var other = actors[j]!;
                if (other.typeObject == MainObject.CAT_PLAYER && Math.Abs(one.x - other.x) <= CrowdDistance && Math.Abs(one.y - other.y) <= CrowdDistance)
                {
                    one.Namearena = other.Namearena = true;
                }
            }
        }
    }

    /// <summary>
    /// A stopped number isn't updated, but it stays in the list until isRemove is set.
    /// </summary>
    private static void stepNumbers() => Guard.stepAll(VecNum, static number =>
    {
        if (!number.isRemove && !number.isStop)
        {
            number.update();
        }

        return number.isRemove;
    });

    private static void moveView()
    {
        // The first case that fits wins: the end of the show centres the camera range, a quest
        // talk frames both speakers, a dragged view follows the drag, and otherwise the player is
        // in the middle. When a quest is open but its speaker isn't found, the drag is ignored and
        // the view follows the player. In a talk with hh 160, the lower of the two stands 200
        // below the top of the view.
        if (LoadMap.isShowEffAuto == LoadMap.EFF_PHOBANG_END)
        {
            cameraMain.moveCamera(cameraMain.xLimit / 2, cameraMain.yLimit / 2);
        }
        else if (player.currentQuest is { } quest && MainObject.get_Object(quest.idNPCChat, MainObject.CAT_NPC) is { } speaker)
        {
            // Both stand over the words.
            cameraMain.moveCamera(player.x - GameCanvas.hw, Math.Max(speaker.y, player.y) - (GameCanvas.hh + GameCanvas.hh / 4));
        }
        else if (isMoveCamera && player.currentQuest == null)
        {
            cameraMain.setCameraWithLim(xCur - xMoveCam, yCur - yMoveCam);
        }
        else
        {
            cameraMain.moveCamera(player.x - GameCanvas.hw, player.y - GameCanvas.hh);
        }

        cameraMain.UpdateCamera();
    }

    private static void moveMiniMap()
    {
        var map = GameCanvas.minimap;
        var side = MiniMap.wMini;
        // Counts in tiles, then scales to the minimap. With wTile 24, x 480 is tile 20; on a
        // minimap of maxX 16 that is 12 past the half, so a side of 4 gives 48.
        map.miniCamera.moveCamera(side * (player.x / LoadMap.wTile - map.maxX / 2), side * (player.y / LoadMap.wTile - map.maxY / 2));
        map.miniCamera.UpdateCamera();
    }

    private static void stepWeather()
    {
        if (vecWeather.size() == 0)
        {
            return;
        }

        Guard.stepAll(vecWeather, static weather =>
        {
            weather.update();
            var isEmpty = weather.list.size() == 0;
            // isEmpty is taken after the update, so particles that vanished in this step count.
            // THIEN_THACH ends on isStop even with particles left, CLOUD needs both conditions,
            // and other types end when their list is empty.
            return weather.type switch
            {
                AnimateEffect.THIEN_THACH => weather.isStop,
                AnimateEffect.CLOUD => weather.isStop && isEmpty,
                _ => isEmpty,
            };
        });
        // Reached only if there was weather when the step began, so the wind rests while the list
        // is empty.
        AnimateEffect.updateWind();
    }

    private static void sweepPictures()
    {
        if (GameCanvas.gameTick % SweepSteps != 0)
        {
            return;
        }

        ImageEffect.SetRemove();
        ImageEffectAuto.SetRemove();
        DataSkillEff.SetRemove();
        CRes.setRemoveCharPartInfo();
        GameData.SetRemove();
        FashionEffects.SetRemove();
        EffectAuto.SetRemove();
    }

    private static void forgetMissing()
    {
        // A null target doesn't match the pattern, so nothing happens without one. For autoItem,
        // setSaveAuto is called only when a choice was dropped, and after it is null.
        if (ObjFocus is { isRemove: true })
        {
            ObjFocus = null;
        }

        if (Player.autoItem is { isremove: true })
        {
            Player.autoItem = null;
            MainRMS.setSaveAuto();
        }
    }

    /// <summary>The contact button floats over the chosen player for a while.</summary>
    private static void moveContactButton(iCommand cmdGiaotiep)
    {
        if (timePaintCmdGiaotiep <= 0)
        {
            return;
        }

        // The button needs its player to be both present and still the focus; otherwise the time
        // left drops to 0 at once. The camera is subtracted to get a place on the screen: y 300
        // with yCam 100 and hOne 40 gives 130.
        if (MainObject.get_Object(cmdGiaotiep.IdGiaotiep, MainObject.CAT_PLAYER) is { } chosen && chosen == ObjFocus)
        {
            cmdGiaotiep.setPosXY(chosen.x - cameraMain.xCam, chosen.y - cameraMain.yCam - chosen.hOne - ContactHeight);
            timePaintCmdGiaotiep--;
        }
        else
        {
            timePaintCmdGiaotiep = 0;
        }
    }

    private static void calmSounds()
    {
        // Lowers the count by one on every thirtieth tick and never below 0, so a count of 3 needs
        // three such ticks to clear.
        if (demNumSoundEff > 0 && GameCanvas.gameTick % SoundSteps == 0)
        {
            demNumSoundEff--;
        }
    }
}
