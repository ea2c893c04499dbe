namespace Vardeen.World;

/// <summary>The small map in the corner. Not drawn yet.</summary>
public class MiniMap
{
    private const int QuestMonster = 8;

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

    /// <summary>Marks a monster of a quest, or moves its mark.</summary>
    public static void addMonMini(int id, sbyte kind)
    {
        if (MainObject.get_Object(id, kind) is not { } monster)
        {
            return;
        }

        foreach (var mark in vecNPC_Map)
        {
            if (mark.ID == id && mark.type == QuestMonster)
            {
                (mark.x, mark.y) = (monster.x, monster.y);
                return;
            }
        }

        vecNPC_Map.addElement(new NPCMini(id, monster.x, monster.y) { type = QuestMonster });
    }

    public void setSize()
    {
    }

    public void paint(mGraphics g)
    {
    }
}
