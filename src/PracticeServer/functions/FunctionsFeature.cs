using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Functions;

/// <summary>What the menu of functions asks for and this little world doesn't have: it says so.</summary>
internal static class FunctionsFeature
{
    private static readonly (string word, string name)[] words =
    [
        ("duatop", "Đua top"), ("muavip", "Đặc quyền"), ("diemdanh", "Điểm danh"), ("vuotthap", "Vượt tháp"), ("bxh", "Bảng xếp hạng"),
        ("telemap", "Dịch chuyển"), ("sanboss", "Săn boss"), ("hoahinh", "Hóa hình"), ("nhiemvu", "Nhiệm vụ"), ("mailbox", "Hộp thư"),
        ("chuyensinh", "Đột phá cảnh giới"), ("thangcapnghe", "Thăng cấp nghề"), ("doiclass", "Đổi class"), ("tradecoin", "Trade coin"),
        ("!autocuonghoa", "Tự cường hóa"), ("!automeday", "Tự nâng mề đay"), ("!autotinhtu", "Tự nâng tinh tú"), ("!autocanh", "Tự nâng cánh"),
        ("!autosieunhan", "Tự nâng siêu nhân"), ("!autopet", "Tự cho pet ăn"),
    ];

    private static readonly (sbyte request, string name)[] requests =
    [
        (TOPUP_MILESTONE, "Mốc nạp"), (GIFTCODE_CATALOG, "Giftcode"), (UPGRADE_CONFIG, "Nâng cấp"), (BLACK_MARKET, "Chợ đen"),
    ];

    public static void register(GameServer server)
    {
        foreach (var (word, name) in words)
        {
            server.services[word] = visitor => refuse(visitor, name);
        }

        foreach (var (request, name) in requests)
        {
            server.onMap(request, (visitor, _) => refuse(visitor, name));
        }
    }

    private static void refuse(Visitor visitor, string name) => visitor.player.notice($"{name}: hôm nay chưa mở.");
}
