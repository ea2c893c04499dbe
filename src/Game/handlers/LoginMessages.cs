/*
 * Handles the steps from a login to the choice of a character. Login_Ok resets the session's
 * leftovers, Login_Fail decides whether a re-login makes sense, and listChar saves the login and
 * opens the screen to choose or create a character. Register and writeUserAccountInfoToRMS deal
 * with new accounts, the latter filling the login form and saving it.
 */
namespace Vardeen.Handlers;

/// <summary>The way in: the answer to a login, the account's characters, and accounts made on the way.</summary>
internal static class LoginMessages
{
    private const int DontReconnect = 1, Reconnect = 0;

    public static void Login_Ok(Message message)
    {
        var r = message.reader();
        // The length comes first as a short. Without the full table nothing below is reset.
        if (r.readBytes(r.readShort()) is not { } decorations)
        {
            Machine.log.error("The table of decorations was cut short");
            return;
        }

        GameCanvas.countLogin = 0;
        GameCanvas.loadmap.load_Table_Map(decorations);
        GameScreen.vecTimecountDown.removeAllElements();
        GameScreen.textServer = null;
        PaintInfoGameScreen.idicon = -1;
        // Going back by itself needs a map to go back to; -1 means none is set.
        if (Player.isAutoReturn && Player.autoTrainMapId != -1)
        {
            Player.isWaitingToReturn = true;
        }
    }

    public static void Login_Fail(Message message)
    {
        var r = message.reader();
        // The flag is taken before Relogin.leave runs, so that a mode other than 0 and 1 can put
        // the old value back.
        var (reason, mode, wasPointless) = (r.readUTF(), r.readByte(), GlobalLogicHandler.isMelogin);
        Relogin.leave(reason);
        LoginScreen.readSaved();
        // Mode 1 gives true, 0 gives false, and any other keeps what was there.
        // GlobalLogicHandler.onDisconnect arms no re-login while it is true.
        GlobalLogicHandler.isMelogin = mode is DontReconnect or Reconnect ? mode == DontReconnect : wasPointless;
    }

    /// <summary>The account's characters. Only now is the login known to be right, and worth keeping.</summary>
    public static void listChar(Message message)
    {
        LoginScreen.saveUser_Pass();
        LoginScreen.saveversionGame();
        LoginScreen.saveIndexServer();
        GameScreen.player = Player.nobody();
        GameScreen.ObjFocus = null;
        Item.VecInvetoryPlayer.removeAllElements();
        Item.VecChestPlayer.removeAllElements();

        var r = message.reader();
        var count = r.readByte();
        var characters = new mVector<Other_Players>("ReadMessenge vList");
        foreach (var character in r.readAll(count, readCharacter))
        {
            characters.addElement(character);
        }

        // Only logged: the characters that were read are still shown.
        if (r.hasError)
        {
            Machine.log.error($"The list of characters ends at {characters.size()} of {count}");
        }

        GameCanvas.selectChar.setPosPaint(characters);
        // Asks the announced count, not the rows read, so a list cut short doesn't send an owner
        // of characters to create one.
        if (count == 0)
        {
            GameCanvas.createChar = new CreateChar();
            GameCanvas.createChar.Show();
        }
        else
        {
            GameCanvas.selectChar.Show();
        }
    }

    /// <summary>The server is still busy with the last visit.</summary>
    public static void lastlogout(Message message) => Relogin.postpone(message.reader().readByte());

    public static void Register(Message message)
    {
        var r = message.reader();
        // The flag decides only about the screen; the text after it is shown either way.
        if (r.readBoolean())
        {
            GameCanvas.login.section = 0;
            GameCanvas.login.setScreen();
        }

        // It may hang up now; the next login or registration connects anew.
        Main.isExit |= GameCanvas.currentScreen == GameCanvas.login;
        GameCanvas.start_Ok_Dialog(r.readUTF());
    }

    /// <summary>An account that the server has made for the player, who never needs to know its name.</summary>
    public static void writeUserAccountInfoToRMS(Message message)
    {
        var r = message.reader();
        var (user, password) = (r.readUTF(), r.readUTF());
        if (r.hasError)
        {
            Machine.log.error("The account handed over was cut short");
            return;
        }

        (LoginScreen.username, LoginScreen.password) = (user, password);
        // Fields and form are filled before saveUser_Pass, so that what is saved is the new
        // account.
        LoginScreen.userSv = user;
        LoginScreen.tfusername.setText(user);
        LoginScreen.tfpassword.setText(password);
        LoginScreen.saveUser_Pass();
    }

    private static Other_Players readCharacter(myReader r)
    {
        var character = new Other_Players(r.readInt(), MainObject.CAT_PLAYER, r.readName(), 0, 0);
        // Sent as head, hair, eye, but setInfo takes head, eye, hair.
        var (head, hair, eye) = (r.readByte(), r.readByte(), r.readByte());
        var worn = WornPartsRecord.read(r);
        character.Lv = r.readShort();
        character.clazz = r.readByte();
        // Not used, but it must be read, or the clan record would start two bytes too early.
        r.readShort();
        character.myClan = ClanRecord.readWithoutId(r);
        character.figure.setInfo(head, eye, hair);
        character.figure.setWearingListChar(worn);
        return character;
    }
}
