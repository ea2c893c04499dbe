/*
 * Shows the treasure one level above the player's, with its bonuses and price, the coins owned and
 * a button to ask for the upgrade. The level lives in a preference record: keepLevel writes it and
 * GetPhapBaoLevel reads it back. Each update compares that record with the level last shown, and
 * tell rebuilds the texts when they differ, so paint only draws what is ready. The button merely
 * sends a request; the dialog changes once a new level has been kept.
 */
using System.Globalization;

namespace Vardeen.Features.Treasure;

/// <summary>Raises the treasure. The server tells of a new level with the character's values, and the dialog follows.</summary>
public sealed class DragonFlagDialog : FeatureDialog
{
    private const int CmdUpgrade = 1;
    private const string LevelRecord = "phap_bao_level";
    private const int StatWidth = 105, StatHeight = 14, StatStep = 17, Frames = 4, StoryLines = 2;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    /// <summary>
    /// One colour for each entry of stats, in the same order, so a bonus added in tell needs a
    /// colour here too.
    /// </summary>
    private static readonly int[] StatColors =
        [0x0030CC, 0x0030CC, 0x0030CC, 0x0030CC, 0x007F75, 0x8B0000, 0x8B0000, 0x8B0000, 0x148A36, 0x007F9F];

    /// <summary>
    /// The invariant culture with dots between thousands, so 600000 reads 600.000.
    /// </summary>
    private static readonly CultureInfo dotted = new("") { NumberFormat = { NumberGroupSeparator = "." } };

    private readonly iCommand cmdBuy;

    // What is told of a level, made again when the player reaches another.
    private int shownLevel = -1, selected = 1;
    private string badge = "", rank = "";
    private string[] stats = [], story = [];

    private long shownCoin = -1;
    private string coin = "";

    public DragonFlagDialog() : base(360, 290)
    {
        cmdBuy = new iCommand("", CmdUpgrade, this);
        cmdBuy.setPos(xDia + wDia - 55, yDia + 58, null, "");
        center = cmdBuy;
        // Has to come after cmdBuy is made, since tell sets its caption.
        tell(GetPhapBaoLevel());
    }

    /// <summary>
    /// Without a player, or when the record is missing or isn't a number, the level is 0. It isn't
    /// limited to the highest level here; tell and Treasure.of do that for what they look up.
    /// </summary>
    public static int GetPhapBaoLevel() =>
        GameScreen.player != null && int.TryParse(Machine.files.readPreference(LevelRecord), CultureInfo.InvariantCulture, out var level) ? level : 0;

    /// <summary>Keeps the level that the server tells.</summary>
    public static void keepLevel(int level)
    {
        var text = level.ToString(CultureInfo.InvariantCulture);
        // Writes only a changed level, so hearing the same one again costs no write.
        if (Machine.files.readPreference(LevelRecord) != text)
        {
            Rms.attempt("save", LevelRecord, () => Machine.files.writePreference(LevelRecord, text));
        }
    }

    /// <summary>
    /// Costs are held under the level to be reached: the step from 3 to 4 is priced under 4.
    /// </summary>
    public static int GetUpgradeCost(int level) => Treasure.of(level).cost;

    public override void commandPointer(int index, int subIndex)
    {
        // Any other command belongs to the base dialog. At the highest level a message is shown
        // and no request goes out.
        if (index != CmdUpgrade)
        {
            base.commandPointer(index, subIndex);
        }
        else if (GetPhapBaoLevel() >= Treasure.MaxPhapBao)
        {
            GameCanvas.start_Ok_Dialog("Pháp Bảo đã đạt cấp tối đa!");
        }
        else
        {
            GlobalService.gI().send_cmd_server(Cmd_Message.RAISE_TREASURE);
        }
    }

    public override void update()
    {
        // The pattern matches any number and only gives it a name; the comparison decides. The
        // constructor has already called tell, so this fires on later changes.
        if (GetPhapBaoLevel() is var level && level != shownLevel)
        {
            tell(level);
        }

        base.update();
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, "HỆ THỐNG PHÁP BẢO");
        var middle = xDia + wDia / 2;
        fill(middle - 60, yDia + 20, 120, 13, shownLevel > 0 ? 0x0A7A20 : 0x0030CC, g);
        mFont.tahoma_7b_white.drawString(g, badge, middle, yDia + 21, mFont.CENTER, mGraphics.isTrue);
        for (var i = 0; i < stats.Length; i++)
        {
            var y = yDia + 38 + StatStep * i;
            fill(xDia + 10, y, StatWidth, StatHeight, StatColors[i], g);
            mFont.tahoma_7b_white.drawString(g, stats[i], xDia + 10 + StatWidth / 2, y + 2, mFont.CENTER, mGraphics.isTrue);
        }

