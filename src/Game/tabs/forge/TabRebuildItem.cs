namespace Vardeen.Tabs.Forge;

/// <summary>
/// A smith's work on items that the bag beside it puts in: an emblem with the cells, what the work needs, and its result,
/// which is hammered out before the player's eyes. What differs between the sorts of work is their <see cref="ForgeMode"/>.
/// </summary>
public class TabRebuildItem : MainTabNew
{
    /// <summary>Kinds of requests about gems.</summary>
    public const sbyte KHAM_NGOC = 0, GHEP_NGOC = 1, DUC_LO = 2;

    /// <summary>The kind of material that brings luck to an upgrade.</summary>
    public const sbyte TYPE_BUA_MAY_MAN = 11;

    public const int Gems = 5;

    private const int Cell = 20, PlainCell = 2;
    private const int NewsSteps = 5, StepsToClose = 90;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    /// <summary>End effects that play over the item cells.</summary>
    public static readonly mVector<MainEffect> vecEffRe = new("TabRebuildItem vecEffRe");

    /// <summary>The materials of upgrades: ids, names, and how many lie in the bag.</summary>
    public static short[] idMaterial = [];
    public static string?[] mNameMaterial = [];
    public static short[] numMaterialInven = [];

    /// <summary>What an upgrade costs, by the tier of the item.</summary>
    public static DataRebuildItem[] dataRebuild = [];

    /// <summary>How far the showing of a result has come, see <see cref="ForgeShow"/>; 0 while none is shown.</summary>
    public static sbyte isBeginEff;

    /// <summary>Code and words of the last result.</summary>
    public static sbyte isNextRebuild;
    public static string contentShow = "";

    /// <summary>A transfer or wings are done; the next visit begins with empty cells.</summary>
    public static bool resetItemReplace;

    /// <summary>What lies on the anvil, what a transfer takes from and gives to, and a wing.</summary>
    public static Item? itemRe, itemFree, itemPlus, itemWing;

    /// <summary>The piece whose result is being shown; another one may lie on the anvil already.</summary>
    public static Item? itemDone;

    /// <summary>The piece that the smith was given last. Until he says so, the one before is shown.</summary>
    public static Item? itemGiven;

    /// <summary>The charm that was offered last, and whether one is placed.</summary>
    public static Item? itemDaMayMan;
    public static bool isLucky;

    /// <summary>The chance as the server words it, and as it will be once the result has been seen.</summary>
    public static string tilemayman = "", tilemaymanafter = "";

    /// <summary>Gems or materials placed; for each, whether there are enough, and how many of how many.</summary>
    public static readonly mVector<Item> vecGem = new("TabRebuildItem vecGem");
    public static readonly sbyte[] numColor = new sbyte[Gems];
    public static readonly string[] numofGem = ["", "", "", "", ""];

    /// <summary>The recipe of wings: its number and name, materials and how many the bag has, price, level and minutes.</summary>
    public static int isChetao, priceWing, timeUseWing;
    public static string nameWing = "";
    public static DataRebuildItem[]? dataWing;
    public static int[] numWingMaterialInven = [];
    public static short lvReWing, idWingOk;

    /// <summary>The item's description is to be taken anew.</summary>
    public static sbyte countSetpaintinfo;

    private static readonly string[] levels = [.. Enumerable.Range(0, 128).Select(static tier => $"Lv {tier}")];

    /// <summary>The window that was opened last.</summary>
    private static TabRebuildItem? latest;

    internal readonly ForgeMode mode;

    private readonly ForgeShow show;
    private readonly ForgePanel panel = new();
    private readonly iCommand cmdHoiDap, cmdView;
    private readonly mImage? emblem;

    private int stepsToNews;
    private Item? described;

    /// <summary>What the side panel tells is shown over the cells, where the screen has no room beside them.</summary>
    internal bool isShow { get; private set; }

    public static void initUpgrades()
    {
        idMaterial = numMaterialInven = [];
        mNameMaterial = [];
        dataRebuild = [];
        leaveBehind();
    }

    /// <summary>The last character's work with the smith isn't the next one's.</summary>
    public static void leaveBehind()
    {
        vecEffRe.removeAllElements();
        isBeginEff = isNextRebuild = countSetpaintinfo = 0;
        resetItemReplace = isLucky = false;
        itemDaMayMan = null;
        latest = null;
        contentShow = tilemayman = tilemaymanafter = "";
        Array.Clear(numColor);
        Array.Fill(numofGem, "");
        clearPlaced();
        clearWing();
    }

