using System.Globalization;

namespace ZarnGame.Surveys;

/// <summary>Many battles, each of its own seed. They run side by side; the sums don't depend on that.</summary>
public sealed class SimulationBatch(RandomSetup setup)
{
    private readonly Lock m_lock = new();

    public int Battles { get; private set; }

    public long Rounds { get; private set; }

    /// <summary>Battles by how they ended.</summary>
    public SortedDictionary<string, int> Endings { get; } = new(StringComparer.Ordinal);

    public int WinsOfFirstSeat { get; private set; }

    public BattleTally Tally { get; } = new();

    /// <summary>The fault with the lowest seed; the batch stops at a fault.</summary>
    public BattleFault? Fault { get; private set; }

    /// <param name="onBattle">Called after each battle, one at a time.</param>
    public void Run(int firstSeed, int count, Action? onBattle = null)
    {
        var isAlone = count == 1;
        Parallel.For(firstSeed, firstSeed + count, (seed, loop) =>
        {
            try
            {
                var battle = RandomBattle.Play(seed, setup.Make, isAlone ? null : CheckOncePerRound());
                lock (m_lock)
                {
                    Add(battle);
                    onBattle?.Invoke();
                }
            }
            catch (BattleFault fault)
            {
                lock (m_lock)
                    if (Fault == null || fault.Seed < Fault.Seed) Fault = fault;
                loop.Break();
            }
        });
    }

    /// <summary>Models that diverge stay different, so checking once a round is enough; replaying the battle alone finds the exact step.</summary>
    private static Action<RandomBattle> CheckOncePerRound()
    {
        var round = -1;
        return battle =>
        {
            if (battle.dataModel.turnCount == round && battle.End == null) return;
            round = battle.dataModel.turnCount;
            battle.CheckModels();
        };
    }

    private void Add(RandomBattle battle)
    {
        Battles++;
        Rounds += battle.dataModel.turnCount;
        string ending = battle.End switch
        {
            { isTimeUp: true, winnerRace: -1 } => "last round, no winner",
            { isTimeUp: true } => "last round",
            { winnerRace: -1 } => "nobody left",
            _ => "one team left",
        };
        Endings[ending] = Endings.GetValueOrDefault(ending) + 1;
        if (battle.End!.winnerRace == battle.dataModel.players[0].info.belongRace) WinsOfFirstSeat++;
        Tally.Add(battle.Tally);
    }

    public string Summary() => Battles == 0 ? "No battle came to its end." : string.Create(CultureInfo.InvariantCulture, $"""
        {Battles} battles, {(double)Rounds / Battles:0.0} rounds each
        Ended by:      {string.Join(", ", Endings.Select(static ending => $"{ending.Key} {ending.Value}"))}
        First seat won {100.0 * WinsOfFirstSeat / Battles:0.0} %
        {Tally}
        """);
}
