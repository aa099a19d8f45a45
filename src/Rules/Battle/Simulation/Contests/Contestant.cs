namespace ZarnGame;

/// <summary>
/// A kind of player that can be let loose on another: "Random" plays whatever is legal, "Dice" only walks, and every
/// decision maker goes by its class name.
/// </summary>
public sealed record Contestant(string Name)
{
    const string Random = "Random";
    const string Dice = "Dice";

    /// <exception cref="ArgumentException">Nobody has that name.</exception>
    public static Contestant Find(string name) => Names().Contains(name)
        ? new(name)
        : throw new ArgumentException($"There is no player {name}. There are: {string.Join(", ", Names())}");

    public static IEnumerable<string> Names() => [Random, Dice, .. DecisionMakers().Select(static type => type.Name).Order()];

    static IEnumerable<Type> DecisionMakers() => typeof(Contestant).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(AbstractAIDecisionMakerBaseClass)) && type.GetConstructor([]) != null);

    /// <param name="seed">For a player who plays at random.</param>
    public BattleInputExecutorBase MakeSeat(int seed) => Name switch
    {
        Random => new RandomSeat(new SeededRandom(seed)) { Concedes = false },
        Dice => new LocalAIBattleInput(),
        _ => new LocalAIBattleInput { aiDecisionMaker = MakeDecisionMaker() },
    };

    AbstractAIDecisionMakerBaseClass MakeDecisionMaker()
    {
        var maker = (AbstractAIDecisionMakerBaseClass)Activator.CreateInstance(DecisionMakers().First(type => type.Name == Name))!;
        maker.Init(AIPlayerData.OfBot());
        return maker;
    }
}
