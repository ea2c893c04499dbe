/*
 * Stands in for the screen, picture decoder, fonts, sound, files, clock, links and log behind the
 * game's interfaces, with everything held in memory. install makes one object of each and hangs
 * them on the static Machine, so the game reaches them there while the test reaches the same
 * objects through the returned TestMachine. Tests prepare input in members such as packaged,
 * locked and utcMillis, and check results in lists such as quads, played and lines. As Machine is
 * static, a later install takes the place of the one before.
 */
using System.Buffers.Binary;

namespace Vardeen.Support;

/// <summary>A machine in memory that records what the game asks of it.</summary>
public sealed class TestMachine
{
    public readonly TestScreen screen = new();
    public readonly TestPictures pictures = new();
    public readonly TestFaces faces = new();
    public readonly TestSound sound = new();
    public readonly TestFiles files = new();
    public readonly TestClock clock = new();
    public readonly TestLinks links = new();
    public readonly TestLog log = new();

    /// <summary>Puts a fresh machine into place, with a game that knows nothing of the last one, and returns it.</summary>
    public static TestMachine install(int width = 1024, int height = 600)
    {
        MainThread.claim();
        var machine = new TestMachine();
        // The size starts at 0 by 0, so it is set before the game can see the screen.
        machine.screen.setWindowSize(width, height);
        Machine.screen = machine.screen;
        Machine.pictures = machine.pictures;
        Machine.faces = machine.faces;
        Machine.sound = machine.sound;
        Machine.files = machine.files;
        Machine.clock = machine.clock;
        Machine.links = machine.links;
        Machine.log = machine.log;
        GlobalService.instance = new GlobalService(Session_ME.gI());
        // Comes last, so that whatever the reset reads from Machine already belongs to the new
        // machine.
        Statics.reset();
        return machine;
    }
}

public sealed class TestScreen : IScreen
{
    /// <summary>Quads drawn since the list was last cleared.</summary>
    public readonly List<Quad> quads = [];

    /// <summary>Pages by number, four bytes a pixel; null once released.</summary>
    public readonly List<Pixels?> pages = [];

    public int width { get; private set; }
    public int height { get; private set; }

    public void setWindowSize(int width, int height) => (this.width, this.height) = (width, height);

    public int createPage(int width, int height)
    {
        // A page's number is its place in the list, and releasePage leaves a null there, so later
        // pages keep their numbers. The pixels begin as zeros, which is transparent black.
        pages.Add(new Pixels(width, height, new byte[width * height * 4]));
        return pages.Count - 1;
    }

    public void uploadPage(int page, int x, int y, int width, int height, ReadOnlySpan<byte> rgba)
    {
        var target = pages[page]!;
        for (var row = 0; row < height; row++)
        {
            // Source rows lie tight together, while target rows are a whole page apart. On a page
            // 8 wide, the first row of a picture at x 2, y 1 begins at byte (1 * 8 + 2) * 4 = 40.
            rgba.Slice(row * width * 4, width * 4).CopyTo(target.rgba.AsSpan(((y + row) * target.width + x) * 4));
        }
    }

    public void releasePage(int page) => pages[page] = null;

    /// <summary>
    /// Copies the quads, since the span is good only during the call.
    /// </summary>
    public void draw(ReadOnlySpan<Quad> quads) => this.quads.AddRange(quads);
}

/// <summary>Knows one format of its own: "PIC", width and height as 16 bits each, then the pixels (white where they are left out).</summary>
public sealed class TestPictures : IPictures
{
    public static byte[] picture(int width, int height, byte[]? rgba = null)
    {
        // Three letters and two 16-bit numbers make 7 bytes: picture(2, 1) gives P, I, C, 0, 2, 0,
        // 1.
        var file = new byte[7 + (rgba?.Length ?? 0)];
        "PIC"u8.CopyTo(file);
        BinaryPrimitives.WriteUInt16BigEndian(file.AsSpan(3), (ushort)width);
        BinaryPrimitives.WriteUInt16BigEndian(file.AsSpan(5), (ushort)height);
        rgba?.CopyTo(file, 7);
        return file;
    }

    /// <summary>
    /// Looks at the header alone, so a file with the wrong number of pixels has a size here, though
    /// decode gives null for it.
    /// </summary>
    public (int width, int height)? measure(ReadOnlySpan<byte> file) =>
        file.Length >= 7 && file.StartsWith("PIC"u8)
            ? (BinaryPrimitives.ReadUInt16BigEndian(file[3..]), BinaryPrimitives.ReadUInt16BigEndian(file[5..]))
            : null;

    public Pixels? decode(ReadOnlySpan<byte> file)
    {
        if (measure(file) is not var (width, height))
        {
            return null;
        }

        var rgba = new byte[width * height * 4];
        // A picture of 2 by 1 needs 8 bytes of pixels: a file of 7 bytes comes out white, one of
        // 15 is copied, and another length gives null.
        if (file.Length == 7)
        {
            Array.Fill(rgba, (byte)255);
        }
        else if (file.Length == 7 + rgba.Length)
        {
            file[7..].CopyTo(rgba);
        }
        else
        {
            return null;
        }

        return new Pixels(width, height, rgba);
    }
}

