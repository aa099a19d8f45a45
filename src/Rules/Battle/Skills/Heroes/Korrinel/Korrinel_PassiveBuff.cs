/*
 * Both hooks react only to damage whose source is TrapFire: SecondBuffDefense writes the reduction
 * into the damage record, and OnTakeDamage answers with a mana action.
 */
namespace ZarnGame;

/// <summary>Trap fire hurts its holder less, and gives mana.</summary>
public class Korrinel_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private readonly int damageDecrease = (int)levelRow.param1;
    private readonly int gainMana = (int)levelRow.param2;

    public override void SecondBuffDefense(DamageData damage, PlayerBase player)
    {
        // This assigns and doesn't add, so a value set earlier on the same record is overwritten.
        if (damage.damageSource == EDamageSourceType.TrapFire) damage.secondDefensePercentage = damageDecrease;
    }

    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model) =>
        damage.damageSource == EDamageSourceType.TrapFire ? [GiveMana(gainMana)] : [];
}
