/*
 * Handles the drag of a card from pick-up to release. The pick-up stores the slots in reach, each
 * move shifts the card and redraws the marks when the target below it changes, and the release
 * cleans up and then sells or aims the card. The reach, the target and the dragging flag are
 * shared between these steps, so they have to run in this order for one card.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The own turn in a lesson: cards are dragged onto the board. A card that is let go over its target is played; what it
/// still needs is asked for then.
/// </summary>
public partial class ActionState(BattleInputPanel1 panel) : OwnTurnState(panel)
{
    /// <summary>
    /// Computed at pick-up and not renewed during the drag; empty if the own player stands on no
    /// slot.
    /// </summary>
    private List<MapGridSlot> targetSlots = [];

    /// <summary>Of the board, below the dragged card.</summary>
    private BoardPointer under;

    /// <summary>The card is far enough from the hand to be played when it is let go.</summary>
    private bool isDragging;

    private static Vector2 Pointer => World.Current.Input.PointerPosition;

    private PlayerBase OwnPlayer => Panel.Executor.ownPlayer;

    public override void BeginDragging(BattleCardBehaviourBase widget)
    {
        if (widget is not { card: { } card }) return;
        Panel.PickUp(widget);
        BattleInputPanel1.popupInfoPanel.SetData(card, OwnPlayer, shouldDataSetted: true);
        // A card from the deck can't be sold, so it gets no trash can.
        CardLooks.Show(Panel.handPanelV3.trashCanPanel, !card.isFromDeck);
        targetSlots = OwnPlayer.currentSlot is { } slot
            ? MapDistanceComputer.GetAllowPosition(Panel.Executor.controller.dataModel.mapData,
                slot.GetCoordinate(), OwnPlayer.currentDirection, card.GetDistance())
            : [];
    }

    public override void Dragging(BattleCardBehaviourBase widget)
    {
        if (widget is not { card: { } card }) return;
        var canvas = OverlapUIManager.Instance.myCanvas;
        // If the pointer can't be converted, the card stays where it was.
        if (ScreenPoints.ToWorld(canvas.Transform, Pointer, canvas.Camera, out var place)) widget.Transform.Position = place;
        // The old value shows when the card crosses the border of the hand area. For hand, board,
        // board, hand, the use effect starts once, at the first board call, and the marks are
        // cleared once, at the last.
        var wasDragging = isDragging;
        isDragging = !IsInside(Panel.bottomArea.handCardCancelArea);
        if (isDragging)
        {
            // The card is explained no longer: it is on its way.
            BattleInputPanel1.popupInfoPanel.HideAllPanel();
            if (BattleInputPanel1.EdgeScrolling is { } view) view.CheckAndSetCameraFirstTime();
            if (!wasDragging) widget.Trigger_Using(true);
            var now = BoardPointer.At(Pointer);
            // Redraws only on entering the board or when the target changes; the assignment inside
            // the call remembers the new target.
            if (!wasDragging || now != under) Mark(card, under = now);
        }
        else
        {
            // Back over the hand, the explanation returns only if the press has lasted long enough
            // to count as holding.
            if (isKestrandeHolding) BattleInputPanel1.popupInfoPanel.ShowPanel(EBattlePopupType.Card);
            if (wasDragging) Unmark(widget);
        }
        Panel.handPanelV3.SetTrashCan(IsOverTrashCan(card));
    }

    public override void OnDoubleClick(BattleCardBehaviourBase card) =>
        OverlapUIManager.Instance.ShowLifeTimeMessage(Localizer.GetLocalization("UITextCategory", "DragToUseCard"));

    public override void EndDragging(BattleCardBehaviourBase widget)
    {
        if (widget is not { card: { } card }) return;
        CardLooks.Show(Panel.handPanelV3.trashCanPanel, false);
        Unmark(widget);
        widget.SetCardNowOperateType(EOperateType.Idle);
        // A cancelled pointer neither sells nor plays the card, but the cleaning up around this
        // line still runs.
        if (!World.Current.Input.PointerCancelled) Drop(card);
        // Reset after the drop, which reads it to tell a release over the board from one over the
        // hand.
        isDragging = false;
        // Only now: the target was looked up in the zoomed view.
        if (BattleInputPanel1.EdgeScrolling is { } view) view.ResetCamera();
        // The drop may have changed the type that was set to idle above; only a card that is still
        // idle takes touches again here.
        if (widget._operateType == EOperateType.Idle) widget.SetRaycastTarget(true);
        // If the drop has opened a question, the bottom area is no longer idle and the card in use
        // must be kept for it.
        if (Panel.bottomArea.currentState == EBattleBState.PlayerIdle) Panel.currentUsingCard = null;
        Panel.RefreshUI(EUIType.Hand | EUIType.Skill);
    }

    protected virtual void Drop(AbstractZarnCardBase card)
    {
        // Selling comes first. A card that is not over the trash can, or whose sale fails, is
        // aimed, provided it has left the hand area.
        if (!(IsOverTrashCan(card) && Sell(card)) && isDragging) Aim(card);
    }

    private void Unmark(BattleCardBehaviourBase widget)
    {
        widget.Trigger_Using(false);
        Panel.ResetAllSlots();
    }

    private bool IsOverTrashCan(AbstractZarnCardBase card) =>
        !card.isFromDeck && Panel.handPanelV3.trashCanPanel is { Rect: { } trash } && IsInside(trash);

    private static bool IsInside(RectTransform area) => ScreenPoints.IsInside(area, Pointer, OverlapUIManager.Instance.myCanvas.Camera);

    /// <summary>Lights what the card reaches, and what it would hit if it were let go now.</summary>
    private void Mark(AbstractZarnCardBase card, BoardPointer target)
    {
        Panel.ResetAllSlots();
        if (ClientBattleControllerBase.Instance is not { } battle) return;
        // Cards for wonders light only the wonders they fit, and no slots.
        if (card.GetDistance().rule == EDistanceRule.Wonders)
        {
            foreach (var view in battle.wonderBehaTable.Values.Where(view => CanAimAt(card, view)))
            {
                if (view == target.Wonder) view.SetBlink_02();
                else view.SetBlink_01();
            }
            return;
        }
        foreach (var slot in targetSlots)
        {
            if (battle.GetDisplaySlot(slot.x, slot.y) is { } view) view.SetBlink_01();
        }
        // The aimed slot must be among those in reach, or no hit is marked. They are matched by
        // coordinates, since one comes from the display and the others from the map.
        if (target.Slot is not { } aimed || targetSlots.Find(slot => slot.x == aimed.x && slot.y == aimed.y) is not { } middle) return;
        // Runs after the reach marks, so a slot that is both reached and hit ends up with the
        // second blink.
        foreach (var slot in card.GetMarkedSlots(battle.dataModel, new() { casterIndex = OwnPlayer.playerIndex, targetSlot = middle.GetCoordinate() }))
        {
            if (battle.GetDisplaySlot(slot.x, slot.y) is { } view) view.SetBlink_02();
        }
    }

    private bool CanAimAt(AbstractZarnCardBase card, WonderBehavior view) => view.wonder is { } wonder
        && card.FitsWonder(wonder, Panel.Executor.controller.runtimeModel, new() { casterIndex = OwnPlayer.playerIndex });
}
