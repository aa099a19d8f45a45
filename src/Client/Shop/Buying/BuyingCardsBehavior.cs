using Engine;

namespace ZarnGame.Client;

/// <summary>Belongs to the last state of a bought card's animation.</summary>
public class BuyingCardsBehavior : StateHook
{
    protected override void OnEnter(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponent<ShopBuyingCardAnimationComponent>() is { } card) card.FinishBuying();
    }
}
