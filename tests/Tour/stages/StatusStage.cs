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
        var ground = new Ground(tourist);
        ground.enter(Account, Knight, Place.Glade);
        // Others would walk through the pictures.
        tourist.server.inTurn(() => FightStage.sendBotsAway(tourist.server.visitors.First()));
        Thread.Sleep(3000);
        sheet("statuses", 3.2, [.. Enumerable.Range(0, Statuses).Select(kind => ("trangthai", new[] { (short)kind, Seconds }))]);
        sheet("buffs", 1.5, [
            .. Enumerable.Range(0, Sparkles).Select(kind => ("laplanh", new[] { (short)kind, Seconds })),
            .. Enumerable.Range(0, Buffs).Select(buff => ("bua", new[] { (short)buff })), ("chubay", [])]);
        // The first time the client has to ask for the pictures.
        ground.say("chucphuc");
        ground.say("hoasen");
        ground.say("buom");
        Thread.Sleep(2500);
        sheet("served", 1.5, [("buom", []), ("chucphuc", []), ("hoasen", []), ("no", []), ("no", [1]), ("manhinh", []), ("manhinh", [1])]);
        foreach (var fashion in Enumerable.Range(FirstFashion, LastFashion - FirstFashion + 1))
        {
            ground.say("thoitrang", (short)fashion);
        }

        Thread.Sleep(3000);
        sheet("fashions", 1, [
            .. Enumerable.Range(FirstFashion, LastFashion - FirstFashion + 1).SelectMany(fashion => new[] { ("thoitrang", new short[] { 0 }), ("thoitrang", [(short)fashion]) })]);

        void sheet(string what, double seconds, (string word, short[] numbers)[] words)
        {
            var sheet = new ContactSheet(tourist.display);
            foreach (var (word, numbers) in words)
            {
                sheet.add(() => ground.say(word, numbers), seconds);
            }

            sheet.save(tourist.nextFile(what));
        }
    }
}
