namespace ZarnGame;

/// <summary>Play cards from the hand. The second parameter is a card id, or -1 for any.</summary>
public class UseHandCard_InCampaignQuest : InCampaignQuestBase
{
    protected virtual bool IsFromHand => true;

    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is PlayCardDA play && play.input.casterIndex == targetPlayerIndex && CountsCard(play.playCard, play.input.isFromDeck)) mProgress++;
    }

    private bool CountsCard(AbstractZarnCardBase card, bool isFromHand) => isFromHand == IsFromHand
        && QuestParameters.NumberOf(mission.secondParam, otherwise: -1) is var cardId && (cardId == -1 || cardId == card.cardBaseExcel?.id);
}
