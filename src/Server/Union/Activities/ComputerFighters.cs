using System.Collections;

namespace ZarnGame.Server;

/// <summary>
/// The computer members' part in the activities. When each of them fights, and how well, follows from the run's seed, so nothing has to run in
/// between: the fights that have fallen due are stored when somebody looks at a board.
/// </summary>
internal sealed class ComputerFighters : ServerService
{
    private static readonly TimeSpan Interval = TimeSpan.FromMinutes(5);

    /// <summary>Does the same as <see cref="CatchUp"/>, and reads the run's fights after a restart; <c>null</c> if all are in memory.</summary>
    public Preparation? Missing(ActivityRun? run) => run == null ? null
        : DueUntil(run) != null ? Preparation.OnLoop($"computer fights of run {run.Key}", FightInPieces(run.Key))
        : Get<UnionEfforts>().MissingInMemory(Get<UnionEfforts>().KeysOf(run));

    public void CatchUp(ActivityRun run) => Preparation.RunAtOnce(FightInPieces(run.Key));

    public bool IsComputer(string playerKey) => Accounts.Peek(playerKey)?.IsComputer == true;

    /// <summary>The end of the part of the run that a piece of work plays. Each part has about as many fights as the others.</summary>
    private static DateTime EndOfPart(ActivityRun run)
    {
        const int Parts = 12;
        var (start, length) = (run.Record.startTime, run.Record.EndOfOpeningTime - run.Record.startTime);
        return Enumerable.Range(1, Parts).Select(part => start + length * Math.Pow((double)part / Parts, 2)).First(time => time > run.PlayedUntil);
    }

    private static IEnumerable<(string MemberKey, DateTime Time, int Seed)> FightsOf(UnionMemberDBEntity member, ActivityRun run, UnionActivity kind)
    {
        var random = new SeededRandom(member.MemberKey.Aggregate(run.Seed, static (seed, digit) => unchecked((seed ^ digit) * 16777619)));
        var (start, length) = (run.Record.startTime, run.Record.EndOfOpeningTime - run.Record.startTime);
        for (var left = random.Next(kind.MostComputerFights + 1); left > 0; left--)
        {
            // Squared, so that the boards fill early.
            var (time, seed) = (start + length * Math.Pow(random.NextDouble(), 2), random.Next());

            // The server's own unions are founded when they are first needed, but their members have always been there.
            if (time >= member.JoinUnionTime) yield return (member.MemberKey, time, seed);
        }
    }

    /// <returns><c>null</c> if the members have just fought, or the run is over.</returns>
    private DateTime? DueUntil(ActivityRun run)
    {
        var (from, end) = (run.PlayedUntil, run.Record.EndOfOpeningTime);
        var until = Now < end ? Now : end;
        return until <= from || (until < end && until - from < Interval) ? null : until;
    }

    private IEnumerable FightInPieces(int runKey)
    {
        while (Get<ActivityRunTable>().Peek(runKey) is { } run && DueUntil(run) is { } until)
        {
            var part = EndOfPart(run);
            var isLast = until - part < Interval;
            Fight(run, isLast ? until : part);
            if (isLast && until < run.Record.EndOfOpeningTime) KindOf(run).AnswerPeople(run);
            yield return null;
        }
    }

    private void Fight(ActivityRun run, DateTime until)
    {
        var (from, kind) = (run.PlayedUntil, KindOf(run));
        Get<ActivityRunTable>()[run.Key].PlayedUntil = until;
        foreach (var union in Get<Unions>().All())
        {
            var due = union.Members.SelectMany(member => FightsOf(member, run, kind)).Where(fight => fight.Time > from && fight.Time <= until);
            foreach (var fight in due.Where(fight => IsComputer(fight.MemberKey)).OrderBy(static fight => fight.Time))
                kind.AddComputerFight(run, union, fight.MemberKey, fight.Time, new SeededRandom(fight.Seed));
        }
    }

    private UnionActivity KindOf(ActivityRun run) => Server.All<UnionActivity>().First(kind => kind.Type == run.Record.activityType);
}
