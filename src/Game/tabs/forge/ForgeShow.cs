/*
 * Steps through a result by the state in TabRebuildItem.isBeginEff, where 0 means idle.
 * TabRebuildItem.begin sets it to 1, and each update of the tab then runs one state: Begin,
 * Gather, Success or Failure, Result, End, and back to 0. The tab takes no keys for the work until
 * then, and settle can cut the sequence short.
 */
namespace Vardeen.Tabs.Forge;

/// <summary>
/// How a result is shown: sparks fly into the middle, a star gathers them, then the work has succeeded or failed, and at
/// last the smith says so. Every code that a server may send comes to that end.
/// </summary>
internal sealed class ForgeShow(TabRebuildItem tab)
{
    /// <summary>
    /// Success and Failure are also compared with the server's code in isNextRebuild, so 3 and 4
    /// can't be renumbered here alone.
    /// </summary>
    private const int Begin = 1, Gather = 2, Success = 3, Failure = 4, Result = 5, End = 6;
    private const int StepsToStar = 10, HiddenSteps = 15, MostSteps = 100, SmokeTime = 300;

    /// <summary>
    /// Counts updates twice over: up to the star in gather, then the length of Result in tell. It
    /// must be 0 on entering either.
    /// </summary>
    private int steps;
    private long starSince;

    /// <summary>The new item is still behind the light.</summary>
    public bool isHidden => TabRebuildItem.isBeginEff == Result && steps <= HiddenSteps && !tab.mode.isOpen;

    public bool hasFailed => TabRebuildItem.isBeginEff == Result && TabRebuildItem.isNextRebuild == Failure;

    public void update()
    {
        switch (TabRebuildItem.isBeginEff)
        {
            case Begin:
                begin();
                break;
            case Gather:
                gather();
                break;
            case Success:
                succeed();
                break;
            case Failure:
                fail();
                break;
            case Result:
                tell();
                break;
            case End:
                tab.mode.finish();
                TabRebuildItem.isBeginEff = 0;
                break;
        }
    }

    private static void turnTo(int state) => TabRebuildItem.isBeginEff = (sbyte)state;

    private void begin()
    {
        // Old effects go before the sparks are added, or they would play on among them.
        TabRebuildItem.vecEffRe.removeAllElements();
        tab.mode.addSparks(tab);
        steps = 0;
        turnTo(Gather);
    }

    private void gather()
    {
        if (steps < StepsToStar)
        {
            steps++;
            if (steps == StepsToStar)
            {
                mSound.playSound(mSound.SOUND_EFF_CUONGHOA1, mSound.volumeSound);
                // From here on the wait is measured in milliseconds, no longer in updates.
                starSince = GameCanvas.timeNow;
                var (x, y) = tab.placeOf(tab.mode.centre);
                TabRebuildItem.addEffectRebuild(EffectSkill.EFF_STAR_LINE_IN, x, y, tab.mode.starTime);
            }
        }
        else if (GameCanvas.timeNow - starSince > tab.mode.gatherTime)
        {
            // By default the star lasts 12100 ms but is gathered for 3700, so it is removed here;
            // otherwise tell would wait for it.
            TabRebuildItem.vecEffRe.removeAllElements();
            steps = 0;
            // Code 4 leads to Failure, while a code such as 7 goes straight to Result without
            // sound or effects. A mode that always succeeds ignores the code.
            turnTo(tab.mode.alwaysSucceeds ? Success : TabRebuildItem.isNextRebuild is Success or Failure ? TabRebuildItem.isNextRebuild : Result);
        }
    }

    private void succeed()
    {
        mSound.playSound(mSound.SOUND_EFF_CUONGHOA_OK, mSound.volumeSound);
        var (x, y) = tab.placeOf(tab.mode.centre);
        TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_LEVEL_UP_REBUILD, x, y - 11);
        TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_EFF_LV_UP_REBUILD, x, y);
        TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_EFF_FINISH_REBUILD, x, y);
        turnTo(Result);
    }

    private void fail()
    {
        mSound.playSound(mSound.SOUND_EFF_CUONGHOA_FAIL, mSound.volumeSound);
        var (x, y) = tab.placeOf(tab.mode.centre);
        TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_DIE_MONSTER, x, y);
        TabRebuildItem.addEffectRebuild(EffectSkill.EFF_SMALL_SMOKE, x, y - 11, SmokeTime);
        TabRebuildItem.addEffectRebuild(EffectSkill.EFF_SMALL_SMOKE, x, y - 11, SmokeTime);
        turnTo(Result);
    }

    private void tell()
    {
        steps++;
        // Repeated on each update, so a change that reaches the bag during Result still shows.
        tab.mode.refresh();
        // Ends when the effects have run out, or after 100 updates if one of them lingers.
        if (TabRebuildItem.vecEffRe.size() == 0 || steps >= MostSteps)
        {
            TabRebuildItem.speak(TabRebuildItem.contentShow);
            turnTo(End);
        }
    }
}
