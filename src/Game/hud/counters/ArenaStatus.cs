/*
 * Keeps the houses and players left to four teams and paints them as a table, one row for each
 * team, under a title and the player's own kill count. set stores what arrives for one team and
 * paint reads it; the order of teams in both arrays is that of typePK and typePaint.
 */
namespace Vardeen.Hud.Counters;

/// <summary>Houses and players that each team of an arena has left.</summary>
internal sealed class ArenaStatus
{
    private const int Teams = 4, Unchanged = -1, NoHouse = 4, Kills = 4;

    /// <summary>Fighting group and icon of each team, then those of a team without houses and of the player's own count.</summary>
    private static readonly sbyte[] typePK = [1, 4, 5, 2, 0], typePaint = [3, 2, 0, 1, 4];

    private readonly sbyte[] totalHouse = new sbyte[Teams];
    private readonly short[] totalPlayer = new short[Teams];
    private readonly AmountText[] houses = new AmountText[Teams], players = new AmountText[Teams];
    private AmountText kills;

    /// <summary>
    /// A house or player count of -1 keeps the old value, so either can be changed alone; a type of
    /// -1 changes nothing.
    /// </summary>
    public void set(sbyte type, sbyte house, short player)
    {
        if (type == Unchanged)
        {
            return;
        }

        // Reverses typePK: group 5 stands at index 2 there, so it is team 2. Group 1 and unlisted
        // groups go to team 0.
        var team = type switch
        {
            2 => 3,
            4 => 1,
            5 => 2,
            _ => 0,
        };
        totalHouse[team] = house == Unchanged ? totalHouse[team] : house;
        totalPlayer[team] = player == Unchanged ? totalPlayer[team] : player;
    }

    public void paint(mGraphics g, int x, int y, int w, int h)
    {
        AvMain.Font3dWhite(g, T.infoArena, x - 5, y - 2 * h, mFont.LEFT);
        PaintInfoGameScreen.imgArenaIcon?.drawFrame(typePaint[Kills], x, y - h, 0, MainObject.Middle, g);
        AvMain.Font3dWhite(g, kills.plain(GameScreen.player.markKiller), x + w, y - h - 3, mFont.LEFT);
        for (var i = 0; i < Teams; i++, y += h)
        {
            var hasHouse = totalHouse[i] >= 1;
            // Each group has three frames in a row, and the frame changes every third tick. Group
            // 5 at tick 7 gives 15 + 2 = 17; a team without houses uses frames 0 to 2.
            var frame = 3 * typePK[hasHouse ? i : NoHouse] + GameCanvas.gameTick / 3 % 3;
            AvMain.fraPk?.drawFrame(frame, x, hasHouse ? y + 2 : y, 0, MainObject.Middle, g);
            PaintInfoGameScreen.imgArenaIcon?.drawFrame(typePaint[i], x + w, y - 2, 0, MainObject.Middle, g);
            AvMain.Font3dWhite(g, houses[i].plain(totalHouse[i]), x + w + 10, y - 3, mFont.LEFT);
            g.drawRegion(MainTabNew.imgTab[3], 0, 32, 16, 16, mGraphics.TRANS_NONE, x + 3 * w, y, MainObject.Middle, mGraphics.isFalse);
            AvMain.Font3dWhite(g, players[i].plain(totalPlayer[i]), x + 3 * w + 10, y - 3, mFont.LEFT);
        }
    }
}
