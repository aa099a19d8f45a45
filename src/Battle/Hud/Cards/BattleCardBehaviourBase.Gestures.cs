/*
 * Turns engine pointer events and the signals of mouseEvent into the Del_ callbacks, passing the
 * card itself so that one handler can serve many cards. Drags are reported directly. Releases come
 * by two ways, OnPointerUp and the hold detector, and both end in Self_OnPointerUp, which decides
 * whether the owner hears of them. InitOnAwake must run after mouseEvent is found, or holds and
 * double taps stay silent.
 */
using Engine;

namespace ZarnGame.Battle;

// What the player does with the card. Its owner attaches what shall happen.
public abstract partial class BattleCardBehaviourBase : IPressHandler, IDragHandler, IClickHandler
{
    /// <summary>Off: presses and releases aren't reported.</summary>
    public bool PointerDownUpClick = true;

    /// <summary>Notices a hold, its end, and a double tap.</summary>
    public MouseEventCallBack? mouseEvent;

    /// <summary>Seconds until a press is a hold; below 0 the setting counts.</summary>
    public float reserveHoldTime = -1;

    [NotCopied] public Action<BattleCardBehaviourBase>? Del_BeginDragging;
    [NotCopied] public Action<BattleCardBehaviourBase>? Del_Dragging;
    [NotCopied] public Action<BattleCardBehaviourBase>? Del_EndDragging;
    [NotCopied] public Action<BattleCardBehaviourBase>? Del_OnPointerDown;
    [NotCopied] public Action<BattleCardBehaviourBase>? Del_OnPointerHold;
    [NotCopied] public Action<BattleCardBehaviourBase>? Del_OnPointerUp;
    [NotCopied] public Action<BattleCardBehaviourBase>? Del_OnDoubleClick;

    [field: NotCopied]
    public bool isHolding { get; protected set; }

    [field: NotCopied]
    public bool isDragging { get; protected set; }

    public virtual void OnBeginDrag(PointerEvent e)
    {
        // Changed before the callback, here and in OnEndDrag, so a handler already reads the new
        // state.
        isDragging = true;
        Del_BeginDragging?.Invoke(this);
    }

    public virtual void OnDrag(PointerEvent e) => Del_Dragging?.Invoke(this);

    public virtual void OnEndDrag(PointerEvent e)
    {
        isDragging = false;
        Del_EndDragging?.Invoke(this);
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (PointerDownUpClick) Del_OnPointerDown?.Invoke(this);
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (PointerDownUpClick) Self_OnPointerUp();
    }

    public virtual void OnPointerClick(PointerEvent e) { }

    /// <summary>
    /// Works before and after InitOnAwake: the stored value is used at wiring, and a detector that
    /// exists is told at once.
    /// </summary>
    public void ResetHoldThreshHold(float seconds)
    {
        reserveHoldTime = seconds;
        if (mouseEvent != null) mouseEvent.ResetHoldThreshHoldTime(seconds);
    }

    /// <summary>Wires the hold detector, if the template has one.</summary>
    public virtual void InitOnAwake()
    {
        if (mouseEvent == null) return;
        var settings = GameDefinitions.Instance;
        // A reserveHoldTime of 0 counts as a set time; only negative values, like the initial -1,
        // fall back to BATTLE_CARD_HOLD_THRESHOLD.
        mouseEvent.InitHoldCallBack(
            reserveHoldTime >= 0 ? reserveHoldTime : settings.BATTLE_CARD_HOLD_THRESHOLD,
            Self_OnPointerHold, Self_OnPointerUp, Self_OnDoubleClick, settings.BATTLE_CARD_NEED_CLICK_DELAY);
    }

    private void Self_OnPointerHold()
    {
        isHolding = true;
        Del_OnPointerHold?.Invoke(this);
    }

    private void Self_OnDoubleClick() => Del_OnDoubleClick?.Invoke(this);

    private void Self_OnPointerUp()
    {
        // Cleared ahead of the checks, so the hold ends even when the release isn't reported.
        isHolding = false;
        // The flag is tested again because the detector calls this method without passing through
        // OnPointerUp.
        if (!PointerDownUpClick || Object.World.Input.PointerCancelled) return;
        // Locked cards and those that ScriptedInput refuses drop only the release; press, hold and
        // drag still reach the owner.
        if (!ScriptedInput.AllowsCard(card) || card?.cardBaseExcel is { IsLockedCard: true }) return;
        Del_OnPointerUp?.Invoke(this);
    }
}
