/*
 * Puts a hero's skin in use by handing the base class a request and a game operation built from
 * the same hero and skin, so that both describe the same change.
 */
namespace ZarnGame.Client;

public sealed class ChangePlayerCharSkinRequestAndResponseHandler(int charID, string charSkinID, Action<ChangePlayerCharSkinResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChangePlayerCharSkinResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ChangePlayerCharSkinRequest(charID, charSkinID), new ChangePlayerCharSkinGOP(charID, charSkinID));
}
