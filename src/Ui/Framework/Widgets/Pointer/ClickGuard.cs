using Engine;

namespace ZarnGame.Ui;

/// <summary>On the veil around an open drawer or menu, which a click there closes: whoever goes on clicking presses nothing that it has covered.</summary>
[NeedsRect]
public sealed class ClickGuard : Component, IPressHandler
{
    public void OnPointerDown(PointerEvent e) => Pointer.KeepRun();

    public void OnPointerUp(PointerEvent e) { }
}
