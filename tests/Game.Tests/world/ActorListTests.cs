/*
 * Checks how actors are looked up by number and kind while the list that holds them is sorted,
 * changed or emptied. Two monsters with the same number are put in GameScreen.Vecplayers;
 * get_Object must give the one added last and get_Item_Object the one added first. Lookups must
 * follow changes to ID, typeObject and isBot made after an actor was added.
 */
using Vardeen.Game.Tests.Actors;

namespace Vardeen.Game.Tests.World;

public class ActorListTests : ActorTests
{
    /// <summary>
    /// Field initialisers run before the base constructor, so the monsters exist first and join the
    /// list only in the constructor below.
    /// </summary>
    private readonly MainObject first = monster(5), last = monster(5);

    public ActorListTests()
    {
        // addElement lets two actors share a number, while addPlayer would replace the first with
        // the second.
        GameScreen.Vecplayers.addElement(first);
        GameScreen.Vecplayers.addElement(last);
    }

    [Fact]
    public void WhoCameLastIsFoundHoweverTheListIsSorted()
    {
        (first.ySort, last.ySort) = (9, 1);
        // Sorting by ySort, 9 against 1, may swap the two in the list, but the answer must still
        // go by the order in which they were added.
        CRes.quickSort(GameScreen.Vecplayers);
        Assert.Equal((last, first), found(5));

        GameScreen.Vecplayers.removeElement(last);
        Assert.Equal((first, first), found(5));

        GameScreen.Vecplayers.removeAllElements();
        Assert.Equal((null, null), found(5));
        GameScreen.Vecplayers.addElement(last);
        Assert.Equal((last, last), found(5));
    }

    [Fact]
    public void ARenamedActorIsFoundByItsNewNameInItsOldOrder()
    {
        last.ID = 6;
        Assert.Equal((first, first), found(5));
        Assert.Equal((last, last), found(6));

        first.ID = 6;
        // The first was renamed later, yet it still counts as the earlier one.
        Assert.Equal((last, first), found(6));
        Assert.Equal((null, null), found(5));

        last.typeObject = MainObject.CAT_PET;
        Assert.Same(last, MainObject.get_Object(6, MainObject.CAT_PET));
        Assert.Equal((first, first), found(6));
        Assert.Same(first, GameScreen.findObj(6));
    }

    [Fact]
    public void OnlyPeopleOfTheServerAnswerToTheirOwnNumber()
    {
        var person = characterAt(0, 0);
        GameScreen.addPlayer(person);
        // With isBot at -1 a person has no second number. Any other value, such as -5, makes
        // get_Object find the person as an NPC too, while the usual number keeps working.
        Assert.Null(MainObject.get_Object(-1, MainObject.CAT_NPC));

        person.isBot = -5;
        Assert.Same(person, MainObject.get_Object(-5, MainObject.CAT_NPC));
        Assert.Same(person, MainObject.get_Object(person.ID, MainObject.CAT_PLAYER));
        Assert.Null(MainObject.get_Item_Object(-5, MainObject.CAT_NPC));

        person.isBot = -1;
        Assert.Null(MainObject.get_Object(-5, MainObject.CAT_NPC));
    }

    [Fact]
    public void AnActorTakesThePlaceOfItsNamesake()
    {
        GameScreen.Vecplayers.removeElement(last);
        var size = GameScreen.Vecplayers.size();
        GameScreen.addPlayer(last);
        // Adding the same actor twice leaves the size alone: it first replaces its namesake, then
        // itself.
        GameScreen.addPlayer(last);
        Assert.Equal((last, last), found(5));
        Assert.Equal(size, GameScreen.Vecplayers.size());

        // The replaced actor is out of the list, so a new number must not bring it back.
        first.ID = 7;
        Assert.Null(MainObject.get_Object(7, MainObject.CAT_MONSTER));
    }

    private static MainObject monster(int id) => new(id, MainObject.CAT_MONSTER, "", 0, 0);

    private static (MainObject? last, MainObject? first) found(int id) =>
        (MainObject.get_Object(id, MainObject.CAT_MONSTER), MainObject.get_Item_Object(id, MainObject.CAT_MONSTER));
}
