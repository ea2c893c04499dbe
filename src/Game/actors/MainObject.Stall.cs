/*
 * Keeps a stall's sign as a popup whose existence alone marks the character as selling, and holds
 * it 30 pixels above the figure's top.
 */
namespace Vardeen.Actors;

// A character may keep a stall, under a sign.
public partial class MainObject
{
    private const int SignRise = 30;

    private PopupChat? nameStore;

    public bool isSelling() => nameStore != null;

    public void setNameStore(string name)
    {
        nameStore ??= new PopupChat();
        nameStore.setChat(name, false);
        updateNameStore();
    }

    public void removeNameStore() => nameStore = null;

    public void paintNameStore(mGraphics g)
    {
        // An empty name still counts as selling but paints nothing.
        if (nameStore is { name: not "" })
        {
            nameStore.paint(g);
        }
    }

    protected void updateNameStore() => nameStore?.updatePos(x, y - hOne - SignRise);
}
