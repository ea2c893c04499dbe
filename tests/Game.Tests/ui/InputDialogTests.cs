/*
 * Checks the input dialogs, both the kind with one field and the form with several, through typed
 * text, keys and taps from the Hands base class. A single dialog takes part once it is set as
 * GameCanvas.currentDialog, whereas start_More_Input_Dialog places its form in
 * GameCanvas.subDialog itself. Commands end in a recording target, which shows whether they ran.
 */
namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class InputDialogTests : Hands
{
    private readonly InputDialog dialog;
    private readonly Target target = new();

    public InputDialogTests() => dialog = new InputDialog();

    /// <summary>
    /// The price is the amount times 12,000,000,000, so 3 gives 36000000000. Text that is no number
    /// counts as 0, and a product beyond the range of long stops at its largest value instead of
    /// wrapping to a wrong price.
    /// </summary>
    [Theory]
    [InlineData("3", "Giá36000000000vàng")]
    [InlineData("x", "Giá0vàng")]
    [InlineData("9000000000000000000", "Giá9223372036854775807vàng")]
    public void ThePriceFollowsTheAmount(string amount, string expected)
    {
        dialog.setinfoSmallNew("Mua mấy cái?", new iCommand("Mua", 50, target), true, -1, 12_000_000_000, "Mua", "vàng");
        GameCanvas.currentDialog = dialog;
        type(amount);
        step();

        // The text is broken into lines, so they are joined and blanks removed to make the check
        // independent of the line breaks.
        Assert.EndsWith(expected, string.Concat(dialog.strinfo!).Replace(" ", ""));
    }

    [Fact]
    public void KeysAndTapsChooseTheFieldThatTakesTheText()
    {
        GameCanvas.start_More_Input_Dialog(["Một", "Hai", "Ba", "Bốn", "Năm"], new iCommand("OK", 1), 0, 7, "Đơn", ["a", "b", "c", "d", "e"], 0);
        var form = (InputDialog)GameCanvas.subDialog!;
        key(Key.Tab);
        type("1");
        // Up from the second field reaches the first, and once more wraps round to the fifth,
        // which receives the "2".
        key(Key.Up);
        key(Key.Up);
        type("2");
        // Gives the form time to finish scrolling; the tap position below holds for the scrolled
        // form.
        step(60);

        // Scrolled to its end, the last field but one stands above the last.
        click(form.xDia + 30, form.yDia + form.hDia - 110);
        type("3");

        Assert.Equal(["a", "b1", "c", "d3", "e2"], form.getarrayText());
    }

    [Fact]
    public void ReturnRunsTheCommandAndTheCrossCloses()
    {
        dialog.setinfo("Tên?", new iCommand("Ok", 50, target), false, "Tên");
        GameCanvas.currentDialog = dialog;
        key(Key.Return);
        // A command made without a sub-index reports -1.
        Assert.Equal([(50, -1)], target.commands);

        click(dialog.xDia + dialog.wDia - 13, dialog.yDia + 10);
        Assert.Null(GameCanvas.currentDialog);
    }

    /// <summary>
    /// In a form F1 and Return both send and leave it open; F2 closes it without sending.
    /// </summary>
    [Theory]
    [InlineData(Key.F1, true)]
    [InlineData(Key.Return, true)]
    [InlineData(Key.F2, false)]
    public void TheSoftKeysSendAFormOrCloseIt(Key soft, bool isSent)
    {
        GameCanvas.start_More_Input_Dialog(["Một", "Hai"], new iCommand("OK", 50, target), 0, 7, "Đơn", ["a", "b"], 0);
        key(soft);
        Assert.Equal(isSent ? 1 : 0, target.commands.Count);
        Assert.Equal(isSent, GameCanvas.subDialog != null);
    }

    [Fact]
    public void ASingleFieldHasAClearKey()
    {
        dialog.setinfo("Tên?", new iCommand("Ok", 50, target), false, "Tên");
        GameCanvas.currentDialog = dialog;
        type("abc");
        // Here F2 removes the last letter, "abc" to "ab", and the button at the lower right does
        // the same, leaving "a".
        key(Key.F2);
        click(dialog.xDia + dialog.wDia - 50, dialog.yDia + dialog.hDia - 20);
        Assert.Equal("a", dialog.tfInput.text);

        // With a single field F1 closes the dialog, unlike in a form, where it sends.
        key(Key.F1);
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void TheFieldBelowAFormGoesOnWhenTheFormHasClosed()
    {
        var field = new TField(10, 10, 100);
        field.setFocus(true);
        dialog.setinfo("Tên?", new iCommand("Ok", 50, target), false, "Tên");
        Assert.True(dialog.tfInput.isFocus);
        // The dialog's field has taken focus too, yet the earlier field must still accept keys, so
        // focusing one may not switch off the other.
        field.keyPressed('a');
        Assert.Equal("a", field.text);
    }
}
