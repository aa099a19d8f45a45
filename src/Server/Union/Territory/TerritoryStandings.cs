namespace ZarnGame.Server;

/// <summary>The rankings of a war, built from the unions' battles for one request.</summary>
public sealed class TerritoryStandings
{
    private readonly Dictionary<int, UnionEffort> efforts;
    private readonly Func<UnionEffort, UnionDBEntity> unionOf;

    internal TerritoryStandings(UnionActivity_TerritoryEventData stored, List<UnionEffort> efforts, Func<UnionEffort, UnionDBEntity> unionOf)
    {
        this.efforts = efforts.ToDictionary(static effort => effort.UnionKey);
        this.unionOf = unionOf;
        War = new(stored.activityKey, stored.territoryDBEntity!, stored.stageDBEntities);
        foreach (var effort in efforts)
        {
            foreach (var stageKey in effort.Battles.Select(static battle => battle.StageKey).Distinct())
                War.UpdateUnionRecord(effort.UnionKey, new(effort.UnionKey, stageKey, effort.ScoreOn(stageKey)));
        }
    }

    public UnionActivity_TerritoryEventData War { get; }

    /// <summary><c>null</c> if the union hasn't fought on the stage.</summary>
    public TerritoryActivity_RankData? Of(int stageKey, int unionKey) =>
        War.GetUnionStageLeaderboardItem(stageKey, unionKey) is { } item ? new(unionOf(efforts[unionKey]), item.score, item.rank) : null;

    /// <summary>All unions that have fought on the stage, the best first.</summary>
    public List<TerritoryActivity_RankData> On(int stageKey) => [.. efforts.Keys.Select(unionKey => Of(stageKey, unionKey)).OfType<TerritoryActivity_RankData>()
        .OrderByDescending(static union => union.score).ThenByDescending(static union => union.unionData!.UnionKey)];
}
