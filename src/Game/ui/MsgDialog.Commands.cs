/*
 * Carries out the commands of the message dialogs and handles logging in again. Commands without a
 * target arrive in commandTab, those aimed at the dialog in commandPointer, and each has its own
 * set of numbers. relogin and the Again button both go through sendSavedLogin, which needs a saved
 * login and otherwise leaves the player at the login screen. GlobalLogicHandler is armed while a
 * relogin is pending, and the buttons that settle the matter call stopRelogin to disarm it.
 */
namespace Vardeen.Ui;

// What the buttons of every message do, and the way back after a lost connection.
public sealed partial class MsgDialog
{
    // Commands without a target.
    private const int CmdClose = -1, CmdAgain = 0, CmdRefuseQuest = 1, CmdAcceptQuest = 2, CmdViewMap = 3, CmdAutoPotions = 5, CmdExit = 6;
    internal const int CmdStopRelogin = 7;
    private const int CmdPartyFunctions = 8, CmdAutoLoot = 9, CmdVolume = 11, CmdArena = 15, CmdLogout = 16;

    // Commands aimed at the dialog itself, whose numbers mean other things.
    private const int CmdRemoveMember = 6, CmdDisbandParty = 7, CmdLeaveParty = 8, CmdAddFriend = 9, CmdGiveUpQuest = 10, CmdGiveUpNow = 11;
    private const int CmdOpenLink = 12, CmdTalk = 14, CmdTalkToParty = 15, CmdFeed = 16;

    private const int WaitingSteps = 1200;
    private const int WorldTexts = 61;

    /// <summary>A relogin has sent the login; character selection goes on by itself.</summary>
    public static bool isAutologin;

    public override void commandTab(int index, int subIndex)
    {
        GameCanvas.clearKeyHold();
        GameCanvas.clearKeyPressed();
        switch (index)
        {
            case CmdAgain:
                // Login comes first and stopRelogin after it, so isAutologin ends up false on this
                // path, unlike in relogin.
                loginAgain();
                stopRelogin();
                break;
            case CmdExit:
                GameScreen.player?.resetPlayer();
                GameCanvas.login.Show();
                stopRelogin();
                break;
            // Close also ends a pending relogin; otherwise it would stay armed after the player
            // dismissed the message.
            case CmdClose or CmdStopRelogin:
                closeDialog();
                stopRelogin();
                break;
            case CmdAcceptQuest:
                GlobalService.gI().quest(IdQuest, main_sub_quest, typeQuest);
                closeDialog();
                break;
            case CmdViewMap:
                GameCanvas.worldmap.Show(GameScreen.gI());
                closeDialog();
                break;
            case CmdAutoPotions:
                confirmPotions();
                break;
            case CmdPartyFunctions:
                openPartyFunctions();
                break;
            case CmdAutoLoot:
                confirmLoot();
                break;
            case CmdVolume:
                setMusic();
                closeDialog();
                break;
            case CmdArena:
                closeDialog();
                GlobalService.gI().arena(CmdArena);
                break;
            case CmdLogout:
                logout();
                break;
            // Refusing a quest lands here: the dialog closes and nothing is sent to the server.
            default:
                closeDialog();
                break;
        }
    }

    /// <summary>
    /// Numbers must be read against the second set of constants: 6 leads to the login screen in
    /// commandTab, but here it is passed to performParty.
    /// </summary>
    public override void commandPointer(int index, int subIndex)
    {
        GameCanvas.clearKeyHold();
        GameCanvas.clearKeyPressed();
        switch (index)
        {
            case CmdClose:
                closeDialog();
                break;
            case CmdGiveUpQuest:
                askToGiveUp();
                break;
            case CmdGiveUpNow:
                giveUpQuest();
                break;
            // With an empty link the guard fails and the command goes on to performParty like any
            // other number.
            case CmdOpenLink when link.Length > 0:
                AppMidlet.openUrl(link);
                break;
            case CmdFeed:
                openFood();
                break;
            default:
                performParty(index);
                break;
        }
    }

