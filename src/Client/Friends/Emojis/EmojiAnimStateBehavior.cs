using Engine;

namespace ZarnGame.Client;

/// <summary>Tells an emoji's view that its movement has ended.</summary>
public class EmojiAnimStateBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponentInParent<SingleEmojiObject>() is { } view) view.OnAnimStateEnd();
    }
}
