/*
 * Keeps the great forms of a character: fragments come from findFragments, and choose turns a
 * hundred of them into an owned form or puts an owned one on. The client gets the list through the
 * service "hoahinh", and its choices return as entries of menu 27. fragments and owned share one
 * index, and the id of a form is FormLog.First plus that index.
 */
using Vardeen.PracticeServer.Effects;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forms;

/// <summary>Great forms: put together from a hundred fragments, then put on and taken off.</summary>
internal static class FormFeature
{
    private const short Menu = -127;
    private const int FormMenu = 27, TakeOff = 3, Needed = 100, FindChance = 3, Found = 10;

    private static readonly string[] names = ["BRAKKA", "SELVANE", "TORVIK"];

    public static void register(GameServer server)
    {
        server.services["hoahinh"] = list;
        server.onMenu(Menu, static (visitor, menu, entry) =>
        {
            if (menu == FormMenu)
            {
                choose(visitor, entry);
            }
        });
        // Adds the number to the fragments of each form; without a number it adds 0.
        server.onWord("manh", (visitor, numbers) =>
        {
            for (var i = 0; i < FormLog.Forms; i++)
            {
                visitor.character.forms.fragments[i] += numbers.FirstOrDefault();
            }
        }, (0, short.MaxValue));
    }

    /// <summary>Now and then a boss leaves fragments of a form.</summary>
    public static void findFragments(Visitor killer)
    {
        // One chance in three, and the form is drawn too. Ten finds of the same form make it
        // complete.
        if (Random.Shared.Next(FindChance) == 0)
        {
            var form = Random.Shared.Next(FormLog.Forms);
            killer.character.forms.fragments[form] += Found;
            killer.notify($"Bạn nhận được {Found} mảnh {names[form]}!");
        }
    }

    private static void list(Visitor visitor)
    {
        var forms = visitor.character.forms;
        visitor.send(HENSHIN, w =>
        {
            w.writeByte(FormLog.Forms);
            w.writeShort(visitor.character.form);
            for (var i = 0; i < FormLog.Forms; i++)
            {
                w.writeShort(FormLog.First + i);
                w.writeBoolean(forms.owned[i]);
                w.writeShort(forms.fragments[i]);
            }
        });
    }

    private static void choose(Visitor visitor, int entry)
    {
        var forms = visitor.character.forms;
        // Tested before the range, since this entry is no form and the branches below use entry as
        // an index.
        if (entry == TakeOff)
        {
            SplendourFeature.transform(visitor, -1);
        }
        else if (entry is < 0 or >= FormLog.Forms)
        {
            return;
        }
        else if (forms.owned[entry])
        {
            SplendourFeature.transform(visitor, (short)(FormLog.First + entry));
        }
        else if (forms.fragments[entry] < Needed)
        {
            visitor.player.notice($"Cần {Needed} mảnh, bạn mới có {forms.fragments[entry]}.");
            return;
        }
        else
        {
            // This pays for the form but does not put it on; choosing it again does. From 130
            // fragments, 30 remain.
            forms.fragments[entry] -= Needed;
            forms.owned[entry] = true;
        }

        list(visitor);
    }
}
