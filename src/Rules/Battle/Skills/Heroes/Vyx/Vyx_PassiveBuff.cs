namespace ZarnGame;

/// <summary>Every secret card the holder plays raises their attack.</summary>
public class Vyx_PassiveBuff(CardLevelExcelEntity levelRow) : StackingAttackPassiveBase<VyxAttackBuff>(levelRow)
{
    public override bool GainsByPlaying(AbstractZarnCardBase card) => card.cardBaseExcel?.cardFuncType == ECardFuncType.Secret;

    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck) =>
        PlayedCard(player, input, isFromDeck) is { } card && GainsByPlaying(card) ? RaiseAttack(model) : [];
}
