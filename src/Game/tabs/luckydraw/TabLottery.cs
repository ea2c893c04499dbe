/*
 * Runs the draw in two stages told apart by isDrawing. At first everything is handed to an inner
 * TabShopNew that lists the rewards; its command reaches drawFor, which sends the request. Once
 * begin is called, the GlassGame takes over for good, since nothing sets isDrawing back. From then
 * on update steps the game and offers the buttons that fit its phase, and a lifted glass is
 * reported to the server by pick.
 */
namespace Vardeen.Tabs.LuckyDraw;

/// <summary>The lucky draw: the player chooses a reward, it goes under a glass, the glasses are shuffled, and one is lifted.</summary>
public sealed class TabLottery : MainTabNew
{
    private const int AskList = 0, Draw = 1, Pick = 2;
    private const int RewardSize = 20;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    /// <summary>
    /// The tab handed in is the inner list, so the draw itself is looked up through opened. Nothing
    /// happens when the window's first tab is no lottery.
    /// </summary>
    internal static readonly GoodsCommand choose = new(static () => T.select, static (tab, _) => opened?.drawFor(tab.idSelect));

    internal readonly GlassGame game;

    private readonly TabShopNew list;
    private readonly mVector<Item> rewards;
    private readonly mVector<MainEffect> vecEffEnd = new("TabLottery vecEffEnd");
    private readonly mVector<iCommand> buttons = new("TabLottery buttons");
    private readonly iCommand cmdStartDraw, cmdRepick, cmdContinue;
    private readonly mImage? emblem = mImage.createImage("/interface/rebuild.img");

    private bool isDrawing;
    /// <summary>
    /// Place of the reward in rewards. It outlives the round, so that cmdContinue can ask for the
    /// same one again.
    /// </summary>
    private int chosen;

    public TabLottery(string name, mVector<Item> rewards)
    {
        nameTab = name;
        typeTab = INVENTORY;
        this.rewards = rewards;
        list = new TabShopNew(rewards, SHOP, name, -1, TabShopNew.LOTTERY);
        game = new GlassGame(xBegin + wblack / 2, yBegin + hblack / 2);
        cmdStartDraw = new iCommand(T.startdraw, game.start);
        cmdRepick = new iCommand(T.chonlai, static () => TabRebuildItem.order(static () => GlobalService.gI().request_LotteryItems(AskList, 0)));
        cmdContinue = new iCommand(T.choitiep, () => drawFor(chosen));
    }

    /// <summary>The draw whose window was opened last.</summary>
    internal static TabLottery? opened => GameCanvas.shopNpc?.VecTabScreen.elementAt(0) as TabLottery;

    private Item? reward => rewards.elementAt(chosen);

    /// <summary>The reward goes under a glass.</summary>
    public void begin(int glass)
    {
        // The popup and the picture under the glass both come from chosen, so drawFor has to have
        // set it before this runs.
        isDrawing = true;
        vecEffEnd.removeAllElements();
        game.hide(glass);
        popup.clear();
        // A reward without a name yet leaves the popup empty.
        if (reward is { itemName: not null } item)
        {
            popup.fill(item, hasHeader: true);
            // Room for one row is enough: at most two buttons are offered, and they stand side by
            // side.
            popup.placeBeside(iCommand.hButtonCmd);
        }
    }

    public override void init()
    {
        // A round under way is left as it stands when the tab is initialised again.
        if (!isDrawing)
        {
            list.init();
        }
    }

    public override void update()
    {
        if (!isDrawing)
        {
            list.update();
            return;
        }

        Guard.stepAll(vecEffEnd, static effect =>
        {
            effect.update();
            return effect.isStop;
        });
        game.update();
        // Comes after the game's step, so a phase reached in this step gets its buttons at once.
        offer();
    }

