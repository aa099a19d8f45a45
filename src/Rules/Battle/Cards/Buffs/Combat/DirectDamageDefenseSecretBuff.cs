namespace ZarnGame;

/// <summary>A secret triggered by a hit outside its holder's own turn.</summary>
public abstract class DirectDamageDefenseSecretBuff : SecretBuffBase
{
    public override bool CheckToActivate(int currentPlayerIndex, int playerIndex, DamageData damage) =>
        currentPlayerIndex != playerIndex && damage.casterIndex >= 0 && damage.damageType == EDamageType.NormalDamage && !hasRemoved;

    /// <summary>The enemy to answer; <c>null</c> if the holder or a friend has hit them, or the trap of a dead player.</summary>
    protected PlayerBase? FindAttacker(DamageData damage, BattleModel model) =>
        model.getPlayer(damage.casterIndex) is { status: not EPlayerStatus.Death } attacker && !attacker.IsAllyOf(buffCarrier.ownerPlayer) ? attacker : null;
}
