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
        typeof(BattleInputPanel1), typeof(BattleCardControlArea), typeof(PlayerSelectPanelGaiVer2), typeof(StepControlPanelGai),
    ];

    /// <summary>Slots and wonders are explained only while one of these is on top.</summary>
    private static readonly HashSet<Type> typesOfPanelThatAllowSlotOperation = [typeof(BattleInputPanel1), typeof(BattleCardControlArea)];

    /// <summary>The press has lasted too long for a click.</summary>
    public static bool isKestrandeHolding => Clock.RealTime - Pointer.PressedAt >= GameDefinitions.Instance.BATTLE_CARD_KESTRANDE_THRESHOLD;

    /// <summary>A popup lies over the battle that isn't a part of playing a card.</summary>
    protected static bool IsCovered => OverlapUIManager.Instance.currentPopup is { IsShow: true } popup && !typesOfPanelThatNotBlock.Contains(popup.GetType());

    private ref BoardPress Press => ref Panel.press;

    private static InputState Input => World.Current.Input;

    /// <summary>The pointer is over a player's block, for example.</summary>
    private static bool ExplainsItself => Pointer.Over is { } over && over.GetComponentInParent<ExplainedArea>() != null;

    public override void OnPointerHold(BattleCardBehaviourBase card) => Press.Card = card;

    public override void OnPointerUp(BattleCardBehaviourBase card) => Press.Card = null;

    public override void Update()
    {
        if (OverlapUIManager.Instance.GetTopUIType() is not { } top || !typesOfPanelThatNotBlock.Contains(top))
        {
            // The release may happen under the popup, unseen from here.
            if (Press.Down is not null || Press.InfoOpenedAt is not null) HideInfo();
            Press = default;
            return;
        }
        var explainsBoard = typesOfPanelThatAllowSlotOperation.Contains(top);
        ReadRightButton(explainsBoard);
        if (Input.PointerDown) Begin();
        if (Input.PointerUp) Release();
        if (Input.PointerHeld && Press.Down is not null) Hold(explainsBoard);
    }

    private void ReadRightButton(bool explainsBoard)
    {
        if (Input.SecondaryDown || Input.SecondaryHeld)
        {
            if (ExplainsItself) return;
            var over = Pointer.Over;
            var card = over is null ? null : over.GetComponentInParent<BattleCardBehaviourBase>();
            Press.InfoOpenedAt = Explain(card, !OverlapUIManager.IsPointerOnUI, explainsBoard)
                ? (Input.PointerPosition, World.Current.Screen.Version) : null;
        }
        else if (Press.InfoOpenedAt is var (place, screen)
            && (Input.TakeDown(Key.Escape) || Input.AnyKeyDown || screen != World.Current.Screen.Version
                || Vector2.Distance(place, Input.PointerPosition) > LeavesInfoAt * World.Current.Screen.Height))
        {
            HideInfo();
        }
    }

    private void Begin()
    {
        Press.HoldTime = 0;
        Press.Down = Panel.bottomArea.UnderPointer();
        // On the board, too, a click can play a card.
        Press.IsOnInterface = OverlapUIManager.isClickOnUI() || !Pointer.IsPressFor(Panel.bottomArea.Object);
        // What a lesson lays over the screen keeps its clicks.
        Press.ClosesCard = (!Press.IsOnInterface || Pointer.Over is { } over && over.GetComponentInParent<BattleDiceArea>() != null)
            && Panel.bottomArea.IsClosedByClickAt(Input.PointerPosition);
    }

    private void Hold(bool explainsBoard)
    {
        Press.HoldTime += Clock.FrameTime;
        if (Press.HoldTime < GameDefinitions.Instance.BATTLE_CARD_HOLD_THRESHOLD || Panel.currentUsingCard is { isDragging: true }) return;
        if (Press.Card is { isDragging: true }) HideInfo();
        else Explain(Press.Card, !Press.IsOnInterface, explainsBoard);
    }

    private void Release()
    {
        HideInfo();
        var clicked = !Press.IsOnInterface && !Input.PointerCancelled && Press.HoldTime <= HOLD_TIME_THRESHOLD ? Press.Down : null;
        var closes = Press.ClosesCard && !Input.PointerCancelled && Panel.bottomArea.IsClosedByClickAt(Input.PointerPosition);
        Press = default;
        if (closes) Panel.bottomArea.CloseCard();
        else if (clicked is { } down) Click(down, Panel.bottomArea.UnderPointer());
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
            HideInfo();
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
        Press.InfoOpenedAt = null;
        BattleInputPanel1.popupInfoPanel.HideAllPanel();
        if (!ExplainsItself) Panel.playerInfoRootPanel.Child_OnPointUp();
    }
}
