using System.Globalization;

namespace Vardeen.Tabs;

/// <summary>A number of points that the player types. Nothing is done for what is no number, or none.</summary>
public static class TypedPoints
{
    public static void ask(string question, string title, Action<int> take)
    {
        var dialog = new InputDialog();
        dialog.setinfo(question, new iCommand(T.cong, () =>
        {
            if (long.TryParse(dialog.tfInput.text, NumberStyles.None, CultureInfo.InvariantCulture, out var points) && points > 0)
            {
                take((int)Math.Min(points, short.MaxValue));
            }
        }), true, title);
        GoodsQuestions.show(dialog);
    }

    /// <summary>A question, and what follows from a yes. Where the question has an end of its own, no full stop follows.</summary>
    public static string thenWhat(string question, string consequence)
    {
        question = T.asked(question);
        return question + (question.EndsWith('?') ? consequence.TrimStart('.') : consequence);
    }
}
