/*
 * Calls RaiseAttack when the played card's OriginalId is in the level row's list. Cards cast by a
 * blessing or from a slot don't count, because PlayedCard gives null for them.
 */
namespace ZarnGame;

/// <summary>The cards of its list make its holder stronger.</summary>
public abstract class CardAttackPassiveBase<TBonus>(CardLevelExcelEntity levelRow) : StackingAttackPassiveBase<TBonus>(levelRow)
    where TBonus : StackingAttackBuff, new()
{
    private readonly List<int> BuffIDList = levelRow.paramOtherList;

    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck) =>
        PlayedCard(player, input, isFromDeck)?.cardBaseExcel is { } row && BuffIDList.Contains(row.OriginalId) ? RaiseAttack(model) : [];
}
