/*
 * Pins down the integer maths and small helpers for angles, roots, number texts, sorting, map
 * squares and footprints. Several expected results differ from exact mathematics, such as a root
 * of 1 that is 0, so a more exact routine would fail here. xUnit creates the class anew for each
 * case, so CRes.init runs before the CRes functions are called. The map and footprint tests work
 * on static settings and lists, which they set up first.
 */
namespace Vardeen.Game.Tests.Maths;

[Collection("game")]
public sealed class MathsTests
{
    public MathsTests() => CRes.init();

    [Fact]
    public void TrigonometryIsTrueToOneUnitAllTheWayRound()
    {
        // Sine and cosine are scaled by 1024, so sin(30) is 512. Rounding to the nearest integer
        // is off by at most 0.5, and a tolerance of 0.51 leaves no room for truncation.
        for (var a = 0; a <= 360; a++)
        {
            Assert.InRange(CRes.sin(a) - 1024 * Math.Sin(a * Math.PI / 180), -0.51, 0.51);
            Assert.InRange(CRes.cos(a) - 1024 * Math.Cos(a * Math.PI / 180), -0.51, 0.51);
        }

        Assert.Equal((0, 1024, -1024, 1024), (CRes.tan(0), CRes.tan(45), CRes.tan(135), CRes.tan(225)));
        // The argument of atan is scaled by 1024 too: 1024 is a slope of 1, hence 45 degrees. A
        // negative slope gives 0.
        Assert.Equal((0, 45, 90), (CRes.atan(-5), CRes.atan(1024), CRes.atan(int.MaxValue)));
    }

    /// <summary>
    /// No direction at all gives 270, and one just short of a full turn gives 360, not 0. 3,000,000
    /// × 1024 does not fit in an int, yet the answer must still be 90.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 270)]
    [InlineData(0, 5, 90)]
    [InlineData(10, 0, 0)]
    [InlineData(-10, 0, 180)]
    [InlineData(10, 10, 45)]
    [InlineData(-10, -10, 225)]
    [InlineData(2000, -1, 360)]
    [InlineData(1, 3_000_000, 90)]
    public void DirectionsInDegrees(int dx, int dy, int expected) => Assert.Equal(expected, CRes.angle(dx, dy));

    /// <summary>
    /// The root may lie on either side: 8 gives 3, 99 gives 9 and 1 gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(8, 3)]
    [InlineData(99, 9)]
    [InlineData(100, 10)]
    [InlineData(int.MaxValue, 46340)]
    public void SquareRootsMayBeOneOff(int a, int expected) => Assert.Equal(expected, CRes.sqrt(a));

    [Fact]
    public void SmallHelpers()
    {
        // 720 folds to 0 but -360 ends at 360, so results are not confined to 0 to 359.
        Assert.Equal((359, 0, 360), (CRes.fixangle(-1), CRes.fixangle(720), CRes.fixangle(-360)));
        // The float root is an approximation, and its error is part of the expected value.
        Assert.Equal(5.015247f, CRes.sqrt(25f), 5);
        Assert.InRange(CRes.sqrt(1e30f), 0.99e15f, 1.01e15f);
        Assert.Equal(1, CRes.random_Am_0(1));
        Assert.Equal(0, CRes.random(0));
        // Ranges that just touch count as meeting: 0 to 5 meets 5 to 9, but not 6 to 9.
        Assert.True(CRes.ktvc(0, 5, 5, 9, 0, 1, 1, 2));
        Assert.False(CRes.ktvc(0, 5, 6, 9, 0, 1, 1, 2));
        Assert.InRange(new mVector2(3, 4).length(), 4, 6);
        Assert.Equal(0, new mVector2().normalize().x);
    }

