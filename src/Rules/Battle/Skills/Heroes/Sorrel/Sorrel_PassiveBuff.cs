namespace ZarnGame;

/// <summary>Is better protected while her life is low.</summary>
public class Sorrel_PassiveBuff(CardLevelExcelEntity levelRow) : LowLifeBonusPassiveBase(levelRow)
{
    public override void BuffDefense(DamageData damage, PlayerBase player) => damage.defencePercentage += BonusOf(player);
}
