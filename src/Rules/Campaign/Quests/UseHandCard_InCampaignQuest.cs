namespace ZarnGame;

/// <summary>Play cards from the hand. The second parameter is a card id, or -1 for any.</summary>
public class UseHandCard_InCampaignQuest : InCampaignQuestBase
{
    protected virtual bool IsFromHand => true;

    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is not PlayCardDA play || play.input.casterIndex != targetPlayerIndex || play.input.isFromDeck != IsFromHand) return;
        int cardId = QuestParameters.NumberOf(mission.secondParam, otherwise: -1);
        if (cardId == -1 || cardId == play.playCard.cardBaseExcel?.id) mProgress++;
    }
}
