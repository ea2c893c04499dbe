/*
 * Checks that views can stay open without using up memory frame by frame. Each entry of a static
 * table opens one view, and the theory runs once per entry: it prepares the background, opens the
 * view and then repeats a step and a paint under a memory check. A new view is covered by adding
 * it to the table.
 */
namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class FrameTests : Hands
{
    /// <summary>
    /// The entries hold code and not views, because the table is built once, while each view has to
    /// open on the machine of the running test.
    /// </summary>
    private static readonly Dictionary<string, Action> views = new()
    {
        ["notice"] = () => GameCanvas.start_Wait_Dialog("Vui lòng chờ.", null),
        ["long text"] = () => GameCanvas.start_Show_Dialog(string.Concat(Enumerable.Repeat("Ngày xưa.\n", 40)), "Truyện kể về một ngôi làng dưới chân núi đá vôi"),
        ["form"] = () => GameCanvas.start_More_Input_Dialog(["Tên", "Số", "Lời", "Thư"], new iCommand("OK", 1), 0, 0, "Gửi thư"),
        ["menu"] = () => GameCanvas.menu2.startAt(rows(12, new Target()), 2, "Chọn", false, null),
        ["potions"] = GameCanvas.start_Auto_HPMP_Dialog,
        ["quest"] = () => GameCanvas.start_Quest_Dialog("Mang ba bó đuốc lên hang.", "Thắp sáng", 1, 0, 1),
        ["party"] = openParty,
        ["login"] = static () => GameCanvas.login.Show(),
        ["selection"] = openSelection,
        ["creation"] = static () => new CreateChar().Show(),
    };

    /// <summary>
    /// Taken from the table's keys, so the theory cannot miss an entry.
    /// </summary>
    public static TheoryData<string> names => [.. views.Keys];

    [Theory]
    [MemberData(nameof(names))]
    public void AnOpenViewCostsNoMemory(string view)
    {
        var g = new mGraphics();
        foreach (var name in (string[])["sky", "sea", "boat", "floating", "cloud0", "cloud1", "cloud2"])
        {
            machine.files.packaged[$"res/x2/bg/{name}.png"] = TestPictures.picture(240, 72);
        }
        // A picture that was missing at the start is looked for again a minute later.
        machine.clock.utcMillis += 60_000;
        // Comes after the pictures are packaged and the clock is moved on, so that the background
        // can find them.
        BackGround.init();
        // Opening happens outside the measured part, as building a view may take memory; the
        // frames after it may not.
        views[view]();
        Memory.assertNoneTaken(() =>
        {
            step();
            AppCanvas.paint(g);
            g.reset();
            // The test screen collects what is drawn. Without this the list would grow with each
            // frame, and the test would measure itself.
            machine.screen.quads.Clear();
        });
    }

    private static void openSelection()
    {
        var characters = new mVector<Other_Players>();
        characters.addElement(new Other_Players(11, 0, "An", 0, 0));
        // The selection screen gets its characters before it is shown, so there is one to paint.
        GameCanvas.selectChar.setPosPaint(characters);
        GameCanvas.selectChar.Show();
    }

    private static void openParty()
    {
        // The party dialog takes no arguments, so the player and the party are put into static
        // fields before it opens.
        GameScreen.player = new Player(1, 0, "An", 0, 0);
        Player.party = new MainParty("An", 1, 0, 0);
        Player.party.addObjParty("Bình", 1, 0, 0);
        GameCanvas.start_Party_Dialog();
    }
}
