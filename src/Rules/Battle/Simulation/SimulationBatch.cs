namespace ZarnGame;

/// <summary>Many battles, each of its own seed. They run side by side; the sums don't depend on that.</summary>
public sealed class SimulationBatch(RandomSetup setup)
{
    readonly Lock m_lock = new();

    public int Battles { get; private set; }

    public long Rounds { get; private set; }

    /// <summary>Battles by how they ended.</summary>
    public SortedDictionary<string, int> Endings { get; } = new(StringComparer.Ordinal);

    public int WinsOfFirstSeat { get; private set; }

    public BattleTally Tally { get; } = new();

    /// <summary>The first one of the lowest seed.</summary>
    public BattleFault? Fault { get; private set; }

    /// <param name="onBattle">Called after each battle, one at a time.</param>
    public void Run(int firstSeed, int count, Action? onBattle = null) => Parallel.For(firstSeed, firstSeed + count, (seed, state) =>
    {
        try
        {
            var battle = RandomBattle.Play(seed, setup.Make);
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
            state.Break();
        }
    });

    void Add(RandomBattle battle)
    {
        var model = battle.dataModel;
        Battles++;
        Rounds += model.turnCount;
        string ending = battle.End switch
        {
            { isTimeUp: true, winnerRace: -1 } => "last round, no winner",
            { isTimeUp: true } => "last round",
            { winnerRace: -1 } => "nobody left",
            _ => "one team left",
        };
        Endings[ending] = Endings.GetValueOrDefault(ending) + 1;
        if (battle.End!.winnerRace == model.players[0].info.belongRace) WinsOfFirstSeat++;
        Tally.Add(battle.Tally);
    }
}
