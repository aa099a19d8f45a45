/*
 * When its animator state is left, makes the block tell its owner that it has finished.
 */
using Engine;

namespace ZarnGame.Unseen;

public class AnimationForPrebattleBottomBehaviorFinish : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state) => animator.GetComponent<PreBattleSinglePlayer_Bottom>()!.GrowthPopFinish();
}
