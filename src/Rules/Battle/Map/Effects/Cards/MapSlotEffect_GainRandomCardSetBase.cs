namespace ZarnGame;

/// <summary>A slot that gives some card of a rarity to whoever stops there.</summary>
public abstract class MapSlotEffect_GainRandomCardSetBase(CardRarityType rarity) : MapSlotEffectBase
{
    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model)
    {
        var cards = BaseCardExcelManager.Instance.GetDataListWithRarity(rarity)
            .FindAll(card => card.cardType == ECardType.Normal && !card.banThisCard);
        return model.PickByThrow(cards) is { } card ? [SlotActions.GainCard(player, model, card.id)] : [];
    }
}
