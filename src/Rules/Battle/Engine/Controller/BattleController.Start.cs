namespace ZarnGame;

// From a setting to the first turn.
public partial class BattleController
{
    public void SetData(BattleSetting setting) => throw new NotImplementedException();

    public void SetInputs(Dictionary<int, BattleInputExecutorBase> inputs) => playerInputs = inputs;

    public void SetCallbacks(
        Action<BattleController, GameOverDA>? onGameOver,
        Action<string, EMissionRuleType, int, string>? onMissionProgress,
        Action<BattleController, string>? onPlayerLeaveBeforeGameOver)
    {
        OnGameOverDelegate = onGameOver;
        StoreAction_OnMissionProgress = onMissionProgress;
        OnPlayerLeaveBeforeGameOver = onPlayerLeaveBeforeGameOver;
    }

    public void SetCampaignData(string campaignId) => throw new NotImplementedException();

    public virtual void Init() => throw new NotImplementedException();

    public virtual void InitHandler() => handlerTable = [];

    public virtual void StartGame() => throw new NotImplementedException();

    public virtual void Sync_StartGame(bool forceStart) { }

    public virtual void Async_StartGame(bool forceStart) => EnqueueStartGameActions(forceStart);

    public void EnqueueStartGameActions(bool forceStart) => throw new NotImplementedException();

    /// <summary>Called by the game initialisation, before the board and the players are made.</summary>
    public void initModels() => throw new NotImplementedException();
}
