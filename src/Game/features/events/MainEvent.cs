namespace Vardeen.Features.Events;

/// <summary>Something that waits for the player's answer: a message, or what another player asks.</summary>
public sealed class MainEvent(int kind, string name, string content)
{
    public const int CHAT = 0, KET_BAN = 1, PARTY = 2, BUY_SELL = 3, THACH_DAU = 4, MOI_VAO_CLAN = 5;

    public int IDCmd => kind;

    /// <summary>Who asks, or the chat tab of a message.</summary>
    public string nameEvent => name;

    public string contentEvent = content;

    public bool isNew;

    /// <summary>The coin at stake in a duel.</summary>
    public int numThachDau;

    /// <summary>Answered or deleted; the list drops it at its next step.</summary>
    public bool isRemove;

    public bool isOf(string name, int kind) => nameEvent == name && IDCmd == kind;
}
