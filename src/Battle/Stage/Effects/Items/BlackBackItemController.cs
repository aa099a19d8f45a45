using Engine;

namespace ZarnGame;

public class BlackBackItemController : ItemControllerBase
{
    [Part] public Animator animator = null!;

    public void CloseBlackBack() => animator.SetTrigger("Close");
}
