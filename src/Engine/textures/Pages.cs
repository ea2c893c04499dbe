namespace Vardeen.Textures;

/// <summary>The shared texture pages. A page is cut into shelves, and pictures of like height stand side by side on one.</summary>
internal static class Pages
{
    private const int Size = 2048;

    /// <summary>Each page's first corner is white: colours are drawn from whichever page is in use.</summary>
    private const int WhiteSize = 4;

    private static readonly List<Page> pages = [];

    /// <summary>Forgets all pages, for a new screen.</summary>
    public static void initStatics() => pages.Clear();

    /// <summary>Where every page is white, in pixels from its corner.</summary>
    public const float White = WhiteSize / 2f;

    public static Texture place(int width, int height)
    {
        foreach (var page in pages)
        {
            if (page.place(width, height) is { } texture)
            {
                return texture;
            }
        }

        var added = new Page(Math.Max(Size, width), Math.Max(Size, height + WhiteSize));
        pages.Add(added);
        return added.place(width, height)!;
    }

    public static void release(Texture texture)
    {
        // The first page stays: the next picture would need it again.
        if (pages.Find(p => p.number == texture.page) is { } page && page.release(texture) && page.isEmpty && page != pages[0])
        {
            pages.Remove(page);
            Machine.screen.releasePage(page.number);
        }
    }

    private sealed class Page
    {
        public readonly int number;
        private readonly int width, height;
        private readonly List<Shelf> shelves = [];
        private int bottom = WhiteSize;

        public Page(int width, int height)
        {
            this.width = width;
            this.height = height;
            number = Machine.screen.createPage(width, height);
            var white = new byte[WhiteSize * WhiteSize * 4];
            Array.Fill(white, byte.MaxValue);
            Machine.screen.uploadPage(number, 0, 0, WhiteSize, WhiteSize, white);
        }

        public bool isEmpty => shelves.TrueForAll(shelf => shelf.taken.Count == 0);

        public Texture? place(int w, int h)
        {
            Shelf? best = null;
            foreach (var shelf in shelves)
            {
                // An empty shelf takes anything that fits, a started one only what wastes little of it.
                if (shelf.height >= h && (shelf.height <= h + h / 4 + 4 || shelf.taken.Count == 0)
                    && (best == null || shelf.height < best.height) && shelf.room(w, width) >= 0)
                {
                    best = shelf;
                }
            }

            if (best == null)
            {
                var shelfHeight = Math.Min((h + 7) / 8 * 8, height - bottom);
                if (w > width || shelfHeight < h)
                {
                    return null;
                }

                best = new Shelf(bottom, shelfHeight);
                shelves.Add(best);
                bottom += shelfHeight;
            }

            var left = best.room(w, width);
            var texture = new Texture(number, width, height, left, best.top, w, h);
            best.take(texture);
            return texture;
        }

        /// <summary>False for a texture that isn't here, such as one of an earlier screen.</summary>
        public bool release(Texture texture) => shelves.Find(s => s.top == texture.y)?.taken.Remove(texture) == true;
    }

    private sealed class Shelf(int top, int height)
    {
        public readonly int top = top, height = height;

        /// <summary>From left to right.</summary>
        public readonly List<Texture> taken = [];

        /// <summary>The left edge of the first gap of this width, or −1.</summary>
        public int room(int width, int pageWidth)
        {
            var left = 0;
            foreach (var texture in taken)
            {
                if (texture.x - left >= width)
                {
                    return left;
                }

                left = texture.x + texture.width;
            }

            return pageWidth - left >= width ? left : -1;
        }

        public void take(Texture texture)
        {
            var at = taken.FindIndex(t => t.x > texture.x);
            taken.Insert(at < 0 ? taken.Count : at, texture);
        }
    }
}
