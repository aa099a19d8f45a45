namespace ZarnGame;

/// <summary>The cards of its list make its holder stronger.</summary>
public abstract class CardAttackPassiveBase<TBonus>(CardLevelExcelEntity levelRow) : StackingAttackPassiveBase<TBonus>(levelRow)
    where TBonus : StackingAttackBuff, new()
{
    private readonly List<int> BuffIDList = levelRow.paramOtherList;

    public override bool GainsByPlaying(AbstractZarnCardBase card) => card.cardBaseExcel is { } row && BuffIDList.Contains(row.OriginalId);

    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck) =>
        PlayedCard(player, input, isFromDeck) is { } card && GainsByPlaying(card) ? RaiseAttack(model) : [];
}
