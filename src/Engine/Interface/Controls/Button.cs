namespace Engine;

public class Button : Control, IClickHandler
{
    public ControlEvent Click { get; set; } = new();

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (IsInteractable) Click.Invoke();
    }
}
