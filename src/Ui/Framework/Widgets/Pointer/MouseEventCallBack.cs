using Engine;

namespace ZarnGame.Ui;

/// <summary>Tells a press that lasts, its end, and two presses shortly after each other.</summary>
[NeedsRect]
public class MouseEventCallBack : Component, IPressHandler
{
    [NotCopied] public Action? DownAction;
    [NotCopied] public Action? ClickAction;
    [NotCopied] public Action? DoubleClickAction;

    /// <summary>Once per press, when it has lasted longer than <see cref="thresholdHold"/>.</summary>
    [NotCopied] public Action? HoldAction;

    /// <summary>The end of such a press.</summary>
    [NotCopied] public Action? ReleaseAction;

    /// <summary>Seconds.</summary>
    public float thresholdHold;

    /// <summary>Seconds between the two presses of a double click, at most.</summary>
    public float clickdelay = 0.5f;
    public bool needClickDelay;
    [NotCopied] private bool isDown;
    [NotCopied] private bool isHolding;
    [NotCopied] private float downTime;
    [NotCopied] private int clicked;
    [NotCopied] private double clicktime;

    public void InitHoldCallBack(float threshHoldTime, Action? HoldAction, Action? ReleaseAction, Action? DoubleClickAction, bool needClickDelay)
    {
        thresholdHold = threshHoldTime;
        this.HoldAction = HoldAction;
        this.ReleaseAction = ReleaseAction;
        this.DoubleClickAction = DoubleClickAction;
        this.needClickDelay = needClickDelay;
    }

    public void ResetHoldThreshHoldTime(float seconds) => thresholdHold = seconds;

    public virtual void OnPointerDown(PointerEvent e)
    {
        clicked++;
        if (clicked == 1) clicktime = Clock.GameTime;
        else
        {
            var isDouble = Clock.GameTime - clicktime < clickdelay;
            // A pair is over either way; the next press begins a new one.
            clicked = 0;
            clicktime = 0;
            if (isDouble) DoubleClickAction?.Invoke();
        }
        isDown = true;
        isHolding = false;
        downTime = 0;
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        var wasHolding = isHolding;
        isDown = false;
        isHolding = false;
        downTime = 0;
        if (wasHolding) ReleaseAction?.Invoke();
    }

    protected override void OnFrame()
    {
        if (!isDown) return;
        downTime += Clock.FrameTime;
        if (isHolding || downTime <= thresholdHold) return;
        isHolding = true;
        HoldAction?.Invoke();
    }
}
