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
        nameof(BattleInputPanel1), nameof(BattleCardControlArea), "PlayerSelectPanelGai", "PlayerSelectPanelGaiVer2", "StepControlPanelGai",
        "BattleWonder_ReconstructPanel",
    ];

    private float holdTime;
    private bool isPointerDownAtUI;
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

    private void Release()
    {
        if (!isPointerDownAtUI && !Input.PointerCancelled && holdTime <= HOLD_TIME_THRESHOLD) Tap(BoardPointer.At(Input.PointerPosition));
        (isKestrandeHolding, holdTime, pressed, holdKestrandeCard) = (false, 0, default, null);
    }

    private void Tap(BoardPointer released)
    {
        if (released.Slot is { } slot && slot == pressed.Slot) OnKestrande_SlotSelect(slot);
        else if (released.Wonder is { } wonder && wonder == pressed.Wonder) OnKestrande_WonderSelect(wonder);
        else if (released.Possess is null || released.Possess != pressed.Possess) OnKestrande_NothingSelect(Input.PointerPosition);
    }

    private void Hold()
    {
        holdTime += Clock.FrameTime;
        if (holdTime >= GameDefinitions.Instance.BATTLE_CARD_KESTRANDE_THRESHOLD) isKestrandeHolding = true;
    }
}
