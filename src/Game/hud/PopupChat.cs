namespace Vardeen.Hud;

public partial class PopupChat
{
    public static readonly mImage?[] mPopup = new mImage?[2];
}
