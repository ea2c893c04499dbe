namespace Vardeen.Ui;

/// <summary>Reveals a text like a typewriter, two characters a step.</summary>
public sealed class RunWord
{
    private string[] dlgChainInfo = [];
    private int dlgRunX, dlgRunY;

    // What is shown so far of the line in progress.
    private string revealed = "";
    private int dlgX, dlgFocusY, dlgW;
    private mFont? f;
    private bool showDlg;

    public void startDialogChain(string dlgChain, int ActionType, int xFocus, int yFocus, int w, mFont f)
    {
        this.f = f;
        dlgX = xFocus;
        dlgFocusY = yFocus;
        dlgW = Math.Min(w, GameCanvas.w - 10);
        dlgChainInfo = f.splitFontArray(dlgChain, dlgW);
        dlgRunX = dlgRunY = 0;
        revealed = "";
        showDlg = true;
    }

    public void updateDlg()
    {
        if (!showDlg || checkDlgStep())
        {
            return;
        }

        dlgRunX += 2;
        if (dlgRunX >= dlgChainInfo[dlgRunY].Length)
        {
            dlgRunX = 0;
            dlgRunY++;
        }

        revealed = checkDlgStep() ? "" : dlgChainInfo[dlgRunY][..dlgRunX];
    }

    /// <summary>True once every line is shown.</summary>
    public bool checkDlgStep() => dlgRunY >= dlgChainInfo.Length;

    /// <summary>Shows the rest at once (false), or rewinds a finished text (true: the reader wants the next one).</summary>
    public bool nextDlgStep()
    {
        var finished = checkDlgStep();
        dlgRunY = finished ? 0 : dlgChainInfo.Length;
        dlgRunX = 0;
        revealed = "";
        return finished;
    }

    public void paintText(mGraphics g) => paintText(g, mFont.LEFT);

    public void paintText(mGraphics g, int archor)
    {
        var centred = archor == mFont.CENTER;
        var x = centred ? dlgX + dlgW / 2 : dlgX;
        var align = centred ? mFont.CENTER : mFont.LEFT;
        for (var i = 0; i < dlgRunY; i++)
        {
            f!.drawString(g, dlgChainInfo[i], x, dlgFocusY + GameCanvas.hText * i, align, mGraphics.isFalse);
        }

        f?.drawString(g, revealed, x, dlgFocusY + GameCanvas.hText * dlgRunY, align, mGraphics.isFalse);
    }
}
