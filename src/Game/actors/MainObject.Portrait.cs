/*
 * Paints nothing for a portrait; derived types can override it.
 */
namespace Vardeen.Actors;

public partial class MainObject
{
    public virtual void paintAvatarFocus(mGraphics g, int x, int y)
    {
    }
}
