/*
 * Picks replays of one stage by whose battles they are, sorts them, and adds the players' scores.
 * The efforts hold a battle once per side, so the code filters and sorts sides and then reduces
 * them to replay keys.
 */
namespace ZarnGame.Server;

/// <summary>The battles that were really played on one stage.</summary>
public sealed class GetTerritoryReplayHandler : TerritoryQuery<GetTerritoryReplayRequest, GetTerritoryReplayResponse>
{
    private const int MostReplays = 20;

    protected override ActivityRun? RunOf(GetTerritoryReplayRequest request) => War.RunOfStage(request.stageKey);

    protected override void Answer(GetTerritoryReplayRequest request, GetTerritoryReplayResponse response, ActivityRun run, UnionRecord union, Account sender)
    {
        // Holds both sides of a battle under its replay key. It stays unfiltered, so that the
        // scores below include opponents whom the filter drops.
        var played = Get<UnionEfforts>().Of(run).SelectMany(static effort => effort.Battles)
            .Where(battle => battle.StageKey == request.stageKey && battle.brRecKey != UnionActivity.NoReplay).ToLookup(static battle => battle.brRecKey);
        var wanted = played.SelectMany(static sides => sides).Where(side => request.playerType switch
        {
            TerritoryReplayPlayerType.PlayerSelf => side.PlayerKey == sender.Key,
            TerritoryReplayPlayerType.PlayerUnion => side.UnionKey == union.Key,
            _ => true,
        });
        // Other sort types give every side 0, which leaves the newest first.
        var sorted = wanted.OrderByDescending(side => request.sortType switch
        {
            TerritoryReplaySortType.Score => side.score,
            TerritoryReplaySortType.MostView => Get<ReplayTable>().Peek(side.brRecKey)?.recordBase.views ?? 0,
            _ => 0,
        }).ThenByDescending(static side => side.recordTime);

        // Distinct keeps a key's first place: sorted by score, a battle with sides at 300 and 120
        // ranks by the 300. Replays without an entry are dropped after the limit, so fewer than 20
        // may remain.
        response.replayData = [.. sorted.Select(static side => side.brRecKey).Distinct().Take(MostReplays)
            .Select(key => Get<ReplayStore>().EntryFor(sender.Key, key)).OfType<SimpleBattleReplay>()];
        // A player with no recorded side gets -1, which tells them apart from one who scored 0.
        response.replayPlayerScore = new(response.replayData.ToDictionary(static entry => entry.recordBase.key, entry => entry.players.Values
            .Select(player => played[entry.recordBase.key].FirstOrDefault(side => side.brPKey == player.key)?.score ?? -1).ToArray()));
    }
}
