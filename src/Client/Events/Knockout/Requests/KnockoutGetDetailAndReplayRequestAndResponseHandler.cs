/*
 * Requests the details and replay of one match, named by season, tier and game index.
 */
namespace ZarnGame.Client;

/// <summary>The response has no result code; the callback judges it.</summary>
public sealed class KnockoutGetDetailAndReplayRequestAndResponseHandler(
    int seasonKey, int tier, int gameIndex, Action<KnockoutGetDetailAndReplayResponse>? callback = null)
    : TemplateRequestAndResponseHandler<KnockoutGetDetailAndReplayResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new KnockoutGetDetailAndReplayRequest(seasonKey, tier, gameIndex));

    /// <summary>
    /// Empty on purpose: the answer changes no held data, and whoever passed the callback has to
    /// deal with it.
    /// </summary>
    protected override void Handle(KnockoutGetDetailAndReplayResponse response) { }
}
