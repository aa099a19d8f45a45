namespace ZarnGame;

/// <summary>A percentage, the second number, that counts while life is low.</summary>
public abstract class LowLifeBonusPassiveBase(CardLevelExcelEntity levelRow) : LowLifePassiveBase(levelRow)
{
    protected int BonusOf(PlayerBase player) => IsLow(player) ? (int)passiveCardLevel.param2 : 0;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        RowText(Signed(player == null ? 0 : BonusOf(player)), buffName);
}
