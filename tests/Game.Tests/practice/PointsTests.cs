/*
 * Tests the spending of ability and skill points, with the game's client code talking to a
 * practice server that the test can also reach into. Requests go out through GlobalService, play
 * lets the game run until a condition holds, and the outcome is read from the client's static
 * state, such as Player and GameCanvas. Steps that belong to the server are handed to
 * server.inTurn, and the tests then wait until the client shows the result before they send the
 * next request.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Tables;
using Vardeen.Tabs.Skills;

namespace Vardeen.Game.Tests.Practice;

public sealed class PointsTests : PracticeTests
{
    [Fact]
    public void PointsThatAreSpentMakeTheCharacterStronger()
    {
        enterWorld("bahiepsi");
        var (free, health) = (Player.diemTiemNang, GameScreen.player.maxHp);
        // The first argument picks what is raised, 0 for an ability and 1 for a skill, then come
        // its index and the number of points. Here two points go into ability 2, so the free
        // points must fall by exactly 2.
        GlobalService.gI().Add_Base_Skill_Point(0, 2, 2);
        play(() => Player.diemTiemNang == free - 2);
        Assert.True(GameScreen.player.maxHp > health);

        var level = Player.mCurentLvSkill[2];
        GlobalService.gI().Add_Base_Skill_Point(1, 2, 1);
        play(() => Player.mCurentLvSkill[2] == level + 1);
        // Thirty levels at once are refused with a dialog. The level must stay where the single
        // point put it, not rise by a part of the thirty.
        GlobalService.gI().Add_Base_Skill_Point(1, 2, 30);
        play(() => GameCanvas.currentDialog != null);
        Assert.Equal(level + 1, Player.mCurentLvSkill[2]);
    }

    /// <summary>A newcomer has more points than levels that may be learned yet.</summary>
    [Fact]
    public void TheNumberOfPointsThatIsNamedCanBeSpent()
    {
        var character = server.world.accounts["bahiepsi"].characters[0];
        character.level = 1;
        enterWorld("bahiepsi");
        play(() => server.visitors.Any());
        server.inTurn(() => server.words["lencap"](server.visitors.Single(), []));
        play(() => TabSkillsNew.vecPaintSkill.size() > 0 && GameScreen.player.Lv == 2 && Player.diemKyNang > 2);
        var skill = TabSkillsNew.vecPaintSkill.elementAt(1)!;
        var learned = Player.mCurentLvSkill[skill.Id];
        TabSkillsNew.doMenu(skill)[0].perform();
        var form = Assert.IsType<InputDialog>(GameCanvas.currentDialog);
        // The limit is the last number in the form's text, so this depends on the wording: a text
        // with 3 and then 12 would give 12.
        var most = int.Parse(Regex.Matches(string.Join(' ', form.strinfo!), @"\d+")[^1].Value, CultureInfo.InvariantCulture);
        // The limit must lie below the free points, which shows that the level holds it down and
        // not a lack of points.
        Assert.InRange(most, 1, Player.diemKyNang - 1);
        GlobalService.gI().Add_Base_Skill_Point(1, skill.Id, most);
        play(() => Player.mCurentLvSkill[skill.Id] == learned + most);

        GameCanvas.end_Dialog();
        // With the limit used up, the same menu entry names the required level instead of opening
        // the form.
        TabSkillsNew.doMenu(skill)[0].perform();
        Assert.Contains(T.nangcapyeucau, string.Join(' ', GameCanvas.currentDialog!.strinfo!), StringComparison.Ordinal);
    }

    /// <summary>Each class has a tab on which every skill has a place of its own, and says from which level on it may rise.</summary>
    [Fact]
    public void EverySkillHasItsPlaceAndRisesAtTheLevelThatItNames()
    {
        var character = server.world.accounts["bahiepsi"].characters[0];
        character.level = 1;
        enterWorld("bahiepsi");
        play(() => server.visitors.Any());
        for (sbyte clazz = 0; clazz < ItemTables.Classes; clazz++)
        {
            // A fresh, empty list keeps the wait below from being satisfied by the skills of the
            // class before.
            TabSkillsNew.vecPaintSkill = new("none yet");
            server.inTurn(() =>
            {
                (character.clazz, character.level) = (clazz, 1);
                TablesFeature.skills(server.online[0], clazz);
            });
            play(() => TabSkillsNew.vecPaintSkill.size() > 0);
            var tree = new SkillTree(200);
            tree.place(TabSkillsNew.vecPaintSkill);
            // The two sequences are equal only if no place occurs twice.
            Assert.Equal(tree.places.Distinct(), tree.places);

            // Place 0 is left out: with 9 places, elements 1 to 8 are tried.
            foreach (var skill in Enumerable.Range(1, tree.places.Length - 1).Select(static place => TabSkillsNew.vecPaintSkill.elementAt(place)!).Where(static skill => skill.Id < Player.FirstJobSkillIndex))
            {
                character.points.forget();
                rise((short)skill.lvMin);
                var first = Player.mCurentLvSkill[skill.Id];
                // Two rises in a row: if first is 0, the rounds begin at 0 and 1 and end at 1 and
                // 2.
                foreach (var level in new[] { first, first + 1 })
                {
                    // The number follows the caption on the first line. It is read in each round,
                    // because the next level may name another one.
                    var named = int.Parse(skill.getContent()[0][T.nangcapyeucau.Length..], CultureInfo.InvariantCulture);
                    if (named > character.level)
                    {
                        ask(skill);
                        play(() => GameCanvas.currentDialog != null);
                        GameCanvas.end_Dialog();
                        Assert.Equal(level, Player.mCurentLvSkill[skill.Id]);
                        rise((short)named);
                    }

                    ask(skill);
                    play(() => Player.mCurentLvSkill[skill.Id] == level + 1);
                }
            }
        }

        static void ask(Skill skill) => GlobalService.gI().Add_Base_Skill_Point(1, skill.Id, 1);

        // Sets the level on the server, sends the new values and waits for the client, so that
        // what follows is judged by the new level on both sides.
        void rise(short level)
        {
            server.inTurn(() =>
            {
                character.level = level;
                SheetFeature.values(server.online[0], character);
            });
            play(() => GameScreen.player.Lv == level);
        }
    }
}
