namespace ZarnGame;

/// <summary>
/// The computer members' part in the activities. When each of them fights, and how well, follows from the run's seed, so nothing has to run in
/// between: the fights that have fallen due are stored when somebody looks at a board.
/// </summary>
internal sealed class ComputerFighters : ServerService
{
    private static readonly TimeSpan Interval = TimeSpan.FromMinutes(5);

    public void CatchUp(ActivityRun run)
    {
        var (from, end) = (run.PlayedUntil, run.Record.EndOfOpeningTime);
        var until = Now < end ? Now : end;
        if (until <= from || (until < end && until - from < Interval))
            return;

        Get<ActivityRunTable>()[run.Key].PlayedUntil = until;
        var kind = Server.All<UnionActivity>().First(kind => kind.Type == run.Record.activityType);
        foreach (var union in Get<Unions>().All())
        {
            var due = union.Members.SelectMany(member => FightsOf(member, run, kind)).Where(fight => fight.Time > from && fight.Time <= until);
            foreach (var fight in due.Where(fight => IsComputer(fight.MemberKey)).OrderBy(static fight => fight.Time))
                kind.AddComputerFight(run, union, fight.MemberKey, fight.Time, new SeededRandom(fight.Seed));
        }

        if (until < end)
            kind.AnswerPeople(run);
    }

    public bool IsComputer(string playerKey) => Accounts.Peek(playerKey)?.IsComputer == true;

    private static IEnumerable<(string MemberKey, DateTime Time, int Seed)> FightsOf(UnionMemberDBEntity member, ActivityRun run, UnionActivity kind)
    {
        var random = new SeededRandom(member.MemberKey.Aggregate(run.Seed, static (seed, digit) => unchecked((seed ^ digit) * 16777619)));
        var (start, length) = (run.Record.startTime, run.Record.EndOfOpeningTime - run.Record.startTime);
        for (int left = random.Next(kind.MostComputerFights + 1); left > 0; left--)
        {
            // Squared, so that the boards fill early.
            var (time, seed) = (start + length * Math.Pow(random.NextDouble(), 2), random.Next());

            // The server's own unions are founded when they are first needed, but their members have always been there.
            if (time >= member.JoinUnionTime)
                yield return (member.MemberKey, time, seed);
        }
    }
}
