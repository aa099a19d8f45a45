using Engine;

namespace ZarnGame.Client;

/// <summary>On the state that turns the machine's knob: starts the reveal when it ends.</summary>
public class GachaMachine_AfterRotateKnob : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state) =>
        animator.GetComponentInParent<GetGachaRewardPopup>()!.StartShowItemsAnimation();
}
