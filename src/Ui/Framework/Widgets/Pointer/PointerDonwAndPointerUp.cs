using Engine;

namespace ZarnGame.Ui;

/// <summary>Tells when it is pressed and when it is let go.</summary>
[NeedsRect]
public class PointerDonwAndPointerUp : Component, IPressHandler
{
    [NotCopied] public Action? OnPointerDown;
    [NotCopied] public Action? OnPointerUp;

    public void InitCallBacks(Action? OnPointerDown, Action? OnPointerUp)
    {
        this.OnPointerDown = OnPointerDown;
        this.OnPointerUp = OnPointerUp;
    }

    void IPressHandler.OnPointerDown(PointerEvent e) => OnPointerDown?.Invoke();

    void IPressHandler.OnPointerUp(PointerEvent e) => OnPointerUp?.Invoke();
}
