/*
 * Builds the text that tells what a number of points adds to one ability for one class. of picks
 * the gains by ability, and its local functions line, percent and add write them into one shared
 * builder. Classes for which isFighter holds get their damage lines under Strength, the others
 * under Spirit, with elementOf naming the second kind of damage.
 */
using System.Globalization;
using System.Text;

namespace Vardeen.Tabs.Stats;

/// <summary>What points give when they are spent on one of the four abilities. It depends on the class.</summary>
public static class PointGains
{
    private const int Strength = 0, Agility = 1, Stamina = 2, Spirit = 3;
    /// <summary>
    /// SpiritPercent, like the numbers given to percent, is in hundredths of a percent for each
    /// point: 20 with 5 points makes 100 hundredths, or 1%.
    /// </summary>
    private const int EachDamage = 4, SpiritPercent = 20;

    /// <summary>
    /// These three tables are read by class number, so a class outside 0 to 5 throws for Agility,
    /// Stamina and Spirit.
    /// </summary>
    private static readonly int[] defence = [8, 10, 8, 10, 8, 10];
    private static readonly int[] health = [320, 300, 310, 300, 310, 320];
    private static readonly int[] energy = [10, 10, 11, 11, 12, 10];

    /// <summary>A line for each gain, each after a line break.</summary>
    public static string of(int ability, int clazz, int points)
    {
        var lines = new StringBuilder();
        // An ability outside the four matches no case and gives an empty text.
        switch (ability)
        {
            case Strength:
                percent(T.chimang, 2);
                if (clazz < ClassDefinitions.HOA_SU)
                {
                    percent(T.tatcasatthuong, 20);
                }

                if (clazz == ClassDefinitions.THUONG_SI)
                {
                    percent(T.satthuongvatly, 30);
                    percent(T.satthuonganhsang, 30);
                }

                if (isFighter(clazz))
                {
                    add(T.satthuongvatly, EachDamage);
                    add(elementOf(clazz), EachDamage);
                }

                break;
            case Agility:
                // Whole tens of points count here, one hundredth of a percent each: 25 points give
                // 2 hundredths, and 9 give none.
                line(T.nedon, Item.hundredths(points / 10) + "%");
                percent(T.phongthu, 5);
                add(T.phongthu, defence[clazz]);
                break;
            case Stamina:
                percent(T.phansatthuong, 2);
                add(T.mau, health[clazz]);
                break;
            case Spirit:
                percent(T.xuyengiap, 2);
                add(T.nangluong, energy[clazz]);
                if (!isFighter(clazz))
                {
                    add(T.satthuongvatly, EachDamage);
                    add(elementOf(clazz), EachDamage);
                    percent(T.satthuongvatly, SpiritPercent);
                    percent(elementOf(clazz), SpiritPercent);
                }

                break;
        }

        return lines.ToString();

        void line(string label, string gain) => lines.Append('\n').Append(label).Append('+').Append(gain);
        // Widened to long before multiplying, so that a large number of points does not overflow
        // an int.
        void percent(string label, int hundredthsEach) => line(label, Item.hundredths((long)hundredthsEach * points) + "%");
        void add(string label, int each) => line(label, ((long)each * points).ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>These strike by strength; the others by spirit.</summary>
    private static bool isFighter(int clazz) => clazz is 0 or 1 or ClassDefinitions.THUONG_SI;

    /// <summary>
    /// The last arm takes every class not listed, and THUONG_SI gets its element there.
    /// </summary>
    private static string elementOf(int clazz) => clazz switch
    {
        0 => T.satthuonglua,
        1 => T.satthuongdoc,
        2 => T.satthuongbang,
        3 => T.satthuongdien,
        ClassDefinitions.HOA_SU => T.satthuongbongtoi,
        _ => T.satthuonganhsang,
    };
}
