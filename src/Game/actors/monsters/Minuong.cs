/*
 * Supplies the Escorted base with a heavy flag, fixed offsets and a label that shows the owner, or
 * the monster's own name while nameowner is empty.
 */
namespace Vardeen.Actors.Monsters;

/// <summary>The princess, whom players escort on her way.</summary>
public sealed class Minuong(int ID, CatalogyMonster entry, int x, int y) : Escorted(ID, entry, x, y, isHeavy: true)
{
    protected override int xwater => 2;

    protected override int labelRise => 13;

    protected override string labelText => nameowner == "" ? name : nameowner;

    public override bool isMiNuong() => true;

    public override void SetnameOwner(string name) => nameowner = name;
}
