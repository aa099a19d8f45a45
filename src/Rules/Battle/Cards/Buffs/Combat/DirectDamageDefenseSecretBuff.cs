namespace ZarnGame;

/// <summary>A secret triggered by an enemy's hit outside its holder's own turn.</summary>
public abstract class DirectDamageDefenseSecretBuff : SecretBuffBase
{
    public override bool CheckToActivate(int currentPlayerIndex, int playerIndex, DamageData damage) =>
        currentPlayerIndex != playerIndex && damage.casterIndex >= 0 && damage.damageType == EDamageType.NormalDamage && !hasRemoved;
}
