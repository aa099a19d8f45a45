namespace ZarnGame;

/// <summary>Now and then gets a copy of a card that somebody else plays from their hand.</summary>
public class Pipkin_Mafia_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private readonly float possibility = levelRow.param1 / 100;

    public override List<DisplayActionBase> OnAnyPlayerUsingCard(UsingCardInput input, BattleModel model)
    {
        var holder = buffCarrier.ownerPlayer;
        if (input.casterIndex == holder.playerIndex || !input.isFromDeck) return [];
        // The card's own effect may read the same value.
        if (input.randomValues is not [var chance, ..] || chance > possibility) return [];
        if (model.getPlayer(input.casterIndex)?.cardControl.allCards.GetValueOrDefault(input.controlIndex) is not { } card) return [];
        return
        [
            new PerformanceDA(holder.characterCard.cardId, holder.playerIndex, CharacterEvent.UsingSkill, effectName: null),
            new PerformanceDA("BuyYourCardEffect", holder.playerIndex, 0, 10, 0, withTrigger: true),
            new GainOneCardDA(
                holder.playerIndex, card.cardBaseExcel!.id, passiveCardLevel.cardLevel, ECardGetType.Pipkin_Mafia_PassiveSkill,
                input.casterIndex, canGetMoreCards: true, closeAnimation: false),
        ];
    }
}
