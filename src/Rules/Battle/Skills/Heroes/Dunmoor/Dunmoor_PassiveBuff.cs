namespace ZarnGame;

/// <summary>Gets a card at each turn start while their life is low.</summary>
public class Dunmoor_PassiveBuff(CardLevelExcelEntity levelRow) : LowLifePassiveBase(levelRow)
{
    private readonly int cardId = (int)levelRow.param2;

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model)
    {
        base.OnTurnStart(model);
        var holder = buffCarrier.ownerPlayer;
        return IsLow(holder) ? [GiveCard(cardId, holder.characterCard.cardLevel)] : [];
    }
}
