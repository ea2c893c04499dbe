using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Login;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Pictures;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer;

/// <summary>All that the server can do. A new feature is a class that registers its messages, and a line here.</summary>
internal static class Features
{
    /// <summary>Whoever arrives on a map is told of it in this order too.</summary>
    public static readonly Action<GameServer>[] all =
    [
        LoginFeature.register,
        SelectionFeature.register,
        CharacterFeature.register,
        PictureFeature.register,
        TablesFeature.register,
        TravelFeature.register,
        PeopleFeature.register,
        BotFeature.register,
        MountFeature.register,
    ];
}