    /// <summary>
    /// 9999 and the negative amount are written in full with commas. The unit is chosen before
    /// rounding, so 999999 is 999.999K and becomes 1000K instead of 1M.
    /// </summary>
    [Theory]
    [InlineData(9999, "9,999")]
    [InlineData(-50000, "-50,000")]
    [InlineData(10000, "10K")]
    [InlineData(12345, "12.3K")]
    [InlineData(999999, "1000K")]
    [InlineData(1000000, "1M")]
    [InlineData(2_500_000_000, "2.5B")]
    [InlineData(long.MaxValue, "9223.4P")]
    public void CompactNumbers(long amount, string expected) => Assert.Equal(expected, mSystem.formatNumber(amount));

    /// <summary>Random, nearly sorted, reversed and equal lists of all sizes round the lengths of runs.</summary>
    [Fact]
    public void SortsAscendAndKeepTheOrderOfEquals()
    {
        var random = new Random(1);
        foreach (var size in new[] { 0, 1, 2, 15, 16, 17, 33, 100, 1000 })
        {
            foreach (var key in new Func<int, int>[] { i => random.Next(size), i => i ^ 1, i => -i, i => 7 })
            {
                // Each item carries its first index, so an exchange of equal keys shows in the
                // comparison. OrderBy is stable and serves as the reference.
                var items = Enumerable.Range(0, size).Select(i => (key: key(i), i)).ToArray();
                var expected = items.OrderBy(item => item.key).ToArray();
                StableSort.sort(items.AsSpan(), item => item.key);
                Assert.Equal(expected, items);
            }
        }
    }

    /// <summary>Each skill as its id and level. The server keeps settings by the place that comes of it.</summary>
    [Theory]
    [InlineData("2:1 1:1", "2 1")]
    [InlineData("0:5 1:5 2:1", "2 1 0")]
    [InlineData("3:9 1:1 2:5", "1 2 3")]
    public void SkillsOfOneLevelAreNeverExchanged(string received, string order)
    {
        var skills = new mVector<Skill>();
        foreach (var skill in received.Split(' ').Select(skill => skill.Split(':')))
        {
            skills.addElement(new Skill { Id = sbyte.Parse(skill[0]), lvMin = short.Parse(skill[1]) });
        }

        // Both sorts work in place on skills. In the second case the lowest level changes places
        // with the first entry, so 0 1 2 becomes 2 1 0. A stable sort would give 2 0 1 and so
        // change the places.
        CRes.selectionSortSkill(CRes.selectionSortIDSkill(skills));
        Assert.Equal(order, string.Join(' ', Enumerable.Range(0, skills.size()).Select(i => skills.elementAt(i)!.Id)));
    }

    [Fact]
    public void AMapIsCutIntoSquaresThatCoverIt()
    {
        mGraphics.zoomLevel = 2;
        mSystem.loadImageMap(600, 300, 5);

        // At zoom 2 the map has 1200 × 600 pixels, cut by 512 into 3 columns and 2 rows. The third
        // square starts at pixel 1024, which is unit 512, and is 1200 - 1024 = 176 pixels wide.
        Assert.Equal(6, GroundSquares.totalImageMap.size());
        var last = GroundSquares.totalImageMap.elementAt(2)!;
        Assert.Equal(("imagemap/x2/map5/m_03", 512, 0, 176, 512), (last.path, last.x, last.y, last.wimg, last.himg));
        Assert.Equal((1, 2), (mSystem.getTotalColumOrRow(512), mSystem.getTotalColumOrRow(513)));
    }

    [Fact]
    public void FootprintsFadeOnceThereAreTen()
    {
        GameScreen.vecStep.removeAllElements();
        var step = new Point { color = Point.DAU_CHAN, fRe = 2, maxframe = 2 };
        step.updateInMap();
        Assert.Equal(0, step.f);

        for (var i = 0; i < 10; i++)
        {
            // One step added ten times will do, since the length of the list is what counts. With
            // the list empty, f stayed 0; now the second update reaches maxframe and marks the
            // step for removal.
            GameScreen.vecStep.addElement(step);
        }

        step.updateInMap();
        Assert.Equal((1, 1, false), (step.f, step.frame, step.isRemove));
        step.updateInMap();
        Assert.Equal((2, true), (step.frame, step.isRemove));
        GameScreen.vecStep.removeAllElements();
    }
}
