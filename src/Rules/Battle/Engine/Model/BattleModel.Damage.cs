/*
 * Turns a damage record into the number a target really loses. GetAllRatioOfPlayer gathers one
 * player's percentages from buffs, base ratio and wonders; GetTrueDamage takes the attack side
 * from the caster and the defence side from the target, then lets the target's second defence work
 * on the filled record.
 */
namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>A record with the player's percentages as attacker and defender.</summary>
    public DamageData GetAllRatioOfPlayer(int playerId)
    {
        var ratios = new DamageData { attackPercentage = 100, baseAttackPercentage = 100 };
        if (getPlayer(playerId) is not { } player) return ratios;
        player.buffCarrier.ApplyBuffAttackComputation(ratios);
        // Assigned after the attack buffs have run, so this replaces whatever they left in the
        // base percentage, and the defence step below already sees the player's own ratio.
        ratios.baseAttackPercentage = player.info.getAttackRatio();
        player.buffCarrier.ApplyDefenseAttackComputation(ratios);
        if (player.GetAbleToControlChar())
        {
            ratios.attackPercentage += WonderActionGetter.Instance.GetWonderAttackRatio(mapData, playerId);
            ratios.defencePercentage += WonderActionGetter.Instance.GetWonderDefenceRatio(mapData, playerId);
        }
        return ratios;
    }

    /// <summary>Writes both players' percentages into the record.</summary>
    public int GetTrueDamage(DamageData damage, int targetID)
    {
        var attacker = GetAllRatioOfPlayer(getPlayer(damage.casterIndex)!.playerIndex);
        damage.attackPercentage = attacker.attackPercentage;
        damage.baseAttackPercentage = attacker.baseAttackPercentage;
        damage.defencePercentage = GetAllRatioOfPlayer(targetID).defencePercentage;
        getPlayer(targetID)!.buffCarrier.ApplySecondDefense(damage);
        return damage.getFinalValue();
    }

    /// <summary>
    /// Damage equal to the remaining life is lethal: 30 against 30 gives true. The check fills in
    /// the caller's record, as GetTrueDamage does.
    /// </summary>
    public bool CheckDamageIsLethal(DamageData damage, int targetID) =>
        GetTrueDamage(damage, targetID) >= getPlayer(targetID)!.currentLife;
}
