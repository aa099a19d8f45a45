namespace ZarnGame;

/// <summary>
/// A whole battle of random legal play, from its setting to its end. All of it follows from the seed. It fails at the
/// first rule step that throws, and at the first pause at which the two models differ.
/// </summary>
public sealed class RandomBattle : HeadlessBattleController
{
    /// <summary>What the rules keep on the data model alone.</summary>
    private static readonly string[] DataModelOnly =
    [
        "modelType", "m_modelType", nameof(PlayerBase.isMoving), "mTurnTimeData", nameof(BattleModel.allPastDA),
        nameof(BattleModel.pastDAQueue), nameof(BattleModel.storeRandomValue), nameof(BattleModel.storedRandomValues),
        nameof(BattleModel.modelState), "m_walks", "m_searches", "counter", nameof(NPCBase.hasRemoved),
        "used_Handcard_count", "used_SlotDeckCard_count", "used_missile_count",
    ];

    public readonly int Seed;
    private readonly Action<RandomBattle> m_onPause;

    private RandomBattle(int seed, Action<RandomBattle> onPause)
    {
        Seed = seed;
        m_onPause = onPause;
        OnBrokenStep = (action, exception) => throw exception as BattleFault ?? new BattleFault(this, $"{action} threw", exception);
    }

    /// <param name="onPause">Called whenever a player is asked; by default it compares the models.</param>
    public static RandomBattle Play(int seed, Func<BattleSetting> makeSetting, Action<RandomBattle>? onPause = null)
    {
        var battle = new RandomBattle(seed, onPause ?? (static battle => battle.CheckModels()));
        RandomGenerator.RunWith(new SeededRandom(seed), () =>
        {
            var setting = makeSetting();
            battle.SetData(setting);
            var play = new SeededRandom(seed);
            for (var i = 0; i < setting.playerInfoList.Count; i++) battle.playerInputs.Add(i, new RandomSeat(play));
            battle.Init();
            battle.StartGame();
        });
        if (battle.runtimeModel.modelState != EBattleModelState.Finish) throw new BattleFault(battle, "stands still", null);
        battle.m_onPause(battle);
        battle.Tally.CountPassives(battle.dataModel);
        return battle;
    }

    /// <summary>What has acted in it.</summary>
    public readonly BattleTally Tally = new();

    public GameOverDA? End { get; private set; }

    protected override void OnAsked() => m_onPause(this);

    public override void ExecuteDActionByHandler(DisplayActionBase da)
    {
        Tally.Count(da, runtimeModel);
        End = da as GameOverDA ?? End;
        base.ExecuteDActionByHandler(da);
    }

    /// <exception cref="BattleFault">They differ.</exception>
    public void CheckModels()
    {
        if (GraphDifference.Find(dataModel, runtimeModel, DataModelOnly) is { } difference)
            throw new BattleFault(this, $"the models differ at {difference}", null);
    }
}
