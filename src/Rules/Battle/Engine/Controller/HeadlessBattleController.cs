namespace ZarnGame;

/// <summary>
/// A battle without display that is its own authority: for tests, the AI and the local server. Every action ends immediately, so the battle runs from one
/// prompt to the next.
/// </summary>
public class HeadlessBattleController : BattleController
{
    public override bool IS_SYNCING => false;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.Local;

    public override void InitHandler() => handlerTable = new()
    {
        [typeof(InitPlayerDA)] = new SeatPlayers(),
        [typeof(GameOverDA)] = new ReportGameOver(),
        [typeof(PlayerLeaveDA)] = new ReportLeave(),
    };

    /// <summary>Starts a battle whose seats never answer: whoever calls this gives the inputs.</summary>
    public void StartWithoutAnswers(BattleSetting setting)
    {
        SetData(setting);
        for (var i = 0; i < setting.playerInfoList.Count; i++) playerInputs.Add(i, new BattleInputExecutorBase());
        Init();
        StartGame();
    }

    protected override void OnAsked() => ResumeCountDown();

    private sealed class SeatPlayers : DAHandlerBase<InitPlayerDA, BattleController>
    {
        public override void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish)
        {
            foreach (var (index, input) in controller.playerInputs)
                if (controller.runtimeModel.getPlayer(index) is { } player) input.SetData(player, controller);
            OnFinish(cmd);
        }
    }

    private sealed class ReportGameOver : DAHandlerBase<GameOverDA, BattleController>
    {
        public override void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish)
        {
            controller.GameOver((GameOverDA)cmd);
            OnFinish(cmd);
        }
    }

    private sealed class ReportLeave : DAHandlerBase<PlayerLeaveDA, BattleController>
    {
        public override void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish)
        {
            controller.PlayerLeaveBeforeGameOver(((PlayerLeaveDA)cmd).playerKey);
            OnFinish(cmd);
        }
    }
}
