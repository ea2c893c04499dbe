/*
 * Holds fixed tables of Vietnamese display names, with no logic of its own: an entry is found by
 * its place in its array, so inserting, removing or reordering one shifts the names after it.
 */
namespace Vardeen.Actors.Labels;

/// <summary>Realms of the three ways of cultivation, and the titles of great achievements.</summary>
internal static class RealmNames
{
    /// <summary>
    /// Thirty-one names, indexes 0 to 30; the two tables below stop at 15, so an index valid here
    /// can overrun them.
    /// </summary>
    public static readonly string[] TU_TIEN_NAMES =
    [
        "Phàm Nhân", "Luyện Khí", "Tụ Khí", "Trúc Cơ", "Kim Đan",
        "Nguyên Anh", "Hóa Thần", "Luyện Hư", "Hợp Thể", "Đại Thừa",
        "Độ Kiếp", "Chân Tiên", "Thiên Tiên", "Huyền Tiên", "Kim Tiên",
        "Thái Ất Kim Tiên", "Đại La Kim Tiên", "Tiên Vương", "Tiên Đế", "Đạo Tổ",
        "Hỗn Nguyên Đạo Tổ", "Thiên Đạo Chi Chủ", "Đại Đạo Chi Chủ", "Hồng Mông Chí Tôn", "Thái Sơ Chí Tôn",
        "Vô Cực Chí Tôn", "Hư Vô Thần Chủ", "Sáng Thế Thần Đế", "Vạn Giới Chúa Tể", "Vĩnh Hằng Chúa Tể",
        "Siêu Thoát",
    ];

    /// <summary>
    /// Index 0 is the same mortal name in all three realm tables, so the text alone doesn't tell
    /// which way is meant.
    /// </summary>
    public static readonly string[] THE_TU_NAMES =
    [
        "Phàm Nhân", "Luyện Bì", "Luyện Nhục", "Luyện Cân", "Luyện Cốt",
        "Luyện Tạng", "Hoán Huyết", "Thông Mạch", "Long Tượng", "Kim Cang",
        "Võ Thánh", "Võ Thần", "Bất Diệt Chi Thể", "Thần Ma Chi Thể", "Hỗn Độn Thần Thể",
        "Vạn Kiếp Bất Diệt",
    ];

    /// <summary>
    /// "Hỗn Độn Thần Thể" is at 13 here but at 14 in THE_TU_NAMES; equal names don't mean equal
    /// indexes.
    /// </summary>
    public static readonly string[] SONG_TU_NAMES =
    [
        "Phàm Nhân", "Khai Mạch Song Tu", "Linh Thể Đồng Nguyên", "Trúc Cơ Cường Thể", "Kim Đan Võ Thể",
        "Nguyên Anh Long Tượng", "Hóa Thần Kim Cang", "Luyện Hư Võ Thánh", "Hợp Thể Võ Thần", "Đại Thừa Bất Diệt",
        "Độ Kiếp Thần Ma", "Tiên Võ Song Tu", "Hỗn Nguyên Thánh Thể", "Hỗn Độn Thần Thể", "Vạn Pháp Quy Nhất",
        "Đạo Võ Chí Tôn",
    ];

    public const int FirstAchievement = 146;

    /// <summary>
    /// Sixteen titles: counted on from FirstAchievement, the last is 146 + 15 = 161.
    /// </summary>
    public static readonly string[] achievements =
    [
        "Tân Binh Huyền Thoại", "Chiến Thần Bất Bại", "Kẻ Chinh Phục", "Vua Chiến Trường", "Độc Cô Cầu Bại",
        "Thiên Hạ Đệ Nhất", "Ma Vương Giáng Thế", "Tiên Đế Vô Song", "Long Thần Tối Thượng", "Đệ Nhất Hiệp Sĩ",
        "Chúa Tể Vardeen", "Thần Vương", "Supreme", "Chí Tôn Vô Cực", "Huyền Thoại Bất Diệt",
        "Vua Lực Chiến",
    ];
}
