using Engine;

namespace ZarnGame.Unseen;

/// <summary>Ends the writing in a field when the screen is pressed; a press on the field itself begins it anew.</summary>
public class HideInputFieldScript : Component
{
    public InputField? inputF;

    protected override void OnFixedStep()
    {
        if (Object.World.Input.PointerDown && inputF is { IsActiveAndEnabled: true }) inputF.Unfocus();
    }
}
