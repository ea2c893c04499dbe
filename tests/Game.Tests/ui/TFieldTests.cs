/*
 * Checks typing, deleting, tones and focus of TField. Most tests use the field of an InputDialog
 * that the constructor makes the current dialog, so typed letters and keys reach it through
 * GameCanvas. The tone key is sent to the field directly, and the focus tests build fields of
 * their own.
 */
namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class TFieldTests : Hands
{
    private readonly TField field;

    public TFieldTests()
    {
        var dialog = new InputDialog();
        dialog.setinfo("Tên?", new iCommand("Ok", 5), false, "Tên");
        GameCanvas.currentDialog = dialog;
        field = dialog.tfInput;
    }

    [Fact]
    public void CapitalsAndVietnameseLettersGoInAtTheCaret()
    {
        // The two Lefts put the caret after "Hồ", so "ng" goes in before the space. Right steps
        // over the space, and "Ư" lands before "Ì".
        type("Hồ Ì");
        key(Key.Left);
        key(Key.Left);
        type("ng");
        key(Key.Right);
        type("Ư");
        Assert.Equal("Hồng ƯÌ", field.text);

        key(Key.Left);
        key(Key.Backspace);
        Assert.Equal("HồngƯÌ", field.text);
    }

    [Fact]
    public void BackspaceDeletesOnceForEachRepeat()
    {
        type("abcdef");
        for (var i = 0; i < 3; i++)
        {
            // Pressed three times with no release between, as a held key repeats, and each press
            // deletes one letter.
            GameCanvas.keyPressed(MyKeyMap.Clear);
        }

        Assert.Equal("abc", field.text);
    }

    [Fact]
    public void AToneTypedAfterItsVowelJoinsIt()
    {
        // U+0323 is a combining dot below. It has to merge with the "a" before it instead of
        // standing as a character of its own.
        type("a\u0323n");
        Assert.Equal("ạn", field.text);
    }

    [Theory]
    [InlineData(TField.INPUT_TYPE_PASSWORD, "Aá#9")]
    [InlineData(TField.INPUT_ALPHA_NUMBER_ONLY, "A9")]
    public void EachKindTakesItsCharacters(int kind, string expected)
    {
        field.inputType = kind;
        type("Aá#9");
        Assert.Equal(expected, field.text);
    }

    [Fact]
    public void AFullFieldTakesNoMore()
    {
        // The amount typed follows the field's own limit, but the result is pinned to 100, so a
        // new default limit fails here.
        type(new string('x', field.maxTextLenght + 5));
        Assert.Equal(100, field.text.Length);
    }

    [Fact]
    public void TheToneKeyWalksThroughTheTonesOfTheLastVowel()
    {
        type("ban");
        // The first press only begins the walk and changes nothing; each later one moves to the
        // next tone, and after the plain vowel it starts again.
        field.keyPressed(TField.changeDau);
        Assert.Equal("ban", field.text);
        foreach (var expected in new[] { "bán", "bàn", "bản", "bãn", "bạn", "ban", "bán" })
        {
            field.keyPressed(TField.changeDau);
            Assert.Equal(expected, field.text);
        }

        // After a pause of 600 milliseconds the next press begins anew without a change, and the
        // walk goes on from the tone the vowel already has.
        machine.clock.utcMillis += 600;
        field.keyPressed(TField.changeDau);
        Assert.Equal("bán", field.text);
        field.keyPressed(TField.changeDau);
        Assert.Equal("bàn", field.text);
    }

    [Fact]
    public void AFieldUnderADialogTakesNoneOfItsTaps()
    {
        var below = new FieldScreen();
        below.Show();
        GameCanvas.start_Ok_Dialog("Thông báo");
        // The point lies on the field of the screen below. The same click is repeated once the
        // dialog is gone, to show that only the dialog kept it away.
        click(20, 20);
        Assert.False(below.field.isFocus);

        GameCanvas.end_Dialog();
        click(20, 20);
        Assert.True(below.field.isFocus);
    }

    [Fact]
    public void OnlyOneFieldHasTheFocus()
    {
        var user = new TField(10, 10, 100);
        var password = new TField(10, 50, 100);
        password.setFocus(true);
        press(20, 20);
        release(20, 20);
        step();
        // These fields belong to no screen, so they are updated by hand, after the step that hands
        // them the finished tap.
        user.update();
        password.update();

        Assert.True(user.isFocus);
        Assert.False(password.isFocus);
    }

    /// <summary>
    /// A screen with nothing but a field, which it updates itself, so the field would see the tap
    /// if the screen were given it.
    /// </summary>
    private sealed class FieldScreen : MainScreen
    {
        public readonly TField field = new(10, 10, 100);

        public override void update() => field.update();
    }
}
