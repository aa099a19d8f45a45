using Engine;

namespace ZarnGame.Battle;

/// <summary>On the state that ends an effect: tells the effect that it is over.</summary>
public class ObjectEffectFinishBehavior : StateHook
{
    protected override void OnEnter(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponentInParent<ObjectEffectWithTrigger>() is { } effect) effect.OnFinish();
    }
}
