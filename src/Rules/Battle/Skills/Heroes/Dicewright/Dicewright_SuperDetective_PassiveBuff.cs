/*
 * Answers a card gained as Block with another of the same id, at the level that
 * SlotActions.LevelOf finds; other gains add nothing.
 */
namespace ZarnGame;

/// <summary>Cards from slots come twice.</summary>
public class Dicewright_SuperDetective_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    public override List<DisplayActionBase>? OnGetAdditionCard(PlayerBase player, AbstractZarnCardBase card, BattleModel model) =>
        card.cardGetType == ECardGetType.Block ? [GiveCard(card.cardBaseExcel!.id, SlotActions.LevelOf(card.cardBaseExcel.id, player, model))] : [];
}
