/*
 * Says one command word after another and keeps what each brings about as an entry on a contact
 * sheet. Both ways in, play and wear, start from enter, which clears the glade of bots, and pass
 * show a list of words with their numbers. In wear each effect from the server is first called up
 * once outside the sheets, so that the pictures have arrived by the time show runs.
 */
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>Each status mark and buff, and every effect whose pictures only the server has.</summary>
internal static class StatusStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1, FirstFashion = 201, LastFashion = 210;
    private const short Statuses = 14, Sparkles = 5, Buffs = 3, Seconds = 2;

    public static void play(Tourist tourist)
    {
        var ground = enter(tourist);
        // Each status, 0 to 13, is asked for with 2 seconds and given 3.2 on the sheet, so one is
        // over before the next begins.
        show(tourist, ground, "statuses", 3.2, [.. Enumerable.Range(0, Statuses).Select(kind => ("trangthai", new[] { (short)kind, Seconds }))]);
        show(tourist, ground, "buffs", 1.5, [
            .. Enumerable.Range(0, Sparkles).Select(kind => ("laplanh", new[] { (short)kind, Seconds })),
            .. Enumerable.Range(0, Buffs).Select(buff => ("bua", new[] { (short)buff })), ("chubay", [])]);
    }

    public static void wear(Tourist tourist)
    {
        var ground = enter(tourist);
        // The first time the client has to ask for the pictures.
        ground.say("chucphuc");
        ground.say("hoasen");
        ground.say("buom");
        tourist.watch("the first ones come and go", 2.5);
        show(tourist, ground, "served", 1.5, [("buom", []), ("chucphuc", []), ("hoasen", []), ("no", []), ("no", [1]), ("manhinh", []), ("manhinh", [1])]);
        // Both ends count, hence the + 1: 210 - 201 + 1 = 10 fashions, 201 to 210.
        var fashions = Enumerable.Range(FirstFashion, LastFashion - FirstFashion + 1).Select(static fashion => (short)fashion).ToList();
        fashions.ForEach(fashion => ground.say("thoitrang", fashion));
        tourist.watch("their pictures come", 2);
        // Puts a 0 before each fashion, so the sheet runs 0, 201, 0, 202 and so on, 20 entries in
        // all, and no fashion follows straight upon another.
        show(tourist, ground, "fashions", 1, [.. fashions.SelectMany(static fashion => new[] { ("thoitrang", new short[] { 0 }), ("thoitrang", [fashion]) })]);
    }

    private static Ground enter(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Glade);
        // Others would walk through the pictures.
        tourist.server.inTurn(() => FightStage.sendBotsAway(ground.visitor));
        return ground;
    }

    private static void show(Tourist tourist, Ground ground, string what, double seconds, (string word, short[] numbers)[] words)
    {
        var sheet = new ContactSheet(tourist);
        foreach (var (word, numbers) in words)
        {
            sheet.add(() => ground.say(word, numbers), seconds);
        }

        sheet.save(what);
    }
}
