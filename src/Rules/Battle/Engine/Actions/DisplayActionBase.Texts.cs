namespace ZarnGame;

// What an action tells the log, the players' history and the replay.
public partial class DisplayActionBase
{
    public override string ToString() => GetType().Name;

    public virtual string GetDALog() => GetType().Name + " ";

    /// <summary>By default what its sub-actions tell.</summary>
    public virtual List<BattleHistory> GetDAHistorys() => mSubActions is null ? [] : SubActionHistorys();

    public virtual BattleRecordDaDBEntity GetRecordForDB() => new()
    {
        className = GetType().FullName!, turn = turn, otherParam1 = "Null", otherParam2 = "Null",
    };

    protected string SubActionLogs() => string.Concat(subActions.Select(static action => $"[{action.GetDALog()}]"));

    protected List<BattleHistory> SubActionHistorys() => [.. subActions.SelectMany(static action => action.GetDAHistorys())];
}
