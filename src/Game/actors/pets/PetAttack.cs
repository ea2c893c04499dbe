namespace Vardeen.Actors.Pets;

/// <summary>A blow that the server has announced: whom it hits, what it looks like, and that it counts once.</summary>
public sealed class PetAttack(Pet pet)
{
    public const int ATTACK_OWL = 0, ATTACK_BAT = 1, ATTACK_MELEE = 2, ATTACK_POISON_NOVA = 3, ATTACK_ICE_NOVA = 4, ATTACK_FIRE_BLAST = 5;
    public const int ATTACK_PET_EAGLE = 10, ATTACK_TOOL_1 = 11, ATTACK_TOOL_2 = 12;

    /// <summary>A pet that can't get to its target strikes from where it is.</summary>
    private const int LongestChase = 3000;

    private const int BlastMillis = 200, Beam = 15, BeamPicture = 163, BeamEnd = 24, BurstPicture = 21;

    private mVector<Object_Effect_Skill>? vecObjskill;
    private bool hasHit;
    private long begun;

    public int attackType { get; private set; }

    /// <summary>Strikes made so far.</summary>
    public int attackCount { get; private set; }

    public bool isOn => vecObjskill != null;

    public int size => vecObjskill?.size() ?? 0;

    public bool isLate => GameCanvas.timeNow - begun > LongestChase;

    /// <summary>Begins a blow; one that wasn't over counts at once.</summary>
    public void begin(int kind, mVector<Object_Effect_Skill> targets)
    {
        settle();
        (attackType, attackCount, begun) = (kind, 0, GameCanvas.timeNow);
        hasHit = false;
        vecObjskill = targets.size() > 0 ? targets : null;
        pet.state = Pet.ATTACK;
    }

    public MainObject? target(int index) => vecObjskill?.elementAt(index)?.actor;

    /// <summary>Hits everyone at once, the first time, and shows it.</summary>
    public void strike()
    {
        show();
        attackCount++;
        hit();
    }

    /// <summary>Ends the blow, whose damage counts in any case.</summary>
    public void settle()
    {
        hit();
        vecObjskill = null;
    }

    private void hit()
    {
        if (vecObjskill is { } targets && !hasHit)
        {
            hasHit = true;
            EffectSkill.hitUnseen(new Object_Effect_Skill((short)pet.ID, MainObject.CAT_PET), targets);
        }
    }

    private void show()
    {
        if (vecObjskill is not { } targets)
        {
            return;
        }

        switch (attackType)
        {
            case ATTACK_OWL:
                GameScreen.addEffectEndKill(EffectEnd.END_KILL_PS_LV1, pet.x, pet.y);
                drain(EffectSkill.EFF_HUT_MP, targets);
                break;
            case ATTACK_BAT:
                GameScreen.addEffectEndKill(EffectEnd.END_PET_BAT, pet.x, pet.y - 8);
                drain(EffectSkill.EFF_HUT_HP, targets);
                break;
            case ATTACK_MELEE:
                cast(EffectSkill.EFF_MONSTER_NEAR, pet, targets);
                break;
            case ATTACK_POISON_NOVA:
                cast(EffectSkill.EFF_POISON_NOVA, pet, targets);
                break;
            case ATTACK_ICE_NOVA:
                cast(EffectSkill.EFF_ICE_NOVA, pet, targets);
                break;
            case ATTACK_FIRE_BLAST:
                GameScreen.addEffectKill(EffectSkill.EFF_PHO_BANG, pet.x, pet.y - 20, BlastMillis, 0, 0);
                break;
            case ATTACK_TOOL_1:
                each(targets, target => GameScreen.startNewMagicBeam(Beam, pet, target, pet.x, pet.y, 0, BeamPicture, BeamPicture, BeamEnd));
                break;
            case ATTACK_TOOL_2:
                each(targets, static target => GameScreen.addEffectEndFromSv(EffectEnd.END_ENY, BurstPicture, target.x, target.y));
                break;
        }
    }

    /// <summary>Something flows from each target to the pet's owner.</summary>
    private void drain(int effect, mVector<Object_Effect_Skill> targets)
    {
        foreach (var target in targets)
        {
            if (target.hpShow > 0)
            {
                var one = new mVector<Object_Effect_Skill>("Pet target");
                one.addElement(target);
                cast(effect, pet.owner ?? pet, one);
            }
        }
    }

    /// <summary>A mere sight: the blow has its numbers already.</summary>
    private static void cast(int effect, MainObject from, mVector<Object_Effect_Skill> targets) => GameScreen.addEffect2Vector(
        new EffectSkill(effect, new Object_Effect_Skill((short)from.ID, from.typeObject), targets, 0, isSilent: true));

    private static void each(mVector<Object_Effect_Skill> targets, Action<MainObject> show)
    {
        foreach (var record in targets)
        {
            if (record.actor is { } target)
            {
                show(target);
            }
        }
    }
}
