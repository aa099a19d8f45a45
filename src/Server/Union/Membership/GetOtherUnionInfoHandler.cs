/*
 * Returns the public view of the unions that a request names.
 */
namespace ZarnGame.Server;

/// <summary>Unknown keys are left out.</summary>
public sealed class GetOtherUnionInfoHandler : RequestHandler<GetOtherUnionInfoRequest, GetOtherUnionInfoResponse>
{
    private const int MostKeys = 50;

    protected override GameOPResultCode Handle(GetOtherUnionInfoRequest request, GetOtherUnionInfoResponse response, Account sender)
    {
        // Duplicates go first, as ToDictionary throws on a repeated key. The limit counts unknown
        // keys too: 60 distinct keys with 5 unknown among the first 50 give 45 entries.
        response.OtherUnionData = (request.unionKey ?? []).Distinct().Take(MostKeys).Select(Get<Unions>().Peek).OfType<UnionRecord>()
            .ToDictionary(static union => union.Key, Get<Unions>().PublicViewOf);
        return GameOPResultCode.Success;
    }
}
