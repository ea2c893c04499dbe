/*
 * Keeps a person or clan together with two ready lines of text, and paints them as one row of
 * List_Server. The screen moves the origin to the list's left edge and passes the top of the row
 * as y. It calls paintPerson or paintClan for all but the first line, then paintFirst under a
 * narrower clip, so that a long line can run without crossing the rest.
 */
namespace Vardeen.Features.Lists;

/// <summary>Somebody in a list, or a clan, with the two lines that tell of them.</summary>
internal sealed class ListRow(MainObject who, string first, string second)
{
    public const int TextX = 40, ClanTextX = 10;

    private const int FigureX = 20, NameX = 50, ClanNameX = 20;
    /// <summary>
    /// hang counts from 0, so 0 to 3 take their words from T.mhang, which needs at least four
    /// entries, while a hang of 4 is written as 5. The same limit decides which second lines are
    /// bold.
    /// </summary>
    private const int LastNamedRank = 3;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    /// <summary>
    /// Put together once for each row, so a changed clan name shows only after the rows are built
    /// anew.
    /// </summary>
    private readonly string clanName = who.myClan is { } clan ? $"{clan.shortName} - {clan.name}" : "";

    public string text => first;

    /// <summary>The place of a row in its ranking, in words.</summary>
    public static string rank(MainObject who) => $"{T.hang} {(who.hang is >= 0 and <= LastNamedRank ? T.mhang[who.hang] : who.hang + 1)}";

    /// <summary>Paints a person at the top of its row, but for the first line.</summary>
    public void paintPerson(mGraphics g, int y, bool isSelf)
    {
        // A row that stands for those left out has only its name to show: no figure, status or
        // second line.
        if (List_Server.isGap(who))
        {
            mFont.tahoma_7b_white.drawString(g, who.name, NameX, y + 5, mFont.LEFT, mGraphics.isTrue);
            return;
        }

        who.figure.paintShowPlayer(g, FigureX, y + 40, MainObject.DIR_DOWN);
        PaintInfoGameScreen.fraStatusArea?.drawFrame(who.typeOnline == 0 ? 2 : 0, TextX, y + 10, 0, Centred, g);
        if (!isSelf)
        {
            who.label.paintNameShow(g, NameX, y + 5, false);
        }
        else
        {
            if (who.myClan is { } clan)
            {
                ClanTag.paintEmblem(g, clan, NameX + 7, y + 11);
            }

            // With a clan the name begins at 50 + 18 = 68, to leave room for the emblem painted at
            // 57; without one it begins at 50.
            AvMain.FontBorderColor(g, who.label.getNameAndClan(" - "), who.myClan == null ? NameX : NameX + 18, y + 5, mFont.LEFT, MainTabNew.COLOR_WHITE);
        }

        paintSecond(g, TextX, y);
    }

    public void paintClan(mGraphics g, int y, bool isOwn)
    {
        // Past this test clan can't be null. A row without a clan falls back to the bare name,
        // just as a gap does.
        if (List_Server.isGap(who) || who.myClan is not { } clan)
        {
            mFont.tahoma_7b_white.drawString(g, who.name, ClanNameX, y + 5, mFont.LEFT, mGraphics.isTrue);
            return;
        }

        ClanTag.paintEmblem(g, clan, 9, y + 11);
        if (isOwn)
        {
            AvMain.Font3dWhite(g, clanName, ClanNameX, y + 5, mFont.LEFT);
        }
        else
        {
            mFont.tahoma_7b_white.drawString(g, clanName, ClanNameX, y + 5, mFont.LEFT, mGraphics.isTrue);
        }

        paintSecond(g, ClanTextX, y);
    }

    /// <summary>The first line moves along when it is too long.</summary>
    public void paintFirst(mGraphics g, int x, int y) => mFont.tahoma_7_white.drawString(g, first, x, y + 20, mFont.LEFT, mGraphics.isTrue);

    private void paintSecond(mGraphics g, int x, int y)
    {
        // Rows with a negative hang have returned before this is called, so the bold font goes to
        // hang 0 to 3, and only where there is a second line.
        var isHigh = second.Length > 0 && who.hang <= LastNamedRank;
        (isHigh ? mFont.tahoma_7b_white : mFont.tahoma_7_white).drawString(g, second, x, y + 35, mFont.LEFT, mGraphics.isTrue);
    }
}
