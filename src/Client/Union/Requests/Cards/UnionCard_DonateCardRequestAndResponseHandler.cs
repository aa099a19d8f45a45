namespace ZarnGame.Client;

public sealed class UnionCard_DonateCardRequestAndResponseHandler(int askingRecordId, Action<UnionCard_DonateCardResponse>? callback = null)
    : UnionRequestHandler<UnionCard_DonateCardResponse>(callback)
{
    private readonly UnionCard_DonateCardGOP nowGOP = new(askingRecordId);

    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Missions | PlayerChange.Cards | PlayerChange.Profile;

    public override void Send() => SendChecked(new UnionCard_DonateCardRequest(askingRecordId), nowGOP);

    protected override void OnSuccess(UnionCard_DonateCardResponse response) => nowGOP.ApplyChecked(Player, withPoints:
        UnionPanel.unionData.askingCards.GetValueOrDefault(askingRecordId)?.ReceiveNumber < response.askingCardEntity?.ReceiveNumber);

    protected override void Show(UnionPanel panel) => panel.UpdateDonateCards();
}
