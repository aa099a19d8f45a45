/*
 * Fights battles between two contestants in parallel and adds up wins, rounds and thinking time.
 * Run plays one ContestBattle for each seed, gathers step times in records of that battle alone,
 * and merges them into First and Second under one lock. Summary reads the sums without the lock,
 * so call it once Run has returned. Steps and wins are matched by reference, so the contestants
 * must be two separate objects even if they play alike.
 */
using System.Globalization;

namespace ZarnGame.Surveys;

/// <summary>
/// Lets two contestants fight many battles. Each battle is fought twice with sides changed, so that neither hero, deck
/// nor the first turn favours one.
/// </summary>
public sealed class Contest(RandomSetup setup, Contestant first, Contestant second)
{
    private readonly Lock m_lock = new();

    public Record First { get; } = new(first);

    public Record Second { get; } = new(second);

    public int Battles { get; private set; }

    public long Rounds { get; private set; }
    /// <summary>Battles that ended before the round limit.</summary>
    public int Eliminations { get; private set; }

    public void Run(int firstSeed, int count) => Parallel.For(firstSeed, firstSeed + count, seed =>
    {
        Record a = new(first), b = new(second);
        // Seeds 10 and 11 both set up board 5 with the sides changed, but play on with their own
        // seeds. From 0 up, an even first seed and an even count keep such pairs whole.
        var battle = seed % 2 == 0
            ? new ContestBattle(seed / 2, setup.MakeWithoutBlessings, first, second)
            : new ContestBattle(seed / 2, setup.MakeWithoutBlessings, second, first);
        var winner = battle.Play(seed, (thinker, time) => (ReferenceEquals(thinker, first) ? a : b).AddStep(time));
        lock (m_lock)
        {
            Battles++;
            if (battle.EndedByElimination) Eliminations++;
            Rounds += battle.dataModel.turnCount;
            // On a tie the winner is null and matches neither, so Summary can find the ties by
            // subtracting both wins.
            First.Add(a, won: ReferenceEquals(winner, first), Decisions(battle, first));
            Second.Add(b, won: ReferenceEquals(winner, second), Decisions(battle, second));
        }
    });

    /// <summary>
    /// The pattern takes in all three kinds before &amp;&amp; applies, so the owner is checked for
    /// each.
    /// </summary>
    private static int Decisions(ContestBattle battle, Contestant contestant) => battle.pastPIAQueue.Count(pia =>
        pia is RollDicePIAction or UseCardPIAction or UseActiveSkillPIAction && ReferenceEquals(battle.PlayerAt(pia.playerIndex), contestant));

    public string Summary() => string.Create(CultureInfo.InvariantCulture, $"""
        {Battles} battles, {(double)Rounds / Math.Max(1, Battles):0.0} rounds each
        {Eliminations} ended by elimination, {Battles - Eliminations} at the round limit; {Battles - First.Wins - Second.Wins} had no winner
        {First.Summary(Battles)}
        {Second.Summary(Battles)}
        """);

    /// <summary>The results of one contestant.</summary>
    public sealed class Record(Contestant contestant)
    {
        private TimeSpan m_time;
        private TimeSpan m_longestStep;
        private int m_decisions;

        public int Wins { get; private set; }

        internal void AddStep(TimeSpan time)
        {
            m_time += time;
            if (time > m_longestStep) m_longestStep = time;
        }

        internal void Add(Record other, bool won, int decisions)
        {
            m_time += other.m_time;
            if (other.m_longestStep > m_longestStep) m_longestStep = other.m_longestStep;
            m_decisions += decisions;
            if (won) Wins++;
        }

        /// <summary>
        /// The time of all steps is divided by decisions alone: 3000 ms over 200 decisions give
        /// 15.0. The divisor is at least 1, for a contest without battles.
        /// </summary>
        internal string Summary(int battles) => string.Create(CultureInfo.InvariantCulture,
            $"{contestant.Name} won {100.0 * Wins / Math.Max(1, battles):0.0} %; " +
            $"{m_time.TotalMilliseconds / Math.Max(1, m_decisions):0.0} ms for a decision, " +
            $"{m_longestStep.TotalMilliseconds:0} ms at most at a stretch");
    }
}
