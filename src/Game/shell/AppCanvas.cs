namespace Vardeen.Shell;

/// <summary>Sizes the game to the window and drives the central canvas.</summary>
public static class AppCanvas
{
    public static GameCanvas gamecanvas = null!;

    /// <summary>The screen in logical units.</summary>
    public static int wMain, hMain;

    public static void create()
    {
        checkZoomLevel(Machine.screen.width, Machine.screen.height);
        gamecanvas = new GameCanvas();
    }

    public static void update() => gamecanvas.update();

    public static void paint(mGraphics g) => gamecanvas.paint(g);

    /// <summary>Small windows show one pixel a unit, all others two.</summary>
    private static void checkZoomLevel(int width, int height)
    {
        var zoom = width * height < 800 * 600 ? 1 : 2;
        mGraphics.zoomLevel = zoom;
        wMain = (width + zoom - 1) / zoom;
        hMain = (height + zoom - 1) / zoom;
        clearOutdatedRecords(zoom);
    }

    /// <summary>Stored pictures serve one client version and one zoom level.</summary>
    private static void clearOutdatedRecords(int zoom)
    {
        LoginScreen.loadVersionGame();
        var lastZoom = Rms.loadRMSInt(RecordNames.Zoom);
        if (lastZoom == zoom)
        {
            return;
        }

        if (lastZoom != -1)
        {
            Rms.deleteAllRecord(RecordNames.SavedLogin, RecordNames.Server, RecordNames.Version, RecordNames.Sound, RecordNames.LowGraphic, RecordNames.Quality);
        }

        Rms.saveRMSInt(RecordNames.Zoom, zoom);
        Rms.saveRMSInt(RecordNames.ScreenLevel, Main.level);
    }
}
