using Vardeen.PracticeServer.Challenges;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Chat;
using Vardeen.PracticeServer.Contests;
using Vardeen.PracticeServer.Drops;
using Vardeen.PracticeServer.Effects;
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Forge;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Login;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Pets;
using Vardeen.PracticeServer.Pictures;
using Vardeen.PracticeServer.Quests;
using Vardeen.PracticeServer.Shops;
using Vardeen.PracticeServer.Social;
using Vardeen.PracticeServer.Stalls;
using Vardeen.PracticeServer.Tables;
using Vardeen.PracticeServer.Talks;
using Vardeen.PracticeServer.Villagers;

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
        VillagerFeature.register,
        WearFeature.register,
        TalkFeature.register,
        PeopleFeature.register,
        BotFeature.register,
        MountFeature.register,
        PetHunt.register,
        HealthFeature.register,
        MonsterFeature.register,
        HuntFeature.register,
        FightFeature.register,
        StrikeBackFeature.register,
        BotHunt.register,
        BagFeature.register,
        ShopFeature.register,
        UpgradeFeature.register,
        TransferFeature.register,
        WingFeature.register,
        GemFeature.register,
        CraftFeature.register,
        GlassGame.register,
        StallFeature.register,
        PetFeature.register,
        DropFeature.register,
        QuestFeature.register,
        ChatFeature.register,
        FavourFeature.register,
        PointsFeature.register,
        BuffFeature.register,
        StatusFeature.register,
        SightFeature.register,
        SplendourFeature.register,
        ChallengeFeature.register,
        ContestFeature.register,
        FriendFeature.register,
        PartyFeature.register,
        InvitationFeature.register,
    ];
}
