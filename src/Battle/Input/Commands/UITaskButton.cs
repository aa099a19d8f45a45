using Engine;

namespace ZarnGame.Battle;

/// <summary>A button that can be awaited; see <see cref="UIUtility.SelectObj"/>.</summary>
[NeedsRect]
public class UITaskButton : Component, IUISelectable
{
    [field: NotCopied]
    public bool IsSelected { get; private set; }

    public void ResetEvent() => IsSelected = false;

    /// <summary>The button's click.</summary>
    public void SetSelect() => IsSelected = true;
}
