/*
 * Checks how Pages assigns places for pictures on shared texture pages and takes them back on
 * release. One test runs a long random mix of placing and releasing, the other covers pictures too
 * large to share a page.
 */
namespace Vardeen.Game.Tests.Textures;

[Collection("game")]
public class PagesTests
{
    [Fact]
    public void PicturesNeverOverlapWhileOthersComeAndGo()
    {
        var machine = TestMachine.install();
        // The fixed seed repeats the same sequence, so a failure can be reproduced.
        var random = new Random(5);
        var placed = new List<Texture>();
        for (var i = 0; i < 3000; i++)
        {
            // Releases one picture in about a third of the rounds, and in each round once 201 are
            // placed, so the number alive never exceeds 201.
            if (placed.Count > 200 || placed.Count > 0 && random.Next(3) == 0)
            {
                var gone = random.Next(placed.Count);
                placed[gone].release();
                placed.RemoveAt(gone);
            }

            var added = Pages.place(random.Next(1, 200), random.Next(1, 200));
            // The four topmost rows of a page must stay free of pictures, hence y >= 4.
            Assert.True(added.x >= 0 && added.y >= 4 && added.x + added.width <= added.pageWidth && added.y + added.height <= added.pageHeight);
            // Strict comparisons let pictures touch edge to edge but not share a pixel.
            Assert.DoesNotContain(placed, other => other.page == added.page
                && other.x < added.x + added.width && added.x < other.x + other.width
                && other.y < added.y + added.height && added.y < other.y + other.height);
            placed.Add(added);
        }

        Assert.True(machine.screen.pages.Count(page => page != null) <= 2, "released places are used again");
    }

    [Fact]
    public void APictureLargerThanAPageGetsItsOwnForAsLongAsItLives()
    {
        var machine = TestMachine.install();
        Pages.place(10, 10);
        var large = Pages.place(4000, 3000);
        Assert.Equal((4000, 3000), (large.width, large.height));
        Assert.NotEqual(large.page, Pages.place(4000, 3000).page);
        large.release();
        // The page goes away with its only picture, leaving a null entry in the list.
        Assert.Null(machine.screen.pages[large.page]);
    }
}
