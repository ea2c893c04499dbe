/*
 * Finds state that outlives the account, character or map it belonged to. The test hands the name
 * of a static method of Visit to OwnGame.run, and each of the three methods goes through compare.
 * There one game goes straight to the destination and its fields are read. A second game plays
 * elsewhere first, gets a Spoiling, moves to the same destination and is checked against that
 * reading. A field that stays on purpose has to be named in one of the two lists above the test.
 */
using System.Reflection;
using Vardeen.PracticeServer.World;

namespace Vardeen.Game.Tests.Shell;

/// <summary>
/// Plays, changes whatever the game holds, and goes on as another account, as another character or on another map. What then
/// still is as it was left, but isn't so in a game that went there straight, has outlived its owner.
/// </summary>
[Collection("game")]
public sealed class LifetimeTests
{
    /// <summary>What stays on purpose, by type or by field. Everything else ends.</summary>
    private static readonly (string why, string[] what)[] staying =
    [
        ("Texts change with the server's language", ["T", "StoryScreen"]),
        ("Pictures and catalogues are the same for everybody", [
            "mImage", "FrameImage", "MiniMapPicture", "Honours", "SkillSheets", "EffectSkill", "AnimateEffect", "GroundSquares", "MainTemplateItem", "ItemMap",
            "Monster_Skill", "LoadMap.vecMapItem", "WorldMapScreen", "MainMonster.usualBosses", "Pet.usualMoves", "TabMySeftNew.meffskill"]),
        ("The window and the pointer", [
            "AppCanvas", "AvMain", "BackGround", "MainScreen", "MiniMap", "TField", "MainTabNew", "TabScreenNew", "MapScr", "ShipScr",
            "GameCanvas.w", "GameCanvas.h", "GameCanvas.hw", "GameCanvas.hh", "GameCanvas.px", "GameCanvas.py", "GameCanvas.pxLast", "GameCanvas.pyLast",
            "GameCanvas.xHover", "GameCanvas.yHover", "GameCanvas.isSmallScreen", "GameCanvas.logo", "GameCanvas.load", "GameCanvas.readMessenge",
            "GameCanvas.selectChar", "GameScreen.xCur", "GameScreen.yCur"]),
        ("Places on the display are worked out from the window", [
            "PaintInfoGameScreen.WBlackclolor", "PaintInfoGameScreen.WRedclor", "PaintInfoGameScreen.hShowInGame", "PaintInfoGameScreen.isLevelPoint",
            "PaintInfoGameScreen.mPosOther", "PaintInfoGameScreen.xMess", "PaintInfoGameScreen.yMess", "PaintInfoGameScreen.xPaintSkill",
            "PaintInfoGameScreen.yPaintSkill", "PaintInfoGameScreen.yFocus", "PaintInfoGameScreen.keyPoint"]),
        ("Settings and the saved account", ["MainRMS", "LoginScreen", "Main", "GameCanvas.lowGraphic", "GameScreen.isHideOderPlayer", "MainObject.hideEff", "MsgDialog.mvalueVolume"]),
        ("The servers and the way to them", [
            "LogoScreen", "HttpRequester", "Usa_Server", "IndoServer", "GlobalMessageHandler", "GameCanvas.IndexRes", "GameCanvas.isVN_Eng", "GameCanvas.langServer", "GameCanvas.linkIP",
            "GameCanvas.portServer", "GameCanvas.IndexServer", "GameCanvas.listServer",
            "GlobalLogicHandler.isDisconnect", "GlobalLogicHandler.isDisConect", "GlobalLogicHandler.isMelogin", "GlobalLogicHandler.timeReconnect"]),
        ("What the server tells everybody", ["GameScreen.VecInfoServer", "GameScreen.VecInfoChar", "GameScreen.idmap18", "PaintInfoGameScreen.nameclan"]),
        ("Each map and its description say these anew", [
            "AmbientMapEffects", "LoadMap.me", "LoadMap.MaxArea", "LoadMap.mStatusArea", "LoadMap.kinds",
            "GameScreen.isReArea", "GameScreen.nameSpecialRegion", "GameScreen.timeSpRegion"]),
        ("They pass by themselves, or nobody asks for them", ["Orders", "GameScreen.demNumSoundEff", "MainObject.countmp", "MainObject.StepHelpServer", "ListSkill.lastTimeAttack"]),
    ];

    /// <summary>What stays when only the map changes.</summary>
    private static readonly (string why, string[] what)[] stayingOffMap =
    [
        ("The player, with company, lessons and display", ["GameScreen.player", "GameScreen.pet", "GameScreen.help", "GameScreen.isFinishHelp", "GameScreen.infoGame"]),
        ("Auto-play and its sleep", ["GameScreen.isSleepMode", "GameScreen.sleepStartTime", "GameScreen.sleepStartCoin", "GameScreen.sleepCoinGained", "GameScreen.sleepMonsterKills"]),
    ];

