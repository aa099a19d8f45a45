/*
 * Asks the union for copies of a card. Success stores the new request, the time of asking and the
 * count for the rarity, and the panel then redraws the donation title.
 */
namespace ZarnGame.Client;

public sealed class UnionCard_AskCardRequestAndResponseHandler(int cardId) : UnionRequestHandler<UnionCard_AskCardResponse>(null)
{
    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Missions;

    public override void Send()
    {
        Send(new UnionCard_AskCardRequest(cardId), new UnionCard_AskCardGOP(cardId));
        // Closes the selection right after sending, without waiting for the answer.
        if (OverlapUIManager.HasInstance) Screens.ClosePopupDirectly<SelectCardRequestPopup>();
    }

    protected override void OnSuccess(UnionCard_AskCardResponse response)
    {
        Player.unionAskingCard = response.record;
        Player.playerDBEntity!.LastAskCardTime = TimeControl.GetNowTime();
        // An answer without a rarity record leaves the stored counts as they are.
        if (response.askRarityRecord is { } counted) (Player.cardRarityRequestedList ??= [])[counted.rarity] = counted;
    }

    protected override void Show(UnionPanel panel) => panel.UpdateDonateCardTitle();
}
