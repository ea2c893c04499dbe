/*
 * Passes sizes and page calls on to the wrapped screen, so that pages keep their real numbers,
 * while quads end here; the benchmarks put it in place after AppCanvas.create.
 */
namespace Vardeen.Benchmarks;

/// <summary>Takes pages as before, and draws nothing.</summary>
internal sealed class SilentScreen(IScreen pages) : IScreen
{
    public int width => pages.width;
    public int height => pages.height;

    public void setWindowSize(int width, int height) => pages.setWindowSize(width, height);

    public int createPage(int width, int height) => pages.createPage(width, height);

    public void uploadPage(int page, int x, int y, int width, int height, ReadOnlySpan<byte> rgba) => pages.uploadPage(page, x, y, width, height, rgba);

    public void releasePage(int page) => pages.releasePage(page);

    public void draw(ReadOnlySpan<Quad> quads)
    {
    }
}
