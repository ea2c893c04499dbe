/*
 * Answers players' words by telling their zone of auras, forms, glints, weather and strong blows.
 * Aura, form and glint are kept on the character and the weather on the zone, while strong blows
 * are only told and leave no state on the server. Those who arrive later get the stored weather
 * and forms from the arrival handler. It uses the same two writers as the words do, so a change to
 * either layout reaches both paths.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.People;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Effects;

/// <summary>What makes a hero or a map splendid: auras, great forms, glints, and the weather.</summary>
internal static class SplendourFeature
{
    private const int InLayers = 2, EndLayers = 3, StrongBlows = 0, Form = 1, NoWeather = -1;
    private const int WeatherSeconds = 120, Dense = -3, LastWeather = 4, Densest = -4, MostDrops = 200;
    private const int FirstAura = 163, LastAura = 164, FirstForm = 219, LastForm = 221;

    /// <summary>An aura stays until it is taken off.</summary>
    public const int AuraMillis = 86_400_000;

    public static void register(GameServer server)
    {
        server.onWord("haoquang", (visitor, numbers) => glow(visitor, numbers.FirstOrDefault()), (FirstAura, LastAura));
        // Without a number this is -1, the character's own shape, because 0 would already pass as
        // a form in the arrival handler.
        server.onWord("bienhinh", (visitor, numbers) => transform(visitor, numbers.FirstOrDefault((short)-1)), (FirstForm, LastForm));
        server.onWord("anhsao", (visitor, numbers) =>
        {
            // No number or 0 turns the glint on, any other number turns it off.
            visitor.character.isGlinting = numbers.FirstOrDefault() == 0;
            PeopleFeature.showAnew(visitor);
        });
        server.onWord("troi", (visitor, numbers) =>
        {
            // No number clears the weather; a lone 2 stores (2, -3), and 2 with 50 stores (2, 50).
            visitor.zone.weather = numbers.Length == 0 ? null : ((sbyte)numbers[0], numbers.Length > 1 ? numbers[1] : (short)Dense);
            visitor.zone.tell(EFF_WEATHER, w => writeWeather(w, visitor.zone));
        }, (0, LastWeather), (Densest, MostDrops));
        server.onWord("suctran", (visitor, numbers) => visitor.zone.tell(USE_ITEM_ARENA, w =>
        {
            w.writeByte(StrongBlows);
            w.writeByte(numbers.FirstOrDefault() == 0 ? 1 : 0);
        }));

        // A client forgets the weather with the map.
        server.arrived += visitor =>
        {
            if (visitor.zone.weather != null)
            {
                visitor.send(EFF_WEATHER, w => writeWeather(w, visitor.zone));
            }

            foreach (var other in visitor.zone.people.Where(person => person.form >= 0))
            {
                visitor.send(USE_ITEM_ARENA, w => writeForm(w, other));
            }
        };
    }

    private static void glow(Visitor visitor, short aura)
    {
        visitor.zone.tell(LOAD_IMAGE_DATA_AUTO_EFF, w =>
        {
            // Both cases share a command but not a layout: only a starting aura carries the effect
            // before the id, and a zero byte and 24 hours in milliseconds after it.
            w.writeByte(aura == 0 ? EndLayers : InLayers);
            if (aura != 0)
            {
                SightFeature.writeEffect(w, aura);
            }

            w.writeShort(visitor.character.id);
            w.writeByte(ActorKind.Person);
            if (aura != 0)
            {
                w.writeByte(0);
                w.writeInt(AuraMillis);
            }
            else
            {
                // This names the aura that ends, so the field may be overwritten only after the
                // message.
                w.writeByte(visitor.character.aura);
            }
        });
        visitor.character.aura = aura;
        if (aura == 0)
        {
            // Whoever has been described since then shows the usual one.
            SheetFeature.values(visitor.player, visitor.character);
            PeopleFeature.changed(visitor);
        }
    }

    /// <summary>Lets a character take a great form before everyone's eyes, or with -1 its own.</summary>
    public static void transform(Visitor visitor, short form)
    {
        visitor.character.form = form;
        visitor.zone.tell(USE_ITEM_ARENA, w => writeForm(w, visitor.character));
    }

    private static void writeForm(myWriter w, Character character)
    {
        w.writeByte(Form);
        w.writeShort(character.form);
        w.writeShort(character.id);
    }

    private static void writeWeather(myWriter w, Zone zone)
    {
        // Without weather this gives -1 and a count of 0, which tells those already in the zone
        // that it is over.
        w.writeByte(zone.weather?.type ?? NoWeather);
        w.writeShort(zone.weather?.count ?? 0);
        w.writeShort(WeatherSeconds);
    }
}
