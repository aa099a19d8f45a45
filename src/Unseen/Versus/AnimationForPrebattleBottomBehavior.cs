/*
 * When its animator state is left, starts the block's second pop, which rolls the life to its
 * total.
 */
using Engine;

namespace ZarnGame.Unseen;

public class AnimationForPrebattleBottomBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state) =>
        animator.GetComponent<PreBattleSinglePlayer_Bottom>()!.CallBackShowGrowthFinish();
}
