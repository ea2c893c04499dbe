namespace Vardeen.Host;

/// <summary>The window: its size in device pixels, its texture pages and the quads of a frame.</summary>
public interface IScreen
{
    int width { get; }
    int height { get; }

    void setWindowSize(int width, int height);

    /// <summary>Creates an empty, transparent page and returns its number.</summary>
    int createPage(int width, int height);

    void uploadPage(int page, int x, int y, int width, int height, ReadOnlySpan<byte> rgba);

    void releasePage(int page);

    /// <summary>Draws quads in order; neighbours on one page share a draw call.</summary>
    void draw(ReadOnlySpan<Quad> quads);
}
