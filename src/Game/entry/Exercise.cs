namespace Vardeen.Entry;

/// <summary>What the tutorial waits for the player to do, or for time to bring about; named for those who tell it so.</summary>
internal enum Exercise
{
    None,
    HearStory,
    WalkToTalk,
    Wonder,
    WalkToField,
    ReachMark,
    DefeatMonster,
    PickUp,
    OpenBag,
    DrinkPotion,
    BindPotion,
    ChooseKey,
    WearBoots,
    TurnToEquipment,
    CloseWindow,
    LookAround,
    GainLevel,
    OpenAttributes,
    AddAttribute,
    TurnToSkills,
    AddSkill,
    TakeQuest,
    ReadQuest,
    TurnToQuests,
}
