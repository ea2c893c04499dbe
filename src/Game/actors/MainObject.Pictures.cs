namespace Vardeen.Actors;

// Pictures that all actors share.
public partial class MainObject
{
    public static mImage? focus, newfocus, shadow, shadow1, water;

    /// <summary>The challenge that a monster of the typing test shows.</summary>
    public static mImage? imgCapchar;

    /// <summary>Glow of a weapon, by colour.</summary>
    public static FrameImage[] weaponEff_Gem = [];

    /// <summary>Weapons by class, weapon id and slot; null until loaded.</summary>
    public static readonly WeaponInfo?[,,] imgWeapone = new WeaponInfo?[6, 40, 8];
}
