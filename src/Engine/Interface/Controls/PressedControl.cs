namespace Engine;

/// <summary>
/// A control that is worked by clicks. An animator on its object gets the triggers "Down" and "Up", if it knows them.
/// </summary>
public abstract class PressedControl : Control, IPressHandler, IClickHandler
{
    [NotCopied]
    private bool isDown;

    public virtual void OnPointerDown(PointerEvent e)
    {
        isDown = IsInteractable;
        if (isDown) Move("Down");
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        // Also if it has become non-interactable meanwhile: it must not stay pressed.
        if (isDown && IsActiveAndEnabled) Move("Up");
        isDown = false;
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (IsInteractable) Clicked();
    }

    private protected abstract void Clicked();

    private void Move(string trigger)
    {
        if (Object.GetComponent<Animator>() is { } animator && animator.HasTrigger(trigger)) animator.SetTrigger(trigger);
    }
}
