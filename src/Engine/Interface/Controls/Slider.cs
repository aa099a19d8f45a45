/*
 * Turns presses and drags along a track into a number, and shows it through the anchors of a fill
 * and a handle. Pointer events reach Follow, which turns a share of the track into a value.
 * Changes of the number, its ends and its rounding go through Set, which updates the display
 * before it reports.
 */
using System.Numerics;

namespace Engine;

/// <summary>A number between two ends, set by pressing or dragging along the slider.</summary>
public class Slider : Control, IPressHandler, IDragHandler
{
    private float min;
    private float max = 1;
    /// <summary>
    /// The number as it was asked for; Value reads it through Allowed. While the slider is inactive
    /// it may lie outside the ends: 50 set before Max becomes 100 reads as 1 at first, then as 50.
    /// </summary>
    private float wanted;
    private bool wholeNumbers;
    private RectTransform? fill;
    private RectTransform? handle;

    /// <summary>Where the handle was taken, so that it doesn't jump to the pointer.</summary>
    [NotCopied]
    private float grip;

    public ControlEvent<float> Changed { get; set; } = new();

    public float Min { get => min; set => Set(ref min, value); }

    public float Max { get => max; set => Set(ref max, value); }

    public bool WholeNumbers { get => wholeNumbers; set => Set(ref wholeNumbers, value); }

    /// <summary>Always between the ends, whichever of the numbers was set first.</summary>
    public float Value { get => Allowed(wanted); set => Set(ref wanted, value); }

    /// <summary>From the lower end upwards instead of from left to right.</summary>
    public Axis Direction { get; set; }

    /// <summary>Reaches from the lower end to the value within its parent.</summary>
    public RectTransform? Fill
    {
        get => fill;
        set
        {
            fill = value;
            ShowValue();
        }
    }

    /// <summary>Stands at the value within its parent.</summary>
    public RectTransform? Handle
    {
        get => handle;
        set
        {
            handle = value;
            ShowValue();
        }
    }

    /// <summary>
    /// Without a range it is 0, which avoids a division by zero.
    /// </summary>
    private float Share => max > min ? (Value - min) / (max - min) : 0;

    private RectTransform Track
    {
        get
        {
            // Anchors are shares of the parent, so the pointer has to be measured in that same
            // rectangle.
            var part = handle != null ? handle : fill;
            return part != null && part.Parent is RectTransform track ? track : Object.Rect;
        }
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (!IsInteractable) return;
        // Pressing at 0.53 on a handle that stands at 0.5 gives a grip of 0.03, which Follow takes
        // off again. A press elsewhere has no grip, so the value goes to the pointer.
        grip = handle != null && e.Over is { } over && over.Transform.IsChildOf(handle) ? ShareAt(e) - Share : 0;
        Follow(e);
    }

    public virtual void OnPointerUp(PointerEvent e) { }

    public virtual void OnBeginDrag(PointerEvent e) { }

    public virtual void OnDrag(PointerEvent e)
    {
        if (IsInteractable) Follow(e);
    }

    public virtual void OnEndDrag(PointerEvent e) { }

    private protected override void ActivityChanged()
    {
        base.ActivityChanged();
        if (!IsActiveAndEnabled) return;
        // From here on the number is settled within its ends, and widening them later doesn't
        // bring back what was cut off. This isn't reported.
        wanted = Value;
        ShowValue();
    }

    private void Set<T>(ref T field, T to)
    {
        // Read before the field changes, so that a moved end is also reported when it shifts the
        // value: raising Min from 0 to 5 turns 3 into 5.
        var before = Value;
        field = to;
        if (IsActiveAndEnabled) wanted = Value;
        ShowValue();
        if (Value != before) Changed.Invoke(Value);
    }

    private float Allowed(float number)
    {
        if (wholeNumbers) number = MathF.Round(number, MidpointRounding.AwayFromZero);
        // Clamping comes after rounding, so an end that isn't whole can still be the result.
        // Math.Clamp throws when its ends are reversed; taking the larger one yields min instead.
        return float.IsNaN(number) ? min : Math.Clamp(number, min, Math.Max(min, max));
    }

    private void Follow(PointerEvent e) => Value = min + ((ShareAt(e) - grip) * (max - min));

    private float ShareAt(PointerEvent e)
    {
        var track = Track;
        var (from, size) = track.LocalRect;
        var axis = (int)Direction;
        // May be below 0 or above 1 when the pointer is past the track; Allowed limits the value
        // later.
        return size[axis] <= 0 ? 0 : (e.PointIn(track)[axis] - from[axis]) / size[axis];
    }

    private void ShowValue()
    {
        if (fill != null)
        {
            fill.AnchorMin = With(fill.AnchorMin, 0);
            fill.AnchorMax = With(fill.AnchorMax, Share);
        }
        if (handle != null)
        {
            handle.AnchorMin = With(handle.AnchorMin, Share);
            handle.AnchorMax = With(handle.AnchorMax, Share);
        }

        Vector2 With(Vector2 anchor, float share)
        {
            // Only the sliding axis changes; the other keeps its anchors.
            anchor[(int)Direction] = share;
            return anchor;
        }
    }
}
