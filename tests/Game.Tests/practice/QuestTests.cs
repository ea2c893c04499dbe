/*
 * Tests that quest progress follows the bag: goods count whenever they were found, and stop
 * counting when they are lost. The tests change the bag through the server or send requests, and
 * compare the client's MainQuest lists with the server's character. begin has to come first, as it
 * finishes the earlier quests and enters the world. The helpers ask, find, lose and arrive each
 * end with live(1), so that the client has caught up before the next check.
 */
using Vardeen.PracticeServer.Goods;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Quests go by what lies in the bag, and the game shows the same.</summary>
[Collection("game")]
public sealed class QuestTests : LivedTests
{
    /// <summary>
    /// Two sets of numbers for two requests: the first three go to ask, the last two to lose.
    /// </summary>
    private const int Take = 0, HandIn = 1, GiveUp = 2, Thrown = 0, Sold = 1;
    private const short Letter = 2, Rats = 3;

    private static readonly Thing tail = Thing.questItem(5), letter = Thing.questItem(0);

    [Fact]
    public void WhatIsInTheBagAlreadyCounts()
    {
        begin(done: 2);
        // The tail is found before the quest is taken, and must be counted at once when it is.
        find(tail, 1);
        ask(Rats, Take);
        Assert.Equal([1], underway(Rats)!.mQuestGot);
        // One tail of two is not enough: handing in changes nothing.
        ask(Rats, HandIn);
        Assert.Equal([1], underway(Rats)!.mQuestGot);
        find(tail, 1);
        Assert.NotNull(MainQuest.find(MainQuest.vecQuestFinish, Rats));

        // Selling takes the whole pile, so the count falls from 2 to 0 and the quest moves from
        // the finished list back to those under way.
        lose(tail, Sold);
        Assert.Equal([0], underway(Rats)!.mQuestGot);
        ask(Rats, GiveUp);
        // Three are found and two are needed, so one must be left after handing in.
        find(tail, 3);
        ask(Rats, Take);
        ask(Rats, HandIn);
        Assert.Equal((true, 1), (isDone(Rats), character.bag.count(tail)));
    }

    [Fact]
    public void ALetterThatWasThrownAwayIsNotPaidForUntilItIsFetchedAnew()
    {
        begin(done: 1);
        ask(Letter, Take);
        Assert.Equal(1, character.bag.count(letter));
        arrive();
        Assert.NotNull(MainQuest.find(MainQuest.vecQuestFinish, Letter));
        lose(letter, Thrown);
        // The journey is done but the letter is missing, so the help text tells the player to
        // fetch it again and handing in is refused.
        Assert.Contains("nhận lại", underway(Letter)!.strDetailHelp, StringComparison.Ordinal);
        ask(Letter, HandIn);
        Assert.False(isDone(Letter));

        ask(Letter, GiveUp);
        ask(Letter, Take);
        Assert.DoesNotContain("nhận lại", underway(Letter)!.strDetailHelp, StringComparison.Ordinal);
        arrive();
        ask(Letter, HandIn);
        Assert.Equal((true, 0), (isDone(Letter), character.bag.count(letter)));
    }

    /// <summary>Neither the chest nor a shop makes two letters of one.</summary>
    [Fact]
    public void ThereIsOneLetterWhereverItLies()
    {
        begin(done: 1);
        ask(Letter, Take);
        GlobalService.gI().Update_Char_Chest(1, letter.id, letter.category, 1);
        live(1);
        Assert.Equal(1, character.chest.count(letter));
        // Giving up also takes the letter out of the chest, or taking the quest anew would make a
        // second one.
        ask(Letter, GiveUp);
        ask(Letter, Take);
        Assert.Equal((1, 0), (character.bag.count(letter), character.chest.count(letter)));

        var gold = character.bag.gold;
        // The sale is refused: the letter stays and no gold is paid.
        lose(letter, Sold);
        Assert.Equal((1, gold), (character.bag.count(letter), character.bag.gold));
        Assert.Equal(0, Item.getItemInventory(letter.category, letter.id)!.canSell);
    }

    /// <summary>A quest is open while its goods are found, and then handed in.</summary>
    [Fact]
    public void AnOpenQuestTellsHowItStandsNow()
    {
        begin(done: 2);
        ask(Rats, Take);
        GameCanvas.start_Quest_DialogRead(underway(Rats)!);
        var reading = Assert.IsType<MsgDialog>(GameCanvas.subDialog);
        // The number is kept to compare with later, as the open dialog itself changes while goods
        // are found.
        var buttons = reading.buttons;
        find(tail, 1);
        Assert.Contains(reading.strinfo!, static line => line.Contains("1/2", StringComparison.Ordinal));
        find(tail, 1);
        // Nobody gives up what is done.
        Assert.Equal(buttons - 1, reading.buttons);
        ask(Rats, HandIn);
        Assert.Null(GameCanvas.subDialog);
    }

    /// <summary>What is handed over makes room for the reward.</summary>
    [Fact]
    public void AFullBagTakesTheRewardInPlaceOfTheGoods()
    {
        begin(done: 2);
        find(tail, 2);
        server.inTurn(() =>
        {
            var reward = Thing.potion(server.world.quests.Single(static quest => quest.id == Rats).reward.Keys.Single());
            // A negative count takes away what the bag holds of the reward, so that the reward
            // will need a place of its own.
            character.bag.put(reward, -character.bag.count(reward));
            // Fills the bag with different quest items. Their ids begin at 100, away from the
            // tail's 5, so that they take new places instead of joining its pile.
            for (short id = 100; character.bag.things.Count < Bag.Places; id++)
            {
                character.bag.put(Thing.questItem(id));
            }
        });
        ask(Rats, Take);
        ask(Rats, HandIn);
        // The bag is as full as before: the tails gave up their place and the reward took it.
        Assert.Equal((true, Bag.Places), (isDone(Rats), character.bag.things.Count));
    }

    private static MainQuest? underway(short id) => MainQuest.find(MainQuest.vecQuestDoing_Main, id);

    private void begin(int done)
    {
        // Done on the server's data before the world is entered. With 2, the first two quests are
        // finished and the third, Rats, can be taken.
        Array.ForEach(server.world.quests[..done], character.quests.finish);
        enterWorld(Account, 1);
        live(1);
    }

    private void ask(short quest, int action)
    {
        GlobalService.gI().quest(quest, 0, action);
        live(1);
    }

    private void find(Thing thing, int count)
    {
        server.inTurn(() => character.bag.put(server.online.Single(), thing, count));
        live(1);
    }

    private void lose(Thing thing, int how)
    {
        GlobalService.gI().delete_Item(thing.category, thing.id, how);
        live(1);
    }

    /// <summary>
    /// Marks the journey as made without walking it. The letter quest must be under way, since
    /// there is no progress to mark otherwise.
    /// </summary>
    private void arrive()
    {
        server.inTurn(() => character.quests.progressOf(server.world.quests.Single(static quest => quest.id == Letter))!.hasArrived = true);
        live(1);
    }

    private bool isDone(short id)
    {
        var quest = server.world.quests.Single(quest => quest.id == id);
        // Missing progress alone would also fit a quest that was given up, so it must no longer be
        // offered either.
        return character.quests.progressOf(quest) == null && !character.quests.isOffered(quest);
    }
}
