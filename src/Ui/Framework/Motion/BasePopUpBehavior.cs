using Engine;

namespace ZarnGame.Ui;

/// <summary>On the state that shows an element: tells it when the animation is over.</summary>
public class BasePopUpBehavior : StateHook
{
    protected override void OnEnter(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponent<UIBase>() is { } element) element.ShowStateEntered();
    }

    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponent<UIBase>() is { } element) element.ShowStateLeft();
    }
}
