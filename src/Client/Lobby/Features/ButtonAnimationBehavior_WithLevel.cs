using Engine;

namespace ZarnGame.Client;

/// <summary>On the state in which a feature button unlocks.</summary>
public class ButtonAnimationBehavior_WithLevel : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponent<ButtonAnimationComponent_WithLevel>() is { } button) button.UnlockAnimFinishCallBack();
    }
}
