namespace Vardeen.PracticeServer.Characters;

/// <summary>
/// Health and mana of a character, out of what its sheet allows. Only a wound kills: with less to have, at least 1 is left.
/// Whoever dies falls off their horse, and gains nothing until they are revived.
/// </summary>
public sealed class Life(Character owner)
{
    private long wounds, spent;

    public bool isDead { get; private set; }

    public long most => owner.sheet.health;
    public long mostMana => owner.sheet.mana;

    public long health => isDead ? 0 : Math.Max(1, most - wounds);
    public long mana => Math.Max(0, mostMana - spent);

    public void suffer(long damage, bool isDeadly = true)
    {
        if (!isDead)
        {
            var left = health - damage;
            isDead = left <= 0 && isDeadly;
            wounds = most - Math.Max(left, isDead ? 0 : 1);
            owner.mount = isDead ? (sbyte)-1 : owner.mount;
        }
    }

    public void die() => suffer(health);

    public void heal(long health)
    {
        if (!isDead)
        {
            wounds = Math.Max(0, most - this.health - health);
        }
    }

    public void spend(long mana) => spent = Math.Min(mostMana, mostMana - this.mana + mana);

    public void regain(long mana)
    {
        if (!isDead)
        {
            spent = Math.Max(0, mostMana - this.mana - mana);
        }
    }

    /// <summary>All health and mana are back.</summary>
    public void revive()
    {
        isDead = false;
        (wounds, spent) = (0, 0);
    }
}
