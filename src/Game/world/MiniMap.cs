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

    /// <summary>Marks a villager who stands on the map, and gives both the mark that its quests ask for.</summary>
    public static void addNPCMini(NPCMini npc)
    {
        if (MainObject.get_Object(npc.ID, MainObject.CAT_NPC) is not { } villager)
        {
            return;
        }

        SetTypeNPC(villager);
        npc.type = villager.villager.typeNPC;
        for (var i = 0; i < vecNPC_Map.size(); i++)
        {
            if (vecNPC_Map.elementAt(i) is { type: not QuestMonster } mark && mark.ID == npc.ID)
            {
                vecNPC_Map.setElementAt(npc, i);
                return;
            }
        }

        vecNPC_Map.addElement(npc);
    }

    public static void SetTypeNPC(MainObject villager) => villager.villager.typeNPC = MainQuest.markOf(villager.villager.talkId);

    /// <summary>Brings the marks up to date after the quests have changed.</summary>
    public static void updateQuestMarks()
    {
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor.typeObject == MainObject.CAT_NPC || actor.isNPC())
            {
                SetTypeNPC(actor);
            }
        }

        foreach (var mark in vecNPC_Map)
        {
            if (mark.type != QuestMonster)
            {
                mark.type = MainQuest.markOf(mark.ID);
            }
        }
    }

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
