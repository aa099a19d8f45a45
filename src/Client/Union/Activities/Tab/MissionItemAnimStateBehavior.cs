using Engine;

namespace ZarnGame.Client;

/// <summary>On the state in which the shopping event's target item flashes: lets the tab go on when it is over.</summary>
public class MissionItemAnimStateBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponentInParent<UnionShoppingEventSubPanel>() is { } tab) tab.afterPlayTargetitemEffectCallback?.Invoke();
    }
}
