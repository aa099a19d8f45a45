using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// On the veil around an open drawer or menu, which a click there closes: whoever goes on clicking presses nothing that it has covered. It stands before the
/// veil's button, which switches both off.
/// </summary>
[NeedsRect]
public sealed class ClickGuard : Component, IClickHandler
{
    public void OnPointerClick(PointerEvent e) => Pointer.KeepRun();
}
