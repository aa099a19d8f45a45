using Engine;

namespace ZarnGame.Ui;

/// <summary>On the state that brings the lobby's container in: tells the panel around it that it is shown.</summary>
public class AnimationForMainPanelContainerBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponentInParent<UIPanelBase>(includeInactive: true) is { } panel) panel.OnShowOver();
    }
}
