using Engine;

namespace ZarnGame.Client;

/// <summary>Plays a recorded battle. The inputs come from the record, one batch whenever <see cref="ReplayInputPanel"/> asks for it.</summary>
public class ClientReplayBattleController : ClientBattleControllerBase
{
    private readonly Queue<PlayerInputActionBase> replayPIAQueue;

    /// <param name="finalModel">The battle at its end, for the result.</param>
    public ClientReplayBattleController(ReplaySource source, BattleModel finalModel)
    {
        Source = source;
        FinalModel = finalModel;
        replayPIAQueue = new(source.completeReplay.GetPIAList());
        Turns = new(replayPIAQueue);
        OnDestroyEvent += static () => Clock.TimeScale = 1;
    }

    public ReplaySource Source { get; }

    public BattleModel FinalModel { get; }

    public ReplayTurnIndex Turns { get; }

    /// <summary><c>null</c> when the whole record has been fed.</summary>
    public PlayerInputActionBase? NextInput => replayPIAQueue.TryPeek(out var next) ? next : null;

    /// <summary>Everything that has been fed has been shown.</summary>
    public bool IsIdle => runtimeModel.modelState != EBattleModelState.Running && displayActionQueue.Count == 0 && playerInputActionQueue.Count == 0;

    public override bool IS_SYNCING => false;

    public override bool USE_TOP_CUT_IN => true;

    public override bool UseSelfAsLeftSideUI => false;

    public override bool IsSpectated => true;

    protected override Type? IntroType => battleSetting.playerInfoList.Count == 2 ? typeof(PreBattlePopupNewForReplay) : base.IntroType;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.Replay;

    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        inputTypes.AddRange(battleSetting.playerInfoList.Select(info =>
            info.playerAccountId == yourAccountID ? BattleInputType.Replay_Self : BattleInputType.Replay_OtherPlayer));
    }

    public override void InitHandler()
    {
        base.InitHandler();
        UseHandlers(typeof(ClientDAHandlerBase_Replay<>));
    }

    /// <summary>The record holds the opening inputs, too.</summary>
    public override void Async_StartGame(bool forceStart) { }

    /// <summary>Feeds the next input together with those that belong to it, unless one is still waiting.</summary>
    public void DequeueReplayPIAToReal()
    {
        if (playerInputActionQueue.Count > 0) return;
        List<PlayerInputActionBase> batch = [];
        while (batch is [] or [.., { getNextWhenReplay: true }] && replayPIAQueue.TryDequeue(out var input)) batch.Add(input);
        EnqueuePlayerInputActionList(batch);
    }

    /// <summary>Moves playback to the start of a player's part of a turn. A new controller takes over, so no running animation can reach it.</summary>
    public void JumpToTurn(int turn, int slot)
    {
        ClientReplayBattleController next = new(Source, FinalModel) { isReconnectController = true, PlaybackSpeed = PlaybackSpeed };
        BattleBridgeController.Instance.ReplaceReplay(next);
        next.ResumeGameOperation([.. Enumerable.Range(0, Turns.InputsBefore(turn, slot)).Select(_ => next.replayPIAQueue.Dequeue())], actionTime: 0);
        next.SetSpeed(PlaybackSpeed);
    }

    public void PlayFanfare() => AudioManager.Instance.PlayBattleOver(Source.completeReplay.GetWinnerRace() < 0 ? null : true);

    /// <summary>Opens the result, wherever playback stands. The stage goes as soon as the popup covers it.</summary>
    public void ShowBattleResult()
    {
        if (IsOverOnScreen) return;
        IsOverOnScreen = true;
        SetSpeed(1);
        var manager = Screens;
        manager.ClearPopUp();
        var type = battleSetting.gameMode switch
        {
            EGameMode.GuildBossFight => typeof(GuildBossFightBattleReplayResultPopup),
            EGameMode.UnionTerritoryFight => typeof(TerritoryReplayResultPopup),
            _ => typeof(ReplayResultPopup),
        };
        ((ReplayResultPopup)manager.GetPanel(type, EUIPanelType.Popup)).Init(Source, FinalModel);
        manager.PopupDirectly(type, () => BattleBridgeController.Instance.RemoveStageOf(this));
    }
}
