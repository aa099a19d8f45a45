using Engine;

namespace ZarnGame.Ui;

/// <summary>On the veil around an open drawer or menu, which a click there closes: a double click, however slow, presses nothing that it has covered.</summary>
[NeedsRect]
public sealed class ClickGuard : Component, IPressHandler
{
    public void OnPointerDown(PointerEvent e) => Pointer.IgnoreSlowDoubleClick();

    public void OnPointerUp(PointerEvent e) { }
}
