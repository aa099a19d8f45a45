using Engine;

namespace ZarnGame;

/// <summary>Lets a template say what happens while something is held: at the press, at the release, and when the pointer leaves.</summary>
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
}
