using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A visual of the stage. All renderers and canvases that a camera sees are drawn in one order: sorting layer,
/// order, then the farther one first.
/// </summary>
public abstract class Renderer : Visual, ISorted
{
    private string sortingLayer = "";
    private bool flipX;
    private bool flipY;

    /// <summary>The name of a sorting layer, see <see cref="LayerNames.Sorting"/>.</summary>
    public string SortingLayer
    {
        get => sortingLayer;
        set
        {
            sortingLayer = value;
            LayerNumber = LayerNames.Sorting.NumberOf(value);
        }
    }

    /// <summary>Higher numbers are drawn later, within the sorting layer.</summary>
    public int Order { get; set; }

    public int LayerNumber { get; private set; } = int.MinValue;

    public bool FlipX
    {
        get => flipX;
        set => Set(ref flipX, value);
    }

    public bool FlipY
    {
        get => flipY;
        set => Set(ref flipY, value);
    }

    internal override SKPoint Flip => new(flipX ? -1 : 1, flipY ? -1 : 1);

    /// <summary>The box around it in the world.</summary>
    public virtual Bounds Bounds => Bounds.Of(FlippedArea, Transform.LocalToWorld);

    /// <summary>The drawn area as it is seen, mirrored or not.</summary>
    internal SKRect FlippedArea
    {
        get
        {
            var area = DrawnArea;
            if (flipX) area = new SKRect(-area.Right, area.Top, -area.Left, area.Bottom);
            if (flipY) area = new SKRect(area.Left, -area.Bottom, area.Right, -area.Top);
            return area;
        }
    }
}

/// <summary>Something with a place in the order of drawing.</summary>
internal interface ISorted
{
    int LayerNumber { get; }

    int Order { get; }
}

/// <summary>A box along the axes of the world.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    /// <summary>Around an area of an object's plane, given with y down.</summary>
    public static Bounds Of(SKRect area, in Matrix4x4 localToWorld)
    {
        var min = new Vector3(float.PositiveInfinity);
        var max = new Vector3(float.NegativeInfinity);
        for (var corner = 0; corner < 4; corner++)
        {
            var x = corner % 2 == 0 ? area.Left : area.Right;
            var y = corner < 2 ? area.Top : area.Bottom;
            var point = Vector3.Transform(new Vector3(x, -y, 0), localToWorld);
            min = Vector3.Min(min, point);
            max = Vector3.Max(max, point);
        }
        return new Bounds(min, max);
    }
}
