/*
 * Shows a number at full strength for RemainingTime, then lowers the canvas group's alpha over
 * fadeOutTime until it is invisible. SetNumber starts this and OnFrame moves it on from FinishAdd
 * through FadingOut to Normal. Changes of state go through Enter, which restarts passTime, so each
 * duration counts from the start of its state.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Says for a moment how much was gained, and fades away.</summary>
[NeedsRect]
public class LifeTimeScrollingNumberPanel : Component
{
    [Part] public UI_ScrollingNumber scrollNumber = null!;

    /// <summary>Defaults to the canvas group on the same object.</summary>
    public CanvasGroup? canvasG;
    public float RemainingTime = 3;
    public float fadeOutTime = 0.5f;
    [NotCopied] private float passTime;

    [field: NotCopied]
    public CountDownState nowState { get; private set; }

    public enum CountDownState
    {
        Normal = 0,
        Adding = 1,
        FinishAdd = 2,
        FadingOut = 3,
    }

    public void SetNumber(double target, bool shouldJump = false, Action<int>? OnUpdateNumber = null, string numFormat = "", Action? finishCallBack = null)
    {
        scrollNumber.SetNumberForce(target, OnUpdateNumber, numFormat);
        // A new number during the fade brings back full alpha and the whole waiting time.
        Enter(CountDownState.FinishAdd, alpha: 1);
        finishCallBack?.Invoke();
    }

    protected override void OnCreated()
    {
        if (canvasG == null) canvasG = GetComponent<CanvasGroup>();
        // SetNumber may already have run, and hiding the panel then would swallow its number.
        if (nowState == CountDownState.Normal) Enter(CountDownState.Normal, alpha: 0);
    }

    protected override void OnFrame()
    {
        passTime += Object.World.Clock.FrameTime;
        if (nowState == CountDownState.FinishAdd && passTime >= RemainingTime) Enter(CountDownState.FadingOut, alpha: 1);
        else if (nowState == CountDownState.FadingOut)
        {
            // With a fadeOutTime of 0.5, 0.2 seconds into the fade leave an alpha of 0.6.
            var left = 1 - (passTime / fadeOutTime);
            if (left > 0) Show(left);
            else Enter(CountDownState.Normal, alpha: 0);
        }
    }

    private void Enter(CountDownState state, float alpha)
    {
        nowState = state;
        passTime = 0;
        Show(alpha);
    }

    private void Show(float alpha)
    {
        if (canvasG != null) canvasG.Alpha = alpha;
    }
}
