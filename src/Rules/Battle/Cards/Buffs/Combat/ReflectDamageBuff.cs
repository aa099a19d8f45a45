/*
 * Answers a normal hit in another player's turn by using itself up and sending a percentage of the
 * damage to the attacker. CheckAbleToReflectDamage tests the conditions and lists the actions,
 * removal first; ThrownBack makes the damage for the last of them.
 */
using System.Globalization;

namespace ZarnGame;

/// <summary>Throws a share of the next hit back.</summary>
public class ReflectDamageBuff : DirectDamageDefenseSecretBuff
{
    private const float Points = 60;

    /// <summary>Percent of the hit.</summary>
    public readonly int ATKPercentage;

    public ReflectDamageBuff(int ATKPercentage)
    {
        this.ATKPercentage = ATKPercentage;
        buffType = EBuffType.Revenge;
    }

    public override bool CheckAbleToReflectDamage(
        int currentPlayerIndex, int playerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase>? subActions)
    {
        subActions = [];
        // CheckToActivate must come first: it rejects a negative caster index before FindAttacker
        // looks that player up.
        if (!CheckToActivate(currentPlayerIndex, playerIndex, damage) || FindAttacker(damage, model) == null) return false;
        var revenge = GameDefinitions.Instance.CARD_ID_Revenge;
        subActions =
        [
            .. OnRemoveSelf(model),
            new CutInDA(ECutInType.Reaction, revenge.ToString(CultureInfo.InvariantCulture), playerIndex, damage.casterIndex, 1, 0),
            new PerformanceDA("Revenge", playerIndex, withTrigger: false),
            new ReflectDamageDA(playerIndex, damage.casterIndex, revenge),
            new TriggerBuffDA(playerIndex, this, revenge, isPositive: true),
            new ReceiveDamageDA(damage.casterIndex, ThrownBack(damage, playerIndex)),
        ];
        return true;
    }

    private DamageData ThrownBack(DamageData received, int playerIndex)
    {
        // Works on a clone, so that these assignments leave the received hit as it is.
        var damage = received.Clone();
        damage.casterIndex = playerIndex;
        // CheckToActivate accepts only NormalDamage, so a returned hit can't set off another such
        // secret and bounce endlessly.
        damage.damageType = EDamageType.ReflectDamage;
        damage.canBeAmplifie = false;
        damage.canBeDefense = false;
        damage.defenceShares = null;
        // The long keeps the product from overflowing; the division drops fractions, so 50 percent
        // of 45 gives 22.
        damage.originValue = (int)((long)received.getFinalValue() * ATKPercentage / 100);
        return damage;
    }

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
