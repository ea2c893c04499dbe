/*
 * Paints actors and reads from the quads on the test screen which layers were drawn, and in what
 * order. The constructor fills the game's caches with parts, a weapon and a mount that have
 * telling widths. painted then turns the width of each quad back into a sign, so an expected
 * string runs from the lowest layer to the topmost. A part whose picture was not delivered is
 * missing from the string, which is how tests with id 9 tell what was waited for or replaced.
 */
using Vardeen.Art.Core;

namespace Vardeen.Game.Tests.Actors;

/// <summary>Each part, the weapon and the mount are drawn at a width of their own, which tells them apart in the picture.</summary>
public class FigureTests : ActorTests
{
    private const int WEAPON = 20, MOUNT = 21;
    private const int CLOAK = 40, MASK = 42, COSTUME = 44, TROUSERS = 46;
    /// <summary>
    /// A part is 30 plus its kind wide, so 30 reads as l and 36 as r. FASHION starts at 40 with the
    /// upper layer before the lower: a cloak's upper layer is 40 wide and reads ), its lower one is
    /// 41 wide and reads (.
    /// </summary>
    private const string LETTERS = "lbhtear", FASHION = ")(><}{][";

    private readonly Other_Players actor = characterAt(3, 3);
    private readonly Figure figure;

    public FigureTests()
    {
        figure = actor.figure;
        // At zoom 1 a quad is as wide as its picture, which the signs depend on.
        mGraphics.zoomLevel = 1;
        // The list is static and another test here puts hair 0 on it; left over, it would take the
        // hat off this actor.
        Player.ID_HAIR_NO_HAT = null;
        for (var kind = BodyParts.LEG; kind <= BodyParts.WING; kind++)
        {
            CRes.getCharPartInfo(kind, 0).paint(g, 0, 0, 0, 0);
            receive(kind, 0);
        }

        HandWeapons.wpSplashInfos[0, 0, 0] = new WPSplashInfo();
        var weapon = new WeaponInfo { img = mImage.createImage(picture(WEAPON, 10)), himg = 10 };
        foreach (var region in weapon.mRegion)
        {
            region[1] = WEAPON;
        }

        MainObject.imgWeapone[0, 0, 0] = weapon;
        // Three frames lie side by side, so one drawn frame is 21 wide.
        machine.files.packaged["res/x1/resLocal/mount/0.png"] = TestPictures.picture(3 * MOUNT, 50);

        (figure.leg, figure.body, figure.head, figure.hat, figure.eye, figure.hair, figure.wing, figure.weaponType) = (0, 0, 0, 0, 0, 0, 0, 0);
    }

    /// <summary>
    /// Facing down or left, the weapon lies under everything; facing right or up, it comes last.
    /// From behind, the eyes are left out and the wings move from below the body to above it.
    /// </summary>
    [Theory]
    [InlineData(MainObject.DIR_DOWN, 0, "Wrlbhaet")]
    [InlineData(MainObject.DIR_LEFT, 3, "Wrlbhaet")]
    [InlineData(MainObject.DIR_RIGHT, 5, "rlbhaetW")]
    [InlineData(MainObject.DIR_UP, 0, "lbhatrW")]
    public void WingsAndWeaponChangeSides(int direction, int frame, string order)
    {
        (actor.Direction, actor.frame) = (direction, frame);
        Assert.Equal(order, painted());
    }

    [Fact]
    public void AMountTakesThePlaceOfTheLegs()
    {
        MountTemplate.FRAME_VE_TRUOC = [[10]];
        actor.typeMount = 0;
        // In frame 10, which FRAME_VE_TRUOC lists, the mount is painted over the rider; otherwise
        // it takes the place of the legs.
        Assert.Equal("WrMbhaet", painted());

        actor.ride!.frameMount = 10;
        Assert.Equal("WrbhaetM", painted());

        actor.statuses.isDongBang = true;
        // In the ice neither the mount nor the legs are painted, though typeMount is still set.
        Assert.Equal("Wrbhaet", painted());
        actor.statuses.isDongBang = false;

        var ridden = actor.A_Move;
        actor.typeMount = -1;
        Assert.Equal("Wrlbhaet", painted());
        // Getting off also changes the table of movements, not just the picture.
        Assert.NotSame(ridden, actor.A_Move);
    }

