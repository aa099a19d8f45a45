/*
 * Lists who has signed up for the current run and who holds a place in it, after Missing has named
 * what must be prepared for the view.
 */
namespace ZarnGame.Server;

public sealed class GetKnockoutSignListHandler : RequestHandler<GetKnockoutSignListRequest, GetKnockoutSignListResponse>
{
    protected override Preparation? Missing(GetKnockoutSignListRequest request, Account sender) => Get<KnockoutSeasons>().MissingToShow();

    protected override GameOPResultCode Handle(GetKnockoutSignListRequest request, GetKnockoutSignListResponse response, Account sender)
    {
        if (Get<KnockoutSeasons>().Current() is not { } season) return GameOPResultCode.KnockOut_NotExist;

        var view = Get<KnockoutSeasons>().ViewOf(season, sender);
        response.seasonKey = season.Key;
        response.signTable = season.Signs;
        response.linkFairBattleID = view.seasonData!.connectFairFightEventID;
        response.participateTable = new(view.RefreshPlayerKeyToParticipateData());
        // Participants are already in the table above, so small data is added only for the others:
        // with signs of A, B and C and A taking part, it covers B and C.
        response.otherPlayerData = Accounts.SmallDataOf(season.Signs.Keys.Except(response.participateTable.Keys));
        return GameOPResultCode.Success;
    }
}
