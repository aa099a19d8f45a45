namespace ZarnGame;

/// <summary>Every secret card the holder plays raises their attack.</summary>
public class Vyx_PassiveBuff(CardLevelExcelEntity levelRow) : StackingAttackPassiveBase<VyxAttackBuff>(levelRow)
{
    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck) =>
        PlayedCard(player, input, isFromDeck)?.cardBaseExcel?.cardFuncType == ECardFuncType.Secret ? RaiseAttack(model) : [];
}
