/*
 * Turns a kill, or a word that grants a full level, into progress counted in thousandths, and
 * tells the zone of it and of any new level.
 */
using Vardeen.PracticeServer.Characters;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Fights;

/// <summary>Experience, and the levels that it brings.</summary>
internal static class Growth
{
    private const int Full = 1000, HighestLevel = 200;

    /// <summary>Gives a player what killing a monster of a level teaches.</summary>
    public static void learn(Visitor visitor, int level, bool isEnough = false)
    {
        var character = visitor.character;
        // A level 10 monster with 50 teaching gives 12 * 10 * 150 / 100 = 180, or 360 while
        // doubled.
        var gained = 12 * level * (100 + character.honours.teaching) / 100 * (visitor.player.server.millis < character.doubleUntil ? 2 : 1);
        var needed = 60 * character.level * Math.Sqrt(character.level);
        // At level 10 about 1897 is needed, so 180 adds 94 after the fraction is cut off. Anything
        // beyond full is lost, and at the highest level the bar stays full.
        character.progress = (int)Math.Min(Full, character.progress + (isEnough ? Full : Full * gained / needed));
        var hasRisen = character.progress >= Full && character.level < HighestLevel;
        if (hasRisen)
        {
            character.level++;
            character.progress = 0;
            character.life.heal(character.life.most);
            character.life.regain(character.life.mostMana);
        }

        // Sent after the reset, so a rise shows as progress 0.
        visitor.zone.tell(SET_EXP, w =>
        {
            w.writeShort(character.id);
            w.writeShort(character.progress);
            w.writeInt(gained);
        });
        if (hasRisen)
        {
            visitor.zone.tell(LEVEL_UP, w =>
            {
                w.writeShort(character.id);
                w.writeByte(character.level);
            });
            SheetFeature.values(visitor.player, character);
        }
    }
}
