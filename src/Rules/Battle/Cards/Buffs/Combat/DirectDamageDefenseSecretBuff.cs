namespace ZarnGame;

/// <summary>A secret triggered by an enemy's hit outside its holder's own turn.</summary>
public abstract class DirectDamageDefenseSecretBuff : SecretBuffBase
{
    public override bool CheckToActivate(int currentPlayerIndex, int playerIndex, DamageData damage) =>
        currentPlayerIndex != playerIndex && damage.casterIndex >= 0 && damage.damageType == EDamageType.NormalDamage && !hasRemoved;

    /// <summary>The player to answer; <c>null</c> if the holder has hit themselves, or if the trap of a dead player has hit them.</summary>
    protected static PlayerBase? FindAttacker(DamageData damage, int holder, BattleModel model) =>
        damage.casterIndex != holder && model.getPlayer(damage.casterIndex) is { status: not EPlayerStatus.Death } attacker ? attacker : null;
}
