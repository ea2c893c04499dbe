namespace Vardeen.Tour.Screens;

/// <summary>The menu of functions, opened by its box at the top of the screen.</summary>
internal sealed class FunctionsPage(Tourist tourist)
{
    private const int Left = 164, Top = 55, Column = 91, Row = 35, Columns = 3;

    private static readonly string[] captions =
    [
        "VIP", "Đua Top", "Giftcode", "Đặc Quyền", "Điểm Danh", "Vượt Tháp", "Bảng Xếp Hạng", "Tele Map", "Săn Boss", "Hóa Hình", "Hồn Hoàn",
        "Danh Hiệu", "Nhiệm Vụ", "Hộp Thư", "Pháp Bảo", "Auto", "Cảnh Giới", "Chợ Đen", "Nghề", "Đổi Class", "Trade Coin",
    ];

    public void choose(string caption)
    {
        var button = Array.IndexOf(captions, caption);
        tourist.hands.clickThrough(216, 14);
        tourist.hands.click(Left + Column * (button % Columns), Top + Row * (button / Columns));
        Thread.Sleep(800);
    }
}
