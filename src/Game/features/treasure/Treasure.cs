/*
 * A fixed table of names, ranks, prices and stories, from which a level picks its row. Levels
 * count from 1 and the array from 0, so of subtracts one after limiting the level to the table's
 * range. A level outside that range gives the nearest end and no exception: 0 gives the first row
 * and 20 the last.
 */
namespace Vardeen.Features.Treasure;

/// <summary>A treasure that a character can own, by level.</summary>
internal sealed record Treasure(string name, string rank, int cost, string story)
{
    /// <summary>
    /// Has to equal the number of rows below. A higher value would let of reach past the array, and
    /// a lower one would hide the last rows.
    /// </summary>
    public const int MaxPhapBao = 16;

    /// <summary>
    /// The position is the level, so the order of rows matters: the fourth row is level 4. Four
    /// rows in turn share a rank, and the sparks in DragonFlagDialog change colour at the same
    /// steps. Each cost is the price of reaching that row's level.
    /// </summary>
    private static readonly Treasure[] all =
    [
        new("Linh Mộc Hồ Lô", "Linh Khí", 100_000, "Mầm linh đầu tiên tỉnh giấc trong hồ lô cổ, giúp chủ nhân hấp thu linh khí."),
        new("Thanh Phong Linh", "Linh Khí", 200_000, "Chiếc linh nhỏ gọi gió lành, dẫn đường cho người mới bước vào tiên lộ."),
        new("Huyền Thiết Kiếm Hoàn", "Linh Khí", 300_000, "Ba kiếm phôi kết thành kiếm hoàn, bắt đầu sinh ra một tia kiếm ý."),
        new("Xích Viêm Bảo Đăng", "Linh Khí", 400_000, "Ngọn đèn nuôi hỏa điểu non, đánh dấu cực hạn của bậc Linh Khí."),
        new("Bích Hải Ngọc", "Huyền Khí", 500_000, "Ngọc châu biển biếc được song ngư bảo hộ, điều khiển thủy linh tuần hoàn."),
        new("Trấn Sơn Huyền Ấn", "Huyền Khí", 600_000, "Cổ ấn nặng như núi, được thạch linh thức tỉnh để trấn giữ sơn hà."),
        new("Cửu U Hồn Phiên", "Huyền Khí", 600_000, "Hồn phiên thuần phục u linh hộ pháp, mở cửa nhìn vào Cửu U tăm tối."),
        new("Thiên Lôi Cổ", "Huyền Khí", 700_000, "Chiến cổ dung nạp lôi nhãn, mỗi nhịp vang khiến huyền khí chấn động."),
        new("Nguyệt Hoa Kính", "Tiên Khí", 800_000, "Gương nguyệt dưỡng linh thỏ, soi thấu mê chướng dưới ánh trăng tiên giới."),
        new("Kim Ô Thần Phiến", "Tiên Khí", 900_000, "Thần phiến lưu giữ chân hỏa Kim Ô, một lần mở quạt hóa thành mặt trời nhỏ."),
        new("Tứ Tượng Thiên Bàn", "Tiên Khí", 1_000_000, "Thiên bàn hội tụ Tứ Tượng, giữ cân bằng bốn phương của một tiểu thế giới."),
        new("Vạn Kiếm Tiên Đồ", "Tiên Khí", 1_200_000, "Tiên đồ chứa vạn kiếm có linh, cực hạn Tiên Khí tự diễn hóa kiếm giới."),
        new("Thời Luân Thánh Chung", "Thần Khí", 1_400_000, "Thánh chung giữ bánh răng thời gian, tiếng ngân đầu tiên làm khoảnh khắc ngưng đọng."),
        new("Tinh Hà Cổ Tháp", "Thần Khí", 1_600_000, "Cổ tháp lấy tinh hà làm tầng, mỗi tầng dưỡng thành một vùng trời sống."),
        new("Hỗn Độn Ma Phương", "Thần Khí", 1_800_000, "Ma phương sinh từ khe Hỗn Độn, khóa âm dương và bẻ cong giới hạn không gian."),
        new("Khai Thiên Thần Luân", "Thần Khí", 2_000_000, "Thần luân khai thiên nuôi song long cùng vạn giới, pháp bảo tối thượng mở ra kỷ nguyên mới."),
    ];

    /// <summary>The treasure of a level, from 1 on.</summary>
    public static Treasure of(int level) => all[Math.Clamp(level, 1, MaxPhapBao) - 1];
}
