/*
 * Turns raw pointer input into taps on the board and explanations for long presses. Update runs
 * Press, Release and Hold as the input asks: Press notes where it began, Hold adds up the time,
 * and Release has Tap compare both ends and call an OnKestrande_ handler of the derived state.
 * Cards report themselves through OnPointerHold and OnPointerUp, which set the card that Explain
 * prefers to the board. The fields of the press are shared by these steps and are cleared on
 * release.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>
/// Cards are tapped, then their targets. This reads taps on the board and holds on everything; what a tap leads to is
/// said by the states that take them.
/// </summary>
public abstract class KestrandeStateBase(BattleInputPanel1 panel) : BattleInputPanel1StateBase(panel)
{
    /// <summary>Seconds that a tap on the board may last.</summary>
    private const float HOLD_TIME_THRESHOLD = 0.2f;

    /// <summary>Under these the board is still played.</summary>
    private static readonly HashSet<string> typesOfPanelThatNotBlock =
    [
        nameof(BattleInputPanel1), nameof(BattleCardControlArea), nameof(PlayerSelectPanelGai), nameof(PlayerSelectPanelGaiVer2), nameof(StepControlPanelGai),
        nameof(BattleWonder_ReconstructPanel),
    ];

    /// <summary>While other choices are open the board isn't explained.</summary>
    private static bool ShowsBoardInfo =>
        OverlapUIManager.Instance.GetTopUIType() is { } top && (top == typeof(BattleInputPanel1) || top == typeof(BattleCardControlArea));

    /// <summary>
    /// Seconds the press has lasted, counted just in frames where Update gets past its check of the
    /// top panel.
    /// </summary>
    private float holdTime;
    /// <summary>
    /// A press that began on the interface never becomes a tap on the board, even if it ends there.
    /// </summary>
    private bool isPointerDownAtUI;
    /// <summary>
    /// What lay under the pointer when the press began; Tap compares it with what lies there at the
    /// end.
    /// </summary>
    private BoardPointer pressed;
    private BattleCardBehaviourBase? holdKestrandeCard;

    /// <summary>The press has lasted too long for a tap.</summary>
    protected bool isKestrandeHolding { get; private set; }

    private static InputState Input => World.Current.Input;

    public override void OnPointerHold(BattleCardBehaviourBase card) => holdKestrandeCard = card;

    public override void OnPointerUp(BattleCardBehaviourBase card) => holdKestrandeCard = null;

    public override void Update()
    {
        if (OverlapUIManager.Instance.GetTopUIType() is not { } top || !typesOfPanelThatNotBlock.Contains(top.Name)) return;
        // Press comes first, so a press and release within one frame are measured from their own
        // start, with a time of 0, and still count as a tap.
        if (Input.PointerDown) Press();
        if (Input.PointerUp) Release();
        if (Input.PointerHeld) Hold();
    }

    private void Press()
    {
        (isKestrandeHolding, holdTime) = (false, 0);
        pressed = BoardPointer.At(Input.PointerPosition);
        isPointerDownAtUI = OverlapUIManager.isClickOnUI();
    }

    /// <summary>Says what the finger rests on.</summary>
    private void Explain()
    {
        var info = BattleInputPanel1.popupInfoPanel;
        if (holdKestrandeCard is { card: { } card })
        {
            Show(EBattlePopupType.Card);
            info.SetData(card, Panel.Executor.ownPlayer, shouldDataSetted: false);
            return;
        }
        // After a press that began on the interface the lookup stays empty, so without a held card
        // the info is hidden.
        var held = isPointerDownAtUI ? default : BoardPointer.At(Input.PointerPosition);
        // Possess is asked first and regardless of ShowsBoardInfo; wonders and slots are explained
        // only while that holds.
        if (held.Possess is { } possess)
        {
            info.HideAllPanel();
            Panel.playerInfoRootPanel.Child_OnPointDown_BuffInfO(possess.GetOwnerPlayer());
        }
        else if (ShowsBoardInfo && held.Wonder is { wonder: { } wonder })
        {
            Show(EBattlePopupType.Slot);
            info.SetData(wonder, wonder.ownRace == Panel.Executor.ownPlayer.info.belongRace, shouldDataSetted: false);
        }
        else if (ShowsBoardInfo && held.Slot is { SlotData: { } slot })
        {
            Show(EBattlePopupType.Slot);
            info.SetData(slot, shouldDataSetted: false);
        }
        else info.HideAllPanel();

        void Show(EBattlePopupType page)
        {
            info.ShowPanel(page);
            info.SetPosition();
            // Within one hold the pointer can slide from a Possess to a slot, so the slot page
            // takes back what Child_OnPointDown_BuffInfO was told.
            if (page == EBattlePopupType.Slot) Panel.playerInfoRootPanel.Child_OnPointUp();
        }
    }

    private void Release()
    {
        BattleInputPanel1.popupInfoPanel.HideAllPanel();
        Panel.playerInfoRootPanel.Child_OnPointUp();
        // A press of 0.15 seconds is a tap; one of 0.25 seconds just closes the info. The tap has
        // to come before the reset below, as it needs the pressed place.
        if (!isPointerDownAtUI && !Input.PointerCancelled && holdTime <= HOLD_TIME_THRESHOLD) Tap(BoardPointer.At(Input.PointerPosition));
        (isKestrandeHolding, holdTime, pressed, holdKestrandeCard) = (false, 0, default, null);
    }

    private void Tap(BoardPointer released)
    {
        // Both ends must hit the same object. Pressing slot A and letting go on slot B, with no
        // Possess there, ends in the last branch as nothing selected. Starting and ending on the
        // same Possess calls no handler, unless a slot or wonder matched before.
        if (released.Slot is { } slot && slot == pressed.Slot) OnKestrande_SlotSelect(slot);
        else if (released.Wonder is { } wonder && wonder == pressed.Wonder) OnKestrande_WonderSelect(wonder);
        else if (released.Possess is null || released.Possess != pressed.Possess) OnKestrande_NothingSelect(Input.PointerPosition);
    }

    private void Hold()
    {
        holdTime += Clock.FrameTime;
        // Explain runs again in each frame past this threshold, so the info follows the pointer
        // across the board.
        if (holdTime >= GameDefinitions.Instance.BATTLE_CARD_HOLD_THRESHOLD) Explain();
        if (holdTime >= GameDefinitions.Instance.BATTLE_CARD_KESTRANDE_THRESHOLD) isKestrandeHolding = true;
    }
}