    /// <summary>Logs in again with the saved login, and tries once more later when that can't be sent.</summary>
    public static void relogin()
    {
        // Armed before the attempt, so a login that can't be sent leaves the relogin pending.
        // Sending the login doesn't disarm it here; stopRelogin does.
        GlobalLogicHandler.arm();
        var isInGame = GameCanvas.currentScreen?.isGameScr() == true;
        // In the game a login is sent only if isSelectOk is set, and the login screen is shown
        // first. Without it just the waiting dialog appears, and isAutologin keeps its value.
        if (!isInGame || SelectCharScreen.isSelectOk)
        {
            if (isInGame)
            {
                GameCanvas.login.Show();
            }

            isAutologin = sendSavedLogin();
        }

        // Opened last, so that it comes up after any change to the login screen. Its one button
        // stops the relogin.
        GameCanvas.start_Wait_Dialog(T.dangdangnhap, new iCommand(T.close, CmdStopRelogin));
        GameCanvas.countLogin = mSystem.currentTimeMillis();
    }

    /// <summary>
    /// What Again does depends on the screen: on the login screen it only closes the message, from
    /// the loading screen it goes to login without sending, and elsewhere it sends the saved login
    /// if isSelectOk is set.
    /// </summary>
    private static void loginAgain()
    {
        var screen = GameCanvas.currentScreen;
        if (screen == GameCanvas.login)
        {
            closeDialog();
        }
        else if (screen == GameCanvas.load)
        {
            GameCanvas.login.Show();
        }
        else if (SelectCharScreen.isSelectOk)
        {
            GameCanvas.login.Show();
            sendSavedLogin();
        }
    }

    // Without a saved login the player is left at the login screen.
    private static bool sendSavedLogin()
    {
        if (CRes.loadRMS(ProtectedRecords.SavedLogin) == null)
        {
            GameCanvas.login.Show();
            return false;
        }

        // The order matters: the saved name and password must be loaded and the connection started
        // before login sends them.
        LoginScreen.loadUser_Pass();
        GameCanvas.connect();
        GlobalService.gI().login(LoginScreen.username, LoginScreen.password, GameMidlet.version, "0", "0", "0", SelectCharScreen.IDCHAR, LoadMap.Area);
        GameScreen.player?.resetPlayer();
        // The world texts are asked for only when the map names or the quest item names are still
        // missing.
        if (WorldMapScreen.namePos == null || TabQuest.nameItemQuest == null)
        {
            GlobalService.gI().send_cmd_server(WorldTexts);
        }

        return true;
    }

    /// <summary>
    /// Clears all three marks of a relogin together; one left set would let the automatic login go
    /// on after the player had chosen otherwise.
    /// </summary>
    private static void stopRelogin()
    {
        GlobalLogicHandler.disarm();
        GlobalLogicHandler.isMelogin = false;
        isAutologin = false;
    }

    private static void logout()
    {
        closeDialog();
        Main.exit2();
        SelectCharScreen.reSelect = SelectCharScreen.Canselect = false;
    }

    // The server hasn't answered for too long.
    private static void endWaiting()
    {
        var screen = GameCanvas.currentScreen;
        // While connected and past the login and loading screens, a slow answer only brings a
        // message to try again. In every other case a new login is offered and the relogin is
        // armed.
        if (Session_ME.gI().isConnected() && screen != GameCanvas.login && screen != GameCanvas.load)
        {
            GameCanvas.start_Ok_Dialog(T.thulai);
            return;
        }

        askToLoginAgain();
        GlobalLogicHandler.arm();
    }

    /// <summary>Tells that the server can't be played on any more, and offers to log in anew.</summary>
    public static void askToLoginAgain() =>
        askToLoginAgain(T.disconnect, SelectCharScreen.isSelectOk && GameCanvas.currentScreen != GameCanvas.login);

    public static void askToLoginAgain(string text, bool isPlaying)
    {
        var commands = new mVector<iCommand>();
        // Again is offered only to somebody who was playing; Exit is there in both cases, so the
        // dialog has at least one button.
        if (isPlaying)
        {
            commands.addElement(new iCommand(T.again, CmdAgain));
        }

        commands.addElement(new iCommand(T.exit, CmdExit));
        GameCanvas.start_Select_Dialog(text, commands);
    }
}
