/*
 * Builds the sender's own record of a war and, unless onlyRequestSelf is set, the records and
 * ranking of their fellow members.
 */
namespace ZarnGame.Server;

/// <summary>The points of the union's present members.</summary>
public sealed class GetTerritoryMemberRecordHandler : TerritoryQuery<GetTerritoryMemberRecordRequest, GetTerritoryMemberRecordResponse>
{
    protected override ActivityRun? RunOf(GetTerritoryMemberRecordRequest request) => War.Peek(request.activityKey);

    protected override void Answer(
        GetTerritoryMemberRecordRequest request, GetTerritoryMemberRecordResponse response, ActivityRun run, UnionRecord union, Account sender)
    {
        // Brings the computer fighters up to date before their battles are read.
        Get<ComputerFighters>().CatchUp(run);
        var (records, ranking) = (new Dictionary<string, TerritoryPlayerRecord>(), new UnionActivity_TerritoryEventData());
        // Battles of players who have left are skipped, and a union without any effort yields an
        // empty list.
        foreach (var battle in Get<UnionEfforts>().Peek(run, union.Key)?.Battles.Where(battle => union.Member(battle.PlayerKey) != null) ?? [])
        {
            records.GetOrAdd(battle.PlayerKey).AddRecord(battle.StageKey, battle);
            ranking.AddPlayerRecord(battle.PlayerKey, battle);
        }

        response.playerRecord = records.GetValueOrDefault(sender.Key) ?? new();
        // With no battle counted there is no board, and the member fields stay unset.
        if (request.onlyRequestSelf || !ranking.unionMemberLeaderBoard.TryGetValue(union.Key, out var board)) return;

        // Ranks are filled in before the items are copied out. The number of records serves as the
        // page size, so the page has room for everyone.
        board.FillAllRank();
        response.memberPlayerRecord = records;
        response.memberData = [.. board.GetContentStartFrom(0, records.Count).Select(static item => new TerritoryActivity_MemberRankData(item))];
    }
}
