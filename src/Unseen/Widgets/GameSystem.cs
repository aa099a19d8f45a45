using Engine;

namespace ZarnGame.Unseen;

/// <summary>Tells code that is no component of each frame and each fixed step.</summary>
public class GameSystem : MonoSingleton<GameSystem>
{
    /// <summary>Raised every frame with the seconds since the last one.</summary>
    public event Action<float>? OnUpdateEvent;
    public event Action<float>? OnFixedUpdateEvent;
    public event Action<float>? OnLateUpdateEvent;

    protected override void OnFrame() => OnUpdateEvent?.Invoke(Clock.FrameTime);

    protected override void OnFixedStep() => OnFixedUpdateEvent?.Invoke(Clock.FrameTime);

    protected override void OnLateFrame() => OnLateUpdateEvent?.Invoke(Clock.FrameTime);
}
