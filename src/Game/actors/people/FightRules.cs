/*
 * Answers whether the player may strike at another object, from flags, clans, states and the kind
 * of map. mayAttack tries the general rules in order and leaves the rest to mayAttackPlayer or
 * mayAttackThing. The order is part of the rules: moving one test above another changes the
 * answers. Nothing is stored here, but asking can show the player a message.
 */
namespace Vardeen.Actors.People;

/// <summary>Whom the player may attack. The first rule that says anything decides.</summary>
public static class FightRules
{
    /// <summary>May fight only those that the server names.</summary>
    public const sbyte Outlawed = 10;

    private const int Peaceful = -1, Massacre = 0, FirstFlag = 1, LastFlag = 9;
    private const int MostPkPoints = 2000, GrownUp = 11;

    public static bool mayAttack(Player player, MainObject other)
    {
        // Stands before all else, so it holds even in a village or while the player is stunned.
        if (other.canfire())
        {
            return true;
        }

        if (other.isLuaThieng() || GameScreen.isMapLang || player.statuses.isStun || player.statuses.isDongBang)
        {
            return false;
        }

        // Comes before the test for death, so a sleeping target is allowed whatever its Action.
        if (other.statuses.isSleep || other.isMoveOut)
        {
            return true;
        }

        // For these only flag and clan count: a shared flag protects, and so does a shared clan.
        // If either side has no clan, the flag alone decides.
        if (other is { typeObject: MainObject.CAT_PLAYER, typeSpec: MainObject.SPEC_MONSTER })
        {
            return !isSameFlag(player, other) && (other.myClan == null || player.myClan == null || !isSameClan(player, other));
        }

        if (player.Action == MainObject.AC_DIE || other.Action == MainObject.AC_DIE)
        {
            return false;
        }

        return other.typeObject == MainObject.CAT_PLAYER ? mayAttackPlayer(player, other) : mayAttackThing(player, other);
    }

    /// <summary>Whether the player strikes neither at a companion nor at this cart: it is his own, or none that his side robs.</summary>
    public static bool isSafeFrom(Player player, MainMonster escorted) =>
        escorted.isMiNuong() || (escorted.isMonstervantieu() && (escorted.getnameOwner() == player.name || !mayRob(player, escorted)));

    /// <summary>A quest's monster that fights for the player's own clan.</summary>
    public static bool isOfOwnClan(Player player, MainObject other) =>
        other is MainMonster { typeMonster: MainMonster.MONSTER_QUEST } && isSameClan(player, other);

    /// <summary>
    /// Any typePk not listed robs nothing, which makes every cart safe from that player.
    /// </summary>
    private static bool mayRob(Player player, MainMonster cart) => player.typePk switch
    {
        Massacre => true,
        MainObject.TYPE_PK_CUOP => cart.isMonsterVantieuTrang(),
        MainObject.TYPE_PK_THUONG_GIA or MainObject.TYPE_PK_HIEP_SY => cart.isMonsterVantieuDen(),
        _ => false,
    };

    private static bool mayAttackThing(Player player, MainObject other)
    {
        if (Player.PointSucKhoe <= 0)
        {
            // Shown each time the question is asked, not only when a strike is tried.
            GameCanvas.addInfoChar(T.yeusuckhoe);
            return false;
        }

        return !isOfOwnClan(player, other);
    }

    private static bool mayAttackPlayer(Player player, MainObject other)
    {
        if (isSameFlag(player, other) || player.pointPk >= MostPkPoints)
        {
            return false;
        }

        if (player.typePk == Outlawed)
        {
            return Player.setPlayerPk(other.ID);
        }

        if (player.isPkVantieu() && other.isPkVantieu())
        {
            // Robbers are against everyone else of the escort.
            return player.typePk == MainObject.TYPE_PK_CUOP != (other.typePk == MainObject.TYPE_PK_CUOP);
        }

        // A player of type 3 may attack type 5, but not type -1. A player of type 0 may attack
        // type -1 from level 11 on, and not at level 10. Others of type 0 or 10 are open to attack
        // by any type that gets here.
        return other.typePk switch
        {
            Massacre or Outlawed => true,
            not Peaceful when other.typePk != player.typePk && player.typePk != Peaceful => true,
            _ => other.Lv >= GrownUp && player.typePk == Massacre,
        };
    }

    /// <summary>
    /// Only types 1 to 9 are flags, so two players who both have type 0 or -1 aren't on one side.
    /// </summary>
    private static bool isSameFlag(Player player, MainObject other) => other.typePk is >= FirstFlag and <= LastFlag && other.typePk == player.typePk;

    /// <summary>
    /// Without a clan of his own the player shares one with nobody, not even with others who have
    /// none.
    /// </summary>
    public static bool isSameClan(Player player, MainObject other) => player.myClan is { } clan && other.myClan?.IdClan == clan.IdClan;
}
