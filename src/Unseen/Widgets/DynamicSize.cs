/*
 * Measures the box around its contents and writes it to targetRect in each late frame, so changes
 * of the contents are followed without a call. Without a target nothing happens.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Keeps a rectangle as large as others and the origin together.</summary>
public class DynamicSize : Component
{
    public List<RectTransform> contents = [];
    public RectTransform? targetRect;
    public bool fitX;
    public bool fitY;
    public float marginX;
    public float marginY;

    public Vector3 CalculateSize()
    {
        // Starting from zero is what includes the origin. Contents from (-20, 10) to (80, 60) give
        // a size of 100 by 60, plus each margin once, not once per side.
        var (min, max) = (Vector2.Zero, Vector2.Zero);
        foreach (var rect in contents)
        {
            min = Vector2.Min(min, rect.OffsetMin);
            max = Vector2.Max(max, rect.OffsetMax);
        }
        // An axis that isn't fitted gets its present size back and so stays unchanged.
        var now = targetRect == null ? Vector2.Zero : targetRect.SizeDelta;
        return new Vector3(fitX ? max.X - min.X + marginX : now.X, fitY ? max.Y - min.Y + marginY : now.Y, 0);
    }

    protected override void OnLateFrame()
    {
        if (targetRect == null) return;
        var size = CalculateSize();
        targetRect.SizeDelta = new Vector2(size.X, size.Y);
    }
}
