namespace Engine;

/// <summary>Reports clicks. An animator on its object gets the triggers "Down" and "Up", if it knows them.</summary>
public class Button : Control, IPressHandler, IClickHandler
{
    public ControlEvent Click { get; set; } = new();

    public virtual void OnPointerDown(PointerEvent e) => Move("Down");

    public virtual void OnPointerUp(PointerEvent e) => Move("Up");

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (IsInteractable) Click.Invoke();
    }

    private void Move(string trigger)
    {
        if (IsInteractable && Object.GetComponent<Animator>() is { } animator && animator.HasTrigger(trigger)) animator.SetTrigger(trigger);
    }
}
