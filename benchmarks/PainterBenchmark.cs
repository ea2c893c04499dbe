/*
 * Sets the painter's cost beside the least work that yields the same quads. One paint is caught by
 * CountingScreen; its quads are boiled down to Place values, from which write fills a buffer
 * again. After a warm-up both take turns for 300 rounds, and the ratio of their median times tells
 * how many times longer the painter takes. CountingScreen must have seen the first paint before
 * places and buffer are made, since their size comes from it.
 */
using System.Diagnostics;
using Vardeen.Support;

namespace Vardeen.Benchmarks;

/// <summary>
/// A frame of 5,000 pictures and 300 texts through the painter, against writing its quads straight into a buffer.
/// Drawing is left out of both.
/// </summary>
internal static class PainterBenchmark
{
    private const int Pictures = 5000, Texts = 300, Rounds = 300;

    /// <summary>
    /// Built once, so that joining strings doesn't count as painting.
    /// </summary>
    private static readonly string[] texts = Enumerable.Range(0, Texts).Select(i => "Hiệp sĩ thứ " + i).ToArray();

    public static void run(Action<string, double> print)
    {
        TestMachine.install();
        var screen = new CountingScreen();
        Machine.screen = screen;
        mGraphics.zoomLevel = 2;
        mFont.loadmFont();
        var pictures = Enumerable.Range(0, 60).Select(i => new mImage(new Image(new Pixels(48, 48, new byte[48 * 48 * 4])))).ToArray();
        var g = new mGraphics();

        paint(g, pictures);
        // A copy of what the first paint sent; g.reset has ended that frame by now.
        var quads = screen.last.ToArray();
        var places = quads.Select(quad => new Place(quad)).ToArray();
        var buffer = new Quad[quads.Length];

        // The compiler takes a while to notice which code is worth its best.
        for (var warmUp = Stopwatch.StartNew(); warmUp.Elapsed < TimeSpan.FromSeconds(2);)
        {
            paint(g, pictures);
            write(places, buffer);
        }

        // Taking turns shares out whatever else the computer does; the median leaves out what hits only one.
        long[] painted = new long[Rounds], written = new long[Rounds];
        // Covers both halves of each round; write adds no array of its own, as its buffer was made
        // beforehand.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Rounds; i++)
        {
            var start = Stopwatch.GetTimestamp();
            paint(g, pictures);
            var middle = Stopwatch.GetTimestamp();
            write(places, buffer);
            painted[i] = middle - start;
            written[i] = Stopwatch.GetTimestamp() - middle;
        }

        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        // Sorting breaks up the pairs of a round, so the ratio below is one of two medians, not
        // the median of 300 ratios.
        Array.Sort(painted);
        Array.Sort(written);
        print("quads", quads.Length);
        print("microseconds", Stopwatch.GetElapsedTime(0, painted[Rounds / 2]).TotalMicroseconds);
        print("ratio", (double)painted[Rounds / 2] / written[Rounds / 2]);
        print("drawcalls", screen.drawCalls);
        print("bytes", (double)allocated / Rounds);
    }

    private static void paint(mGraphics g, mImage[] pictures)
    {
        g.setClip(0, 0, 512, 300);
        // At zoom 2 a picture of 48 pixels covers 24 units, so with x below 488 and y below 276 it
        // stays inside the clip of 512 by 300. Picture 70, for example, lands at x = 490 % 488 = 2
        // and y = 210.
        for (var i = 0; i < Pictures; i++)
        {
            g.drawImage(pictures[i % pictures.Length], i * 7 % 488, i * 3 % 276, 0, mGraphics.isTrue);
        }

        for (var i = 0; i < Texts; i++)
        {
            mFont.tahoma_7_white.drawString(g, texts[i], i * 11 % 400, i * 5 % 280, mFont.LEFT, mGraphics.isTrue);
        }

        g.reset();
    }

    private static void write(Place[] places, Quad[] buffer)
    {
        for (var i = 0; i < places.Length; i++)
        {
            // References into both arrays: the quad is filled where it lies, and the place isn't
            // copied.
            ref readonly var place = ref places[i];
            ref var quad = ref buffer[i];
            quad.a = new Corner { x = place.left, y = place.top, u = place.u0, v = place.v0, color = place.color };
            quad.b = new Corner { x = place.right, y = place.top, u = place.u1, v = place.v0, color = place.color };
            quad.c = new Corner { x = place.right, y = place.bottom, u = place.u1, v = place.v1, color = place.color };
            quad.d = new Corner { x = place.left, y = place.bottom, u = place.u0, v = place.v1, color = place.color };
            quad.page = place.page;
        }
    }

    private readonly struct Place(Quad quad)
    {
        /// <summary>
        /// Two opposite corners and one colour are enough only for upright rectangles of a single
        /// colour; a turned or shaded quad would lose its shape here.
        /// </summary>
        public readonly float left = quad.a.x, top = quad.a.y, right = quad.c.x, bottom = quad.c.y;
        public readonly float u0 = quad.a.u, v0 = quad.a.v, u1 = quad.c.u, v1 = quad.c.v;
        public readonly uint color = quad.a.color;
        public readonly int page = quad.page;
    }

    private sealed class CountingScreen : IScreen
    {
        private Quad[] quads = [];
        private int count;

        public int drawCalls { get; private set; }
        /// <summary>
        /// The kept batch is the first that wasn't empty, not the newest; before that the span is
        /// empty.
        /// </summary>
        public ReadOnlySpan<Quad> last => quads.AsSpan(0, count);
        public int width => 1024;
        public int height => 600;

        public void setWindowSize(int width, int height)
        {
        }

        public int createPage(int width, int height) => 0;

        public void uploadPage(int page, int x, int y, int width, int height, ReadOnlySpan<byte> rgba)
        {
        }

        public void releasePage(int page)
        {
        }

        public void draw(ReadOnlySpan<Quad> quads)
        {
            // Only the first batch is copied, because a span can't be kept after the call. Later
            // frames skip this, so the copy doesn't burden the timed paints.
            if (count == 0)
            {
                this.quads = quads.ToArray();
                count = quads.Length;
                drawCalls = 1;
                for (var i = 1; i < quads.Length; i++)
                {
                    // Each change of page between neighbours starts another call: pages 0, 0, 1, 0
                    // make three.
                    drawCalls += quads[i].page != quads[i - 1].page ? 1 : 0;
                }
            }
        }
    }
}
