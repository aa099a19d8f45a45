using Engine;

namespace ZarnGame.Ui;

/// <summary>Adds a deck.</summary>
public class ButtonAnimationComponent_NewDeckPanel : ButtonAnimationComponent
{
    /// <summary>Shown while no more decks can be added.</summary>
    public SceneObject? LockPanel;
}
