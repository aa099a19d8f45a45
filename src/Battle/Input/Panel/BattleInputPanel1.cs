using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The local player's battle screen. The player's executor forwards the battle's prompts to it, the current state decides what a click means, and every
/// decision goes back to the executor as one call.
/// </summary>
public partial class BattleInputPanel1 : UIPanelBase, IBattleInputReciever
{
    [Part] public BattleBottomArea bottomArea = null!;
    [Part] public HandPanel_V3 handPanelV3 = null!;
    [Part] public BattlePlayerInfoRootPanel playerInfoRootPanel = null!;
    [Part] public BattleAssistantButton battleAssistantButton = null!;
    [Part] public SingleBattle_ScoreArea singleBattleArea = null!;
    [Part] public Territory_ScoreArea territoryBattleArea = null!;

    /// <summary>Passes on the ends of the panel's own animations.</summary>
    [Part] public AnimCallBack animCallBack = null!;

    /// <summary>Dims the screen while a lesson allows one action only.</summary>
    public SceneObject? forceCardMask;

    /// <summary>Turns start with what a lesson allows.</summary>
    public bool isTutorial;

    /// <summary>The prompted executor; <c>null</c> before the first prompt.</summary>
    [NotCopied] public BattleInputExecutorBase? inputExecutor;
    [NotCopied] public BattleInputPanel1StateBase currentState = null!;
    [NotCopied] public BoardPress press;
    [NotCopied] public BattleCardBehaviourBase? currentUsingCard;
    [NotCopied] public BattleCardBehaviourBase? lastUsedCard;

    /// <summary>Control indices of what was played in this turn.</summary>
    [NotCopied] public readonly List<int> cardIdxUsedThisTurn = [];
    [NotCopied] public readonly List<int> slotCardIdxUsedThisTurn = [];
    [NotCopied] private readonly Dictionary<EBattlePanelState, BattleInputPanel1StateBase> avalibleStates = [];

    /// <summary>The panel has gone for the battle's last moments.</summary>
    [NotCopied] public bool hasPlayedEnd;
    [NotCopied] private bool initedOnce;
    [NotCopied] private bool isGameOver;

    public override bool isImportantDurringBattle => true;

    /// <summary>Over the hand, where they hide nothing of the board.</summary>
    public override bool ShowsToastsLow => true;

    public BattleInputExecutorBase Executor => inputExecutor ?? throw new InvalidOperationException("Nobody has been asked anything yet");

    public override void OnShow()
    {
        base.OnShow();
        if (!initedOnce) Init_Once();
        initedOnce = true;
        Init();
    }

    public override void OnHideOver()
    {
        base.OnHideOver();
        handPanelV3.DropFlyingCards();
    }

    /// <summary>A state that isn't registered changes nothing.</summary>
    public void SetStateWithType(EBattlePanelState type)
    {
        if (!avalibleStates.TryGetValue(type, out var state)) return;
        if (currentState is { } before && before != state) before.OnLeaveState();
        currentState = state;
        state.OnStartState();
    }

    /// <summary>Lets the player act: by clicks, or by dragging in the first tutorial.</summary>
    public void EnterOwnAction()
    {
        if (!isGameOver) SetStateWithType(isTutorial ? EBattlePanelState.TutorialAction : EBattlePanelState.Action);
    }

    /// <summary>Whatever is open takes the key for itself. Without that it opens the options, where the way out of a battle is.</summary>
    public override void OnPress_SmartphonePrev()
    {
        if (Btn_option.Object.ActiveInHierarchy && !isGameOver && !bottomArea.IsAiming) OnClick_Setting();
    }

    /// <summary>Binds a card's gestures to whatever state is current when they happen.</summary>
    /// <param name="home">Where the card goes back to.</param>
    public void InitBattleCard(BattleCardBehaviourBase card, SceneObject? home)
    {
        card.Del_BeginDragging = widget => currentState.BeginDragging(widget);
        card.Del_Dragging = widget => currentState.Dragging(widget);
        card.Del_EndDragging = widget => currentState.EndDragging(widget);
        card.Del_OnDoubleClick = widget => currentState.OnDoubleClick(widget);
        InitBattleActiveSkill(card, home);
    }

    public void InitBattleActiveSkill(BattleCardBehaviourBase card, SceneObject? home)
    {
        card.Del_OnPointerDown = PressCard;
        card.Del_OnPointerHold = widget => currentState.OnPointerHold(widget);
        card.Del_OnPointerUp = widget => currentState.OnPointerUp(handPanelV3.MeantBy(widget));
        if (home != null) card.parent = home;
    }

    public void PressCard(BattleCardBehaviourBase card)
    {
        AudioManager.Instance.PlaySound("CardPress");
        handPanelV3.NotePress(card);
        currentState.OnPointerHold(card);
    }

    protected override void OnCreated()
    {
        animCallBack.showAnimCallback = OnAnimShown;
        animCallBack.hideAnimCallback = OnAnimHidden;
        handPanelV3.Panel = this;
    }

    protected override void OnFrame()
    {
        if (IsShow && !isGameOver && Object.World.Input.Touches.Count <= 1) currentState.Update();
    }

    /// <summary>Explains what a finger rests on.</summary>
    public static BattlePopupInfoPanel popupInfoPanel
    {
        get
        {
            var isNew = !OverlapUIManager.Instance.IsPanelExist<BattlePopupInfoPanel>();
            var popup = OverlapUIManager.Instance.GetPanel<BattlePopupInfoPanel>(EUIPanelType.Popup);
            if (!isNew) return popup;
            popup.InitOnce();
            popup.HideAllPanel();
            return popup;
        }
    }

    private void Init_Once()
    {
        bottomArea.InitOnce(this);
        handPanelV3.InitOnce();
        InitBattleActiveSkill(bottomArea.activeSkill, null);
        StartClocks();
        UITapWindowController.Init();
    }

    private void Init()
    {
        isPanelHide = isGameOver = hasPlayedEnd = refreshFirstTime = false;
        currentUsingCard = lastUsedCard = null;
        isOut = false;
        bottomArea.diceArea.Object.Active = true;
        openQuestion = null;
        press = default;
        isTutorial = ClientBattleControllerBase.Instance is { CastsByDragging: true };
        avalibleStates.Clear();
        avalibleStates.Add(EBattlePanelState.Start, new KestrandeStartState(this));
        avalibleStates.Add(EBattlePanelState.Action, new KestrandeActionState(this));
        avalibleStates.Add(EBattlePanelState.TutorialAction, ClientBattleControllerBase.Instance?.MakeDraggingState(this) ?? new ActionState(this));
        avalibleStates.Add(EBattlePanelState.Block, new KestrandeBlockInputState(this));
        avalibleStates.Add(EBattlePanelState.OtherPlayer, new KestrandeWaitingOtherPlayersState(this));
        SetStateWithType(EBattlePanelState.Start);
        bottomArea.SetSingleState(EBattleBState.StartGame);
        playerInfoRootPanel.Init();
        handPanelV3.Init();
        // These belong to a player, and the battle has none yet.
        ownedIngredientArea.Object.Active = false;
        singleBattleArea.Object.Active = false;
        territoryBattleArea.Object.Active = false;
        SetLeftButtonsActive(isShown: false);
        Btn_emoji.Object.Active = false;
        ForgetUsedCards();
    }

    private void ForgetUsedCards()
    {
        cardIdxUsedThisTurn.Clear();
        slotCardIdxUsedThisTurn.Clear();
    }
}
