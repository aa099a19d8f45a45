namespace ZarnGame.Server;

/// <summary>Answers with the current run whichever one the request names; that is how a client learns of the next.</summary>
public sealed class GetKnockoutDataHandler : RequestHandler<GetKnockoutDataRequest, GetKnockoutDataResponse>
{
    protected override Preparation? Missing(GetKnockoutDataRequest request, Account sender) => Get<KnockoutSeasons>().MissingToShow();

    protected override GameOPResultCode Handle(GetKnockoutDataRequest request, GetKnockoutDataResponse response, Account sender)
    {
        if (Get<KnockoutSeasons>().Current() is not { } season) return GameOPResultCode.KnockOut_NotExist;

        response.seasonKey = season.Key;
        response.clientData = Get<KnockoutSeasons>().ViewOf(season, sender);
        return GameOPResultCode.Success;
    }
}
