namespace Vardeen.Features.Trade;

/// <summary>A trade with another player. So far it shows what both offer, and can be called off.</summary>
public sealed class Buy_Sell_Screen : MainScreen
{
    public const int Own = 0, Partner = 1;

    private const sbyte Add = 2, CallOff = 6;
    private const int Slots = 9, Width = 270, Height = 150, SideHeight = 55;

    public string nameBuy = "";
    public sbyte typeLock = -1;
    public int typeActionBuySell = -1;

    // By side: the player's own, then the partner's.
    public readonly int[] moneyBuySell = new int[2];
    public readonly string?[] strchat = new string?[2];
    private readonly MainItem?[][] mItemOther = [new MainItem?[Slots], new MainItem?[Slots]];
    private readonly AmountText[] amounts = new AmountText[2];

    private static int x => GameCanvas.hw - Width / 2;

    private static int y => GameCanvas.hh - Height / 2;

    public void setinfoBuySell(string name)
    {
        nameBuy = name;
        left = new iCommand(T.cancel, keyBack);
    }

    /// <summary>Puts an item into the first free slot of a side, or takes it out.</summary>
    public void setmItemOther(MainItem item, sbyte type, int side)
    {
        var slots = mItemOther[side];
        var slot = type == Add
            ? Array.IndexOf(slots, null)
            : Array.FindIndex(slots, other => other?.Id == item.Id && other.ItemCatagory == item.ItemCatagory);
        if (slot >= 0)
        {
            slots[slot] = type == Add ? item : null;
        }
    }

    // The server ends the trade for both.
    public override void keyBack() => GlobalService.gI().Buy_Sell(CallOff, "", 0, 0, 0);

    public override void update() => lastScreen?.update();

    public override void paint(mGraphics g)
    {
        lastScreen?.paint(g);
        GameCanvas.resetTrans(g);
        paintFormList(g, x, y, Width, Height, T.buySell);
        paintSide(g, Partner, nameBuy, y + GameCanvas.hCommand + 5);
        paintSide(g, Own, GameScreen.player?.name ?? "", y + GameCanvas.hCommand + 5 + SideHeight);
        base.paint(g);
    }

    private void paintSide(mGraphics g, int side, string name, int top)
    {
        mFont.tahoma_7b_white.drawString(g, name, x + 10, top, mFont.LEFT, mGraphics.isFalse);
        mFont.tahoma_7_yellow.drawString(g, amounts[side].of(moneyBuySell[side]), x + Width - 10, top, mFont.RIGHT, mGraphics.isFalse);
        var cell = MainTabNew.wOneItem;
        for (var i = 0; i < Slots; i++)
        {
            g.setColor(MainTabNew.color[7]);
            g.drawRect(x + 15 + i * cell, top + 16, cell, cell, mGraphics.isFalse);
            mItemOther[side][i]?.paintItem(g, x + 15 + i * cell + cell / 2, top + 16 + cell / 2, cell, 0, 0);
        }
    }
}
