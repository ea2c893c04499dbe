/*
 * Picks the body and weapon frames of an attacking character, one step at a time. setPlash chooses
 * the pattern; each call of update then reads the step from obj.casting.fplash, poses the actor
 * and stores the step plus one. The step lives on the actor but the pattern lives here, so
 * setPlash has to come before the first update of an attack. Class THUONG_SI takes its own path,
 * where min and isSung play no part. The other classes go through swing, burst, volley or a held
 * pose until end lets the actor stand again.
 */
namespace Vardeen.Fx.Skills;

/// <summary>
/// The frames of a character's attack: it winds up, strikes and stands again. Body frames 4 and 5 are the two poses of a
/// swing, weapon frames 4 to 7 the swing itself.
/// </summary>
public sealed class SplashSkill
{
    /// <summary>
    /// A value with neither a row in setPlash nor a case in update falls to the default swing, with
    /// whatever min was set before.
    /// </summary>
    public const int PLASH_MIN_4 = 0, PLASH_MIN_6 = 1, PLASH_MIN_12 = 2, PLASH_SUNG_0 = 3, PLASH_2KIEM_LV2_LV4 = 4, PLASH_MIN_8 = 5;
    public const int PLASH_SUNG_LASER = 6, PLASH_MIN_16 = 7, PLASH_MIN_10 = 8, PLASH_BUFF = 9, PLASH_SUNG_LV4 = 10, PLASH_SUNG_MIN_8 = 11;
    public const int PLASH_KIEM_LV5 = 12, PLASH_SUNG_BAODAN = 13, PLASH_NULL = 14, PLASH_SUNG_DAYDAN = 15, PLASH_SUNG_MIN_6 = 16;

    private const int Swing = 4, LongSkill = 30;

    public int typePlash;

    /// <summary>The step at which a generic pattern strikes.</summary>
    public int min;

    /// <summary>Guns take the two poses the other way round.</summary>
    public bool isSung;

    public void setPlash(int typeP)
    {
        // The types left to the last row have their own cases in update, which do not read min, so
        // its old value may stay. Go by the numbers here and not by the names: PLASH_SUNG_MIN_8
        // strikes at step 12.
        typePlash = typeP;
        (min, isSung) = typeP switch
        {
            PLASH_MIN_4 => (4, false),
            PLASH_MIN_6 => (6, false),
            PLASH_MIN_8 => (8, false),
            PLASH_MIN_10 => (10, false),
            PLASH_MIN_12 => (12, false),
            PLASH_MIN_16 => (16, false),
            PLASH_SUNG_MIN_6 => (6, true),
            PLASH_SUNG_MIN_8 => (12, true),
            PLASH_SUNG_LV4 => (22, true),
            PLASH_SUNG_LASER => (30, true),
            _ => (min, false),
        };
    }

    /// <summary>Shows the next step of the actor's attack.</summary>
    public void update(MainObject obj)
    {
        var p = obj.casting.fplash;
        if (obj.clazz == ClassDefinitions.THUONG_SI)
        {
            updateThuongSi(obj, p);
        }
        else
        {
            update(obj, p);
        }

        // The count also moves on in the step that ends the attack, and nothing here sets it back
        // to 0.
        obj.casting.fplash = p + 1;
    }

    private void update(MainObject obj, int p)
    {
        switch (typePlash)
        {
            case PLASH_SUNG_0:
            // The guard belongs to PLASH_NULL alone. PLASH_SUNG_0 comes here whatever the class.
            case PLASH_NULL when obj.clazz == MainObject.XATHU:
                swing(obj, p, 2, Swing, true);
                break;
            case PLASH_NULL:
                swing(obj, p, 4, Swing, false);
                break;
            case PLASH_2KIEM_LV2_LV4:
                // Six steps instead of four, so weapon_frame runs from 4 to 9 in steps 4 to 9, and
                // the end follows at step 10.
                swing(obj, p, 4, 6, false);
                break;
            case PLASH_BUFF when p < LongSkill:
                pose(obj, obj.clazz == MainObject.XATHU ? 5 : 4, 4);
                break;
            case PLASH_KIEM_LV5 when p < LongSkill:
                break;
            case PLASH_SUNG_BAODAN when p < LongSkill:
                burst(obj, p);
                break;
            case PLASH_SUNG_DAYDAN when p < LongSkill:
                volley(obj, p);
                break;
            // Reached only from step 30 on, when the guards above have failed.
            case PLASH_BUFF or PLASH_KIEM_LV5 or PLASH_SUNG_BAODAN or PLASH_SUNG_DAYDAN:
                end(obj);
                break;
            default:
                swing(obj, p, min, Swing, isSung);
                break;
        }
    }

    private void updateThuongSi(MainObject obj, int p)
    {
        var strikes = typePlash switch
        {
            PLASH_MIN_16 => 10,
            PLASH_MIN_8 => 8,
            _ => 6,
        };
        if (p < 2)
        {
            pose(obj, 4, 4);
        }
        else if (p < strikes)
        {
            // With PLASH_MIN_16 the weapon swings to and fro before the return: frame 6 in steps 6
            // and 8, frame 7 in steps 7 and 9.
            var isWhirling = typePlash == PLASH_MIN_16 && p >= 6 && p % 2 == 0;
            obj.setEye(1);
            pose(obj, p == 2 ? 4 : 5, isWhirling ? 6 : Math.Min(p + 3, 7));
        }
        else if (p < strikes + 4)
        {
            // The swing runs backwards, weapon frames 7, 6, 5, 4. With strikes at 6 these are
            // steps 6 to 9, and the end comes at step 10.
            var back = p - strikes;
            pose(obj, back < 2 ? 5 : 4, 7 - back);
        }
        else
        {
            end(obj);
        }
    }

    private static void swing(MainObject obj, int p, int start, int length, bool isGun)
    {
        if (p < start)
        {
            pose(obj, isGun ? 5 : 4, 4);
            return;
        }

        obj.setEye(1);
        if (p < start + length)
        {
            // With PLASH_MIN_6 the actor winds up in steps 0 to 5, shows weapon frames 4 to 7 in
            // steps 6 to 9 and ends at step 10.
            pose(obj, isGun ? 4 : 5, p - start + 4);
        }
        else
        {
            end(obj);
        }
    }

    private static void burst(MainObject obj, int p)
    {
        if (p < 12)
        {
            pose(obj, 5, 4);
        }
        else if (p < 14)
        {
            pose(obj, 4, p - 8);
        }
        else if (p % 2 == 1)
        {
            // From step 14 to 29 the shots alternate: even steps show pose 5 with weapon frame 4,
            // odd ones pose 4 with weapon frame 7.
            pose(obj, 4, 7);
        }
        else
        {
            obj.setEye(1);
            pose(obj, 5, 4);
        }
    }

    private static void volley(MainObject obj, int p)
    {
        if (p >= 26)
        {
            // Steps 26 to 29 give weapon frames 4 to 7. This leans on LongSkill being 30; a longer
            // skill would run past frame 7.
            pose(obj, 4, p - 22);
            return;
        }

        pose(obj, 5, 4);
        if (p >= 12)
        {
            obj.setEye(1);
        }
    }

    private static void pose(MainObject obj, int frame, int weapon)
    {
        obj.frame = frame;
        obj.weapon_frame = weapon;
    }

    private static void end(MainObject obj)
    {
        obj.Action = MainObject.AC_STAND;
        obj.f = 0;
        pose(obj, 0, 0);
    }
}
