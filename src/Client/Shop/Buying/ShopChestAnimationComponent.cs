/*
 * Starts the chest's fly-in; needs an Animator on the same object.
 */
using Engine;

namespace ZarnGame.Client;

public class ShopChestAnimationComponent : Component
{
    public void FlyIn() => GetComponent<Animator>()!.SetTrigger("FlyInTrigger");
}
