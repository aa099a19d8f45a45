/*
 * Gives a copy to another member's request. On success the prepared operation is applied to the
 * player, the union's stored request takes the answer's state, and the panel redraws the cards.
 */
namespace ZarnGame.Client;

public sealed class UnionCard_DonateCardRequestAndResponseHandler(int askingRecordId, Action<UnionCard_DonateCardResponse>? callback = null)
    : UnionRequestHandler<UnionCard_DonateCardResponse>(callback)
{
    private readonly UnionCard_DonateCardGOP nowGOP = new(askingRecordId);

    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Missions | PlayerChange.Cards | PlayerChange.Profile;

    public override void Send() => SendChecked(new UnionCard_DonateCardRequest(askingRecordId), nowGOP);

    protected override void OnSuccess(UnionCard_DonateCardResponse response)
    {
        var (requests, raised) = (UnionPanel.unionData.askingCards, response.askingCardEntity);
        // Compares the stored request with the answer, so it must run before the entry is
        // overwritten below. Stored 3 against 4 gives points; 4 against 4 doesn't, nor does a
        // request missing on either side, since a comparison with null is false.
        nowGOP.ApplyChecked(Player, withPoints: requests.GetValueOrDefault(askingRecordId)?.ReceiveNumber < raised?.ReceiveNumber);
        // The union's next event no longer has a request that this copy has filled, but the list goes on showing it.
        if (raised is not null && requests.ContainsKey(askingRecordId)) requests[askingRecordId] = raised;
    }

    protected override void Show(UnionPanel panel) => panel.UpdateDonateCards();
}
