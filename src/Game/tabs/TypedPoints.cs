using System.Globalization;

namespace Vardeen.Tabs;

/// <summary>A number of points that the player types. Nothing is done for what is no number, or none.</summary>
public static class TypedPoints
{
    public static void ask(string? about, long most, string title, Action<int> take)
    {
        var dialog = new InputDialog();
        dialog.setinfo(T.say(T.nhapsodiem, about, T.nhohonhoacbang, most.ToString(CultureInfo.InvariantCulture), ")"), new iCommand(T.cong, () =>
        {
            if (long.TryParse(dialog.tfInput.text, NumberStyles.None, CultureInfo.InvariantCulture, out var points) && points > 0)
            {
                take((int)Math.Min(points, short.MaxValue));
            }
        }), true, title);
        GoodsQuestions.show(dialog);
    }
}
