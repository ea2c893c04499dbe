using Vardeen.PracticeServer.AutoPlay;
using Vardeen.PracticeServer.Challenges;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Chat;
using Vardeen.PracticeServer.Clans;
using Vardeen.PracticeServer.Classes;
using Vardeen.PracticeServer.Contests;
using Vardeen.PracticeServer.DailyQuests;
using Vardeen.PracticeServer.Drops;
using Vardeen.PracticeServer.Effects;
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Forge;
using Vardeen.PracticeServer.Forms;
using Vardeen.PracticeServer.Functions;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Login;
using Vardeen.PracticeServer.Manors;
using Vardeen.PracticeServer.Market;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Pets;
using Vardeen.PracticeServer.Pictures;
using Vardeen.PracticeServer.Quests;
using Vardeen.PracticeServer.Rankings;
using Vardeen.PracticeServer.Rewards;
using Vardeen.PracticeServer.Shops;
using Vardeen.PracticeServer.Social;
using Vardeen.PracticeServer.Stalls;
using Vardeen.PracticeServer.Tables;
using Vardeen.PracticeServer.Talks;
using Vardeen.PracticeServer.Upgrades;
using Vardeen.PracticeServer.Villagers;
using Vardeen.PracticeServer.Voyages;

namespace Vardeen.PracticeServer;

/// <summary>All that the server can do. A new feature is a class that registers its messages, and a line here.</summary>
internal static class Features
{
    /// <summary>Whoever arrives on a map is told of it in this order too.</summary>
    public static readonly Action<GameServer>[] all =
    [
        LoginFeature.register,
        FarewellFeature.register,
        SelectionFeature.register,
        CharacterFeature.register,
        SheetFeature.register,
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
        AnvilFeature.register,
        TransferFeature.register,
        WingFeature.register,
        GemFeature.register,
        CraftFeature.register,
        GlassGame.register,
        StallFeature.register,
        MarketFeature.register,
        ManorFeature.register,
        FerryFeature.register,
        PetFeature.register,
        DropFeature.register,
        QuestFeature.register,
        ChatFeature.register,
        FavourFeature.register,
        PointsFeature.register,
        BuffFeature.register,
        StatusFeature.register,
        SightFeature.register,
        AutoPlayFeature.register,
        AutoHunt.register,
        DailyQuestFeature.register,
        TopUpFeature.register,
        GiftCodeFeature.register,
        MailboxFeature.register,
        RaceFeature.register,
        UpgradeFeature.register,
        ClassFeature.register,
        FormFeature.register,
        SplendourFeature.register,
        ChallengeFeature.register,
        ContestFeature.register,
        FriendFeature.register,
        PartyFeature.register,
        TradeFeature.register,
        DuelFeature.register,
        ProfileFeature.register,
        ClanFeature.register,
        RankingFeature.register,
        FunctionsFeature.register,
    ];
}
