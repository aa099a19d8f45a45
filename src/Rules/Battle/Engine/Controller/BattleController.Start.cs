/*
 * Stores the setting, inputs and callbacks, builds the data and runtime models and queues the
 * first input actions. SetData comes first, because later steps read battleSetting; Init precedes
 * StartGame, and the inputs must be in place by then. StartGame creates both models and queues the
 * game's initialisation, which calls initModels to hand them the point rules found by Init and the
 * setting's arena. Unless the battle is syncing, EnqueueStartGameActions then queues the first
 * turn or the blessing choice.
 */
namespace ZarnGame;

// Starts a battle: from its setting to the first turn.
public partial class BattleController
{
    /// <summary>About as many as most duels take, so that the queue hardly ever grows.</summary>
    private const int InputsOfABattle = 100;

    /// <summary>
    /// Writes into the caller's setting: where the mode's row asks for it, each AI takes its
    /// character card's name, or an empty one if the card isn't found.
    /// </summary>
    public void SetData(BattleSetting setting)
    {
        battleSetting = setting;
        if (GameModeExcelManager.Instance.GetDataByGameMode(setting.gameMode) is not { useCharacterAsAIName: true }) return;
        foreach (var info in setting.playerInfoList.Where(static info => info.isAI))
            info.playerAccountName = BaseCardExcelManager.Instance.GetDataByID(info.playerDeck.CharacterCardId)?.cardName ?? "";
    }

    /// <summary>
    /// Keys are seats; CreateModels uses them to index playerInfoList.
    /// </summary>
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

    /// <summary>Assigns the campaign's quests to the first human player.</summary>
    public void SetCampaignData(string campaignId) => campaignController.SetCampaignData(
        campaignId, Math.Max(0, battleSetting.playerInfoList.FindIndex(static info => !info.isAI)));

    public virtual void Init()
    {
        battleTimeControlId = 0;
        winnerRace = -1;
        CardDataParser.Instance.init();
        InitHandler();
        daHandlerRecorder.Initial(this);
        allPointRules = FindPointRules();
        pointCountTurns = TerritoryStage?.battleScoreCountTurns ?? 0;
    }

    public virtual void InitHandler() => handlerTable = [];

    public virtual void StartGame()
    {
        CreateModels();
        EnqueuePlayerInputActionInside(new InitGamePIAction());
        // The base Sync_StartGame is empty, so a syncing battle gets no first turn from here.
        if (IS_SYNCING) Sync_StartGame(false);
        else Async_StartGame(false);
    }

    protected void CreateModels()
    {
        startTime = TimeControl.GetNowTime();
        RefreshInputs(EUIType.GameStart);
        if (battleSetting is not { isViable: true }) throw new DAExecuteExcetion(null, "init setting error, cannot start Game");
        pastPIAQueue.EnsureCapacity(InputsOfABattle);
        dataModel = NewModel(EBattleModelType.Data);
        runtimeModel = NewModel(EBattleModelType.Runtime);
        // Without an own seat this yields (0, null), so the input, not the index, tells whether
        // one was found.
        var (ownIndex, ownInput) = playerInputs.FirstOrDefault(static input => input.Value.isSelf);
        if (ownInput != null) gameLogHandler.StartGame(GetConnectionType(), battleSetting.playerInfoList[ownIndex].playerAccountName);
    }

    private static BattleModel NewModel(EBattleModelType type)
    {
        var model = new BattleModel { modelType = type };
        model.initModel();
        model.modelState = EBattleModelState.Start;
        return model;
    }

    public virtual void Sync_StartGame(bool forceStart) { }

    public virtual void Async_StartGame(bool forceStart) => EnqueueStartGameActions(forceStart);

    /// <param name="forceStart">True once the choices before the first turn have been made.</param>
    public void EnqueueStartGameActions(bool forceStart)
    {
        // With true, the finishing action is queued ahead of the first turn. With false and
        // BlessSelection only the question is queued, and the turn waits for a second call with
        // true.
        if (forceStart) EnqueuePlayerInputActionInside(new StartGame_FinishAllSpeical_PIAction());
        else if (battleSetting.startRule?.startRuleType == EBattleStartRuleType.BlessSelection)
        {
            EnqueuePlayerInputActionInside(new StartGame_AskingBless_PIAction());
            return;
        }
        EnqueuePlayerInputActionInside(new StartTurnPIAction());
    }

    /// <summary>Called by the game initialisation, before the board and the players are made.</summary>
    public void initModels()
    {
        var arena = battleSetting.Arena;
        foreach (var model in (ReadOnlySpan<BattleModel>)[dataModel, runtimeModel])
        {
            model.initModel();
            model.allPointRules = allPointRules;
            model.arenaData = arena;
            if (battleSetting.guildBossFightData is { } boss) model.unionBossStageID = boss.stageExcelID;
        }
        dataModel.SetRemainTime = SetAcionTime;
        // Copies the callback as it is now, so SetCallbacks must have run before.
        dataModel.OnAddMissionProgress = StoreAction_OnMissionProgress;
        runtimeModel.GetRemainTime = GetActionTime;
    }
}
