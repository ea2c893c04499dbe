namespace Vardeen.PracticeServer.Monsters;

/// <summary>Some of the ways in which kinds of monsters move; a client makes another sort of being for each.</summary>
internal static class MonsterMoves
{
    public const int Walk = 0, Crawl = 1, Trot = 2, Lotus = 6;
    public const int Quest = 7, House = 12, Box = 13, Escort = 14, Companion = 15, Gate = 16, Tower = 17, Unseen = 18, StandingFlyer = 19;
}
