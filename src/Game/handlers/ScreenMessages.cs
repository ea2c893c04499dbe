/*
 * Carries out one message whose first byte picks the work: tinting a rectangle or the full screen,
 * placing a drop or an effect, running a combo, or making the player attack. The helpers go on
 * with the same reader, so fields must be taken in the order of the message. Results land in the
 * GameScreen instance and in its static player, focus and lists.
 */
namespace Vardeen.Handlers;

/// <summary>Tints over the world, combos, and things and effects put on the map.</summary>
internal static class ScreenMessages
{
    public static void onFillRec_Time(Message message)
    {
        var r = message.reader();
        var screen = GameScreen.gI();
        switch (r.readByte())
        {
            case 0:
                var color = r.readInt();
                short x = r.readShort(), y = r.readShort(), w = r.readShort(), h = r.readShort();
                // The five fields are checked together before any is stored, so a short message
                // leaves the old tint whole.
                if (!r.hasError)
                {
                    screen.isFullScreen = false;
                    (screen.colorRec, screen.xRec, screen.yRec, screen.wRec, screen.hRec) = (color, x, y, w, h);
                }

                break;
            case 1:
                screen.colorRec = r.readInt();
                // A colour that couldn't be read switches the full-screen tint off.
                screen.isFullScreen = !r.hasError;
                break;
            case 2:
                placeDrop(r);
                break;
            case 3:
                showCombo(screen, r);
                break;
            case 4:
                GameScreen.player.timeCombo = r.readInt();
                break;
            // The guard reads a second byte, and only for case 5; unless it is 1, focus and player
            // are left alone.
            case 5 when r.readByte() == 1:
                GameScreen.ObjFocus = null;
                GameScreen.player.nextMonster();
                GameScreen.player.dofire_();
                break;
            case 7:
                // Arguments are evaluated from left to right, which makes the order in the message
                // id, x, y.
                addEffect(r.readShort(), r.readShort(), r.readShort(), r);
                break;
            case 8:
                var effect = r.readShort();
                var isMonster = r.readByte() != 0;
                if (MainObject.get_Object(r.readShort(), isMonster ? MainObject.CAT_MONSTER : MainObject.CAT_PLAYER) is { } actor)
                {
                    // The actor's place is passed as plain numbers, so the effect doesn't follow
                    // when the actor walks on.
                    addEffect(effect, actor.x, actor.y, r);
                }

                break;
        }
    }

    private static void placeDrop(myReader r)
    {
        var kind = r.readByte();
        short icon = r.readShort(), id = r.readShort();
        var name = r.readName();
        // Only these kinds carry a colour. Reading one for another kind would take the first byte
        // of x.
        var color = kind is MainObject.CAT_ITEM or MainObject.CAT_POTION or MainObject.CAT_MATERIAL ? r.readByte() : (sbyte)0;
        short x = r.readShort(), y = r.readShort();
        if (!r.hasError && kind is >= MainObject.CAT_ITEM and <= MainObject.CAT_MATERIAL)
        {
            GameScreen.addPlayer(new Item_Drop(id, kind, name, x, y, icon, color));
        }
    }

    /// <summary>Without a picture the combo is over.</summary>
    private static void showCombo(GameScreen screen, myReader r)
    {
        var picture = r.readAll(r.readInt(), static r => r.readByte());
        screen.imgCombo = null;
        if (picture.Length > 0)
        {
            screen.imgCombo = mImage.createImage(picture);
            screen.isCombo = true;
        }
        else
        {
            GameScreen.player.timeCombo = -1;
        }
    }

    private static void addEffect(short id, int x, int y, myReader r)
    {
        if (!r.hasError)
        {
            GameScreen.vecDataeff.addElement(new DataSkillEff(id, x, y, []));
        }
    }
}