    public override void updatekey()
    {
        if (!isDrawing)
        {
            list.updatekey();
            return;
        }

        if (game.phase == GlassPhase.Choice)
        {
            // Without a key the step is 0 and the cursor stays. It goes round at the ends: left
            // from glass 0 gives (0 - 1 + 5) % 5 = 4.
            game.moveCursor(ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0);
            if (ListKeys.confirm())
            {
                pick(game.cursor);
            }
        }
        else if (ListKeys.leftSoft())
        {
            buttons.elementAt(0)?.perform();
        }
        else if (ListKeys.confirm())
        {
            // With one button both keys press it. When the round is over, the left key takes
            // cmdRepick and confirm takes cmdContinue, the last one.
            buttons.elementAt(buttons.size() - 1)?.perform();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        if (!isDrawing)
        {
            list.updatePointer();
            return;
        }

        if (Layers.isCovered)
        {
            return;
        }

        popup.updatePointer();
        foreach (var button in buttons)
        {
            button.updatePointer();
        }

        // The phase is tested first, so taps on the glasses are taken only while one may be
        // lifted. A miss gives -1 and fails the pattern.
        if (game.phase == GlassPhase.Choice && game.takeTap() is >= 0 and var glass)
        {
            pick(glass);
        }

        base.updatePointer();
    }

    public override void paint(mGraphics g)
    {
        if (!isDrawing)
        {
            list.paint(g);
            return;
        }

        StarBoard.paint(g, this, emblem);
        game.paint(g, paintReward);
        foreach (var effect in vecEffEnd)
        {
            effect.paint(g);
        }

        GameCanvas.resetTrans(g);
        if (Layers.isCovered)
        {
            return;
        }

        if (longwidth > 0)
        {
            popup.paintPopupContent(g, false);
        }

        foreach (var button in buttons)
        {
            button.paint(g, 0, 0);
        }
    }

    private void drawFor(int reward)
    {
        if (reward >= 0)
        {
            // Stored before the request goes out, because begin has only the glass to go by. The
            // parameter hides the property of the same name here.
            chosen = reward;
            TabRebuildItem.order(() => GlobalService.gI().request_LotteryItems(Draw, reward));
        }
    }

    private void pick(int glass)
    {
        // Lifting moves the game out of Choice, so one round sends one pick. The number sent is
        // that of the glass's first place, which is also where the effect is shown.
        var (x, y) = game.pick(glass);
        vecEffEnd.addElement(new EffectEnd(EffectEnd.END_EFF_FINISH_REBUILD, x, y));
        GlobalService.gI().request_LotteryItems(Pick, glass);
    }

    /// <summary>Shows the buttons of the moment.</summary>
    private void offer()
    {
        var (first, second) = game.phase switch
        {
            GlassPhase.Ready => (cmdStartDraw, null),
            GlassPhase.Over => (cmdRepick, cmdContinue),
            _ => ((iCommand?)null, (iCommand?)null),
        };
        // The first button tells the phases apart: start, repick or none. The second follows from
        // it and needs no test, and the buttons are not rebuilt at each step.
        if (buttons.elementAt(0) == first)
        {
            return;
        }

        buttons.removeAllElements();
        // OfType drops the nulls, so a phase without buttons leaves the list empty.
        foreach (var button in new[] { first, second }.OfType<iCommand>())
        {
            buttons.addElement(button);
        }

        if (longwidth > 0)
        {
            setPosCmd(buttons);
            return;
        }

        for (var i = 0; i < buttons.size(); i++)
        {
            // Centres of buttons set side by side from the left edge: with a width of 60 they are
            // at 32 and 92.
            var x = (2 * i + 1) * iCommand.wButtonCmd / 2 + 2;
            buttons.elementAt(i)!.setPos(x, GameCanvas.h - iCommand.hButtonCmd / 2 - 2, null, buttons.elementAt(i)!.caption);
        }
    }

    /// <summary>
    /// Handed to GlassGame.paint, which calls it for the flying reward and again for the lucky
    /// glass once one is lifted.
    /// </summary>
    private void paintReward(mGraphics g, int x, int y)
    {
        g.drawImage(imgHotKey, x, y, Centred, mGraphics.isFalse);
        reward?.paintItem_notnum(g, x, y, RewardSize, 0, 0);
    }
}