    [Fact]
    public void FashionComesBeforeTheWornPartAndBareHairsTakeNoHat()
    {
        (figure.body, figure.hat) = (9, 9);
        figure.idPartFashion[0] = 0;
        // No body 9 was delivered, so the b comes from fashion part 0. Hat 9 is missing too and
        // has no substitute.
        Assert.Equal("Wrlbhae", painted());

        figure.hat = 0;
        Player.ID_HAIR_NO_HAT = [3, 0];
        // Hat 0 could be painted, but hair 0 is on the list of those that take none.
        Assert.Equal("Wrlbhae", painted());
    }

    /// <summary>
    /// Trousers stand in for the legs. From the front, the cloak opens below the wings and closes
    /// over all else, and the flag moves the mask from the top to below eyes and hat. From behind,
    /// the cloak is painted again between the parts.
    /// </summary>
    [Theory]
    [InlineData(MainObject.DIR_DOWN, false, "W(r()[]bhaet<>)")]
    [InlineData(MainObject.DIR_DOWN, true, "W(r()[]bha<>et)")]
    [InlineData(MainObject.DIR_UP, false, "()()[]()b()<>h()a()()t()rW")]
    public void FashionLiesOverAndUnderTheBody(int direction, bool isMaskUnderHat, string order)
    {
        (actor.Direction, figure.paintMatnaTruocNon) = (direction, isMaskUnderHat);
        (figure.idPhiPhong, figure.idMatna, figure.idLeg) = (wear(CLOAK), wear(MASK), wear(TROUSERS));
        Assert.Equal(order, painted());
    }

    [Theory]
    [InlineData(MainObject.DIR_DOWN, "W{}re")]
    [InlineData(MainObject.DIR_UP, "{}rW")]
    public void ACostumeLeavesOnlyEyesAndWings(int direction, string order)
    {
        actor.Direction = direction;
        figure.idBienhinh = wear(COSTUME);
        Assert.Equal(order, painted());
    }

    [Fact]
    public void ANewcomerIsHiddenUntilItsBodyIsThereButNotForLong()
    {
        const int stays = 3000, clothes = 9;
        // Legs, body, hat and wings have the undelivered id 9; head, eyes, hair and weapon are
        // there. Each of the four is first painted at another moment, since the wait counts from
        // then and not from their creation.
        Other_Players slow = newcomer(), unknown = newcomer(), prompt = newcomer(), veiled = newcomer();
        slow.typeMount = 0;
        // The mount shows at once, while the rider is held back and his missing parts are asked
        // for.
        Assert.Equal("M", painted(slow));
        Assert.NotEmpty(machine.screen.quads);
        Assert.Equal([BodyParts.LEG, BodyParts.BODY, BodyParts.HAT, BodyParts.WING],
            requests.asked.Where(static asked => asked is (Cmd_Message.LOAD_IMAGE_DATA_PART_CHAR, _, clothes)).Select(static asked => asked.Item2));

        // Nothing is worn that could be waited for, until the look is known.
        unknown.figure.setWearingListChar(null);
        (unknown.figure.head, unknown.figure.eye, unknown.figure.hair) = (-1, -1, -1);
        Assert.Equal("", painted(unknown));
        pass(stays);
        (unknown.figure.head, unknown.figure.body) = (0, clothes);
        // The 3000 ms passed while the look was unknown and don't count: the wait begins once
        // there is something to wait for.
        Assert.Equal("", painted(unknown));

        // Its time is over, and it isn't hidden again.
        slow.typeMount = -1;
        Assert.Equal("Whae", painted(slow));
        slow.figure.head = clothes;
        // Head 9 is missing as well, but an actor that was shown once merely loses that part.
        Assert.Equal("Wae", painted(slow));

        (veiled.figure.idLeg, veiled.figure.idBody) = (wear(TROUSERS), wear(COSTUME));
        // Fashion covers both legs and body, so there is nothing to wait for, even on the first
        // painting.
        Assert.Equal("W[]{}hae", painted(veiled));

        Assert.Equal("", painted(prompt));
        receive(BodyParts.LEG, clothes);
        Assert.Equal("", painted(prompt));
        receive(BodyParts.BODY, clothes);
        // Hat and wings are still missing, so legs and body are what the wait is for.
        Assert.Equal("Wlbhae", painted(prompt));

        Other_Players newcomer()
        {
            var person = characterAt(3, 3);
            var look = person.figure;
            (look.leg, look.body, look.hat, look.wing) = (clothes, clothes, clothes, clothes);
            (look.head, look.eye, look.hair, look.weaponType) = (0, 0, 0, 0);
            return person;
        }
    }

