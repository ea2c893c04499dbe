using System.Text.Json.Serialization;
using Vardeen.PracticeServer.AutoPlay;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.DailyQuests;
using Vardeen.PracticeServer.Effects;
using Vardeen.PracticeServer.Forms;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Pets;
using Vardeen.PracticeServer.Quests;
using Vardeen.PracticeServer.Rewards;
using Vardeen.PracticeServer.Social;
using Vardeen.PracticeServer.Stalls;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.World;

public class Character
{
    private const int SlotSize = 4;

    /// <summary>Given by the world; a character knows the others by theirs.</summary>
    public int id { get; set; }
    public required string name { get; init; }
    public required sbyte clazz { get; set; }
    public sbyte hair { get; set; }
    public sbyte eye { get; set; }
    public sbyte head { get; set; }
    public short level { get; set; } = 1;

    /// <summary>Looks of the worn things, by kind of equipment.</summary>
    public Dictionary<sbyte, sbyte> worn { get; init; } = [];
    public Clan? clan { get; set; }

    public Honours honours { get; set; } = new();

    /// <summary>Coin, which is bought, and which players trade in.</summary>
    [JsonIgnore]
    public long coins { get; set; } = 150;

    [JsonIgnore]
    public RewardLog rewards { get; } = new();

    [JsonIgnore]
    public FormLog forms { get; } = new();

    [JsonIgnore]
    public Party? party { get; set; }

    [JsonIgnore]
    public Trade? trade { get; set; }

    [JsonIgnore]
    public Duel? duel { get; set; }

    [JsonIgnore]
    public List<Character> friends { get; } = [];

    /// <summary>Pages of quick slots to begin with: numbers of skills, and those of potions below zero.</summary>
    public short[][] slots { get; init; } = [];

    /// <summary>Settings that its client keeps here, by number. One that was never saved is missing.</summary>
    [JsonIgnore]
    public Dictionary<int, sbyte[]> records { get; } = [];

    /// <summary>The skills on its quick slots now.</summary>
    [JsonIgnore]
    public IEnumerable<int> slotSkills
    {
        get
        {
            var r = new myReader(records.GetValueOrDefault(KeptRecords.SKILL) ?? []);
            while (r.available() >= SlotSize)
            {
                var (id, kind, _) = (r.readShort(), r.readByte(), r.readByte());
                if (kind == 0)
                {
                    yield return id;
                }
            }
        }
    }

    [JsonIgnore]
    public Bag bag { get; } = new();

    [JsonIgnore]
    public Chest chest { get; } = new();

    [JsonIgnore]
    public Wardrobe wardrobe => field ??= new Wardrobe(worn);

    /// <summary>The pets that wait at the keeper's, and the one that goes along.</summary>
    [JsonIgnore]
    public List<Pet> pets { get; } = [new(0, "Cáo con", 7), new(1, "Cú mèo", 0)];

    [JsonIgnore]
    public Pet? pet { get; set; }

    /// <summary>What it sells on the street now.</summary>
    [JsonIgnore]
    public Stall? stall { get; set; }

    [JsonIgnore]
    public Points points { get; } = new();

    [JsonIgnore]
    public QuestLog quests => field ??= new QuestLog(bag);

    /// <summary>The number by which players talk to it, from -100 to -3, if it is a villager who looks like a player.</summary>
    public sbyte villager { get; init; }

    [JsonIgnore]
    public Fashion fashion { get; } = new();

    /// <summary>What runs on it, by the sign that clients show.</summary>
    [JsonIgnore]
    public Dictionary<sbyte, Buff> buffs { get; } = [];

    /// <summary>When it used the skills that rest for long, by their numbers.</summary>
    [JsonIgnore]
    public Dictionary<sbyte, long> casts { get; } = [];

    /// <summary>Until when it learns twice as much.</summary>
    [JsonIgnore]
    public long doubleUntil { get; set; }

    /// <summary>What the server does for it while it plays by itself.</summary>
    [JsonIgnore]
    public AutoModes autoModes { get; } = new();

    [JsonIgnore]
    public DailyQuest dailyQuest { get; } = new();

    /// <summary>The horse it rides, or -1.</summary>
    public sbyte mount { get; set; } = -1;

    /// <summary>The great form it has taken, or -1, and its aura, or 0.</summary>
    [JsonIgnore]
    public short form { get; set; } = -1;

    [JsonIgnore]
    public short aura { get; set; }

    /// <summary>Its clothes glint.</summary>
    public bool isGlinting { get; set; }

    /// <summary>Where it is: a point of a map, and which copy of that map.</summary>
    public short map { get; set; } = -1;
    public short x { get; set; }
    public short y { get; set; }
    public sbyte zone { get; set; }

    [JsonIgnore]
    public Life life => field ??= new Life(this);

    [JsonIgnore]
    public bool isDead => life.isDead;

    /// <summary>All that it is worth now.</summary>
    [JsonIgnore]
    public Sheet sheet => Sheet.of(this);

    /// <summary>How far it is on the way to the next level, in thousandths.</summary>
    public int progress { get; set; }

    /// <summary>Whom it fights: -1 nobody, 0 everyone, then the colours.</summary>
    public sbyte side { get; set; } = -1;

    /// <summary>The further effect of each of its blows; 0 leaves it to chance.</summary>
    [JsonIgnore]
    public sbyte luck { get; set; }

    /// <summary>Takes what a newcomer has: clothes, potions, things to sell, and a few pieces to wear in time.</summary>
    public void begin(ItemTables tables)
    {
        wardrobe.begin(tables);
        foreach (var (potion, count) in tables.bag)
        {
            bag.put(Thing.potion(potion), count);
        }

        foreach (var gift in tables.gifts)
        {
            bag.put(gift, gift.category == ActorKind.Material ? 6 : 1);
        }

        foreach (var piece in tables.pieces.offered(clazz, [0, 3, 4, 6], 2))
        {
            bag.put(piece);
        }
    }
}
