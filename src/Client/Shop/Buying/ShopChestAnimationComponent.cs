using Engine;

namespace ZarnGame;

public class ShopChestAnimationComponent : Component
{
    public void FlyIn() => GetComponent<Animator>()!.SetTrigger("FlyInTrigger");
}