    [Fact]
    public void HiddenPlayersWearTheirClassOnly()
    {
        (figure.body, figure.leg, figure.hair, figure.head) = (9, 9, 9, 9);
        // The eye of the class may have another id than the part delivered in the constructor.
        receive(BodyParts.EYE, (short)ClassDefinitions.DefaultEye(actor.clazz));
        GameScreen.isHideOderPlayer = true;
        // Body, legs, hair and head 9 can't be painted, so these come from the class. Wings and
        // hat are there but left out.
        Assert.Equal("Wlbhae", painted());
    }

    [Fact]
    public void WhoTurnsBackFromAMonsterIsAsTallAsBefore()
    {
        var size = (actor.wOne, actor.hOne);
        figure.idImageHenshin = 5;
        (actor.wOne, actor.hOne) = (90, 120);
        figure.idImageHenshin = -1;
        // Nothing is painted or updated in between, so setting the id back to -1 has to restore
        // the size by itself.
        Assert.Equal(size, (actor.wOne, actor.hOne));
    }

    /// <summary>Name, bubble and numbers stand over the crown, but not over the place where it was.</summary>
    [Fact]
    public void ARiderIsTallerUntilHeFalls()
    {
        var size = actor.hOne;
        figure.idImageHenshin = MainObject.PREMIUM_HENSHIN_SELVANE;
        // The height is set while painting, so it is read after a painting, here and after the
        // fall.
        painted();
        Assert.True(actor.hOne > size + 20);
        actor.Action = MainObject.AC_DIE;
        painted();
        Assert.Equal(size, actor.hOne);
    }

    [Fact]
    public void TheInvisibleAndTheDeadShowNoBody()
    {
        actor.Action = MainObject.AC_DIE;
        Assert.Equal("", painted());
        actor.Action = MainObject.AC_STAND;
        actor.statuses.isTanHinh = true;
        Assert.Equal("", painted());
        // painted passes over quads of unknown width, so the list itself is checked: not even a
        // shadow or a name may be left.
        Assert.Empty(machine.screen.quads);
    }

    [Fact]
    public void AnIncompleteLookIsAskedForOnceAMinute()
    {
        figure.hair = -1;
        // Earlier requests are dropped. The first two paintings then ask once between them, and
        // the third, 61 seconds later, asks again.
        requests.asked.Clear();
        painted();
        painted();
        pass(61_000);
        painted();
        Assert.Equal(2, requests.asked.Count(static asked => asked == (Cmd_Message.CHAR_INFO, 0, 7)));
    }

    [Fact]
    public void PaintingADressedAndNamedActorAllocatesNothing()
    {
        var honours = actor.honours;
        (honours.canhGioiLevel, honours.cultivationPath, honours.vipLevel, honours.arenaPlacement, honours.danhHieu) = (4, 1, 3, 1, 5);
        (actor.myClan, actor.isShowHP, actor.typePk) = (new MainClan(1, 2, "abc", 127), true, 3);
        // The icon of the clan is put in place beforehand, so that painting finds it and needn't
        // fetch it.
        Item.HashImageIconClan.put(2, new MainImage { img = mImage.createImage(picture(18, 54)) });
        Memory.assertNoneTaken(() =>
        {
            actor.paint(g);
            g.reset();
            // Without this the growing list of quads would take memory itself.
            machine.screen.quads.Clear();
        });
    }

