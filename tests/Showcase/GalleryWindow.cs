using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;

namespace Vardeen.Showcase;

/// <summary>The game's window with the gallery in it. F5 closes whatever was opened and begins anew.</summary>
public sealed class GalleryWindow : WatchedWindow
{
    private bool isOpen;

    public GalleryWindow() => Window.KeyDown += (_, e) => isOpen &= e.Key != Keys.F5;

    protected override void Update(GameTime time)
    {
        base.Update(time);
        if (!isOpen && Main.tMidlet != null)
        {
            isOpen = true;
            GameCanvas.currentDialog = GameCanvas.subDialog = null;
            GameCanvas.menu2.isShowMenu = false;
            new Gallery().Show();
        }
    }
}
