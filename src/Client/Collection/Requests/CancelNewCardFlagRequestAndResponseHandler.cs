namespace ZarnGame.Client;

/// <summary>Clears the "new" mark of cards. Screens use <see cref="UpdateCardsHintRequestAndResponseHandler"/>, which also clears level-up hints.</summary>
public sealed class CancelNewCardFlagRequestAndResponseHandler(List<int> cardIDList, Action<CancelNewCardFlagResponse>? callback = null)
    : TemplateRequestAndResponseHandler<CancelNewCardFlagResponse>(callback)
{
    public override void Send() => Send(new CancelNewCardFlagRequest(cardIDList), new CancelNewCardFlagGOP(cardIDList));
}
