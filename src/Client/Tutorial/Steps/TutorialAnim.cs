using Engine;

namespace ZarnGame.Client;

/// <summary>Tells a popup that the animation inside it has ended; the clip's last event calls <see cref="OnAnimFinish"/>.</summary>
public class TutorialAnim : Component
{
    private Action? onAnimFinishCallback;

    public void SetCallback(Action? callback) => onAnimFinishCallback = callback;

    public void OnAnimFinish() => onAnimFinishCallback?.Invoke();
}