    internal TabRebuildItem(string name, ForgeMode mode)
    {
        this.mode = mode;
        typeTab = REBUILD;
        nameTab = name;
        emblem = mImage.createImage(mode.emblem);
        cmdHoiDap = new iCommand(mode.caption, mode.confirm);
        cmdView = new iCommand(T.info, () => unfold(!isShow));
        show = new ForgeShow(this);
        if (longwidth > 0)
        {
            cmdHoiDap.setPos(xlongwidth + longwidth / 2, hSmall + ylongwidth - (is320 ? 10 : 15), is320 ? PaintInfoGameScreen.fraButton2 : null, mode.caption);
        }
        else
        {
            cmdHoiDap.setPos(iCommand.wButtonCmd / 2 + 2, GameCanvas.h - iCommand.hButtonCmd / 2 - 2, null, mode.caption);
            unfold(false);
        }

        latest = this;
        isBeginEff = 0;
        isLucky = false;
    }

    private bool isOffered => isBeginEff == 0 && mode.isReady && (Focus == INFO || longwidth > 0);

    private bool hasNews => described != null || panel.title.Length > 0;

    private bool isOnScreen => GameCanvas.currentScreen is TabScreenNew window && window.VecTabScreen.elementAt(window.selectTab) == this;

    /// <summary>Takes everything out of the upgrades.</summary>
    public static void clearPlaced()
    {
        itemRe = itemDone = itemGiven = itemFree = itemPlus = itemWing = null;
        vecGem.removeAllElements();
    }

    public static void clearWing()
    {
        itemWing = null;
        dataWing = null;
        numWingMaterialInven = [];
        isChetao = priceWing = timeUseWing = 0;
        lvReWing = idWingOk = 0;
        nameWing = "";
    }

    /// <summary>Begins anew after a transfer or wings that are done.</summary>
    public static void clearDone()
    {
        if (resetItemReplace)
        {
            itemFree = itemPlus = itemWing = null;
            resetItemReplace = false;
        }
    }

    public static void addGem(Item gem) => vecGem.addElement(gem);

    public static bool isKham(Item gem)
    {
        foreach (var placed in vecGem)
        {
            if (placed.Id == gem.Id)
            {
                return true;
            }
        }

        return false;
    }

    public static void removeKhamNgoc(Item gem) => vecGem.removeWhere(other => other.Id == gem.Id);

    /// <summary>Counts the materials of upgrades in the bag.</summary>
    public static void countMaterials()
    {
        for (var i = 0; i < numMaterialInven.Length; i++)
        {
            numMaterialInven[i] = (short)(Item.getItemInventory(MainObject.CAT_MATERIAL, idMaterial[i])?.numPotion ?? 0);
        }
    }

    public static void addEffectEnd_ReBuild_ss(int type, int x, int y) => vecEffRe.addElement(new EffectEnd(type, x, y));

    public static void addEffectEndRebuild(int type, int x, int y, int xTo, int yTo, int num) =>
        vecEffRe.addElement(new EffectEnd(type, x, y, xTo, yTo, num));

    public static void addEffectRebuild(int type, int x, int y, int time) => vecEffRe.addElement(new EffectSkill(type, x, y, time, -1, -1));

    /// <summary>The smith speaks; an answer may follow.</summary>
    public static void speak(string text, params iCommand[] answers)
    {
        var choices = new mVector<iCommand>("TabRebuildItem menu2");
        Array.ForEach(answers, choices.addElement);
        GameCanvas.menu2.startAt_NPC(choices, text, Menu2.IdNPCLast, MainObject.CAT_NPC, false, 0);
    }

    /// <summary>Sends an order, and waits for its answer: until then there is nothing else to press, unless it takes too long.</summary>
    public static void order(Action request)
    {
        GameCanvas.menu2.doCloseMenu();
        request();
        GameCanvas.start_Wait_Dialog(T.pleaseWait, new iCommand(T.close, MsgDialog.CmdClose), StepsToClose);
    }

    /// <summary>The server tells how a work has ended. Who is looking elsewhere only hears of it.</summary>
    public static void begin(sbyte code, string text)
    {
        GameCanvas.end_Dialog();
        (isBeginEff, isNextRebuild, contentShow, itemDone) = (1, code, text, itemRe);
        if (latest is not { isOnScreen: true })
        {
            settle();
        }
    }

    /// <summary>Comes to the end of a result at once, if one is being shown.</summary>
    public static void settle()
    {
        if (isBeginEff == 0)
        {
            return;
        }

        vecEffRe.removeAllElements();
        // The next charm is put in before the player's eyes only.
        isLucky = false;
        latest?.mode.refresh();
        latest?.mode.finish();
        isBeginEff = 0;
        speak(contentShow);
    }

    /// <summary>Where the middle of a cell is.</summary>
    public (int x, int y) placeOf(int slot) => (xBegin + wblack / 2 + mode.slots[slot].dx, yBegin + hblack / 2 + mode.slots[slot].dy);

