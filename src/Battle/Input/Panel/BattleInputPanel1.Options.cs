using Engine;

namespace ZarnGame.Battle;

// The battle's options, and giving up.
public partial class BattleInputPanel1
{
    private const float RefusalSeconds = 1.5f;
    /// <summary>Whoever gives up waits for the move that is shown, but needn't watch it.</summary>
    private const float SpeedOfLeaving = 4;

    /// <summary>Opens the options.</summary>
    [Part] public BattleOptionBtn Btn_option = null!;
    [Part] public BattleEmojiBtn Btn_emoji = null!;

    /// <summary>Whether to hint at the advanced cast mode in the options, for experienced players.</summary>
    [NotCopied] private bool showProfessionalHint;

    /// <summary>The tutorial leads the player: its tree shows the options when they are due.</summary>
    private static bool IsLesson =>
        ClientBattleControllerBase.Instance is { IsLesson: true }
        || ClientDataController.Instance.fromServerData.playerData is { playerDBEntity.PlayerKey: not "", IS_GUILD_MODE: true };

    internal static FatFingerCamera? EdgeScrolling => Camera.Main is { } stage ? stage.GetComponent<FatFingerCamera>() : null;

    public void SetLeftButtonsActive(bool isShown) => Btn_option.Object.Active = isShown;

    public void OnClick_Setting()
    {
        var options = OverlapUIManager.Instance.GetPopup<BattleOptionPanel>();
        options.SetProfessionalModeHint(showProfessionalHint);
        options.SetInput(inputExecutor as OskraBattleInputExecutorBase);
        OverlapUIManager.Instance.PopupDirectly<BattleOptionPanel>();
    }

    /// <summary>The options have been seen.</summary>
    public void HideProfessionalHint()
    {
        showProfessionalHint = false;
        Btn_option.Init(showProfessionalHint);
    }

    public void OnClick_Concede(EConcedeAction action)
    {
        var (own, battle, isShowingMove) = (Executor.ownPlayer.playerIndex, Executor.controller, RuntimeModel.modelState is EBattleModelState.Running);
        GameOPResultCode result;
        if (action is not EConcedeAction.WantToLeave) result = battle.playerInputs[own].Concede(own, action);
        else if (new LeaveRoomPIAction(own).CheckAction(battle).IsGeneralSuccsess()) result = battle.playerInputs[own].LeaveRoom(own);
        else result = GameOPResultCode.BattlePIA_CannotConcedeTooFast;
        if (result is GameOPResultCode.Success) OverlapUIManager.Instance.ClosePopupDirectly<BattleOptionPanel>();
        else OverlapUIManager.Instance.ShowLifeTimeMessage(result.getDisplayString(), RefusalSeconds);
        if (result is not GameOPResultCode.Success || action is EConcedeAction.CancelConcede) return;
        // The own turn is over, as after a throw.
        if (currentState is OwnTurnState && Executor.controllerState != EBattleModelState.AcceptInputAction) SetStateWithType(EBattlePanelState.Block);
        if (!isShowingMove) return;
        OverlapUIManager.Instance.ShowLifeTimeMessage(Localizer.GetLocalization("UIOptionPanel", "LeaveSoon"), RefusalSeconds);
        ClientBattleControllerBase.Instance?.SetSpeed(SpeedOfLeaving);
    }

    /// <summary>The view follows the pointer to the board's edges.</summary>
    public void OnClick_FatFinger(bool isOn)
    {
        if (EdgeScrolling is not { } following) return;
        if (isOn) following.SetFatFingerMode();
        else following.UnSetFatFingerMode();
    }

    private void InitOptions()
    {
        var settings = ClientDataController.Instance.clientLocalData;
        var (battles, definitions) = (ClientDataController.Instance.fromServerData.playerData.playerDBEntity?.TotalPlayCount ?? 0, GameDefinitions.Instance);
        showProfessionalHint = settings.castCardSimplified is EBattelControlSimplifiedMode.Normal
            && battles >= definitions.m_PROFESSIONAL_MODE_NOTICE_START_TOTAL_COUNT && battles < definitions.m_PROFESSIONAL_MODE_NOTICE_END_TOTAL_COUNT;
        Btn_option.Init(showProfessionalHint);
        SetLeftButtonsActive(!IsLesson);
        Btn_emoji.Initial(Executor);
        OnClick_FatFinger(settings.useFatFinger);
    }
}
