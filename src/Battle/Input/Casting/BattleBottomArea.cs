using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The lower strip of the battle screen. It shows whose turn it is, and leads a card through the steps of its casting:
/// each step fills a part of the input, until all of it goes to the battle.
/// </summary>
[NeedsRect]
public class BattleBottomArea : Component
{
    [Part] public BattleActiveSkill activeSkill = null!;
    [Part] public BattleDiceArea diceArea = null!;

    /// <summary>Throws the chosen card of the slot deck away.</summary>
    public SceneObject? btnTrashCard;

    /// <summary>A dragged card that is let go here goes back to the hand.</summary>
    [Part] public RectTransform handCardCancelArea = null!;
    [NotCopied] public BattleInputPanel1 inputPanel = null!;
    [NotCopied] public AbstractZarnCardBase? currentCard;
    [NotCopied] public UsingCardInput? usingCardInput;
    [NotCopied] internal readonly CardUseQuestion question = new();
    [NotCopied] private readonly Dictionary<EBattleBState, BattleBStateBase> stateTable = [];
    [NotCopied] private IReadOnlyList<EBattleBState> stateList = [];
    [NotCopied] private int currentListStateIndex;
    [NotCopied] private bool isInListMode;

    /// <summary>Clicks that go on since before this time don't lead back.</summary>
    [NotCopied] private double backFrom;
    [NotCopied] private BattleBStateBase? currentStateObj;

    [field: NotCopied]
    public EBattleBState currentState { get; private set; }

    public void InitOnce(BattleInputPanel1 inputPanel)
    {
        this.inputPanel = inputPanel;
        Register(EBattleBState.GameOver, new BattleBState_GameOver());
        Register(EBattleBState.StartGame, new BattleBState_StartGame());
        Register(EBattleBState.PlayerIdle, new BattleBState_PlayerIdle());
        Register(EBattleBState.EnemyIdle, new BattleBState_EnemyIdle());
        Register(EBattleBState.PlayerBlock, new BattleBState_PlayerBlock());
        Register(EBattleBState.CardNoMana, new BattleBState_CardNoMana());
        Register(EBattleBState.GeneralChooseCharacter, new BattleBState_PellowChooseCharacter());
        Register(EBattleBState.CardDistance, new BattleBState_CardDistance());
        Register(EBattleBState.CardArea, new BattleBState_CardArea());
        Register(EBattleBState.ChooseCharacter, new BattleBState_ChooseCharacter());
        Register(EBattleBState.ChooseCharacterOverHead, new BattleBState_ChooseCharacterOverHead());
        Register(EBattleBState.CardSpec_RemoteDice, new BattleBState_Spec_RemoteDice());
        Register(EBattleBState.CardSpec_RemoteDiceNew, new BattleBState_Spec_RemoteDiceNew());
        Register(EBattleBState.CardSpec_Reconstruction, new BattleBState_Spec_Reconstruction());
        ShowHide_TrashButton(false);
    }

    /// <summary>The battle knows its players now.</summary>
    public void SetDataWhenPlayerSetted(BattleInputPanel1 inputPanel) => diceArea.InitOnce(inputPanel.OnClick_RollDice);

    /// <summary>Ends a cast that is under way.</summary>
    public void SetSingleState(EBattleBState eState)
    {
        if (InnerSetState(eState)) isInListMode = false;
    }

    public void SetUseCardData(AbstractZarnCardBase card, UsingCardInput input)
    {
        currentCard = card;
        usingCardInput = input;
    }

    /// <summary>Begins a cast with its first step.</summary>
    public void SetListState(IReadOnlyList<EBattleBState> steps)
    {
        if (steps.Count == 0) return;
        stateList = steps;
        isInListMode = true;
        currentListStateIndex = 0;
        backFrom = Object.World.Clock.RealTime + UIBase.TimeToReact;
        inputPanel.battleAssistantButton.StopAssist();
        InnerSetState(steps[0]);
    }

    internal bool IsAiming => isInListMode;

    /// <summary>
    /// A card can open by itself while the player clicks. Clicks that go on since before they can have noticed it don't give it up. Nor do more clicks in
    /// one place lead back from the step that the first has reached.
    /// </summary>
    internal bool IsClickForCard => Pointer.RunBeganAt >= backFrom;

