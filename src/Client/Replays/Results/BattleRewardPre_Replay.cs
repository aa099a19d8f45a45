using Engine;

namespace ZarnGame.Client;

/// <summary>The button on a result that plays the replay again.</summary>
[NeedsRect]
public class BattleRewardPre_Replay : Component
{
    [NotCopied] private Action? Del_OnClick;

    public void SetData(Action onClick) => Del_OnClick = onClick;

    public void OnClick_Replay() => Del_OnClick?.Invoke();
}
