using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The runs of the single-battle event. A run is drawn when somebody first asks during its cycle.</summary>
public sealed class SingleBattleRuns : RecordTable<int, SingleBattleMainDBEntity>, ILoginHook
{
    public SingleBattleRuns() : base("single_battle_runs") => Index("cycle", static run => CycleOf(run.singleBattleId, run.sequnceValue));

    protected override bool KeepsDates => true;

    /// <summary>For reading only; <c>null</c> for an unknown event.</summary>
    public SingleBattleMainDBEntity? Current(string? eventId)
    {
        if (SingleBattleMainExcelManager.Instance.GetDataByID(eventId ?? "") is not { } row) return null;
        if (RunOf(row.ID, row.isLooping ? EventCycle.Number(row.startDate, row.loopingTime, Now) : 0) is { } known) return known;
        return Draw(row);
    }

    /// <summary>Stores a run of this time with rules, buffs, board and boss of its own.</summary>
    public SingleBattleMainDBEntity Draw(SingleBattleMainExcelEntity row)
    {
        var run = new SingleBattleMainDBEntity(row) { key = NextKey() };
        return Put(run.key, run);
    }

    /// <summary>For reading only; <c>null</c> if nobody asked during that cycle.</summary>
    public SingleBattleMainDBEntity? RunOf(string? eventId, int sequence) => PeekAll($"WHERE cycle = {CycleOf(eventId, sequence)}").FirstOrDefault();

    /// <summary>Gives the account the current run, as its client is about to get it.</summary>
    public SingleBattleMainDBEntity? Refresh(Account account, string? eventId)
    {
        if (Current(eventId) is not { } run) return null;
        return (account.Data.SingleBattle_Current ??= [])[run.singleBattleId] = Serializer.DeepClone(run);
    }

    public void OnLoggedIn(Account account) => Refresh(account, GameDefinitions.Instance.SINGLE_BATTLE_V1_ID);

    private static string CycleOf(string? eventId, int sequence) => $"{eventId}/{sequence}";
}
