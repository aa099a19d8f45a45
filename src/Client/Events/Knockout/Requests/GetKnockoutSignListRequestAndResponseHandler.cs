/*
 * Fetches the sign-up list of a season for its callback, and stores nothing in the player's data.
 */
namespace ZarnGame.Client;

public sealed class GetKnockoutSignListRequestAndResponseHandler(int seasonKey, bool displayError = true, Action<GetKnockoutSignListResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetKnockoutSignListResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new GetKnockoutSignListRequest(seasonKey));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (displayError) KnockoutUI.ShowResult(errorCode);
    }

    protected override void OnSuccess(GetKnockoutSignListResponse response)
    {
        // Tables that are null become empty ones, so code that reads the response after this step
        // can go through them without null checks.
        response.signTable ??= [];
        response.participateTable ??= [];
        response.otherPlayerData ??= [];
    }
}