    internal bool IsLastStep => currentListStateIndex == stateList.Count - 1;

    /// <summary>Before the first step the cast is given up, after the last one the card is played.</summary>
    public void SetListState_NextOrPrev(bool isNext)
    {
        if (!isInListMode || currentCard is not { } card || usingCardInput is not { } input) return;
        var next = currentListStateIndex + (isNext ? 1 : -1);
        if (next < 0) inputPanel.Callback_CancelCard(card);
        else if (next < stateList.Count)
        {
            currentListStateIndex = next;
            if (isNext) backFrom = Object.World.Clock.RealTime;
            InnerSetState(stateList[next]);
        }
        else
        {
            ControllAllVisible(true);
            inputPanel.Callback_CastCard(card, input);
        }
    }

    /// <summary>The dice can't be thrown while a card is aimed. A click on them closes the card, and the next one throws.</summary>
    internal bool IsClosedByClickAt(Vector2 point) => isInListMode && IsClickForCard && !ClientDataController.Instance.clientLocalData.IsTutorialNow
        && ScreenPoints.IsInside((RectTransform)diceArea.btnDiceMain.Transform, point, OverlapUIManager.Instance.myCanvas.Camera);

    internal void CloseCard()
    {
        if (currentCard is { } card) inputPanel.Callback_CancelCard(card);
    }

    public void OnClick_CardControlArea_Prev() => currentStateObj?.OnClick_Skill_PrevStep();

    public void OnClick_CardControlArea_Next() => currentStateObj?.OnClick_Skill_NextStep();

    public void onSlotSelect(MapSlotBehavior slot) => currentStateObj?.OnClick_Slot(slot);

    public void onWonderSelect(WonderBehavior wonder) => currentStateObj?.OnClick_Wonder(wonder);

    public void onNothingSelect()
    {
        if (IsClickForCard) currentStateObj?.OnClick_Nothing();
    }

    internal BoardPointer UnderPointer() => currentStateObj?.UnderPointer() ?? BoardPointer.At(Object.World.Input.PointerPosition);

    public void ShowHide_TrashButton(bool isShow) => CardLooks.Show(btnTrashCard, isShow);

    public void OnClick_TrashCard()
    {
        if (currentCard is { } card) inputPanel.Kestrande_ThrowSlotCard(card);
    }

    /// <summary>Hand and skill make room while a card is aimed.</summary>
    public void ControllAllVisible(bool isShow)
    {
        inputPanel.handPanelV3.SetShowHide(isShow);
        if (activeSkill.GetComponent<CanvasGroup>() is not { } group) return;
        group.Alpha = isShow ? 1 : 0;
        group.Interactable = group.BlocksHits = isShow;
    }

    /// <summary>Closes what steps of a cast may have opened.</summary>
    public void CloseAllRelatedPopup()
    {
        var manager = OverlapUIManager.Instance;
        manager.ClosePopupDirectly<PlayerSelectPanelGai>();
        manager.ClosePopupDirectly<StepControlPanelGai>();
        manager.ClosePopupDirectly<BattleWonder_ReconstructPanel>();
        manager.ClosePopupDirectly<PlayerSelectPanelGaiVer2>();
        inputPanel.SetForceActionMask(false);
    }

    protected override void OnFrame() => currentStateObj?.SyncUpdate();

    /// <summary>The question lies outside of the battle's screen, and would outlast it.</summary>
    protected override void OnDisabled() => question.Close();

    protected override void OnDestroyed()
    {
        foreach (var state in stateTable.Values) state.Dispose();
    }

    private void Register(EBattleBState key, BattleBStateBase state)
    {
        state.Init(key, this);
        stateTable.Add(key, state);
    }

    /// <returns>Whether it is the current state now.</returns>
    private bool InnerSetState(EBattleBState key)
    {
        if (key == currentState) return true;
        if (!stateTable.TryGetValue(key, out var state)) return false;
        currentState = key;
        currentStateObj = state;
        state.OnStart();
        if (inputPanel.inputExecutor is { ownPlayer.info.canUseActiveSkill: false }) activeSkill.Object.Active = false;
        inputPanel.SetForceActionMask(false);
        return true;
    }
}
