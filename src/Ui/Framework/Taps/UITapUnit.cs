using Engine;

namespace ZarnGame.Ui;

/// <summary>A small window over all screens. Switched off, it can be used again.</summary>
[NeedsRect]
public abstract class UITapUnit : Component
{
    /// <summary>Fills the window and puts it in its place.</summary>
    public abstract void SetUpInfo(IUITapInfo info);
}
