namespace ZarnGame.Ui;

/// <summary>What an element does on its way in and out. An override that leaves out the base's "over" keeps <see cref="isDeleting"/> set.</summary>
public abstract partial class UIBase
{
    public virtual void OnShow() { }

    public virtual void OnShowAnimation()
    {
        if (!Animator!.SetTrigger("PopUp")) ShowStateLeft();
    }

    public virtual void OnShowOver() => isDeleting = false;

    /// <summary>The show animation calls it at its start.</summary>
    public virtual void OnShowAnimationStart()
    {
        awaitsStart = false;
        if (container != null) container.Active = true;
    }

    public virtual void OnShowAnimationOverGai()
    {
        if (container != null) container.Active = true;
        OnShowOver();
        RunShowCallback();
        isDeleting = false;
    }

    /// <summary>Everything is about to be switched off before a battle, to come back after it. What closes itself here doesn't come back.</summary>
    public virtual void OnHideFromSaveComebackPanel() { }

    /// <summary>It is back after a battle as it was before, and has to catch up with what has changed since.</summary>
    public virtual void OnComeback() { }

    /// <summary>Another popup opens above this one.</summary>
    public virtual void OnPushedIntoPopupStack() { }

    public virtual void OnHide() { }

    /// <summary>Called when it closes, with or without hooks. Elements are reused, so one caller's callbacks must not reach the next.</summary>
    protected internal virtual void ForgetCaller() { }

    public virtual void OnHideAnimation()
    {
        if (!Animator!.SetTrigger("Close")) HideStateLeft();
    }

    public virtual void OnHideOver() => isDeleting = false;

    public virtual void OnHideAnimationOverGai()
    {
        isDeleting = false;
        if (container != null) container.Active = false;
        var call = animationHideCallback;
        animationHideCallback = null;
        call?.Invoke();
    }

    public void OnHideAnimationOver() { }

    /// <summary>The back key was pressed while this was on top.</summary>
    public virtual void OnPress_SmartphonePrev() { }

    /// <summary>
    /// Runs each frame while the element is shown, for countdowns and the like. <see cref="OnFrame"/> also runs while it is hidden, because only
    /// its container is switched off.
    /// </summary>
    protected virtual void OnFrameWhileShown() { }

    protected override void OnFrame()
    {
        if (IsShow && !isDeleting && (this is not UIPanelBase || OverlapUIManager.Instance.currentPanel == this)) OnFrameWhileShown();
    }

    /// <summary>Shown again while it was being shown, it leaves the state and enters it anew.</summary>
    internal void ShowStateEntered()
    {
        if (motion == Motion.None) motion = Motion.Showing;
    }

    /// <summary>The animator has left the state that shows the element, at its end or early.</summary>
    internal void ShowStateLeft()
    {
        if (motion == Motion.Hiding) return;
        motion = Motion.None;
        awaitsStart = false;
        OnShowAnimationOverGai();
    }

    /// <summary>The animator has left the state that hides the element, at its end or early.</summary>
    internal void HideStateLeft()
    {
        // Shown again on its way out: Show has ended the hiding already.
        if (motion == Motion.Showing) return;
        motion = Motion.None;
        OnHideAnimationOverGai();
    }

    private void RunShowCallback()
    {
        var call = animationShowCallback;
        animationShowCallback = null;
        call?.Invoke();
    }
}
