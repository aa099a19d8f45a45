using Engine;

namespace ZarnGame.Ui;

/// <summary>On the state that hides an element: tells it when the animation is over.</summary>
public class BaseHideBehavior : StateHook
{
    protected override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponent<UIBase>() is { } element) element.HideStateLeft();
    }
}