    /// <summary>
    /// OwnGame.run takes the method as a string, so nameof lets the compiler catch a renamed
    /// method.
    /// </summary>
    [Theory]
    [InlineData(nameof(Visit.anotherAccount))]
    [InlineData(nameof(Visit.anotherCharacter))]
    [InlineData(nameof(Visit.anotherMap))]
    public async Task NothingOutlivesItsOwner(string change)
    {
        var survivors = await OwnGame.run<Visit, string[]>(change);
        // The survivors themselves are the failure message, one to a line, so a failing run says
        // which fields to end or to list.
        Assert.True(survivors.Length == 0, string.Join(Environment.NewLine, survivors));
    }

    /// <summary>
    /// An entry must equal a whole name: that of the field as StaticFields gives it, or the simple
    /// name of its declaring type or of its own type. "MiniMap" thus covers what MiniMap declares
    /// and a field of type MiniMap elsewhere, but not an array of them, whose type is named
    /// "MiniMap[]". Static fields from the assembly of Machine pass whatever the list holds.
    /// </summary>
    private static bool isNamed(FieldInfo field, (string why, string[] what)[] list) =>
        (field.IsStatic && field.DeclaringType!.Assembly == typeof(Machine).Assembly) || list.Any(entry => entry.what.Contains(StaticFields.nameOf(field)) || entry.what.Contains(field.DeclaringType!.Name) || entry.what.Contains(field.FieldType.Name));

    public sealed class Visit : PracticeTests
    {
        private const string Account = "bahiepsi", Other = "doicho";
        private const int Cave = 2;

        /// <summary>
        /// Both games end with the other account's character; only the second has played Account
        /// before, in compare.
        /// </summary>
        public static Task<string[]> anotherAccount() => compare(static visit => visit.enterWorld(Other), static visit => visit.playAs(Other, 0));

        /// <summary>
        /// The account is the same in both games, so what differs can only come from the character
        /// played first.
        /// </summary>
        public static Task<string[]> anotherCharacter() => compare(static visit => visit.enterWorld(Account, 1), static visit => visit.playAs(Account, 1));

        public static Task<string[]> anotherMap() => compare(
            static visit =>
            {
                // The map is changed in the stored character before it enters, so this game never
                // travels.
                visit.server.world.accounts[Account].characters[0].map = Cave;
                visit.enterWorld(Account);
            },
            static visit =>
            {
                // Single throws unless exactly one player is online, which also guards against a
                // visit that left somebody behind.
                var player = visit.server.online.Single();
                // The server's world is touched inside inTurn, while the wait for the map happens
                // outside it, in the client's play loop.
                visit.server.inTurn(() => TravelFeature.go(player, player.character!, visit.server.world.maps[Cave], 10, 10));
                visit.play(() => GameCanvas.loadmap.idMap == Cave && GameCanvas.currentScreen == GameCanvas.game);
            },
            static field => field.IsStatic && field.DeclaringType!.Namespace is not ("Vardeen.World" or "Vardeen.Fx") || isNamed(field, stayingOffMap));

        /// <summary>
        /// The straight game comes first because its reading is what the second is measured by. A
        /// null staysToo adds no exceptions, since a missing result isn't equal to true.
        /// </summary>
        private static async Task<string[]> compare(Action<Visit> goStraight, Action<Visit> change, Func<FieldInfo, bool>? staysToo = null)
        {
            TestMachine.install();
            AppCanvas.create();
            var tables = Spoiling.findTables();
            var straight = await playing(visit =>
            {
                goStraight(visit);
                visit.hearOut();
                // Read while the visit is still alive: playing disposes of it only after this
                // result has been taken.
                return StaticFields.read();
            });
            return await playing(visit =>
            {
                visit.enterWorld(Account);
                // The recorded messages fill in state on top of what the practice server sends, so
                // more fields hold something that could survive.
                foreach (var (command, payload) in RecordedLogin.messages)
                {
                    GlobalMessageHandler.gI().onMessage(new Message(command, payload));
                }

                visit.play(() => GameCanvas.currentScreen == GameCanvas.game);
                // This has to stand between playing and changing: earlier there would be less to
                // find, and later the change would already be over.
                var spoiling = new Spoiling(field => isNamed(field, staying) || staysToo?.Invoke(field) == true, tables);
                change(visit);
                visit.hearOut();
                return spoiling.survivors(straight);
            });
        }

        /// <summary>
        /// Visit isn't created by the test runner here, so its asynchronous set-up and tear-down
        /// are called by hand. The finally block ends the visit even when play throws, so the next
        /// one doesn't start beside it.
        /// </summary>
        private static async Task<T> playing<T>(Func<Visit, T> play)
        {
            var visit = new Visit();
            await visit.InitializeAsync();
            try
            {
                return play(visit);
            }
            finally
            {
                await visit.DisposeAsync();
            }
        }

        private void playAs(string account, int place)
        {
            // The old character is left first, so the second login starts from the way out that
            // the game itself has.
            SelectCharScreen.leave();
            enterAs(account, place);
        }

        /// <summary>Some answers come after the map.</summary>
        private void hearOut() => play(() => machine.clock.utcMillis - session.timeHeard >= 1500);
    }
}
