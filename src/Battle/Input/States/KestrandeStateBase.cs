using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The player clicks a card, then its target. This class reads clicks on the board, and shows the information about
/// whatever is held or right-clicked. Derived states decide what a click does.
/// </summary>
public abstract class KestrandeStateBase(BattleInputPanel1 panel) : BattleInputPanel1StateBase(panel)
{
    /// <summary>Seconds that a click on the board may last.</summary>
    private const float HOLD_TIME_THRESHOLD = 0.5f;

    /// <summary>Information opened by a right click closes when the pointer has moved this share of the screen's height.</summary>
    private const float LeavesInfoAt = 0.08f;

    /// <summary>The board takes clicks while one of these is on top.</summary>
    private static readonly HashSet<Type> typesOfPanelThatNotBlock =
    [
        typeof(BattleInputPanel1), typeof(BattleCardControlArea), typeof(PlayerSelectPanelGai), typeof(PlayerSelectPanelGaiVer2),
        typeof(StepControlPanelGai), typeof(BattleWonder_ReconstructPanel),
    ];

    /// <summary>Slots and wonders are explained only while one of these is on top.</summary>
    private static readonly HashSet<Type> typesOfPanelThatAllowSlotOperation = [typeof(BattleInputPanel1), typeof(BattleCardControlArea)];

    private float holdTime;
    private bool isPointerDownAtUI;
    private bool closesCard;

    /// <summary><c>null</c> unless this state saw the press begin.</summary>
    private BoardPointer? pressed;
    private BattleCardBehaviourBase? holdKestrandeCard;

    /// <summary>Where the right button opened the information that is still shown.</summary>
    private Vector2? infoOpenedAt;

    /// <summary>The press has lasted too long for a click, whichever state saw it begin.</summary>
    public static bool isKestrandeHolding => Clock.RealTime - Pointer.PressedAt >= GameDefinitions.Instance.BATTLE_CARD_KESTRANDE_THRESHOLD;

    private static InputState Input => World.Current.Input;

    /// <summary>The pointer is over a player's block, for example.</summary>
    private static bool ExplainsItself => Pointer.Over is { } over && over.GetComponentInParent<ExplainedArea>() != null;

    public override void OnPointerHold(BattleCardBehaviourBase card) => holdKestrandeCard = card;

    public override void OnPointerUp(BattleCardBehaviourBase card) => holdKestrandeCard = null;

    public override void OnLeaveState() => EndPress();

    private void EndPress()
    {
        if (pressed is not null || infoOpenedAt is not null) HideInfo();
        ForgetPress();
    }

    public override void Update()
    {
        if (OverlapUIManager.Instance.GetTopUIType() is not { } top || !typesOfPanelThatNotBlock.Contains(top))
        {
            // The release may happen under the popup, unseen from here.
            EndPress();
            return;
        }
        var explainsBoard = typesOfPanelThatAllowSlotOperation.Contains(top);
        ReadRightButton(explainsBoard);
        if (Input.PointerDown) Press();
        if (Input.PointerUp) Release();
        if (Input.PointerHeld && pressed is not null) Hold(explainsBoard);
    }

    private BoardPointer UnderPointer() => Panel.bottomArea.Narrow(BoardPointer.At(Input.PointerPosition));

    private void ReadRightButton(bool explainsBoard)
    {
        if (Input.SecondaryDown || Input.SecondaryHeld)
        {
            if (ExplainsItself) return;
            var over = Pointer.Over;
            var card = over is null ? null : over.GetComponentInParent<BattleCardBehaviourBase>();
            infoOpenedAt = Explain(card, !OverlapUIManager.IsPointerOnUI, explainsBoard) ? Input.PointerPosition : null;
        }
        else if (infoOpenedAt is { } opened
            && (Input.TakeDown(Key.Escape) || Input.AnyKeyDown || Vector2.Distance(opened, Input.PointerPosition) > LeavesInfoAt * World.Current.Screen.Height))
        {
            HideInfo();
        }
    }

