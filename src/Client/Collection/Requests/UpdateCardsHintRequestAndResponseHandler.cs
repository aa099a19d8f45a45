namespace ZarnGame.Client;

/// <summary>Marks cards as seen. Sends nothing if none of them has a hint.</summary>
public sealed class UpdateCardsHintRequestAndResponseHandler(List<int> cardIDList, Action<UpdateCardsHintResponse>? callback = null)
    : TemplateRequestAndResponseHandler<UpdateCardsHintResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send()
    {
        var seen = new UpdateCardsHintGOP(cardIDList);
        if (Accept(seen.check(Player)) && seen.cardIDListThatNeedUpdate.Count > 0) Send(new UpdateCardsHintRequest(cardIDList), seen);
    }
}
