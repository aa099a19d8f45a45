using Engine;

namespace ZarnGame.Battle;

/// <summary>On a figure's attack: tells its end, also when something else cuts it short.</summary>
public class CharacterAttackState : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state) =>
        animator.Object.SendMessage(nameof(CharacterAnimEventReciever.AttackFinish), null);
}
