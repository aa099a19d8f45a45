/*
 * Signs the player up for the held season or withdraws them, depending on isSign. Send checks
 * locally first, and Handle stores the answer's records before it judges the result.
 */
namespace ZarnGame.Client;

/// <param name="callback">Runs before the answer's records are stored, and after a success once more afterwards.</param>
public sealed class KnockoutSignUpRequestAndResponseHandler(bool isSign, Action<KnockoutSignUpResponse>? callback = null)
    : TemplateRequestAndResponseHandler<KnockoutSignUpResponse>(callback)
{
    public override void Send()
    {
        // The season key is read only after the check has passed, so a refused attempt sends
        // nothing.
        if (Accept(new KnockoutSignUpGOP(isSign, TimeControl.GetNowTime()).check(Player)))
            Send(new KnockoutSignUpRequest(Player.knockoutData!.seasonData!.key, isSign));
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => KnockoutUI.ShowResult(errorCode);

    protected override void Handle(KnockoutSignUpResponse response)
    {
        var held = Player.knockoutData ??= new();
        // A record missing from the answer keeps its held value; this holds for refused requests
        // too, as the result is judged last.
        held.seasonData = response.seasonDB ?? held.seasonData;
        held.playerSignUpData = response.sign ?? held.playerSignUpData;
        if (Accept(response.result)) callback?.Invoke(response);
    }
}
