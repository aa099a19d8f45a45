/*
 * Passes each click that PressedControl accepts, while the control is interactable, to its event's
 * listeners.
 */
namespace Engine;

public class Button : PressedControl
{
    public ControlEvent Click { get; set; } = new();

    private protected override void Clicked() => Click.Invoke();
}
