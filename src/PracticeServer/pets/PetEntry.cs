using System.Text.Json.Serialization;

namespace Vardeen.PracticeServer.Pets;

/// <summary>A pet, as the list beside the pictures names it. Clients know how it moves by its icon.</summary>
public sealed record PetEntry(sbyte id, sbyte icon, sbyte move, sbyte frames, string name)
{
    /// <summary>Numbers of those that a word gives; the keeper's come before.</summary>
    private const short Given = 100;

    /// <summary>How its picture is cut, for a pet that has frames of its own.</summary>
    [JsonIgnore]
    public sbyte[] frameData => field ??= File.Exists(cuts) ? ArrayCast.cast(File.ReadAllBytes(cuts)) : [];

    public Pet make() => new((short)(Given + id), name, icon);

    private string cuts => Path.Combine(AppContext.BaseDirectory, "pictures", "data", "pets", $"{id}.cuts");
}

/// <summary>Every pet there is, by its number.</summary>
public sealed record PetTable(PetEntry[] pets);
