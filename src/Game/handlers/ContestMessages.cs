/*
 * Applies duel, arena and siege messages to the state that the game shows. Each method takes one
 * message and reads its fields strictly in order, since the reader only moves forward. Apart from
 * UpdateInfoArena, whose layout is fixed, they read a first byte that picks the case, and a value
 * without a case changes nothing. Results go to static fields of the screens or to an actor found
 * by its id. The methods hold no state and don't call one another.
 */
namespace Vardeen.Handlers;

/// <summary>Duels, arenas and sieges.</summary>
internal static class ContestMessages
{
    private const int RivalMana = 0, DuelBegins = 1;
    /// <summary>
    /// The first three are leading bytes of updateMarkKiller; SlowLight is no case but an effect id
    /// within MonsterLight.
    /// </summary>
    private const int KillMark = 0, Ruins = 1, MonsterLight = 2, SlowLight = 57;
    private const int StrongBlows = 0, Transformation = 1, Halo = 2;
    private const int Holder = 0, Countdowns = 1, Lines = 2;
    private const int FirstCountdown = 48, CountdownStep = 21;

    /// <summary>
    /// The start time is in the message only when the state byte is 0, so it must not be read
    /// otherwise. An arena that isn't running leaves the last timeArena as it was.
    /// </summary>
    public static void UpdateInfoArena(Message message)
    {
        var r = message.reader();
        var (team, houses, players) = (r.readByte(), r.readByte(), r.readShort());
        var isRunning = r.readByte() == 0;
        var start = isRunning ? r.readLong() : 0;
        if (r.hasError)
        {
            return;
        }

        GameScreen.infoGame.setSttArena(team, houses, players);
        if (isRunning)
        {
            GameScreen.timeArena = start;
        }
    }

    public static void ThachDau(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case RivalMana:
                // Both mana values are stored together, and only when the rival is known and the
                // message was complete.
                var rival = MainObject.get_Object(r.readShort(), MainObject.CAT_PLAYER);
                var (mp, maxMp) = (r.readLong(), r.readLong());
                if (rival != null && !r.hasError)
                {
                    (rival.mp, rival.maxMp) = (mp, maxMp);
                }

                break;
            case DuelBegins:
                // The byte is a number of seconds from now, kept as a moment in whole seconds: a
                // clock of 50,000 ms and a byte of 10 give 60.
                PaintInfoGameScreen.timeThachdau = mSystem.currentTimeMillis() / 1000 + r.readByte();
                break;
        }
    }

    /// <summary>Marks of those who have killed in the arena, its ruins, and lights over its monsters.</summary>
    public static void updateMarkKiller(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case KillMark:
                // The mark is read only for a character that is found; nothing follows it, so
                // leaving it unread does no harm.
                if (GameScreen.findChar(r.readShort()) is { } killer)
                {
                    killer.markKiller = r.readShort();
                }

                break;
            case Ruins:
                ItemMap.isPaintDieHouseArena = true;
                break;
            case MonsterLight:
                var monster = GameScreen.findMonster(r.readShort());
                var effect = r.readByte();
                // Effect 0 adds nothing, and neither does a monster that isn't found.
                if (effect != 0 && monster != null)
                {
                    monster.effects.addeffAuto(effect, monster.x, monster.y, 0, 0, effect == SlowLight ? 2 : 0, 0);
                }

                break;
        }
    }

    /// <summary>What the things that players use in the arena do.</summary>
    public static void useItemArena(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case StrongBlows:
                EffectMonster.buffDame = r.readByte() == 1;
                break;
            case Transformation:
                var image = r.readShort();
                if (image is MainObject.PREMIUM_HENSHIN_SELVANE or MainObject.PREMIUM_HENSHIN_TORVIK)
                {
                    // Its picture may have changed since it was last seen.
                    MainMonster.HashImageMonster.remove(image);
                }

                if (GameScreen.findChar(r.readShort()) is { } transformed)
                {
                    transformed.figure.idImageHenshin = image;
                }

                break;
            case Halo:
                // The flag stands before the character's id, so it has to be read even if nobody
                // is found.
                var isOn = r.readByte() == 1;
                if (GameScreen.findChar(r.readShort()) is { } bearer)
                {
                    bearer.figure.isPaint_No = isOn;
                }

                break;
        }
    }

    /// <summary>Who holds the besieged castle, what is counted down there, and the lines under the small map.</summary>
    public static void infoclanChiemthanh(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case Holder:
                var (icon, holder) = (r.readInt(), r.readName());
                if (!r.hasError)
                {
                    (PaintInfoGameScreen.idicon, PaintInfoGameScreen.nameclan) = (icon, holder);
                }

                break;
            case Countdowns:
                var countdowns = r.readAll(r.readByte(), static r => (seconds: r.readShort(), title: r.readUTF()));
                if (r.hasError)
                {
                    return;
                }

                // The old countdowns go only after the new list was read whole, so a broken
                // message leaves them in place.
                GameScreen.vecTimecountDown.removeAllElements();
                for (var i = 0; i < countdowns.Length; i++)
                {
                    // A countdown without time left is skipped but still takes up its row: with
                    // 30, 0 and 20 seconds, two are added, at heights 48 and 90.
                    if (countdowns[i].seconds > 0)
                    {
                        GameScreen.vecTimecountDown.addElement(new TimecountDown(
                            countdowns[i].seconds, countdowns[i].title, GameCanvas.hw, FirstCountdown + i * CountdownStep));
                    }
                }

                break;
            case Lines:
                var lines = r.readAll(r.readByte(), static r => r.readUTF());
                // An empty list becomes null, not an empty array.
                GameScreen.textServer = lines.Length > 0 ? lines : null;
                break;
        }
    }
}
