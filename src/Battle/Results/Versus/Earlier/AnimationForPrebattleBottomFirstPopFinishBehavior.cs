/*
 * Calls CallBackFirstPopFinish on the panel beside the animator when its state is left.
 */
using Engine;

namespace ZarnGame.Battle;

public class AnimationForPrebattleBottomFirstPopFinishBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state) =>
        animator.GetComponent<PreBattleSinglePlayer_Bottom>()!.CallBackFirstPopFinish();
}
