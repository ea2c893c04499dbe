/*
 * Asks the static look-ups of ClassDefinitions for fixed numbers and compares the answers, with no
 * game state set up.
 */
namespace Vardeen.Game.Tests.Actors;

public class ClassTests
{
    [Theory]
    [InlineData(4, 9, 57)]
    [InlineData(5, -1, 71)]
    [InlineData(3, -1, 3)]
    [InlineData(1, 2, 0)]
    public void HairStylesGoRound(int clazz, int index, int hair)
    {
        Assert.Equal(hair, ClassDefinitions.HairStyleAt(clazz, index));
        // The way back need not give the same index, as 9 and -1 may go round, but it has to lead
        // to the same hair.
        Assert.Equal(hair, ClassDefinitions.HairStyleAt(clazz, ClassDefinitions.HairStyleIndex(clazz, hair)));
    }

    [Fact]
    public void NewerClassesBorrowHairAndHats()
    {
        Assert.Equal([2, 41, 0, 39, 72, 5], new[] { 56, 63, 64, 71, 72, 5 }.Select(ClassDefinitions.NativeHairPart));
        // Up to -40 the part is 132 minus the id, from -41 to -47 it is 167 minus the id. The last
        // three stay as they are.
        Assert.Equal([148, 163, 164, 172, 208, 214, -48, -15, 5], new[] { -16, -31, -32, -40, -41, -47, -48, -15, 5 }.Select(ClassDefinitions.NativeHatPart));
        Assert.Equal([false, true, true, false], new[] { -48, -47, -16, -15 }.Select(ClassDefinitions.IsNewClassHatPart));
    }

    [Theory]
    [InlineData(0, 4, true)]
    [InlineData(4, 5, true)]
    [InlineData(5, 6, true)]
    [InlineData(5, 5, false)]
    [InlineData(4, 4, true)]
    [InlineData(2, 3, false)]
    public void ItemsBelongToClasses(int clazz, int itemClass, bool mayUse) => Assert.Equal(mayUse, ClassDefinitions.CanUseItem(clazz, itemClass));

    [Fact]
    public void EquipmentSlotsAreCompletedWithTheNewerWeapons()
    {
        int[] bare = [-2, -2, -2, -2, -2, -2, -2, -2, -2, -2, -2, -2, 0, -2, -2, -2, -2, 0];
        Assert.Equal(bare, ClassDefinitions.NormalizeEquipmentSlots(null));
        // The 3 in slot 12 gives way to 0, while the first two slots and a nineteenth entry are
        // kept.
        Assert.Equal([1, 7, .. bare[2..], 9], ClassDefinitions.NormalizeEquipmentSlots([1, 7, .. bare[2..12], 3, .. bare[13..], 9]));
    }
}
