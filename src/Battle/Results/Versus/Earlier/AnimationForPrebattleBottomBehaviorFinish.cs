/*
 * Calls GrowthPopFinish on the panel beside the animator when its state exits.
 */
using Engine;

namespace ZarnGame.Battle;

public class AnimationForPrebattleBottomBehaviorFinish : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state) => animator.GetComponent<PreBattleSinglePlayer_Bottom>()!.GrowthPopFinish();
}
