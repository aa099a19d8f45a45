using Engine;

namespace ZarnGame.Unseen;

/// <summary>On a button that does nothing yet.</summary>
public class NotImplementButton : Component
{
    protected override void OnStarted()
    {
        if (GetComponent<ButtonAnimationComponent>() is { } button) button.SetInteractableAndGrey(false);
    }
}
