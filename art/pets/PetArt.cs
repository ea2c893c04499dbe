using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Vardeen.Art.Core;

namespace Vardeen.Art.Pets;

/// <summary>Every pet that a server hands out, and the list that tells it what they are.</summary>
public static class PetArt
{
    private static readonly Pet[] pets =
    [
        new(0, "Cú mèo", 0, 46, 36, Birds.owl),
        new(1, "Dơi con", 1, 40, 32, Fliers.bat),
        new(2, "Sói con", 2, 42, 34, Walkers.wolf) { shade = 19 },
        new(3, "Đại bàng", 3, 50, 38, Birds.eagle),
        new(4, "Khỉ con", 4, 40, 36, Walkers.monkey) { shade = 14 },
        new(5, "Rồng con", 5, 46, 36, Fliers.dragon),
        new(7, "Cáo con", 2, 42, 34, Walkers.fox) { shade = 19 },
    ];

    /// <summary>How each kind gets about: walking, flying, flying and landing, or as its own data says.</summary>
    private static readonly int[] moves = [2, 1, 0, 2, 0, 1, 3];

    private const int FIREFLY = 6;

    private static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void add(Gallery gallery)
    {
        foreach (var pet in pets)
        {
            gallery.serve($"/pets/{pet.id}", pet.width, pet.height, Pet.COLUMNS, Pet.ROWS, pet.paint);
        }

        gallery.serve($"/pets/{FIREFLY}", Firefly.draw);
        gallery.serve("/pets/pets.json", list());
    }

    /// <summary>One pet a line. Icons have the numbers of their pets.</summary>
    private static byte[] list()
    {
        IEnumerable<(int id, int kind, string name)> all = pets.Select(pet => (pet.id, pet.kind, pet.name)).Append((FIREFLY, moves.Length - 1, "Đom đóm máy"));
        var lines = all.OrderBy(pet => pet.id).Select(pet => "    " + JsonSerializer.Serialize(new
        {
            pet.id,
            icon = pet.id,
            pet.kind,
            move = moves[pet.kind],
            frames = Pet.ROWS,
            pet.name,
        }, readable));
        return Encoding.UTF8.GetBytes("{\n  \"pets\": [\n" + string.Join(",\n", lines) + "\n  ]\n}\n");
    }
}
