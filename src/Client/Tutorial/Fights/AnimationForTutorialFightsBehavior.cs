using Engine;

namespace ZarnGame.Client;

/// <summary>Tells an <see cref="UpdateMaterialParamWithAnim"/> that its picture has split.</summary>
public class AnimationForTutorialFightsBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state) => animator.GetComponent<UpdateMaterialParamWithAnim>()!.FinishAnim();
}