    private void Press()
    {
        holdTime = 0;
        pressed = UnderPointer();
        isPointerDownAtUI = OverlapUIManager.isClickOnUI();
        // What a lesson lays over the screen keeps its clicks.
        closesCard = (!isPointerDownAtUI || Pointer.Over is { } over && over.GetComponentInParent<BattleDiceArea>() != null)
            && Panel.bottomArea.IsClosedByClickAt(Input.PointerPosition);
    }

    private void Hold(bool explainsBoard)
    {
        holdTime += Clock.FrameTime;
        if (holdTime < GameDefinitions.Instance.BATTLE_CARD_HOLD_THRESHOLD || Panel.currentUsingCard is { isDragging: true }) return;
        if (holdKestrandeCard is { isDragging: true }) HideInfo();
        else Explain(holdKestrandeCard, !isPointerDownAtUI, explainsBoard);
    }

    private void Release()
    {
        HideInfo();
        var clicked = !isPointerDownAtUI && !Input.PointerCancelled && holdTime <= HOLD_TIME_THRESHOLD ? pressed : null;
        var closes = closesCard && !Input.PointerCancelled && Panel.bottomArea.IsClosedByClickAt(Input.PointerPosition);
        ForgetPress();
        if (closes) Panel.bottomArea.CloseCard();
        else if (clicked is { } down) Click(down, UnderPointer());
    }

    private void Click(BoardPointer down, BoardPointer up)
    {
        if (up.Slot is { } slot && slot == down.Slot) OnKestrande_SlotSelect(slot);
        else if (up.Wonder is { } wonder && wonder == down.Wonder) OnKestrande_WonderSelect(wonder);
        else if (up.Possess is null || up.Possess != down.Possess) OnKestrande_NothingSelect();
    }

    /// <summary>Shows the information about a card, or else about what lies under the pointer.</summary>
    /// <returns>Whether there is any.</returns>
    private bool Explain(BattleCardBehaviourBase? widget, bool isOverBoard, bool explainsBoard)
    {
        if (Panel.inputExecutor is not { ownPlayer: var own }) return false;
        var info = BattleInputPanel1.popupInfoPanel;
        var held = isOverBoard ? BoardPointer.At(Input.PointerPosition) : default;
        if (widget is { card: { } card })
        {
            Show(EBattlePopupType.Card);
            info.SetData(card, own, shouldDataSetted: false);
        }
        else if (held.Possess is { } possess)
        {
            info.HideAllPanel();
            Panel.playerInfoRootPanel.Child_OnPointDown_BuffInfO(possess.GetOwnerPlayer());
        }
        else if (isOverBoard && BoardPointer.FrontPlayerAt(Input.PointerPosition) is { } player)
        {
            info.HideAllPanel();
            Panel.playerInfoRootPanel.Child_OnPointDown_CharacterInfO(player);
        }
        else if (explainsBoard && held.Wonder is { wonder: { } wonder })
        {
            Show(EBattlePopupType.Slot);
            info.SetData(wonder, wonder.ownRace == own.info.belongRace, shouldDataSetted: false);
        }
        else if (explainsBoard && held.Slot is { SlotData: { } slot })
        {
            Show(EBattlePopupType.Slot);
            info.SetData(slot, shouldDataSetted: false);
        }
        else
        {
            info.HideAllPanel();
            return false;
        }

        return true;

        void Show(EBattlePopupType page)
        {
            info.ShowPanel(page);
            info.SetPosition();
            Panel.playerInfoRootPanel.Child_OnPointUp();
        }
    }

    private void HideInfo()
    {
        infoOpenedAt = null;
        BattleInputPanel1.popupInfoPanel.HideAllPanel();
        if (!ExplainsItself) Panel.playerInfoRootPanel.Child_OnPointUp();
    }

    private void ForgetPress()
    {
        holdTime = 0;
        pressed = null;
        closesCard = false;
        holdKestrandeCard = null;
    }
}