        paintPanel(g, xDia + 121, yDia + 38, wDia - 131, hDia - 67);
        paintTreasure(g, middle + 35, yDia + hDia / 2 + 6);
        paintCoin(g);
        paintCmd(g);
    }

    private void tell(int level)
    {
        shownLevel = level;
        // The level to be reached: 0 gives 1, and 16 stays 16 because there is no treasure above
        // it.
        selected = Math.Clamp(level + 1, 1, Treasure.MaxPhapBao);
        badge = $"Cấp độ: {level} / {Treasure.MaxPhapBao}";
        cmdBuy.caption = level >= Treasure.MaxPhapBao ? "TỐI ĐA" : "Nâng cấp";
        var treasure = Treasure.of(selected);
        rank = $"{treasure.rank} · Cấp {selected}";
        story = mFont.tahoma_7_white.splitFontArray(treasure.story, wDia - 137);
        // Level 5 selects 6, which gives 600 points and 30 percent. The percentage grows by 5 a
        // level up to 35 at 7, then stands at 45 from 8 on.
        var (points, percent) = (selected * 100, selected <= 7 ? selected * 5 : 45);
        stats =
        [
            $"Sức mạnh: +{points}", $"Khéo léo: +{points}", $"Thể lực: +{points}", $"Tinh thần: +{points}", $"HP: +{points}%",
            $"Xuyên giáp: +{percent}%", $"Phản dame: +{percent}%", $"Chí mạng: +{percent}%", $"EXP: +{selected * 10}%",
            "Coin: " + treasure.cost.ToString("N0", dotted),
        ];
    }

    private void paintTreasure(mGraphics g, int x, int y)
    {
        var tick = GameCanvas.gameTick;
        // Without a picture or its loaded image only the sparks and the moving treasure are left
        // out; name, rank and story are still drawn.
        if (Honours.getDragonFlagImage(selected) is { image: { } sheet } picture)
        {
            // The sine is multiplied before the division, since whole numbers would otherwise lose
            // its fraction. The swing repeats every 72 ticks, and the frame changes every 5, so
            // four frames take 20.
            int size = 72 + 3 * CRes.sin(tick * 5 % 360) / 1000, width = sheet.w / Frames;
            g.drawRegionScalePixels(picture, tick / 5 % Frames * width, 0, width, sheet.h, x, y, size, size, Centred, mGraphics.isTrue);
            paintSparks(g, x, y, tick);
        }

        mFont.tahoma_7b_yellow.drawString(g, Treasure.of(selected).name, x, yDia + hDia - 82, mFont.CENTER, mGraphics.isTrue);
        mFont.tahoma_7b_orange.drawString(g, rank, x, yDia + hDia - 69, mFont.CENTER, mGraphics.isTrue);
        // Wrapped text beyond two lines isn't drawn, and a shorter story ends the loop early.
        for (var i = 0; i < Math.Min(StoryLines, story.Length); i++)
        {
            mFont.tahoma_7_white.drawString(g, story[i], xDia + 125, yDia + hDia - 55 + 12 * i, mFont.LEFT, mGraphics.isTrue);
        }
    }

    private void paintSparks(mGraphics g, int x, int y, int tick)
    {
        // The colour changes after levels 4, 8 and 12, where the ranks in Treasure change too.
        g.setColor(selected switch
        {
            <= 4 => 0xE6A84A,
            <= 8 => 0x8D58DE,
            <= 12 => 0x65CFFF,
            _ => 0xFFE57A,
        });
        // Higher levels get more, wider and faster sparks: level 6 has 11 of them at radius 49,
        // moving 3 degrees a tick.
        int sparks = selected / 2 + 8, radius = selected + 43, size = selected <= 12 ? 1 : 2;
        for (var i = 0; i < sparks; i++)
        {
            var angle = (i * 360 / sparks + tick * (selected / 6 + 2)) % 360;
            // Half the radius is used for the height, which flattens the circle into an ellipse.
            g.fillRect(x + radius * CRes.cos(angle) / 1000, y + CRes.sin(angle) * (radius / 2) / 1000, size, size, mGraphics.isTrue);
        }
    }

    private void paintCoin(mGraphics g)
    {
        // The text is made again only when the amount changes, not at each paint.
        if (Player.accountCoin != shownCoin)
        {
            shownCoin = Player.accountCoin;
            coin = "Coin hiện có: " + shownCoin.ToString("N0", CultureInfo.InvariantCulture);
        }

        int middle = xDia + wDia / 2, y = yDia + hDia - 25;
        fill(xDia + 10, y, wDia - 20, 16, 0x8B0000, g);
        mFont.tahoma_7b_white.drawString(g, coin, middle, y + 2, mFont.CENTER, mGraphics.isTrue);
        // Half the text's width plus 9 puts the sign just left of the centred text, whatever its
        // length.
        SmallSigns.paintCoin(g, middle - mFont.tahoma_7b_white.getWidth(coin) / 2 - 9, y + 8);
    }
}
