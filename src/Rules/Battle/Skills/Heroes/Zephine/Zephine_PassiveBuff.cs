namespace ZarnGame;

/// <summary>Attacks harder while her life is low.</summary>
public class Zephine_PassiveBuff(CardLevelExcelEntity levelRow) : LowLifeBonusPassiveBase(levelRow)
{
    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage += BonusOf(player);
}
