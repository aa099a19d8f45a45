/*
 * When its animator state is left, lets the block go on to growth or finish at once.
 */
using Engine;

namespace ZarnGame.Unseen;

public class AnimationForPrebattleBottomFirstPopFinishBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state) =>
        animator.GetComponent<PreBattleSinglePlayer_Bottom>()!.CallBackFirstPopFinish();
}
