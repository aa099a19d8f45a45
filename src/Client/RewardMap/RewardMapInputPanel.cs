using Engine;

namespace ZarnGame.Client;

/// <summary>Lies over the reward map: a cover that fades at the start, a heading during the throw, and the reward at the end.</summary>
public class RewardMapInputPanel : UIPanelBase, IBattleInputReciever
{
    [Part] public Animator animForBlackPanel = null!;
    [Part] public AnimCallBack callBackForBlack = null!;
    [Part] public SceneObject cutInPanel = null!;
    [Part] public SceneObject gainRewardSubPanel = null!;
    [Part] public RewardMapInputPanel_GainRewardSubPanel rewardPanel = null!;

    [NotCopied] public BattleInputExecutorBase? inputExecutor;

    /// <summary>The board is built once the cover has faded.</summary>
    [NotCopied] public bool StartAnimPlaying = true;

    /// <summary>The player has seen the reward.</summary>
    [NotCopied] public bool CanPlayGameOver;

    [NotCopied] private float holdTime;
    [NotCopied] private MapSlotBehavior? currentTargetSlotBeh;

    public static RewardMapInputPanel Instance => Screens.GetPanel<RewardMapInputPanel>();

    public override void OnShow()
    {
        base.OnShow();
        callBackForBlack.hideAnimCallback = BlackPanelFadeFinish;
        StartAnimPlaying = true;
        CanPlayGameOver = false;
        cutInPanel.Active = true;
        gainRewardSubPanel.Active = false;
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        animForBlackPanel.SetTrigger("Start");
    }

    public void BlackPanelFadeFinish() => StartAnimPlaying = false;

    public void OnStepReward(FinalRewardData? finalReward)
    {
        if (finalReward?.rewards is not [var reward, ..]) return;

        cutInPanel.Active = false;
        gainRewardSubPanel.Active = true;
        rewardPanel.SetData(reward);
    }

    public void Onclick_OKButton() => CanPlayGameOver = true;

    public override void OnPress_SmartphonePrev()
    {
        if (gainRewardSubPanel.Active) Onclick_OKButton();
    }

    public void OnWaitingActions(BattleInputExecutorBase executor) => inputExecutor = executor;
    public void OnWaitingDirectionInput(BattleInputExecutorBase executor, PlayerBase targetPlayer, List<EDirection> directions) => inputExecutor = executor;
    public void OnRefreshData(BattleInputExecutorBase executor, EUIType parts) => inputExecutor = executor;

    // The reward map asks the player nothing.
    public void OnRefreshTurnTime(int playerIndex, float turnTime) { }
    public void OnWaitingBuildWonder(BattleInputExecutorBase executor, SelectBuildWonderDA question) { }
    public void OnWaitingDiscard(BattleInputExecutorBase executor, PlayerBase targetPlayer, SelectDiscardDA question) { }
    public void OnWaitingBuyIngrient(BattleInputExecutorBase executor, SelectBuyIngredientDA question) { }
    public void OnWaitingChooseBless(BattleInputExecutorBase executor, StartGame_BlessSelection_DA question) { }
    public void OnAddHistory() { }
    public void OnUpdateBattleMission(List<InCampaignQuestBase> quests) { }
    public void OnPlayerInputSuccessCallBack(PlayerInputActionBase pia) { }
    public void OnPlayerInputFailCallBack(GameOPResultCode code, PlayerInputActionBase pia) { }

    /// <summary>A slot explains itself while either button is held on it.</summary>
    protected override void OnFrameWhileShown()
    {
        var input = Object.World.Input;
        var isHeld = (input.PointerHeld || input.SecondaryHeld) && cutInPanel.Active;
        holdTime = isHeld ? holdTime + Clock.FrameTime : 0;
        var slot = holdTime >= GameDefinitions.Instance.BATTLE_CARD_HOLD_THRESHOLD ? BoardPointer.At(input.PointerPosition).Slot : null;
        if (slot != null || currentTargetSlotBeh != null) Explain(currentTargetSlotBeh = slot);
    }

    private static void Explain(MapSlotBehavior? slot)
    {
        var info = BattleInputPanel1.popupInfoPanel;
        if (slot is not { SlotData: { } data })
        {
            info.HideAllPanel();
            return;
        }
        info.ShowPanel(EBattlePopupType.Slot);
        info.SetPosition();
        info.SetData(data, shouldDataSetted: false);
    }
}
