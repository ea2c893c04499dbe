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

    /// <summary>The same tones as characters that join the letter before them.</summary>
    private const string CombiningTones = "\u0301\u0300\u0309\u0303\u0323";

    // Position of the selected vowel in the text, -1 for none.
    private int indexDau = -1;
    private long timeDau;

    private void setDau()
    {
        var now = Machine.clock.steadyMillis;
        var isFresh = indexDau < 0 || now - timeDau >= ToneMillis;
        timeDau = now;
        if (isFresh)
        {
            indexDau = caretPos - 1;
            while (indexDau >= 0 && formOf(indexDau) < 0)
            {
                indexDau--;
            }
        }
        else if (indexDau < text.Length)
        {
            setTone(indexDau, (formOf(indexDau) + 1) % Tones);
        }
    }

    private void setTone(int index, int tone)
    {
        var form = formOf(index);
        if (form >= 0)
        {
            var toned = printDau[form - form % Tones + tone];
            text = string.Concat(text.AsSpan(0, index), [char.IsUpper(text[index]) ? char.ToUpperInvariant(toned) : toned], text.AsSpan(index + 1));
        }
    }

    private int formOf(int index) => printDau.IndexOf(char.ToLowerInvariant(text[index]));
}
