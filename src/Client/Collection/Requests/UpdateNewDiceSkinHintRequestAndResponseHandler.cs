namespace ZarnGame.Client;

/// <summary>Marks dice skins as seen. Sends nothing if none of them is new.</summary>
public sealed class UpdateNewDiceSkinHintRequestAndResponseHandler(List<string> modelIDs, Action<UpdateNewDiceSkinHintResponse>? callback = null)
    : TemplateRequestAndResponseHandler<UpdateNewDiceSkinHintResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new UpdateNewDiceSkinHintRequest(modelIDs), new UpdateNewDiceSkinHintGOP(modelIDs));
}
