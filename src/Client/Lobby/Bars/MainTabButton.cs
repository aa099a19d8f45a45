/*
 * Shows one of two looks and uses the open one as its state, so releasing the pointer on the tab
 * that is already open does nothing.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A tab of the <see cref="NewBottomBar"/>.</summary>
public class MainTabButton : ButtonAnimationComponent_WithLevel
{
    [Part] private SceneObject openLook = null!;
    [Part] private SceneObject closedLook = null!;

    public void ShowOpen(bool isOpen)
    {
        openLook.Active = isOpen;
        closedLook.Active = !isOpen;
    }

    public override void PointerUpCallBack()
    {
        if (!openLook.Active) base.PointerUpCallBack();
    }
}
