/*
 * Sets the animator's Close trigger and leaves the closing to the animation.
 */
using Engine;

namespace ZarnGame.Battle;

public class BlackBackItemController : ItemControllerBase
{
    [Part] public Animator animator = null!;

    public void CloseBlackBack() => animator.SetTrigger("Close");
}
