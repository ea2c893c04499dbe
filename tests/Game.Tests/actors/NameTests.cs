/*
 * Checks the texts and marks that belong to an actor: realm, name and clan, VIP level, clan rank
 * and the focus arrow. Most cases turn numbers into words, and a number outside the known range
 * has to give an empty or neutral text, not an error. The arrow is painted and its row read back
 * from the quad.
 */
namespace Vardeen.Game.Tests.Actors;

public class NameTests : ActorTests
{
    /// <summary>
    /// A tier from 1 to 30 goes before path and level: 4 ends in IV, and 30 in XV, as the second
    /// fifteen count anew. Tier 31 is unknown, so path and level decide again.
    /// </summary>
    [Theory]
    [InlineData(-1, 1, 0, "")]
    [InlineData(0, 1, 0, "Phàm Nhân")]
    [InlineData(9, 0, 0, "Phàm Nhân")]
    [InlineData(30, 1, 0, "Tu Tiên · Siêu Thoát")]
    [InlineData(15, 2, 0, "Thể Tu · Vạn Kiếp Bất Diệt")]
    [InlineData(1, 3, 0, "Song Tu · Khai Mạch Song Tu")]
    [InlineData(16, 3, 0, "")]
    [InlineData(5, 1, 4, "Đại Đế IV")]
    [InlineData(5, 1, 30, "Thánh Đế XV")]
    [InlineData(4, 1, 31, "Tu Tiên · Kim Đan")]
    public void RealmsAreNamedByPathAndLevel(sbyte level, sbyte path, sbyte tier, string name)
    {
        var honours = characterAt(0, 0).honours;
        // Asked once before the numbers are set, so that a name kept from then would be noticed.
        honours.getCanhGioiName();
        (honours.canhGioiLevel, honours.cultivationPath, honours.highRealmTier) = (level, path, tier);
        Assert.Equal(name, honours.getCanhGioiName());
    }

    [Fact]
    public void StaffIsMarkedAndAClanComesFirst()
    {
        var actor = characterAt(0, 0);
        Assert.Equal("Sơn Tinh", actor.label.getNameAndClan(" - "));
        (actor.name, actor.myClan) = ("Bigman GM", new MainClan(1, 2, "hùng", 122));
        Assert.Equal("HÙNG - [GM] Bigman GM", actor.label.getNameAndClan(" - "));
        actor.typeObject = MainObject.CAT_MONSTER;
        // The same name gets no mark on a monster.
        Assert.Equal("Bigman GM", actor.label.getTitleName());
    }

    [Theory]
    [InlineData(13)]
    [InlineData(-1)]
    public void AnUnknownVipLevelIsNone(sbyte level) => Assert.Equal("[ VIP 0 ] ", new Honours(new MainObject()) { vipLevel = level }.getVipPrefix());

    [Theory]
    [InlineData(127, true, true, 13)]
    [InlineData(126, true, true, 7)]
    [InlineData(125, false, true, -1)]
    [InlineData(122, false, false, -1)]
    public void RanksDecideWhatAClanMemberMayDo(sbyte rank, bool mayInvite, bool mayManage, int glow)
    {
        var clan = new MainClan(1, 2, "", rank);
        Assert.Equal((mayInvite, mayManage, glow), (clan.setAddMem(), clan.getChucNang(), clan.getEffChucVu()));
        // The table starts with the highest rank: 127 is entry 0, 122 is entry 5.
        Assert.Equal(T.mChucVuClan[127 - rank], MainClan.getNameChucVu(rank));
        // Ten lower, at 112 to 117, the ranks lie outside the table.
        Assert.Equal("", MainClan.getNameChucVu(rank - 10));
    }

    /// <summary>
    /// The row fits nine tenths of the lost life: 50 of 100 gives 4. Life below 0 counts as 0 and
    /// gives the last row, 9. An item, or a maxHp of 0, keeps the full arrow.
    /// </summary>
    [Theory]
    [InlineData(MainObject.CAT_MONSTER, 50, 100, 4)]
    [InlineData(MainObject.CAT_PLAYER, 100, 100, 0)]
    [InlineData(MainObject.CAT_PLAYER, -3, 100, 9)]
    [InlineData(MainObject.CAT_ITEM, 1, 100, 0)]
    [InlineData(MainObject.CAT_PLAYER, 5, 0, 0)]
    public void TheFocusArrowEmptiesWithLife(sbyte kind, long hp, long maxHp, int row)
    {
        mGraphics.zoomLevel = 1;
        MainObject.newfocus = mImage.createImage(ArrayCast.cast(TestPictures.picture(16, 100)));
        GameScreen.ObjFocus = new MainObject(1, kind, "", 50, 50);
        GameScreen.ObjFocus.health.tell(hp);
        GameScreen.ObjFocus.maxHp = maxHp;
        FocusArrow.updatefocus();
        FocusArrow.paintFocus(g);

        var arrow = quads()[0];
        // v is a share of a texture 2048 high, in which the picture begins 4 down. Row 4 therefore
        // starts at 44.
        Assert.Equal(row * 10, (int)MathF.Round(arrow.a.v * 2048) - 4);
    }
}
