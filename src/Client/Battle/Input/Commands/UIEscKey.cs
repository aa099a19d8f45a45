using Engine;

namespace ZarnGame;

/// <summary>The escape key as one of several answers.</summary>
public class UIEscKey : IUISelectable
{
    public bool IsSelected => World.Current.Input.IsHeld(Key.Escape);

    public void ResetEvent() { }
}
