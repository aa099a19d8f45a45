/*
 * Signs the sender up for the named run or withdraws them. The shared operation runs on a
 * temporary PlayerData around the sender's view, and the result reaches the run only through the
 * write to Signs at the end.
 */
namespace ZarnGame.Server;

public sealed class KnockoutSignUpHandler : RequestHandler<KnockoutSignUpRequest, KnockoutSignUpResponse>
{
    protected override GameOPResultCode Handle(KnockoutSignUpRequest request, KnockoutSignUpResponse response, Account sender)
    {
        var seasons = Get<KnockoutSeasons>();
        if (seasons.Current(request.seasonKey) is not { } season) return GameOPResultCode.KnockOut_NotExist;

        var view = seasons.ViewOf(season, sender);
        var (operation, data) = (new KnockoutSignUpGOP(request.isSignIn, Now), new PlayerData { knockoutData = view });
        response.seasonDB = view.seasonData;
        response.sign = view.playerSignUpData;
        // Signing up twice gets its own code only while the operation would still be allowed;
        // otherwise execute reports its own reason.
        if (request.isSignIn && view.playerSignUpData is { isSignUp: true } && operation.check(data).IsGeneralSuccsess())
            return GameOPResultCode.Knockout_AlreadySignUp;

        var result = operation.execute(data);
        if (result.IsGeneralSuccsess()) season.Signs[sender.Key] = view.playerSignUpData!;
        return result;
    }
}
