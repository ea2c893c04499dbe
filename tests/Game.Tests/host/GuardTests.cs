/*
 * Checks how Guard.stepAll and Guard.stepAllBackwards walk a list that is changed by its own
 * steps. Each test starts from a, b, c, d, notes every stepped element in stepped, and compares
 * that order and what is left in the list. xUnit builds a new instance for each test and data row,
 * so both lists start fresh.
 */
namespace Vardeen.Game.Tests.Host;

[Collection("game")]
public sealed class GuardTests
{
    private readonly mVector<string> list = new();
    private readonly List<string> stepped = [];

    public GuardTests()
    {
        TestMachine.install();
        Array.ForEach(["a", "b", "c", "d"], list.addElement);
    }

    /// <summary>The second one takes others out, or itself, adds some, and may be done or fail.</summary>
    [Theory]
    [InlineData("", "", true, "abcd", "acd")]
    [InlineData("?", "", false, "abcd", "acd")]
    [InlineData("b", "", true, "abcd", "acd")]
    [InlineData("a", "", true, "abcd", "cd")]
    [InlineData("c", "", false, "abd", "abd")]
    [InlineData("", "e", true, "abcde", "acde")]
    [InlineData("abcd", "", true, "ab", "")]
    public void EveryOtherElementHasItsStep(string removed, string added, bool isDone, string steps, string left)
    {
        Guard.stepAll(list, element =>
        {
            stepped.Add(element);
            if (element != "b")
            {
                return false;
            }

            // The row with ? throws here, inside the step of b: b leaves the list all the same,
            // and c and d still get their steps.
            Assert.NotEqual("?", removed);
            list.removeWhere(other => removed.Contains(other, StringComparison.Ordinal));
            if (added != "")
            {
                list.addElement(added);
            }

            return isDone;
        });
        Assert.Equal((steps, left), (string.Concat(stepped), string.Concat(Enumerable.Range(0, list.size()).Select(list.elementAt))));
    }

    [Fact]
    public void BackwardsWhatAStepAddsWaits()
    {
        Guard.stepAllBackwards(list, element =>
        {
            stepped.Add(element);
            list.addElement(element + "'");
            list.removeElement("a");
            return element == "c";
        });
        // The step of d already removes a, so a is never stepped. Only c returns true and drops
        // out, and d', c' and b' are appended without a step.
        Assert.Equal("dcb", string.Concat(stepped));
        Assert.Equal(["b", "d", "d'", "c'", "b'"], Enumerable.Range(0, list.size()).Select(list.elementAt));
    }
}
