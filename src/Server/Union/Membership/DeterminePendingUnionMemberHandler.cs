namespace ZarnGame.Server;

/// <summary>The application is found by its player; the log key in the request is ignored.</summary>
public sealed class DeterminePendingUnionMemberHandler : RequestHandler<DeterminePendingUnionMemberRequest, DeterminePendingUnionMemberResponse>
{
    protected override GameOPResultCode Handle(DeterminePendingUnionMemberRequest request, DeterminePendingUnionMemberResponse response, Account sender)
    {
        var applicantKey = request.playerKey ?? "";
        var result = Get<Unions>().Execute(sender, new DeterminePendingMemberGOP(applicantKey, request.AccectOrRefuse));
        if (result.IsGeneralSuccsess()) Get<UnionApplications>().Decide(Get<Unions>().Of(sender)!, sender, applicantKey, request.AccectOrRefuse);
        return result;
    }
}
