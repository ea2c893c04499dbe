/*
 * Pairs the text of a menu row with the talk that begins when it is picked.
 */
namespace Vardeen.PracticeServer.Talks;

public sealed record Choice(string text, Talk then);
