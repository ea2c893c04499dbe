/*
 * Paints one racer's line, framed and lettered in gold for the first three places, with the place
 * and score texts built once when the row is made.
 */
namespace Vardeen.Features.Races;

/// <summary>Somebody's line in the standings.</summary>
internal sealed class StandingRow(RankingEventStanding standing) : PanelRow(22, 3)
{
    private const int Podium = 3;

    private readonly string place = "#" + standing.rank, score = MainItem.getDotNumber(standing.score) + " điểm";

    public override void paint(mGraphics g, int x, int y, int width)
    {
        var isLeading = standing.rank <= Podium;
        FeatureDialog.frame(g, x + 10, y, width - 20, height, isLeading ? 0x5B3B09 : 0x28221B, isLeading ? 0xF2B52B : 0x76634A);
        var font = isLeading ? mFont.tahoma_7b_yellow : mFont.tahoma_7_white;
        font.drawString(g, place, x + 20, y + 6, mFont.LEFT, mGraphics.isTrue);
        // The name starts at 65 and the score ends 20 before the right edge, which leaves width -
        // 85 less the score; 10 more keep them apart.
        font.drawString(g, font.fit(standing.playerName, width - 95 - mFont.tahoma_7b_yellow.getWidth(score)), x + 65, y + 6, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7b_yellow.drawString(g, score, x + width - 20, y + 6, mFont.RIGHT, mGraphics.isTrue);
    }
}
