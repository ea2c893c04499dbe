/*
 * Lets a character change class for Coin through two services: one sends the price, the other a
 * menu whose chosen entry comes back to change. That method either refuses with a notice or takes
 * the Coin, adapts points and wardrobe, and then sends the results.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Tables;
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Classes;

/// <summary>Lets a character become one of another class, for Coin.</summary>
internal static class ClassFeature
{
    private const short Menu = -9997;
    private const int Price = 100;

    /// <summary>
    /// A position here is the class number itself, since the menu's entry goes to change as clazz;
    /// reordering the names would change what each choice gives.
    /// </summary>
    private static readonly string[] classes = ["Chiến Binh", "Sát Thủ", "Pháp Sư", "Xạ Thủ", "Họa Sư", "Thương Sĩ"];

    public static void register(GameServer server)
    {
        server.services["doiclass"] = static visitor => visitor.send(GET_NAP_STORE_APPLE, static w => w.writeLong(Price));
        server.services["doiclasschon"] = static visitor => visitor.send(DYNAMIC_MENU, static w => MenuTalk.write(w, Menu, 0, "Đổi class", classes));
        server.onMenu(Menu, static (visitor, _, clazz) => change(visitor, (sbyte)clazz));
    }

    private static void change(Visitor visitor, sbyte clazz)
    {
        var (player, character) = (visitor.player, visitor.character);
        if (clazz < 0 || clazz >= classes.Length || clazz == character.clazz || character.coins < Price)
        {
            player.notice(character.coins < Price ? "Không đủ Coin." : "Hãy chọn một class khác.");
            return;
        }

        // All changes to the character come before the messages below, so that these are written
        // from the new state.
        character.coins -= Price;
        character.clazz = clazz;
        character.points.forget();
        character.wardrobe.refit(player.server.world.items, clazz);
        SheetFeature.values(player, character);
        TablesFeature.skills(player, clazz);
        SheetFeature.clothes(player, character);
        PeopleFeature.changed(visitor);
    }
}
