/*
 * Sends a form for a clan's name and short tag, then passes the trimmed answers, empty where one
 * is missing, to ClanFeature.found with the chosen emblem and gems.
 */
using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.Clans;

/// <summary>Asks a founder how the new clan is called.</summary>
public sealed record ClanNameTalk(short icon, int gems) : Talk, IFormTalk
{
    public void answer(Visitor visitor, string[] texts) =>
        ClanFeature.found(visitor, icon, texts.ElementAtOrDefault(0)?.Trim() ?? "", texts.ElementAtOrDefault(1)?.Trim() ?? "", gems);

    protected override void send(Visitor visitor, int villager) =>
        FormTalk.send(visitor, villager, "Lập bang", new() { ["Tên bang"] = "", ["Tên tắt, 2 đến 5 chữ"] = "" });
}
