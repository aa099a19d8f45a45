/*
 * Lets subclasses name damage sources in protectedTypes and supply the performance shown when a
 * hit is resisted.
 */
namespace ZarnGame;

/// <summary>Resists damage from chosen sources, except in its holder's own turn.</summary>
public abstract class ProtectBuffBase : AbilityBuffBase
{
    /// <summary>
    /// While this is empty, nothing is resisted.
    /// </summary>
    protected List<EDamageSourceType> protectedTypes = [];

    protected ProtectBuffBase() => utilityType = EBuffUtilityType.Positive;

    public abstract PerformanceDA PermormanceEffect(int targetIndex);

    public override bool CheckAbleToResistDamage(
        int currentPlayerIndex, int recievePlayerIndex, DamageData damage, BattleModel model,
        out List<DisplayActionBase>? subActions)
    {
        // All four conditions must hold; under a sustain rule other than Infinity the buff resists
        // nothing, even from a listed source.
        var isProtected = currentPlayerIndex != recievePlayerIndex
            && mBuffSustainRule == EBuffSustainRule.Infinity
            && damage.damageType == EDamageType.NormalDamage
            && protectedTypes.Contains(damage.damageSource);
        subActions = isProtected ? [PermormanceEffect(recievePlayerIndex)] : [];
        return isProtected;
    }
}
