/*
 * Lets pets of each way of moving follow their owner, stroll and strike monsters. The helpers
 * carry the tests: make creates a pet and puts it into the world, strike hands it a blow with its
 * targets, and step advances the clock by one frame, then updates and paints the pet. The map is
 * large and the owner starts at (400, 400), far from the borders.
 */
namespace Vardeen.Game.Tests.Actors.Pets;

public sealed class PetTests : WorldTests
{
    /// <summary>
    /// A blow takes Damage from Health, so a monster hit once has 70 left; StepMillis is the length
    /// of one frame.
    /// </summary>
    private const int Health = 100, Damage = 30, StepMillis = 33;

    private readonly mGraphics g = new();

    public PetTests()
    {
        Package.install(machine);
        LoadMapScreen.isNextMap = true;
        setMap(40, 40);
        GameCanvas.timeNow = machine.clock.utcMillis;
        (GameCanvas.w, GameCanvas.h) = (480, 320);
        // The index is the pet's kind. Kinds 0 to 3 have a way of moving that is known, while the
        // value at 4 has none, so createPet gives null for it as it does for the indexes outside
        // the table.
        Pet.mTypemove = [Pet.TYPE_MOVE_FLY_AND_MOVE, Pet.TYPE_MOVE_FLY, Pet.TYPE_MOVE_WALK, Pet.TYPE_MOVE_PET_TOOL, 9];
        (player.x, player.y, player.vMax) = (400, 400, 4);
    }

    [Fact]
    public void AKindThatNobodyKnowsIsNoPet()
    {
        Assert.Null(Pet.createPet(player, 4, 3, 0));
        Assert.Null(Pet.createPet(player, 99, 3, 0));
        Assert.Null(Pet.createPet(player, -1, 3, 0));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void APetKeepsUpWithItsOwnerAndStrollsNearBy(int kind)
    {
        var pet = make(kind, frames: 0);
        player.Action = MainObject.AC_MOVE;
        // Four sides of 60 steps of 4 pixels make a square of 240 pixels that ends where it began.
        // The distance is checked at each corner, since a pet that lags would be furthest behind
        // there.
        foreach (var (dx, dy) in new[] { (4, 0), (0, 4), (-4, 0), (0, -4) })
        {
            for (var i = 0; i < 60; i++)
            {
                player.x += dx;
                player.y += dy;
                player.Direction = dx > 0 ? MainObject.DIR_RIGHT : dx < 0 ? MainObject.DIR_LEFT : dy > 0 ? MainObject.DIR_DOWN : MainObject.DIR_UP;
                step(pet);
            }

            Assert.InRange(away(pet), 0, 130);
        }

        player.Action = MainObject.AC_STAND;
        // About twenty seconds of standing, long enough for the pet to stroll and show whether it
        // strays.
        for (var i = 0; i < 600; i++)
        {
            step(pet);
        }

        Assert.InRange(away(pet), 0, 130);
    }

    [Theory]
    [InlineData(0, PetAttack.ATTACK_OWL)]
    [InlineData(1, PetAttack.ATTACK_BAT)]
    [InlineData(2, PetAttack.ATTACK_MELEE)]
    [InlineData(2, PetAttack.ATTACK_POISON_NOVA)]
    [InlineData(2, PetAttack.ATTACK_ICE_NOVA)]
    [InlineData(2, PetAttack.ATTACK_FIRE_BLAST)]
    [InlineData(0, PetAttack.ATTACK_PET_EAGLE)]
    [InlineData(3, PetAttack.ATTACK_TOOL_1)]
    [InlineData(3, PetAttack.ATTACK_TOOL_2)]
    [InlineData(2, 77)]
    public void ABlowHitsEachTargetOnceAndThePetComesBack(int kind, int blow)
    {
        var pet = make(kind);
        MainMonster[] monsters = [TestMonsters.create(0, x: 480, y: 400, id: 60), TestMonsters.create(0, x: 500, y: 420, id: 61), TestMonsters.create(0, x: 500, y: 380, id: 62)];
        strike(pet, blow, monsters);
        var hits = 0;
        for (var i = 0; i < 300; i++)
        {
            var before = monsters.Sum(monster => monster.hp);
            step(pet);
            // The helper step moves just the pet; effects that carry a blow to its targets need
            // their own update here.
            EffectManager.hiEffects.updateAll();
            // Counts the steps in which the total health changed, not the monsters. All three
            // losing 30 in one step, from 300 to 210, count as one; a blow that landed in parts
            // would count more.
            hits += monsters.Sum(monster => monster.hp) != before ? 1 : 0;
        }

        Assert.Equal(1, hits);
        Assert.All(monsters, static monster => Assert.Equal(Health - Damage, monster.hp));
        Assert.NotEqual(Pet.ATTACK, pet.state);
    }

    [Fact]
    public void TheLeapOfABlowIsSeenToItsEnd()
    {
        var pet = make(2);
        // The target is 10 pixels from the owner, so hardly any way precedes the leap, which must
        // still be visible for five to ten steps.
        strike(pet, PetAttack.ATTACK_MELEE, TestMonsters.create(0, x: 410, y: 400, id: 60));
        var seen = 0;
        for (var i = 0; i < 60; i++)
        {
            step(pet);
            seen += pet.Action == MainObject.AC_FIRE ? 1 : 0;
        }

        Assert.InRange(seen, 5, 10);
    }

    [Fact]
    public void ABlowThatIsReplacedOrHasLostItsTargetIsOver()
    {
        var pet = make(2);
        var monster = TestMonsters.create(0, x: 600, y: 400, id: 60);
        strike(pet, PetAttack.ATTACK_MELEE, monster);
        step(pet);
        Assert.Equal(Health, monster.hp);
        // A new blow settles the one before: the monster loses its health inside this call, before
        // another step. Having no targets itself, the new blow then ends at the next step.
        strike(pet, PetAttack.ATTACK_MELEE);
        Assert.Equal(Health - Damage, monster.hp);
        step(pet);
        Assert.Equal(Pet.WAIT, pet.state);

        strike(pet, PetAttack.ATTACK_MELEE, monster);
        // The target leaves the world while the blow is under way, and the pet must go back to
        // waiting instead of chasing it.
        GameScreen.Vecplayers.removeElement(monster);
        step(pet);
        Assert.Equal(Pet.WAIT, pet.state);
    }

    private Pet make(int kind, sbyte frames = 3)
    {
        var pet = Pet.createPet(player, kind, frames, 0)!;
        GameScreen.addPlayer(pet);
        return pet;
    }

    /// <summary>
    /// The damage and the health that remains are both given, 30 and 70, so the monster's health
    /// after the blow is set by the message.
    /// </summary>
    private static void strike(Pet pet, int blow, params MainMonster[] monsters) => pet.attackNow.begin(blow, new mVector<Object_Effect_Skill>(
        [.. monsters.Select(static monster => Object_Effect_Skill.hit((short)monster.ID, monster.typeObject, Damage, Health - Damage))]));

    private void step(Pet pet)
    {
        // The clock, the time copied from it and the tick move before the update, because the pet
        // reads the time of the frame it is in.
        machine.clock.utcMillis += StepMillis;
        GameCanvas.timeNow = machine.clock.utcMillis;
        GameCanvas.gameTick++;
        pet.update();
        pet.paint(g);
        g.reset();
    }

    private int away(Pet pet) => MainObject.getDistance(pet.x, pet.y, player.x, player.y);
}