    [Fact]
    public void WhoHasNoBodyIsBurdenedWithNone()
    {
        var thing = new MainObject(3, MainObject.CAT_ITEM, "Kiếm", 100, 100) { hp = 1 };
        thing.update();
        thing.setEye(1);
        thing.paintName(g, 0);
        thing.paintNameFocus(g);
        thing.paintAvatarFocus(g, 0, 0);
        // These stay null until they are needed, and none of the calls above may create one for a
        // mere thing.
        Assert.Equal((null, null, null, null, null), (thing.ownFigure, thing.ownHonours, thing.ownEffects, thing.ownVillager, thing.ride));
    }

    /// <summary>What was painted, in order: a letter for each part, W for the weapon, M for the mount, brackets for fashion.</summary>
    private string painted() => painted(actor);

    private string painted(MainObject actor)
    {
        g.reset();
        machine.screen.quads.Clear();
        actor.paint(g);
        g.reset();
        // a and c are opposite corners. Widths outside the known ones, such as those of text, give
        // no sign.
        return string.Concat(machine.screen.quads.Select(static quad => (int)(quad.c.x - quad.a.x) switch
        {
            WEAPON => "W",
            MOUNT => "M",
            >= 30 and < 37 and var width => LETTERS[width - 30].ToString(),
            >= CLOAK and < TROUSERS + 2 and var width => FASHION[width - CLOAK].ToString(),
            _ => "",
        }));
    }

    private static void receive(sbyte kind, short id)
    {
        var cells = new (int, int, int, int)[3, CharPartInfo.DRAWINGS[kind]];
        for (var i = 0; i < cells.Length; i++)
        {
            // Counts through rows and columns with one index: with 4 drawings, 6 is row 1, column
            // 2. Each cell shows the whole picture, so the width is the same in any pose.
            cells[i / cells.GetLength(1), i % cells.GetLength(1)] = (0, 0, 30 + kind, 10);
        }

        MainImageDataPartChar.receive(kind, id, picture(30 + kind, 10), ArrayCast.cast(FrameData.part(30 + kind, 10, cells, new (int, int)[4, 6])));
    }

    /// <summary>Fashion whose upper layer is that wide, and the lower one wider by 1.</summary>
    private static short wear(int width)
    {
        const int frames = 18;
        var data = new DataOutputStream();
        data.writeByte(2);
        // Two pictures of five bytes each, the second 1 wider than the first.
        foreach (var part in (int[])[0, 0, 0, width, 5, 1, 0, 0, width + 1, 5])
        {
            data.writeByte(part);
        }

        data.writeShort(frames);
        for (var i = 0; i < frames; i++)
        {
            data.writeByte(2);
            // Layer 0 uses the first picture and lies above, layer 1 uses the second and lies
            // below.
            for (var layer = 0; layer < 2; layer++)
            {
                data.writeShort(0);
                data.writeShort(0);
                data.writeByte(layer);
                data.writeByte(0);
                data.writeByte(layer);
            }
        }

        data.writeByte(0);
        DataSkillEff.ALL_DATA_EFFECT.put(width, new EffectData((short)width) { data = data.toByteArray() });
        // The sheet is 50 wide, enough for the widest layer here, 47. Data and picture are both in
        // place before the effect is loaded.
        GameData.getImgIcon((short)width, GameData.KIND_FASHION).img = mImage.createImage(picture(50, 10));
        FashionEffects.getEffMatNa(width)!.loadData(null);
        return (short)width;
    }

    private static sbyte[] picture(int width, int height) => ArrayCast.cast(TestPictures.picture(width, height));
}
