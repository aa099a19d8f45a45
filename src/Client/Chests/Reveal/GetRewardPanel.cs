using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Opens a chest in front of the player, one reward per click, and ends on a summary. This file has how a reveal begins and ends;
/// <c>GetRewardPanel.Steps.cs</c> has what lies between.
/// </summary>
public partial class GetRewardPanel : UIPopupBase, IHoldsActions
{
    [Part] public RevealSky sky = null!;
    [Part] public GetReward_MapAndChest mapAndChest = null!;
    [Part] public GetReward_SelectableFinalPanel selectFinalPanel = null!;
    [Part] public GetReward_SingleFinalPanel singleFinalPanel = null!;
    [Part] public GetReward_TotalFinalPanel totalFinalPanel = null!;
    [Part] public GetReward_TotalSlotPanel totalSlotPanel = null!;
    [Part] public GetReward_ChangeCardFinalPanel changeCardFinalPanel = null!;
    [Part] public GetReward_ChangableCardOnChest changableCardOnChestPanel = null!;
    [Part] public ButtonAnimationComponent finishButton = null!;
    [Part] public ButtonAnimationComponent skipButton = null!;
    [Part] public Text hintText = null!;

    [NotCopied] private ChestEssentialRewardData incomeReward = new();
    [NotCopied] private PlayerSeleteOrChangeForChest playerSelect = new();

    /// <summary>The callbacks of everybody whose chest was part of this reveal.</summary>
    [NotCopied] private Action? AfterConfirm;

    /// <summary>False for a list of rewards that the player has got already.</summary>
    [NotCopied] private bool isChestReward;
    [NotCopied] private bool storeRewardToMainAfterFinishOpen = true;
    [NotCopied] private int? chestKey;
    [NotCopied] private bool isAnswerAwaited;

    /// <summary>What the player's records hold already, although the reveal is still to count it into them.</summary>
    [NotCopied] private FinalRewardData? applied;

    public static GetRewardPanel Instance => Screens.GetPopup<GetRewardPanel>();

    public override bool AutoHideByBlackBackground => false;

    public bool HoldsActions => IsOpen;

    private bool IsWaitingForServer => isAnswerAwaited || totalFinalPanel.adPanel.IsAnswerAwaited;

    /// <summary>Shows the currencies and cards of a list as if they came out of a chest. The caller applies them.</summary>
    /// <param name="isApplied">They have been applied already.</param>
    public static void ShowRewards(FinalRewardData rewards, Action? afterConfirm = null, string chestType = "silver", bool isApplied = false)
    {
        Instance.InitData(rewards, afterConfirm, chestType);
        Instance.applied = isApplied ? rewards : null;
        Instance.ShowOrRejump();
    }

    public bool IsRevealing(int key) => IsOpen && chestKey == key;

    /// <summary>The card's pieces in the chest that is being revealed: its pages count them already, the player's record doesn't.</summary>
    public static int PiecesToCollect(int cardId) =>
        Screens.FindLoaded(nameof(GetRewardPanel)) is GetRewardPanel { chestKey: not null } reveal
            ? PiecesIn(FinalRewardFunction.GetFromChest(reveal.incomeReward, reveal.playerSelect)!, cardId)
            : 0;

    /// <summary>The card's pieces that the player's record has got before the reveal.</summary>
    public static int PiecesApplied(int cardId) =>
        Screens.FindLoaded(nameof(GetRewardPanel)) is GetRewardPanel { applied: { } held } ? PiecesIn(held, cardId) : 0;

    public void AddAfterConfirm(Action? callback) => AfterConfirm += callback;

    /// <summary>Drops the chest while its content is being asked for.</summary>
    public void Begin(ChestDBEntity chest, Action? afterConfirm = null)
    {
        InitBeforeStart(chest);
        AddAfterConfirm(afterConfirm);
        chestKey = chest.Key;
        isAnswerAwaited = true;
        isChestReward = true;
        ShowOrRejump();
    }

    /// <summary>Takes the server's answer to an open request.</summary>
    public void Receive(ChestEssentialRewardData content, bool storeToMain)
    {
        if (!IsRevealing(content.chestBaseData!.Key)) Begin(content.chestBaseData);
        isAnswerAwaited = false;
        storeRewardToMainAfterFinishOpen = storeToMain;
        if (myState == ChestState.Init) InitData(content);
    }

    /// <summary>Prepares <see cref="ShowRewards"/> for a caller that shows the popup itself.</summary>
    public void InitData(FinalRewardData incomeReward, Action? AfterConfirm, string show_chest_type)
    {
        var chest = new ChestDBEntity { ChestTypeID = show_chest_type, obtainFromType = EChestObtainFromType.Special };
        InitBeforeStart(chest);
        AddAfterConfirm(AfterConfirm);
        chestKey = null;
        isChestReward = false;
        var entries = incomeReward.rewards
            .Where(static reward =>
                reward.rewardType is FinalRewardType.Money or FinalRewardType.Diamond or FinalRewardType.Soul or FinalRewardType.SpecificCard)
            .Select(static reward => reward.GetChestEssentialFromSingleRewardData());
        InitData(new ChestEssentialRewardData { chestBaseData = chest, chestRewardDBTable = entries.Index().ToDictionary() });
    }

    public void Onclick_FinishOpen()
    {
        if (myState != ChestState.FinishPage || IsWaitingForServer || !IsOpen) return;
        if (!isChestReward)
        {
            Close();
            return;
        }
        isAnswerAwaited = true;
        ConnectionController.Instance.SendFinishOpenChestRequest(chestKey!.Value, playerSelect, storeRewardToMainAfterFinishOpen);
    }

    /// <summary>Ends the reveal, finished or not, and lets the callers and the lobby go on.</summary>
    public void Close()
    {
        if (!IsOpen) return;
        var callbacks = AfterConfirm;
        Screens.ClosePopupDirectly<GetRewardPanel>();
        callbacks?.Invoke();
        // A callback may have begun the next reveal.
        if (IsOpen) return;
        AudioManager.Instance.PlayMainMusic();
        if (MainPanel.Loaded is { IsOpen: true } lobby) lobby.OnShowOver();
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        // Particles are sorted between canvases, not within one.
        foreach (var particles in Object.GetComponentsInChildren<ParticleSystem>(includeInactive: true)) particles.Order = getNowCanvasOrder() + 1;
        mapAndChest.StartJump();
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        if (!mapAndChest.HasStarted) BeginAgain();
    }

    public override void OnPress_SmartphonePrev() => Onclick_FinishOpen();

    protected override void ForgetCaller()
    {
        AfterConfirm = null;
        chestKey = null;
        applied = null;
        isAnswerAwaited = false;
    }

    protected override void OnCreated()
    {
        ConnectStages();
    }

    private static int PiecesIn(FinalRewardData rewards, int cardId) => rewards.rewards
        .Where(reward => reward.rewardType == FinalRewardType.SpecificCard && reward.intParam == cardId).Sum(static reward => reward.quantity);

    private void InitBeforeStart(ChestDBEntity dbFromLocal)
    {
        applied = null;
        ResetSteps();
        mapAndChest.Init(dbFromLocal);
        AudioManager.Instance.PlayEmptyMusic();
    }

    private void ShowOrRejump()
    {
        if (IsOpen) mapAndChest.StartJump();
        else Screens.PopupDirectly<GetRewardPanel>();
    }
}
