/*
 * Marks the given skins of one hero as seen, with a request and a game operation made from the
 * same hero and list, so that both cover the same skins.
 */
namespace ZarnGame.Client;

public sealed class UpdateNewCharSkinHintRequestAndResponseHandler(int charID, List<string> modelIDs, Action<UpdateNewCharSkinHintResponse>? callback = null)
    : TemplateRequestAndResponseHandler<UpdateNewCharSkinHintResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new UpdateNewCharSkinHintRequest(charID, modelIDs), new UpdateNewCharSkinHintGOP(charID, modelIDs));
}