    public override void init()
    {
        if (isBeginEff != 0)
        {
            // The player comes back while the smith is still at work.
            return;
        }

        timePaintInfo = 0;
        vecEffRe.removeAllElements();
        isNextRebuild = 0;
        clearDone();
        stepsToNews = 0;
        if (mode.invitation is { } invitation)
        {
            speak(invitation);
        }
    }

    public override void update()
    {
        show.update();
        Guard.stepAll(vecEffRe, static effect =>
        {
            effect.update();
            return effect.isStop;
        });

        if (--stepsToNews <= 0)
        {
            stepsToNews = NewsSteps;
            describe();
        }

        if (isShow && (isBeginEff != 0 || !hasNews))
        {
            unfold(false);
        }
    }

    public override void updatekey()
    {
        if (isBeginEff != 0)
        {
            return;
        }

        if (ListKeys.left() || ListKeys.right())
        {
            Focus = TAB;
        }
        else if (isOffered && ListKeys.confirm())
        {
            cmdHoiDap.perform();
        }
        else if (ListKeys.up())
        {
            popup.scrollBy(-1);
        }
        else if (ListKeys.down())
        {
            popup.scrollBy(1);
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        if (isBeginEff == 0 && !Layers.isCovered)
        {
            popup.updatePointer();
            if (isOffered)
            {
                cmdHoiDap.updatePointer();
            }

            if (longwidth == 0 && hasNews)
            {
                cmdView.updatePointer();
            }
        }

        base.updatePointer();
    }

    public override void paint(mGraphics g)
    {
        StarBoard.paint(g, this, emblem);
        for (var slot = 0; slot < mode.slots.Length; slot++)
        {
            if (isBeginEff == 0 || mode.isOpen || slot == mode.centre)
            {
                paintSlot(g, slot);
            }
        }

        foreach (var effect in vecEffRe)
        {
            effect.paint(g);
        }

        GameCanvas.resetTrans(g);
        if (longwidth > 0 || isShow)
        {
            paintPanel(g);
        }

        if (Layers.isCovered)
        {
            return;
        }

        if (isOffered)
        {
            cmdHoiDap.paint(g, 0, 0);
        }

        if (longwidth == 0 && hasNews && isBeginEff == 0)
        {
            cmdView.paint(g, 0, 0);
        }
    }

    private void paintSlot(mGraphics g, int slot)
    {
        var (x, y) = placeOf(slot);
        if (GameCanvas.lowGraphic)
        {
            paintRectLowGraphic(g, x - Cell / 2, y - Cell / 2, Cell, Cell, PlainCell);
        }
        else
        {
            g.drawRegion(imgTab[2], 0, 0, Cell, Cell, 0, x, y, Centred, mGraphics.isFalse);
        }

        if (!show.isHidden || slot != mode.centre)
        {
            mode.paintSlot(g, slot, x, y);
        }

        var isRed = isBeginEff == 0 ? mode.isShort(slot) : show.hasFailed && slot == mode.centre;
        g.drawImage(isRed ? imgHotKey2 : imgHotKey, x, y, Centred, mGraphics.isFalse);
        if (isBeginEff == 0 && mode.upgradedAt(slot) is { } item)
        {
            StarBoard.write(g, levels[Math.Max((int)item.tier, 0)], mFont.tahoma_7_white, x, y - 22);
        }
    }

    private void describe()
    {
        panel.clear();
        cmdHoiDap.caption = mode.caption;
        mode.describe(panel);
        if (panel.item == described && countSetpaintinfo == 0)
        {
            return;
        }

        countSetpaintinfo = 0;
        described = panel.item;
        popup.clear();
        if (described != null)
        {
            popup.fill(described, hasHeader: true);
            if (longwidth > 0)
            {
                popup.placeBeside(iCommand.hButtonCmd);
            }
            else
            {
                popup.placeAt(xBegin, yBegin, true);
            }
        }
    }

    /// <summary>Opens or closes the panel over the cells; its button closes it at its corner, and opens it at the foot of the screen.</summary>
    private void unfold(bool isOpen)
    {
        isShow = isOpen && hasNews;
        if (!isShow)
        {
            cmdView.setPos(GameCanvas.w - iCommand.wButtonCmd / 2 - 2, GameCanvas.h - iCommand.hButtonCmd / 2 - 2, null, T.info);
            return;
        }

        var (right, top) = described != null ? (popup.xCon + popup.wContent + 8, popup.yCon + 2) : panel.cornerOver(this);
        cmdView.setPos(right, top, PaintInfoGameScreen.fraCloseMenu, "");
    }

    private void paintPanel(mGraphics g)
    {
        if (described != null)
        {
            popup.paintPopupContent(g, false);
        }

        if (longwidth > 0)
        {
            panel.paintBeside(g);
        }
        else if (panel.title.Length > 0)
        {
            panel.paintOver(g, this);
        }
    }
}
