using SkiaSharp;

namespace Engine;

/// <summary>
/// Finds the faults of <see cref="ScreenFaultKind"/> on a live world's screen, without stepping the world.
/// All but <see cref="ScreenFaultKind.Unpainted"/> are read from the object tree; that one draws a tiny picture.
/// </summary>
public sealed class ScreenInspector
{
    private const ScreenFaultKind OfControls = ScreenFaultKind.ControlOutside | ScreenFaultKind.ControlCovered | ScreenFaultKind.InvisibleCover;
    private const int PaintProbeRows = 27;

    /// <summary>Smaller white rectangles are lines, dots and carets.</summary>
    private const float SmallestSquare = 12;

    /// <summary>The screen that an object belongs to. A control may be covered by another screen, but not by its own.</summary>
    public Func<SceneObject, object?> ScreenOf { get; init; } = thing => thing.GetComponentInParent<Canvas>();

    /// <summary>Returns the word of a shown text that belongs to another language, or <c>null</c>.</summary>
    public Func<string, string?> FindForeignWord { get; init; } = _ => null;

    /// <summary>Whether a texture only stands in for one that is missing.</summary>
    public Func<Texture, bool> IsStandIn { get; init; } = _ => false;

    public List<ScreenFault> Inspect(World world, ScreenFaultKind kinds = ScreenFaultKind.All)
    {
        using var scope = world.Enter();
        var drawn = world.System<DrawingSystem>().ListDrawn();
        List<ScreenFault> faults = [];
        foreach (var item in drawn.Where(IsSeen))
        {
            if (item.Visual is Text text) faults.AddRange(new TextInspection(text, item, world.Screen).Faults(FindForeignWord));
            else if (PictureFault(item.Visual) is { } fault) faults.Add(fault);
        }
        if ((kinds & OfControls) != 0) faults.AddRange(new ControlInspection(world, drawn, ScreenOf).Faults());
        if (kinds.HasFlag(ScreenFaultKind.Unpainted) && FindUnpainted(world) is { } gap) faults.Add(gap);
        if (faults.Count == 0) return faults;
        var exemptions = world.AllObjects().Select(thing => thing.GetComponent<ScreenCheckExemption>()).OfType<ScreenCheckExemption>().ToList();
        return [.. faults.Where(fault => kinds.HasFlag(fault.Kind) && !exemptions.Exists(exemption => exemption.Covers(fault))).Distinct()];
    }

    internal static bool IsSeen(DrawnItem item) =>
        item.Plane.IsInvertible && item.Alpha * (item.Visual is Text text ? text.Color.Alpha / 255f : 1) > 0.03f;

    private ScreenFault? PictureFault(Visual visual)
    {
        var texture = visual switch
        {
            Image image when image.Sprite != null => image.Sprite.Texture,
            SpriteRenderer renderer when renderer.Sprite != null => renderer.Sprite.Texture,
            RawImage raw => raw.Texture,
            _ => null,
        };
        if (texture != null) return IsStandIn(texture) ? new(ScreenFaultKind.MissingSprite, visual.Object.Path, $"there is no {texture.Name}") : null;
        var isBare = visual is Image or RawImage && visual.Color == SKColors.White && visual.Material == null && visual.Values.Texture("_MainTex") == null;
        return isBare && Math.Min(visual.DrawnArea.Width, visual.DrawnArea.Height) >= SmallestSquare
            ? new(ScreenFaultKind.WhiteSquare, visual.Object.Path, "it has neither a sprite nor a colour")
            : null;
    }

    private static ScreenFault? FindUnpainted(World world)
    {
        var (columns, rows) = ((int)MathF.Round(PaintProbeRows * world.Screen.Aspect), PaintProbeRows);
        var picture = world.System<DrawingSystem>().Capture(columns, rows, SKColors.Transparent);
        using var pixels = SKBitmap.FromImage(picture.Image);
        var gaps = pixels.Pixels.Index().Where(pixel => pixel.Item.Alpha < 128).Select(pixel => pixel.Index).ToList();
        picture.DestroyNow();
        return gaps.Count == 0
            ? null
            : new(ScreenFaultKind.Unpainted, "", $"{100f * gaps.Count / (columns * rows):0.#} % of it, first at "
                + $"{100 * (gaps[0] % columns) / columns} % from the left and {100 * (gaps[0] / columns) / rows} % from the top");
    }
}
