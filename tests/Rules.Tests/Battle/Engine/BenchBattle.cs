/*
 * Supplies a headless battle and the scripted parts that drive it. Run wraps a delegate in a
 * RuleStep, the input queue executes it, and the Change actions it enqueues are applied to the two
 * models the constructor builds, one for the rules and one for the screen. Seats stand in for the
 * players and log what they are asked, while exceptions from steps are collected in Broken, so
 * tests can assert on both afterwards.
 */
namespace ZarnGame;

/// <summary>
/// A battle on a small ring in the middle of the first player's turn. Its players do nothing but what a test scripts,
/// and no table is needed.
/// </summary>
internal sealed class BenchBattle : HeadlessBattleController
{
    /// <summary>
    /// Gets an entry per failure, so an action that breaks on both models is listed twice.
    /// </summary>
    public readonly List<(object Action, Exception Exception)> Broken = [];
    public readonly List<Seat> Seats = [];

    public BenchBattle(int players = 2, bool isServer = true)
    {
        // Must come before MakeModel, which creates a player for each entry of playerInfoList.
        battleSetting = new BattleSetting
        {
            isServer = isServer, shouldDetermineRandomValue = isServer,
            playerInfoList = [.. Enumerable.Range(0, players).Select(i => new BattlePlayerInfo { belongRace = i })],
        };
        dataModel = MakeModel(EBattleModelType.Data);
        runtimeModel = MakeModel(EBattleModelType.Runtime);
        for (var i = 0; i < players; i++)
        {
            Seats.Add(new Seat());
            // Seats are tied to the screen's players, so runtimeModel has to exist by now.
            Seats[i].SetData(runtimeModel.players[i], this);
            playerInputs.Add(i, Seats[i]);
        }
        OnBrokenStep = (action, exception) => Broken.Add((action, exception));
    }

    /// <summary>
    /// Builds one of the two models with player objects of its own. Player i starts on slot i with
    /// 100 life, so the ring needs at least as many slots as there are players.
    /// </summary>
    private BattleModel MakeModel(EBattleModelType type)
    {
        var model = new BattleModel
        {
            modelType = type, mapData = Boards.Ring(), modelState = EBattleModelState.WaitingSystemAction,
            turnCount = 1, currentPlayerIndex = 0,
        };
        for (var i = 0; i < battleSetting.playerInfoList.Count; i++)
        {
            var player = new PlayerBase(battleSetting.playerInfoList[i])
            {
                playerIndex = i, modelType = type, currentLife = 100, currentSlot = model.mapData.GetAllSlots()[i],
                currentDirection = EDirection.Up, activeSkillCard = new CharacterActiveSkillCardBase(),
            };
            player.buffCarrier.Init(player);
            model.players.Add(player);
        }
        model.InitLogger();
        return model;
    }

    /// <summary>Lets handlers pass anything on.</summary>
    public bool TrustsPlayers { get; init; }

    /// <summary>
    /// Lets tests of handlers pass inputs that the base check would turn down.
    /// </summary>
    public override GameOPResultCode CheckForcePIAction(PlayerInputActionBase pia) =>
        TrustsPlayers ? GameOPResultCode.Success : base.CheckForcePIAction(pia);

    /// <summary>Runs a rule step as an input action.</summary>
    public GameOPResultCode Run(Action<BattleController> step) => EnqueuePlayerInputAction(new RuleStep(step));

    /// <summary>Keeps what it was asked, and answers as its test says.</summary>
    public sealed class Seat : BattleInputExecutorBase
    {
        public readonly List<string> Heard = [];
        public Action? OnWaitingAction { get; set; }

        public override void WaitingAction()
        {
            base.WaitingAction();
            // Logged before the callback, which may enqueue further inputs: their entries then
            // follow this one.
            Heard.Add("act");
            OnWaitingAction?.Invoke();
        }

        public override void WaitingDirectionInput(PlayerBase targetPlayer, List<EDirection> directions)
        {
            base.WaitingDirectionInput(targetPlayer, directions);
            // Reads, for example, "turn 0: Left/Up".
            Heard.Add($"turn {targetPlayer.playerIndex}: {string.Join('/', directions)}");
        }

        public override void CallBackWhenUsePlayerInputFail(GameOPResultCode code, PlayerInputActionBase pia) => Heard.Add($"{code}");
    }
}

/// <summary>An input action that does what a test says.</summary>
public class RuleStep(Action<BattleController>? step = null) : PlayerInputActionBase(playerIndex: 0)
{
    /// <summary>
    /// Matches the state BenchBattle starts in, so a plain RuleStep is accepted.
    /// </summary>
    public EBattleModelState AllowedIn = EBattleModelState.WaitingSystemAction;
    public bool IsForCurrentPlayer;
    public GameOPResultCode Check = GameOPResultCode.Success;
    public bool Claims { get; init; }

    public override bool ClaimsRights => Claims;

    public override EBattleModelState AllowBreakState => AllowedIn;

    public override bool requirePlayerIndex => IsForCurrentPlayer;

    public override GameOPResultCode CheckAction(BattleController controller) => Check;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // The step runs after the base class has accepted the input; otherwise the failed result
        // is handed back and the step is skipped.
        if (result.IsGeneralSuccsess()) step?.Invoke(controller);
        return result;
    }
}

/// <summary>A change of the model that a test describes.</summary>
internal class Change(Action<BattleModel>? apply = null) : DisplayActionBase
{
    public bool Interrupts { get; init; }
    public bool MayKill { get; init; }

    public override bool isInterruptAction => Interrupts;

    public override bool ShouldCheckDeath => MayKill;

    /// <summary>
    /// Called for the rules' model and again for the screen's, so the delegate should change the
    /// model it is given and not one it has captured.
    /// </summary>
    public override void Execute(BattleModel model) => apply?.Invoke(model);
}
