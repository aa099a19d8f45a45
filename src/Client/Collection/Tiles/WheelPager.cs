using Engine;

namespace ZarnGame.Client;

/// <summary>Turns pages with the mouse wheel, one page per notch.</summary>
[NeedsRect]
public class WheelPager : Component, IWheelHandler
{
    public ControlEvent next = new();
    public ControlEvent previous = new();

    /// <summary>Touchpads report fractions of a notch.</summary>
    [NotCopied] private float turned;

    public void OnWheel(PointerEvent e)
    {
        turned += e.Wheel.Y;
        if (Math.Abs(turned) < 1) return;
        (turned < 0 ? next : previous).Invoke();
        turned = 0;
    }
}
