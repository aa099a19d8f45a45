using Engine;

namespace ZarnGame.Battle;

/// <summary>The escape key as one of several answers. A popup that lies over the question takes it first.</summary>
public class UIEscKey : IUISelectable
{
    /// <summary>Only in the frame of the key press, so that one press goes back one step.</summary>
    public bool IsSelected => OverlapUIManager.Instance.currentPopup is null && World.Current.Input.TakeDown(Key.Escape);

    public void ResetEvent() { }
}
