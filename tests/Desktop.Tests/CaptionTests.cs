using Vardeen.Support;
using Vardeen.Text;
using Vardeen.Ui;
using Xunit;

namespace Vardeen.Desktop.Tests;

public class CaptionTests
{
    private const int ButtonWidth = 70;

    /// <summary>Texts that stand on buttons. Menus and lists are as wide as their rows.</summary>
    private static readonly string[] keys =
    [
        "again", "aptrung", "back", "bovao", "buy", "cancel", "catvao", "chapnhan", "choan", "choitiep", "chonlai", "chucnang", "close", "cong",
        "create", "dapdo", "daugia", "del", "DucLo", "exit", "giaotiep", "hoanthanh", "hoisinh", "hopngoc", "hoprac", "hopThanh", "info",
        "khac", "khamNgoc", "layra", "leave", "menu", "muaNhieu", "nangcap", "next", "NghiBan", "nhan", "register", "replace", "select", "sell",
        "sellmore", "setKey", "setPoint", "startdraw", "taoCanh", "text2kenhthegioi", "tra", "tuchoi", "use", "velang", "viewMap", "vucbo", "yes",
    ];

    public CaptionTests()
    {
        TestMachine.install();
        Machine.files = new DesktopFiles(Path.Combine(AppContext.BaseDirectory, "assets"), Path.GetTempPath());
        Machine.faces = new DesktopFaces();
        mGraphics.zoomLevel = 2;
        mFont.loadmFont();
    }

    [Fact]
    public void EveryCaptionFitsItsButtonInEveryLanguage()
    {
        var tooWide = new List<string>();
        foreach (var install in new Func<T>[] { () => new T(), () => new TE(), () => new TIndo(), () => new TSpain() })
        {
            var language = install().GetType().Name;
            foreach (var key in keys)
            {
                var button = new iCommand();
                button.setPos(100, 100, null, (string)typeof(T).GetField(key)!.GetValue(null)!);
                if (mFont.tahoma_7b_white.getWidth(button.caption) > ButtonWidth)
                {
                    tooWide.Add($"{language}.{key}: {button.caption}");
                }
            }
        }

        _ = new T();
        Assert.Empty(tooWide);
    }
}
