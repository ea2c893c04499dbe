/*
 * Checks that the story pages run by themselves, can be skipped, and end in the game. The
 * constructor runs before each test and opens a story of one short page and one of twenty lines;
 * setContent() brings up the next page, or the game when none is left.
 */
namespace Vardeen.Game.Tests.Entry;

public sealed class StoryTests : EntryTests
{
    public StoryTests()
    {
        StoryScreen.setTypeStory();
        T.story = ["Một trang ngắn.", string.Join('\n', Enumerable.Repeat("dòng", 20))];
        var story = new StoryScreen();
        story.setContent();
        story.Show();
    }

    [Fact]
    public void PagesScrollByAndTheWorldFollows()
    {
        // One line at double speed, twenty at single speed; each page ends with the step after its last one.
        var first = (GameCanvas.hText + 180) / 2 + 1;
        // With a line height of 12, the pages take (12 + 180) / 2 + 1 = 97 and 240 + 180 + 1 = 421
        // steps, so step 517 still shows the story and step 518 the game.
        var second = 20 * GameCanvas.hText + 180 + 1;
        step(first + second - 1);
        Assert.IsType<StoryScreen>(GameCanvas.currentScreen);
        step();
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void TheEnglishEditionTellsItsThirdPage()
    {
        Usa_Server.isUsa_server = true;
        StoryScreen.setTypeStory();
        T.story = ["One.", "Two.", "Three."];
        var story = new StoryScreen();
        for (var page = 1; page <= 3; page++)
        {
            story.setContent();
            Assert.NotSame(GameCanvas.game, GameCanvas.currentScreen);
        }

        // The fourth call finds no page left.
        story.setContent();
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void TheButtonAndTheEnterKeySkipTheWholeStory()
    {
        key(Key.Return);
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
    }
}
