using System.Collections;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// A screen, popup, bar or cut-in. It sits on the top object of its template; what is seen hangs under
/// <see cref="container"/>. The manager loads it by its class, keeps it hidden until it is shown, and uses it again.
/// </summary>
[NeedsRect]
public abstract partial class UIBase : Component
{
    public SceneObject? container;

    /// <summary>Started by Hide, ended by the next Show or Hide.</summary>
    protected readonly List<Routine> runningCoroutines = [];
    protected Action? animationShowCallback;
    protected Action? animationHideCallback;
    [NotCopied] private bool isAnimatorCheck;
    [NotCopied] private Animator? mAnimator;
    [NotCopied] private Motion motion;

    /// <summary>It is shown, but its animation hasn't called <see cref="OnShowAnimationStart"/> yet.</summary>
    [NotCopied] private bool awaitsStart;
    private Action? whenHidden;

    private enum Motion
    {
        None,
        Showing,
        Hiding,
    }

    /// <summary>On its way out: further calls of Hide are ignored.</summary>
    [field: NotCopied]
    public bool isDeleting { get; protected set; }

    /// <summary>Whether its container is active.</summary>
    public bool IsShow => container != null && container.Active;

    /// <summary>Shown, or about to be: its animation may not have switched the content on yet.</summary>
    public bool IsOpen => !isDeleting && (IsShow || motion == Motion.Showing);

    /// <summary>Counts close requests, shown or not, so that callers can detect a close since they last looked.</summary>
    internal int Closings { get; private set; }

    /// <summary>Survives the clean-up of hidden elements.</summary>
    public virtual bool isImportant => false;

    /// <summary>Survives it while a battle runs.</summary>
    public virtual bool isImportantDurringBattle => false;

    /// <summary>Stays on when everything else is switched off.</summary>
    public virtual bool isVeryImportant => false;

    public Animator? Animator
    {
        get
        {
            if (isAnimatorCheck) return mAnimator;
            isAnimatorCheck = true;
            return mAnimator = GetComponent<Animator>();
        }
    }

    public RectTransform rectTransform => Object.Rect;

    /// <summary>An inactive element can't be animated: it shows and hides immediately and its callbacks still run.</summary>
    private bool CanMove => Animator is { HasDefinition: true, IsActiveAndEnabled: true };

    /// <param name="onFinishCallback">Called when it is fully shown.</param>
    public void Show(Action? onFinishCallback = null)
    {
        StopAllRunningCoroutines();
        EndRunningHide();
        isDeleting = false;
        ShowInternal(onFinishCallback);
    }

    /// <param name="onFinishCallback">Called when it is fully hidden; dropped when it is closing already.</param>
    public void Hide(Action? onFinishCallback = null)
    {
        Closings++;
        if (isDeleting) return;
        isDeleting = true;
        ForgetCaller();
        StopAllRunningCoroutines();
        // Closed during its show animation: still run the pending show callback.
        if (motion == Motion.Showing) RunShowCallback();
        whenHidden = onFinishCallback ?? Nothing;
        var hiding = StartRoutine(HideInternal(RunWhenHidden));
        if (hiding.IsRunning) runningCoroutines.Add(hiding);
    }

    /// <summary>Counts a close request when there was nothing to hide.</summary>
    internal void CountClosing() => Closings++;

    /// <summary>Ends a running hide animation, and runs its callback, before the element is shown again.</summary>
    public void EndRunningHide()
    {
        if (whenHidden is null) return;
        StopAllRunningCoroutines();
        OnHideAnimationOverGai();
        RunWhenHidden();
    }

    /// <summary>Hides immediately, without hooks. A running animation is dropped, or it would switch the content again at its end.</summary>
    public void SwitchOff()
    {
        EndRunningHide();
        SwitchContent(false);
    }

    /// <summary>The counterpart of <see cref="SwitchOff"/>.</summary>
    internal void SwitchOn()
    {
        EndRunningHide();
        SwitchContent(true);
    }

    /// <summary>What was switched off in the moment in which it came in hasn't filled itself yet.</summary>
    internal void MakeUpForStart()
    {
        if (awaitsStart && motion == Motion.None) OnShowAnimationStart();
    }

    private void SwitchContent(bool on)
    {
        if (container != null) container.Active = on;
        if (motion == Motion.None) return;
        motion = Motion.None;
        Object.Active = false;
        Object.Active = true;
    }

    protected void StopAllRunningCoroutines()
    {
        foreach (var routine in runningCoroutines) routine.Stop();
        runningCoroutines.Clear();
    }

    protected virtual void ShowInternal(Action? onFinishCallback)
    {
        OnShow();
        if (!CanMove)
        {
            motion = Motion.None;
            if (container != null) container.Active = true;
            OnShowOver();
            onFinishCallback?.Invoke();
            return;
        }
        motion = Motion.Showing;
        awaitsStart = true;
        if (onFinishCallback is not null) animationShowCallback = onFinishCallback;
        OnShowAnimation();
    }

    protected virtual IEnumerator HideInternal(Action? onFinishCallback)
    {
        OnHide();
        if (!CanMove)
        {
            motion = Motion.None;
            if (container != null) container.Active = false;
            OnHideOver();
            onFinishCallback?.Invoke();
            yield break;
        }
        motion = Motion.Hiding;
        if (onFinishCallback is not null) animationHideCallback = onFinishCallback;
        OnHideAnimation();
    }

    /// <summary>Each hide is answered once, whichever way it ends.</summary>
    private void RunWhenHidden()
    {
        var call = whenHidden;
        whenHidden = null;
        call?.Invoke();
    }

    private static void Nothing() { }
}
