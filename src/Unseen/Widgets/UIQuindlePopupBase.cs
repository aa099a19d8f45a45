/*
 * Runs a popup's show and hide through a View, whose Shown and Hidden events call the handlers
 * that end each animation. ShowInternal and HideInternal store the caller's callback before they
 * start the view. Without a view they switch the container at once and call the callback
 * themselves.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A popup that a <see cref="View"/> on its content shows and hides, in place of an animator.</summary>
public abstract class UIQuindlePopupBase : UIPopupBase
{
    public View? uiView;

    public override void OnShowAnimation()
    {
        OnShowAnimationStart();
        uiView!.Show();
    }

    public override void OnHideAnimation() => uiView!.Hide();

    protected override void OnCreated()
    {
        // A popup without a view has nothing to listen to; its end steps run directly in
        // ShowInternal and HideInternal.
        if (uiView == null) return;
        uiView.Shown.Add(OnShowAnimationOverGai);
        uiView.Hidden.Add(OnHideAnimationOverGai);
    }

    protected override void ShowInternal(Action? onFinishCallback)
    {
        OnShow();
        if (uiView == null)
        {
            if (container != null) container.Active = true;
            OnShowOver();
            onFinishCallback?.Invoke();
            return;
        }
        uiView.IsVisible = false;
        // Stored before the animation starts, so it is there even if the view finishes at once.
        animationShowCallback = onFinishCallback;
        OnShowAnimation();
    }

    protected override IEnumerator HideInternal(Action? onFinishCallback)
    {
        OnHide();
        if (uiView == null)
        {
            if (container != null) container.Active = false;
            OnHideOver();
            onFinishCallback?.Invoke();
            yield break;
        }
        // Closed during its show animation: still run the pending show callback.
        var whenShown = animationShowCallback;
        // Cleared before the call, so the show callback can't run a second time from this field.
        animationShowCallback = null;
        whenShown?.Invoke();
        animationHideCallback = onFinishCallback;
        OnHideAnimation();
    }
}