/// <summary>Every letter is half as wide as its line is high.</summary>
public sealed class TestFaces : IFaces
{
    public IFace? load(string name, int pixelSize) => new Face(pixelSize);

    private sealed class Face(int size) : IFace
    {
        public int lineHeight => size;

        /// <summary>
        /// The same for every code point, and equal to the width of the glyph. At least 1, since a
        /// size of 1 halves to 0.
        /// </summary>
        public int? advance(int codePoint) => Math.Max(1, size / 2);

        public Glyph? rasterise(int codePoint)
        {
            var width = Math.Max(1, size / 2);
            var coverage = new byte[width * size];
            Array.Fill(coverage, (byte)(codePoint == ' ' ? 0 : 255));
            return new Glyph(width, size, 0, 0, coverage);
        }
    }
}

public sealed class TestSound : ISound
{
    public readonly Dictionary<int, string> effects = [];
    public readonly List<(int id, float volume)> played = [];
    /// <summary>
    /// Keeps what was started even after stopMusic, which empties only music.
    /// </summary>
    public readonly List<string> musicStarted = [];
    public string? music;

    public void loadEffect(int id, string path) => effects[id] = path;

    public void playEffect(int id, float volume) => played.Add((id, volume));

    /// <summary>
    /// Forgets the effects so far, so played holds just those since the last stop.
    /// </summary>
    public void stopEffects() => played.Clear();

    public void playMusic(string path, float volume)
    {
        music = path;
        musicStarted.Add(path);
    }

    public void stopMusic() => music = null;
}

public sealed class TestFiles : IFiles
{
    /// <summary>Every game has the first set of tiles: free ones, then water from the third, then blocked ones from the fifth.</summary>
    public readonly Dictionary<string, byte[]> packaged = new() { ["res/tile_map_info_0"] = [3, 5] };
    public readonly Dictionary<string, byte[]> records = [];
    public readonly Dictionary<string, string> preferences = [];

    /// <summary>Records that can be neither written nor deleted.</summary>
    public readonly HashSet<string> locked = [];

    public byte[]? readPackaged(string path) => packaged.GetValueOrDefault(path);

    /// <summary>
    /// A copy, as in writeRecord, so that changing the array afterwards leaves the record as it
    /// was.
    /// </summary>
    public byte[]? readRecord(string name) => records.GetValueOrDefault(name)?.ToArray();

    public void writeRecord(string name, byte[] bytes)
    {
        // Checked before anything changes, so a locked record keeps its old bytes and can still be
        // read.
        failWhenLocked(name);
        records[name] = bytes.ToArray();
    }

    public void deleteRecord(string name)
    {
        failWhenLocked(name);
        records.Remove(name);
    }

    /// <summary>
    /// A list of its own, so records can be deleted while going through the names.
    /// </summary>
    public IReadOnlyList<string> recordNames() => records.Keys.ToList();

    public string? readPreference(string key) => preferences.GetValueOrDefault(key);

    public void writePreference(string key, string? value)
    {
        // Null takes the key away, so that readPreference gives null again.
        if (value == null)
        {
            preferences.Remove(key);
        }
        else
        {
            preferences[key] = value;
        }
    }

    private void failWhenLocked(string name)
    {
        if (locked.Contains(name))
        {
            throw new IOException(name + " is locked");
        }
    }
}

/// <summary>Stands still until a test moves it.</summary>
public sealed class TestClock : IClock
{
    /// <summary>
    /// The sum of the jumps made by set, which steadyMillis takes off again. After set(5000) and 16
    /// more on utcMillis, UTC has moved by 5016 and the steady time by 16.
    /// </summary>
    private long setBy;

    /// <summary>Time passes by moving this.</summary>
    public long utcMillis { get; set; } = 1_700_000_000_000;

    public long steadyMillis => utcMillis - setBy;

    /// <summary>Somebody sets the machine's clock, and no time passes.</summary>
    public void set(long by) => (utcMillis, setBy) = (utcMillis + by, setBy + by);
    public float timeScale { get; set; } = 1;
}

public sealed class TestLinks : ILinks
{
    public readonly List<Uri> opened = [];
    public bool hasQuit;

    public void open(Uri address) => opened.Add(address);

    /// <summary>
    /// Only notes the wish, and the test runs on.
    /// </summary>
    public void quit() => hasQuit = true;
}

public sealed class TestLog : ILog
{
    public readonly List<string> lines = [];

    public void info(string line) => lines.Add("info " + line);

    public void warning(string line) => lines.Add("warning " + line);

    public void error(string line) => lines.Add("error " + line);
}
