namespace Vardeen.Ui;

// One key cycles the tone of the last vowel before the caret, for keyboards without a Vietnamese input method.
public sealed partial class TField
{
    /// <summary>Code of the tone key.</summary>
    public static int changeDau;

    private const int Tones = 6;
    private const int ToneMillis = 600;

    /// <summary>Each vowel with its five tones.</summary>
    private const string printDau = "aáàảãạâấầẩẫậăắằẳẵặeéèẻẽẹêếềểễệiíìỉĩịoóòỏõọôốồổỗộơớờởỡợuúùủũụưứừửữựyýỳỷỹỵ";

    // Position of the selected vowel in the text, -1 for none.
    private int indexDau = -1;
    private long timeDau;

    private void setDau()
    {
        var now = Machine.clock.utcMillis;
        var isFresh = indexDau < 0 || now - timeDau >= ToneMillis;
        timeDau = now;
        if (isFresh)
        {
            indexDau = text.AsSpan(0, caretPos).LastIndexOfAny(printDau);
            return;
        }
        if (indexDau < text.Length && printDau.IndexOf(text[indexDau]) is >= 0 and var form)
        {
            var next = printDau[form - form % Tones + (form + 1) % Tones];
            text = string.Concat(text.AsSpan(0, indexDau), [next], text.AsSpan(indexDau + 1));
        }
    }
}
