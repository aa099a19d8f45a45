using Engine;

namespace ZarnGame.Battle;

/// <summary>Passes on the moments that an animation's clip marks.</summary>
public class TeleportCall : Component
{
    public Action? onTriggerCallback;
    public Action? onFinishCallback;

    public void OnTrigger() => onTriggerCallback?.Invoke();

    public void OnFinish() => onFinishCallback?.Invoke();
}
