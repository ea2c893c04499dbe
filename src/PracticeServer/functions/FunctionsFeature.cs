namespace Vardeen.PracticeServer.Functions;

/// <summary>What the menu of functions asks for and this little world doesn't have: it says so.</summary>
internal static class FunctionsFeature
{
    private static readonly (string word, string name)[] words =
    [
        ("muavip", "Đặc quyền"), ("diemdanh", "Điểm danh"), ("vuotthap", "Vượt tháp"), ("telemap", "Dịch chuyển"),
        ("chuyensinh", "Đột phá cảnh giới"), ("thangcapnghe", "Thăng cấp nghề"), ("tradecoin", "Trade coin"),
        ("!autocuonghoa", "Tự cường hóa"), ("!automeday", "Tự nâng mề đay"), ("!autotinhtu", "Tự nâng tinh tú"), ("!autocanh", "Tự nâng cánh"),
        ("!autosieunhan", "Tự nâng siêu nhân"), ("!autopet", "Tự cho pet ăn"),
    ];

    public static void register(GameServer server)
    {
        foreach (var (word, name) in words)
        {
            // A word that has a feature meanwhile has no place here.
            server.services.Add(word, visitor => refuse(visitor, name));
        }
    }

    public static void refuse(Visitor visitor, string name) => visitor.player.notice($"{name}: hôm nay chưa mở.");
}
