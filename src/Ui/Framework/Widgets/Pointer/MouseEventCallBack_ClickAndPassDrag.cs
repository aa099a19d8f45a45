/*
 * Forwards a row's drag events to the scroll view it belongs to, and raises `clickEvent` only for
 * clicks that arrive while `hasDrag` is unset.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>A row that can be clicked and still lets the list around it be dragged; a drag is no click.</summary>
[NeedsRect]
public class MouseEventCallBack_ClickAndPassDrag : Component, IClickHandler, IDragHandler
{
    public ControlEvent clickEvent = new();
    [NotCopied] private bool hasDrag;
    [NotCopied] private ButtonAnimationComponent? linkedButton;

    /// <summary>
    /// Looked up again for each event, so a row moved to another list drags that one; null if there
    /// is no scroll view.
    /// </summary>
    private SceneObject? List => GetComponentInParent<ScrollView>() is { } view ? view.Object : null;

    public virtual void OnPointerClick(PointerEvent e)
    {
        // The flag is cleared in `OnEndDrag`, so a click that ends a drag is dropped only if it
        // arrives before that call.
        if (!hasDrag) clickEvent.Invoke();
    }

    public virtual void OnDragPossible(PointerEvent e) => e.Send<IDragHandler>(List, static (to, e) => to.OnDragPossible(e));

    public virtual void OnBeginDrag(PointerEvent e)
    {
        hasDrag = true;
        e.Send<IDragHandler>(List, static (to, e) => to.OnBeginDrag(e));
        if (linkedButton != null) linkedButton.SetDragged();
    }

    public virtual void OnDrag(PointerEvent e) => e.Send<IDragHandler>(List, static (to, e) => to.OnDrag(e));

    public virtual void OnEndDrag(PointerEvent e)
    {
        hasDrag = false;
        e.Send<IDragHandler>(List, static (to, e) => to.OnEndDrag(e));
    }

    protected override void OnCreated() => linkedButton = GetComponent<ButtonAnimationComponent>();
}
