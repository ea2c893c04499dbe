namespace Vardeen.PracticeServer.Villagers;

/// <summary>One who is a single picture. `says` is what the box shows before anything is chosen; `caption` the button that begins the talk.</summary>
public sealed record DrawnVillager(sbyte id, int[] at, sbyte picture, string says = "", string caption = "Nói chuyện") : Villager(id, at)
{
    /// <summary>Health of what can be worn down, such as a gate, or 0.</summary>
    public short health { get; init; }

    /// <summary>Overrides the name that goes with the picture.</summary>
    public string? name { get; init; }

    public void write(myWriter w, VillagerLook look)
    {
        w.writeUTF(name ?? look.name);
        w.writeUTF(talk == null ? "" : caption);
        w.writeByte(id);
        w.writeByte(picture);
        w.writeShort(x);
        w.writeShort(y);
        // Blocks one tile.
        w.writeByte(1);
        w.writeByte(1);
        w.writeByte(look.frames);
        w.writeByte(look.portrait - VillagerLook.FirstPortrait);
        w.writeUTF(says);
        w.writeBoolean(says != "");
        w.writeBoolean(health > 0);
    }
}
