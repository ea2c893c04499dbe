using System.Text.Json.Serialization;
using Vardeen.PracticeServer.Clans;
using Vardeen.PracticeServer.Forge;
using Vardeen.PracticeServer.Rankings;
using Vardeen.PracticeServer.Shops;
using Vardeen.PracticeServer.Voyages;

namespace Vardeen.PracticeServer.Talks;

/// <summary>
/// A step of a talk, as map files write it. What a player chooses leads to another, so that a villager's whole talk is
/// a tree. A new sort is a class and a line here.
/// </summary>
[JsonDerivedType(typeof(MenuTalk), "menu")]
[JsonDerivedType(typeof(QuestionTalk), "question")]
[JsonDerivedType(typeof(FormTalk), "form")]
[JsonDerivedType(typeof(PagesTalk), "pages")]
[JsonDerivedType(typeof(NoticeTalk), "notice")]
[JsonDerivedType(typeof(RestTalk), "rest")]
[JsonDerivedType(typeof(SpeechTalk), "speech")]
[JsonDerivedType(typeof(BossTalk), "bosses")]
[JsonDerivedType(typeof(StackShop), "shop")]
[JsonDerivedType(typeof(SmithShop), "smith")]
[JsonDerivedType(typeof(ChestTalk), "chest")]
[JsonDerivedType(typeof(BarberShop), "barber")]
[JsonDerivedType(typeof(PetTalk), "pets")]
[JsonDerivedType(typeof(FairShop), "fair")]
[JsonDerivedType(typeof(RankingTalk), "ranking")]
[JsonDerivedType(typeof(ClanCardTalk), "clan")]
[JsonDerivedType(typeof(EmblemShop), "emblems")]
[JsonDerivedType(typeof(ClanPotionShop), "clanPotions")]
[JsonDerivedType(typeof(ForgeTalk), "forge")]
[JsonDerivedType(typeof(WingTalk), "wings")]
[JsonDerivedType(typeof(GlassGameTalk), "glasses")]
[JsonDerivedType(typeof(JourneyTalk), "journey")]
[JsonDerivedType(typeof(FerryTalk), "ferry")]
[JsonPolymorphic(TypeDiscriminatorPropertyName = "kind")]
public abstract record Talk
{
    public void begin(Visitor visitor, int villager)
    {
        visitor.talk = this;
        visitor.talksTo = villager;
        send(visitor, villager);
    }

    protected abstract void send(Visitor visitor, int villager);
}
