using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Lets a template say what happens while something is held: at the press, at the release, and when the pointer leaves.
/// A right click counts as a press that lasts until the pointer leaves.
/// </summary>
[NeedsRect]
public class HeldArea : Component, IPressHandler, IHoverHandler
{
    public ControlEvent Press { get; set; } = new();

    public ControlEvent Release { get; set; } = new();

    public ControlEvent Leave { get; set; } = new();

    void IPressHandler.OnPointerDown(PointerEvent e) => Press.Invoke();

    void IPressHandler.OnPointerUp(PointerEvent e) => Release.Invoke();

    void IHoverHandler.OnPointerEnter(PointerEvent e) { }

    void IHoverHandler.OnPointerExit(PointerEvent e) => Leave.Invoke();

    protected override void OnFrame()
    {
        if (Pointer.IsRightClickOn(Object)) Press.Invoke();
    }
}
