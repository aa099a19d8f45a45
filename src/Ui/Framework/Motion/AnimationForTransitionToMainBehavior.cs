using Engine;

namespace ZarnGame;

/// <summary>Marks the state that leads back to the lobby.</summary>
public class AnimationForTransitionToMainBehavior : StateHook;
