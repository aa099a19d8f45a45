/*
 * Builds a dictionary from replay key to list entry, each as the sender sees it.
 */
namespace ZarnGame.Server;

/// <summary>Unknown keys are left out of the answer.</summary>
public sealed class GetSimpleReplayListHandler : RequestHandler<GetSimpleReplayListRequest, GetSimpleReplayListResponse>
{
    private const int MostKeys = 100;

    protected override GameOPResultCode Handle(GetSimpleReplayListRequest request, GetSimpleReplayListResponse response, Account sender)
    {
        // Repeats have to go first, because ToDictionary throws on a duplicate key and they would
        // use up the 100 places.
        response.simpleReplayDic = (request.battleRecordKey ?? []).Distinct().Take(MostKeys)
            .Select(key => Get<ReplayStore>().EntryFor(sender.Key, key)).OfType<SimpleBattleReplay>().ToDictionary(static entry => entry.recordBase.key);
        return GameOPResultCode.Success;
    }
}
