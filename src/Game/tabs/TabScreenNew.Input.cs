/*
 * Routes keys and taps between the column of tabs and the content of the selected one. Keys follow
 * MainTabNew.Focus: with TAB they move through the column, with INFO they go to the tab itself,
 * while taps are offered to both. Opening a tab goes through SetInit, which hands it the focus,
 * and then through the tutorial: followHelp may move it on, and otherwise turnHelp is told of the
 * change. Keys stop while another layer covers the window, and the column also stops while a
 * rebuild effect runs.
 */
namespace Vardeen.Tabs;

public partial class TabScreenNew
{
    public override void updatekey()
    {
        if (Layers.isCovered)
        {
            return;
        }

        if (MainTabNew.Focus == MainTabNew.TAB && !isUpgrading)
        {
            updateColumnKeys();
        }

        base.updatekey();
        // Both conditions are read again: the column may have just handed over the focus, and a
        // layer may have opened in this step.
        if (MainTabNew.Focus == MainTabNew.INFO && !Layers.isCovered)
        {
            getCurrentTab()?.updatekey();
        }
    }

    public override void keyBack()
    {
        // Without a tab the comparison with true also fails, so the window closes.
        if (getCurrentTab()?.closeTop() != true)
        {
            cmdBack.perform();
        }
    }

    public override void updatePointer()
    {
        if (GameCanvas.takeTap(xTitle, yTitle, wTitle, hTitle))
        {
            GameCanvas.currentDialog = new ChucNangDialog();
            return;
        }

        if (Layers.isCovered)
        {
            return;
        }

        if (!isUpgrading)
        {
            updateColumnTap();
        }

        getCurrentTab()?.updatePointer();
        base.updatePointer();
    }

    /// <summary>A smith is at work; the player watches.</summary>
    private bool isUpgrading => getCurrentTab()?.typeTab == MainTabNew.REBUILD && TabRebuildItem.isBeginEff != 0;

    private void updateColumnKeys()
    {
        left = center = null;
        right = cmdBack;
        var old = selectTab;
        if (ListKeys.up())
        {
            selectTab--;
        }
        else if (ListKeys.down())
        {
            selectTab++;
        }

        selectTab = resetSelect(selectTab, VecTabScreen.size() - 1, true);
        if (ListKeys.left() || ListKeys.right())
        {
            SetInit();
        }

        if (selectTab != old)
        {
            cameraSub.yCam = cameraSub.yTo = 0;
        }

        var tab = getCurrentTab();
        // These two kinds are initialised in each step that the column has the keys, without
        // waiting for left or right.
        if (tab?.typeTab is MainTabNew.CONFIG or MainTabNew.FUNCTION)
        {
            tab.init();
        }

        // followHelp moves the tutorial as a side effect, so it runs even when the selection has
        // not changed.
        if (followHelp(tab))
        {
            tab?.init();
        }
        else if (selectTab != old)
        {
            turnHelp();
        }
    }

    private void updateColumnTap()
    {
        var layout = MainTabNew.gI();
        var top = GameCanvas.h / 5 + layout.yTab;
        var height = MainTabNew.wOneItem * VecTabScreen.size();
        if (!GameCanvas.takeTap(layout.xTab, top, MainTabNew.wOneItem + 2 * MainTabNew.wOne5, height))
        {
            return;
        }

        // With cells of 26, a tap 60 below the top gives 60 / 26 = 2, the third tab.
        var tapped = resetSelect((GameCanvas.py - top) / MainTabNew.wOneItem, VecTabScreen.size() - 1, false);
        if (tapped == selectTab)
        {
            return;
        }

        if (TabRebuildItem.resetItemReplace)
        {
            TabRebuildItem.itemFree = TabRebuildItem.itemPlus = TabRebuildItem.itemWing = null;
            TabRebuildItem.resetItemReplace = false;
        }

        selectTab = tapped;
        SetInit();
        if (!followHelp(getCurrentTab()))
        {
            turnHelp();
        }

        mSound.playSound(mSound.SOUND_EFF_CLICK, mSound.volumeSound);
    }

    /// <summary>A lesson about one tab shows the way back to it.</summary>
    private void turnHelp()
    {
        if (this == GameCanvas.AllInfo)
        {
            GameScreen.help.enterWindow();
        }
    }

    /// <summary>Moves the tutorial on when the player has opened the tab that it asked for.</summary>
    private static bool followHelp(MainTabNew? tab) => GameScreen.help.follow(tab?.typeTab switch
    {
        MainTabNew.EQUIP => Exercise.TurnToEquipment,
        MainTabNew.SKILLS => Exercise.TurnToSkills,
        MainTabNew.QUEST => Exercise.TurnToQuests,
        _ => Exercise.None,
    });
}
