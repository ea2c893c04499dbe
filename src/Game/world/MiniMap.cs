namespace Vardeen.World;

/// <summary>The small map in the corner. Not drawn yet.</summary>
public class MiniMap
{
    /// <summary>Side of a tile on it.</summary>
    public static int wMini;
    public static readonly mVector<NPCMini> vecNPC_Map = new("MiniMap vecNPC_Map");

    /// <summary>How many tiles it shows.</summary>
    public int maxX, maxY;
    public readonly Camera miniCamera = new();

    public static void initStatics()
    {
        wMini = 3;
        vecNPC_Map.removeAllElements();
    }

    public static void addNPCMini(NPCMini npc) => vecNPC_Map.addElement(npc);

    public void setSize()
    {
    }

    public void paint(mGraphics g)
    {
    }
}
