using Engine;

namespace ZarnGame.Client;

/// <summary>Receives the end of a stage's pass animation.</summary>
public class SingleCharStageButton_PassedAnimControl : Component
{
    [NotCopied] private Action? Callback;

    public void SetAction(Action action) => Callback = action;

    public void OnClick() => Callback?.Invoke();
}
