using Engine;

namespace ZarnGame.Ui;

/// <summary>Marks the state that leads back to the lobby.</summary>
public class AnimationForTransitionToMainBehavior : StateHook;
