/*
 * Scrolls the story upward through a band in the middle of the screen and opens the game screen
 * after the last page. setTypeStory has to run first, as pages is 0 until then and setContent
 * would end the story at once. setContent then has to load the first page, since speed is 0 before
 * that and update would not move. From there update drives the rest, calling setContent whenever a
 * page has scrolled out.
 */
namespace Vardeen.Entry;

/// <summary>Tells a new character the story so far, page by page, before its first step into the world.</summary>
public class StoryScreen : MainScreen
{
    private const int CmdSkip = -1;
    private const int WidestLine = 220, BandHeight = 180, FewLines = 3;

    /// <summary>Number of pages, fixed by the language of the start.</summary>
    private static int pages;

    private readonly iCommand cmdNext;
    private string[] strcontent = [];
    private int indexType, ypaint, speed, maxH;

    public StoryScreen()
    {
        // A press leaves the whole story, not just the page; pages turn by themselves in update.
        cmdNext = center = new iCommand(T.next, CmdSkip, this);
        cmdNext.setPos(GameCanvas.hw, GameCanvas.h - iCommand.hButtonCmd, null, cmdNext.caption);
    }

    public static void setTypeStory() => pages = (GameCanvas.isVN_Eng && !Usa_Server.isUsa_server) || IndoServer.isIndoSv ? 2 : 3;

    /// <summary>Turns to the next page, or into the world after the last one.</summary>
    public void setContent()
    {
        if (indexType >= Math.Min(pages, T.story.Length))
        {
            end();
            return;
        }

        var font = mFont.tahoma_7b_white;
        strcontent = font.splitFontArray(T.story[indexType], GameCanvas.w < WidestLine ? GameCanvas.w - 10 : WidestLine);
        speed = strcontent.Length <= FewLines ? 2 : 1;
        // Text starts 80 below the middle. After n lines and 180 more, the last line is drawn at
        // hh - 100 - hText, above the band's top at hh - 90, so the page turns only once it is
        // gone.
        maxH = strcontent.Length * GameCanvas.hText + BandHeight;
        ypaint = 0;
        indexType++;
    }

    public override void update()
    {
        ypaint += speed;
        if (ypaint > maxH)
        {
            setContent();
        }
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index == CmdSkip)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        fill(0, 0, GameCanvas.w, GameCanvas.h, 0, g);
        g.setClip(0, GameCanvas.hh - BandHeight / 2, GameCanvas.w, BandHeight);
        for (var i = 0; i < strcontent.Length; i++)
        {
            var y = GameCanvas.hh + 80 + i * GameCanvas.hText - ypaint;
            mFont.tahoma_7b_white.drawString(g, strcontent[i], GameCanvas.hw, y, mFont.CENTER, mGraphics.isTrue);
        }

        base.paint(g);
    }

    private static void end()
    {
        GameScreen.gI().Show();
        GameCanvas.hLoad = GameCanvas.hh;
        GameScreen.help.beginTalk();
    }
}
