using Engine;

namespace ZarnGame.Client;

/// <summary>Tells <see cref="GetSingleCardPanel"/> that its animator has left a reveal state.</summary>
public class GetSingleCardPanelBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponent<GetSingleCardPanel_AnimCallBack>() is { } receiver) receiver.AnimFinishCallBack();
    }
}
