using Engine;

namespace ZarnGame;

public class ShopChestAnimationComponent : Component
{
    [Part] public Animator anim = null!;

    public void FlyIn() => anim.SetTrigger("FlyInTrigger");
}
