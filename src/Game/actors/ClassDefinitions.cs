namespace Vardeen.Actors;

/// <summary>What the six character classes look like and may use.</summary>
public static partial class ClassDefinitions
{
    public const int HOA_SU = 4, THUONG_SI = 5;

    private static readonly int[] HOA_SU_NATIVE_HAIR = [2, 7, 10, 14, 26, 30, 36, 41];
    private static readonly int[] THUONG_SI_NATIVE_HAIR = [0, 4, 8, 12, 16, 24, 34, 39];

    /// <summary>The older class whose looks a class borrows.</summary>
    public static int VisualBaseClass(int clazz) => clazz switch
    {
        HOA_SU => 2,
        THUONG_SI => 0,
        _ => clazz,
    };

    public static int NativeHairPart(int hair) => hair switch
    {
        >= 56 and <= 63 => HOA_SU_NATIVE_HAIR[hair - 56],
        >= 64 and <= 71 => THUONG_SI_NATIVE_HAIR[hair - 64],
        _ => hair,
    };

    public static int NativeHatPart(int part) => part switch
    {
        >= -31 and <= -16 => 148 - 16 - part,
        >= -40 and <= -32 => 164 - 32 - part,
        >= -47 and <= -41 => 208 - 41 - part,
        _ => part,
    };

    public static bool IsNewClassHatProxyPart(int part) => part is (>= 148 and <= 172) or (>= 208 and <= 214);
}
