namespace ZarnGame.Server;

/// <summary>One kind of union activity: how its runs are set up, how computer members take part, and what a person has won.</summary>
public abstract class UnionActivity(EUnionActivityType type) : ServerService
{
    /// <summary>The replay key of a fight that was never really played.</summary>
    public const int NoReplay = -1;

    public EUnionActivityType Type => type;

    /// <summary>The latest run, for reading only. It stays current after its end, until the next begins; <c>null</c> before the first.</summary>
    public ActivityRun? Current => Get<UnionActivities>().CurrentOf(type);

    /// <summary>The most fights that a computer member has in a run.</summary>
    internal abstract int MostComputerFights { get; }

    protected UnionEfforts Efforts => Get<UnionEfforts>();

    /// <summary>A run of this kind by its key or by <see cref="UnionActivityDBEntity.CurrentRun"/>, for reading only.</summary>
    public ActivityRun? Peek(int runKey) => runKey == UnionActivityDBEntity.CurrentRun
        ? Current
        : Get<ActivityRunTable>().Peek(runKey) is { } run && run.Record.activityType == type ? run : null;

    /// <summary>The union that the player has fought for in this run, or else their present one; -1 if they have neither.</summary>
    public static int UnionKeyOf(Account account, ActivityRun run) => run.People.GetValueOrDefault(account.Key, account.Data.UnionKey);

    /// <summary>Fills a new run's stages from the tables.</summary>
    internal abstract void SetUp(ActivityRun run, ActivityRun? previous);

    internal abstract void AddComputerFight(ActivityRun run, UnionRecord union, string memberKey, DateTime time, SeededRandom random);

    /// <summary>Runs after the computer members have caught up, while the run is open.</summary>
    internal virtual void AnswerPeople(ActivityRun run) { }

    /// <summary>Marks all that the person hasn't claimed as given.</summary>
    /// <returns>Its rows of <see cref="RewardContentExcelEntity"/>.</returns>
    internal abstract List<string> TakeUnclaimed(ActivityRun run, Account person);

    /// <summary>A battle that began in time still counts while the results are worked out, but not after them.</summary>
    protected bool CountsNow(ActivityRun run) => Now <= run.Record.EndOfCloseTime;

    /// <summary>Notes whom the person has fought for. With their first fight the union learns that they stay until the battles end.</summary>
    protected void AddPerson(ActivityRun run, Account person, UnionRecord union)
    {
        if (run.People.GetValueOrDefault(person.Key) == union.Key) return;
        Get<ActivityRunTable>()[run.Key].People[person.Key] = union.Key;
        Get<Unions>().Announce(union);
    }

    /// <summary>The keys of the battle's replay and of the player's row in it.</summary>
    protected (int Replay, int Player) ReplayKeysOf(Conclusion conclusion) => conclusion.Outcome.ReplayKey is { } key
        ? (key, Get<ReplayTable>().Peek(key)!.players[conclusion.SeatIndex].key)
        : (NoReplay, NoReplay);
}
