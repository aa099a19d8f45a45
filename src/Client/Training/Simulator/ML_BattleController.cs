/*
 * Runs one battle between two seats over and over, on the same port and with the same seat kinds.
 * ML_Init stores its arguments, empties the logs, builds new players and decision makers and
 * starts the game. Actions then pass through ExecuteDActionByHandler, which logs them and raises
 * TurnEnded. Game over raises GameEnded and schedules ML_Init with the stored arguments, which
 * closes the cycle.
 */
namespace ZarnGame.Client;

/// <summary>A battle between two AI seats without display. One second after it ends it starts again with new players.</summary>
public sealed class ML_BattleController(int id) : HeadlessBattleController
{
    private const double SecondsUntilRestart = 1;

    /// <summary>The display actions of the current game.</summary>
    public readonly List<DisplayActionBase> pastDA = [];

    private string addressIP = "";
    private IReadOnlyList<AIType> aiTypeList = [];

    public event Action<ML_BattleController>? TurnEnded;
    public event Action<GameOverDA, ML_BattleController>? GameEnded;

    public int ML_GameID => id;

    /// <summary>The learner's port, for all ML seats of this battle.</summary>
    public int port { get; private set; }

    public void ML_Init(string address, int learnerPort, IReadOnlyList<AIType> types)
    {
        if (types.Count != 2) throw new ArgumentException($"[ML_BattleController: ML_Init] type count not correct, count = {types.Count}");
        addressIP = address.Trim();
        port = learnerPort;
        aiTypeList = types;
        // The seats of the previous game must leave before SetInputs below supplies the new ones.
        LeaveSeats();
        pastDA.Clear();
        pastPIAQueue.Clear();

        var setting = AIGeneratorManager.Instance.GetAIInfoAndDeck(types);
        setting.gameMode = EGameMode.Local;
        setting.startRule = new();
        setting.initAsServer();
        var seats = new Dictionary<int, BattleInputExecutorBase>();
        // The list position is the race, the seat's key and the index into types at once, which
        // lets listeners use winnerRace as a seat number.
        foreach (var (index, info) in setting.playerInfoList.Index())
        {
            info.playerAccountId = $"ML{id}_{index}";
            info.playerAccountName = $"ML{id}_{index}";
            info.belongRace = index;
            var seat = new LocalAIBattleInput();
            AIGeneratorManager.Instance.InitAIDecisionMaker(types[index], info, addressIP, port, seat);
            seats.Add(index, seat);
        }
        SetCallbacks(OnGameOver, null, null);
        SetData(setting);
        SetInputs(seats);
        Init();
        StartGame();
    }

    /// <summary>Cancels whatever the decision makers are still doing.</summary>
    public void LeaveSeats()
    {
        foreach (var seat in playerInputs.Values) seat.Leave();
    }

    public override void ExecuteDActionByHandler(DisplayActionBase da)
    {
        pastDA.Add(da);
        base.ExecuteDActionByHandler(da);
        // Raised after the base has handled the action, so a listener finds it in pastDA and
        // already carried out.
        if (da is SomeoneTurnEndDA) TurnEnded?.Invoke(this);
    }

    public override string ToString() => $"id={id}, state={dataModel.modelState}, turn={dataModel.turnCount},{dataModel.currentPlayerIndex}";

    private void OnGameOver(BattleController controller, GameOverDA da)
    {
        GameEnded?.Invoke(da, this);
        // The delay leaves the finished game's state and logs readable for a second before ML_Init
        // clears them.
        clock.After(SecondsUntilRestart, () => ML_Init(addressIP, port, aiTypeList));
    }
}
