/*
 * Fetches a season's data and stores it for the whole client. Data for the season already held is
 * merged into the held object, while another season, or the first one, replaces it.
 */
namespace ZarnGame.Client;

public sealed class GetKnockoutDataRequestAndResponseHandler(int seasonKey, bool displayError = true, Action<GetKnockoutDataResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetKnockoutDataResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new GetKnockoutDataRequest(seasonKey));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (displayError) KnockoutUI.ShowResult(errorCode);
    }

    protected override void OnSuccess(GetKnockoutDataResponse response)
    {
        // An answer without a season counts as a failure, whatever its code says, and leaves the
        // held data alone.
        if (response.clientData is not { seasonData: { } season } fresh) ErrorHandle(response.resultCode);
        else if (KnockoutUI.Held is { } held && held.seasonData!.key == season.key)
        {
            held.AbosrbNewData(fresh);
            // The merge may have changed participants, so the lookup by player key is rebuilt.
            held.RefreshPlayerKeyToParticipateData(force: true);
        }
        else Player.knockoutData = fresh;
    }
}
