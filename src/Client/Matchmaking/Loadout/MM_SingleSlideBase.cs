/*
 * Opens and closes one drawer through animator triggers and reports each step to its owner through
 * four delegates. The start callbacks are invoked here together with the triggers, while the
 * finish callbacks come from the two state hooks below. Subclasses supply the content in Refresh.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A button with a drawer. Whether the drawer is open is the state of the slide's animator.</summary>
[NeedsRect]
public abstract class MM_SingleSlideBase : Component
{
    [NotCopied] public Action<MM_SingleSlideBase>? delegateStartOpen;
    [NotCopied] public Action<MM_SingleSlideBase>? delegateFinishOpen;
    [NotCopied] public Action<MM_SingleSlideBase>? delegateStartClose;
    [NotCopied] public Action<MM_SingleSlideBase>? delegateFinishClose;
    [Part] private Canvas canvasButton = null!;
    [Part] protected Canvas canvasContent = null!;

    /// <summary>
    /// Both this and IsClosed are false while the drawer moves or its animator is inactive, so one
    /// is not the opposite of the other.
    /// </summary>
    public bool IsSliderOpen => mAnimator.IsActiveAndEnabled && mAnimator.IsInState("Opened");

    public bool IsClosed => mAnimator.IsActiveAndEnabled && mAnimator.IsInState("Closed");

    private Animator mAnimator => GetComponent<Animator>()!;

    public abstract void Refresh();

    /// <summary>Ignored while the drawer moves.</summary>
    public void OnClick_MainButton()
    {
        if (IsSliderOpen) Close();
        else if (IsClosed)
        {
            mAnimator.SetTrigger("Open");
            Callback_StartOpen();
        }
    }

    public void Close()
    {
        if (mAnimator.IsActiveAndEnabled) mAnimator.SetTrigger("Close");
        // Reported even when the animator is inactive, so that the owner still forgets the open
        // drawer and hides its mask.
        Callback_StartClose();
    }

    public void SetCanvasOrder(int order, int offset, string? sortLayerName)
    {
        canvasButton.Order = order;
        // With order 3 and offset 1 the button lies at 3 and the drawer above it at 4.
        canvasContent.Order = order + offset;
        if (sortLayerName is not null) canvasButton.SortingLayer = canvasContent.SortingLayer = sortLayerName;
    }

    public void Callback_StartOpen() => delegateStartOpen?.Invoke(this);

    public void Callback_StartClose() => delegateStartClose?.Invoke(this);

    public void Callback_Opened() => delegateFinishOpen?.Invoke(this);

    public void Callback_Closed() => delegateFinishClose?.Invoke(this);
}

public class MM_SingleSlideBehaviour_Opened : StateHook
{
    /// <summary>
    /// Runs when the animator leaves the state that carries this hook, not when it enters it.
    /// </summary>
    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponent<MM_SingleSlideBase>() is { } slide) slide.Callback_Opened();
    }
}

public class MM_SingleSlideBehaviour_Closed : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponent<MM_SingleSlideBase>() is { } slide) slide.Callback_Closed();
    }
}
