using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Lets a template explain something while the pointer rests on it. A click with either button explains it at once. The explanation
/// ends when the pointer leaves.
/// </summary>
[NeedsRect]
public class ExplainedArea : Component, IHoverHandler
{
    private const float RestSeconds = 0.4f;

    /// <summary>What appears under a pointer that doesn't move is not asked about.</summary>
    [NotCopied] private Vector2? restsAt;

    /// <summary>Seconds since the pointer has stopped here; <c>null</c> while nothing is to be explained.</summary>
    [NotCopied] private float? resting;

    public ControlEvent Explain { get; set; } = new();

    public ControlEvent Leave { get; set; } = new();

    void IHoverHandler.OnPointerEnter(PointerEvent e) { }

    void IHoverHandler.OnPointerExit(PointerEvent e)
    {
        resting = null;
        Leave.Invoke();
    }

    protected override void OnFrame()
    {
        var input = Object.World.Input;
        var isOver = Pointer.IsOver(Object);
        restsAt ??= input.PointerPosition;
        if (isOver && (input.PointerDown || input.SecondaryDown)) Answer();
        else if (input.PointerPosition != restsAt) resting = isOver && !input.PointerHeld ? 0 : null;
        else if ((resting += Clock.FrameTime) >= RestSeconds) Answer();
        restsAt = input.PointerPosition;
    }

    private void Answer()
    {
        resting = null;
        Explain.Invoke();
    }
}
