/*
 * Checks where the picture caches look, when they ask the server again, and what they store or
 * drop. A lookup returns at once, even if the picture is absent, and may send a request; a
 * download comes in through receive and is written later by SaveImageRMS.run. Time stands still
 * unless pass moves it.
 */
namespace Vardeen.Game.Tests.Pictures;

public class PictureCacheTests : PictureTests
{
    private const int PICTURE = Cmd_Message.LOAD_IMAGE, PART = Cmd_Message.LOAD_IMAGE_DATA_PART_CHAR;

    private static readonly sbyte[] picture = ArrayCast.cast(TestPictures.picture(8, 8));

    [Fact]
    public void ThePackageComesFirstThenTheRecordThenTheServer()
    {
        // The three sizes tell which source was used. The ids are mapped on the way: potion 8 is
        // file 09, clan icon 503 is shop picture 3, monster part 12 is record 1012 and skill 7 is
        // asked for as 6007.
        machine.files.packaged["res/x1/resLocal/potion/potionIcon_09.png"] = TestPictures.picture(9, 9);
        machine.files.packaged["res/x1/resLocal/iconclan/shop/3.png"] = TestPictures.picture(3, 3);
        machine.files.records["image1012"] = TestPictures.picture(12, 12);

        Assert.Equal(9, ObjectData.getImagePotion(8).w);
        Assert.Equal(3, ObjectData.getImageIconClan(503).w);
        Assert.Equal(12, ObjectData.getImagePartMonster(12).w);
        Assert.Empty(requests.asked);

        Assert.Null(ObjectData.getImageSkill(7).img);
        Assert.Equal([(PICTURE, 0, 6007)], requests.asked);
    }

    [Fact]
    public void AMissingPictureIsAskedForAgainAtEvery200thLookup()
    {
        for (var i = 1; i < 200; i++)
        {
            ObjectData.getImagePartMonster(12);
        }

        Assert.Single(requests.asked);

        ObjectData.getImagePartMonster(12);
        Assert.Equal(2, requests.asked.Count);
    }

    /// <summary>
    /// The server's id is the item's plus 2000. The object handed out before the download is filled
    /// in place, so whoever holds it need not look it up again.
    /// </summary>
    [Theory]
    [InlineData(13320, 11320)]
    [InlineData(2005, 5)]
    public void AReceivedItemPictureIsFoundUnderItsItem(short serverId, short item)
    {
        var shown = ObjectData.getImageItem(item);

        ObjectData.receive(serverId, picture);

        Assert.Equal(8, shown.w);
        Assert.Same(shown, ObjectData.getImageItem(item));
    }

    [Fact]
    public void APictureThatCannotBeDecodedIsNotKept()
    {
        ObjectData.receive(1012, [1, 2, 3]);

        Assert.Equal(0, SaveImageRMS.vecSaveImage.size());
        Assert.Equal(["error loadImage return null id=1012 size=3"], machine.log.lines);
    }

    [Fact]
    public void DownloadsAreWrittenThreeAStep()
    {
        for (short id = 0; id < 10; id++)
        {
            ObjectData.receive(id, picture);
        }

        // A file that cannot be written still uses up one of the three places in a step: 0 and 2
        // are written first, then 3 to 5, then 6 to 8, and 9 last.
        machine.files.locked.Add("image1");
        var written = new List<int>();
        for (var step = 0; step < 4; step++)
        {
            SaveImageRMS.run();
            written.Add(machine.files.records.Count);
        }

        Assert.Equal([2, 5, 8, 9], written);
        Assert.Equal(ArrayCast.cast(picture), machine.files.records["image9"]);
    }

    [Fact]
    public void AnEffectIsAskedForAgainWhileItIsUsed()
    {
        Assert.True(mImage.isEmpty(ImageEffect.setImage(5)));
        pass(30_999);
        ImageEffect.setImage(5);
        Assert.Equal([(PART, 110, 5)], requests.asked);

        pass(1);
        ImageEffect.setImage(5);
        Assert.Equal(2, requests.asked.Count);
    }

    /// <summary>
    /// Both lookups within 20 seconds share one request. At 31 seconds the first icon is asked for
    /// again and the second is not.
    /// </summary>
    [Theory]
    [InlineData(150, 113, 2)]
    [InlineData(40, 112, 1)]
    public void OnlyIconsThatTheServerAloneHasAreAskedForAgain(short id, sbyte kind, int expected)
    {
        GameData.getImgIcon(id, kind);
        pass(20_000);
        GameData.getImgIcon(id, kind);
        Assert.Single(requests.asked);

        pass(11_000);
        GameData.getImgIcon(id, kind);
        Assert.Equal(expected, requests.asked.Count);
    }

    [Fact]
    public void OnlyPicturesIdleForMoreThanFiveMinutesAreDropped()
    {
        ImageEffectAuto.setImage(1);
        ImageEffectAuto.setImage(2);
        pass(100);
        ImageEffectAuto.setImage(3);
        // Pictures 1 and 2 have now been idle for 301 seconds, picture 3 for 300.9, which is not
        // yet enough to be dropped.
        pass(300_900);
        ImageEffectAuto.SetRemove();

        Assert.Null(ImageEffectAuto.hashImageEffAuto.get(1));
        Assert.Null(ImageEffectAuto.hashImageEffAuto.get(2));
        Assert.NotNull(ImageEffectAuto.hashImageEffAuto.get(3));
    }
}
